// A sponsor as a card and as a row, and the slots that sponsors hold: the player's, or a team's.
#pragma once
#include "life/fame/sponsors/SponsorData.h"
#include "ui/lists/BaseListObj.h"

struct PerpetualContract;

struct SponsorDetailsComponent : ui::Screen {
    SponsorDetailsComponent() { starContainer.Offer({.to = SponsorData::MOST_STARS}); }

    ui::Picture icon;
    ui::Text nameText, expFractionText, partnershipLevelText;
    ui::Slider expBarSlider, starContainer;
    SCREEN(SponsorDetailsComponent, icon, nameText, expFractionText, partnershipLevelText, expBarSlider, starContainer)

    void UpdateObj(const SponsorData& sponsor);
};

struct SponsorListObj : SelectableListObj {
    SponsorDetailsComponent sponsorDetailsComponent;
    SCREEN(SponsorListObj, sponsorDetailsComponent)

    void UpdateObj(const SponsorData& sponsor) { sponsorDetailsComponent.UpdateObj(sponsor); }
};

// Also shows what it asks for.
struct SponsorDetailsListObj : SelectableListObj {
    SponsorDetailsComponent sponsorDetailsComponent;
    ui::Text sponsorReqText;
    SCREEN(SponsorDetailsListObj, sponsorDetailsComponent, sponsorReqText)

    void UpdateObj(const SponsorData& sponsor);
};

struct GearSlotData {
    SponsoredSlotType sponsoredSlotType;
};

// Without a sponsor or without an offer, the slot is empty.
struct CoachSponsorSlotData {
    std::string slotName;
    std::shared_ptr<SponsorData> relevantSponsorData;
    std::shared_ptr<PerpetualContract> offer;
    bool showRemove = false;  // The row can be pressed, to fill the slot or to empty it.
};

struct SponsoredGearSlotListObj : SelectableListObj {
    ui::Picture icon, removeIcon;
    ui::Text slotNameText, annualPaymentText, emptyText{"No sponsor"};
    SponsorDetailsComponent sponsorDetailsComponent;
    SCREEN(SponsoredGearSlotListObj, icon, removeIcon, slotNameText, annualPaymentText, emptyText,
           sponsorDetailsComponent)

    void UpdateObj(const GearSlotData& slot);
    void UpdateObj(const CoachSponsorSlotData& slot);

private:
    void ShowSponsor(const SponsorData* sponsor);
};
