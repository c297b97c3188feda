// The yearly bill, which is paid whatever is in the bank, and what comes of a debt.
#include "core/actions/MoneyChange.h"
#include "core/actions/Telling.h"
#include "life/activities/school/EduUtils.h"
#include "life/assets/AssetManager.h"
#include "life/assets/houses/HouseUtils.h"
#include "life/assets/houses/Owning.h"
#include "life/assets/vehicles/VehicleUtils.h"
#include "life/people/SocialUtils.h"
#include "life/people/love/Partner.h"

using namespace Telling;
using namespace ZtUtils;

namespace {

constexpr int DEBT_HAPPINESS = -10, DEBT_CLOSENESS = -5;

void Pay(double amount, std::string_view whatFor) {
    MoneyChange::ChangeMoney(-amount);
    EventsManager::AddEvent(fmt::format("I paid {} {}.", MoneyDisplayNoSign(-amount), whatFor));
}

void StrainRelationship(Partner& partner) {
    const int loss = partner.ChangeCloseness(DEBT_CLOSENESS);
    // Later years only add their figure to the debt.
    if (Life().yearsInDebt == 1) EventsManager::AddEvent(StringRed("My debt is causing stress on my relationship!"));
    if (loss != 0) EventsManager::AddEvent(SocialUtils::GetClosenessChangeString(loss, partner), 1);
}

std::string CarStringList(const GameData& life) {
    std::string list;
    for (const auto& car : life.ownedCars) list += car->displayString + "\n";
    return list;
}

// Boats and aircraft are out of the bank's reach.
void RepossessIfHopeless(GameData& life) {
    if (life.ownedCars.empty() && life.ownedHouses.empty()) return;
    const double gained =
        AssetUtils::CalcTotalVehiclesValue(life, AssetType::CAR) + HouseUtils::CalculateTotalHouseValue(life);
    if (-life.money <= gained) return;

    std::vector<std::string> kinds;
    if (!life.ownedHouses.empty()) kinds.push_back("house" + AddSIfPluralOrNone(life.ownedHouses));
    if (!life.ownedCars.empty()) kinds.push_back("car" + AddSIfPluralOrNone(life.ownedCars));
    const std::string lost = Bold(PrettyListString(kinds));
    Modals().CreateGenericRedModal(
        "Repossessed",
        fmt::format("The bank repossessed your {} due to your high levels of debt!\n\nGained: {}", lost,
                    MoneyDisplayFormat(gained, true)),
        "broke", {}, Turn::EVENT);  // Before anything that asks where to live.
    EventsManager::AddEvent(
        fmt::format("The bank repossessed my {} due to my high levels of debt!\n"
                    "The following assets were sold:\n{}\nGained: {}",
                    lost, HouseUtils::HouseStringList(life) + CarStringList(life), MoneyDisplayFormat(gained, true)));
    MoneyChange::ChangeMoney(gained);
    life.ownedCars.clear();
    Homes::LoseAllHouses();
}

}  // namespace

void AssetManager::HandleExpenses() {
    GameData& life = Life();
    for (const LedgerRow& row : ledger.expenses)
        if (row.keptIn) life.*row.keptIn = row.amount(life);

    if (EduUtils::IsAtUniversity(life)) Pay(life.tuition, "for tuition");
    double bill = ledger.CalculateBill(life);
    if (!AssetUtils::PaysUpkeepThisYear(life)) bill -= AssetUtils::CalcTotalAssetUpkeep(life, AssetType::CAR);
    if (bill > 0) Pay(bill, "in total annual expenses");
}

void AssetManager::HandleDebt() {
    GameData& life = Life();
    life.yearsInDebt = life.money < 0 ? life.yearsInDebt + 1 : 0;
    if (life.yearsInDebt == 0) return;
    // A child that inherited it can do nothing about it yet.
    const bool isChildhood = EventsManager::instance->IsChildhood();
    if (!isChildhood) ChangeHappiness(DEBT_HAPPINESS);
    Conclude(StringRed(fmt::format("I'm {}in debt! I have <b>{}</b> in the bank!", life.yearsInDebt > 1 ? "still " : "",
                                   MoneyDisplayFormat(life.money))));
    if (isChildhood) return;
    if (life.HasPartner()) StrainRelationship(*life.partner);
    RepossessIfHopeless(life);
}

double AssetManager::CalculateNetWorth(const GameData& life) const {
    return ledger.CalculateWealth(life) - AssetUtils::CalcTotalVehiclesValue(life, AssetType::BOAT) -
           AssetUtils::CalcTotalVehiclesValue(life, AssetType::AIRCRAFT);
}
