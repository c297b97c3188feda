// A player who has just started the game, and finds nothing that another benchmark has saved.
#pragma once
#include "player/Player.h"
#include "player/TemporaryHome.h"

struct FreshPlayer : private TemporaryHome, Player {
    FreshPlayer() : Player(1) { Restart(); }
};
