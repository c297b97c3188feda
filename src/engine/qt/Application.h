// Qt's one application object, made by whatever needs it first.
#pragma once

namespace engine {

// The first call decides whether there is a display.
void StartApplication(bool isOnDisplay = false);

// All that is due now.
void HandleEvents();

// Out of sight, the looks follow the game's own clock (engine/Loop.h). So no motion depends on how fast the machine is,
// and none takes any real time.
bool FollowsGameClock();

}  // namespace engine
