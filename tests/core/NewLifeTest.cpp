/*
 * Checks how a life starts, replaces the one before it, and gets its world and play time. The
 * tests call the game controller directly or work its creator dialog through a simulated player,
 * then read the life, the diary and the screen. A LifeToken taken beforehand tells whether an
 * action replaced the current life. Work that spans frames has to be settled or awaited before its
 * outcome is read.
 */
#include "core/GameController.h"
#include "core/creator/CharacterCreatorModal.h"
#include "life/people/family/Parent.h"
#include "staticdata/NameRows.h"
#include "support/LifeTest.h"
#include "ui/AppScreen.h"
#include "ui/Theme.h"
#include "ui/modal/ModalManager.h"
#include "ui/widgets/TagData.h"

namespace {

using testing::HasSubstr;

struct NewLife : LifeTest {
    void OpenCreator() {
        // The callbacks count instead of setting flags, so a test also notices one that is called
        // twice.
        controller.ShowCharCreation([this] { created++; }, [this] { closed++; });
        engine::Settle();
    }

    // Bound after the LifeTest base is constructed, so the controller instance must exist by then.
    GameController& controller = *GameController::instance;
    int created = 0, closed = 0;
};

TEST_F(NewLife, BeginsWithTwoParentsAndItsBirthStory) {
    const GameData& life = Life();
    EXPECT_EQ(life.generationNum, 1);
    EXPECT_EQ(Gender(life.genderPref), Gender::male);
    EXPECT_NE(life.parent1->GetGender(), life.parent2->GetGender());
    for (const auto& parent : {life.parent1, life.parent2}) {
        EXPECT_EQ(parent->GetSurname(), "Obi");
        EXPECT_EQ(parent->country, "Ghana");
        EXPECT_THAT(Diary(), HasSubstr(parent->GetFullName()));
    }
    EXPECT_THAT(Diary(),
                testing::StartsWith("0 Years Old\nMy name is Ada Obi.\nI'm a female born in Ghana.\nI'm the child of"));
    const TagData home = life.GetPlayerTags().at(0);
    EXPECT_EQ(home.text, "Parents");
    EXPECT_EQ(home.bkgColor, Colors().posGreenColor);
    EXPECT_GE(life.currSocialEnergy, 10);
}

TEST_F(NewLife, DrawnByChanceIsAlwaysFitToLive) {
    // The draw is random, so one good life would prove little. The charisma bound is strict: 74
    // passes and 75 fails.
    for (int i = 0; i < 50; i++) {
        controller.NewGame();
        EXPECT_FALSE(Life().firstName.empty());
        EXPECT_GE(Life().stats.at(Stat::health), 50);
        EXPECT_GE(Life().stats.at(Stat::happiness), 50);
        EXPECT_LT(Life().stats.at(Stat::charisma), 75);
        EXPECT_EQ(Life().stats.at(Stat::karma), 0);
    }
}

TEST_F(NewLife, ThatFailsLeavesTheOldOneCurrent) {
    const LifeToken ada;
    // A step that throws must leave the life from before the call in place, so the token stays
    // current.
    controller.steps.newLife.push_back([](GameData&) { throw std::runtime_error("No house"); });
    EXPECT_THROW(controller.NewGame(), std::runtime_error);
    EXPECT_TRUE(ada.IsCurrent());

    controller.steps.newLife.pop_back();
    // A second holder keeps the old life's data, so the token must turn stale because another life
    // is current, not because the data was destroyed.
    const auto keptElsewhere = controller.gameData;
    controller.NewGame();
    EXPECT_FALSE(ada.IsCurrent());
}

TEST_F(NewLife, IsWhatThePlayerChoseInTheCreator) {
    OpenCreator();
    EXPECT_TRUE(controller.startingGame);
    // Angle brackets and outer spaces are dropped but the letter between them stays, which gives
    // "bJon". A last name of spaces alone counts as missing, and one bad field keeps the whole
    // choice from being applied.
    player.Type("firstNameInput", " <b>Jon ");
    player.Type("lastNameInput", "   ");
    player.Choose("countryDropdown", "France");
    player.Choose("genderChoice", "Male");
    player.Press("confirmBtn");
    EXPECT_TRUE(player.Look("lastNameError"));
    EXPECT_FALSE(player.Look("firstNameError"));
    EXPECT_EQ(Life().firstName, "Ada");

    player.Type("lastNameInput", "Roux");
    player.Press("confirmBtn");
    EXPECT_EQ(Life().GetFullName(), "bJon Roux");
    EXPECT_EQ(Life().gender, "male");
    EXPECT_EQ(Life().country, "France");
    // Confirming calls only the first callback; the second is for leaving without a new life.
    EXPECT_EQ(std::pair(created, closed), std::pair(1, 0));
    EXPECT_FALSE(controller.startingGame);
    EXPECT_FALSE(player.HasDialog());
}

TEST_F(NewLife, LeavingTheCreatorChangesNothing) {
    const LifeToken ada;
    OpenCreator();
    player.Press("randomizeBtn");
    player.Press("closeBtn");
    EXPECT_FALSE(controller.startingGame);

    OpenCreator();
    // This takes the dialog away without any button press, yet startingGame must be cleared and
    // the closing callback must still run.
    ModalManager::instance->DropAllModals();
    EXPECT_FALSE(controller.startingGame);
    EXPECT_EQ(std::pair(created, closed), std::pair(0, 2));
    EXPECT_TRUE(ada.IsCurrent());
}

TEST_F(NewLife, AFailedWorldIsReportedAndLeavesNoSpinner) {
    const std::string before = player.Describe();
    // The first step waits a second so that the loading text can be read while the task is
    // pending. The second fails, and the error must arrive as a report, not as an exception out of
    // Await.
    controller.steps.world = {[](bool) { return engine::Seconds(1); },
                              [](bool) -> Task<> { throw std::runtime_error("No leagues"); }};
    const Task<> world = controller.GenerateWorld(true, true);
    EXPECT_THAT(player.Reads(), HasSubstr("Loading World..."));
    Await(world);
    EXPECT_THAT(Errors::TakeReported(), testing::ElementsAre(HasSubstr("No leagues")));
    EXPECT_EQ(player.Describe(), before);
}

TEST_F(NewLife, TheWorldOfOneLifeDoesNotGoIntoTheNext) {
    bool ranLate = false;
    controller.steps.world = {[](bool) { return engine::Seconds(1); },
                              [&](bool) { return ranLate = true, engine::NextFrame(); }};
    const Task<> world = controller.GenerateWorld(false, false);
    // The first step is still waiting here. When its second is over, the life has changed and the
    // next step must be skipped.
    controller.NewGame();
    Await(world);
    EXPECT_FALSE(ranLate);
}

TEST_F(NewLife, PlayTimeLosesNoFractionsAndStaysWithItsLife) {
    for (int save = 0; save < 6; save++) {
        engine::RunFrame(0.7);
        controller.WriteCurrentPlaytime();
    }
    // Six frames of 0.7 make 4.2 seconds, kept as 4. Cutting each write to whole seconds would
    // give 0, and rounding each up would give 6.
    EXPECT_EQ(Life().playTimeSeconds, 4);

    // These 60 seconds were not yet written when the life is replaced, and they must not be
    // credited to the new one.
    engine::RunFrame(60);
    controller.NewGame();
    controller.WriteCurrentPlaytime();
    EXPECT_EQ(Life().playTimeSeconds, 0);
}

}  // namespace
