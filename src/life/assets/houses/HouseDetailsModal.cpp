/*
 * Shows one owned house and ties its buttons to moving, partying, selling and ghost hunting. A
 * click on a house enters through HandleOwnedHouseClick, which opens the modal and has UpdateModal
 * fill it. For a haunted house playsHauntedMusic notes that this modal changed the music, and
 * OnHide goes by it to have the music selected again.
 */
#include "life/assets/houses/HouseDetailsModal.h"

#include "core/actions/Telling.h"
#include "life/assets/haunted/Haunting.h"
#include "life/assets/houses/HouseUtils.h"
#include "life/assets/houses/Owning.h"
#include "life/assets/parties/Parties.h"
#include "life/assets/residence/Moving.h"
#include "ui/AudioManager.h"
#include "ui/Palette.h"

using namespace Homes;
using namespace ZtUtils;

void HouseDetailsModal::UpdateModal(const HousePtr& house) {
    SetStory(ToTitleCase(house->type), "", house->GetHouseIconPath());
    SetBkgColor(PALETTE.assets);
    starContainer.SetStars(house->GetHouseTier());
    tagGroup.SetTags(HouseUtils::GetTags(*house));
    valueText = MoneyFormat(house->price);
    sizeText = NumbersWithCommas(house->sqft, "sqft");
    taxText = MoneyFormat(house->tax) + "/yr";

    const bool isHome = HouseUtils::IsCurrentPlayerResidence(Life(), *house);
    moveBtn = isHome ? "Move Out" : "Move In";
    moveBtn.SetInteractable(isHome || IsInThisCountry(*house), "Abroad");
    // The casts give both branches the same type, which the conditional needs whatever the two
    // calls return.
    AnswerWith(moveBtn, 0, [=] { isHome ? void(LeaveHome()) : void(MoveIntoOwnedProperty(house)); });
    AnswerWith(partyBtn, 1, [=] { ThrowParty(house); });
    AnswerWith(sellBtn, 2, [=] { SellHouse(house); });

    playsHauntedMusic = house->IsHaunted();
    huntGhostBtn.SetActive(house->IsHaunted());
    huntGhostBtn.SetExtraText(ui::PlainText(HuntRisk()));  // The lit button has no room for red.
    huntGhostBtn.onClick = [this, house] {
        playsHauntedMusic = false;  // It plays on until the hunt is over.
        // Has to follow the clearing of the flag, so that OnHide finds it false if this answer
        // closes the modal.
        Answer(3, [house] { HandleHuntGhost(house); });
    };
    if (playsHauntedMusic) AudioManager::instance->LoadBGMByType(BGMType::haunted_bgm);
}

void HouseDetailsModal::OnHide() {
    if (playsHauntedMusic) AudioManager::instance->SelectBGM();
}

void Homes::HandleOwnedHouseClick(const HousePtr& house) {
    // Ownership is looked up again at the click, as a list may still show a house that has since
    // been sold.
    if (Life().isDead || Life().IsMinor() || !HouseUtils::GetOwnedHouse(Life(), house->id)) return;
    Telling::Modals().Open<HouseDetailsModal>(Turn::AT_ONCE)->UpdateModal(house);
}
