// Some looks take longer to make than a tap may wait. They are made while the player still reads the title.
#pragma once
#include "util/Task.h"

namespace engine {
class Window;
}

Task<> MakeLooksAhead(engine::Window& window);
