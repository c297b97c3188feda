// Tests and playtests trust the scripted player to do nothing but what it was told.
#include "support/LifeTest.h"

using ScriptedPlayer = LifeTest;

TEST_F(ScriptedPlayer, RefusesAPathThatLeadsToNoUsableButton) {
    const std::string before = player.Describe();
    for (const char* path : {"", ".", "sideTabs.", "sideTabs.99", "sideTabs.-1", "noSuchBtn", "nameText", "Skills"}) {
        EXPECT_THROW(player.Press(path), std::runtime_error) << path;
        EXPECT_EQ(player.Describe(), before) << path;
    }
}
