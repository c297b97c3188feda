// A hero's hired help. A Partner by its record only: it stands in no list of the player's people, so nothing romantic
// ever reaches one.
#pragma once
#include "careers/hero/PowerType.h"
#include "careers/hero/Rank.h"
#include "life/people/love/Partner.h"

struct Sidekick : Partner {
    static std::shared_ptr<Sidekick> Create(Gender gender, int minAge, int maxAge);

    std::string status = "Standby", heroName;
    int powerLevel = 0;
    Rank rank;
    PowerType powerType = PowerType::PHYSICAL;
    std::string powerName;
    double cost = 0;  // On joining, and again every year.
    bool isActive = false;
    DERIVED_FIELDS(Partner, status, heroName, powerLevel, rank, powerType, powerName, cost, isActive)
};
