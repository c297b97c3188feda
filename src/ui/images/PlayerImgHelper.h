// The pictures of the body and its traits.
#pragma once
#include "ui/images/ImageKeys.h"

// clang-format off
enum class PlayerIcon {
    // The parts of the body are neighbours, from BODY_PART_HEAD at 3 to BODY_PART_FEET at 7.
    OLD_AGE, BROKEN_BONE, BANDAGE, BODY_PART_HEAD, BODY_PART_BODY, BODY_PART_ARMS, BODY_PART_LEGS, BODY_PART_FEET,
    // The traits run from AGILITY at 8 to DEXTERITY at 16, then WEIGHT and HEIGHT follow at 17 and
    // 18. A loop over the traits must stop before WEIGHT.
    AGILITY, STRENGTH, ACCURACY, ENDURANCE, REACTION, DISCIPLINE, CONCENTRATION, LEADERSHIP, DEXTERITY, WEIGHT, HEIGHT,
    TRAIT_POINT
};
// clang-format on

namespace PlayerImgHelper {

// HobbyImgHelper uses trait_agility, trait_strength and trait_accuracy too, the last for darts.
// Renaming one of these pictures means changing both tables.
inline constexpr auto icons = ImageKeysOf<PlayerIcon>({
    {PlayerIcon::OLD_AGE, "old_age"},
    {PlayerIcon::BROKEN_BONE, "broken_bone"},
    {PlayerIcon::BANDAGE, "bandage"},
    {PlayerIcon::BODY_PART_HEAD, "body_part_head"},
    {PlayerIcon::BODY_PART_BODY, "body_part_body"},
    {PlayerIcon::BODY_PART_ARMS, "body_part_arms"},
    {PlayerIcon::BODY_PART_LEGS, "body_part_legs"},
    {PlayerIcon::BODY_PART_FEET, "body_part_feet"},
    {PlayerIcon::AGILITY, "trait_agility"},
    {PlayerIcon::STRENGTH, "trait_strength"},
    {PlayerIcon::ACCURACY, "trait_accuracy"},
    {PlayerIcon::ENDURANCE, "trait_endurance"},
    {PlayerIcon::REACTION, "trait_reaction"},
    {PlayerIcon::DISCIPLINE, "trait_discipline"},
    {PlayerIcon::CONCENTRATION, "trait_concentration"},
    {PlayerIcon::LEADERSHIP, "trait_leadership"},
    {PlayerIcon::DEXTERITY, "trait_dexterity"},
    {PlayerIcon::WEIGHT, "weight"},
    {PlayerIcon::HEIGHT, "height"},
    {PlayerIcon::TRAIT_POINT, "talent_star"},
});

// Reads a table that was built while compiling, so it works even during the start of other
// globals.
inline std::string GetPath(PlayerIcon icon) { return icons[icon]; }

}  // namespace PlayerImgHelper
