/*
 * Puts together the ledger of a life: rows of income, expenses and holdings, each with a label, a
 * picture and a function that works out its amount from GameData. The small functions at the top
 * adapt fields and career data to that one signature, as amounts or as conditions for showing a
 * row. Nothing is computed while the table is built, so it can be made before there is a life.
 * Amounts that depend on a career return 0 when its data is absent.
 */
#include "app/LedgerTable.h"

#include "careers/ceo/CEO.h"
#include "careers/ceo/companies/Companies.h"
#include "careers/creator/TuberData.h"
#include "careers/criminal/CriminalData.h"
#include "careers/hero/HeroUtils.h"
#include "careers/leader/domestic/Domestic.h"
#include "careers/music/MusicianData.h"
#include "careers/music/market/Market.h"
#include "careers/sports/career/ProCareer.h"
#include "core/GameData.h"
#include "life/activities/hobbies/HobbyUtils.h"
#include "life/activities/school/EduUtils.h"
#include "life/activities/work/CareerUtils.h"
#include "life/assets/houses/HouseUtils.h"
#include "life/assets/residence/ResidenceData.h"
#include "life/assets/vehicles/VehicleUtils.h"
#include "life/people/SocialManager.h"
#include "meta/lifepoints/LpUtils.h"
#include "progression/ProgressionUtils.h"

namespace {

// A life without residence data pays no rent, so the row needs no condition.
double Rent(const GameData& life) { return life.residenceData ? life.residenceData->GetAnnualRent() : 0; }
bool IsHero(const GameData& life) { return life.heroData != nullptr; }
// Taking the career as a template argument makes each use a plain function that fits a row's
// condition.
template <Tier2Type CAREER> bool IsIn(const GameData& life) { return life.currentTier2 == CAREER; }
bool IsInSports(const GameData& life) { return ProgressionUtils::IsT2Sports(life.currentTier2); }
// Two pointers may be null here: a life outside crime has no criminalData, and a criminal may have
// no empire yet. Both give 0.
double BossCut(const GameData& life) {
    return life.criminalData && life.criminalData->empire ? life.criminalData->empire->CalculatePotentialProfits() : 0;
}
// The pointer is tested here although the row has a condition, because that condition asks about
// currentTier2 and not about tuberData.
double AdRevenue(const GameData& life) { return life.tuberData ? life.tuberData->channel.CalculateTotalRevenue() : 0; }
double ChannelSponsor(const GameData& life) { return life.tuberData ? life.tuberData->channel.GetSponsorPay() : 0; }
// This and HasDividendsToCollect split the chief executives by one item: with MONEY_MAGNET on, the
// Dividends row shows, otherwise Dividends to Collect. Keep them opposite, or the same money would
// appear twice or not at all.
bool CollectsDividends(const GameData& life) {
    return IsIn<Tier2Type::CEO>(life) && LpUtils::IsItemOn(LPItemType::MONEY_MAGNET);
}
bool HasDividendsToCollect(const GameData& life) {
    return IsIn<Tier2Type::CEO>(life) && !LpUtils::IsItemOn(LPItemType::MONEY_MAGNET);
}
// Of what the companies have left once they have paid their staff.
double NextDividends(const GameData& life) {
    // A company worth 100 with 30 of upkeep and a dividendMulti of 0.1 adds (100 - 30) * 0.1 = 7.
    // One worth 20 with the same upkeep adds 0: the floor keeps its shortfall from eating into
    // what the others pay.
    double total = 0;
    if (life.ceoData)
        for (const auto& company : life.ceoData->companyList)
            total += std::max(0.0, company->value - company->employeeUpkeep) * company->dividendMulti;
    return total;
}
// Unlike NextDividends, this takes each company's own GetDividendValue and skips the companies
// that MayCollect turns down, so the two totals can differ for the same life.
double DividendsToCollect(const GameData& life) {
    double total = 0;
    if (life.ceoData)
        for (const auto& company : life.ceoData->companyList)
            if (Companies::MayCollect(*company)) total += company->GetDividendValue();
    return total;
}
// Names the flag in rows that are filled by position, where a bare true would say nothing.
constexpr bool LATE = true;
double Tuition(const GameData& life) { return life.tuition; }
// Shows a row only while its amount is above zero. The same function then serves as condition and
// as amount, so it must have no side effects and give the same answer when asked twice.
template <double AMOUNT(const GameData&)> bool Any(const GameData& life) { return AMOUNT(life) > 0; }
template <AssetType TYPE> double Upkeep(const GameData& life) { return AssetUtils::CalcTotalAssetUpkeep(life, TYPE); }

}  // namespace

