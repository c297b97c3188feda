// Files that a game of an earlier day really wrote. They are never made anew: players still have them.
#include "life/people/family/Parent.h"
#include "save/SaveTest.h"

using EarlierSaves = SaveTest;

// From when a life had its people and its diary, but no school, work or home.
TEST_F(EarlierSaves, OfTheFirstVersionLoadWithoutAWordAndLiveOn) {
    ASSERT_TRUE(Restart([] {
        const engine::Path sources = std::filesystem::canonical(engine::PackagedPath("looks"));
        for (const DataSaver::Place& place : {SaveFiles::OfAccount(), SaveFiles::OfLife(0)}) {
            DataSaver::DeleteData(place);
            std::filesystem::copy(sources / "../tests/save/version_1_0" / place.path.filename(), place.path);
        }
    }));
    EXPECT_THAT(player.Reads(), testing::Not(testing::HasSubstr("Save Re")));
    EXPECT_EQ(std::tuple(Life().GetFullName(), Life().age, Life().money), std::tuple("Ada Obi", 28, 86150.43));
    EXPECT_EQ(Life().stats.at(Stat::intelligence), 77);
    EXPECT_EQ(Life().parent1->GetSurname(), "Obi");
    EXPECT_FALSE(Life().friends.empty() || Life().siblings.empty());
    EXPECT_EQ(Life().newEventLog.size(), 29u);

    player.AnswerAll();
    auto& tabs = dynamic_cast<ui::List&>(*player.Look("sideTabs"));
    for (int tab = 0; tab < tabs.Count(); tab++) {
        player.TryPress("sideTabs." + std::to_string(tab));
        player.AnswerAll();
    }
    EventsManager::instance->disableRandomDeath = true;
    player.Age(3);
    ASSERT_TRUE(Restart());
    EXPECT_EQ(Life().age, 31);
}

TEST_F(EarlierSaves, CallAVideoCreatorByAnotherName) {
    Life().parent1->t2JobTitle = "VadErare";
    Saves().Save();
    ASSERT_TRUE(Restart());
    EXPECT_EQ(Life().parent1->t2JobTitle, "Video Creator");
}
