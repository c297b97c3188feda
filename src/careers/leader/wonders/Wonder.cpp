/*
 * Holds the table of wonders with their texts and expected figures, and turns it into each
 * nation's own records. GetExpectedWonders copies the expected figures out,
 * GenerateWonderDynamicData adds the ones a nation lacks and lets Randomize spread them once, and
 * the other functions build display text from the same table. The texts stay shared and constant,
 * while the figures live on in the nation's record.
 */
#include "careers/leader/wonders/Wonder.h"

#include "util/ZtUtils.h"
#include "util/ZtUtils/Tables.h"

using namespace ZtUtils;

namespace {

using Boost = CountryBoostMultiplierID;
using Rule = MiscCountryEffectID;

constexpr double SPREAD_PCT = 25, BUFF_SPREAD_PCT = 30;

// The expected part is a plain Wonder that gives cost, goods, bonus, years, multiplier and rule in
// that order; progress starts at 0 and nothing is being built.
struct Row {
    WonderStaticDataObj texts;
    Wonder expected;
};

// In the order of WonderID.
// clang-format off
const Row WONDERS[] = {
    {{"Weaster Island", "easter_island", "Stoned Faces on an island", "%pct% increase to <b>population</b> gain"},
     {600 * BILLION, 500'000, 15, 1, Boost::POPULATION}},
    {{"Tajima Hall", "tajma", "Glorious building topped with golden domes", "Increases <b>happiness</b> gain by %pct%"},
     {400 * BILLION, 500'000, 5, 4, Boost::HAPPINESS}},
    {{"Colossus", "colossus", "A titan of a statue made of bronze", "Other nations <b>cannot declare war</b> on you"},
     {400 * BILLION, 500'000, 5, 7, {}, Rule::CANNOT_BE_ATTACKED}},
    {{"World's Fair", "worlds_fair", "Like your local county fair, but bigger... much bigger",
      "<b>Trading</b> grants %pct% more relations"},
     {400 * BILLION, 500'000, 5, 4, Boost::TRADE_FRIENDSHIP}},
    {{"Monolith", "monolith", "An absolute unit of stone", "<b>Land</b> is cheaper to buy by %pct%"},
     {400 * BILLION, 500'000, -20, 4, Boost::LAND_PRICE}},
    {{"Stone Hedge", "stone_hedge", "Rocks in a circle innit", "<b>Goods</b> will trade for %pct% more"},
     {400 * BILLION, 500'000, 10, 4, Boost::GOODS_WORTH}},
    {{"Rifle Tower", "rifle_tower", "Said to be the largest steel structure",
      "Military will be %pct% more effective in <b>war</b>"},
     {400 * BILLION, 500'000, 5, 4, {}, Rule::STRONGER_MILLITARY}},
    {{"Octagon", "pentagon", "More corners, more security", "<b>Military production</b> efficiency improved by %pct%"},
     {400 * BILLION, 500'000, 5, 4, Boost::MILLITARY_ALLOCATION_EFFICIENCY}},
    {{"Manhattan Project", "manhattan_project", "Become Death. Destroyer of worlds",
      "Gain the ability to build nuclear weapons"},
     {600 * BILLION, 700'000, 5, 5, {}, Rule::GONE_NUCLEAR}},
};
// clang-format on

}  // namespace

// Each figure gets its own draw around its present value, so a second call would spread it
// further. A cost of 400 billion lands between 300 and 500 billion, and 7 years become 5 to 9.
void Wonder::Randomize() {
    cost = Round(RandomPercentSymmetrical(cost, SPREAD_PCT));
    goodsCost = Round(RandomPercentSymmetrical(goodsCost, SPREAD_PCT));
    yearsToBuild = RoundToInt(RandomPercentSymmetrical(yearsToBuild, SPREAD_PCT));
    buffPct = Round(RandomPercentSymmetrical(buffPct, BUFF_SPREAD_PCT));
}

namespace WonderUtils {

const WonderStaticDataObj& GetStaticData(WonderID id) { return RowOf(WONDERS, id).texts; }

std::string NameInSentence(WonderID id) {
    const std::string& name = GetStaticData(id).name;
    // The leading space makes the ending a word of its own.
    const bool isPlace = name.ends_with(" Island") || name.ends_with(" Hall") || name.ends_with(" Hedge");
    return (isPlace ? "" : "the ") + BoldText(name);
}

OrderedMap<WonderID, Wonder> GetExpectedWonders() {
    OrderedMap<WonderID, Wonder> wonders;
    for (const WonderID id : GetEnumValues<WonderID>()) wonders[id] = RowOf(WONDERS, id).expected;
    return wonders;
}

// Goes through a fresh copy of the table, and only a newly added wonder is randomized, so a
// nation's earlier prices and progress stay as they were.
void GenerateWonderDynamicData(OrderedMap<WonderID, Wonder>& wonders) {
    for (const auto& [id, expected] : GetExpectedWonders())
        if (AddUnique(wonders, id, expected)) wonders.at(id).Randomize();
}

std::string GenerateWonderEffectString(WonderID id, const Wonder& wonder) {
    const bool strengthens = wonder.miscCountryEffectID == Rule::STRONGER_MILLITARY;
    // The military wonder shows the shared government constant, not the bonus drawn for its
    // record. Texts without the placeholder come out unchanged.
    const double pct = strengthens ? GovtUtils::STRONGER_MILLITARY_BUFF_PCT : wonder.buffPct;
    // Every bonus is for the better, also one that lowers a price.
    return ReplaceAll(GetStaticData(id).effectStringBase, "%pct%",
                      StringGreen(AddPct(NumbersWithCommas(std::abs(pct)))));
}

}  // namespace WonderUtils
