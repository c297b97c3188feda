// What the years do to the people around the player.
#include "core/GameController.h"
#include "core/actions/Telling.h"
#include "life/activities/school/EduUtils.h"
#include "life/activities/work/Job.h"
#include "life/character/avatar/AvatarData.h"
#include "life/character/body/BodyData.h"
#include "life/people/FamilyTest.h"
#include "life/people/SocialManager/Telling.h"
#include "life/people/pets/Pet.h"
#include "staticdata/DatabaseHelper.h"
#include "staticdata/EduLevel.h"
#include "support/YearlyLines.h"

namespace {

using FamilyYear = FamilyTest;
using People = std::vector<std::shared_ptr<Person>>;

// Lets years pass for parents, partner, siblings, friends, children and pets, and checks who ages,
// dies, pays, marries or leaves. Most tests set up people with FamilyTest's builders, call one
// step of the social manager, and compare Life(), the dialogs and the diary afterwards. Chance is
// handled by switches that force or forbid an outcome, by ranges, or by enough repetitions. The
// diary and the lists of people grow through a whole test, so the order of cases often matters,
// and dialogs that are left open must be answered or dropped before the next step.
int CountIn(const std::string& diary, const std::string& words) {
    int times = 0;
    // The search goes on one character after the last hit, so overlapping matches are counted too.
    for (size_t at = 0; (at = diary.find(words, at)) != diary.npos; at++) times++;
    return times;
}

People Everybody() {
    const GameData& life = Life();
    People people = {life.parent1, life.parent2};
    // Each list has its own pointer type; inserting by iterators converts them all to pointers to
    // Person.
    const auto add = [&](const auto& more) { people.insert(people.end(), more.begin(), more.end()); };
    add(life.siblings), add(life.friends), add(life.children);
    // There is at most one partner, and one who left is no longer found here.
    if (life.partner) people.push_back(life.partner);
    return people;
}

TEST_F(FamilyYear, InAHundredYearsEverybodyAgesOnceAYearAndNobodyIsLostOrDoubled) {
    EventsManager::instance->disableGeneralEvents = false;
    for (int age = 1; age <= 100; age++) {
        // Arrivals are forced at fixed ages: siblings at 1 to 3, friends at every eighth year from
        // 8 to 96, a partner at 25, and one birth a year from 26 to 28. The counts at the end rest
        // on this.
        social.alwaysSibling = age < 4;
        social.alwaysEncounterFriend = social.alwaysFriend = age % 8 == 0;
        if (age == 25) social.SetPartner(Lover(24));
        // A content partner has less reason to leave, and staying is what gives them years to age
        // in.
        if (Life().partner) Life().partner->satisfaction = 100;
        if (age >= 26 && age <= 28) social.GiveBirthChild(false, Lover(age));
        // Arrivals and their dialogs are dealt with before the snapshot, so that newcomers are
        // also expected to age this year.
        AcceptAll();

        // The pointers used as keys keep everybody alive in memory, so even somebody who was
        // dropped from the life can still be compared.
        std::map<std::shared_ptr<Person>, std::pair<int, bool>> before;
        for (const auto& person : Everybody()) before[person] = {person->age, person->isDead};
        Life().age = age;
        EventsManager::instance->AddNewEventLogEntry();
        social.Advance();
        AcceptAll();

        const People after = Everybody();
        std::set<Guid> ids;
        // Inserting an id for the second time fails, which gives away a person who stands in two
        // lists or twice in one.
        for (const auto& person : after) ASSERT_TRUE(ids.insert(person->id).second) << "doubled at " << age;
        for (const auto& [person, was] : before) {
            const auto [oldAge, wasDead] = was;
            // Partners are exempt because they may leave; anybody else has to stay in the lists,
            // even when dead.
            if (!person->Is<Partner>()) ASSERT_THAT(after, Contains(person)) << "lost at " << age;
            // The dead keep the age they died at. In the year of the death itself either age is
            // accepted, as death may come before or after the birthday.
            if (wasDead) ASSERT_TRUE(person->isDead && person->age == oldAge) << age;
            else if (person->isDead) ASSERT_THAT(person->age, testing::AnyOf(oldAge, oldAge + 1)) << age;
            else ASSERT_EQ(person->age, oldAge + 1) << age;
        }
    }
    EXPECT_GE(Life().siblings.size(), 1);
    EXPECT_EQ(Life().children.size(), 3);
    EXPECT_GE(Life().friends.size(), 5);
    EXPECT_TRUE(Life().parent1->isDead && Life().parent2->isDead);
}

TEST_F(FamilyYear, AnyYearMayBringLonelinessAPartingASiblingAWeddingAndAnInvitation) {
    EventsManager::instance->disableGeneralEvents = false;
    social.disableRelationshipDeaths = true;
    SetAge(30);
    const auto pal = AddFriend(30, 0), pupil = AddFriend(17, 0);
    Life().generationNum = 2;
    Life().siblingsToSpawn = {Sibling::Create(Gender::female, 0, true)};
    // These are fragments of the six pieces of news. The loop runs years until each has been told
    // at least once, in a dialog or in the diary.
    constexpr const char* NEWS[] = {"closer to anybody",  "left me",       "a baby girl",
                                    "is getting married", "would like to", "to attend the ceremony"};
    std::string told;
    const auto isTold = [&](const char* words) { return ZtUtils::Contains(told, words); };
    for (Patience patience; !std::ranges::all_of(NEWS, isTold); patience.Wane()) {
        // Being left is one of the awaited events, so a new partner has to stand ready for the
        // next year.
        if (!Life().partner) social.SetPartner(Lover(30));
        Life().partner->satisfaction = Life().parent1->closeness = Life().parent2->closeness = 0;
        // Loneliness needs a life without anybody close, while a wedding needs a close friend. The
        // closeness therefore alternates between 100 and 0, so that either can happen in its own
        // year.
        pal->closeness = pupil->closeness = pal->closeness < 60 ? 100 : 0;
        // Set back each time, so that the friend turns 18 in every year that follows and a
        // graduation can come up again.
        pupil->age = 17;
        // Who is married already doesn't marry again, so the wedding is undone for the next try.
        pal->isMarried = pal->isBFF = false;
        Life().yearsWithoutNpcSpendTimeRequest = 40;
        social.Advance();
        for (const std::string& text : AcceptAll()) told += text;
        told += Diary();
    }
}

TEST_F(FamilyYear, OneWhoFailsCostsNobodyElseTheirYear) {
    struct Unlucky : Friend {
        // Stands for any failure in one person's year. It must be caught per person, or those
        // after them in the list would not age.
        void OnAdvance() override { throw std::runtime_error("It broke"); }
    };
    const auto unlucky = Life().friends.emplace_back(std::make_shared<Unlucky>());
    unlucky->stats[Stat::health] = 100;
    // Added after the unlucky one, so their birthday proves that the loop went on.
    const auto next = AddFriend(8, 50);
    Life().babyBornThisYear = true;
    social.Advance();
    EXPECT_THAT(Errors::TakeReported(), ElementsAre("ERROR ON SOCIAL ADV: It broke"));
    EXPECT_EQ(next->age, 9);
    // The flag is cleared at the end of the year, which shows that the rest of the year's work was
    // also reached.
    EXPECT_FALSE(Life().babyBornThisYear);
}

TEST_F(FamilyYear, LonelinessGrowsWithAgeUntilSomebodyIsClose) {
    // One point below the 60 that counts as close.
    Life().parent1->closeness = Life().parent2->closeness = 59;
    // Sets age and happiness afresh and calls the one step directly, so that each result is the
    // loss of a single year at that age.
    const auto loss = [&](int age) {
        Life().age = age;
        Life().stats[Stat::happiness] = 50;
        social.HandleNoClosePersonDebuff();
        return 50 - Life().stats[Stat::happiness];
    };
    // The pairs stand at the borders: nothing at 20 but 1 at 21, and 2 at 50 but 3 at 51. From 70
    // on the loss stays at 4.
    for (const auto& [age, points] : {std::pair{20, 0}, {21, 1}, {30, 2}, {50, 2}, {51, 3}, {70, 4}, {90, 4}})
        EXPECT_EQ(loss(age), points) << age;
    // Told at 21, 50, 70 and 90, and felt in between.
    EXPECT_EQ(CountIn(Diary(), "closer to anybody"), 4);
    // The two ages between those that are told are 30 and 51, which leave only the short entry.
    EXPECT_EQ(CountIn(Diary(), "Loneliness"), 2);
    const auto close = AddFriend(30, 60);
    EXPECT_EQ(loss(40), 0);
    // A dead friend comforts nobody, so the loss for 40 returns in full.
    close->isDead = true;
    EXPECT_EQ(loss(40), 2);
}

TEST_F(FamilyYear, HasNoLonelinessAllowanceOrNewsForTheDead) {
    // The parents must live, or a missing allowance could be put down to their death instead of
    // the player's.
    social.disableRelationshipDeaths = true;
    Life().parent1->closeness = Life().parent2->closeness = 0;
    Life().isDead = true;
    // For the living, each of these ages would bring news: the allowance at 17, loneliness and
    // adoption at 21, and the end of childbearing at the last one.
    for (const int age : {17, 21, SocialManager::infirtileAge}) {
        Life().age = age;
        social.Advance();
    }
    for (const char* words : {"allowance", "anybody", "Adoptions", "too old"})
        EXPECT_THAT(Diary(), Not(HasSubstr(words)));
}

TEST_F(FamilyYear, AllowanceIsPaidFromFiveToSeventeenByLivingParents) {
    // The parents grow older with every call, and one who died on the way would spoil the later
    // amounts.
    social.disableRelationshipDeaths = true;
    const auto paid = [&](int age) {
        Life().age = age;
        // Emptied before each call, so that what is found afterwards is one year's payment.
        Life().money = 0;
        social.ParentsAdvance();
        return Life().money;
    };
    for (const auto& [age, least, most] :
         {std::tuple{4, 0, 0}, {5, 5, 9}, {6, 5, 9}, {16, 742, 1336}, {17, 1223, 2203}, {18, 0, 0}})
        EXPECT_THAT(paid(age), testing::AllOf(testing::Ge(least), testing::Le(most))) << age;
    Life().parent1->isDead = Life().parent2->isDead = true;
    EXPECT_EQ(paid(10), 0);
}

TEST_F(FamilyYear, AParentLeavesAShareOfTheirSalaryOnce) {
    SetAge(40);
    Life().money = 0;
    Life().parent1->job = std::make_shared<Job>(Job{.salary = 50'000});
    // Only one parent has a salary to leave. Both die, but the second dialog must not speak of an
    // inheritance.
    Life().parent2->job = nullptr;
    social.parentsInstaDie = true;
    // The deaths fall in the first year. The second must neither pay nor tell them again.
    for (int year = 0; year < 2; year++) social.ParentsAdvance();
    // The share is 30 to 70 percent of the salary: 15,000 to 35,000 of 50,000.
    EXPECT_THAT(Life().money, testing::AllOf(testing::Ge(15'000), testing::Le(35'000)));
    EXPECT_THAT(AcceptAll(), ElementsAre(HasSubstr("You have inherited"), Not(HasSubstr("inherited"))));
}

TEST_F(FamilyYear, AnAuntComesToWhoLosesBothParentsBefore18) {
    // 18 has to come first, because the diary is never emptied: after the case of 17 the aunt's
    // entry would be found in any later check.
    for (const int age : {18, 17}) {
        Life().age = age;
        for (const auto& parent : {Life().parent1, Life().parent2}) {
            // Looked at before each death, so it also proves that losing one parent isn't enough.
            EXPECT_THAT(Diary(), Not(HasSubstr("My aunt")));
            social.ParentDeath(*parent);
        }
        EXPECT_EQ(Diary().find("My aunt came the same week") != std::string::npos, age == 17);
        // Brought back to life so that both can die again in the next round.
        Life().parent1->isDead = Life().parent2->isDead = false;
    }
}

TEST_F(FamilyYear, WhoThePlayerWasDiesAtTheirOldAgeAndNotByChance) {
    SetAge(30);
    // From 40 the death is 80 years away and chance must spare the parent all that time; from 119
    // it is one year away; at 120 the age is already reached.
    for (const int ageToday : {40, 119, 120}) {
        const auto former = Life().parent1 = Parent::Create(Gender::female, "Ghana");
        former->age = ageToday;
        former->deathAge = 120;
        for (int year = ageToday; year < 120; year++) {
            ASSERT_FALSE(former->isDead) << former->age;
            social.ParentsAdvance();
        }
        // The loop above doesn't run for somebody who is 120 already, so they need this one year
        // to die in. They must not turn 121 first.
        if (ageToday == 120) social.ParentsAdvance();
        EXPECT_TRUE(former->isDead);
        EXPECT_EQ(former->age, 120);
    }
}

TEST_F(FamilyYear, APartnerIsMournedOnceAndStaysThePartner) {
    SetAge(70);
    social.partnerInstaDie = true;
    // 64 and 65 lie on the two sides of what the death notice calls old age.
    for (const auto& [age, isOfOldAge] : {std::pair{64, false}, {65, true}}) {
        const auto partner = Lover(age);
        social.SetPartner(partner);
        Life().stats[Stat::happiness] = 50;
        // The partner dies in the first year. The second must change nothing: happiness falls by
        // 20 once, from 50 to 30, and a single notice is shown.
        for (int year = 0; year < 2; year++) social.PartnerAdvance();
        EXPECT_TRUE(partner->isDead && Life().partner == partner);
        // They die before their birthday, and no year together is counted.
        EXPECT_EQ(std::pair(partner->age, Life().yearsWithPartner), std::pair(age, 0));
        EXPECT_EQ(Life().stats[Stat::happiness], 30);
        const auto texts = AcceptAll();
        ASSERT_THAT(texts, ElementsAre(StartsWith("Rest in Peace")));
        EXPECT_EQ(texts[0].ends_with("stemming from old age."), isOfOldAge);
    }
}

TEST_F(FamilyYear, AfterADeathInMidYearTheOthersOnlyGrowOlder) {
    constexpr double MONEY = 100'000;
    SetAge(30);
    Life().money = MONEY;
    const auto partner = Life().partner = Lover(30);
    // A partner without a job normally costs the player money, as the child does. Unchanged money
    // at the end therefore shows that no bills are paid in a year that ends in death.
    partner->job = nullptr;
    const auto child = AddChild(4);
    const auto father = Life().parent1;
    father->isDead = true;
    // Dead, but with a job, to prove that the years in a position stand still.
    father->job = std::make_shared<Job>(DatabaseHelper::instance->GetJob(EduLevel(), 0));
    const auto pet = Life().pets.emplace_back(Pet::Create());
    pet->feedCount = pet->playCount = 2;
    // Depression together with these two stats makes the player die within the year, before the
    // people around have had theirs.
    Life().isDepressed = true;
    Life().stats[Stat::happiness] = 0;
    Life().stats[Stat::health] = 1;
    EventsManager::instance->disableGeneralEvents = false;
    // The whole year is run here, not just the social part, because the death has to come from
    // outside of it.
    EventsManager::instance->Advance();
    engine::Settle();

    ASSERT_TRUE(Life().isDead);
    EXPECT_EQ(std::pair(partner->age, child->age), std::pair(31, 5));
    EXPECT_EQ(father->job->yearsInPosition, 0) << "The dead work no more.";
    EXPECT_EQ(pet->feedCount + pet->playCount, 0) << "A revival begins with a new year for it.";
    EXPECT_EQ(Life().money, MONEY);
    // The death must be the last thing written, so whatever the others go through after it stays
    // out of the diary.
    EXPECT_THAT(Diary(), testing::EndsWith("31 Years Old\nI died of my depression.\n"));
    EXPECT_THAT(player.Reads(), HasSubstr("Died at 31"));
}

TEST_F(FamilyYear, AfterEachDeathThatIsUndoneEverybodyIsAsMuchOlderAsThePlayer) {
    // Keeps the distance to the player's age and not the age itself, so the lists before and after
    // can be compared directly, whatever year it is.
    const auto ageOf = [](const auto& person) { return Life().age - person->age; };
    const auto agesNow = [&] {
        // Taken from Life() on each call, since the restarts below would leave an older reference
        // behind.
        const GameData& life = Life();
        return std::vector{ageOf(life.parent1),    ageOf(life.parent2),     ageOf(life.partner),
                           ageOf(life.friends[0]), ageOf(life.children[0]), ageOf(life.pets[0])};
    };
    SetAge(30);
    Life().partner = Lover(30);
    AddChild(4);
    AddFriend(30, 50);
    Life().pets = {Pet::Create()};
    const auto before = agesNow();
    for (int death = 0; death < 2; death++) {
        EventsManager::instance->instaDieOnAge = true;
        Life().anotherYearsLeft = 0;
        player.Age();
        // The restart lies between the death and its undoing, so the revival has to work from what
        // was saved.
        player.Restart();
        ASSERT_TRUE(Life().isDead);
        // The dialogs of the death would still be waiting, and here the extra year is taken by a
        // direct call instead.
        ModalManager::instance->DropAllModals();
        EventsManager::instance->HandleAnotherYear();
        // The comparison is with the distances from before the first death, so an error of one
        // year would also show if it only built up over two deaths.
        EXPECT_EQ(agesNow(), before);
    }
}

TEST_F(FamilyYear, ADeathIsToldBeforeItsFuneralAndOnceByWhoeverWasAFriend) {
    SetAge(40);
    Life().money = 1000;
    social.PersonDeath(AddFriend(52, 100));
    // This event is written before the funeral is answered. The funeral must nevertheless stand on
    // the line right after the death, which the pattern enforces by allowing a single line break.
    EventsManager::AddEvent("My street won a prize.");
    AcceptAll();
    EXPECT_THAT(Diary(), testing::ContainsRegex("My close friend, Sam, passed away at age 52 [^\n]+\nI found solace"));

    social.PersonDeath(AddFriend(53, 0));
    AcceptAll();
    // Without closeness there is no funeral, the friend isn't called close, and the grief is told
    // in the same entry as the death.
    EXPECT_THAT(LastInDiary(), testing::ContainsRegex("^My friend, Sam, passed away at age 53 .+\\. I am "));
}

TEST_F(FamilyYear, WhatLastsInAChildhoodIsToldWhenItBegins) {
    SetAge(30);
    social.disableRelationshipDeaths = true;
    const auto child = AddChild(0);
    for (Patience patience; child->age < 16; patience.Wane()) {
        // Held steady every year, so that a repeated entry can't be excused by a value that
        // changed.
        child->closeness = 90;
        child->stats[Stat::intelligence] = 50;  // Who knows all is told of, too.
        social.ChildrenAdvance();
        AcceptAll();
    }
    EXPECT_EQ(CountIn(Diary(), "has been fed"), 2) << "at first, and with the first school";
    EXPECT_EQ(CountIn(Diary(), "I am overjoyed"), 1);
    // A new diet is a change, so the food is told of for the third time.
    child->diet = SocialUtils::dietList[0];
    social.ChildrenAdvance();
    EXPECT_EQ(CountIn(Diary(), "has been fed"), 3);
}

// Lives some years of each kind, and takes from the diary what came in all of them.
TEST_F(FamilyYear, WhatComesEveryYearIsSmallPrintAndNothingElse) {
    constexpr int YEARS = 4;
    const struct {
        int intelligence, happiness;
        double money;
        std::vector<std::string> yearly;
    } LIVES[] = {
        {20, 60, -90'000, {"I studied", "I attended tutoring", "I'm still in debt", "My debt is causing stress"}},
        {100, 60, 90'000, {"maxed out my intelligence", "financial dependence on me", "step-daughter Kim is now"}},
        {50, 8, 90'000, {"I am depressed", "has been fed", "My daughter Kim is now", "I paid"}},
    };
    SetAge(30);
    for (const auto& [intelligence, happiness, money, yearly] : LIVES) {
        const auto partner = Life().partner = Lover(30);
        Life().children.clear();
        AddChild(4);
        // One child is the player's own and the other isn't, so that the yearly lines of both a
        // daughter and a step-daughter appear.
        AddChild(4)->isBiological = false;
        for (int year = 0; year < YEARS; year++) {
            // All values are set again before every year, as the year itself moves them and the
            // yearly lines depend on them.
            Life().stats[Stat::intelligence] = intelligence;
            Life().stats[Stat::happiness] = happiness;
            Life().stats[Stat::health] = 90;
            // Only the third life, with a happiness of 8, lies below 10 and is depressed.
            Life().isDepressed = happiness < 10;
            Life().money = money;
            Life().studyingHarder = Life().extraClasses[0] = true;
            partner->job = nullptr;
            partner->studyingHigherEdu = true;  // Or work might turn up.
            // With the studies set back each year the partner never graduates, and so stays
            // without work for all four years.
            partner->yearsStudied = 0;
            partner->satisfaction = 90;
            player.Age();
        }

        const YearlyLines lines(YEARS);
        // In large print a line may come in at most two of the four years; from three on it counts
        // as yearly and belongs in the small print. The weight is the one exception.
        for (const auto& [line, years] : lines.large)
            EXPECT_TRUE(years < YEARS - 1 || line.starts_with("Weight changed")) << line << " stands large";
        // The opposite check: each line expected for this kind of life must really be there, or
        // the check above could pass on an empty diary.
        for (const std::string& words : yearly)
            EXPECT_TRUE(std::ranges::any_of(lines.small,
                                            [&](const auto& line) { return ZtUtils::Contains(line.first, words); }))
                << words << " isn't in:\n"
                << Diary();
    }
}

TEST_F(FamilyYear, AFuneralIsForTheCloseAndIsNeverPaidOnCredit) {
    SetAge(40);
    // One point below the 80 that a friend needs for a funeral. The brother below gets one with 60
    // already.
    social.PersonDeath(AddFriend(40, 79));
    EXPECT_THAT(AcceptAll(), ElementsAre(HasSubstr("Sorry for your loss")));
    const auto brother = Sibling::Create(Gender::male, 40, true);
    brother->closeness = 60;
    social.PersonDeath(brother);
    // Also clears the brother's dialogs away before the money is set for the next case.
    EXPECT_THAT(AcceptAll(), Contains(HasSubstr("funeral?")));

    Life().money = 99;
    social.PersonDeath(AddFriend(40, 80));
    EXPECT_THAT(AcceptAll(), ElementsAre(HasSubstr("funeral?"), HasSubstr("did not have enough money")));
    // Who can't pay is told so after accepting, and nothing is taken, not even in part.
    EXPECT_EQ(Life().money, 99);
    EXPECT_THAT(Diary(), HasSubstr("as I attempt to find comfort alone."));

    Life().money = 199;
    social.PersonDeath(AddFriend(40, 80));
    const auto texts = AcceptAll();
    ASSERT_THAT(texts, ElementsAre(HasSubstr("funeral?"), StartsWith("In Loving Memory")));
    EXPECT_LT(Life().money, 100);
    // The price named in the question has to be the sum that was taken: with 40 left of 199, it
    // must have said 159.
    EXPECT_THAT(texts[0], HasSubstr("cost you " + ZtUtils::MoneyFormat(199 - Life().money)));
}

TEST_F(FamilyYear, ACloseFriendMarriesOnceAndTheAnswerCounts) {
    SetAge(30);
    Life().money = 5000;
    // Each of these two misses by one: 25 is a year too young, and a closeness of 60 is a point
    // too low. Only the bride, at 26 and 61, may marry.
    AddFriend(25, 100), AddFriend(30, 60);
    const auto bride = AddFriend(26, 61);
    const auto sister = Life().siblings.emplace_back(Sibling::Create(Gender::female, 30, true));
    for (const bool isJailed : {true, false}) {
        // In the second round this shows that 40 years of rolls in jail brought no wedding.
        EXPECT_FALSE(bride->isMarried);
        Life().isJailed = isJailed;
        for (int year = 0; year < 40; year++) social.RollForNpcWedding();
    }
    // Just one invitation comes out of the 40 free years, so the bride married once and nobody
    // else did.
    EXPECT_THAT(AcceptAll(), ElementsAre(StartsWith("You're Invited!"), StartsWith("Making Memories")));
    EXPECT_TRUE(bride->isMarried && bride->isBFF);
    EXPECT_EQ(bride->closeness, 100);
    // Going costs at least 500 of the 5000.
    EXPECT_LE(Life().money, 4500);

    sister->closeness = 61;
    for (int year = 0; year < 40; year++) social.RollForNpcWedding();
    EXPECT_TRUE(sister->isMarried);
    // The sister's invitation is still open and would otherwise receive the answer that is meant
    // for the groom's.
    ModalManager::instance->DropAllModals();

    const auto groom = AddFriend(26, 61);
    social.NPCWedding(groom);
    EXPECT_EQ(LastInDiary(), "My close friend Sam is getting married and has invited me to their wedding.");
    // Staying away costs at least 20 of the 61 points of closeness.
    Answer("Don't Go");
    EXPECT_LE(groom->closeness, 41);
}

TEST_F(FamilyYear, NoCeremonyCostsAChildAnything) {
    SetAge(7);
    Life().money = 50;
    social.NPCWedding(AddFriend(30, 80));
    // The invitation ends with the question itself, so a child of 7 isn't shown any price.
    EXPECT_THAT(AcceptAll(),
                ElementsAre(testing::EndsWith("to their wedding.\n\nWill you go?"), StartsWith("Making Memories")));
    social.PersonDeath(AddFriend(30, 80));
    EXPECT_THAT(AcceptAll(), ElementsAre(HasSubstr("funeral?"), StartsWith("In Loving Memory")));
    EXPECT_EQ(Life().money, 50);
}

TEST_F(FamilyYear, AGraduationIsFreeEvenInDebt) {
    Life().money = -50;
    // 69 is one point short of an invitation and 70 is enough. The debt of 50 doesn't stand in the
    // way.
    social.CheckIfInvitedToGraduation(AddFriend(18, 69));
    social.CheckIfInvitedToGraduation(AddFriend(18, 70));
    EXPECT_THAT(AcceptAll(), ElementsAre(StartsWith("Sam's Graduation"), StartsWith("Making Memories")));
}

TEST_F(FamilyYear, PetsAgeWhileTheyLiveAndGhostsNever) {
    // The ghost starts at 0 and has to stay there, alive, through all 25 years.
    const auto young = Pet::Create(), ghost = Pet::Create(SocialUtils::staticGhostList[0]);
    young->maxAge = 12;
    Life().pets = {young, ghost};
    for (int year = 0; year < 5; year++) social.PetsAdvance();
    EXPECT_FALSE(young->isDead);
    for (int year = 0; year < 20; year++) social.PetsAdvance();
    EXPECT_TRUE(young->isDead);
    // The pet dies within two years of its limit of 12 and then stops ageing; otherwise it would
    // have passed 20 by now.
    EXPECT_LE(young->age, 14);
    EXPECT_TRUE(ghost->age == 0 && !ghost->isDead);
}

TEST_F(FamilyYear, FoodSparesPets) {
    const auto deaths = [&](int fullness) {
        int dead = 0;
        for (int i = 0; i < 300; i++) {
            // A new pet for every try, old enough to be at risk but still below its limit, so that
            // only the fullness differs between the two groups.
            Pet pet{.fullness = fullness, .age = 8, .maxAge = 12};
            social.RollPetDeath(pet);
            dead += pet.isDead;
        }
        // The deaths leave dialogs behind that nobody here wants to answer.
        ModalManager::instance->DropAllModals();
        return dead;
    };
    // No fixed number is expected, only that 300 starved pets lose more than 300 full ones.
    EXPECT_GT(deaths(0), deaths(100));
}

TEST_F(FamilyYear, AChildCostsEveryYearUntilItLeavesOrDies) {
    SetAge(40);
    const auto pupil = AddChild(5), graduate = AddChild(17, "Al"), grown = AddChild(22, "Jo");
    // The household must hold her first, so that her leaving it can be seen.
    MoveIn(Life(), Relationship::CHILD, *grown);
    // Full health, so that a child isn't lost to chance while the costs are checked.
    pupil->stats[Stat::health] = graduate->stats[Stat::health] = grown->stats[Stat::health] = 100;
    grown->stats[Stat::intelligence] = 200;  // So that the university is sure to accept her.
    social.ChildrenAdvance();
    // After the birthday they are 6, 18 and 23. The first pays for food and school, the second for
    // food alone, and the third has moved out and costs nothing.
    EXPECT_EQ(pupil->cost, 3000 + 5000);
    EXPECT_EQ(graduate->cost, 3000) << "School is over";
    EXPECT_TRUE(grown->movedOut && !LivesAtHome(*grown));
    EXPECT_TRUE(grown->studyingHigherEdu);
    EXPECT_EQ(grown->cost, 0);

    social.childInstaDie = true;
    social.ChildrenAdvance();
    EXPECT_EQ(pupil->cost, 0);
    // Turned 6 in the first year and died in the second before another birthday.
    EXPECT_EQ(pupil->age, 6);
}

TEST_F(FamilyYear, OnlyACloseChildInvitesToItsGraduationAndMindsTheAnswer) {
    SetAge(45);
    const struct {
        int closeness;
        const char* answer;
        // Going adds 15 to 24 to the closeness and staying away takes as much: 50 becomes 65 to
        // 74, or 26 to 35. At 49 no question is asked and nothing changes.
        int least, most;
    } cases[] = {{50, "Attend", 65, 74}, {50, "Don't Attend", 26, 35}, {49, nullptr, 49, 49}};
    for (const auto& [closeness, answer, least, most] : cases) {
        Life().children.clear();
        const auto child = AddChild(17);
        child->stats[Stat::health] = 100;
        child->movedOut = true;  // So that no diet adds to the closeness.
        child->closeness = closeness;
        social.ChildrenAdvance();
        // Only an invited child has a question waiting. AcceptAll would press the first button, so
        // the refusal has to be pressed by name before it runs.
        if (answer) Answer(answer);
        EXPECT_THAT(AcceptAll(), ElementsAre(HasSubstr(answer ? "Kim's Closeness" : "you were not invited")));
        EXPECT_THAT(child->closeness, testing::AllOf(testing::Ge(least), testing::Le(most)));
    }
}

TEST_F(FamilyYear, AChildStudiesWorksAndSendsMoneyHome) {
    const auto child = AddChild(30);
    child->movedOut = child->studyingHigherEdu = true;
    // Health keeps the child alive, and charisma helps it to be hired once its studies are over.
    child->stats[Stat::health] = child->stats[Stat::charisma] = 100;
    child->isBFF = true;
    child->closeness = 50;
    for (int year = 0; year < 4; year++) social.ChildrenAdvance();
    EXPECT_FALSE(child->job);
    // Being hired may take several years. The loop stops in the very year it happens, so that just
    // one payment has come in.
    for (int year = 0; year < 10 && !child->job; year++) social.ChildrenAdvance();
    ASSERT_TRUE(child->job);
    EXPECT_THAT(child->edu->achieved_spec, testing::EndsWith(" Degree"));
    // A quarter of the yearly salary is sent home. That needs a closeness of at least 50; with 49,
    // further down, it is nothing.
    EXPECT_NEAR(Life().money, child->job->salary / 4, 0.01);

    child->closeness = 49;
    social.ChildrenAdvance();
    EXPECT_EQ(child->remittance, 0);
}

TEST_F(FamilyYear, APartnerWhoEarnsDoubleDisapprovesAloudOnlyOnce) {
    SetAge(30);
    const auto partner = Lover(30);
    social.SetPartner(partner);
    const auto jobAt = [](double salary) {
        return std::make_shared<Job>(Job{.salary = salary, .company = std::make_shared<Company>()});
    };
    partner->job = jobAt(60'000);
    partner->satisfaction = 50;
    // One more than half of the partner's 60,000, which is still accepted. Exactly half, as set
    // below, is not.
    Life().currJob = jobAt(30'001);
    social.PartnerEndOfYear();
    EXPECT_EQ(partner->satisfaction, 50);

    Life().currJob = jobAt(30'000);
    // Satisfaction falls while this lasts, but the dialog and the full sentence come only in the
    // first year; the second leaves just the line with the number.
    for (int year = 0; year < 2; year++) social.PartnerEndOfYear();
    EXPECT_LE(partner->satisfaction, 40);
    EXPECT_THAT(AcceptAll(), ElementsAre(StartsWith("Disapproval: Your partner Ben is unhappy with your")));
    EXPECT_EQ(CountIn(Diary(), "My partner Ben was unhappy with my"), 1);
    EXPECT_THAT(LastInDiary(), StartsWith("Ben's Satisfaction: -"));
}

TEST_F(FamilyYear, APartnerLooksDownOnHalfTheirPayOrLeansOnThePlayer) {
    SetAge(30);
    const auto partner = Lover(24);
    social.SetPartner(partner);
    // Both own the same, so wealth can't speak for or against the player, and the salary decides.
    Life().money = partner->netWorth = 1;
    partner->job = std::make_shared<Job>(Job{.salary = 100, .company = std::make_shared<Company>()});
    social.PartnerEndOfYear();
    EXPECT_THAT(AcceptAll(), ElementsAre(StartsWith("Disapproval")));
    // Any enrolment makes the player a student, whose income isn't compared.
    Life().enrolledEduID = "3_0";
    social.PartnerEndOfYear();
    EXPECT_THAT(AcceptAll(), testing::IsEmpty()) << "A student isn't judged";
    Life().enrolledEduID.clear();

    // Exactly half of the partner's 100. After the year without judgement the disapproval is
    // announced by a dialog again.
    Life().currJob = std::make_shared<Job>(Job{.salary = 50, .company = std::make_shared<Company>()});
    social.PartnerEndOfYear();
    EXPECT_THAT(AcceptAll(), ElementsAre(StartsWith("Disapproval")));

    partner->job = nullptr;
    for (int year = 0; year < 2; year++) social.PartnerEndOfYear();
    EXPECT_THAT(AcceptAll(), ElementsAre(StartsWith("Dependence")));
    // The loss over both years together. The player started with 1 and may end up in debt.
    EXPECT_THAT(Life().money, testing::AllOf(testing::Ge(1 - 15'000), testing::Le(1 - 10'000)));
}

TEST_F(FamilyYear, AMatchWithoutWorkIsMarkedForTheYearsThatThePlayerWillPay) {
    struct Case {
        int age, level;
        const char* mark;
        int yearsToPay;
    };
    social.disableRelationshipDeaths = true;
    // The years lived are the four after the given age, and those from 24 on are paid for. At 20
    // they are 21 to 24, so one is paid; at 22 they are 23 to 26, so three are; at 19 they end at
    // 23 and none is.
    for (const auto& [age, level, mark, yearsToPay] :
         {Case{19, EduUtils::HIGH_SCHOOL_LEVEL, "", 0},
          Case{20, EduUtils::HIGH_SCHOOL_LEVEL, "No job: -$12,500/yr from 24", 1},
          Case{23, EduUtils::HIGH_SCHOOL_LEVEL, "No job: -$12,500/yr", 4},
          Case{22, EduUtils::UNIVERSITY_LEVEL, "No job: may cost $12,500/yr", 3},
          Case{30, EduUtils::UNIVERSITY_LEVEL, "No job: may cost $12,500/yr", 4}}) {
        SCOPED_TRACE(age);
        SetAge(age);
        const auto match = Lover(age);
        match->job = std::make_shared<Job>(Job{.title = "Unemployed"});
        match->stats[Stat::charisma] = -200;  // Nobody will ever hire them.
        match->edu = std::make_shared<EduLevel>(EduLevel{.level = level});
        match->studyingHigherEdu = false;
        match->yearsStudied = 0;
        // The mark is what the player sees before choosing somebody, so it has to agree with the
        // years counted below.
        EXPECT_EQ(Telling::KeepText(*match), mark);

        Life().partner = match;
        int yearsPaid = 0;
        for (int year = 0; year < EduUtils::YEARS_OF_A_MAJOR; year++) {
            // Filled up before each year, so that any drop counts as one paid year, whatever the
            // amount.
            Life().money = 100'000;
            Life().age++;
            social.PartnerAdvance();
            yearsPaid += Life().money < 100'000;
        }
        EXPECT_EQ(yearsPaid, yearsToPay);
    }
}

TEST_F(FamilyYear, APartnerWithoutJobOrSchoolRecordHasTheirYear) {
    SetAge(30);
    social.SetPartner(Lover(30));
    social.disableRelationshipDeaths = true;
    Life().partner->job = nullptr;
    Life().partner->edu = nullptr;
    // Neither a missing job nor a missing school record may break the year, and the birthday shows
    // that it was completed.
    social.PartnerAdvance();
    EXPECT_EQ(Life().partner->age, 31);
}

TEST_F(FamilyYear, AStudentWhoBecomesThePartnerKeepsTheJobThatTheyAreShownWith) {
    SetAge(20);
    social.disableRelationshipDeaths = true;
    const auto student = AddFriend(20, 100);
    // The case only makes sense if the friend is a student at the moment they become the partner.
    ASSERT_TRUE(student->isStudyingHigherEdu);
    social.SetPartner(Partner::FromFriend(*student));
    // The studies are ended by hand and a job is given, so nothing left over from the student days
    // may replace that job later.
    Life().partner->studyingHigherEdu = false;
    const auto job = Life().partner->job =
        std::make_shared<Job>(Job{.salary = 100, .company = std::make_shared<Company>()});
    Life().partner->netWorth = 0;
    for (int year = 0; year < 5; year++) social.PartnerAdvance();
    // Five years at a salary of 100, all of it saved.
    EXPECT_EQ(Life().partner->netWorth, 500);
    // Compares the pointers, so an equal job that was newly made would not do.
    EXPECT_EQ(Life().partner->job, job);
    EXPECT_EQ(job->yearsInPosition, 5);
}

TEST_F(FamilyYear, AFriendWhoStudiesAndIsDatedGraduatesInTheSameSubject) {
    SetAge(20);
    social.disableRelationshipDeaths = true;
    for (int i = 0; i < 8; i++) {
        // The ages alternate between 20 and 24, so the subject is followed over both a long and a
        // short rest of the studies.
        const auto student = AddFriend(i % 2 ? 20 : 24, 100);
        const std::string studying = student->GetDescDetails2();
        social.SetPartner(Partner::FromFriend(*student));
        // Made while the partner still studies, as for a child they have together, and tested
        // separately after the graduation.
        const auto otherParent = Parent::From(*Life().partner);
        EXPECT_EQ(Life().partner->GetDescDetails1() + ", " + Life().partner->GetDescDetails2(), "Student, " + studying);
        for (Patience patience; Life().partner->age < Person::GRADUATE_AGE; patience.Wane()) social.PartnerAdvance();
        // After graduating the same subject stands there without the word in front, so adding it
        // must give back the old text.
        EXPECT_EQ("Studying " + Life().partner->GetDescDetails2(), studying);

        // Of a partner who had left before, nobody has heard since.
        otherParent->edu = std::make_shared<EduLevel>(EduLevel{.level = 3, .achieved_spec = studying});
        otherParent->age = 30;
        // At 30 the record still reads as studying. One year has to turn it into the finished
        // subject, and not into another one.
        otherParent->OnAdvance();
        EXPECT_EQ("Studying " + otherParent->GetDescDetails2(), studying);
    }
}

TEST_F(FamilyYear, YoungParentsHaveThreeMoreChildrenAtMost) {
    const auto siblingsInTheEnd = [&](int parentsAge) {
        Life().parent2->age = parentsAge;
        // Far more rolls than any chance needs, so the result is the limit itself and not luck.
        for (int year = 0; year < 3000; year++) social.RollForSibling();
        return Life().siblings.size();
    };
    // 65 has to come first: it must leave the list empty, and the siblings of the second call
    // would stay in it.
    EXPECT_EQ(siblingsInTheEnd(65), 0);
    EXPECT_EQ(siblingsInTheEnd(64), 3);
}

TEST_F(FamilyYear, AnHeirsSiblingsAreThereOrComeInTheirYear) {
    SetAge(60);
    const auto older = AddChild(33, "Older");
    AddChild(27, "Younger"), AddChild(20, "Late");
    const auto heir = AddChild(30);
    heir->country = "Ghana";
    // The heir goes from 30 back to 5, so everybody is taken back by 25 years. The child of 33
    // becomes 8 and that of 27 becomes 2, while that of 20 would be -5 and is therefore born when
    // the heir is 10.
    ASSERT_TRUE(GameController::instance->NewGameAsChild(*heir, 5));
    GameController::instance->ResetGameUIState();
    // The new life opens with dialogs of its own, which have to be out of the way.
    AcceptAll();
    const auto siblings = [] {
        std::vector<std::string> list;
        for (const auto& sibling : Life().siblings) list.push_back(sibling->ToString());
        return list;
    };
    EXPECT_THAT(siblings(), ElementsAre(testing::MatchesRegex("Older .*, 8"), testing::MatchesRegex("Younger .*, 2")));
    EXPECT_THAT(Diary(), HasSubstr("I have 2 sisters."));
    EXPECT_FALSE(Life().siblings[0]->job);
    // The siblings are the former children at a younger age, so their stats and looks carry over,
    // while a job does not.
    EXPECT_EQ(Life().siblings[0]->stats, older->stats);
    EXPECT_EQ(Life().siblings[0]->avatarData->hairID, older->avatarData->hairID);
    EXPECT_LT(Life().siblings[1]->GetBodyData().GetHeight(), Life().siblings[0]->GetBodyData().GetHeight());

    // At 10 the late one arrives, and asking again at 11 must not bring them a second time.
    for (const auto& [age, count] : {std::pair{9, 2}, {10, 3}, {11, 3}}) {
        Life().age = age;
        social.CheckForSiblingsToSpawn();
        EXPECT_EQ(Life().siblings.size(), count) << age;
    }
    EXPECT_THAT(siblings().back(), testing::MatchesRegex("Late .*, 0"));
}

TEST_F(FamilyYear, OfTwoWithOneNameTheRightOneIsRemoved) {
    const auto first = AddFriend(20, 50), second = AddFriend(20, 50);
    // The second call looks for somebody who is gone already. It must not take the other friend of
    // the same name instead.
    for (int twice = 0; twice < 2; twice++) social.RemoveFriend(*second);
    EXPECT_THAT(Life().friends, ElementsAre(first));

    for (int twins = 0; twins < 2; twins++) social.SpawnSibling(nullptr, 0, true);
    const auto stays = Life().siblings[0], goes = Life().siblings[1];
    // Spawned siblings have names of their own, so the clash has to be made by hand.
    goes->name = stays->name;
    social.RemoveSibling(*goes);
    EXPECT_THAT(Life().siblings, ElementsAre(stays));
    // Who is removed also leaves the household, and the one of the same name stays in it.
    EXPECT_TRUE(LivesAtHome(*stays) && !LivesAtHome(*goes));
}

TEST_F(FamilyYear, AChatMakesAFriendOfOnesOwnAgeAtSchool) {
    SetAge(10);
    social.alwaysEncounterFriend = social.alwaysFriend = true;
    // Both encounters could lead to a friendship, but only the one that is answered with a chat
    // may do so, which leaves one friend.
    for (const char* answer : {"Ignore", "Chat"}) {
        social.RollFriendEncounter(SocialUtils::FriendEncounterType::RANDOM);
        Answer(answer);
    }
    player.Kill();
    ASSERT_EQ(Life().friends.size(), 1);
    EXPECT_NEAR(Life().friends[0]->age, 10, 1);
}

TEST_F(FamilyYear, AChildhoodFriendIsStillOneAfterARestart) {
    SetAge(10);
    AddFriend(10, 50)->yearsOfFriendship = 11;
    // The friend was put into the life by hand, so it has to be saved before the restart can bring
    // it back.
    Telling::ShowAndSave();
    player.Restart();
    EXPECT_EQ(Life().friends.at(0)->GetRelationToPlayer(), "childhood friend");
}

TEST_F(FamilyYear, AStrangerTakesNoMoreThanIsSaidBefore) {
    SetAge(30);
    social.alwaysEncounterFriend = true;
    const auto meet = [&](int health) {
        // Jail, crimes, stats and bruises of the last meeting are wiped out, so that each meeting
        // can be measured from the same start.
        Life().isJailed = false;
        Life().crimeHistory.clear();
        Life().stats[Stat::health] = health;
        Life().stats[Stat::happiness] = 50;
        Life().GetBodyData().InitBodyPartMap();
        social.RollFriendEncounter(SocialUtils::FriendEncounterType::RUN);
        engine::Settle();
        return player.Describe();
    };
    int pushes = 0, arrests = 0;
    for (int tries = 0; tries < 100; tries++) {
        // The risks are named before the answer. The checks below hold every outcome against these
        // limits.
        ASSERT_THAT(meet(80), HasSubstr("20% risk of arrest: 1 to 3 years. Can cost 20 happiness and 5 health"));
        Answer("Assault");
        const std::string news = AcceptAll().back();
        const bool isPushed = news.find("pushed you to the ground") != std::string::npos;
        if (isPushed) EXPECT_THAT(news, testing::AllOf(HasSubstr("Happiness: -15"), HasSubstr("Health: -5")));
        pushes += isPushed;
        arrests += Life().isJailed;
        int bruises = 0;
        // Adds up what the body parts lack to 100. A push leaves 3 to 8 points in all, and without
        // one nothing may be hurt.
        for (const auto& [type, part] : Life().GetBodyData().GetBodyPartMap()) bruises += 100 - part.health;
        ASSERT_EQ(Life().stats[Stat::health], isPushed ? 75 : 80);
        ASSERT_TRUE(isPushed ? bruises >= 3 && bruises <= 8 : bruises == 0) << bruises;
        const int happiness = Life().stats[Stat::happiness];
        // Free, the player keeps 50, or 35 after a push. An arrest always costs something, but
        // even together with a push no more than the announced 20, hence 30 at the least.
        ASSERT_TRUE(Life().isJailed ? happiness >= 30 && happiness < 50 : happiness == (isPushed ? 35 : 50));
    }
    // Makes sure that both outcomes really occurred among the 100 tries, or their limits would
    // never have been tested.
    EXPECT_TRUE(pushes > 0 && arrests > 0);

    // With 5 health left, losing 5 would be the end, so the warning names death in place of the
    // health cost.
    EXPECT_THAT(meet(5), HasSubstr("Can cost 20 happiness. Can kill you"));
    ModalManager::instance->DropAllModals();
    for (const bool alwaysFriend : {false, true}) {
        social.alwaysFriend = alwaysFriend;
        std::set<int> moods;
        for (int tries = 0; tries < 40; tries++) {
            // The cost is announced just when the chat can fail; with a friendship that is certain
            // the warning has to be missing.
            EXPECT_NE(ZtUtils::Contains(meet(80), "Can cost 10 happiness"), alwaysFriend);
            Answer("Chat");
            AcceptAll();
            moods.insert(Life().stats[Stat::happiness]);
        }
        // A failed chat takes 10 from the 50 and a good one adds 15. When it may go either way,
        // both 40 and 65 must have been seen in the 40 tries.
        EXPECT_EQ(moods, alwaysFriend ? std::set{65} : (std::set{40, 65}));
    }
}

}  // namespace
