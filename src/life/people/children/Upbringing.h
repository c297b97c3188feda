// What the player chooses for a child. The choices on offer are in SocialUtils; their costs are yearly.
#pragma once
#include "util/Fields.h"

#include <string>

struct Diet {
    std::string name;
    int health = 0, closeness = 0;
    double cost = 0, weightMultiplier = 1, heightMultiplier = 1;
    FIELDS(name, health, closeness, cost, weightMultiplier, heightMultiplier)
};

struct EducationPlan {
    std::string name;
    int intelligence = 0, closeness = 0;
    double cost = 0;
    FIELDS(name, intelligence, closeness, cost)
};
