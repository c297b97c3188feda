/*
 * Holds the static tables of activities, gyms and workouts, and answers questions about the
 * player's subscriptions from them. The player's data stores only a tier, a workout type and
 * flags; GetGym and GetWorkout turn these into table records, or null without a membership. The
 * fee and icon functions build on those two, so they need no membership check from their callers.
 * The flags decide: a stored membership or amount counts for nothing while its flag is off.
 */
#include "life/activities/hobbies/HobbyUtils.h"

#include "core/GameData.h"
#include "life/activities/school/EduUtils.h"
#include "life/character/BaseStatUtils.h"
#include "life/character/body/BodyDataUtils.h"
#include "life/character/traits/TraitUtils.h"
#include "progression/achievements/AchievementUtils.h"
#include "ui/images/GeneralImgHelper.h"
#include "ui/images/PlayerImgHelper.h"
#include "util/ZtUtils/RichText.h"

using enum BodyPartType;
using HobbyImgHelper::GetPath;
using SocialUtils::FriendEncounterType;

namespace {

// Uses the tier both as the key and inside the record, so the two can't disagree.
std::pair<CostTier, GymStaticData> Gym(CostTier tier, const char* name, HobbyIcon icon, double cost, double multi,
                                       int fameLevelReq) {
    return {tier, {tier, name, GetPath(icon), cost, multi, fameLevelReq}};
}

// Takes the key from the record itself, so the type is written only once in the table.
std::pair<GymWorkoutType, GymWorkoutStaticData> Workout(GymWorkoutStaticData workout) {
    return {workout.workoutType, workout};
}

// A member of an older save has no record.
PlayerGymData MembershipOf(const GameData& life) { return life.gymData ? *life.gymData : PlayerGymData(); }

// Generic, so that it takes the fixed arrays of stats whatever their length. The icons keep the
// order of the array.
HobbyUtils::Icons IconsOf(const auto& stats) {
    HobbyUtils::Icons icons;
    for (const Stat stat : stats) icons.push_back(BaseStatUtils::GetBaseStatStaticData(stat).imgName);
    return icons;
}

}  // namespace

std::string GymStaticData::GetDisplayName() const { return ZtUtils::Bold(name); }

