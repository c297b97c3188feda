/*
 * Supplies the fixed facts about sports, skills, positions and statistics, and the small rules
 * that depend on the kind of sport. The tables that take colours from the theme are built at their
 * first lookup and then stay as they are, so references into them hold for the rest of the
 * program. Sports are found by index, skills and positions by key, and a value without a row makes
 * the lookup throw. Several questions about team sports go through IsBasketball, which throws for
 * the other sports.
 */
#include "careers/sports/tables/SportTables.h"

#include "life/character/body/BodyData.h"
#include "life/character/traits/Trait.h"
#include "meta/lifepoints/LPItemType.h"
#include "progression/Tier2Type.h"
#include "ui/Theme.h"
#include "util/ZtUtils/RichText.h"
#include "util/ZtUtils/Tables.h"

#include <fmt/format.h>

#include <map>

namespace {

using enum SportSkillType;
using enum SportStatType;

// Sorts rows into a map under the member that key points to, such as
// &SportSkillStaticData::skillType. The rows may stand in any order. Of two with the same key the
// first is kept, as emplace doesn't overwrite, and no error tells of the second.
template <class Row, class Key> std::map<Key, Row> ByKey(Key Row::* key, std::vector<Row> rows) {
    std::map<Key, Row> table;
    for (const Row& row : rows) table.emplace(row.*key, row);
    return table;
}

// clang-format off
std::vector<SportStaticData> MakeSports() {
    // These rows have no key: GetStaticData takes the enumerator as an index, so they have to
    // stand in the order of SportType. A sport's statistics are shown in the order given here.
    // MMA, tennis and golf list none, which leaves their sheets empty.
    return {
        {SportType::BASKETBALL, "Basketball", "Team ball game with hoops", "sport_basketball",
         Colors().basketballPrimary, Colors().basketballSecondary,
         {BBALL_SHOOTING, BBALL_DRIBBLING, BBALL_BALL_HANDLING, BBALL_JUMPING, BBALL_REBOUNDING, BBALL_PASSING,
          BBALL_DEFENDING},
         {POINTS, SHOTS_MADE, SHOTS, SHOT_PERCENTAGE, THREE_POINTERS, THREE_POINTERS_MADE, THREE_POINTERS_PERCENTAGE,
          REBOUNDS, STEALS, BLOCKS, TURNOVERS, FOULS}},
        {SportType::SOCCER, "Soccer/Football", "No one can agree on what it's called", "sport_soccer",
         Colors().soccerPrimary, Colors().soccerSecondary,
         {SOCCER_SHOOTING, SOCCER_DRIBBLING, SOCCER_BALL_HANDLING, SOCCER_TACKLING, SOCCER_PASSING, SOCCER_HEADING,
          SOCCER_DEFENDING},
         {POINTS, ASSISTS, SHOTS, TOUCHES, STEALS, BLOCKS, FOULS}},
        {SportType::MMA, "MMA", "Mixed Martial Arts", "sport_mma", Colors().mmaPrimary, Colors().mmaSecondary,
         {BOXING, MUAY_THAI, TAEKWONDO, BJJ, JUDO, WRESTLING}},
        {SportType::TENNIS, "Tennis", "Racket and net game", "sport_tennis",
         Colors().tennisPrimary, Colors().tennisSecondary,
         {SERVE, FOREHAND, BACKHAND, SMASH, DROP, SPINS, FOOTWORK}},
        {SportType::GOLF, "Golf", "Hit ball into holes", "sport_golf", Colors().golfPrimary, Colors().golfSecondary,
         {DRIVE, PUTTING, SHORT_GAME, APPROACH, POWER}},
    };
}

// A skill named in a sport's row needs a row here, or looking it up throws. Names aren't unique:
// Dribbling, Passing, Shooting, Defending and Ball Control each stand for one skill in basketball
// and another in soccer, so tell skills apart by their type.
std::vector<SportSkillStaticData> MakeSkills() {
    using enum Trait;
    using enum BodyPartType;
    // The name on display can differ from the enumerator: BOXING is shown as Punching, POWER as
    // Shaping. The tennis and golf skills all have the same two traits and differ in body parts at
    // most.
    return {
        {BBALL_DRIBBLING,      "Dribbling",    {AGILITY, ENDURANCE, REACTION},      {ARMS, LEGS}},
        {BBALL_DEFENDING,      "Defending",    {STRENGTH, ENDURANCE},               {BODY, ARMS}},
        {BBALL_PASSING,        "Passing",      {AGILITY, LEADERSHIP},               {ARMS, FEET}},
        {BBALL_SHOOTING,       "Shooting",     {DISCIPLINE, ACCURACY},              {ARMS, LEGS}},
        {BBALL_BALL_HANDLING,  "Ball Control", {DEXTERITY, CONCENTRATION},          {ARMS}},
        {BBALL_REBOUNDING,     "Rebounding",   {REACTION, DEXTERITY},               {BODY, LEGS}},
        {BBALL_JUMPING,        "Jumping",      {STRENGTH, AGILITY},                 {LEGS, FEET}},
        {SOCCER_DRIBBLING,     "Dribbling",    {AGILITY, ENDURANCE, REACTION},      {LEGS, FEET}},
        {SOCCER_PASSING,       "Passing",      {AGILITY, LEADERSHIP},               {LEGS, FEET}},
        {SOCCER_SHOOTING,      "Shooting",     {DISCIPLINE, ACCURACY},              {LEGS, FEET}},
        {SOCCER_DEFENDING,     "Defending",    {REACTION, AGILITY},                 {BODY, LEGS, FEET}},
        {SOCCER_TACKLING,      "Tackling",     {STRENGTH, DEXTERITY},               {BODY, LEGS, FEET}},
        {SOCCER_BALL_HANDLING, "Ball Control", {DEXTERITY, AGILITY, CONCENTRATION}, {LEGS, FEET}},
        {SOCCER_HEADING,       "Heading",      {ACCURACY, DEXTERITY},               {HEAD}},
        {BOXING,               "Punching",     {STRENGTH, ACCURACY},                {ARMS}},
        {MUAY_THAI,            "Kicking",      {DEXTERITY, ACCURACY},               {LEGS, FEET}},
        {TAEKWONDO,            "Taekwondo",    {DEXTERITY, AGILITY},                {LEGS, FEET}},
        {BJJ,                  "Grappling",    {STRENGTH, ENDURANCE},               {HEAD, ARMS, BODY, LEGS}},
        {JUDO,                 "Take-down",    {STRENGTH, AGILITY},                 {HEAD, BODY, ARMS}},
        {WRESTLING,            "Submission",   {STRENGTH, DEXTERITY},               {ARMS, BODY, LEGS}},
        {SERVE,                "Serve",        {AGILITY, REACTION},                 {ARMS}},
        {FOREHAND,             "Forehand",     {AGILITY, REACTION},                 {ARMS}},
        {BACKHAND,             "Backhand",     {AGILITY, REACTION},                 {ARMS}},
        {SMASH,                "Smash",        {AGILITY, REACTION},                 {ARMS, LEGS}},
        {DROP,                 "Drop",         {AGILITY, REACTION},                 {ARMS}},
        {SPINS,                "Spins",        {AGILITY, REACTION},                 {ARMS}},
        {FOOTWORK,             "Footwork",     {AGILITY, REACTION},                 {FEET}},
        {DRIVE,                "Drive",        {AGILITY, REACTION},                 {BODY, ARMS}},
        {PUTTING,              "Putting",      {AGILITY, REACTION},                 {ARMS}},
        {SHORT_GAME,           "Consistency",  {AGILITY, REACTION},                 {ARMS}},
        {APPROACH,             "Bunker",       {AGILITY, REACTION},                 {ARMS}},
        {POWER,                "Shaping",      {AGILITY, REACTION},                 {ARMS}},
    };
}

// NONE has a row of its own, with the name and type of FLEX, so that looking up somebody without a
// position doesn't throw. Neither of the two names any skills.
std::vector<SportPositionStaticData> MakePositions() {
    using enum SportPosition;
    using enum SportPositionType;
    // Lists that several positions share. Changing one changes each position that uses it: two
    // under the basket, four at the back and two on the wing.
    const std::vector underTheBasket = {BBALL_DEFENDING, BBALL_JUMPING, BBALL_REBOUNDING};
    const std::vector atTheBack = {SOCCER_BALL_HANDLING, SOCCER_DEFENDING, SOCCER_TACKLING};
    const std::vector onTheWing = {SOCCER_SHOOTING, SOCCER_BALL_HANDLING, SOCCER_DRIBBLING};
    // Go by the enumerator and not by the name when looking for a row: CENTER_BACK is shown as the
    // left one, CENTER_BACK_2 as the right one, and SWEEPER as Defensive Midfielder.
    return {
        {NONE,           BALANCED,  "Flex",           "FL"},
        {FLEX,           BALANCED,  "Flex",           "FL"},
        {SMALL_FORWARD,  BALANCED,  "Small Forward",  "SF", {BBALL_SHOOTING, BBALL_DEFENDING, BBALL_REBOUNDING}},
        {POWER_FORWARD,  DEFENSIVE, "Power Forward",  "PF", underTheBasket},
        {CENTER,         DEFENSIVE, "Center",         "C",  underTheBasket},
        {SHOOTING_GUARD, OFFENSIVE, "Shooting Guard", "SG", {BBALL_SHOOTING, BBALL_PASSING, BBALL_REBOUNDING}},
        {POINT_GUARD,    OFFENSIVE, "Point Guard",    "PG", {BBALL_PASSING, BBALL_DRIBBLING, BBALL_BALL_HANDLING}},
        {GOALKEEPER,     DEFENSIVE, "Goalkeeper",     "GK", {SOCCER_PASSING, SOCCER_BALL_HANDLING, SOCCER_DEFENDING}},
        {RIGHT_BACK,     DEFENSIVE, "Right Back",     "RB", atTheBack},
        {LEFT_BACK,      DEFENSIVE, "Left Back",      "LB", atTheBack},
        {CENTER_BACK,    DEFENSIVE, "Left Center Back",  "LCB", atTheBack},
        {CENTER_BACK_2,  DEFENSIVE, "Right Center Back", "RCB", atTheBack},
        {RIGHT_WINGER,   OFFENSIVE, "Right Winger",   "RW", onTheWing},
        {LEFT_WINGER,    OFFENSIVE, "Left Winger",    "LW", onTheWing},
        {STRIKER,        OFFENSIVE, "Striker",        "ST", {SOCCER_SHOOTING, SOCCER_BALL_HANDLING, SOCCER_HEADING}},
        {SWEEPER,              BALANCED,  "Defensive Midfielder", "CDM",
         {SOCCER_DRIBBLING, SOCCER_PASSING, SOCCER_TACKLING}},
        {CENTER_MIDFIELDER,    BALANCED,  "Central Midfielder",   "CM",
         {SOCCER_DRIBBLING, SOCCER_PASSING, SOCCER_BALL_HANDLING}},
        {ATTACKING_MIDFIELDER, OFFENSIVE, "Attacking Midfielder", "CAM",
         {SOCCER_SHOOTING, SOCCER_PASSING, SOCCER_BALL_HANDLING}},
    };
}

struct StatNames {
    const char* usual;
    // Takes the usual name if a row gives just one, as WINS does. This relies on usual being
    // declared, and so set, before it.
    const char* inSoccer = usual;
};
// Made at the start of the program and not at a first lookup. That works because it holds nothing
// but literals and enumerators, and needs no theme or other table.
const std::map<SportStatType, StatNames> STAT_NAMES = {
    {POINTS,                    {"Points (PTS)", "Goals (G)"}},
    {SHOTS,                     {"Goals Attempted (FGA)", "Shots on Target"}},
    {SHOTS_MADE,                {"Goals Made (FGM)", ""}},
    {SHOT_PERCENTAGE,           {"Goals % (FG%)", "Shot Accuracy %"}},
    {ASSISTS,                   {"Assists (AST)", "Assists (A)"}},
    {STEALS,                    {"Steals (STL)", "Interceptions"}},
    {BLOCKS,                    {"Blocks (BLK)", "Clearances"}},
    {WINS,                      {"Wins (W)"}},
    {LOSSES,                    {"Losses (L)"}},
    {FOULS,                     {"Personal Fouls (PF)", "Yellow Cards (YC)"}},
    {THREE_POINTERS,            {"3-Pointers Attempted (3PA)"}},
    {THREE_POINTERS_MADE,       {"3-Pointers Made (3PM)"}},
    {THREE_POINTERS_PERCENTAGE, {"3-Pointers % (3P%)"}},
    {REBOUNDS,                  {"Rebounds (REB)"}},
    {TURNOVERS,                 {"Turnovers (TO)"}},
    {TOUCHES,                   {"Touches"}},
    {RED_CARD,                  {"Red Cards (RC)"}},
};
// clang-format on

}  // namespace

