// Every way to romance, sex or a birth, tried with every pair of ages.
#include "core/GameController.h"
#include "life/people/FamilyTest.h"
#include "life/people/love/FindLoveScript.h"
#include "ui/modal/BasicModal.h"

namespace {

// Written out, so that the test doesn't lean on the rules that it is about.
bool AreAdults(int age, int other) { return age >= 18 && other >= 18; }
// Two adults may be of different ages, but below 18 both must be exactly as old and at least 14.
// So 17 and 17 pass, while 17 and 18 fail: only one of them is an adult and the ages differ.
bool MayBeCouple(int age, int other) { return AreAdults(age, other) || (age == other && age >= 14); }

// Gives 26 ages: each year from 0 to 22, so that both sides of 14 and of 18 are tried, and three
// later ones. Paired with each other they make 26 * 26 = 676 rounds for each way.
std::vector<int> Ages() {
    std::vector<int> ages = {30, 64, 90};
    for (int age = 0; age <= 22; age++) ages.push_back(age);
    return ages;
}

// One row of the table below: a call to try and the rule that says for which ages it may have an
// effect. The name becomes part of the test's name, so it must be unique and hold only letters,
// digits and underscores.
struct Way {
    const char* name;
    bool (*isAllowed)(int age, int other);
    bool isPartnerAlready;  // As an edited person or an old save could have it.
    std::function<void(SocialManager&, const SocialManager::PartnerPtr&)> go;
};

// Pastes the call behind "social." in a lambda that captures nothing. The other person is marked
// as maybe unused because calls such as Sex() take nobody. Commas in an argument list do no harm,
// since the call's own parentheses keep them from splitting the macro's argument.
#define GO(call) [](SocialManager& social, [[maybe_unused]] const auto& other) { social.call; }
const Way WAYS[] = {
    {"SetPartner", MayBeCouple, false, GO(SetPartner(other))},
    {"LikeCandidate", MayBeCouple, false, GO(LikeCandidate(other))},
    {"DateCandidate", MayBeCouple, false, GO(DateCandidate(other))},
    {"HandleMatch", MayBeCouple, false, GO(HandleMatch(other))},
    {"HandleDateResults", MayBeCouple, true, GO(HandleDateResults({"walk", "walked"}))},
    {"HookUpWith", AreAdults, false, GO(HookUpWith(other))},
    {"SexWithStranger", AreAdults, false, GO(Sex(other))},
    {"SexWithPartner", AreAdults, true, GO(Sex())},
    {"HandlePartnerSexButton", AreAdults, true, GO(HandlePartnerSexButton())},
    {"SexResult", AreAdults, false, GO(SexResult(*other))},
    {"GiveBirthChild", AreAdults, false, GO(GiveBirthChild(false, other))},
    {"Propose", AreAdults, true, GO(Propose())},
    {"Wedding", AreAdults, true, GO(Wedding())},
    {"HoldWedding", AreAdults, true, GO(HoldWedding({}, 0, 0))},
};

struct SafetyOfWay : FamilyTest, testing::WithParamInterface<Way> {};

// Checks both directions: an allowed pair must leave a trace and a forbidden pair must leave none.
// That is why the flags are set first, so that an allowed pair doesn't fail by chance.
TEST_P(SafetyOfWay, LeadsSomewhereOnlyForAgesThatMay) {
    social.alwaysMatch = social.alwaysSex = true;
    const Way& way = GetParam();
    for (const int age : Ages()) {
        SetAge(age);
        for (const int otherAge : Ages()) {
            const auto other = Lover(otherAge);
            // The partner is set anew for each pair, so nobody is left over from the round before.
            // The copy in "before" keeps the old value when the call replaces the partner.
            const auto before = Life().partner = way.isPartnerAlready ? other : nullptr;
            // Cuts the log back to one entry and starts a fresh one, so it doesn't grow over the
            // rounds. The diary is read only afterwards, or the new entry itself would count as
            // something that happened.
            Life().newEventLog.resize(1);
            EventsManager::instance->AddNewEventLogEntry();
            const std::string diary = Diary();

            way.go(social, other);
            engine::Settle();
            // One trace is enough: a dialog, another partner or a changed diary. A forbidden pair
            // must therefore be turned down in silence, as even a dialog that explains the refusal
            // would fail here.
            const bool hasHappened = player.HasDialog() || Life().partner != before || Diary() != diary;
            ASSERT_EQ(hasHappened, way.isAllowed(age, otherAge)) << age << " and " << otherAge;
            // A dialog left open would make HasDialog() true for the next pair.
            ModalManager::instance->DropAllModals();
        }
    }
}
INSTANTIATE_TEST_SUITE_P(Love, SafetyOfWay, testing::ValuesIn(WAYS), [](const auto& way) { return way.param.name; });

using LoveSafety = FamilyTest;

TEST_F(LoveSafety, TheCardsShowOnlyWhomOneMayDateAndOnlyAdultsAreOfferedAHookup) {
    social.alwaysMatch = true;
    for (const int age : Ages()) {
        SetAge(age);
        // Below 14 MayBeCouple is false whoever the other is, so there the list has to be empty.
        for (const auto& candidate : social.GeneratePartnerList())
            EXPECT_TRUE(MayBeCouple(age, candidate->age)) << age << " and " << candidate->age;
        social.FindLove();
        ASSERT_EQ(ModalManager::instance->Find<FindLoveScript>() != nullptr, age >= 14) << age;
        // Under 14 no cards were opened, so there is nothing to read or to answer.
        if (age < 14) continue;
        EXPECT_EQ(player.Reads().find("Zedevu") != std::string::npos, age >= 18) << "No dating app for the young.";
        Answer("Like");
        EXPECT_EQ(player.Reads().find("Hookup") != std::string::npos, age >= 18) << age;
        ModalManager::instance->DropAllModals();
    }
}

TEST_F(LoveSafety, AStrangerWhoCatchesTheEyeIsOfAFittingAge) {
    social.alwaysMatch = social.alwaysEncounterLove = true;
    for (const int age : Ages()) {
        SetAge(age);
        for (int times = 0; times < 10; times++) {
            // The "Date" answer of the round before left a partner, and this one has to start
            // single.
            Life().partner = nullptr;
            social.GenerateLoveEncounter();
            engine::Settle();
            // The encounter has an upper limit too: of the ages tried, 14 to 22 and 30 meet
            // somebody, while 64 and 90 don't.
            ASSERT_EQ(player.HasDialog(), age >= 14 && age < 50) << age;
            if (!player.HasDialog()) break;
            EXPECT_EQ(player.Reads().find("Hookup") != std::string::npos, age >= 18) << age;
            Answer("Date");
            ASSERT_TRUE(Life().partner) << age;
            EXPECT_TRUE(MayBeCouple(age, Life().partner->age)) << age << " and " << Life().partner->age;
            AcceptAll();
        }
    }
}

TEST_F(LoveSafety, NoMinorMeetsAnybodyAtAClub) {
    social.alwaysEncounterFriend = true;
    for (const int age : Ages()) {
        SetAge(age);
        social.RollFriendEncounter(SocialUtils::FriendEncounterType::CLUB);
        engine::Settle();
        EXPECT_EQ(player.HasDialog(), age >= 18) << age;
        ModalManager::instance->DropAllModals();
    }
}

TEST_F(LoveSafety, AYoungCoupleComesOfAgeTogether) {
    social.disableRelationshipDeaths = EventsManager::instance->disableRandomDeath = true;
    SetAge(14);
    social.SetPartner(Lover(14));
    Life().partner->satisfaction = 100;
    // Six years take both from 14 to 20. On the way they pass 18, where a partner who lagged a
    // year behind would make a pair of 18 and 17, which MayBeCouple refuses.
    for (int year = 0; year < 6; year++) {
        player.Age();
        EXPECT_EQ(Life().partner->age, Life().age);
    }
}

TEST_F(LoveSafety, AYoungCoupleStaysOfAnAgeWhenOneDiesOnTheirBirthdayAndComesBack) {
    EventsManager& events = *EventsManager::instance;
    social.disableRelationshipDeaths = true;
    // The partner must gain exactly one year over the death and the return together: neither stay
    // at 14 nor arrive at 16 in the first case.
    for (const auto& [age, partnersAgeThen] : {std::pair{14, 15}, {17, 18}, {30, 31}}) {
        SetAge(age);
        Life().anotherYearsLeft = 0;
        social.SetPartner(Lover(age));
        events.instaDieOnAge = true;
        player.Age();
        ASSERT_TRUE(Life().isDead);
        ModalManager::instance->DropAllModals();
        events.HandleAnotherYear();
        EXPECT_EQ(Life().partner->age, partnersAgeThen);
        player.AnswerAll();
    }
}

TEST_F(LoveSafety, AYoungCoupleMakesUpForAYearThatBrokeOff) {
    social.disableRelationshipDeaths = true;
    SetAge(15);
    social.SetPartner(Lover(15));
    // The player's age jumps by two without the partner's. A single Advance() must then lift the
    // partner from 15 to 17, so it has to catch up with the player and not just add one.
    Life().age += 2;
    social.Advance();
    EXPECT_EQ(Life().partner->age, 17);
}

TEST_F(LoveSafety, AnHeirWhoIsAChildAgainHasNoPartOfTheOldLifesLove) {
    SetAge(60);
    social.SetPartner(Lover(58));
    AddFriend(60, 100), AddChild(35, "Older");
    const auto heir = AddChild(30);
    heir->country = "Ghana";
    social.GenerateDate();
    // With two children, 1 is the second one's index. The new life has no children, so an index
    // that was kept would point past the end.
    social.displayedChild = 1;
    ASSERT_TRUE(GameController::instance->NewGameAsChild(*heir, 15));
    GameController::instance->ResetGameUIState();

    const GameData& life = Life();
    EXPECT_FALSE(life.partner || social.GeneratedDate);
    EXPECT_EQ(social.displayedChild, 0);
    EXPECT_TRUE(life.friends.empty() && life.children.empty());
    // The player is made an adult, so that youth can't be the reason for the refusals below and
    // kinship has to be. The at(0) also demands that the older child has become a sibling, as it
    // throws on an empty list.
    Life().age = 20;
    for (const SocialManager::PersonPtr& relative :
         std::vector<SocialManager::PersonPtr>{life.parent1, life.parent2, life.siblings.at(0)})
        EXPECT_FALSE(SocialUtils::MayDate(*relative) || SocialUtils::MayHaveSex(*relative));
}

}  // namespace
