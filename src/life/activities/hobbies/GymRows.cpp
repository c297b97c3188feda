/*
 * Fills the rows of the two lists that a player goes through when joining a gym. Each row copies
 * its record from the static tables, and the gym row also weighs the player's money and fame.
 */
#include "life/activities/hobbies/GymRows.h"

#include "core/GameData.h"
#include "core/actions/MoneyChange.h"
#include "life/activities/hobbies/HobbyUtils.h"
#include "life/character/body/BodyDataUtils.h"
#include "life/character/traits/TraitUtils.h"
#include "life/fame/FameUtils.h"
#include "util/ZtUtils.h"

#include <fmt/format.h>

using namespace ZtUtils;

void GymListObj::UpdateObj(const GymStaticData& gym) {
    ID = EnumName(gym.tier);
    icon = gym.icon;
    nameText = gym.name;
    sizeText = ToTitleCase(ID);
    // Counts what the player pays for already: a gym at 500 beside a donation of 300 needs 800.
    // This only affects how the price is shown; fame alone locks the button.
    const bool isAffordable = MoneyChange::HasEnoughMoney(gym.cost + HobbyUtils::GetSubscriptionCosts(Life()));
    costText = "Membership: " + Bold(MoneyDisplayWithReq(gym.cost, isAffordable, "/yr"));
    multiplierText = fmt::format("Trait gains: {}%", RoundToInt(100 * gym.multi));
    starContainer.SetStars(int(gym.tier) + 1);
    selectBtn.SetInteractable(FameUtils::GetCurrentFameLevel() >= gym.fameLevelReq,
                              fmt::format("Unlocks with Fame <b>Level {}</b>", gym.fameLevelReq));
}

void WorkoutListObj::UpdateObj(const GymWorkoutStaticData& workout) {
    icon = workout.icon;
    nameText = workout.name;
    descText = workout.desc;
    statGainPreviewCont.SetStatChangeObjects(TraitUtils::GetTraitIcons(workout.affectedTraits),
                                             BodyDataUtils::GetBodyPartIcons(workout.affectedBodyParts));
}
