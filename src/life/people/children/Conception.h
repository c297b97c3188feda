// Who can have a baby with whom.
#pragma once
#include "core/GameData.h"
#include "life/character/body/BodyData.h"

struct Partner;

// The player's part in it, male or female. For somebody who identifies as neither, the body decides.
inline Gender PlayerBirthRole() {
    const Gender gender = Life().GetGender();
    return gender == Gender::they ? Life().GetBodyData().GetBiologicalGender() : gender;
}

// "Too old", or nothing where the two can have one. Who may be a lover at all is decided elsewhere.
std::string WhyNoBaby(const Partner& lover);
// "$3,000 to $8,000/yr", before school and at school, and below it whether the home is full.
std::string CostOfABaby();
