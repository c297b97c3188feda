#include "life/assets/HomeManager.h"

#include "core/EventsManager.h"
#include "core/GameData.h"
#include "life/assets/haunted/Haunting.h"
#include "life/assets/homeless/Homelessness.h"
#include "life/assets/houses/Owning.h"
#include "life/assets/residence/Moving.h"
#include "life/assets/residence/Residence.h"

using namespace Homes;

void HomeManager::OnAwake() {
    EventsManager::instance->AddAdvanceBlocker({AdvanceBlockerType::HOMELESS, CheckHomeless});
    EventsManager::instance->AddAdvanceBlocker({AdvanceBlockerType::NEEDS_HOUSING, CheckNeedsHousing});
}

void HomeManager::Advance() {
    market.Renew();
    ignoreHomelessThisYear = false;
    for (const HousePtr& house : Life().ownedHouses) house->ResetPartyLimit();

    // The street harms from the year on that begins there.
    for (const auto step :
         {HandleHomeless, CheckForMoveOutOfParentsHouseWarning, CheckMoveOutOfParentsHouse, HandleHasNeedsHousing,
          HandleHaunted, CheckForPropertyInheritance, CountHouseTypes, WarnOfGhost})
        if (!Life().isDead) step();
}

void HomeManager::Reset() {
    market = {};
    ignoreHomelessThisYear = false;
    SetInitialResidence(Life());
    TakeOverPartnersShare(Life());  // Older saves left it with the dead.
}
