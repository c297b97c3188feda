/*
 * Tests how placeholders in game texts are filled, and how countries, prices and sentences are
 * written. ReplaceStrings takes phrases and names from the database, and people, work and events
 * from the current life and its managers. Tests therefore set that shared state first and then
 * compare the finished text. Some run the replacement on a worker, where a partner's name gives
 * way to a general phrase. The sentence tests need no game.
 */
#include "core/EventsManager.h"
#include "core/GameController.h"
#include "core/GameData.h"
#include "core/texts/PlaceNames.h"
#include "core/texts/Sentences.h"
#include "life/people/SocialManager.h"
#include "life/people/family/Parent.h"
#include "life/people/love/Partner.h"
#include "staticdata/DatabaseHelper.h"
#include "support/GameTest.h"
#include "support/TextCases.h"
#include "util/ZtUtils.h"

#include <set>

using namespace ZtUtils;

struct Tokens : GameTest {};

TEST_F(Tokens, AKeyGetsOnePhraseThroughoutAText) {
    std::set<std::string> seen;
    for (int i = 0; i < 40; i++) {
        // The bars separate the pieces for checking. A lone percent sign and an unknown key stay
        // as typed, and neither may swallow the opening sign of the key after it.
        const auto pieces = Split(ReplaceStrings("50% of|%sad%|%nokey%%sad%|%insult%"), '|');
        EXPECT_EQ(pieces[0], "50% of");
        EXPECT_THAT(DatabaseHelper::instance->GetPhrases("sad"), testing::Contains(pieces[1]));
        // Both uses of a key in one text get the same phrase.
        EXPECT_EQ(pieces[2], "%nokey%" + pieces[1]);
        EXPECT_THAT(DatabaseHelper::instance->GetPhrases("insult"), testing::Contains(pieces[3]));
        seen.insert(pieces[1]);
    }
    // The phrase is kept only within one call, so 40 calls have to bring more than one.
    EXPECT_GT(seen.size(), 1u);
}

TEST_F(Tokens, WhatIsMissingOrUnknownDoesNoHarm) {
    // An unknown ** key vanishes, while an unknown ^ key stays. Known keys without a person or
    // company behind them get general words such as "somebody special". The caret after "^_"
    // closes nothing and opens the next key. A text with a filled ^ key comes back with a blank at
    // its end.
    ExpectTexts({
        {ReplaceStrings(""), ""},
        {ReplaceStrings("100% **sure, and/or 5%"), "100% **sure, and/or 5%"},
        {ReplaceStrings("A **nokey**bar"), "A bar"},
        {ReplaceStrings("^petName^ bit my ^parentDesignation^."), "^petName^ bit my parent. "},
        {ReplaceStrings("^_^partnerName^ left ^company^"), "^_somebody special left the company "},
        {ReplaceStrings("^coachName^ runs ^pro_sport_team^"), "Coach runs the team "},
        {ReplaceStrings("a/an <b>owl</b>"), "an <b>owl</b>"},
        {ReplaceStrings("It was a/an"), "It was a"},
    });
}

TEST_F(Tokens, TheArticleAgreesWithWhatWasDrawn) {
    for (int i = 0; i < 60; i++) {
        const auto words = Split(ReplaceStrings("a/an ^country^"), ' ');
        // The article can only be chosen once the country is drawn, so it has to agree with the
        // first letter of the result.
        EXPECT_EQ(words[0], IsVowel(words[1][0]) ? "an" : "a") << words[1];
    }
}

TEST_F(Tokens, TheDatabaseFillsNamesOnAWorkerToo) {
    for (const char* text : {"^name^", "^villainName^", "**bar_name**", "%top_tuber_name%", "%sad%"})
        EXPECT_THAT(Await(engine::OnWorker([text] { return ReplaceStrings(text); })),
                    testing::MatchesRegex("[^%*^]{2,}"));
    // With this key in the text, just the name is filled in. The article and the other key stay as
    // typed.
    EXPECT_THAT(ReplaceStrings("%top_tuber_name% is a/an %sad%"), testing::EndsWith(" is a/an %sad%"));
}

struct Countries : GameTest {};

TEST_F(Countries, HaveFlagsByNameAndById) {
    // The search ignores case. A flag's name is the country's in small letters with underscores,
    // and unknown names and ids get the blank flag.
    const int id = GetCountryIDFromString("new zealand");
    ExpectTexts({
        {GetCountryStringFromID(id), "New Zealand"},
        {GetCountryFlagIconNameByCountryID(id), "flag_new_zealand"},
        {GetCountryFlagIconName("NEW Zealand"), "flag_new_zealand"},
        {GetCountryFlagIconName("Atlantis"), "flag_blank"},
        {WithArticle("United States"), "the United States"},
        {WithArticle("Netherlands"), "the Netherlands"},
        {WithArticle("Dominica"), "Dominica"},
        {GetCountryFlagIconNameByCountryID(-7), "flag_blank"},
    });
}

