// The base of what a special career saves, so that a famous person can hold the record of any of them.
#pragma once
#include "util/Fields.h"

struct T2Data {
    virtual ~T2Data() = default;

    FIELDS()
};
