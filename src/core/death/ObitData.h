// One line that the obituary will tell, in the second person.
#pragma once
#include "util/Fields.h"

#include <string>

struct ObitData {
    int ageAdded = 0;
    std::string obitString;
    FIELDS(ageAdded, obitString)
};
