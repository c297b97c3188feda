// The pictures of what many areas share: money, arrows, warnings.
#pragma once
#include "ui/images/ImageKeys.h"

// clang-format off
enum class GeneralIcon {
    // The header windows.h defines ERROR as a macro unless NOGDI is set. Were it included before
    // this one, the name would turn into a number and the enumeration wouldn't compile.
    MONEY_SIGN, WHITE_ARROW_UP, WHITE_MINUS, WHITE_PLAY, WHITE_SKIP, DARK_SKIP, WHITE_FAST_FORWARD, SKILLS_ICON, ERROR,
    CROSS_OUT_SIGN, XP, GREEN_ARROW_OUTLINED, HANDSHAKE, MONEY_BAG, CASH, CASH_IN_HAND, GOLD_STAR, STOP_HAND, REFRESH
};
// clang-format on

namespace GeneralImgHelper {

// The lookup uses the value as an index: MONEY_SIGN reads keys[0] and REFRESH, the last, reads
// keys[18]. The values have no numbers of their own, so one put in the middle moves all that
// follow it.
inline constexpr auto icons = ImageKeysOf<GeneralIcon>({
    {GeneralIcon::MONEY_SIGN, "dollar_sign_outlined"},
    {GeneralIcon::WHITE_ARROW_UP, "white_arrow_up"},
    {GeneralIcon::WHITE_MINUS, "white_minus"},
    {GeneralIcon::WHITE_PLAY, "white_play"},
    {GeneralIcon::WHITE_SKIP, "white_skip"},
    {GeneralIcon::DARK_SKIP, "dark_skip"},
    {GeneralIcon::WHITE_FAST_FORWARD, "white_ff"},
    {GeneralIcon::SKILLS_ICON, "skills"},
    {GeneralIcon::ERROR, "error"},
    {GeneralIcon::CROSS_OUT_SIGN, "crossout"},
    {GeneralIcon::XP, "xp_icon"},
    {GeneralIcon::GREEN_ARROW_OUTLINED, "green_arrow_outlined"},
    {GeneralIcon::HANDSHAKE, "handshake"},
    {GeneralIcon::MONEY_BAG, "moneybag"},
    {GeneralIcon::CASH, "cash"},
    {GeneralIcon::CASH_IN_HAND, "cash_in_hand"},
    {GeneralIcon::GOLD_STAR, "star"},
    {GeneralIcon::STOP_HAND, "stop_hand_red"},
    {GeneralIcon::REFRESH, "refresh_v1"},
});

// The namespace keeps this `icons` apart from the tables of the same name in the other helpers.
inline std::string GetPath(GeneralIcon icon) { return icons[icon]; }

}  // namespace GeneralImgHelper
