// The pictures of leading a nation.
#pragma once
#include "ui/images/ImageKeys.h"

// clang-format off
enum class LeaderImgID {
    // MONARCHY_IMG is 8 and stands apart from the other forms of government, which run from
    // DEMOCRACY at 13 to DICTATORSHIP at 17. Counting on from DEMOCRACY therefore never reaches
    // it.
    LEADER_STAND, COUNTRY_GLOBE, COUNTRY_BRIBE, COUNTRY_GIFT, WAR_ALLY, MISSILE, MILITARY, WORLD_WAR, MONARCHY_IMG,
    UPRISING, DEPOSED, STEP_DOWN, WARNING, DEMOCRACY, REPUBLIC, ANARCHY, COMMUNISM, DICTATORSHIP, GOVT_STYLE, LAND_SIZE,
    // The GRAD_ values are 23 to 26. Their keys are shorter than their names, as grad_bsns for
    // GRAD_BUSINESS, so a key can't be built from the name.
    EXPAND_LAND_SIZE, TRADE_GOODS, COUNTRY_HAPPINESS, GRAD_BUSINESS, GRAD_SCIENCE, GRAD_ARTS, GRAD_ENG, TREASURY,
    LAUREL_WREATH, MULTIPLE_SALUTE, GOODS_SOLD_ACHIEVEMENT, WEASTER_ISLAND, TAJIMA_HALL, COLOSSUS, WORLD_FAIR, MONOLITH,
    // A name here needn't match its picture: OCTAGON gives "pentagon" and NUCLEAR_WEAPON gives
    // "nuke". Look at the row to learn which picture shows.
    STONE_HEDGE, RIFLE_TOWER, OCTAGON, CONSTRUCTION, PYRAMIDS, ROMAN_HELMET, BABY_STIMULUS, POPULATION, NUCLEAR_WEAPON,
    // SURRENDER is 49, which makes fifty rows. A value added after it needs a row as well, because
    // the table is only as long as its rows and at() throws std::out_of_range beyond them.
    NUCLEAR_EXPLOSION, MANHATTAN_PROJECT, BACKSTAB, NAITON_CONQUERED, SURRENDER
};
// clang-format on

namespace LeaderImgHelper {

// Some keys belong to other tables too: WARNING gives "error", as GeneralIcon::ERROR does, and
// COUNTRY_GIFT shares its key with SocialIcon::GIFT. A new drawing under such a key shows in both
// places.
inline constexpr auto icons = ImageKeysOf<LeaderImgID>({
    {LeaderImgID::LEADER_STAND, "leader_stand"},
    {LeaderImgID::COUNTRY_GLOBE, "country_globe"},
    {LeaderImgID::COUNTRY_BRIBE, "country_bribe"},
    {LeaderImgID::COUNTRY_GIFT, "country_gift"},
    {LeaderImgID::WAR_ALLY, "war_ally"},
    {LeaderImgID::MISSILE, "missile"},
    {LeaderImgID::MILITARY, "military"},
    {LeaderImgID::WORLD_WAR, "world_war"},
    {LeaderImgID::MONARCHY_IMG, "monarchy"},
    {LeaderImgID::UPRISING, "uprising"},
    {LeaderImgID::DEPOSED, "deposed"},
    {LeaderImgID::STEP_DOWN, "retire"},
    {LeaderImgID::WARNING, "error"},
    {LeaderImgID::DEMOCRACY, "democracy"},
    {LeaderImgID::REPUBLIC, "republic"},
    {LeaderImgID::ANARCHY, "anarchy"},
    {LeaderImgID::COMMUNISM, "communism"},
    {LeaderImgID::DICTATORSHIP, "dictatorship"},
    {LeaderImgID::GOVT_STYLE, "govt_style"},
    {LeaderImgID::LAND_SIZE, "land_size"},
    {LeaderImgID::EXPAND_LAND_SIZE, "expand_land_size"},
    {LeaderImgID::TRADE_GOODS, "trade_goods"},
    {LeaderImgID::COUNTRY_HAPPINESS, "country_happiness"},
    {LeaderImgID::GRAD_BUSINESS, "grad_bsns"},
    {LeaderImgID::GRAD_SCIENCE, "grad_sci"},
    {LeaderImgID::GRAD_ARTS, "grad_art"},
    {LeaderImgID::GRAD_ENG, "grad_eng"},
    {LeaderImgID::TREASURY, "treasury"},
    {LeaderImgID::LAUREL_WREATH, "laurel_wreath"},
    {LeaderImgID::MULTIPLE_SALUTE, "multiple_salute"},
    {LeaderImgID::GOODS_SOLD_ACHIEVEMENT, "goods_sold_achievement"},
    {LeaderImgID::WEASTER_ISLAND, "easter_island"},
    {LeaderImgID::TAJIMA_HALL, "tajma"},
    {LeaderImgID::COLOSSUS, "colossus"},
    {LeaderImgID::WORLD_FAIR, "worlds_fair"},
    {LeaderImgID::MONOLITH, "monolith"},
    {LeaderImgID::STONE_HEDGE, "stone_hedge"},
    {LeaderImgID::RIFLE_TOWER, "rifle_tower"},
    {LeaderImgID::OCTAGON, "pentagon"},
    {LeaderImgID::CONSTRUCTION, "construction"},
    {LeaderImgID::PYRAMIDS, "pyramids"},
    {LeaderImgID::ROMAN_HELMET, "roman_helmet"},
    {LeaderImgID::BABY_STIMULUS, "baby_cheque_stimulus"},
    {LeaderImgID::POPULATION, "population"},
    {LeaderImgID::NUCLEAR_WEAPON, "nuke"},
    {LeaderImgID::NUCLEAR_EXPLOSION, "war_lose"},
    {LeaderImgID::MANHATTAN_PROJECT, "manhattan_project"},
    {LeaderImgID::BACKSTAB, "backstab"},
    {LeaderImgID::NAITON_CONQUERED, "nation_conquered"},
    {LeaderImgID::SURRENDER, "surrender"},
});

// A number cast to LeaderImgID must lie from 0 to 49, or the lookup throws instead of giving an
// empty key.
inline std::string GetPath(LeaderImgID icon) { return icons[icon]; }

}  // namespace LeaderImgHelper