// LedgerRow, in life/assets/money/Ledger.h, has all that a row can say.
Ledger MakeLedger() {
    Ledger ledger;
    // Rows without field names are filled in the order of LedgerRow's fields: label, picture,
    // amount, condition, lateness. A row that skips one of these or sets a later flag names its
    // fields instead. The treasury's function takes no life, so a lambda drops the argument.
    ledger.income = {
        {"Salary", "💼", CareerUtils::GetYearlySalary},
        {"Royalties", "💿", MusicianUtils::GetYearlyRoyalties, MusicianUtils::IsMusician, LATE},
        {"Hero's Salary", "🦸", HeroUtils::GetYearlySalary, IsHero},
        {"Organization's Cut", "😎", BossCut, IsIn<Tier2Type::CRIMINAL>, LATE},
        {"Ad Revenue", "🎥", AdRevenue, IsIn<Tier2Type::TUBER>, LATE},
        {"Channel Sponsor", "🤝", ChannelSponsor, IsIn<Tier2Type::TUBER>, LATE},
        {"Dividends", "🏢", NextDividends, CollectsDividends, LATE},
        {.label = "Dividends to Collect",
         .picture = "🏢",
         .amount = DividendsToCollect,
         .isThere = HasDividendsToCollect,
         .isUncollected = true},
        {"Team Contract", "🏟️", SportsUtils::GetProSalary, IsInSports},
        {"Auto Treasury", "🏛️", [](const GameData&) { return Domestic::CalcYearlyWithdrawals(); },
         Domestic::WithdrawsYearly, LATE},
        {"From Children", "💌", SocialManager::ExpectMoneySentHome, Any<SocialManager::ExpectMoneySentHome>, LATE},
    };
    // A keptIn entry points at the GameData field that belongs to the row, as with childExpenses.
    // The flag isPaidApart differs between rows that look alike: boats and aircraft have it and
    // cars do not, so copy a row with care.
    ledger.expenses = {
        {"Rent", "🔑", Rent},
        {"Property Tax", "🏡", HouseUtils::CalcPropertyTax},
        {.label = "Children",
         .picture = "🧸",
         .amount = CalculateTotalChildExpenses,
         .keptIn = &GameData::childExpenses},
        {.label = "Partner",
         .picture = "💞",
         .amount = SocialManager::ExpectPartnersKeep,
         .isThere = Any<SocialManager::ExpectPartnersKeep>,
         .isLate = LATE,
         .isPaidApart = true},
        {.label = "Tuition",
         .picture = "🎓",
         .amount = Tuition,
         .isThere = EduUtils::IsAtUniversity,
         .isPaidApart = true},
        {"Car Upkeep", "🚗", Upkeep<AssetType::CAR>},
        {.label = "Boat Upkeep", .picture = "⛵", .amount = Upkeep<AssetType::BOAT>, .isPaidApart = true},
        {.label = "Aircraft Upkeep", .picture = "🛩️", .amount = Upkeep<AssetType::AIRCRAFT>, .isPaidApart = true},
        {.label = "Gym", .picture = "🏋️", .amount = HobbyUtils::GetGymFee, .keptIn = &GameData::gymExpenses},
        {.label = "Classes",
         .picture = "📚",
         .amount = EduUtils::GetYearlyClassCosts,
         .keptIn = &GameData::classExpenses},
        {.label = "Charity",
         .picture = "🎗️",
         .amount = HobbyUtils::GetYearlyDonation,
         .isPaidApart = true,
         .isGift = true},
        {"Sidekicks", "🤜", HeroUtils::CalculateTotalSidekickExpenses, IsHero},
    };
    // Holdings have no picture, and the empty braces keep the amount in its third place.
    ledger.holdings = {
        {"Houses", {}, HouseUtils::CalculateTotalHouseValue},
        {"Vehicles", {}, AssetUtils::CalcAllVehiclesValue},
    };
    return ledger;
}
