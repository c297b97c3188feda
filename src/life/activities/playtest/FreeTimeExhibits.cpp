// The dialogs of hobbies and of the Misc tab, for the gallery. They are only to look at, and so open at any age.
#include "core/GameData.h"
#include "life/activities/heirlooms/HeirloomShop.h"
#include "life/activities/hobbies/CharityModal.h"
#include "life/activities/hobbies/HobbyManager.h"
#include "life/activities/hobbies/HobbyUtils.h"
#include "life/activities/misc/MiscManager.h"
#include "life/activities/travel/TravelModal.h"
#include "life/character/body/BodyData.h"
#include "ui/gallery/Exhibits.h"
#include "ui/modal/ModalManager.h"

namespace {

// The loop takes each heirloom by value, so the player's name goes onto a copy and the shop's own
// data keeps its buyers. The copies must be in the life before the dialog opens, or it would show
// them as still for sale.
void ShowSoldOut() {
    for (Heirloom heirloom : HeirloomShop::GetShopItemData()) {
        heirloom.buyerName = Life().GetFullName();
        Life().ownedHeirlooms.push_back(heirloom);
    }
    MiscManager::ShowHeirloom();
}

// Works through a reference, so the wound lands in the life itself. Health drops to a tenth, 10 of
// 100 for instance, and the flag is set before the hospital opens to show it.
void ShowInjury() {
    BodyPartData& legs = Life().GetBodyData().GetBodyPartData(BodyPartType::LEGS);
    legs.health = legs.maxHealth / 10;
    legs.isInjured = true;
    MiscManager::VisitHospital();
}

// "Pawn shop" and "Hospital" open on the life as it stands, while "Sold out" and "Injury" change
// it first.
const Enlist<Exhibit> EXHIBITS = {
    {"Meal", [] { HobbyManager::ShowHobbyFineTuneModal(HobbyType::EAT); }, true},
    {"Workouts", [] { HobbyManager::instance->ChangeWorkout(); }, true},
    {"Charity", [] { ModalManager::instance->Open<CharityModal>()->UpdateModal(); }, true},
    {"Travel", [] { ModalManager::instance->Open<TravelModal>()->UpdateModal(); }, true},
    {"Pawn shop", MiscManager::ShowHeirloom, true},
    {"Sold out", ShowSoldOut, true},
    {"Injury", ShowInjury, true},
    {"Hospital", [] { MiscManager::VisitHospital(); }, true},
};

}  // namespace
