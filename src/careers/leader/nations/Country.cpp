/*
 * Keeps a nation's figures within their limits and runs the nations that the player doesn't lead.
 * Land sets the size and the most people a nation can hold, and the change methods on Country
 * round or clamp what they alter. An NpcCountry draws its starting figures to fit the size asked
 * for, drifts and recruits with each Advance, and sets its goods prices by its relations.
 */
#include "careers/leader/nations/Country.h"

#include "core/texts/PlaceNames.h"
#include "util/ZtUtils.h"

using namespace ZtUtils;

namespace {

constexpr double FIRST_LEVEL_KM = 420'000, LEVEL_GROWTH = 3, PEOPLE_PER_KM = 40;
// An army below this share of another's can be overrun.
constexpr double CONQUEST_SHARE = 0.2;

// By CountrySize.
constexpr DoubleRange POPULATIONS[] = {{10'000, MILLION},
                                       {10 * MILLION, 50 * MILLION},
                                       {50 * MILLION, 100 * MILLION},
                                       {100 * MILLION, 500 * MILLION},
                                       {500 * MILLION, BILLION}};
constexpr IntRange TREASURY_A_HEAD = {1000, 1999}, SMALL_TREASURY_A_HEAD = {10, 19};
constexpr IntRange GOODS_A_SIZE = {100'000, 199'999}, SMALL_ARMY = {90'000, 129'999}, FIRST_NUKES = {1, 4};
// Of the land at which a nation would outgrow its size.
constexpr DoubleRange LAND_SHARE = {2.0 / 3, 0.99};
constexpr double PEOPLE_A_UNIT = 420, PEOPLE_A_UNIT_SPREAD_PCT = 20, YEARLY_LEVY = 0.4;
constexpr double LEAST_PEOPLE_A_SOLDIER = 4;
constexpr DoubleRange YEARLY_DRIFT = {-0.02, 0.005};
constexpr IntRange GOODS_PRICE = {19'000, 20'999};
constexpr double PRICE_SWING = 0.02;  // At the best or the worst of relations.
constexpr int AMICABLE_THRESHOLD = 6;

}  // namespace

std::string GetSizeName(CountrySize size) { return ToTitleCase(EnumName(size)); }

// Each limit is three times the last: 420,000 km² for level 0, then 1,260,000, 3,780,000 and
// 11,340,000.
double LandData::CalcLevelReq(int level) { return FIRST_LEVEL_KM * std::pow(LEVEL_GROWTH, level); }

// Counts the limits that are reached, an exact hit included. Land of 1,300,000 km² passes 420,000
// and 1,260,000 but not 3,780,000, so it is level 2. The count stops at maxLevel however large the
// land.
int LandData::CalcSizeChangeLevel(double sizeChange) const {
    int level = 0;
    while (level < maxLevel && landSize + sizeChange >= CalcLevelReq(level)) level++;
    return level;
}

double LandData::GetMaxPopulation(double size) { return std::floor(size * PEOPLE_PER_KM); }

void LandData::LandSizeChange(double sizeChange) { landSize = std::max(0.0, landSize + sizeChange); }

std::string Country::GetDispName(bool bold) const {
    const std::string inSentence = WithArticle(name);
    return bold ? BoldText(inSentence) : inSentence;
}

bool Country::CanConquer(double unitsToCompare) const { return militaryUnits < unitsToCompare * CONQUEST_SHARE; }

void Country::UpdateCountryRankValue() {
    prevRank = rankValue;
    rankValue = 0.2 * landData.landSize + 0.3 * treasury + 0.6 * goods + 0.6 * militaryUnits + 0.2 * population;
}

void Country::TreasuryChange(double change) { treasury = Round(treasury + change, 2); }

void Country::PopulationChange(double change) {
    // The lower limit is applied last, so even a nation without land keeps one person.
    population = std::max(1.0, std::min(std::ceil(population + change), landData.GetMaxPopulation()));
}

void Country::GoodsChange(double change) { goods = std::max(0.0, goods + change); }

void Country::AvailableMilitaryUnitsChange(double change) {
    // The units at home have to change first, because the total may not fall below them. With 100
    // at home and no others, a loss of 30 taken from the total first would be held at 100.
    availableUnits = std::max(0.0, availableUnits + change);
    TotalMilitaryUnitsChange(change);
}

void Country::TotalMilitaryUnitsChange(double change) {
    militaryUnits = std::max(availableUnits, militaryUnits + change);
}

NpcCountry::NpcCountry(std::string newName, CountrySize newSize, GovtStyleID style) : govtStyleID(style) {
    id = Guid::NewGuid();
    name = std::move(newName);
    size = newSize;
    const int level = int(size);
    const bool isSmall = size <= CountrySize::SMALL;

    population = std::ceil(RandomRangeInclusive(POPULATIONS[level]));
    treasury = population * RandomRangeInclusive(isSmall ? SMALL_TREASURY_A_HEAD : TREASURY_A_HEAD);
    goods = double(RandomRangeInclusive(GOODS_A_SIZE)) * (level + 1);
    militaryUnits = availableUnits = isSmall ? RandomRangeInclusive(SMALL_ARMY) : DrawLevy();
    // A small army can outnumber a tiny population: 90,000 units with 10,000 people raise it to
    // 360,000.
    population = std::max(population, militaryUnits * LEAST_PEOPLE_A_SOLDIER);
    const double limit = LandData::CalcLevelReq(level);
    // The clamp keeps the land within the level asked for. At level 1 the limit is 1,260,000,
    // which allows 840,000 to 1,247,400, all above the 420,000 that ends level 0.
    landData.landSize =
        std::ceil(std::clamp(population / PEOPLE_PER_KM, limit * LAND_SHARE.min, limit * LAND_SHARE.max));
    if (size == CountrySize::MEGA) nukeCount = RandomRangeInclusive(FIRST_NUKES);
    UpdateCountryRankValue();
    UpdatePrices();
}

std::string NpcCountry::GetRelationStatus() const {
    if (IsAdversary()) return "Adversaries";
    if (relations < 0) return "Antagonistic";
    if (relations < AMICABLE_THRESHOLD) return "Neutral";
    return IsAlly() ? "Allies" : "Amicable";
}

void NpcCountry::RelationsChange(int change) {
    relations = std::clamp(relations + change, -MAX_RELATIONS, MAX_RELATIONS);
    UpdatePrices();
}

void NpcCountry::Advance() {
    // Larger nations drift less. A tiny one moves by -2 to 0.5 percent, a mega one by a fifth of
    // that, and each stock has its own draw.
    for (double* stock : {&population, &treasury, &goods})
        *stock *= 1 + RandomRangeInclusive(YEARLY_DRIFT) / (int(size) + 1);
    AvailableMilitaryUnitsChange(DrawLevy() * YEARLY_LEVY);
    // The levy has just enlarged the army, so the floor of four people a unit is applied again.
    population = std::max({population, militaryUnits * LEAST_PEOPLE_A_SOLDIER, 1.0});
    UpdatePrices();
}

void NpcCountry::UpdatePrices() {
    // Relations of 10 give 0.01: the nation pays 1 percent more and asks 1 percent less.
    // Multiplying by PRICE_SWING first keeps this from being a division of whole numbers.
    const double favour = relations * PRICE_SWING / MAX_RELATIONS;
    buyingPrice = (1 + favour) * RandomRangeInclusive(GOODS_PRICE);
    sellingPrice = (1 - favour) * RandomRangeInclusive(GOODS_PRICE);
}

double NpcCountry::DrawLevy() const {
    // With 42 million people and a draw of 420 this is 100,000 units, of which Advance recruits
    // 40,000.
    return population / RandomPercentSymmetrical(PEOPLE_A_UNIT, PEOPLE_A_UNIT_SPREAD_PCT);
}
