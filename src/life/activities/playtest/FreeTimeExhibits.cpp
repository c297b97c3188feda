// The dialogs of hobbies and of the Misc tab, for the gallery. They are only to look at, and so open at any age.
#include "life/activities/hobbies/CharityModal.h"
#include "life/activities/hobbies/HobbyManager.h"
#include "life/activities/hobbies/HobbyUtils.h"
#include "life/activities/misc/MiscManager.h"
#include "life/activities/travel/TravelModal.h"
#include "ui/gallery/Exhibits.h"
#include "ui/modal/ModalManager.h"

namespace {

const Enlist<Exhibit> EXHIBITS = {
    {"Meal", [] { HobbyManager::ShowHobbyFineTuneModal(HobbyType::EAT); }, true},
    {"Workouts", [] { HobbyManager::instance->ChangeWorkout(); }, true},
    {"Charity", [] { ModalManager::instance->Open<CharityModal>()->UpdateModal(); }, true},
    {"Travel", [] { ModalManager::instance->Open<TravelModal>()->UpdateModal(); }, true},
    {"Pawn shop", MiscManager::ShowHeirloom, true},
    {"Hospital", [] { MiscManager::VisitHospital(); }, true},
};

}  // namespace
