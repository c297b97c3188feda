// Qt's one application object, made by whatever needs it first.
#pragma once

namespace engine {

// The first call decides whether there is a display.
void StartApplication(bool isOnDisplay = false);

}  // namespace engine
