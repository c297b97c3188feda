// A goal of the account, and how far it has come.
#pragma once
#include "util/Fields.h"

struct Achievement {
    // With achievements: its members.
    FIELDS()
};
