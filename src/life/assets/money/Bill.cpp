// The yearly bill, which is paid whatever is in the bank, and what comes of a debt.
#include "core/actions/MoneyChange.h"
#include "core/actions/Telling.h"
#include "life/activities/school/EduUtils.h"
#include "life/assets/AssetManager.h"
#include "life/assets/houses/HouseUtils.h"
#include "life/assets/houses/Owning.h"
#include "life/assets/money/Debt.h"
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
    // The change that really took place may be smaller than asked for, even 0, and then no line is
    // written.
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

// What the bank takes from somebody whose debt is larger. Boats and aircraft are out of its reach.
struct Pledges {
    // Counts the planned purchase as if it were already owned. With one car worth 10,000 and a
    // plan for a house worth 200,000, there are 1 house and 1 car worth 210,000 together. The
    // default plan has no type and adds nothing.
    explicit Pledges(const GameData& life, const Debt::Plan& plan = {})
        : houses(life.ownedHouses.size() + (plan.type == AssetType::HOUSE)),
          cars(life.ownedCars.size() + (plan.type == AssetType::CAR)),
          worth(AssetUtils::CalcTotalVehiclesValue(life, AssetType::CAR) + HouseUtils::CalculateTotalHouseValue(life) +
                (plan.type == AssetType::HOUSE || plan.type == AssetType::CAR ? plan.value : 0)) {}

    // The debt must be larger than the worth: at 210,000, a balance of -210,000 loses nothing and
    // -210,001 loses everything. Somebody without house or car has nothing to lose, however deep
    // the debt.
    bool AreLostAt(double balance) const { return houses + cars > 0 && -balance > worth; }
    // "house and cars"
    std::string GetWords() const {
        std::vector<std::string> kinds;
        if (houses > 0) kinds.push_back("house" + AddSIfPluralOrNone(double(houses)));
        if (cars > 0) kinds.push_back("car" + AddSIfPluralOrNone(double(cars)));
        return PrettyListString(kinds);
    }

    size_t houses, cars;
    double worth;
};

void RepossessIfHopeless(GameData& life) {
    const Pledges pledges(life);
    if (!pledges.AreLostAt(life.money)) return;
    const double gained = pledges.worth;
    const std::string lost = Bold(pledges.GetWords());
    Modals().CreateGenericRedModal(
        "Repossessed",
        fmt::format("The bank repossessed your {} due to your high levels of debt!\n\nGained: {}", lost,
                    MoneyDisplayFormat(gained, true)),
        "broke", {}, Turn::EVENT);  // Before anything that asks where to live.
    // Both lists are read here, so this entry must come before they are cleared.
    EventsManager::AddEvent(
        fmt::format("The bank repossessed my {} due to my high levels of debt!\n"
                    "The following assets were sold:\n{}\nGained: {}",
                    lost, HouseUtils::HouseStringList(life) + CarStringList(life), MoneyDisplayFormat(gained, true)));
    // As the debt was larger than the worth, this never pays it off: -250,000 with 210,000 gained
    // leaves -40,000.
    MoneyChange::ChangeMoney(gained);
    life.ownedCars.clear();
    Homes::LoseAllHouses();
}

}  // namespace

std::string Debt::Warning(const GameData& life, const Plan& plan) {
    // The ledger knows only what is owned now, so the upkeep of the planned purchase is taken off
    // separately.
    const double balance = AssetManager::instance->ledger.CalculateNextBalance(life, plan.price) - plan.upkeep;
    // Nothing is taken before the year is over in which one comes of age.
    if (const Pledges pledges(life, plan); !life.IsMinor() && pledges.AreLostAt(balance))
        return fmt::format("Next year, the bank may take your {}.", pledges.GetWords());
    // The gravest threat has been ruled out by now. With 500 in the bank, a price of 800 gives "in
    // debt"; at -200, any price above 0 gives "deeper in debt". A plan without a price never gets
    // in here.
    if (plan.price > std::max(0.0, life.money))
        return fmt::format("This {} put you {}in debt.", plan.isWorstCase ? "may" : "will",
                           life.money < 0 ? "deeper " : "");
    // For money that lasts today but not past the next birthday. Somebody already in debt isn't
    // told so again.
    return balance < 0 && life.money >= 0 ? "Your birthday may put you in debt." : "";
}

std::string Debt::WarningLine(const GameData& life, const Plan& plan) {
    const std::string warning = Warning(life, plan);
    return warning.empty() ? "" : "\n<figure>" + StringRed(warning) + "</figure>";
}

void AssetManager::HandleExpenses() {
    GameData& life = Life();
    // Writes the kept amounts before anything is paid, and without asking isThere, so a row that
    // doesn't apply is still given its amount.
    for (const LedgerRow& row : ledger.expenses)
        if (row.keptIn) life.*row.keptIn = row.amount(life);

    if (EduUtils::IsAtUniversity(life)) Pay(life.tuition, "for tuition");
    double bill = ledger.CalculateBill(life);
    // Takes the cars' upkeep back out of the sum in a year for which none is due. The check below
    // then skips a bill with nothing left in it.
    if (!AssetUtils::PaysUpkeepThisYear(life)) bill -= AssetUtils::CalcTotalAssetUpkeep(life, AssetType::CAR);
    if (bill > 0) Pay(bill, "in total annual expenses");
}

void AssetManager::HandleDebt() {
    GameData& life = Life();
    // Counts years in a row: three birthdays below zero give 1, 2, 3, and a balance of 0 or more
    // starts again from 0. StrainRelationship relies on the new count to recognise the first year.
    life.yearsInDebt = life.money < 0 ? life.yearsInDebt + 1 : 0;
    if (life.yearsInDebt == 0) return;
    // A child that inherited it can do nothing about it yet.
    const bool isChildhood = EventsManager::instance->IsChildhood();
    if (!isChildhood) ChangeHappiness(DEBT_HAPPINESS);
    Conclude(StringRed(fmt::format("I'm {}in debt! I have <b>{}</b> in the bank!", life.yearsInDebt > 1 ? "still " : "",
                                   MoneyDisplayFormat(life.money))));
    // The years still count during childhood, but the relationship and the belongings are spared.
    if (isChildhood) return;
    if (life.HasPartner()) StrainRelationship(*life.partner);
    RepossessIfHopeless(life);
}

double AssetManager::CalculateNetWorth(const GameData& life) const {
    // Smaller than the net worth on the finances page for whoever has boats or aircraft, since
    // that page shows CalculateWealth as it is.
    return ledger.CalculateWealth(life) - AssetUtils::CalcTotalVehiclesValue(life, AssetType::BOAT) -
           AssetUtils::CalcTotalVehiclesValue(life, AssetType::AIRCRAFT);
}
