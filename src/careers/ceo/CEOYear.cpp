// A chief executive's year: the rich list, salaries and debt, and what time does to hype.
#include "careers/ceo/CEO.h"
#include "careers/ceo/CEOManager.h"
#include "careers/ceo/companies/Companies.h"
#include "careers/standings/Standings.h"
#include "core/actions/Asking.h"
#include "meta/lifepoints/LpUtils.h"
#include "progression/achievements/AchievementManager.h"

using namespace Telling;
using namespace ZtUtils;

namespace {

// Younger lives skip the whole business year in Advance.
constexpr int FIRST_BUSINESS_YEAR = 17;

// Compares the place with the one last told and stores the new one in the same step. Going from 40
// to 25, before is 40 and yearBeginningRank becomes 25.
void HandleForbisYearEnd(CEO& ceo) {
    ceo.HandlePlayerForbisRanking(Life().money);
    const int before = std::exchange(ceo.yearBeginningRank, ceo.ranking);
    Standings::TellOfYear("Forbis Ranking", "My <b>net worth</b> was " + StringRed("too low"), before, ceo.ranking,
                          CEO::LAST_PLACE);
}

// Its debt and its salaries. False for one that is bankrupt.
bool LivesThroughYear(Company& company) {
    // Counts years that begin below zero without a break, and one at zero or above starts the
    // count again. At the third the company is lost before any salaries are paid.
    company.numYearsInDebt = company.value < 0 ? company.numYearsInDebt + 1 : 0;
    if (company.numYearsInDebt >= CEOManager::maxDebtYears) return false;
    company.YearReset();
    company.GenCorporateSize();
    // Paid after the debt was counted, so a company that salaries push below zero has its first
    // year of debt counted only next year.
    company.value -= company.employeeUpkeep;
    return true;
}

// The year from now in which it goes bankrupt with nobody to lead it, or 0 if it lives through them all.
int FindLastYear(Company company, int years) {
    for (int year = 1; year <= years; year++) {
        if (!LivesThroughYear(company)) return year;
        if (LpUtils::IsItemOn(LPItemType::MONEY_MAGNET)) company.CollectDividends();
    }
    return 0;
}

// Runs after LivesThroughYear, so the funds added to the history already lack this year's
// salaries.
void TellOfSalaries(Company& company) {
    if (company.employeeUpkeep != 0)
        EventsManager::AddEvent(
            fmt::format("{} paid {} in employee salaries.", Bold(company.name), MoneyRed(company.employeeUpkeep)));
    if (company.numYearsInDebt > 0) {
        const std::string debt = fmt::format("{} is currently in year {} of debt...", Bold(company.name),
                                             StringRed(std::to_string(company.numYearsInDebt)));
        Tell("In Debt", debt, "broke");
        EventsManager::AddEvent(debt);
    }
    company.fundsHistory.push_back(company.value);
}

// Only tells of it and counts the achievement. The company leaves the list by LoseCompany.
void DeclareBankrupt(const Company& company) {
    const std::string news = fmt::format("{} is officially {} after <b>{}</b> years in debt.", Bold(company.name),
                                         StringRed("bankrupt"), CEOManager::maxDebtYears);
    Tell("Bankrupt", news + " You no longer have ownership of the company...", "broke");
    EventsManager::AddEvent(news);
    AchievementManager::UpdateAchievement(AchievementUtils::BANKRUPT_COMPANY, 1, true);
}

void AdvanceProducts(CEO& ceo) {
    std::string losses;
    for (const auto& company : ceo.companyList) {
        bool wasRestocked = false;
        for (CompanyProduct& product : company->products) {
            const int before = product.hype;
            product.HypeChange(-product.CalculateHypeDecay());
            // Read before YearReset, so that it is the state of the year now ending.
            wasRestocked |= product.isRestocking;
            product.YearReset();
            // Compares the hype before and after, so the diary names the change that took effect
            // and leaves out products without one.
            if (product.hype != before)
                losses +=
                    "\n" + StatChangeFormat(product.name + " hype", NumberChangeDisplayFormat(product.hype - before));
        }
        if (wasRestocked) EventsManager::AddEvent(StringGreen(company->name + " products have been restocked!"));
    }
    if (!losses.empty()) EventsManager::AddEvent(StringRed("Hype has died down for my products...") + losses);
}

}  // namespace

void CEOManager::AdvanceCurrentCompanies() {
    // Goes through a copy of the list, because LoseCompany erases from the real one, which would
    // upset the loop. The copy also keeps a lost company alive until the loop is done.
    for (const auto companies = Ceo().companyList; const auto& company : companies) {
        if (LivesThroughYear(*company)) {
            TellOfSalaries(*company);
        } else {
            DeclareBankrupt(*company);
            LoseCompany(company);
        }
    }
}

std::string CEOManager::GetLossInPrison(const GameData& life, int years) {
    if (!life.ceoData) return {};
    std::vector<std::pair<int, std::string>> lost;
    for (const auto& company : life.ceoData->companyList)
        if (const int year = FindLastYear(*company, years)) lost.emplace_back(year, company->name);
    if (lost.empty()) return {};
    // Pairs compare by year first, so these are the earliest and the latest loss. Two companies
    // lost in years 2 and 4 read "2 companies (in years 2 to 4)".
    const int first = std::ranges::min(lost).first, last = std::ranges::max(lost).first;
    const std::string which =
        lost.size() == 1 ? "your company " + Bold(lost[0].second) : fmt::format("{} companies", lost.size());
    const std::string when = first == last ? fmt::format("year {}", first) : fmt::format("years {} to {}", first, last);
    return fmt::format("{} (in {})", which, when);
}

// The order carries meaning. The old year's place is told before the rivals move, and the player
// is then ranked against their new fortunes. Bankrupt companies are gone before products are
// advanced, so theirs aren't mentioned. Dividends are collected last, from funds that have already
// paid the salaries.
void CEOManager::Advance() {
    if (Life().age < FIRST_BUSINESS_YEAR) return;
    CEO& ceo = Ceo();
    HandleForbisYearEnd(ceo);
    ceo.AdvanceForbisTop10();
    ceo.HandlePlayerForbisRanking(Life().money);
    AdvanceCurrentCompanies();
    AdvanceProducts(ceo);
    ceo.createdCompanyThisYear = false;
    if (LpUtils::IsItemOn(LPItemType::MONEY_MAGNET)) Companies::AutoCollectDividends();
}
