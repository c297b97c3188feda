// A band.
#pragma once
#include "util/Fields.h"

struct MusicGroup {
    // With music: its members.
    FIELDS()
};
