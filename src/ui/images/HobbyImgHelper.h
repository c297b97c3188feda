// The pictures of hobbies and gyms.
#pragma once
#include "ui/images/ImageKeys.h"

// clang-format off
enum class HobbyIcon {
    // The gyms are neighbours, from GYM_BUDGET at 4 to GYM_PRESTIGIOUS at 8.
    STRENGTH, YOGA, CARDIO, AGILITY, GYM_BUDGET, GYM_STANDARD, GYM_PREMIUM, GYM_EXTRAVAGANT, GYM_PRESTIGIOUS,
    ACTIVITY_EAT, ACTIVITY_VIDEO_GAME, ACTIVITY_DARTS, ACTIVITY_RUN
};
// clang-format on

namespace HobbyImgHelper {

// Only the order of the values is checked, so a key may repeat: the four gyms after GYM_BUDGET
// share one, and AGILITY and ACTIVITY_RUN both give trait_agility. To give one of them its own
// picture, change its row alone.
inline constexpr auto icons = ImageKeysOf<HobbyIcon>({
    {HobbyIcon::STRENGTH, "trait_strength"},
    {HobbyIcon::YOGA, "yogamat"},
    {HobbyIcon::CARDIO, "escape"},
    {HobbyIcon::AGILITY, "trait_agility"},
    {HobbyIcon::GYM_BUDGET, "venue_park"},
    {HobbyIcon::GYM_STANDARD, "gym"},
    {HobbyIcon::GYM_PREMIUM, "gym"},
    {HobbyIcon::GYM_EXTRAVAGANT, "gym"},
    {HobbyIcon::GYM_PRESTIGIOUS, "gym"},
    {HobbyIcon::ACTIVITY_EAT, "activity_eat"},
    {HobbyIcon::ACTIVITY_VIDEO_GAME, "controller"},
    {HobbyIcon::ACTIVITY_DARTS, "trait_accuracy"},
    {HobbyIcon::ACTIVITY_RUN, "trait_agility"},
});

inline std::string GetPath(HobbyIcon icon) { return icons[icon]; }

}  // namespace HobbyImgHelper
