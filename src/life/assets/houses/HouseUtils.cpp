/*
 * Makes random houses from the table rows and answers questions about those of a life.
 * GenerateHouse draws a type by weight unless one is given, then rolls the rarity, which decides
 * the part of each range that price, size and rooms come from, and last a possible ghost. The
 * remaining functions add up, look up or describe houses and leave the life unchanged. What may
 * come about at all is set by the caller's Wishes.
 */
#include "life/assets/houses/HouseUtils.h"

#include "core/GameData.h"
#include "life/assets/residence/ResidenceHistoryData.h"
#include "meta/lifepoints/LpUtils.h"
#include "staticdata/AssetRows.h"
#include "staticdata/DatabaseHelper.h"
#include "ui/Palette.h"
#include "ui/Theme.h"
#include "util/Rounding.h"
#include "util/ZtUtils/Rolls.h"
#include "util/ZtUtils/Tables.h"

#include <fmt/format.h>

#include <algorithm>

using namespace ZtUtils;

namespace {

struct RarityChances {
    int legendary, rare;
};
constexpr RarityChances USUAL_CHANCES = {5, 20}, BROKER_CHANCES = {10, 30};
constexpr const char* RARITY_NAMES[] = {"Common", "Rare", "Legendary"};
constexpr int HAUNTED_CHANCE_PCT = 10;
constexpr IntRange HAUNTED_HOUSE_DISCOUNT = {20, 40};
constexpr double TAX_RATE = 0.009;

// The second roll only happens when the first fails. The usual 5 and 20 thus make 5% legendary,
// 19% rare (20% of the other 95%) and 76% common; a broker makes it 10%, 27% and 63%.
Rarity RollRarity() {
    const RarityChances chances = LpUtils::IsItemOn(LPItemType::REAL_ESTATE_BROKER) ? BROKER_CHANCES : USUAL_CHANCES;
    if (HandleWholeRoll(chances.legendary)) return Rarity::Legendary;
    return HandleWholeRoll(chances.rare) ? Rarity::Rare : Rarity::Common;
}

// Throws for a type that has no row, so callers can use the reference without a test.
const GenHouseInfo& RowOf(HouseType type) {
    const auto& rows = DatabaseHelper::instance->GetGenHouseInfo();
    const auto row = std::ranges::find(rows, int(type), &GenHouseInfo::id);
    if (row == rows.end()) throw std::out_of_range(fmt::format("There is no house of type {}.", int(type)));
    return *row;
}

// The field to add up is passed as a pointer to member, so price and tax share one loop. Without
// houses the sum is 0.
double SumOf(const GameData& life, double House::* amount) {
    double sum = 0;
    for (const auto& house : life.ownedHouses) sum += (*house).*amount;
    return sum;
}

}  // namespace

namespace HouseUtils {

HousePtr GenerateHouse(Wishes wishes) {
    OrderedMap<int, int> weights;
    // Special rows that aren't wished for are left out of the weights altogether, and the others
    // share their chance in proportion.
    for (const GenHouseInfo& row : DatabaseHelper::instance->GetGenHouseInfo())
        if (wishes.canBeSpecial || !row.IsSpecial()) weights[row.id] = row.spawn_rate_weight;
    return GenerateHouse(HouseType(HandleWeightedChance(weights)), wishes);
}

HousePtr GenerateHouse(HouseType type, Wishes wishes) {
    const GenHouseInfo& row = RowOf(type);
    const auto house = std::make_shared<House>();
    house->rarity = wishes.canBeRare ? RollRarity() : Rarity::Common;
    // Each rarity has its third of every range.
    const auto draw = [&](double min, double max) {
        // The rarity is the index of the third, so the order of the enum matters. In a range of
        // 100,000 to 400,000 a common house draws from the lowest third, a rare one from 200,000
        // to 300,000 and a legendary one from the highest.
        return RandomRangeInclusive(DoubleRange{min, max}.SplitRange(std::size(RARITY_NAMES)).at(int(house->rarity)));
    };
    house->price = Round(draw(row.price_min, row.price_max));
    house->sqft = ToInt(draw(row.sqft_min, row.sqft_max));
    house->bedroom = RoundToInt(draw(row.bedroom_min, row.bedroom_max));
    house->bath = RoundToInt(draw(row.bath_min, row.bath_max));
    if (wishes.canHaunt && HandleWholeRoll(HAUNTED_CHANCE_PCT)) {
        house->aspects.push_back(HouseAspect::HAUNTED);
        house->price = Round(house->price * (100 - RandomRangeInclusive(HAUNTED_HOUSE_DISCOUNT)) / 100);
    }
    // Comes after the ghost's discount, so a haunted house is taxed on its lowered price: 300,000
    // less 25% is 225,000, which makes a tax of 2,025.
    house->tax = Round(house->price * TAX_RATE);
    house->type = row.type;
    house->houseType = type;
    house->isSpecial = row.is_special;
    house->countryID = Life().GetCurrentCountryID();
    house->iconID = DatabaseHelper::instance->GetHouseIconID(type);
    return house;
}

HousePtr GetOwnedHouse(const GameData& life, Guid id) {
    const auto found = std::ranges::find(life.ownedHouses, id, &House::id);
    return found == life.ownedHouses.end() ? nullptr : *found;
}

std::vector<HousePtr> GetFamilyHouses(const GameData& life) {
    // A copy, so that the gifts are appended to the result and not to the houses the life owns.
    std::vector<HousePtr> houses = life.ownedHouses;
    for (const auto& entry : life.residenceHistory)
        if (entry->residenceData->IsGift()) houses.push_back(entry->residenceData->GetHouse());
    return houses;
}

bool IsCurrentPlayerResidence(const GameData& life, const House& house) {
    // Without residence data the life lives in no house, and the null test has to come before the
    // id is read.
    return life.residenceData && life.residenceData->ownedHouseID == house.id;
}

double CalculateTotalHouseValue(const GameData& life) { return SumOf(life, &House::price); }

double CalcPropertyTax(const GameData& life) { return SumOf(life, &House::tax); }

std::string HouseStringList(const GameData& life) {
    std::string list;
    for (const auto& house : life.ownedHouses) list += house->GetDisplayName() + "\n";
    return list;
}

std::vector<TagData> GetTags(const House& house) {
    std::vector<TagData> tags;
    // The order of the pushes is the order of the tags, with the ghost ahead of the residence.
    if (house.IsHaunted()) tags.push_back(HauntedTag());
    if (IsCurrentPlayerResidence(Life(), house)) tags.push_back({"Residence", PALETTE.gain});
    tags.push_back({RowOf(RARITY_NAMES, house.rarity), GetRarityColor(house.rarity)});
    tags.push_back({fmt::format("{} Bed", house.bedroom)});
    tags.push_back({fmt::format("{} Bath", house.bath)});
    return tags;
}

TagData HauntedTag() {
    const ThemeDataClass& theme = Colors();
    return {"Haunted", theme.hauntedTagBkg, theme.hauntedTagText, theme.hauntedTagText, "simple_ghost"};
}

std::optional<Color> GetRarityColor(Rarity rarity) {
    const ThemeDataClass& theme = Colors();
    if (rarity == Rarity::Common) return {};
    return rarity == Rarity::Rare ? theme.rarityRare : theme.rarityLegendary;
}

}  // namespace HouseUtils
