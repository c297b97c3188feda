// The player's gym membership. It counts only while GameData::joinedGym is set.
#pragma once
#include "life/activities/CostTier.h"
#include "util/Fields.h"

enum class GymWorkoutType { STRENGTH, YOGA, CARDIO, AGILITY };

struct PlayerGymData {
    CostTier gymTier = CostTier::STANDARD;
    GymWorkoutType workoutType = GymWorkoutType::STRENGTH;
    FIELDS(gymTier, workoutType)
};
