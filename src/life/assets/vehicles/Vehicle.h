// What can be driven, sailed or flown.
#pragma once
#include "util/Fields.h"

struct Car {
    // With assets: its members.
    FIELDS()
};

struct Boat {
    // With assets: its members.
    FIELDS()
};

struct Aircraft {
    // With assets: its members.
    FIELDS()
};
