/*
 * Calls the social rules directly on people made for each case, and checks what they return and
 * what they change in the life. The rules take the player's age, energy and relatives from the
 * shared Life(), so a test sets these before it asks. The cases cover what two people may do
 * together, how closeness fades, what actions cost in energy and who is found among family and
 * friends. No screens are opened, though one test reads the dialog that a refusal brings up.
 */
#include "life/people/SocialUtils.h"

#include "life/LifeFixture.h"
#include "life/people/children/Child.h"
#include "life/people/family/Parent.h"
#include "life/people/family/Sibling.h"
#include "life/people/friends/Friend.h"
#include "life/people/love/Partner.h"

using namespace testing;
using namespace SocialUtils;

namespace {

struct SocialRules : LifeFixture {
    // The lowest and the highest age are the same, so the age is certain. The friend isn't added
    // to the life, so lookups among Life().friends don't find them unless a test puts them there.
    static std::shared_ptr<Friend> FriendOf(int age, int closeness = 0) {
        auto person = Friend::Create(Gender::any, age, age, 20);
        person->closeness = closeness;
        return person;
    }
};

TEST_F(SocialRules, WhatTwoMayDoDependsOnBothAges) {
    const struct {
        int one, other;
        bool mayDate, areAdults;
    } cases[] = {{13, 13, false, false}, {14, 14, true, false},  {17, 17, true, false}, {15, 16, false, false},
                 {17, 18, false, false}, {16, 40, false, false}, {18, 18, true, true},  {18, 70, true, true}};
    for (const auto& row : cases) {
        // Each row is tried both ways round, as a rule that looked only at the player's age would
        // pass in one direction and fail in the other.
        for (const auto& [mine, theirs] : {std::pair(row.one, row.other), std::pair(row.other, row.one)}) {
            SCOPED_TRACE(fmt::format("{} and {}", mine, theirs));
            Life().age = mine;
            const auto other = FriendOf(theirs);
            EXPECT_EQ(MayDate(*other), row.mayDate);
            EXPECT_EQ(MayHaveSex(*other), row.areAdults);
            EXPECT_EQ(MayDrinkTogether(*other), row.areAdults);
        }
    }
}

TEST_F(SocialRules, FamilyAndTheDeadAreNoLovers) {
    Life().age = 40;
    const auto dead = FriendOf(40);
    dead->isDead = true;
    // The dead friend and the sibling are 40 like the player, and the child is 20, so their ages
    // would allow it. Only death or kinship can be what rules them out.
    const std::shared_ptr<Person> people[] = {dead, Life().parent1, Sibling::Create(Gender::any, 40, false),
                                              Child::Create(Gender::any, nullptr, false, 20)};
    for (const auto& person : people) EXPECT_FALSE(MayDate(*person) || MayHaveSex(*person));
}

TEST_F(SocialRules, NobodyTalksOfClubsOrDrugsWhereAMinorIs) {
    const auto topics = [](int mine, int theirs) {
        Life().age = mine;
        const auto other = FriendOf(theirs);
        std::string all;
        // The texts are picked at random, so a hundred of each are gathered. That adults do get
        // both words from as many draws shows that their absence for the others is no accident.
        for (int i = 0; i < 100; i++) all += GetEncounterChatFlavour(*other) + GetArgueFlavour(*other);
        return all;
    };
    EXPECT_THAT(topics(17, 30) + topics(30, 17), Not(ContainsRegex("club|drug|drinks")));
    EXPECT_THAT(topics(18, 18), AllOf(HasSubstr("club"), HasSubstr("drug")));
}

TEST_F(SocialRules, NeglectWearsClosenessDownToAFloor) {
    const auto bestFriend = FriendOf(30);
    bestFriend->isBFF = true;
    // A first loss of 0 means that closeness never dropped below the starting 70. That fits the
    // best friend and the partner, whose floor is 70 itself.
    const struct {
        std::shared_ptr<Person> person;
        int firstLossInYear, floor;
    } cases[] = {{Life().parent1, 12, 50},
                 {Sibling::Create(Gender::any, 5, true), 7, 30},
                 {Child::Create(Gender::any, nullptr, false, 5), 7, 30},
                 {FriendOf(30), 6, 0},
                 {bestFriend, 0, 70},
                 {Partner::Create(Gender::any, "", 30, 30), 0, 70}};
    for (const auto& [person, firstLossInYear, floor] : cases) {
        // Brings each one to 70 whatever they started with, so that the years can be compared.
        person->ChangeCloseness(70 - person->GetCloseness());
        int firstLoss = 0;
        // A hundred years are enough to reach the floor and to show that closeness stops there.
        // Only the first year below 70 is noted: an ordinary friend drops in year 6 and ends at 0.
        for (int year = 1; year <= 100; year++) {
            person->OnAdvance();
            if (!firstLoss && person->GetCloseness() < 70) firstLoss = year;
        }
        EXPECT_EQ(firstLoss, firstLossInYear) << person->GetRelationToPlayer();
        EXPECT_EQ(person->GetCloseness(), floor) << person->GetRelationToPlayer();
    }
}

TEST_F(SocialRules, AnActionCostsEnergyAndRaisesItsMaximum) {
    // The wedding costs 50, more than the 30 at hand, so the energy stops at 0 and not at -20. The
    // maximum is 2 short of its limit of 200, so it gains just those 2. The texts name the full
    // cost but the real gain.
    Life().currSocialEnergy = 30, Life().socialEnergyMax = 198;
    const SocialEnergyActionResult result = HandleSocialEnergyForAction(SocialAction::WEDDING);
    EXPECT_EQ(Life().currSocialEnergy, 0);
    EXPECT_EQ(Life().socialEnergyMax, 200);
    EXPECT_THAT(ui::PlainText(result.socialEnergyUsedString), StartsWith("Social Energy: -50"));
    EXPECT_THAT(ui::PlainText(result.socialEnergyMaxGainString), StartsWith("Max Social Energy: +2"));
}

TEST_F(SocialRules, ATripGivesBackAFifthOfItsEnergyUpToALimit) {
    // A fifth is rounded down, so 12 gives 2. For 150 it would be 30 but is held to 20, and for 25
    // it would be 5 but only 2 fit below the limit of 200.
    for (const auto& [used, maximum, gain] : {std::tuple{12, 50, 2}, {25, 50, 5}, {150, 150, 20}, {25, 198, 2}}) {
        Life().currSocialEnergy = Life().socialEnergyMax = maximum;
        EXPECT_EQ(HandleUseVehicleSocialEnergy(used), gain) << used;
        // The gain goes to the maximum alone; the energy that was used stays used.
        EXPECT_EQ(Life().currSocialEnergy, maximum - used);
        EXPECT_EQ(Life().socialEnergyMax, maximum + gain);
    }
}

TEST_F(SocialRules, TooLittleEnergyIsRefusedAndExplained) {
    Life().currSocialEnergy = 10;
    EXPECT_TRUE(CheckSocialEnergy(10));
    // The second argument keeps the refusal silent, which the empty list of dialogs confirms.
    // Having exactly as much as is needed is enough.
    EXPECT_FALSE(CheckSocialEnergy(11, false));
    EXPECT_THAT(DialogTexts(), IsEmpty());
    EXPECT_FALSE(CheckSocialEnergy(11));
    EXPECT_THAT(DialogTexts(), ElementsAre(HasSubstr("Required Social Energy: 11\nCurrent Social Energy: 10")));
}

TEST_F(SocialRules, LookupsGetAlongWithMissingAndDeadParents) {
    EXPECT_EQ(GetParentsString(), "parents");
    Life().parent2 = nullptr;
    EXPECT_EQ(GetParentsString(), Life().parent1->GetRelationToPlayer());
    // The choice is random, so one try could miss a null that comes from the missing parent.
    for (int i = 0; i < 20; i++) EXPECT_EQ(GetRandomParent(), Life().parent1);
    EXPECT_EQ(GetPersonByRelationship(Relationship::PARENT, Life().parent1->id), Life().parent1);
    EXPECT_EQ(GetParent(Guid()), nullptr);

    Life().parent1->isDead = true;
    EXPECT_EQ(GetParentsString(), "dead parents");
    EXPECT_EQ(GetRandomParent(), nullptr);
    EXPECT_EQ(GetRandomFriend(), nullptr);
}

TEST_F(SocialRules, GuestsAreAliveOldEnoughAndIfAskedClose) {
    GameData& life = Life();
    life.age = 30;
    life.partner = Partner::Create(Gender::any, "", 30, 30);
    life.parent1->isDead = true;
    life.parent2->closeness = 0;
    life.siblings = {Sibling::Create(Gender::any, 17, true), Sibling::Create(Gender::any, 18, true)};
    life.friends = {FriendOf(30, 59), FriendOf(30, 60)};
    // The dead parent and the sibling of 17 drop out. The other parent is listed even at closeness
    // 0, while a friend needs 60: 59 is left out. The sibling of 18 is missing here, though the
    // second call lists them.
    EXPECT_THAT(GetSocialEntitiesDataList(18, true, true, true, true, true),
                ElementsAre(life.partner, life.parent2, life.friends[1]));
    EXPECT_THAT(GetSocialEntitiesDataList(18, false, true, false, false, false), ElementsAre(life.siblings[1]));
}

TEST_F(SocialRules, DependentChildrenAreAliveAndUnderTwentyThree) {
    for (const int age : {10, 22, 23}) Life().children.push_back(Child::Create(Gender::any, nullptr, false, age));
    Life().children[0]->isDead = true;
    // Only the one of 22 is left: the child of 10 is dead and 23 is already too old.
    EXPECT_THAT(GetDependentChildren(), ElementsAre(Life().children[1]));
}

}  // namespace
