// The help names the numbers of rules that its pages can't ask.
#include "ui/modal/HelpPages.h"

#include "careers/ceo/CEOManager.h"
#include "careers/ceo/companies/Companies.h"
#include "careers/ceo/products/Products.h"
#include "careers/creator/TuberData.h"
#include "careers/creator/offers/Offers.h"
#include "careers/creator/videos/Uploads.h"
#include "careers/criminal/CriminalData.h"
#include "careers/criminal/CriminalManager.h"
#include "careers/criminal/missions/MissionUtils.h"
#include "careers/leader/wonders/Wonder.h"
#include "careers/music/awards/Awards.h"
#include "careers/music/concerts/SetList.h"
#include "careers/music/genres/Genres.h"
#include "core/EventsManager.h"
#include "support/LifeTest.h"
#include "util/ZtUtils.h"

namespace {

using HelpPages = LifeTest;

// Small numbers are spelt out as on the pages: 3 gives "three", while 10 and above stay digits, so
// 12 gives "12".
std::string Word(size_t number) {
    constexpr const char* WORDS[] = {"no", "one", "two", "three", "four", "five", "six", "seven", "eight", "nine"};
    return number < std::size(WORDS) ? WORDS[number] : std::to_string(number);
}

std::string Times(int number) { return number == 1 ? "once" : Word(number) + " times"; }

// Takes a share as its reciprocal: 0.25 comes in as 4 and is named a quarter. It is a double
// because of those divisions, and the comparison is exact, so any other value gets its digits and
// "th".
std::string Nth(double number) {
    return number == 4 ? "quarter" : number == 10 ? "tenth" : fmt::format("{}th", number);
}

// How far that number of the life has to grow until the year has that step.
int FirstWith(const char* name, int& number) {
    // Tries the real conditions instead of repeating the rule: a step that is due every tenth year
    // gives 10. The number is a reference into the life and keeps the value at which the search
    // stopped. If no step of that name comes due below 100, the result is 0, and the phrase made
    // from it won't fit a sensible page.
    for (number = 1; number < 100; number++)
        for (const YearStep& step : EventsManager::instance->yearSteps)
            if (step.name == name && step.condition(Life())) return number;
    return 0;
}

TEST_F(HelpPages, NameTheNumbersOfTheRules) {
    using enum HelpModalType;
    using E = EventsManager;
    // Has to be set before the table, whose first rows already ask the year's conditions about
    // this life.
    Life().currentTier2 = Tier2Type::CEO;
    // The phrases are built from the constants that the game itself uses, so a changed rule fails
    // here until its help page is rewritten. They run in order, and the search for the life point
    // leaves its age behind for the search after it. A phrase keeps a few words around its number,
    // so that the same number elsewhere on the page doesn't satisfy it.
    const std::pair<HelpModalType, std::string> CASES[] = {
        {LIFE_POINTS, fmt::format("every {} birthday", Nth(FirstWith("Life point", Life().age)))},
        {LIFE_POINTS, fmt::format("every {} year in a", Nth(FirstWith("Career point", Life().timeInRole)))},
        {LIFE_POINTS, fmt::format("more than {} in cash earns one", ZtUtils::MoneyFormat(E::FORTUNES[0]))},
        {LIFE_POINTS, "fortunes up to " + Word(std::size(E::FORTUNES))},
        {LIFE_POINTS, Word(E::SAFE_YEARS) + " more years"},
        {CEO, "own up to " + Word(Companies::MAX_COMPANIES)},
        {CEO, "it can have " + Word(Products::MAX_PRODUCTS_PER_COMPANY)},
        {CEO, fmt::format("ads cost a {} of the goods", Nth(1 / Products::CAMPAIGN_SHARE))},
        {CEO, fmt::format("shops keep a {} of the price", Nth(1 / (1 - Products::REVENUE_SHARE)))},
        {CEO, Word(CEOManager::maxDebtYears) + " years in a row in debt"},
        {CRIMINAL, Times(CriminalManager::profTrainLimit) + " a year learn more"},
        {CRIMINAL, Word(std::size(CRIM_TRADES)) + " lines of income"},
        {CRIMINAL, Word(MissionUtils::GenerateMissionList().size()) + " are on offer"},
        {CRIMINAL, fmt::format("new ones {} a year", Times(CriminalManager::missionRefreshLimit))},
        {CRIMINAL, fmt::format("notoriety of {} they stay away", CriminalEmpire::MAX_NOTORIETY - 1)},
        {CRIMINAL, fmt::format("turn at {}, and they come", CriminalEmpire::MAX_NOTORIETY)},
        {TUBER, fmt::format("{} energy a year", TuberData::MAX_ENERGY)},
        {TUBER, fmt::format("video takes {} or more", Uploads::LEAST_ENERGY)},
        {TUBER, fmt::format("collaboration {}", Uploads::COLLAB_ENERGY_COST)},
        {TUBER, fmt::format("asking a sponsor {}", Offers::SPONSOR_ENERGY_COST)},
        {LEADER, Word(WonderUtils::GetExpectedWonders().size()) + " can be built"},
        {MUSICIAN, fmt::format("all {} skills", Word(MusicianUtils::GetGenres()[0].skills.size()))},
        {MUSICIAN, fmt::format("up to {} songs", Word(ChangeSetListModal::MAX_PERF_SET_LIST))},
        {MUSICIAN, fmt::format("{} million for an award", MusicianUtils::PLAYS_OF_BEST_SONG / 1e6)},
        {MUSICIAN, "album takes " + ZtUtils::NumbersWithCommas(MusicianUtils::PLAYS_OF_BEST_ALBUM)},
    };
    for (const auto& [type, words] : CASES) {
        std::string page;
        // The line break keeps a phrase from matching across the end of one section and the start
        // of the next.
        for (const HelpSection& section : HelpPageOf(type).sections) page += section.text + "\n";
        // The page is put in lower case and the phrase is not, so a new phrase has to be written
        // in lower case to be found.
        EXPECT_THAT(ZtUtils::ToLower(page), testing::HasSubstr(words));
    }
}

}  // namespace
