/*
 * Tests the cleaning of text that a player types, such as names. CleanTypedText has to keep the
 * letters and marks of many scripts, yet drop key signs, invisible characters and broken bytes.
 * Fixed examples come first, and then random mixtures check that a cleaned text stays the same
 * when it is cleaned again or passed to ReplaceStrings.
 */
#include "support/GameTest.h"
#include "support/TextCases.h"
#include "util/TypedText.h"
#include "util/Utf8.h"
#include "util/ZtUtils.h"

TEST(TypedText, NamesOfAllTheWorldPass) {
    // The joiners and the variation selector are invisible but belong to these names, so they
    // can't simply be dropped everywhere.
    for (const char* name :
         {"Anne-Marie O'Neil", "Nguye\u0302\u0303n", "李小龍", "مریم\u200Cبانو", "Zoë ❤\uFE0F", "👩\u200D🚀"})
        EXPECT_EQ(CleanTypedText(name), name);
}

TEST(TypedText, DropsWhatCouldActOrHide) {
    // The slash of "a/an" becomes a blank, as that would be read as an article key, while the
    // slash in "</b>" stays. The length of 7 is needed because the text contains a zero byte. Of
    // four accents on one letter, two are kept.
    ExpectTexts({
        {CleanTypedText("<b>Al</b>"), "bAl/b"},
        {CleanTypedText("%sad% ^name^ **x** {0}"), "sad name x 0"},
        {CleanTypedText("Ana/an*ton"), "Ana anton"},
        {CleanTypedText(" \u00A0Ada \t\n Obi\u3000"), "Ada Obi"},
        {CleanTypedText(std::string("A\0d\x7F\u0080a", 7)), "Ada"},
        {CleanTypedText("\u202EAd\u200Ba\u2066\uFEFF"), "Ada"},
        {CleanTypedText("\u3164\u200D \u2800\u0301\U000F0001"), ""},
        {CleanTypedText("e\u0301\u0302\u0303\u0304!"), "e\u0301\u0302!"},
    });
}

TEST(TypedText, DropsBrokenBytesButNotTheirNeighbours) {
    // A sequence cut short must not take the z after it along. The others are overlong forms, a
    // surrogate and a value above U+10FFFF.
    ExpectTexts({
        {CleanTypedText("A\x80z\xFF"), "Az"},
        {CleanTypedText("A\xE2\x82z\xF0\x9F"), "Az"},
        {CleanTypedText("A\xC1\x81\xE0\x80\xBCz"), "Az"},
        {CleanTypedText("A\xED\xA0\x80\xF4\x90\x80\x80z"), "Az"},
    });
}

TEST(TypedText, CountsLettersAndNotBytes) {
    // Dropped signs don't use up the limit: "ab " fills the 3, and then the blank at the end goes.
    ExpectTexts(
        {{CleanTypedText("éé🙂é", 3), "éé🙂"}, {CleanTypedText("  <<ab cd", 3), "ab"}, {CleanTypedText("a", 0), ""}});
}

struct TypedNoise : EngineTest {};

TEST_F(TypedNoise, CleanTextNeedsNoSecondCleaning) {
    // The three single bytes make up U+202E when they meet, so the mixtures contain both broken
    // and hidden characters.
    const std::vector<std::string> bits{"a",      "/",      "an",   " ",    "\u200D", "\u0301",
                                        "\u200B", "\uFE0F", "\xE2", "\x80", "\xAE",   "<"};
    for (int round = 0; round < 3000; round++) {
        std::string typed;
        for (int i = 0; i < 14; i++) typed += ZtUtils::GetRandomFromList(bits);
        const std::string clean = CleanTypedText(typed, 8);
        ASSERT_EQ(CleanTypedText(clean, 8), clean);
        ASSERT_EQ(ZtUtils::ReplaceStrings(clean), clean);
        ASSERT_LE(Utf8::Decode(clean).size(), 8u);
    }
}
