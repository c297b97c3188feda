// Lives played as a player would: from the title screen, by the buttons, over restarts and past their end.
#include "core/EventsManager.h"
#include "core/GameData.h"
#include "core/SecureGameData.h"
#include "player/Lives.h"
#include "support/GameTest.h"

using testing::HasSubstr;

using WholeLife = GameTest;

TEST_F(WholeLife, EndsInADeathAndAnotherLifeWithNothingLostOnTheWay) {
    for (int life = 0; life < 2; life++) {
        const LifeReport report = PlayLife(player);
        EXPECT_GT(report.ageAtDeath, 0);
        EXPECT_FALSE(Life().isDead);
    }
}

TEST_F(WholeLife, TheAgeButtonRestsWhileTheYearWaitsAndTheAnswerIsSaved) {
    player.NewLife();
    auto& ageButton = dynamic_cast<ui::Button&>(*player.Look("advanceBtn"));
    EventsManager::instance->generalEventRate = 100;
    Life().age = 30;
    player.Press("advanceBtn");
    EXPECT_EQ(ageButton.Get(), "Aging...");
    EXPECT_FALSE(ageButton.IsInteractable());
    player.AnswerAll();
    EXPECT_EQ(ageButton.Get(), "Age");

    player.Restart();
    EXPECT_EQ(Life().age, 31);
    EXPECT_EQ(Life().seenEventId.size(), 1u);
}

TEST_F(WholeLife, ADeathOutlastsARestartAndLeadsToANewLife) {
    player.NewLife();
    EventsManager::instance->instaDieOnAge = true;
    Life().currLPGain = 3;
    player.Age(5);
    player.Restart();
    EXPECT_EQ(Account().lifePoints, 3);
    if (!player.SeesDeath()) {
        EXPECT_FALSE(player.Look("advanceBtn"));
        player.Press("newGameBtn");
    }
    EXPECT_THAT(player.Reads(), HasSubstr("Died at 1 year old."));
    player.NewLife("Kofi", "Mensah", "Ghana", "male");
    player.Age();
    player.Restart();
    EXPECT_EQ(Life().GetFullName(), "Kofi Mensah");
    EXPECT_EQ(Life().age, 1);
}

TEST_F(WholeLife, TheRestOfAYearIsSavedWhileItsDeathWaitsForAnAnswer) {
    player.NewLife();
    EventsManager::instance->yearSteps = {{"", [] { EventsManager::instance->PlayerDeath(); }},
                                          {"", [] { Life().money = 12; }}};
    player.Age();
    player.Restart();
    EXPECT_TRUE(Life().isDead);
    EXPECT_EQ(Life().money, 12);
}
