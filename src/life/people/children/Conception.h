// Who can have a baby with whom.
#pragma once
#include "core/GameData.h"
#include "life/character/body/BodyData.h"

// The player's part in it, male or female. For somebody who identifies as neither, the body decides.
inline Gender PlayerBirthRole() {
    const Gender gender = Life().GetGender();
    return gender == Gender::they ? Life().GetBodyData().GetBiologicalGender() : gender;
}
