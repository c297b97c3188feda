// A cruise or a flight, alone or with guests. In a vehicle that is in bad condition it always goes wrong.
#include "core/actions/MoneyChange.h"
#include "core/actions/Telling.h"
#include "core/texts/Figures.h"
#include "life/assets/AssetManager.h"
#include "life/assets/outings/UseVehicleModal.h"
#include "life/assets/vehicles/VehicleUtils.h"
#include "life/character/body/BodyDataUtils.h"
#include "life/people/SocialUtils.h"
#include "staticdata/DatabaseHelper.h"

using namespace AssetUtils;
using namespace Telling;
using namespace ZtUtils;

namespace {

constexpr IntRange OUTING_HAPPINESS = {1, 4}, GUEST_CLOSENESS = {1, 5};
constexpr int VEHICLE_MISHAP_INJURY_CHANCE = 50, MISHAP_SEVERITY = 50;

// Gives the lines that tell of it.
std::string SpendSocialEnergy(int cost) {
    if (cost == 0) return {};
    return "\n" + SocialEnergyActionResult(cost, SocialUtils::HandleUseVehicleSocialEnergy(cost)).Lines();
}

}  // namespace

Task<> AssetManager::UseVehicle(std::shared_ptr<Vehicle> vehicle) {
    const auto modal = Modals().Open<UseVehicleModal>(Turn::AT_ONCE);
    modal->UpdateModal(vehicle);
    // Ownership is checked after the modal closes, because the vehicle may have gone in the
    // meantime. The guests are those chosen in the modal by then.
    if (co_await modal && Owns(Life(), *vehicle)) HandleUseVehicleResult(*vehicle, modal->guestList);
}

void AssetManager::HandleUseVehicleResult(Vehicle& vehicle, const std::vector<std::shared_ptr<Person>>& guestList) {
    const VehicleStaticData& kind = StaticDataOf(vehicle.GetType());
    // Settled before the wear further down. A vehicle that this trip wears out still gives a good
    // trip, and only the next one suffers.
    const bool goesWell = IsVehicleGoodCondition(vehicle);
    // Turns the same ranges into gains or losses: a guest's closeness changes by 1 to 5, or by -1
    // to -5.
    const int sign = goesWell ? 1 : -1;

    const std::string trip = fmt::format("<b>{}</b> out for a {}", vehicle.GetSummaryString(), kind.usageDescString);
    const std::string ending = goesWell ? "."
                                        : ", but " + DatabaseHelper::instance->GetUseVehicleFlavorString(
                                                         vehicle.GetType() == AssetType::AIRCRAFT, false);
    std::string story = "You took your " + trip + ending, entry = "I took my " + trip + ".";

    // Each guest has a roll of their own, so some may warm to the player more than others.
    for (const auto& guest : guestList) guest->ChangeCloseness(sign * RandomRangeInclusive(GUEST_CLOSENESS));
    if (const size_t count = guestList.size()) {
        const std::string invited =
            fmt::format("invited <b>{}</b> guest{} to come along", count, AddSIfPluralOrNone(guestList));
        story += fmt::format(
            "\nYou {}, {}", invited,
            goesWell ? StringGreen("you all grew a little bit closer.") : StringRed("but it wasn't a good time."));
        entry += fmt::format("\nI {}.", invited);
    }

    // A trip that goes well never rolls for an injury. Otherwise half of them hurt the player.
    const bool isHurt = !goesWell && HandleWholeRoll(VEHICLE_MISHAP_INJURY_CHANCE);
    // Zero or negative from here on. The body damage takes the positive amount, so the sign is
    // turned back for it.
    const int health = isHurt ? -RandomRangeInclusive(MISHAP_HEALTH_DAMAGE) : 0;
    if (isHurt) story += "\n" + BodyDataUtils::HandleRandomPlayerBodyDamage(MISHAP_SEVERITY, {}, false, false, -health);

    const double cost = CalcOutingCost(vehicle, guestList.size());
    // Keeps what ChangeCondition returns, not the roll, so that the report shows the wear that the
    // vehicle really took.
    const int wear = vehicle.ChangeCondition(-RandomRangeInclusive(CalcOutingWear(vehicle)));
    MoneyChange::ChangeMoney(-cost);
    std::string lines = MoneyChangeFormat(-cost) + SpendSocialEnergy(CalcOutingEnergy(vehicle, guestList.size()));
    lines += OnNewLine(StatChange::FormattedChangeString("Vehicle Condition", wear));
    // Has to come before the next line, which collects the stat changes for the report.
    ChangeHappiness(sign * RandomRangeInclusive(OUTING_HAPPINESS));
    lines += "\n" + StatChange::GetStatChangeString(true);

    Modals().CreateGenericConfirmModal(goesWell ? "Fun Times" : "Uh-oh", story + "\n\n" + lines, vehicle.GetIcon());
    // Added once the modal has its text, so this figure appears only in the log. The health itself
    // is still unchanged at this point.
    if (isHurt) lines += OnNewLine(StatChange::FormattedChangeString(Stat::health, health));
    EventsManager::AddEvent(entry + "\n" + lines);
    // Last, because it may be the end.
    if (isHurt) StatChange::ChangeStat(Stat::health, health);
    StatChange::ClearChangeHistory();
    ShowAndSave();
}
