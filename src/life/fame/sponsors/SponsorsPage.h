// The player's sponsors in the Fame tab, and the contract of one slot.
#pragma once
#include "life/assets/contracts/ContractDetailsComponent.h"
#include "life/fame/sponsors/SponsorData.h"
#include "ui/lists/GenericListAdapter.h"
#include "ui/modal/BaseModal.h"

struct SponsorsPage : ui::Screen {
    SponsorsPage();

    ui::Text sponsorRevenueText, noSponsorsText{"No sponsor knows you well yet."};
    GenericListAdapter sponsoredEquipmentListAdapter, sponsorsListAdapter;
    SCREEN(SponsorsPage, sponsorRevenueText, noSponsorsText, sponsoredEquipmentListAdapter, sponsorsListAdapter)

    // Whether the player has ever had to do with a sponsor.
    static bool HasAnythingToShow();
    void Update();
};

struct SponsoredSlotDetailsModal : BaseModal {
    ContractDetailsComponent contractDetailsComponent;
    ui::Button renegotiateBtn{"Renegotiate"}, breakContractBtn{"Break Contract"};
    SCREEN(SponsoredSlotDetailsModal, contractDetailsComponent, renegotiateBtn, breakContractBtn)

    void UpdateModal(SponsoredSlotType slotType);
};

// Does nothing for a slot that nobody holds.
void CreateSponsoredSlotDetailsModal(SponsoredSlotType slotType);
