/*
 * Holds the fixed table of government styles and answers questions about it. MakeStyles writes out
 * each style as a list of effects, GovtStylesDict builds the table on first use and keeps it, and
 * GetStyle and GetGovtBaseDataList read from it. Besides that, the code decides which styles need
 * the unlocking item, draws the random boosts of an anarchy, and finds icons by an enum's
 * position.
 */
#include "careers/leader/government/GovtStyle.h"

#include "careers/leader/office/Office.h"
#include "meta/lifepoints/LpUtils.h"
#include "util/ZtUtils.h"
#include "util/ZtUtils/Tables.h"

#include <fmt/format.h>

using namespace ZtUtils;

namespace GovtUtils {
namespace {

using Boost = CountryBoostMultiplierID;
using Rule = MiscCountryEffectID;

constexpr bool GOOD = true, BAD = false;
constexpr int ANARCHY_BUFFS = 2;
// Those that a nation feels.
constexpr Boost ANARCHY_BOOSTS[] = {
    Boost::TAX_EFFICIENCY, Boost::TRADE_FRIENDSHIP, Boost::MILLITARY_ALLOCATION_EFFICIENCY,
    Boost::RELATION_GAINS, Boost::POPULATION,       Boost::HAPPINESS,
    Boost::LAND_PRICE,     Boost::GOODS_WORTH};
// In whole percent, and leaning below zero: the middle of the range is -5.5.
constexpr IntRange ANARCHY_BUFF_PCT = {-20, 9};

// The sign decides whether it is shown as good. That fits boosts where more is better, as those in
// the table are; LAND_PRICE, where more means dearer, isn't among them.
GovtEffectObj Boosts(std::string title, std::string text, Boost boost, double pct) {
    return {std::move(title), std::move(text), pct > 0, {}, boost, pct};
}

GovtEffectObj Removal(std::string title, int minHappiness, Rule rule, const char* leader = "leader") {
    return {std::move(title),
            fmt::format("If <b>National Happiness</b> falls to {}, you will be deposed as {}", minHappiness, leader),
            BAD, rule};
}

OrderedMap<GovtStyleID, GovtStyle> MakeStyles() {
    using enum GovtStyleID;
    // Shared by every style but monarchy, which has INHERITANCE in its place.
    const GovtEffectObj passDown = {
        "Penalized Pass-down",
        fmt::format("Nation will degrade to <b>{}</b> when inherited by child.", Office::GetPassedDownShare()), BAD,
        Rule::NERFED_PASS_DOWN};
    // clang-format off
    const GovtStyle styles[] = {
        {DEMOCRACY, "democracy", "Democracy", "The People's Choice", {
            Boosts("Economic Efficiency", "Yearly treasury <b>income</b> is <b>increased</b>", Boost::TAX_EFFICIENCY, 15),
            Removal("Majority Rules", MIN_HAPPINESS_DEMOCRACY, Rule::DEMOCRATIC_REMOVAL),
            passDown}},
        {REPUBLIC, "republic", "Republic", "Of the People", {
            {"Trickle Down Economics", "You can <b>bribe</b> your citizens with money to increase <b>national happiness</b>",
             GOOD, Rule::CAN_APPEASE_CITIZENS},
            Removal("Power of the People", MIN_HAPPINESS_REPUBLIC, Rule::REPUBLIC_REMOVAL),
            passDown}},
        {ANARCHY, "anarchy", "Anarchy", "Chaos in the Streets", {
            {"Tax Loss", "Severe limits on the maximum <b>tax</b> percentage you are able to set", BAD, Rule::LIMITED_TAX},
            {"Pandemonium", "<b>Every element</b> of nation will vary wildly from year to year", BAD, Rule::RANDOM_EVERYTHING},
            Removal("Chance of Uprising", MIN_HAPPINESS_ANARCHY, Rule::ANARCHY_LEADER_DEPOSED, "the nation's leader"),
            passDown}},
        {DICTATORSHIP, "dictatorship", "Dictatorship", "Absolute Power", {
            {"Extreme Nationalism", "<b>National happiness</b> will not decrease as a direct result of war",
             GOOD, Rule::NO_WAR_UNHAPPY},
            Boosts("Military Tradition",
                   "Nation will gain <b>more military power</b> when allocating annual income toward the military",
                   Boost::MILLITARY_ALLOCATION_EFFICIENCY, 3),
            Boosts("All for One",
                   "<b>National economy</b> runs less efficiently. Yearly <b>treasury income</b> is <b>decreased</b>",
                   Boost::TAX_EFFICIENCY, -25),
            Boosts("Against the World",
                   "Nation's ability to have positive <b>relations</b> with other nations is significantly <b>reduced</b>",
                   Boost::TRADE_FRIENDSHIP, -25),
            passDown}},
        {COMMUNISM, "communism", "Communism", "For the Commune", {
            Boosts("Hammer and Sickle", "<b>Military</b> allocation effectiveness is <b>increased</b>",
                   Boost::MILLITARY_ALLOCATION_EFFICIENCY, 3),
            {"Appease the Citizenry",
             "Nation is able to <b>spend funds directly</b> from the <b>treasury</b> to <b>increase nation happiness</b>",
             GOOD, Rule::CAN_APPEASE_CITIZENS},
            Boosts("State Run Entities", "National <b>economic efficiency</b> is significantly <b>reduced</b>",
                   Boost::TAX_EFFICIENCY, -30),
            {"Gifts of Questionable Origin", "Nation <b>cannot gift</b> other nations", BAD, Rule::NO_GIFTING},
            passDown}},
        {MONARCHY, "monarchy", "Monarchy", "Born into it", {
            {"Royal Funds", "You may <b>withdraw</b> from the national <b>treasury</b> more per year.",
             GOOD, Rule::RAISED_TREASURY_WITHDRAW},
            {"Birthright", "Your <b>BIOLOGICAL</b> child can <b>inherit</b> the nation without penalties.",
             GOOD, Rule::INHERITANCE},
            Boosts("Old Fashioned", "<b>Gifts and trading</b> with other nations results in <b>less relations</b> gained",
                   Boost::RELATION_GAINS, -50),
            {"Uncompromising Traditions", "Governance style <b>cannot be changed</b>", BAD, Rule::CANNOT_CHANGE_GOVERNANCE},
            {"Pure Heritage", "Monarchy can only be selected as a governance style when a nation is formed", BAD}}},
    };
    // clang-format on
    OrderedMap<GovtStyleID, GovtStyle> byId;
    // Lists keep the order of the rows above, which differs from the enum's: anarchy comes third
    // here and fifth there.
    for (const GovtStyle& style : styles) byId[style.govtStyleID] = style;
    return byId;
}

}  // namespace

const OrderedMap<GovtStyleID, GovtStyle>& GovtStylesDict() {
    // Built once, on the first call, and not changed after that, so references from GetStyle stay
    // good for as long as the program runs. The share that MakeStyles asks of Office is fixed in
    // the text from then on.
    static const auto STYLES = MakeStyles();
    return STYLES;
}

const GovtStyle& GetStyle(GovtStyleID id) {
    // OLIGARCHY, PACIFIST and NONE have no row. The style returned for them says DEMOCRACY in its
    // govtStyleID, not the id asked for.
    return GovtStylesDict().at(GovtStylesDict().contains(id) ? id : GovtStyleID::DEMOCRACY);
}

// These are copies, so PickStyle can reorder them without touching the table.
std::vector<GovtStyle> GetGovtBaseDataList() { return GetValues(GovtStylesDict()); }

bool isGovtStyleUnlocked(GovtStyleID id) {
    using enum GovtStyleID;
    // With the item everything counts as unlocked, even monarchy; it is WhyNever in Government.cpp
    // that keeps it from an existing nation.
    return id == DEMOCRACY || id == REPUBLIC || id == ANARCHY || LpUtils::HasItem(LPItemType::GOVERNANCE_ARCHIVES);
}

std::vector<GovtBuffObj> GenerateAnarchyBuffObjs() {
    std::vector<GovtBuffObj> buffs;
    // Each draw is made from the full list, so one boost can come up twice, and a draw of 0
    // percent is possible.
    for (int i = 0; i < ANARCHY_BUFFS; i++)
        buffs.push_back({GetRandomFromList(ANARCHY_BOOSTS), double(RandomRangeInclusive(ANARCHY_BUFF_PCT))});
    return buffs;
}

std::string GetIconForCountryBoost(Boost id) {
    // One icon for each value of CountryBoostMultiplierID, NONE included, in the enum's order. A
    // value added or moved there has to be added or moved here, or other boosts get the wrong
    // picture.
    constexpr const char* ICONS[] = {
        "taxes",       "trade", "tank",    "country_bribe", "country_relation", "population", "country_happiness",
        "expand_land", "goods", "war_win", "govt_style"};
    return RowOf(ICONS, id);
}

std::string GetIconForCountryStat(CountryStat stat) {
    // Follows the order of CountryStat in the same way: TREASURY is the third value and takes the
    // third icon.
    constexpr const char* ICONS[] = {
        "country_happiness", "country_relation", "treasury", "trade_goods", "expand_land", "tank", "population"};
    return RowOf(ICONS, stat);
}

}  // namespace GovtUtils
