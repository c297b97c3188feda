// What haunts a house, and becomes a pet once it is caught. The kinds are in SocialUtils.
#pragma once
#include "util/Fields.h"

#include <string>

struct Ghost {
    std::string name, iconPath;
    FIELDS(name, iconPath)
};
