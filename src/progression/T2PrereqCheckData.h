// What somebody still lacks to enter a special career.
#pragma once
#include "meta/lifepoints/LPItemType.h"
#include "progression/Tier2Type.h"

#include <map>
#include <set>
#include <string>
#include <vector>

enum class T2PrereqType { ACHIEVEMENTS, LPITEM, AGE, COACH_LEVEL };

// One line of the dialog. Its kind says where a press on it leads.
struct CustomPrereq {
    T2PrereqType prereqType = T2PrereqType::AGE;
    std::string icon, dispString;
};

struct T2PrereqCheckData {
    bool IsMissingPrereqs() const {
        return !missingPrereqs.empty() || !customMissingPrereqStrings.empty() || !customMissingPrereqs.empty();
    }

    Tier2Type tier2Type = Tier2Type::NONE;
    int age = 0;  // The least.
    std::set<T2PrereqType> missingPrereqs;
    std::map<T2PrereqType, std::string> customMissingPrereqStrings;  // In place of the usual words.
    std::vector<CustomPrereq> customMissingPrereqs;
    std::string customPrereqModalString;  // In place of the usual heading.
    LPItemType lpItemType = LPItemType::NONE;
};
