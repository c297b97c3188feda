// What a year of each special career leaves behind for the next, in lives that go on by "Age".
#include "careers/CareerTest.h"
#include "careers/ceo/CEO.h"
#include "careers/ceo/CEOManager.h"
#include "careers/creator/TuberData.h"
#include "careers/creator/TuberManager.h"
#include "careers/creator/videos/Video.h"
#include "careers/hero/HeroData.h"
#include "careers/hero/HeroManager.h"
#include "careers/leader/LeaderTest.h"
#include "careers/music/MusicTest.h"
#include "careers/sports/SportsTest.h"
#include "progression/achievements/AchievementManager.h"

namespace {

using testing::AllOf;
using testing::HasSubstr;
using testing::IsEmpty;
using testing::Not;

using CareerYears = CareerTest;

// The company has no products here, so the year can only drain it: the funds must end below the
// 1e9 they began with.
TEST_F(CareerYears, AChiefExecutivePaysSalariesAndMayFoundAnotherCompany) {
    Life().currentTier2 = Tier2Type::CEO;
    CEOManager::instance->InitCEO();
    CEO& ceo = CEOManager::Ceo();
    const auto company = std::make_shared<Company>(Company{.name = "Rye", .employeeCount = 100, .value = 1e9});
    ceo.companyList.push_back(company);
    ceo.createdCompanyThisYear = true;
    for (CEO::Rival& rival : ceo.Forbis10) rival.worth = 1e12;
    Life().money = 1e9;
    player.Age();

    EXPECT_LT(company->value, 1e9);
    // Exactly one entry is added for the year, and it is the balance left after the year's costs,
    // not the one before them.
    EXPECT_EQ(company->fundsHistory, std::vector{company->value});
    EXPECT_FALSE(ceo.createdCompanyThisYear);
    // Rivals start alike at 1e12, so a single one that differs proves the list was moved on.
    EXPECT_THAT(ceo.Forbis10, testing::Contains(testing::Field(&CEO::Rival::worth, testing::Ne(1e12))));
    EXPECT_THAT(Diary(), HasSubstr("on last year's Forbis Ranking"));
}

TEST_F(CareerYears, AHeroIsPaidRankedAndToldOfTheThreat) {
    Enter(Tier2Type::HERO);
    player.AnswerAll();
    HeroData& hero = HeroManager::Hero();
    hero.powerLevel = 9500;
    hero.isTraining = true;
    // An optional that holds a value stands for an open sighting, and ageing has to clear it.
    hero.spotted.emplace();
    hero.worldStats.villainWorldPower = 19;
    for (TopHero& rival : hero.HeroTop10) rival.power = 100'000;
    const double money = Life().money;
    player.Age();

    EXPECT_GT(Life().money, money);
    EXPECT_FALSE(hero.spotted);
    EXPECT_THAT(hero.HeroTop10, testing::Contains(testing::Field(&TopHero::power, testing::Ne(100'000))));
    // The goal is compared with the level as it stands after the year, because training may have
    // moved it from 9500.
    EXPECT_EQ(AchievementManager::GetProgress(AchievementUtils::POWER_LEVEL), hero.powerLevel);
    EXPECT_THAT(Diary(), AllOf(HasSubstr("on last year's Hero Ranking"), HasSubstr("Global villain threat is now")));
}

TEST_F(CareerYears, ACreatorMeetsOtherCreatorsAndSponsors) {
    Enter(Tier2Type::TUBER);
    player.AnswerAll();
    TuberData& tuber = TuberManager::Tuber();
    tuber.channel.videos.push_back(std::make_shared<Video>());
    for (TopTuber& rival : tuber.topTubers) rival.subscribers = 1e6;
    // Both lists are present but empty. The check below tests the optionals themselves, so
    // emptying the lists would not be enough: they must be reset.
    TuberManager::instance->collabList.emplace();
    TuberManager::instance->sponsorList.emplace();
    player.Age();

    EXPECT_FALSE(TuberManager::instance->collabList || TuberManager::instance->sponsorList);
    EXPECT_EQ(tuber.channel.videos[0]->yearsUploaded, 1);
    EXPECT_EQ(tuber.yearsTrending, 1);
    // Unlike the rankings of the other careers above, where one changed rival is enough, here each
    // rival must have grown beyond 1e6.
    EXPECT_THAT(tuber.topTubers, testing::Each(testing::Field(&TopTuber::subscribers, testing::Gt(1e6))));
}

}  // namespace
