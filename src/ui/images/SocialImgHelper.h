// The pictures of what happens between people.
#pragma once
#include "ui/images/ImageKeys.h"

// clang-format off
enum class SocialIcon {
    // GRAVE is 5 and its key is "dead", while GRAVE_FLOWERS and GRAVE_EXCLAIMATION have keys like
    // their names.
    WEDDING, WEDDING_INV, GRADUATION_INV, GRADUATION, PEACE_PIGEON, GRAVE, GRAVE_FLOWERS, GRAVE_EXCLAIMATION,
    // MATCH gives "match" here, but SportIcon::MATCH gives "stadium". The enumeration before the
    // name decides which.
    LEAVE_PLACE, ARGUE, FIGHT, DATE, NO_LOVE, CUT_TIES, GIFT, SEX, MATCH, FRIEND_IGNORE, FRIEND_BECOME, PROPOSE,
    SOCIAL_ENERGY, SOCIAL_ENERGY_LOW
};
// clang-format on

namespace SocialImgHelper {

// Renaming a value leaves its picture as it was, while changing the string asks for another one.
// This matters for grave_exclaimation, whose spelling is the same on both sides: the key has to
// stay as the picture is called.
inline constexpr auto icons = ImageKeysOf<SocialIcon>({
    {SocialIcon::WEDDING, "wedding"},
    {SocialIcon::WEDDING_INV, "wedding_invitation"},
    {SocialIcon::GRADUATION_INV, "graduation_invitation"},
    {SocialIcon::GRADUATION, "gradhat"},
    {SocialIcon::PEACE_PIGEON, "peace_pigeon"},
    {SocialIcon::GRAVE, "dead"},
    {SocialIcon::GRAVE_FLOWERS, "grave_flowers"},
    {SocialIcon::GRAVE_EXCLAIMATION, "grave_exclaimation"},
    {SocialIcon::LEAVE_PLACE, "basic_run"},
    {SocialIcon::ARGUE, "argue"},
    {SocialIcon::FIGHT, "fight"},
    {SocialIcon::DATE, "date"},
    {SocialIcon::NO_LOVE, "no_love"},
    {SocialIcon::CUT_TIES, "cut_ties"},
    {SocialIcon::GIFT, "country_gift"},
    {SocialIcon::SEX, "sex"},
    {SocialIcon::MATCH, "match"},
    {SocialIcon::FRIEND_IGNORE, "friend_ignore"},
    {SocialIcon::FRIEND_BECOME, "become_friends"},
    {SocialIcon::PROPOSE, "propose"},
    {SocialIcon::SOCIAL_ENERGY, "social_energy"},
    {SocialIcon::SOCIAL_ENERGY_LOW, "social_energy_low"},
});

// The pair SOCIAL_ENERGY and SOCIAL_ENERGY_LOW has no logic here; the caller chooses between them.
inline std::string GetPath(SocialIcon icon) { return icons[icon]; }

}  // namespace SocialImgHelper
