// The fixed tables of social life.
#include "life/people/SocialUtils.h"

namespace SocialUtils {

// The texts between percent signs are placeholders to be filled in, not words to show as they are.
// Only DARTS gives a fourth value; the other rows leave that field at its default. CLUB takes its
// rate from a shared constant, so a change to that constant changes this row too.
const OrderedMap<FriendEncounterType, FriendEncounterData> friendEncounterStaticDict = {
    {FriendEncounterType::CLUB, {"%club_friend_encounter%", {18, 40}, FRIEND_ENCOUNTER_RATE_CLUB}},
    {FriendEncounterType::DARTS, {"%friend_encounter_darts%", {18, 40}, 30, "%friend_encounter_youth_center%"}},
    {FriendEncounterType::RUN, {"%friend_encounter_run%", {18, 60}, 30}},
    {FriendEncounterType::EAT, {"%friend_encounter_eat%", {18, 40}, 50}},
};

// The energy that it costs, and the least and the most that it adds to the maximum.
const OrderedMap<SocialAction, SocialActionStaticData> socialActionsDict = {
    {SocialAction::SPEND_TIME, {5, 1, 3}},   {SocialAction::GIFT, {10, 3, 8}},
    {SocialAction::ARGUE, {5, 1, 4}},        {SocialAction::FIGHT, {5, 1, 4}},
    {SocialAction::CONFESS, {30, 2, 5}},     {SocialAction::PROPOSE, {50, 2, 5}},
    {SocialAction::WEDDING, {50, 5, 10}},    {SocialAction::CUT_TIES, {}},
    {SocialAction::CLUBBING, {10, 3, 10}},   {SocialAction::VISIT_GRAVE, {}},
    {SocialAction::SEX, {10, 0, 0}},         {SocialAction::RENAME_CHILD, {}},
    {SocialAction::MUSIC_GROUP_INVITE, {}},  {SocialAction::MUSIC_GROUP_KICK, {}},
    {SocialAction::VIEW_MUSICAL_SKILLS, {}},
};

// A child keeps its place in these two lists as dietChoice and eduChoice.
const std::vector<Diet> dietList = {
    {.name = "Healthy", .health = 10, .cost = 5000, .weightMultiplier = 1.1, .heightMultiplier = 1.1},
    {.name = "Balanced", .health = 5, .cost = 3000},
    {.name = "Unhealthy", .health = -10, .cost = 1000, .weightMultiplier = 1.5, .heightMultiplier = 0.9},
};

// Because children hold a position and not a name, inserting or reordering rows would move
// existing children to another plan: position 1 is Public now. The cost is added to that of the
// diet for the yearly upkeep, so Healthy at 5000 with Private at 10000 makes 15000.
const std::vector<EducationPlan> eduPlanList = {
    {.name = "Private", .intelligence = 10, .cost = 10000},
    {.name = "Public", .intelligence = 5, .cost = 5000},
    {.name = "Homeschool", .intelligence = 2, .cost = 2000},
};

// The second text is the first in lower case, with underscores for spaces, as in "Soul Editor
// Ghost" and "soul_editor_ghost".
const std::vector<Ghost> staticGhostList = {
    {"Poltergeist", "poltergeist"}, {"Spirit", "spirit"},     {"Demon", "demon"},
    {"Banshee", "banshee"},         {"Revenant", "revenant"}, {"Wraith", "wraith"},
    {"Phantom", "phantom"},         {"Raiju", "raiju"},       {"Soul Editor Ghost", "soul_editor_ghost"},
};

}  // namespace SocialUtils
