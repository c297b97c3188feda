// A star of one of the special careers.
#pragma once
#include "life/people/Person.h"

struct FamousPerson : Person {
    // With fame: its members.
    DERIVED_FIELDS(Person)
};
