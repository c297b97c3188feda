/*
 * Checks the helpers that shape English text: capitals, articles, ordinals, lists, team
 * abbreviations, gender words and the change from second to first person. Most tests hand
 * ExpectTexts rows of a result and the text it should be. Many inputs carry bold tags or letters
 * of several bytes, since the helpers have to look past markup and treat such a letter as one. No
 * test here uses a fixture.
 */
#include "support/GameTest.h"
#include "support/TextCases.h"
#include "util/GenderUtils.h"
#include "util/StringUtils.h"
#include "util/ZtUtils.h"

using namespace ZtUtils;

TEST(Words, Capitals) {
    // A letter after a hyphen gets a capital, one after an apostrophe or a digit doesn't. In
    // sentence case "yes" stays small because no blank follows the full stop.
    ExpectTexts({
        {ToTitleCase("new YORK's step-father"), "New York's Step-Father"},
        {ToTitleCase("élodie ŁUKASZ straße"), "Élodie Łukasz Straße"},
        {ToTitleCase("<b>a 21st birthday</b>"), "<b>A 21st Birthday</b>"},
        {PrettyListString(ToTitleCase(std::vector<std::string>{"CEO of mE", "dog"})), "CEO Of Me and Dog"},
        {ToSentenceCase("OH no!  it's 3.5, really.yes"), "Oh no!  It's 3.5, Really.yes"},
        {ToUpper("жук ÷ 李"), "ЖУК ÷ 李"},
        {ToTitleCase(""), ""},
    });
}

TEST(Words, Grammar) {
    // The article follows the way a number is spoken: "an" for eleven, eighty and eight thousand,
    // but "a" for one hundred eighteen. Tags and the dollar sign are passed over. Removing the
    // last character of "Zoë" takes both bytes of the ë, as half a letter would be broken text.
    ExpectTexts({
        {PrependAOrAn("Owl", true), "an <b>Owl</b>"},
        {PrependAOrAn("<b>owl</b>"), "an <b>owl</b>"},
        {PrependAOrAn("yak"), "a yak"},
        {PrependAOrAn("80", true), "an <b>80</b>"},
        {PrependAOrAn("11"), "an 11"},
        {PrependAOrAn("118"), "a 118"},
        {GetAOrAn(""), "a"},
        {GetAOrAn("<b>$8,722</b>"), "an"},
        {AppendPossessiveForName("James"), "James'"},
        {AppendPossessiveForName("<b>James</b>"), "<b>James</b>'"},
        {AppendPossessiveForName("Ann"), "Ann's"},
        {ChooseIsOrAre("legs"), "are"},
        {ChooseIsOrAre(""), "is"},
        {RemoveLastCharFromString("Zoë"), "Zo"},
        {RemoveLastCharFromString(""), ""},
        {StringWithCount(1, "song"), "1 song"},
        {StringWithCount(0, "song"), "0 songs"},
        {IntToRoman(1994), "MCMXCIV"},
        {IntToRoman(3888), "MMMDCCCLXXXVIII"},
        {RemoveSpecialCharacters("Zoë's job_2.x!"), "Zosjob_2.x"},
        {ShortenPathName("Social/Pets/dog"), "dog"},
    });
    // Zero has no Roman numeral, and 4000 would need more than three Ms in a row.
    EXPECT_THROW(IntToRoman(0), std::invalid_argument);
    EXPECT_THROW(IntToRoman(4000), std::invalid_argument);
}

TEST(Words, Ordinals) {
    // std::stoi stops at the first letter, so one string serves as both the number and the
    // expected text. 11, 13 and 112 take "th" because their last two digits decide.
    for (const char* ordinal : {"0th", "1st", "2nd", "3rd", "4th", "11th", "13th", "22nd", "101st", "112th", "-1th"})
        EXPECT_EQ(AddOrdinalIndicator(std::stoi(ordinal)), ordinal);
}

TEST(Words, TheDiarySpeaksInTheFirstPerson) {
    ExpectTexts({
        {SecondToFirstPerson("You told your aunt you're fine. Your aunt hugged you!"),
         "I told my aunt I'm fine. My aunt hugged me!"},
        {SecondToFirstPerson("You've won, and you'll see. He gave you it."), "I've won, and I'll see. He gave me it."},
        {SecondToFirstPerson("You were late and you ran. Sadly, you fell."), "I was late and I ran. Sadly, I fell."},
        {SecondToFirstPerson("You are young."), "I am young."},
        {SecondToFirstPerson("The people behind you were loud, and those near you are worse."),
         "The people behind me were loud, and those near me are worse."},
        {SecondToFirstPerson("They say that you are late."), "They say that I am late."},
    });
}

TEST(Words, Lists) {
    const std::vector<std::string> one{"A"}, two{"A", "B"}, three{"A", "B", "C"};
    // PrettyListString has no comma before "and", while CombineWithCommasAnd puts one there from
    // three items on. CombineStringListToString with false ends in a separator for two items but
    // not for one. In AddCharBeforeEachStringInList the first flag marks just the first item, and
    // the second leaves a lone item bare.
    ExpectTexts({
        {PrettyListString({}), ""},
        {PrettyListString(one), "A"},
        {PrettyListString(three), "A, B and C"},
        {StringListToStringWithCommas(three), "A, B, C"},
        {StringUtils::CombineWithCommasAnd(two), "A and B"},
        {StringUtils::CombineWithCommasAnd(three), "A, B, and C"},
        {CombineStringListToString(two, ";", false), "A;B;"},
        {CombineStringListToString(one, ";", false), "A"},
        {AddCharAfterEachStringInList(two, ";", true, true), "<b>A</b>;<b>B</b>"},
        {AddCharBeforeEachStringInList(two, "-"), "-A-B"},
        {AddCharBeforeEachStringInList(two, "-", true), "-AB"},
        {AddCharBeforeEachStringInList(one, "-", true), "-A"},
        {AddCharBeforeEachStringInList(one, "-", true, true), "A"},
    });
}

TEST(Words, TeamAbbreviations) {
    // The first word gives its initial and its next consonant, the second its initial: B, L and H.
    // "Io" has no consonant, so "Io Owls" gets two letters. Four words give the initials of the
    // first three.
    const std::pair<const char*, const char*> cases[] = {
        {"Blue Hawks", "BLH"}, {"Lanterns", "LN"}, {"Avocets", "AV"}, {"old town road runners", "OTR"},
        {"Io Owls", "IO"},     {"étoile", "ÉT"},   {" ", ""},         {"", ""}};
    for (const auto& [name, letters] : cases) EXPECT_EQ(StringUtils::GenerateTeamAbbreviation(name), letters);
}

TEST(Words, AGenderSurvivesBeingWrittenDown) {
    for (const Gender gender : {Gender::male, Gender::female, Gender::they})
        EXPECT_EQ(GenderUtils::GenderFromString(ToUpper(GenderUtils::ToString(gender))), gender);
    EXPECT_EQ(GenderUtils::GenderFromString("they"), Gender::they);
    // Unknown words and numbers fall back to male, but an empty text means any.
    EXPECT_EQ(GenderUtils::GenderFromString("teapot"), Gender::male);
    EXPECT_EQ(GenderUtils::GenderFromString(""), Gender::any);
    EXPECT_EQ(GenderUtils::GenderFromInt(4), Gender::male);
}
