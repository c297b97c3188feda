/*
 * Checks how the people around the player are created, described, aged and moved from one role to
 * another. Most tests build a person through a factory, fix the few fields that matter, then call
 * one method or let years pass with OnAdvance and compare the state or the wording. Where results
 * are drawn at random, SpanOf gives the lowest and highest value over many draws, or a loop
 * repeats the case. The player's Life is shared state: country, family name and a baby's stats
 * come from it.
 */
#include "careers/sports/athletes/Athlete.h"
#include "core/actions/Telling.h"
#include "life/LifeFixture.h"
#include "life/activities/school/EduUtils.h"
#include "life/character/avatar/AvatarUtils.h"
#include "life/people/SocialUtils.h"
#include "life/people/children/Child.h"
#include "life/people/family/Parent.h"
#include "life/people/family/Sibling.h"
#include "life/people/friends/Friend.h"
#include "life/people/love/Partner.h"
#include "progression/achievements/AchievementManager.h"
#include "staticdata/DatabaseHelper.h"
#include "support/TextCases.h"
#include "util/Chance.h"
#include "util/ZtUtils.h"

using namespace testing;

namespace {

using People = LifeFixture;

// A range of 0 to 90 is narrowed to 6 to 65, and both ends have to turn up within 300 draws. When
// the caller names one exact age it is taken as it is, so newborns and the very old can still be
// made on purpose.
TEST_F(People, OnlyADrawnAgeIsKeptWithinSixAndSixtyFive) {
    EXPECT_THAT(SpanOf([] { return Person::Create(Gender::any, "", 0, 90)->age; }, 300), Pair(6, 65));
    EXPECT_EQ(Person::Create(Gender::any, 0)->age, 0);
    EXPECT_EQ(Person::Create(Gender::any, 90)->age, 90);
}

TEST_F(People, ANewPersonIsCompleteAndLivesWhereThePlayerDoes) {
    for (int i = 0; i < 100; i++) {
        const auto person = Friend::Create(Gender::any, 6, 65, 20);
        EXPECT_EQ(person->stats.size(), ALL_STATS.size());
        EXPECT_EQ(person->name->name.gender, person->gender);
        EXPECT_EQ(person->displayCountry, "Ghana");
        EXPECT_EQ(person->avatarData->bodyType, "black");
        EXPECT_THAT(person->giftLikesMap.size(), AnyOf(1, 2));
        EXPECT_THAT(person->giftDislikesMap.size(), AnyOf(1, 2));
        // A new person's tastes are unknown to the player, and no kind of gift may be both liked
        // and disliked.
        for (const auto& [type, isKnown] : person->giftLikesMap) EXPECT_FALSE(isKnown || person->DislikesGift(type));
    }
    // A country that is passed in replaces the player's own, and the name has to come from that
    // same country.
    const auto french = Person::Create(Gender::male, "", 30, 30, ZtUtils::GetCountryIDFromString("France"));
    EXPECT_EQ(french->country, "France");
    EXPECT_EQ(french->name->regionCountry.country, "France");
}

// Objects made only to be filled from a save must not use up random numbers. The generator is
// seeded twice with the same value: if building the two records drew anything, the second number
// would differ from the first.
TEST_F(People, RecordsForLoadingDrawNothingAndMendThemselves) {
    Chance::Seed(7);
    const uint64_t first = Chance::Next();
    Chance::Seed(7);
    Child child;
    Partner partner;
    EXPECT_EQ(Chance::Next(), first);

    // The getters must cope with records that nothing was loaded into, and supply usable defaults.
    // They are called after the check of the generator, because filling such gaps may draw.
    EXPECT_EQ(child.GetFullName(false, true), "");
    EXPECT_EQ(child.GetDiet().name, "Balanced");
    EXPECT_GT(child.GetBodyData().GetHeight(), 0);
    EXPECT_EQ(child.GetTraits().size(), 9);
    // One group of question marks stands for each taste that is still unknown, and a person has
    // one or two.
    EXPECT_THAT(partner.GetGiftLikesString(), AnyOf("????", "????, ????"));
    EXPECT_EQ(partner.GetUnlockableStats().size(), 5);
}

TEST_F(People, GoByTheWordsOfTheirRole) {
    const auto sister = Sibling::Create(Gender::female, 3, true);
    // The initial is an accented letter, which takes more than one byte in UTF-8. Shortening the
    // name by bytes would cut it in half.
    sister->SetFirstName("Émilie");
    // Marriage outweighs engagement: with both flags set, the word is "Husband".
    const auto lover = [](Gender gender, bool isEngaged, bool isMarried) {
        const auto partner = Partner::Create(gender, "", 30, 30);
        partner->isEngaged = isEngaged, partner->isMarried = isMarried;
        return partner;
    };
    // Builds a friend from closeness, the age at which they met and the years since. Closeness 29
    // is a contact and 30 a friend. A childhood friend must have been met by 16 and known for more
    // than 10 years, and then closeness 0 does not matter; 16 with 10 years, or 17 with 30, is not
    // enough.
    const auto pal = [](int closeness, int metAt, int years) {
        const auto person = Friend::Create(Gender::any, 30, 30, metAt);
        person->closeness = closeness, person->yearsOfFriendship = years;
        return person->GetRelationToPlayer(true);
    };
    ExpectTexts({
        {sister->GetFullName(true, true), "<b>É. Obi</b>"},
        {sister->GetRelationToPlayer(), "sister"},
        {sister->GetDescDetails1(), "Youth"},
        {Sibling::Create(Gender::male, 9, false)->GetRelationToPlayer(true), "Step-Brother"},
        {Child::Create(Gender::female, nullptr, false, 4)->GetRelationToPlayer(), "step-daughter"},
        {Person::Create(Gender::they, 30)->HeOrShe(true), "She"},
        {lover(Gender::male, false, false)->GetRelationToPlayer(true), "Boyfriend"},
        {lover(Gender::female, true, false)->GetRelationToPlayer(), "fiancée"},
        {lover(Gender::male, true, true)->GetRelationToPlayer(true), "Husband"},
        {pal(29, 17, 30), "Contact"},
        {pal(30, 16, 10), "Friend"},
        {pal(60, 17, 30), "Close Friend"},
        {pal(0, 16, 11), "Childhood Friend"},
    });
}

// The return value is the change after the limits of 0 and 100. A partner starts at satisfaction
// 5, so -10 gives -5, and +130 from 0 gives 100. For partners the change goes to satisfaction and
// leaves closeness at 0.
TEST_F(People, ClosenessTellsWhatReallyChanged) {
    const auto partner = Partner::Create(Gender::any, "", 30, 30);
    EXPECT_EQ(partner->ChangeCloseness(-10), -5);
    EXPECT_EQ(partner->ChangeCloseness(130), 100);
    EXPECT_EQ(partner->satisfaction, 100);
    EXPECT_EQ(partner->closeness, 0);

    const auto child = Child::Create(Gender::any, nullptr, false, 4);
    child->closeness = 90;
    // From 90 only 10 points are left to gain. Reaching 100 counts for one achievement and falling
    // to 0 for the other, so the second is still untouched here.
    EXPECT_EQ(child->ChangeCloseness(30), 10);
    EXPECT_EQ(AchievementManager::GetProgress(AchievementUtils::CHILD_CLOSE_MAX), 1);
    EXPECT_EQ(AchievementManager::GetProgress(AchievementUtils::CHILD_CLOSE_MIN), 0);
    child->ChangeCloseness(-100);
    EXPECT_EQ(AchievementManager::GetProgress(AchievementUtils::CHILD_CLOSE_MIN), 1);
}

// A sibling and an athlete, both starting at age 0, must pass through the same stages although
// their types differ. Each year's work and education are noted by age, so single years can be
// compared afterwards.
TEST_F(People, GoThroughSchoolIntoWork) {
    const auto teammate = std::make_shared<Athlete>();
    teammate->GenerateAthlete(Gender::any, "", 0, 0, SportType::BASKETBALL);
    for (const std::shared_ptr<Person>& person :
         {Sibling::Create(Gender::any, 0, true)->shared_from_this(), teammate->shared_from_this()}) {
        std::map<int, std::string> work, education;
        for (Patience patience; person->age < 45; patience.Wane()) {
            person->OnAdvance();
            work[person->age] = person->GetDescDetails1();
            education[person->age] = person->GetDescDetails2();
            // Education is final from 23 on; later years must repeat it.
            if (person->age >= 23) EXPECT_EQ(education[person->age], education[23]);
        }
        // The years are chosen where a stage begins or ends: 5 and 6 around the start of school,
        // 18 and 22 for the first and last year of study. The subject named while studying must be
        // the one held at 23.
        ExpectTexts({
            {work[5] + ", " + education[5], "Youth, Uneducated"},
            {work[6] + ", " + education[6], "Student, Elementary School"},
            {work[13] + ", " + education[13], "Student, High School"},
            {work[18] + ", " + education[18], "Student, Studying " + education[23]},
            {work[22] + ", " + education[22], "Student, Studying " + education[23]},
        });
        // Stops the test here if there is no job, because the next line reads its title.
        ASSERT_TRUE(person->job);
        EXPECT_EQ(work[person->age], person->job->title);
    }
}

// People made at 20 or 24 are still studying, so their text must lose "Studying " and otherwise
// stay as it was. From 25 on, the text must not change at all up to 65.
TEST_F(People, GrownUpsKeepTheSchoolingThatTheyFirstHave) {
    for (const int age : {20, 24, 25, 60}) {
        const auto stranger = Friend::Create(Gender::any, age, age, 30);
        const std::string schooling = stranger->GetDescDetails2();
        for (Patience patience; stranger->age < 65; patience.Wane()) stranger->OnAdvance();
        EXPECT_EQ((age < 25 ? "Studying " : "") + stranger->GetDescDetails2(), schooling) << age;
    }
    // A parent who is given the player's own schooling does not take up further study, even after
    // nine years.
    const auto dropout = Parent::Create(Gender::any, "Ghana");
    *dropout->edu = EduUtils::GetSchooling(Life());
    for (int year = 0; year < 9; year++) dropout->OnAdvance();
    EXPECT_EQ(dropout->GetDescDetails2(), "High School Diploma");
}

TEST_F(People, ArePromotedUpToTheTopAndNoFurther) {
    const auto worker = Friend::Create(Gender::any, 30, 30, 30);
    worker->job = std::make_shared<Job>(DatabaseHelper::instance->GetJob(*worker->edu, 0));
    for (int chance = 0; chance < 50; chance++) {
        // Set again in every round, because a promotion raises the level and with it the years
        // used here. Fifty chances are meant to be enough to reach the top, and those left over
        // show that the level stops there.
        worker->job->yearsInPosition = worker->job->jobLevel + 6;
        worker->HandleJobForAge();
    }
    EXPECT_EQ(worker->job->jobLevel, Job::TOP_LEVEL);
}

TEST_F(People, TheDeadDoNotAge) {
    Life().parent1->isDead = true;
    const int age = Life().parent1->age;
    Life().parent1->OnAdvance();
    EXPECT_EQ(Life().parent1->age, age);
}

// Over 400 draws the ages must span exactly 25 to 39. The hair is checked inside the lambda, so it
// holds for each parent that is drawn.
TEST_F(People, NewParentsAreYoungAndLookIt) {
    const auto age = [] {
        const auto parent = Parent::Create(Gender::any, "Ghana");
        EXPECT_NE(parent->avatarData->hairColor, AvatarUtils::WHITE_HAIR);
        return parent->age;
    };
    EXPECT_THAT(SpanOf(age, 400), Pair(25, 39));
}

// The baby's stats spread around those of its parents. Health of 71 and 40 averages 55.5, and
// babies get 44 to 65. Two parents at 100 give 80 to 100, since nothing goes above the top. Height
// type falls between the small and the very large parent.
TEST_F(People, ABabyTakesAfterBothParents) {
    const auto father = Parent::Create(Gender::male, "Ghana");
    Life().stats[Stat::health] = 71, father->stats[Stat::health] = 40;
    Life().stats[Stat::appearance] = father->stats[Stat::appearance] = 100;
    Life().stats[Stat::charisma] = 0;
    Life().GetBodyData().heightType = HeightType::SMALL, father->bodyData->heightType = HeightType::XL;
    const auto baby = [&] { return Child::Create(Gender::female, father, true, 0); };

    EXPECT_THAT(SpanOf([&] { return baby()->GetStat(Stat::health); }, 400), Pair(44, 65));
    EXPECT_THAT(SpanOf([&] { return baby()->GetStat(Stat::appearance); }, 400), Pair(80, 100));
    EXPECT_EQ(baby()->GetStat(Stat::charisma), 0);
    EXPECT_EQ(baby()->bodyData->heightType, HeightType::MEDIUM);
    EXPECT_EQ(baby()->realParent, father);
}

// Diet number 2 makes the child gain one and a half times the normal weight in the year it turns
// 17. In the year it turns 18 the diet no longer counts, and the gain follows the curve exactly.
TEST_F(People, AChildGrowsByItsDietAndKeepsEveryYearsBody) {
    const auto child = Child::Create(Gender::male, nullptr, false, 16);
    child->SetFirstName("James");
    child->diet = SocialUtils::dietList[2];
    const auto gainOverTheCurve = [&] {
        const double before = child->bodyData->weight;
        child->OnAdvance();
        // The normal gain is the difference between two points on an exponential curve, using the
        // age after the birthday. At 17 that is about 0.494 times the base weight, so the diet
        // makes it about 0.741.
        const double curve =
            child->bodyData->baseWeightVal * (std::exp(0.098 * child->age) - std::exp(0.098 * (child->age - 1)));
        // The history is keyed by the age that has just ended and holds the body as it was before
        // growing.
        EXPECT_EQ(child->bodyDataHistory.at(child->age - 1).weight, before);
        return (child->bodyData->weight - before) / curve;
    };
    EXPECT_NEAR(gainOverTheCurve(), 1.5, 1e-9);
    // A name that ends in s takes a bare apostrophe.
    EXPECT_THAT(ui::PlainText(child->onAdvanceWeightHeightChangeStr),
                MatchesRegex("James' Height: \\+.* cm\nJames' Weight: \\+.* kg"));
    EXPECT_NEAR(gainOverTheCurve(), 1, 1e-9);
}

TEST_F(People, AFriendWhoBecomesAPartnerIsStillThemselves) {
    const auto pal = Friend::Create(Gender::any, 30, 30, 30);
    pal->isFriendzoned = true;
    const auto partner = Partner::FromFriend(*pal);
    EXPECT_EQ(partner->id, pal->id);
    // Friends have no sanity. Taking it out of the partner's stats here lets the next line compare
    // all the others at once.
    EXPECT_GT(std::exchange(partner->stats[Stat::sanity], 0), 0) << "Only partners have any.";
    EXPECT_EQ(partner->stats, pal->stats);
    EXPECT_EQ(partner->giftLikesMap, pal->giftLikesMap);
    EXPECT_EQ(partner->avatarData, pal->avatarData);
    EXPECT_EQ(partner->GetCloseness(), 60);
    EXPECT_FALSE(partner->isFriendzoned);
    EXPECT_EQ(partner->unlockableStats.front().first, Stat::appearance);
    EXPECT_TRUE(partner->job);

    // The other parent made from the partner shares the name, so a later change of surname reaches
    // both.
    const auto otherParent = Parent::From(*partner);
    partner->SetLastName("Obi");
    EXPECT_EQ(otherParent->GetSurname(), "Obi");

    Life().partner = partner;
    // The partner is saved with sanity at 0, as set above, and loading has to fill it in again.
    Telling::ShowAndSave();
    Restart();
    EXPECT_GT(Life().partner->GetStat(Stat::sanity), 0) << "Older saves have partners without.";
}

// Work is drawn when the friend becomes a partner. A job object exists either way, and its company
// tells whether there is real employment. The draw may fail, so more than half of 20 is asked for.
// Education must not change along the way.
TEST_F(People, AFriendWithoutWorkHasMostlyFoundSomeAsAPartner) {
    int employed = 0;
    for (int i = 0; i < 20; i++) {
        const auto pal = Friend::Create(Gender::any, 30, 30, 30);
        pal->job = nullptr;
        const auto partner = Partner::FromFriend(*pal);
        EXPECT_EQ(partner->GetDescDetails2(), pal->GetDescDetails2());
        employed += partner->job->company != nullptr;
    }
    EXPECT_GT(employed, 10);
}

TEST_F(People, APartnerLeavesSchoolAtEighteen) {
    const auto partner = Partner::Create(Gender::any, "", 17, 17);
    // Three dates reach the year's limit, and the birthday below clears it.
    partner->dateCount = 3;
    EXPECT_TRUE(partner->AtDateLimit());
    ExpectTexts({{partner->GetDescDetails1(), "Student"}, {partner->GetDescDetails2(), "Studying High School"}});
    partner->OnAdvance();
    EXPECT_FALSE(partner->AtDateLimit());
    EXPECT_EQ(partner->GetDescDetails2(), "High School");
}

// News comes on outings with an even count, and each fact is told once: four stats plus each liked
// and disliked kind of gift, which makes 6 to 8 in all. Just under 200 outings leave plenty of
// room for luck.
TEST_F(People, EverySecondOutingMayTellOneNewThing) {
    const auto pal = Friend::Create(Gender::male, 30, 30, 30);
    std::vector<std::string> found;
    // The test raises the counter itself, because the method reads it but does not count the
    // outing.
    while (++pal->totalSpendTimeCount < 200) {
        const std::string news = pal->HandleSpendTimeUnlocks();
        if (news.empty()) continue;
        EXPECT_EQ(pal->totalSpendTimeCount % 2, 0);
        found.push_back(news);
    }
    EXPECT_EQ(found.size(), 4 + pal->giftLikesMap.size() + pal->giftDislikesMap.size());
    // Excluding the percent sign catches a placeholder that was not replaced in the text.
    EXPECT_THAT(found,
                Each(MatchesRegex("You [^%]+ (more about his <b>[a-z]+</b>|that he (dis)?likes <b>[a-z]+</b> gifts)")));
    EXPECT_THAT(pal->GetGiftLikesString() + pal->GetGiftDislikesString(), Not(HasSubstr("?")));
}

// Fifty outings must leave a partner's hidden stat at 0, unlike a friend's stats, which outings do
// reveal.
TEST_F(People, OutingsRevealNoStatOfAPartner) {
    const auto partner = Partner::Create(Gender::any, "", 30, 30);
    partner->unlockableStats[Stat::sanity] = 0;
    for (int i = 0; i < 50; i++) partner->HandleSpendTimeUnlocks();
    EXPECT_EQ(partner->GetUnlockableStat(Stat::sanity), 0);
}

}  // namespace