namespace HobbyUtils {

// Fields left out keep the defaults of HobbyData: a run names no price and so is free, a meal has
// no trait, and a video game has no encounter. Parts name no damage, which leaves them at 1 to 5.
// HobbyPanel makes one button for each entry, so a new entry shows up there by itself.
const OrderedMap<HobbyType, HobbyData> hobbyActivitiesStaticDict = {
    {HobbyType::EAT,
     {.actionText = "Eat a Meal",
      .descText = "Grab something to eat. May increase weight.",
      .pastTenseText = "ate a meal at",
      .selectionText = "Choose Meal Type. Price just adds weight.",
      .achievement = AchievementUtils::MEAL_TIMES,
      .encounter = FriendEncounterType::EAT,
      .baseCost = 30,
      .icon = HobbyIcon::ACTIVITY_EAT,
      .partsToDmg = {{BODY}},
      .weightChange = 0.2}},
    {HobbyType::DARTS,
     {.actionText = "Throw Darts",
      .descText = "Practice your aim by playing darts. Improves Accuracy",
      .pastTenseText = "threw some darts",
      .selectionText = "How long will you play for?",
      .achievement = AchievementUtils::DARTS_TIMES,
      .encounter = FriendEncounterType::DARTS,
      .baseCost = 10,
      .icon = HobbyIcon::ACTIVITY_DARTS,
      .partsToDmg = {{ARMS}},
      .trait = Trait::ACCURACY,
      .traitChangeRange = {25, 200}}},
    {HobbyType::VIDEO_GAME,
     {.actionText = "Play Video Game",
      .descText = "Boot up a game. Improves Reaction",
      .pastTenseText = "played some",
      .selectionText = "How long will you play for?",
      .achievement = AchievementUtils::VIDEO_GAME_TIMES,
      .baseCost = 5,
      .icon = HobbyIcon::ACTIVITY_VIDEO_GAME,
      .partsToDmg = {{HEAD}},
      .trait = Trait::REACTION,
      .traitChangeRange = {25, 200}}},
    {HobbyType::RUN,
     {.actionText = "Go for a Run",
      .descText = "Jog around the neighborhood. Improves Endurance, and takes off weight",
      .pastTenseText = "went for a run",
      .selectionText = "How long will you run?",
      .achievement = AchievementUtils::RUN_TIMES,
      .encounter = FriendEncounterType::RUN,
      .icon = HobbyIcon::ACTIVITY_RUN,
      .partsToDmg = {{LEGS}, {FEET}},
      .trait = Trait::ENDURANCE,
      .weightChange = -10,
      .traitChangeRange = {10, 209}}},
};

// clang-format off
const OrderedMap<CostTier, GymStaticData> gymStaticDict = {
    //  Tier                   Name              Icon                        A year     Effect  Fame
    Gym(CostTier::BUDGET,      "Park Gym",       HobbyIcon::GYM_BUDGET,      50,        0.5,    0),
    Gym(CostTier::STANDARD,    "Brindle Gym",    HobbyIcon::GYM_STANDARD,    500,       1,      5),
    Gym(CostTier::PREMIUM,     "Muscle UP!",     HobbyIcon::GYM_PREMIUM,     2'500,     1.2,    10),
    Gym(CostTier::EXTRAVAGANT, "Silvermane Gym", HobbyIcon::GYM_EXTRAVAGANT, 10'000,    1.5,    15),
    Gym(CostTier::PRESTIGIOUS, "God's Fitness",  HobbyIcon::GYM_PRESTIGIOUS, 1'000'000, 2,      20),
};

// The fields go by position: type, name, description, icon, traits, strained parts, weight change.
// The weight ranges are negative with the larger loss first, since the lower bound leads: {-10,
// -5} takes off 5 to 10.
const OrderedMap<GymWorkoutType, GymWorkoutStaticData> gymWorkoutStaticDict = {
    Workout({GymWorkoutType::STRENGTH, "Strength Training",
             "Builds muscle strength and endurance through exercises like weightlifting.",
             GetPath(HobbyIcon::STRENGTH), {Trait::STRENGTH}, {ARMS, BODY, LEGS}, {-10, -5}}),
    Workout({GymWorkoutType::YOGA, "Yoga",
             "Enhances flexibility, balance, and relaxation through postures and breathing",
             GetPath(HobbyIcon::YOGA), {Trait::CONCENTRATION, Trait::DISCIPLINE}, {HEAD, BODY}, {-2, -1}}),
    Workout({GymWorkoutType::CARDIO, "High Intensity Cardio",
             "Boosts cardiovascular fitness with intense activities",
             GetPath(HobbyIcon::CARDIO), {Trait::ENDURANCE}, {BODY, FEET, LEGS}, {-15, -10}}),
    Workout({GymWorkoutType::AGILITY, "Agility Drill Circuit",
             "Improves agility and speed with dynamic drills and exercises",
             GetPath(HobbyIcon::AGILITY), {Trait::AGILITY, Trait::DEXTERITY}, {FEET, LEGS}, {-8, -3}}),
};
// clang-format on

const GymStaticData* GetGym(const GameData& life) {
    // The pointer leads into the static table and not into the temporary membership, so it stays
    // valid after the return. A member without a record gets the defaults of PlayerGymData, which
    // is the STANDARD tier: Brindle Gym at 500 a year.
    return life.joinedGym ? &gymStaticDict.at(MembershipOf(life).gymTier) : nullptr;
}

const GymWorkoutStaticData* GetWorkout(const GameData& life) {
    // Follows the same rule as GetGym; a member without a record is taken to do Strength Training.
    return life.joinedGym ? &gymWorkoutStaticDict.at(MembershipOf(life).workoutType) : nullptr;
}

// The flag has to be tested first, since GetGym gives null to a player without a membership.
double GetGymFee(const GameData& life) { return life.joinedGym ? GetGym(life)->cost : 0; }

double GetYearlyDonation(const GameData& life) { return life.givingCharity ? life.charityAmount : 0; }

// A gym at 500, a donation of 200 and classes at 100 make 800. The dialog for a donation opens
// only while none is running, so there the sum holds just the gym and the classes.
double GetSubscriptionCosts(const GameData& life) {
    return GetGymFee(life) + GetYearlyDonation(life) + EduUtils::GetYearlyClassCosts(life);
}

Icons GetGymGainIcons(const GameData& life) {
    Icons icons = IconsOf(gymStatChanges);
    const auto* workout = GetWorkout(life);
    // Without a workout there are no traits to name yet, so one general skills icon stands in for
    // them.
    const Icons traits = workout ? TraitUtils::GetTraitIcons(workout->affectedTraits)
                                 : Icons{GeneralImgHelper::GetPath(GeneralIcon::SKILLS_ICON)};
    icons.insert(icons.end(), traits.begin(), traits.end());
    return icons;
}

Icons GetGymCostIcons(const GameData& life) {
    const auto* workout = GetWorkout(life);
    return workout ? BodyDataUtils::GetBodyPartIcons(workout->affectedBodyParts) : Icons();
}

Icons GetCharityGainIcons() { return IconsOf(charityStatChanges); }

// The sign of the weight change picks the strip: a meal at 0.2 shows weight as a gain, a run at
// -10 shows it among the costs, and 0 shows it in neither.
Icons GetActivityGainIcons(const HobbyData& hobby) {
    Icons icons;
    if (hobby.trait) icons.push_back(TraitUtils::StaticData(*hobby.trait).icon);
    if (hobby.weightChange > 0) icons.push_back(PlayerImgHelper::GetPath(PlayerIcon::WEIGHT));
    return icons;
}

Icons GetActivityCostIcons(const HobbyData& hobby) {
    Icons icons;
    if (hobby.weightChange < 0) icons.push_back(PlayerImgHelper::GetPath(PlayerIcon::WEIGHT));
    // Only the part is shown, not its damage range. A run therefore lists weight, legs and feet,
    // and no money sign because it is free.
    for (const BodyPartDmgData& strain : hobby.partsToDmg)
        icons.push_back(BodyDataUtils::bodyPartStaticDataDict.at(strain.part).icon);
    if (hobby.baseCost != 0) icons.push_back(GeneralImgHelper::GetPath(GeneralIcon::MONEY_SIGN));
    return icons;
}

}  // namespace HobbyUtils
