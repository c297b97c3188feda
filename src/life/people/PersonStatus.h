// A lasting trouble of the player's.
#pragma once
#include "util/Fields.h"

enum class PersonStatusType { HOMELESS, HAUNTED };

struct PersonStatus {
    PersonStatusType personStatusType = PersonStatusType::HOMELESS;
    FIELDS(personStatusType)
};
