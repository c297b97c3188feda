/*
 * Copies sponsors and sponsor slots into the widgets that show them. Both slot versions of
 * UpdateObj work out whether the slot is filled and leave it to ShowSponsor to switch between the
 * sponsor's card and the empty text. The rows keep texts and numbers, not the sponsor, so a later
 * change shows only after another UpdateObj.
 */
#include "life/fame/sponsors/SponsorRows.h"

#include "life/fame/FameManager.h"
#include "life/fame/sponsors/SponsorContracts.h"
#include "util/ZtUtils/Formats.h"

void SponsorDetailsComponent::UpdateObj(const SponsorData& sponsor) {
    icon = FameUtils::GetImgPath(sponsor);
    nameText = sponsor.name;
    expFractionText = sponsor.relationship.GetCurrLevelExpProgressText();
    partnershipLevelText = "Level " + std::to_string(sponsor.relationship.GetCurrLevel());
    expBarSlider = sponsor.relationship.GetLevelProgressPCT();
    // The slider runs up to MOST_STARS, which is 3: tier 1 fills it, tier 3 gives one star and a
    // joke none.
    starContainer = sponsor.GetTierStars();
}

void SponsorDetailsListObj::UpdateObj(const SponsorData& sponsor) {
    sponsorDetailsComponent.UpdateObj(sponsor);
    sponsorReqText = sponsor.GetReqString();
}

void SponsoredGearSlotListObj::UpdateObj(const GearSlotData& slot) {
    const auto contract = FameManager::GetSponsorSlotContract(slot.sponsoredSlotType);
    const auto [name, iconName] = FameUtils::GetStaticData(slot.sponsoredSlotType);
    slotNameText = name;
    icon = iconName;
    removeIcon.SetActive(false);
    selectBtn.SetActive(contract != nullptr);
    ShowSponsor(contract ? &contract->GetSponsor() : nullptr);
    // Without a contract the former text stays in the field, but ShowSponsor has just hidden it.
    if (contract) annualPaymentText = ZtUtils::MoneyDisplayFormat(contract->GetAnnualSalary()) + "/yr";
}

void SponsoredGearSlotListObj::UpdateObj(const CoachSponsorSlotData& slot) {
    // Both parts are needed, as the card reads the sponsor and the payment reads the offer.
    const bool isFilled = slot.relevantSponsorData && slot.offer;
    slotNameText = slot.slotName;
    icon = "handshake";
    removeIcon = isFilled ? "icon:close" : "icon:plus";
    removeIcon.SetActive(slot.showRemove);
    selectBtn.SetActive(slot.showRemove);
    ShowSponsor(isFilled ? slot.relevantSponsorData.get() : nullptr);
    // A team has no partnership that grows, and its own stars decide what it is offered.
    SponsorDetailsComponent& card = sponsorDetailsComponent;
    // This has to follow ShowSponsor, which turns the card on and fills it. The list holds
    // pointers because the fields differ in type and the widgets themselves must be hidden, not
    // copies.
    for (ui::Field* field : std::initializer_list<ui::Field*>{&card.partnershipLevelText, &card.expFractionText,
                                                              &card.expBarSlider, &card.starContainer})
        field->SetActive(false);
    if (isFilled) annualPaymentText = ZtUtils::MoneyDisplayFormatShortened(slot.offer->GetContractSalary()) + "/yr";
}

void SponsoredGearSlotListObj::ShowSponsor(const SponsorData* sponsor) {
    emptyText.SetActive(!sponsor);
    annualPaymentText.SetActive(sponsor);
    sponsorDetailsComponent.SetActive(sponsor);
    if (sponsor) sponsorDetailsComponent.UpdateObj(*sponsor);
}
