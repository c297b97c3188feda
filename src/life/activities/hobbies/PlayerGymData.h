// The player's gym membership.
#pragma once
#include "util/Fields.h"

struct PlayerGymData {
    // With activities: its members.
    FIELDS()
};
