// Choosing a home, leaving one, and being put out by the parents.
#pragma once
#include "life/assets/houses/House.h"
#include "util/Task.h"

namespace Homes {

// Rent, or move into a house that one owns. Who leaves either list is back at this choice.
Task<> ShowHousingSelectionModal();
// False when it was left without a pick.
Task<bool> ShowOwnedPropertiesForMoveIn();
// False when it has refused, or the player has thought better of it.
Task<bool> MoveIntoOwnedProperty(HousePtr house);
// Asks, and then the player is homeless.
Task<> LeaveHome();

bool IsInThisCountry(const House& house);
// Every move passes here: it refuses a house that is too small for the family, and warns of a haunted one, which it
// calls "Your" or "This".
Task<bool> ConfirmNewHome(HousePtr house, std::string whose);
// " Your family needs 3 bedrooms.", or nothing for somebody alone.
std::string NeededRoomText();

// The years until the parents' patience ends, once they have begun to count. Else 0.
int GetYearsOfNotice();
// Steps of the year.
void CheckForMoveOutOfParentsHouseWarning();
void CheckMoveOutOfParentsHouse();

}  // namespace Homes
