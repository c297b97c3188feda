// What each area does when a life begins or is shown, in the order that it is done.
#pragma once
#include "core/LifeSteps.h"

LifeSteps MakeLifeSteps();
