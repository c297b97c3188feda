/*
 * Refreshes the Hobby tab if it is open, and as the player ages announces hobbies at 6 and runs
 * the gym's yearly workouts.
 */
#include "life/activities/hobbies/HobbyManager.h"

#include "core/actions/Telling.h"
#include "life/activities/hobbies/HobbyPanel.h"
#include "ui/tabs/TabManager.h"

void HobbyManager::UpdateTab() {
    if (TabManager::instance->IsOpen(PanelType::HOBBY))
        TabManager::instance->GetPanel<HobbyPanel>(PanelType::HOBBY)->UpdateTab();
}

void HobbyManager::Advance() {
    if (Life().age == HobbyUtils::MIN_AGE_HOBBY)
        EventsManager::AddEvent(ZtUtils::StringGreen("<b>Hobbies</b> are now available!"));
    HandleGymAdvance();
}