TEST(Sentences, GetTheirCapitalAndTheirFullStop) {
    // A line with such a figure isn't a sentence, so it must come back without a full stop.
    const std::string figure = ZtUtils::StatChangeFormat("Health", "+1");
    // The capital goes behind an opening tag and the full stop behind a closing one. A stop inside
    // the closing quotation mark is enough. Titles and lists keep their lines without stops, and
    // three line breaks shrink to two. FinishParagraph can run twice over a text without adding a
    // second stop.
    ExpectTexts({
        {FinishSentences("<b>the Bahamas</b> won.\n\nthe end of the war"),
         "<b>The Bahamas</b> won.\n\nThe end of the war"},
        {FinishSentences("I went to <b>Togo</b>\n\n" + figure + "\n" + figure),
         "I went to <b>Togo</b>.\n\n" + figure + "\n" + figure},
        {FinishSentences("Who is it?\n" + figure), "Who is it?\n" + figure},
        {FinishSentences("You went for a <b>run</b>\n\n<i>It helps</i>"),
         "You went for a <b>run</b>.\n\n<i>It helps</i>."},
        {FinishSentences("Album of the Year\nSongs from my kitchen\n\nStock: 5 units\n\n9' Water scooter"),
         "Album of the Year\nSongs from my kitchen\n\nStock: 5 units\n\n9' Water scooter"},
        {FinishSentences("She left.\n\n\nIt rained."), "She left.\n\nIt rained."},
        {FinishSentences("He says, 'Not tonight.'"), "He says, 'Not tonight.'"},
        {FinishSentences("It costs:\n$5,000\n" + figure), "It costs:\n$5,000\n" + figure},
        {FinishParagraph("I moved\nInto a tent"), "I moved.\nInto a tent"},
        {FinishParagraph(FinishParagraph("I moved") + "\n" + figure), "I moved.\n" + figure},
        {FinishParagraph(figure), figure},
    });
}

struct WordsOfALife : GameTest {
    // The tests below start from a new GameData, so a partner, job or sum of money set in one
    // doesn't reach the next.
    WordsOfALife() { GameController::instance->gameData = std::make_shared<GameData>(); }
};

TEST_F(WordsOfALife, TokensNameItsPeopleAndItsWork) {
    Life().partner = Partner::Create(Gender::female, "Ghana", 30, 30);
    Life().partner->SetFirstName("Ada");
    Life().partner->SetLastName("Obi");
    Life().currJob = std::make_shared<Job>();
    // The job exists but has no company yet, so the general words have to step in.
    EXPECT_EQ(ReplaceStrings("^company^"), "the company ");
    Life().currJob->company = std::make_shared<Company>();
    Life().currJob->company->name = "Ink & Owl";
    // "an" agrees with the company's name and not with the key that stood there.
    EXPECT_EQ(ReplaceStrings("^partnerName^'s a/an ^company^ fan"), "Ada Obi's an Ink & Owl fan ");
    EXPECT_EQ(ReplaceStrings("^partnerFirstName^ snores"), "Ada snores ");
    // Ada is still the partner, but on a worker her name isn't used.
    EXPECT_EQ(Await(engine::OnWorker([] { return ReplaceStrings("^partnerName^"); })), "somebody special ");
}

TEST_F(WordsOfALife, TokensNameWhatTheEventIsAbout) {
    const auto parent = EventsManager::instance->currParent = Parent::Create(Gender::female, "Ghana");
    SocialManager::instance->GeneratedDate = Date{.description = "a picnic", .cost = 1200};
    EXPECT_EQ(ReplaceStrings("My ^parentDesignation^: ^dateName^, ^dateCost^."),
              "My mother: a picnic, " + StringGreen("$1,200") + ". ");
    // The manager's current parent is the same object, so the next text already speaks of a
    // step-mother.
    parent->isBiological = false;
    EXPECT_EQ(ReplaceStrings("^parentDesignation^"), "step-mother ");
}

TEST_F(WordsOfALife, APriceIsGreenOnlyBelowItsMoney) {
    // The price has to be lower than the money: with 100 in hand, 99 is green and 100 is red.
    Life().money = 100;
    ExpectTexts({{MoneyDisplayWithReq(99, "/yr"), StringGreen("$99/yr")},
                 {MoneyDisplayWithReq(100), StringRed("✗\u202F$100")}});
}

TEST_F(WordsOfALife, ItsOwnCountryIsNoneToMoveTo) {
    Life().country = "Ghana";
    Life().displayCountry = "Adaland";
    // The life's present name is among the earlier ones and must still be left out. In plain byte
    // order "aaland" would stand behind the names with capitals, yet it comes first.
    Life().previousCountryNames = {"Adaland", "aaland"};
    const auto names = GetCountryListForDropdown(true);
    EXPECT_EQ(names.front(), "aaland");
    EXPECT_FALSE(Contains(names, "Ghana") || Contains(names, "Adaland"));
    // Without the flag the earlier names aren't added, and only the life's own country is missing.
    EXPECT_EQ(GetCountryListForDropdown().size(), DatabaseHelper::instance->GetCountries().size() - 1);
}
