// From the start of the program into a life, and back to the buttons when that fails.
#include "core/GameController.h"
#include "core/GameData.h"
#include "engine/Device.h"
#include "engine/Files.h"
#include "save/SaveDataManager.h"
#include "save/SaveFiles.h"
#include "save/SaveSlotUtils.h"
#include "staticdata/DataService.h"
#include "staticdata/DatabaseHelper.h"
#include "support/GameTest.h"
#include "ui/AppScreen.h"
#include "ui/modal/ModalManager.h"
#include "ui/title/MainMenuManager.h"
#include "ui/title/SceneLoadManager.h"
#include "util/ZtUtils/Constants.h"
#include "util/ZtUtils/Platform.h"

using testing::HasSubstr;

namespace {

struct TitleScreen : GameTest {
    // A dialog on top or a progress text counts as not seeing the buttons, even if newLifeBtn can
    // be found.
    bool SeesButtons() { return !player.HasDialog() && player.Look("newLifeBtn") && !player.Look("progressText"); }

    // The player must be told and the error must be reported as well. Pressing Okay closes the
    // dialog, without which SeesButtons would stay false.
    void ExpectError(const std::string& message) {
        EXPECT_THAT(player.Reads(), HasSubstr(message));
        EXPECT_THAT(Errors::TakeReported(), testing::Not(testing::IsEmpty()));
        player.Press("Okay");
    }
};

// While it lives, the game's database is a file that isn't there.
class MissingDatabase {
public:
    ~MissingDatabase() {
        // The helper has to go before the real one is put back. Left to the members' own
        // destruction it would end after this body, with the real instance already in place. The
        // optional makes the early end possible.
        helper.reset();
        DatabaseHelper::instance = real;
    }

private:
    // Members are made in the order they are declared: the real helper is set aside first, then
    // comes the service, then the helper that uses it.
    DatabaseHelper* real = std::exchange(DatabaseHelper::instance, nullptr);
    DataService service{engine::PrivateFolder() / "missing.db", "word"};
    std::optional<DatabaseHelper> helper{std::in_place, service};
};

TEST_F(TitleScreen, LeadsANewPlayerThroughTheCreatorIntoALife) {
    EXPECT_TRUE(SeesButtons());
    EXPECT_EQ(MainMenuManager::instance->titleText.Get(), "Brindle Life");
    // Closing the creator must lead back without having made a life.
    player.Press("newLifeBtn");
    player.Press("closeBtn");
    EXPECT_TRUE(SeesButtons());
    EXPECT_FALSE(HasLife());

    int greetings = 0;
    // Counts dialogs from here on, as a new life should greet the player exactly once.
    player.onDialog = [&](ui::Screen&) { greetings++; };
    player.NewLife("Ada", "Obi", "Ghana", "female");
    EXPECT_EQ(greetings, 1);
    EXPECT_TRUE(ZtUtils::IsGameScene());
    EXPECT_THAT(player.Reads(), HasSubstr("Ada Obi"));
}

TEST_F(TitleScreen, GoesOnWithTheSavedLife) {
    player.NewLife("Ada", "Obi", "Ghana", "female");
    player.Age(3);
    const Guid id = Life().id;
    player.Restart();
    ASSERT_TRUE(ZtUtils::IsGameScene());
    EXPECT_FALSE(player.HasDialog());
    EXPECT_EQ(Life().id, id);
    player.Age();
    EXPECT_EQ(Life().age, 4);
}

TEST_F(TitleScreen, IsThereBeforeAnythingIsLoaded) {
    player.NewLife();
    player.Quit();
    Game game(1);
    // Nothing runs a frame after Start, so the checks see the screen while the saved life is still
    // waiting to be loaded.
    game.Start();
    EXPECT_FALSE(HasLife());
    EXPECT_EQ(MainMenuManager::instance->progressText.Get(), "Loading...");
    EXPECT_FALSE(MainMenuManager::instance->newLifeBtn.IsActive());
}

TEST_F(TitleScreen, OffersANewLifeInPlaceOfOneThatCannotBeRead) {
    player.NewLife();
    const auto name = SaveFiles::OfLife(0).path.stem().string();
    player.Quit();
    // Each file whose name begins with that of the life is torn, so a copy under a longer name
    // can't stand in for it.
    for (const auto& file : std::filesystem::recursive_directory_iterator(engine::PrivateFolder()))
        if (file.path().filename().string().starts_with(name)) engine::WriteFile(file, "torn");
    player.Restart();

    std::string told;
    // There may be several messages in a row, so their texts are gathered and searched together.
    for (Patience patience; player.Look("Okay"); patience.Wane()) {
        told += player.Reads();
        player.Press("Okay");
    }
    EXPECT_THAT(told, HasSubstr("life data could not be loaded"));
    Errors::TakeReported();
    player.Press("confirmBtn");
    EXPECT_TRUE(ZtUtils::IsGameScene());
}

TEST_F(TitleScreen, ReturnsToItsButtonsWhenALifeCannotBeShownAndKeepsThatLife) {
    player.NewLife("Ada", "Obi", "Ghana", "female");
    player.Age(2);
    player.Quit();
    {
        Game game(1);
        game.Start();
        // The life is lost between its load and the home screen.
        GameController::instance->steps.world.push_back([](bool) -> Task<> {
            GameController::instance->gameData = nullptr;
            co_return;
        });
        engine::Settle();
        ExpectError("An error has occurred while starting the game!");
        EXPECT_TRUE(SeesButtons());
        // The step would take away the next life too, so it goes before Bo is made.
        GameController::instance->steps.world.pop_back();
        player.NewLife("Bo", "Lind", "Sweden", "male");
        // Slot 0 still belongs to Ada, so the new life goes to slot 1. The restart below opens Bo,
        // and slot 0 is then read directly to show that Ada kept her two years.
        EXPECT_EQ(SaveSlotUtils::GetCurrentSaveSlot(), 1);
    }
    player.Restart();
    EXPECT_EQ(Life().GetFullName(), "Bo Lind");
    const auto first = Await(SaveDataManager::instance->ReadLife(0));
    EXPECT_EQ(first->GetFullName(), "Ada Obi");
    EXPECT_EQ(first->age, 2);
}

TEST_F(TitleScreen, WithoutItsDatabaseSaysSoAndLetsThePlayerTryAgain) {
    player.NewLife();
    player.Quit();
    // The game is declared outside the block because it must outlive the missing database. When
    // the block ends the real helper is back, and Try Again can succeed within the same run.
    Game game(1);
    {
        const MissingDatabase missing;
        game.Start();
        engine::Settle();
        ExpectError("The game's data is missing");
        EXPECT_FALSE(player.Look("newLifeBtn"));
    }
    player.Press("Try Again");
    EXPECT_TRUE(ZtUtils::IsGameScene());
}

struct LoadingScreen : GameTest {
    ui::List& overlays = AppScreen::instance->overlays;
    // Declared after overlays because its initialiser reads that reference. It is also the index
    // at which the loading screen will appear.
    const int usualOverlays = overlays.Count();
};

TEST_F(LoadingScreen, OpensTheLifeOnceAndThenSaysItsLines) {
    GameController::instance->NewGame();
    const Task<> loading = SceneLoadManager::LoadAsyncOperation();
    // A second call during a load returns a finished task and adds no overlay, so the count grows
    // by one only.
    EXPECT_TRUE(SceneLoadManager::LoadAsyncOperation().IsDone());
    ASSERT_EQ(overlays.Count(), usualOverlays + 1);
    const auto& screen = overlays.At<SceneLoadManager>(usualOverlays);
    EXPECT_FALSE(ZtUtils::IsGameScene());
    EXPECT_EQ(screen.bootString.Get() + screen.versionText.Get(), "");

    // Up to here the texts are empty and the scene is unchanged. One frame opens the life and
    // fills both lines.
    engine::RunFrame(0.1);
    EXPECT_TRUE(ZtUtils::IsGameScene());
    EXPECT_THAT(ZtUtils::bootStrings, testing::Contains(screen.bootString.Get()));
    EXPECT_EQ(screen.versionText.Get(), engine::AppVersion());
    Await(loading);
    EXPECT_EQ(overlays.Count(), usualOverlays);
}

TEST_F(LoadingScreen, GoesWhenThereIsNoLifeToOpen) {
    // No NewGame has been called, so the load throws. The overlay must go all the same, or it
    // would cover the buttons.
    EXPECT_THROW(Await(SceneLoadManager::LoadAsyncOperation()), std::logic_error);
    EXPECT_EQ(overlays.Count(), usualOverlays);
    EXPECT_TRUE(player.Look("newLifeBtn"));
}

}  // namespace
