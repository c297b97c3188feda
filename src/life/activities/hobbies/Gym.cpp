// Joining a gym, leaving it, and a year of workouts. The yearly bill takes the fee.
#include "core/actions/Asking.h"
#include "core/actions/EventUtils.h"
#include "life/activities/hobbies/GymRows.h"
#include "life/activities/hobbies/HobbyManager.h"
#include "life/activities/hobbies/HobbyUtils.h"
#include "life/activities/misc/MiscManager.h"
#include "life/character/body/BodyDataUtils.h"
#include "ui/Palette.h"
#include "ui/modal/ListModalData.h"

using namespace HobbyUtils;
using namespace Telling;
using namespace ZtUtils;

namespace {

constexpr IntRange APPEARANCE_A_YEAR = {1, 5}, HEALTH_A_YEAR = {5, 10};
constexpr IntRange STRAIN_A_YEAR = {0, 9}, EXPERIENCE_A_YEAR = {15, 29};
// Of the weight that is expected at that age. Nobody lighter loses any more.
constexpr double LEAN_SHARE = 0.7;

// Null when the list was closed.
template <class Row, class Key, class Record>
Task<std::shared_ptr<Record>> Pick(std::string title, const OrderedMap<Key, Record>* table) {
    // The caller names only Row; Key and Record are deduced from the table.
    return PickFrom<Record>({.selectionMode = SelectionMode::SINGLE_SELECT_CLOSE,
                             .titleText = title,
                             .dataList = ListOf<Row>(GetValues(*table)),
                             .bkgColor = PALETTE.hobby});
}

Task<std::shared_ptr<GymWorkoutStaticData>> ShowSelectWorkoutModal() {
    return Pick<WorkoutListObj>("Select Workout", &gymWorkoutStaticDict);
}

// Replaces the whole record, so a caller that changes only the workout has to pass the current
// tier as well.
void SetMembership(CostTier tier, GymWorkoutType workout) {
    Life().joinedGym = true;
    Life().GetGymData() = {tier, workout};
}

// Nothing is stored until both lists are answered, so closing either one leaves the player without
// a membership. The fee is checked between them, before a workout is asked for, and no money is
// taken here.
Task<> JoinGym() {
    const auto gym = co_await Pick<GymListObj>("Select Gym", &gymStaticDict);
    if (!gym) co_return;
    if (MiscManager::RefuseSubscription(gym->cost, "pay for membership fees for " + gym->name)) co_return;
    const auto workout = co_await ShowSelectWorkoutModal();
    if (!workout) co_return;

    SetMembership(gym->tier, workout->workoutType);
    Modals().CreateGenericConfirmModal("Gym Member", fmt::format("You bought a membership for {} and started with {}.",
                                                                 gym->GetDisplayName(), Bold(workout->name)));
    EventsManager::AddEvent(
        fmt::format("I became a member of {} and started with {}.", gym->GetDisplayName(), workout->name));
    ShowAndSave();
}

Task<> LeaveGym() {
    // Read while the membership still holds: GetGym gives null once joinedGym is cleared, and the
    // name is needed after that for the dialog and the diary.
    const std::string name = GetGym(Life())->GetDisplayName();
    const ModalPtr question = Modals().CreateBasicModal(
        "Gym", fmt::format("Your membership at {} goes on from year to year. Would you like to cancel it?", name),
        GetGym(Life())->icon, {{"Yes"}, {"No"}});
    // The flag is tested again after the wait, in case the membership ended while the question was
    // open.
    if (!co_await question || !Life().joinedGym) co_return;

    // Only the flag falls. The stored tier and workout stay, but GetGym and GetWorkout ignore them
    // from here on.
    Life().joinedGym = false;
    Modals().CreateGenericConfirmModal("Canceled", "You are no longer a member of " + name);
    EventsManager::AddEvent("I canceled my membership at " + name);
    ShowAndSave();
}

}  // namespace

Task<> HobbyManager::HandleGym() {
    UpdateTab();  // The switch moves only once something has changed.
    // Leaving has no age limit. Somebody under 14 without a membership gets no dialog, just the
    // refreshed tab.
    if (Life().joinedGym) co_await LeaveGym();
    else if (Life().age >= MIN_AGE_SUBSCRIPTIONS) co_await JoinGym();
}

Task<> HobbyManager::ChangeWorkout() {
    const auto workout = co_await ShowSelectWorkoutModal();
    // Without a membership GetGym would give null, and the tier below could not be read.
    if (!workout || !Life().joinedGym) co_return;
    SetMembership(GetGym(Life())->tier, workout->workoutType);
    ShowAndSave();
}

void HobbyManager::HandleGymAdvance() {
    GameData& life = Life();
    if (!life.joinedGym) return;
    const GymStaticData& gym = *GetGym(life);
    const GymWorkoutStaticData& workout = *GetWorkout(life);

    ActionResult result{.summaryString = fmt::format(
                            "I utilized my gym membership at {} and improved my <b>traits</b>.", gym.GetDisplayName()),
                        .isPriority = true};
    result.statChangeDict[Stat::appearance] = RandomRangeInclusive(APPEARANCE_A_YEAR);
    result.statChangeDict[Stat::health] = RandomRangeInclusive(HEALTH_A_YEAR);
    const BodyData& body = life.GetBodyData();
    // With an expected weight of 150 the limit is 105: at 106 the workout's roll applies, at 105
    // it doesn't. The test comes before the roll, so the year's loss can still end below the
    // limit.
    if (body.weight > LEAN_SHARE * BodyDataUtils::CalcWeightForAge(body, life.age))
        result.weightChange = RandomRangeInclusive(workout.weightChangeRange);
    // Each part gets its own roll, negated because strain takes health away. A roll of 0 spares
    // the part.
    for (const BodyPartType part : workout.affectedBodyParts)
        result.bodyPartChangeDict[part] = -RandomRangeInclusive(STRAIN_A_YEAR);
    // Rolled for each trait, then scaled by the gym: a roll of 20 gives 10 at a multiplier of 0.5,
    // and 40 at 2.
    for (const Trait trait : workout.affectedTraits)
        result.traitChangeDict[trait] = RoundToInt(gym.multi * RandomRangeInclusive(EXPERIENCE_A_YEAR));
    EventUtils::HandleActionResult(std::move(result));
}
