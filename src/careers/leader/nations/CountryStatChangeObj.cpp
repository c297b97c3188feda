#include "careers/leader/nations/CountryStatChangeObj.h"

#include "careers/leader/LeaderHelper.h"
#include "staticdata/ZtEvent.h"
#include "util/ZtUtils.h"
#include "util/ZtUtils/Tables.h"

#include <fmt/format.h>

using namespace LeaderHelper;
using namespace ZtUtils;
using enum CountryStat;

namespace {

constexpr double STORY_SPREAD_PCT = 25;
// By CountryStat.
constexpr const char* LABELS[] = {"Citizen Happiness", "Diplomatic Relations", "Treasury", "Goods", "Land", "Military",
                                  "Population"};

std::string GetChangePctString(double change, CountryStat stat, const Country& nation) {
    const double stocks[] = {
        0, 0, nation.treasury, nation.goods, nation.landData.landSize, nation.militaryUnits, nation.population};
    const double stock = RowOf(stocks, stat);
    return stock == 0 ? "" : fmt::format(" ({}%)", NumbersWithCommas(change / stock * 100));
}

}  // namespace

CountryStatChangeObj CountryStatChangeObj::FromAction(const LeaderEventAction& action, Guid otherCountryID) {
    CountryStatChangeObj change{{{HAPPINESS, action.country_happiness},
                                 {RELATIONS, action.country_friendship},
                                 {TREASURY, action.treasury},
                                 {GOODS, action.goods},
                                 {LAND, action.land},
                                 {MILITARY, action.millitary}},
                                otherCountryID};
    for (auto& [stat, amount] : change.changeDict) amount = Round(RandomPercentSymmetrical(amount, STORY_SPREAD_PCT));
    return change;
}

std::string CountryStatChangeObj::CountryStatChangeString(const Country* countryToChange) const {
    std::vector<std::string> labels;
    if (const auto other = Leader().FindNpcCountry(otherCountryID); other && Get(RELATIONS) != 0)
        labels.push_back(SignedStat("Relations with " + other->GetDispName(false), Get(RELATIONS)));
    for (const auto& [stat, change] : changeDict) {
        if (stat == RELATIONS || change == 0) continue;
        const std::string pct = countryToChange ? GetChangePctString(change, stat, *countryToChange) : "";
        const std::string amount =
            stat == TREASURY ? MoneyDisplayFormat(change, true) : Signed(change, stat == LAND ? SUFFIX_KM_SQUARED : "");
        labels.push_back(StatChangeFormat(RowOf(LABELS, stat), amount + pct));
    }
    return CombineStringListToString(labels, " ");
}

void CountryStatChangeObj::PrintCountryStatChangeToLog(const Country* countryToChange) const {
    if (const std::string text = CountryStatChangeString(countryToChange); !text.empty()) LogLine(text);
}

void CountryStatChangeObj::HandleCountryStatChange() const {
    if (const auto other = Leader().FindNpcCountry(otherCountryID)) other->RelationsChange(ToInt(Get(RELATIONS)));
    if (Get(HAPPINESS) != 0) ChangeHappiness(ToInt(Get(HAPPINESS)));
    Nation().TreasuryChange(Get(TREASURY));
    Nation().GoodsChange(Get(GOODS));
    ChangeLand(Get(LAND));
    Leader().ChangeMilitaryUnits(Nation(), Get(MILITARY));
    if (Get(POPULATION) != 0) ChangePopulation(Get(POPULATION));
}
