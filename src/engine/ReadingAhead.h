// A look is read when it is first shown, which can take longer than showing it. Both of these need an open window.
#pragma once

namespace engine {

// Begins to read all looks in the background.
void ReadLooksAhead();
// For tests and tools.
void WaitForLooks();

}  // namespace engine
