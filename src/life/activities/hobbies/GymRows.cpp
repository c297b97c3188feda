#include "life/activities/hobbies/GymRows.h"

#include "core/texts/Figures.h"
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
    costText = "Membership: " + Bold(PriceTag(gym.cost, "/yr"));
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
