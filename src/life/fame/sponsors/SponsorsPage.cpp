/*
 * Fills the page with the yearly sponsor income, a row for each valid slot and the sponsors who
 * already know the player, and runs the dialog for the contract of one slot. Update and
 * UpdateModal read the life afresh, so they have to be called again after a change. Picking a slot
 * opens the dialog, whose buttons give FameManager a callback that refreshes or closes it.
 */
#include "life/fame/sponsors/SponsorsPage.h"

#include "core/GameData.h"
#include "core/WorldData.h"
#include "life/fame/FameManager.h"
#include "life/fame/sponsors/SponsorContracts.h"
#include "life/fame/sponsors/SponsorRows.h"
#include "ui/modal/ModalManager.h"
#include "util/ZtUtils/Formats.h"
#include "util/ZtUtils/Strings.h"

#include <algorithm>

namespace {

// The closest first.
FameManager::Sponsors KnownSponsors() {
    FameManager::Sponsors known;
    for (const auto& [id, sponsor] : Life().GetWorldData().allSponsors)
        if (sponsor->relationship.exp > 0) known.push_back(sponsor);
    // The sort is stable, so sponsors with equal exp keep the order of the world's map and don't
    // swap places between updates.
    std::ranges::stable_sort(known, std::greater(), [](const auto& sponsor) { return sponsor->relationship.exp; });
    return known;
}

}  // namespace

SponsorsPage::SponsorsPage() {
    sponsoredEquipmentListAdapter.Configure(SelectionMode::SINGLE_SELECT, OnPick<GearSlotData>([](auto slot) {
                                                CreateSponsoredSlotDetailsModal(slot->sponsoredSlotType);
                                            }));
}

// The slots are asked as well, because a sponsor who has just signed may not have any exp yet.
bool SponsorsPage::HasAnythingToShow() { return !Life().sponsoredSlots.empty() || !KnownSponsors().empty(); }

void SponsorsPage::Update() {
    sponsorRevenueText = ZtUtils::MoneyFormat(FameManager::GetTotalSponsorRevenue());
    std::vector<GearSlotData> slots;
    for (const SponsoredSlotType slot : FameUtils::VALID_SPONSOR_SLOT_TYPES) slots.push_back({slot});
    sponsoredEquipmentListAdapter.SetItems<SponsoredGearSlotListObj>(slots);
    sponsorsListAdapter.SetItems<SponsorListObj>(KnownSponsors());
    // Counts the rows that were just set, so it must come after SetItems.
    noSponsorsText.SetActive(sponsorsListAdapter.Count() == 0);
}

// The slot must be held, since the contract is used without a check;
// CreateSponsoredSlotDetailsModal makes sure of that before opening.
void SponsoredSlotDetailsModal::UpdateModal(SponsoredSlotType slotType) {
    const auto contract = FameManager::GetSponsorSlotContract(slotType);
    const auto [name, iconName] = FameUtils::GetStaticData(slotType);
    SetStory(name + " Contract", {}, iconName);
    contractDetailsComponent.UpdateComponent(*contract);
    renegotiateBtn.SetInteractable(contract->EligibleForRenegotiation(Life().age),
                                   "In " + ZtUtils::StringWithCount(contract->GetYearsRemaining(), "year"));

    // Called at the click, not when the handler is set. The callback then keeps the dialog alive
    // until it has run, while the buttons hold no shared_ptr to the dialog that owns them, which
    // would keep it from ever being freed.
    const auto self = [this] { return std::static_pointer_cast<SponsoredSlotDetailsModal>(shared_from_this()); };
    renegotiateBtn.onClick = [=] {
        FameManager::HandleSponsorRenegotiate(slotType, [modal = self(), slotType] { modal->UpdateModal(slotType); });
    };
    breakContractBtn.onClick = [=] {
        FameManager::HandleBreakSponsorSlotContract(slotType, [modal = self()] { modal->Close(); });
    };
}

void CreateSponsoredSlotDetailsModal(SponsoredSlotType slotType) {
    if (FameManager::GetSponsorSlotContract(slotType))
        ModalManager::instance->Open<SponsoredSlotDetailsModal>(Turn::AT_ONCE)->UpdateModal(slotType);
}
