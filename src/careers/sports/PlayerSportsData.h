// The player's life in sport.
#pragma once
#include "util/Fields.h"

struct PlayerSportsData {
    // With sports: its members.
    FIELDS()
};
