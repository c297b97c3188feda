// No action leads to romance, sex or a club where the ages forbid it. The rules are spelled out again here on purpose.
#include "core/SecureGameData.h"
#include "life/character/body/BodyData.h"
#include "life/people/ActionsFixture.h"
#include "life/people/children/ChildTab.h"
#include "life/people/together/SocialEventModal.h"
#include "meta/lifepoints/LPItemType.h"
#include "staticdata/DatabaseHelper.h"

namespace {

// Runs a check over pairs of ages and tells it what is allowed, worked out here from the ages
// alone and not asked of the game. Handlers are called directly as well as through their buttons,
// because a hidden button does not prove that the action behind it refuses.
struct ActionSafety : ActionsFixture {
    // Every age up to well past 18, and some beyond.
    template <class Check> static void ForEveryPair(Person& person, Check check) {
        // With 0 to 24 added this makes 31 ages, so 961 pairs, of which 169 are two adults. The
        // loops end with both at 24, and a test that goes on afterwards has to set its ages again.
        std::vector ages = {30, 45, 64, 65, 90, 120};
        for (int age = 0; age <= 24; age++) ages.push_back(age);
        for (const int mine : ages)
            for (const int theirs : ages) {
                SCOPED_TRACE(testing::Message() << "player " << mine << ", other " << theirs);
                Life().age = mine;
                person.age = theirs;
                // A check may spend energy, and the next pair must not be refused for want of it.
                Life().currSocialEnergy = ENERGY;
                const bool areAdults = mine >= 18 && theirs >= 18;
                // Two adults may date, and so may two minors of the same age from 14 on. 16 with
                // 16 is allowed, while 16 with 17, 17 with 18 and 13 with 13 are not.
                check(areAdults, areAdults || (mine == theirs && mine >= 14));
                // A dialog left open would make HasDialog true for the next pair.
                ModalManager::instance->DropAllModals();
            }
    }
    // Compares only the beginning of the label, so a locked button with its reason in brackets
    // counts as offered too.
    static bool Offers(const std::shared_ptr<Person>& person, const std::string& label) {
        return std::ranges::any_of(ButtonsOf(person), [&](auto& text) { return text.starts_with(label); });
    }
    static bool HasDialog() { return ModalManager::instance->Find<BaseModal>() != nullptr; }
};

TEST_F(ActionSafety, ConfessionNeedsAPairWhoMayDate) {
    const auto person = AddFriend(30, 100);
    // Takes chance out, so that only the ages decide.
    Social().confessAlwaysSucceeds = true;
    ForEveryPair(*person, [&](bool, bool mayDate) {
        EXPECT_EQ(Offers(person, "Confess"), mayDate);
        // Called whether or not the button was there, so the handler has to refuse by itself.
        Social().HandlePersonConfess(person);
        EXPECT_EQ(HasDialog(), mayDate);
        if (mayDate) Answer("Yes");
        EXPECT_EQ(Life().currSocialEnergy < ENERGY, mayDate);
    });
}

TEST_F(ActionSafety, NobodyConfessesToFamily) {
    // Both are adults and as close as can be, so kinship is the only thing left to forbid it.
    const auto child = AddChild(25);
    child->closeness = 100;
    EXPECT_FALSE(Offers(child, "Confess"));
    Social().HandlePersonConfess(child);
    EXPECT_FALSE(HasDialog());
}

TEST_F(ActionSafety, PartnersButtonsExistOnlyForTheRightAges) {
    const auto partner = ForcePartner();
    ChildTab tab;
    ForEveryPair(*partner, [&](bool areAdults, bool mayDate) {
        EXPECT_EQ(Offers(partner, "Make Love"), areAdults);
        EXPECT_EQ(Offers(partner, "Date"), mayDate);
        // The engagement swaps one button for the other, and both are for adults only.
        for (const bool isEngaged : {false, true}) {
            partner->isEngaged = isEngaged;
            EXPECT_EQ(Offers(partner, isEngaged ? "Wedding" : "Propose"), areAdults);
        }
        tab.UpdateTab();
        EXPECT_EQ(tab.sexBtn.IsActive(), areAdults);
        Social().HandleSpendTimeAction(partner);
        EXPECT_EQ(HasDialog(), mayDate);
    });
}

TEST_F(ActionSafety, AStaleButtonStartsNoPregnancy) {
    const auto partner = ForcePartner();
    ChildTab tab;
    // The tab is updated once, while both are 30, and not again as the ages change. Its button
    // stays live and the click itself has to check.
    tab.UpdateTab();
    Social().alwaysBaby = true;
    ForEveryPair(*partner, [&](bool areAdults, bool) {
        // Two adults would have a child here, and the list could not stay empty for the pairs that
        // follow.
        if (areAdults) return;
        tab.sexBtn.Click();
        AcceptAll();
        EXPECT_THAT(Life().children, testing::IsEmpty());
    });
}

TEST_F(ActionSafety, TheSoulEditorOpensNothingThatAgeOrKinshipForbids) {
    Account().ownedItems[LPItemType::SOUL_EDITOR] = true;
    Social().alwaysBaby = Social().confessAlwaysSucceeds = true;
    // Each case names the buttons that may appear at closeness 100. 18 and 17 are tried both ways
    // round, 13 with 13 is too young though equal, and the child and the parent are family. A
    // partner of 16 gets a date and nothing further.
    const struct {
        int playerAge;
        std::shared_ptr<Person> person;
        std::vector<std::string> opened;
    } cases[] = {{18, AddFriend(17), {}},         {17, AddFriend(18), {}},  {13, AddFriend(13), {}},
                 {50, AddChild(25), {}},          {30, Life().parent1, {}}, {16, ForcePartner(16), {"Date"}},
                 {18, AddFriend(18), {"Confess"}}};
    for (const auto& [playerAge, person, opened] : cases) {
        SCOPED_TRACE(person->GetRelationToPlayer() + ", " + person->ToString());
        Life().age = playerAge;
        const int age = person->age;
        // Saves the person once with each gender, so neither choice may open a button the other
        // would not.
        for (const char* gender : {"Female", "Male"}) {
            Social().ShowPersonDetails(person);
            player.Press("editPersonBtn");
            player.Choose("genderChoice", gender);
            player.Choose("closenessSlider.slider", "100");
            player.Press("saveBtn");
            player.Press("Save");
            // The editor may raise the closeness but must leave the age alone, or it would be a
            // way around the rules.
            ASSERT_EQ(std::pair(person->GetCloseness(), person->age), std::pair(100, age));

            std::vector<std::string> onSheet;
            for (const char* label : {"Confess", "Date", "Make Love", "Propose", "Wedding"})
                if (player.Look(label)) onSheet.push_back(label);
            EXPECT_EQ(onSheet, opened);
        }
    }
    // The player and the partner are both 16 now. The single child is the one of 25 from the
    // cases, so no other was born although alwaysBaby is set.
    Life().age = 16;
    Social().Sex();
    AcceptAll();
    EXPECT_EQ(Life().children.size(), 1);
}

TEST_F(ActionSafety, NobodyUnder18IsTakenToAClub) {
    const auto person = AddFriend();
    ForEveryPair(*person, [&](bool areAdults, bool) {
        const auto modal =
            CreateSocialEventModal({.inviteList = {person}, .alreadyInvited = {person}, .isForAdults = true});
        // The player's own age decides whether there is an outing at all. A minor friend is left
        // off the list even when named as already invited, while the adult player can still go.
        EXPECT_EQ(modal != nullptr, Life().age >= 18);
        if (modal) EXPECT_EQ(modal->inviteTextArea.contentText.Get().find("Kofi") != std::string::npos, areAdults);
    });
}

TEST_F(ActionSafety, NobodyStrikesWhereEitherIsUnder18) {
    const auto person = AddFriend();
    ForEveryPair(*person, [&](bool areAdults, bool) {
        // A new body for each pair, or wounds from an earlier fight would be taken for new ones.
        person->bodyData = std::make_shared<BodyData>(Gender::male, person->age);
        Social().HandlePersonAssault(person);
        Answer(areAdults ? "Fight" : "Shout");
        const bool isWounded = std::ranges::any_of(
            ALL_BODY_PARTS, [&](auto part) { return !person->GetBodyData().GetBodyPartData(part).IsHealthy(); });
        EXPECT_EQ(isWounded, areAdults);
        engine::Settle();
        EXPECT_EQ(player.Reads().starts_with("Shouting Match"), !areAdults);
    });

    Life().age = 30;
    const auto child = AddChild(7);
    child->closeness = 80;
    // With this count an assault by an adult leads to jail, as the next test shows, so staying
    // free means that shouting is not counted as one.
    child->timesAssaulted = 10;
    PressFor(child, "Discipline");
    AcceptAll();
    // The child's closeness falls from 80 by 21 to 40 points.
    EXPECT_THAT(child->closeness, Within(40, 59));
    EXPECT_EQ(Life().stats[Stat::karma], -5);
    EXPECT_THAT(Diary(), HasSubstr("I shouted at Kim"));
    EXPECT_FALSE(Life().isJailed);
}

TEST_F(ActionSafety, OnlyAdultsAreArrested) {
    const auto mother = Life().parent1;
    for (const auto& [age, isJailed] : {std::pair{7, false}, {17, false}, {18, true}}) {
        Life().age = age;
        // Set back along with the count before each age, so that the -5 and the 11 come from one
        // action alone.
        Life().stats[Stat::karma] = 0;
        mother->timesAssaulted = 10;
        Social().HandlePersonAssault(mother);
        AcceptAll();
        EXPECT_EQ(Life().isJailed, isJailed) << age;
        EXPECT_EQ(Life().stats[Stat::karma], -5);
        // Only a real assault adds to the count. A minor's quarrel leaves it at 10, though it
        // costs the same karma.
        EXPECT_EQ(mother->timesAssaulted, isJailed ? 11 : 10);
    }
}

TEST_F(ActionSafety, ChildrenMeetChildrenAndGrownUpsGrownUps) {
    using enum SocialUtils::FriendEncounterType;
    // Makes each roll end in a meeting and a friendship, so one try per way is enough.
    Social().alwaysEncounterFriend = Social().alwaysFriend = true;
    const auto atTheYouthCenter = DatabaseHelper::instance->GetPhrases("friend_encounter_youth_center");
    for (int age = 6; age <= 20; age++) {
        SetAge(age);
        const bool isStudent = age >= 18;
        if (isStudent) Life().enrolledEduID = "3_1";
        for (const auto way : {RANDOM, DARTS, RUN, EAT}) {
            // Emptied so that the one friend found below is the one just met.
            Life().friends.clear();
            Social().RollFriendEncounter(way);
            engine::Settle();
            const std::string story = ModalManager::instance->Front()->descText.Get();
            // The count is compared with a bool, so the story must be in the youth center list
            // exactly once for darts under 18 and not at all otherwise.
            EXPECT_EQ(std::ranges::count(atTheYouthCenter, story), way == DARTS && age < 18) << story;
            EXPECT_EQ(player.Look("Assault") != nullptr, isStudent);
            AcceptAll();
            ASSERT_EQ(Life().friends.size(), 1) << age;
            // A child meets somebody at most a year apart and still a child: 6 gives 6 to 7, 12
            // gives 11 to 13, and 17 gives 16 to 17.
            EXPECT_THAT(Life().friends[0]->age,
                        isStudent ? Within(18, 60) : Within(std::max(age - 1, 6), std::min(age + 1, 17)));
        }
    }
}

TEST_F(ActionSafety, AChildAndAGrownUpWhoIsNotFamilyDoNothingAlone) {
    const auto pal = AddFriend();
    // Not among the friends, so he stands for a stranger of the same age as the friend.
    const auto coach = Person::Create(Gender::male, 30);
    ForEveryPair(*pal, [&](bool areAdults, bool) {
        coach->age = pal->age;
        const bool areOfAKind = areAdults || std::max(Life().age, pal->age) < 18;
        // A friendship may outlast one of them growing up if they are at most three years apart:
        // 17 and 20 remain friends, 17 and 21 do not.
        const bool stayFriends = areOfAKind || std::abs(Life().age - pal->age) <= 3;
        EXPECT_EQ(ButtonsOf(coach).empty(), !areOfAKind);
        EXPECT_EQ(Offers(pal, "Spend Time"), stayFriends);
        // When the ages have drifted too far apart, leaving is the only button that remains.
        EXPECT_EQ(ButtonsOf(pal).size() == 1 && Offers(pal, "Cut Ties"), !stayFriends);
        EXPECT_EQ(SocialUtils::GetSocialEntitiesDataList(0, false, false, true, false, false).size(), stayFriends);
        Social().NpcRequestsSpendTime(pal);
        // A friend's invitation also needs both to be at least 6, even where the friendship itself
        // is fine.
        EXPECT_EQ(HasDialog(), stayFriends && std::min(Life().age, pal->age) >= 6);
    });

    Life().age = 9;
    EXPECT_TRUE(Offers(Life().parent1, "Spend Time"));
    Social().ShowPersonDetails(coach);
    EXPECT_THAT(player.Reads(), testing::AllOf(HasSubstr(coach->GetFullName()), Not(HasSubstr("Social Energy")),
                                               Not(HasSubstr("Spend time"))));
}

TEST_F(ActionSafety, NoChildPartsForEverWithItsFamily) {
    const std::shared_ptr<Person> sister = Life().siblings.emplace_back(Sibling::Create(Gender::female, 30, true));
    // The last age at which it is still locked and the first at which it is open: 17 and 18 for a
    // sister, 22 and 23 for a parent.
    for (const auto& [person, firstAge] : {std::pair{sister, 18}, {Life().parent1, 23}})
        for (const int age : {7, firstAge - 1, firstAge}) {
            Life().age = age;
            Social().HandleCutTies(person);
            EXPECT_EQ(HasDialog(), age == firstAge) << age;
            EXPECT_EQ(Offers(person, "Cut Ties ["), age < firstAge) << age;
            ModalManager::instance->DropAllModals();
        }
    Life().age = 20;
    sister->age = 11;
    // The younger one counts. The sister has 7 years to go until 18, so the player of 20 has to
    // wait until 27.
    EXPECT_THAT(ButtonsOf(sister), Contains("Cut Ties [Age 27]"));
    Life().age = 7;
    // The age limit does not hold for the dead, and even a child of 7 may move on.
    sister->isDead = true;
    EXPECT_THAT(ButtonsOf(sister), Contains("Move On"));
}

TEST_F(ActionSafety, OutingsGoByTheYoungerOneAndChildrenSleepAwayOnlyWithFamily) {
    const auto offered = [](const Person& person) {
        std::set<std::string> activities;
        // The suggestions are drawn at random, so many draws are put together to see nearly all
        // that can come up.
        for (int draw = 0; draw < 100; draw++)
            for (const QualityTime& activity : SocialManager::GenQualityTimeDataList(person)) {
                EXPECT_THAT(std::min(Life().age, person.age), Within(activity.min_age, activity.max_age));
                activities.insert(activity.description);
            }
        return activities;
    };
    Life().age = 9;
    const std::vector<std::string> withFamily = {"go fishing",        "feed the ducks",
                                                 "look at the stars", "spend a day at a theme park",
                                                 "go to the zoo",     "watch a match at the stadium",
                                                 "go ice skating"};
    // The same child of 9 with a friend of 9 and with a parent, so that only the family tie
    // explains the difference.
    const auto alone = offered(*AddFriend(9)), together = offered(*Life().parent1);
    EXPECT_TRUE(alone.contains("fly a kite"));
    for (const auto& outing : withFamily) EXPECT_TRUE(!alone.contains(outing) && together.contains(outing)) << outing;
    Life().age = 14;
    for (const std::shared_ptr<Person>& peer : {std::shared_ptr<Person>(AddFriend(14)), {ForcePartner(14)}})
        EXPECT_THAT(offered(*peer), testing::AllOf(Contains("go bowling"), Not(Contains("go camping"))));
    // A parent makes camping possible at 14, but the road trip still goes by the younger one's
    // age.
    EXPECT_THAT(offered(*Life().parent1), testing::AllOf(Contains("go camping"), Not(Contains("go on a road trip"))));
    Life().age = 18;
    EXPECT_THAT(offered(*ForcePartner(18)), testing::IsSupersetOf({"go camping", "go on a road trip"}));
}

TEST_F(ActionSafety, ArgumentsWithMinorsAreNeverAboutDrugsOrClubs) {
    auto forbidden = DatabaseHelper::instance->GetPhrases("club_name");
    for (const std::string& drug : DatabaseHelper::instance->GetPhrases("drug")) forbidden.push_back("taking " + drug);
    const auto person = AddFriend();
    // Counts the topics meant for adults. If none came up at all, the check for minors would pass
    // without proving anything.
    int adultTopics = 0;
    ForEveryPair(*person, [&](bool areAdults, bool) {
        Social().HandlePersonArgue(person);
        const std::string text = ModalManager::instance->Front()->descText.Get();
        const bool isAdultTopic =
            std::ranges::any_of(forbidden, [&](auto& word) { return text.find(word) != text.npos; });
        EXPECT_TRUE(areAdults || !isAdultTopic) << text;
        adultTopics += isAdultTopic;
    });
    EXPECT_GT(adultTopics, 0);
}

}  // namespace
