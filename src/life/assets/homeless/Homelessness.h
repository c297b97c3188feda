// Life without a roof, or with too small a one. A prisoner has one, of a kind.
#pragma once

namespace Homes {

// What the player must have seen before a year may pass.
void CheckHomeless();
void CheckNeedsHousing();

// Steps of the year.
void HandleHomeless();
// Children for whom there is still no room are taken away.
void HandleHasNeedsHousing();

}  // namespace Homes
