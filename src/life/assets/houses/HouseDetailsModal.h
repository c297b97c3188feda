// One of the player's own houses, and what can be done with it.
#pragma once
#include "life/assets/houses/House.h"
#include "ui/modal/BaseModal.h"
#include "ui/widgets/Sliders.h"
#include "ui/widgets/Tags.h"

struct HouseDetailsModal : BaseModal {
    StarContainer starContainer{3};
    StatusTagGroup tagGroup;
    ui::Text valueText, sizeText, taxText;
    ui::Button moveBtn, partyBtn{"Party"}, sellBtn{"Sell"}, huntGhostBtn{"Hunt Ghost"};
    SCREEN(HouseDetailsModal, starContainer, tagGroup, valueText, sizeText, taxText, moveBtn, partyBtn, sellBtn,
           huntGhostBtn)

    void UpdateModal(const HousePtr& house);

private:
    void OnHide() override;

    bool playsHauntedMusic = false;
};

namespace Homes {

// Does nothing for a house that isn't the player's.
void HandleOwnedHouseClick(const HousePtr& house);

}  // namespace Homes
