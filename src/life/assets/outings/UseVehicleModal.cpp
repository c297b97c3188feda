/*
 * Fills the dialog that comes before a trip with a vehicle. UpdateModal sets what stays the same
 * for that vehicle and wires the buttons, then ShowCosts fills in all that depends on the number
 * of guests. The guest button opens a social event modal, whose confirmation replaces guestList
 * and runs ShowCosts again. UpdateModal has to come first, since the other methods dereference
 * vehicle. Nothing is charged here: the dialog only shows amounts and answers 0 for going or
 * ModalAnswer::CLOSED for staying.
 */
#include "life/assets/outings/UseVehicleModal.h"

#include "core/actions/MoneyChange.h"
#include "core/actions/Telling.h"
#include "core/texts/HealthRisk.h"
#include "life/assets/money/Debt.h"
#include "life/assets/vehicles/VehicleUtils.h"
#include "life/people/SocialUtils.h"
#include "life/people/together/SocialEventModal.h"
#include "ui/Palette.h"

using namespace AssetUtils;
using namespace Telling;
using namespace ZtUtils;

namespace {

// The most that a trip takes from what one would sell it for.
double CalcWorstLoss(const Vehicle& vehicle) {
    // Guards the division below; a wreck has no condition left to lose.
    if (vehicle.condition == 0) return 0;
    // Takes value to be in proportion to condition. Wear is capped at the condition that is left,
    // so the loss stays within the current value: at a value of 9,000, condition 30 and wear up to
    // 10 it is 3,000, and at condition 5 it is the whole 9,000.
    return vehicle.GetCurrentValue() * std::min(CalcOutingWear(vehicle).max, vehicle.condition) / vehicle.condition;
}

}  // namespace

void UseVehicleModal::UpdateModal(std::shared_ptr<const Vehicle> used) {
    vehicle = std::move(used);
    const VehicleStaticData& kind = StaticDataOf(vehicle->GetType());
    SetStory("Go on a " + ToTitleCase(kind.usageDescString), {}, vehicle->GetIcon());
    SetBkgColor(PALETTE.assets);
    vehicleSummaryText = vehicle->GetDescriptiveSummaryString();
    maxCapacityText = fmt::format("Capacity: {}", vehicle->capacity);
    const bool goesWrong = !IsVehicleGoodCondition(*vehicle);
    // Set for a vehicle in good condition too, and hidden by the next line then.
    badConditionWarning = vehicle->condition > 0 ? "This will wreck it." : "This is a wreck.";
    badConditionWarning.SetActive(goesWrong);

    editGuestsBtn.onClick = [this] { HandleEditGuestBtnPress(); };
    useBtn = ToTitleCase(kind.useActionString);
    // Emptied when nothing goes wrong, so a second UpdateModal leaves no old health risk on the
    // button.
    useBtn.SetExtraText(goesWrong ? ui::PlainText(HealthRisk(MISHAP_HEALTH_DAMAGE.max)) : "");
    AnswerWith(useBtn, 0);
    AnswerWith(cancelBtn, ModalAnswer::CLOSED);
    // Reads vehicle, so it has to follow the assignment above. Guests already in guestList count
    // in the costs.
    ShowCosts();
}

void UseVehicleModal::ShowCosts() {
    guestCountText = StringWithCount(std::ssize(guestList), "Guest");
    const double cost = CalcOutingCost(*vehicle, guestList.size());
    const bool canPay = MoneyChange::HasEnoughMoney(cost);
    totalCostText = MoneyDisplayWithReq(cost, canPay);
    balanceText = "You have " + MoneyBalanceFormat(Life().money, Life().money >= 10 * MILLION);

    const bool isMaintained = vehicle->shouldMaintain;
    // Worked out even for a vehicle that isn't maintained, as the debt warning needs it too. That
    // warning gets only what this trip adds: with 500 here and 300 due without the trip, the
    // upkeep is 200.
    const double repair = CalcBirthdayRepair(*vehicle, CalcOutingWear(*vehicle).max),
                 harm = isMaintained ? repair : CalcWorstLoss(*vehicle);
    wearText = fmt::format("{}: up to {}", isMaintained ? "Birthday repair" : "Loss of value",
                           MoneyBalanceFormat(harm, harm >= MILLION));
    wearText.SetActive(isMaintained ? harm > 0 : IsVehicleGoodCondition(*vehicle));  // A wreck is worth nothing.
    // The finances count the wear of earlier trips already.
    debtWarning = Debt::Warning(Life(), {.price = cost, .upkeep = repair - CalcBirthdayRepair(*vehicle)});
    // An empty text means that there is nothing to warn of.
    debtWarning.SetActive(!debtWarning.Get().empty());

    socialEnergyCostText = std::to_string(CalcOutingEnergy(*vehicle, guestList.size()));
    socialEnergyText = fmt::format("You have {}", Life().currSocialEnergy);
}

void UseVehicleModal::HandleEditGuestBtnPress() {
    // Capacity includes the player, so at 1 no seat is left and maxSelection below would be 0.
    if (vehicle->capacity <= 1) {
        Modals().CreatePriorityBasicModal("Full", "This vehicle has a capacity for only 1 person, you.", "error",
                                          {{OKAY}});
        return;
    }
    const VehicleStaticData& kind = StaticDataOf(vehicle->GetType());
    CreateSocialEventModal({.title = kind.inviteVerb + " with Friends?",
                            .description = fmt::format("Would you like some company?\nCapacity: {}", vehicle->capacity),
                            .iconPath = vehicle->GetIcon(),
                            .emptyText = "No one to invite...",
                            .inviteList = SocialUtils::GetSocialEntitiesDataList(0, true, true, true, true, false),
                            .onConfirm =
                                [this, keptAlive = shared_from_this()](const auto& invited, int) {
                                    // keptAlive makes the callback share ownership of this modal,
                                    // so guestList and the texts still exist if the guests are
                                    // confirmed after it was closed.
                                    guestList = invited;
                                    // Guest count, cost, debt warning and social energy all hang
                                    // on the size of the list.
                                    ShowCosts();
                                },
                            .bkgColor = PALETTE.assets,
                            .alreadyInvited = guestList,
                            .maxSelection = vehicle->capacity - 1,
                            .showSocialEnergy = true,
                            .socialCostPerPerson = kind.socialCostPerPerson,
                            .maxSocialEnergyUsage = VEHICLE_USE_SOCIAL_COST_MAX});
}
