// The player's profile, followers and posts.
#pragma once
#include "util/Fields.h"

struct SocialMediaData {
    // With fame: its members.
    FIELDS()
};
