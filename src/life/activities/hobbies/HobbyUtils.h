// The tables and rules of the Hobby tab: everyday activities, gyms with their workouts, and giving to charity.
#pragma once
#include "core/stats/Stat.h"
#include "life/activities/hobbies/PlayerGymData.h"
#include "life/character/body/BodyData.h"
#include "life/character/traits/Trait.h"
#include "life/people/SocialUtils.h"
#include "ui/images/HobbyImgHelper.h"
#include "util/Ranges.h"

#include <optional>

struct GameData;

enum class HobbyType { EAT, DARTS, VIDEO_GAME, RUN };

struct BodyPartDmgData {
    BodyPartType part;
    IntRange dmg = {1, 5};
};

// An activity. Strain, weight and experience are those of its middle option, and the price is that of its cheapest.
struct HobbyData {
    std::string actionText, descText, pastTenseText, selectionText;
    const char* achievement;
    std::optional<SocialUtils::FriendEncounterType> encounter;  // Who may be met there.
    double baseCost = 0;
    HobbyIcon icon;
    std::vector<BodyPartDmgData> partsToDmg;
    std::optional<Trait> trait;
    double weightChange = 0;
    IntRange traitChangeRange = {};
};

struct GymStaticData {
    std::string GetDisplayName() const;

    CostTier tier;
    std::string name, icon;
    double cost = 0;   // A year.
    double multi = 1;  // Its effectiveness: it scales the experience that a year of workouts gives.
    int fameLevelReq = 0;
};

struct GymWorkoutStaticData {
    GymWorkoutType workoutType;
    std::string name, desc, icon;
    std::vector<Trait> affectedTraits;
    std::vector<BodyPartType> affectedBodyParts;
    IntRange weightChangeRange;
};

namespace HobbyUtils {

using Icons = std::vector<std::string>;

inline constexpr int MIN_AGE_HOBBY = 6;
// The gym and charity.
inline constexpr int MIN_AGE_SUBSCRIPTIONS = 14;

inline constexpr std::array gymStatChanges = {Stat::health, Stat::appearance};
inline constexpr std::array charityStatChanges = {Stat::karma, Stat::happiness};

extern const OrderedMap<HobbyType, HobbyData> hobbyActivitiesStaticDict;
extern const OrderedMap<CostTier, GymStaticData> gymStaticDict;
extern const OrderedMap<GymWorkoutType, GymWorkoutStaticData> gymWorkoutStaticDict;

// The player's own, or null without a membership.
const GymStaticData* GetGym(const GameData& life);
const GymWorkoutStaticData* GetWorkout(const GameData& life);

// What they cost a year: 0 for somebody who isn't a member, or doesn't give.
double GetGymFee(const GameData& life);
double GetYearlyDonation(const GameData& life);
// Both, and the extra classes: all that the player has joined.
double GetSubscriptionCosts(const GameData& life);

// For the strips of gains and costs.
Icons GetGymGainIcons(const GameData& life);
Icons GetGymCostIcons(const GameData& life);
Icons GetCharityGainIcons();
Icons GetActivityGainIcons(const HobbyData& hobby);
Icons GetActivityCostIcons(const HobbyData& hobby);

}  // namespace HobbyUtils