// The result is marked up as bold; name itself is the plain text.
std::string SportSkillStaticData::GetDisplayName() const { return ZtUtils::BoldText(name); }
std::string SportPositionStaticData::GetFullName() const { return fmt::format("{} ({})", name, shortenedName); }

namespace SportsUtils {

const std::vector<SportStaticData>& GetSportsDataList() {
    // The language makes a static in a function once, at the first call, even if several threads
    // arrive together.
    static const auto sportsDataList = MakeSports();
    return sportsDataList;
}

// at() checks the index, so a value past the last row throws instead of reading beyond the list.
const SportStaticData& GetStaticData(SportType sport) { return GetSportsDataList().at(size_t(sport)); }

// Both sports are prepared at the first call, whichever one is asked for. A sport without teams
// gets no data: IsBasketball throws.
const TeamSportStaticData& GetTeamSportData(SportType sport) {
    using enum SportPosition;
    // clang-format off
    static const TeamSportStaticData basketball = {
        GetStaticData(SportType::BASKETBALL), {POINT_GUARD, SHOOTING_GUARD, CENTER, POWER_FORWARD, SMALL_FORWARD},
        15, 5, "Quarter", 12, 4};
    // In both sports the second number equals the count of positions listed before it, 5 in
    // basketball and 11 here, so change the two together.
    static const TeamSportStaticData soccer = {
        GetStaticData(SportType::SOCCER),
        {GOALKEEPER, RIGHT_BACK, LEFT_BACK, CENTER_BACK, CENTER_BACK_2, SWEEPER, CENTER_MIDFIELDER,
         ATTACKING_MIDFIELDER, RIGHT_WINGER, LEFT_WINGER, STRIKER},
        23, 11, "Half", 45, 2};
    // clang-format on
    return IsBasketball(sport) ? basketball : soccer;
}

const SportSkillStaticData& GetStaticData(SportSkillType skill) {
    static const auto sportSkillStaticDataDict = ByKey(&SportSkillStaticData::skillType, MakeSkills());
    return sportSkillStaticDataDict.at(skill);
}

const SportPositionStaticData& GetStaticData(SportPosition position) {
    static const auto sportPositionStaticDataDict = ByKey(&SportPositionStaticData::position, MakePositions());
    return sportPositionStaticDataDict.at(position);
}

const SportTeamTypeData& GetStaticData(SportPositionType type) {
    using enum SportPositionType;
    // Colors() is asked at the first call and not again. A new position type needs a row here, or
    // its colour can't be looked up.
    static const std::map<SportPositionType, SportTeamTypeData> sportPositionTypeStaticDataDict = {
        {OFFENSIVE, {"Offensive", "team_offensive", Colors().offensivePrimary, Colors().offensiveSecondary}},
        {DEFENSIVE, {"Defensive", "team_defensive", Colors().defensivePrimary, Colors().defensiveSecondary}},
        {BALANCED, {"Balanced", "team_balanced", Colors().balancedPrimary, Colors().balancedSecondary}},
    };
    return sportPositionTypeStaticDataDict.at(type);
}

// A third team sport takes more than a change here: IsBasketball knows two answers, and its
// callers treat a no as soccer.
bool IsTeamSport(SportType sport) { return sport == SportType::BASKETBALL || sport == SportType::SOCCER; }

// The check makes sure that false means soccer and nothing else. Without it, golf would be given
// soccer's positions and jersey.
bool IsBasketball(SportType teamSport) {
    if (!IsTeamSport(teamSport))
        throw std::invalid_argument(fmt::format("{} is not a team sport!", ZtUtils::EnumName(teamSport)));
    return teamSport == SportType::BASKETBALL;
}

// The check comes first so that tennis gets NONE, where IsBasketball alone would throw.
Tier2Type GetTier2Type(SportType sport) {
    if (!IsTeamSport(sport)) return Tier2Type::NONE;
    return IsBasketball(sport) ? Tier2Type::BASKETBALL : Tier2Type::SOCCER;
}

// Compares directly and doesn't throw: whatever isn't basketball gets the soccer item, a sport
// without teams included.
LPItemType GetSportRelevantIntelLpItem(SportType sport) {
    return sport == SportType::BASKETBALL ? LPItemType::BASKETBALL_LEAGUE_INTEL : LPItemType::SOCCER_LEAGUE_INTEL;
}

// The first part has to be made a std::string, for both parts are literals and two pointers can't
// be added. Basketball with isAvatar gives "jersey_bball_avatar"; a sport without teams throws.
std::string GetSportJerseyIconName(SportType sport, bool isAvatar) {
    return std::string(IsBasketball(sport) ? "jersey_bball" : "jersey_soccer") + (isAvatar ? "_avatar" : "");
}

std::string GetSportStatName(SportType sport, SportStatType stat) {
    // The shot percentage has its usual name in basketball alone, so even MMA would get the soccer
    // one. The other statistics take the soccer name in soccer alone: POINTS is "Goals (G)" there
    // and "Points (PTS)" in tennis.
    const bool asInSoccer = stat == SHOT_PERCENTAGE ? sport != SportType::BASKETBALL : sport == SportType::SOCCER;
    return asInSoccer ? STAT_NAMES.at(stat).inSoccer : STAT_NAMES.at(stat).usual;
}

// AddToStat drops direct changes to these and recalculates them from the pairs in RATES. A new
// percentage has to be entered in both places: here alone it would stay at 0, and there alone it
// could be added to like a count.
bool IsStatPercentage(SportStatType stat) { return stat == SHOT_PERCENTAGE || stat == THREE_POINTERS_PERCENTAGE; }

std::string GetMatchActionName(SportMatchAction action, SportType sport) {
    // The names carry no key, so they have to follow the order of SportMatchAction.
    constexpr const char* NAMES[] = {"Dribble",       "Pass",  "Steal",       "Block",     "Block (Left)",
                                     "Block (Right)", "Shoot", "Unique Shot", "Do Nothing"};
    // Has to come before the table, which knows this action by its general name, Unique Shot.
    if (action == SportMatchAction::SHOOT_UNIQUE && sport == SportType::BASKETBALL) return "Three-Pointer";
    return ZtUtils::RowOf(NAMES, action);
}

Color GetPositionTypeColor(SportPositionType type) { return GetStaticData(type).color; }
// Goes from the position to its type and from there to the colour, so positions of one type look
// alike: STRIKER and POINT_GUARD are both OFFENSIVE.
Color GetSportPositionColor(SportPosition position) {
    return GetPositionTypeColor(GetStaticData(position).positionType);
}

// Anything but OFFENSE gets the defensive colour. The theme is asked at each call here, not once
// for a table.
Color GetMatchActionTypeColor(SportMatchActionType type) {
    return type == SportMatchActionType::OFFENSE ? Colors().offensivePrimary : Colors().defensivePrimary;
}

}  // namespace SportsUtils
