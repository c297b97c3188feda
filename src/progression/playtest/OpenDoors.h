// For tests and the playtest: the account gets a career's achievements and its item, without a word to the player.
#pragma once
#include "progression/Tier2Type.h"

void OpenDoorTo(Tier2Type career);
