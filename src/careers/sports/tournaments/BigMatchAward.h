// What was won in a big match.
#pragma once
#include "util/Fields.h"

struct BigMatchAward {
    // With sports: its members.
    FIELDS()
};
