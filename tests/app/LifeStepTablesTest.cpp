// What is done when another life is shown.
#include "core/EventsManager.h"
#include "core/GameController.h"
#include "engine/Sound.h"
#include "life/activities/jail/JailManager.h"
#include "life/fame/socialmedia/SocialMediaUtils.h"
#include "progression/achievements/AchievementManager.h"
#include "support/LifeTest.h"
#include "ui/home/HomeScreenManager.h"
#include "ui/modal/ModalManager.h"

namespace {

struct LifeStepTables : LifeTest {
    // And sounds.
    std::string Looks() const { return player.Describe() + engine::sound->music; }
    // Puts a life on the screen with no step of play between, so whatever still looks like the
    // previous one was missed by ResetGameUIState. Dialogs are dropped first, as they would be
    // part of the description.
    std::string Show(const std::shared_ptr<GameData>& life) {
        ModalManager::instance->DropAllModals();
        controller.gameData = life;
        controller.ResetGameUIState();
        engine::Settle();
        return Looks();
    }

    GameController& controller = *GameController::instance;
};

TEST_F(LifeStepTables, ALifeLooksTheSameWhoeverWasShownBefore) {
    // The billion followers below could bring up achievement messages, which would get into the
    // compared text.
    AchievementManager::instance->hideAchievementMsg = true;
    SetAge(20);
    const auto ada = controller.gameData;
    const std::string free = Show(ada);

    controller.NewGame();
    const auto other = controller.gameData;
    Show(other);
    // Makes the second life differ in what the screen shows: age, fame, the sandbox mark and jail.
    SetAge(40);
    SocialMediaUtils::PlayerFollowerChange(1e9);
    other->usedNpcSandbox = true;
    HomeScreenManager::instance->UpdateTopDisplay();
    JailManager::instance->EnterJail();
    player.AnswerAll();
    const std::string jailed = Looks();
    // Leaves another tab open, so that the next life is shown from a changed screen.
    player.Press("Career");
    EXPECT_EQ(Show(ada), free);
    EXPECT_EQ(Show(other), jailed);
    EventsManager::instance->PlayerDeath();
    EXPECT_EQ(Show(ada), free);
}

}  // namespace
