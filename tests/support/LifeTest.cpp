/*
 * Starts a life for a test, moves it to another age and reads its diary back as plain text. The
 * constructor makes the new game first, since the house, the save slots and the home screen that
 * follow belong to that life. SetAge changes the record first and then refreshes what depends on
 * it.
 */
#include "support/LifeTest.h"

#include "core/EventsManager.h"
#include "core/GameController.h"
#include "core/stats/PlayerStatsManager.h"
#include "life/activities/school/EduUtils.h"
#include "life/assets/residence/Residence.h"
#include "life/people/family/Parent.h"
#include "save/SaveSlotUtils.h"
#include "ui/home/HomeScreenManager.h"
#include "ui/modal/ModalManager.h"
#include "ui/tabs/TabManager.h"

namespace {

constexpr int BEDROOMS_FOR_ANY_FAMILY = 20, AGE_OF_FIRST_NOTICE = 19;

}  // namespace

LifeTest::LifeTest() {
    ModalManager::instance->DropAllModals();
    GameController::instance->NewGame(CharacterCreation{"Ada", "Obi", "female", "Ghana", {}});
    Life().residenceData->GetHouse()->bedroom = BEDROOMS_FOR_ANY_FAMILY;
    SaveSlotUtils::ValidateSaveSlots();
    HomeScreenManager::instance->Open();
    engine::Settle();
    player.onRest = [this] {
        EXPECT_THAT(player.FindIdleButtons(), testing::IsEmpty()) << "does nothing when pressed";
    };
}

void LifeTest::SetAge(int age) {
    GameData& life = Life();
    // Needs the old age, so it stands before the assignment: from 0 to 30, a parent of 25 becomes
    // 55.
    for (const auto& parent : {life.parent1, life.parent2})
        if (parent) parent->age += age - life.age;
    life.age = age;
    life.InitBodyData();
    // Only who still lives with the parents gets a lease, so a home of another kind stays as it
    // is.
    if (age >= AGE_OF_FIRST_NOTICE && life.residenceData->residenceType == ResidenceType::PARENTS) {
        const auto lease = std::make_shared<PropertyRentalContract>(0, age, life.residenceData->GetHouse());
        Homes::SetResidence(ResidenceType::RENT, lease, nullptr, false);
    }
    EduUtils::SetSchoolingForAge(life);
    EventsManager::instance->AddNewEventLogEntry();
    PlayerStatsManager::instance->UpdatePlayerStats();
    TabManager::instance->LevelLockTabs();
}

std::string LifeTest::Diary() const {
    std::string diary;
    for (const EventLogEntry& year : Life().newEventLog)
        for (const auto& record : year.eventLogDataList) {
            // Records of other kinds add nothing to the text.
            if (auto* header = dynamic_cast<HeaderEventLogData*>(record.get())) diary += header->ageText + "\n";
            if (auto* paragraph = dynamic_cast<TextEventLogData*>(record.get())) diary += paragraph->descText + "\n";
        }
    return ui::PlainText(diary);
}
