// The pictures of what life points buy.
#pragma once
#include "ui/images/ImageKeys.h"

// clang-format off
enum class LpItemIcon {
    // The values up to MUSICIAN_GENRE_INIT_ITEM are 0 to 5. The ending _ITEM marks no range, for
    // PRO_BASKETBALL_ITEM comes later, at 10.
    HERO_ITEM, CRIMINAL_ITEM, TUBER_ITEM, LEADER_ITEM, MUSICIAN_ITEM, MUSICIAN_GENRE_INIT_ITEM,
    MUSICIAN_CAPTIVATING_PRESENCE, MUSICIAN_REPERTOIRE, TRAUMA_TEAM_PLAT, GHOST_VAC, PRO_BASKETBALL_ITEM,
    // MATCH_SKIP is 15 and MATCH_SWITCHER 16. Swapping the two names here without swapping their
    // rows stops the build.
    PRO_SOCCER_ITEM, BASKETBALL_INTEL, SOCCER_INTEL, COACH_CLIPBOARD, MATCH_SKIP, MATCH_SWITCHER, RE_BROKER
};
// clang-format on

namespace LpItemImgHelper {

// The sparkles of MUSICIAN_CAPTIVATING_PRESENCE are also the picture of SportIcon::MAIN_ROSTER, so
// the key alone doesn't tell which of them is meant.
inline constexpr auto icons = ImageKeysOf<LpItemIcon>({
    {LpItemIcon::HERO_ITEM, "justice"},
    {LpItemIcon::CRIMINAL_ITEM, "bandit"},
    {LpItemIcon::TUBER_ITEM, "webcam"},
    {LpItemIcon::LEADER_ITEM, "podium"},
    {LpItemIcon::MUSICIAN_ITEM, "golden_record"},
    {LpItemIcon::MUSICIAN_GENRE_INIT_ITEM, "musician_genre_init"},
    {LpItemIcon::MUSICIAN_CAPTIVATING_PRESENCE, "sparkles"},
    {LpItemIcon::MUSICIAN_REPERTOIRE, "music_book"},
    {LpItemIcon::TRAUMA_TEAM_PLAT, "trauma_team_card"},
    {LpItemIcon::GHOST_VAC, "ghost_vac"},
    {LpItemIcon::PRO_BASKETBALL_ITEM, "baller_blueprint"},
    {LpItemIcon::PRO_SOCCER_ITEM, "prospect_pass"},
    {LpItemIcon::BASKETBALL_INTEL, "basketball_intel"},
    {LpItemIcon::SOCCER_INTEL, "soccer_intel"},
    {LpItemIcon::COACH_CLIPBOARD, "coach_clipboard"},
    {LpItemIcon::MATCH_SKIP, "match_skip"},
    {LpItemIcon::MATCH_SWITCHER, "match_switcher"},
    {LpItemIcon::RE_BROKER, "re_agent"},
});

// Takes only an LpItemIcon. As an enum class it doesn't convert from a number or from another
// helper's icon, so a mix-up fails to compile.
inline std::string GetPath(LpItemIcon icon) { return icons[icon]; }

}  // namespace LpItemImgHelper
