// No save that can be read may crash the game. All fields of all styles take minutes, so this draws some of them:
//     printf '%s\n' 'live love 35' oddsaves | tools/playtest
#include "save/playtest/OddSaves.h"

#include "life/activities/work/Job.h"
#include "life/people/family/Parent.h"
#include "life/people/friends/Friend.h"
#include "player/Lives.h"
#include "player/LongLife.h"
#include "player/PlayStyle.h"
#include "save/SaveTest.h"
#include "staticdata/DatabaseHelper.h"
#include "staticdata/EduLevel.h"

namespace {

using testing::HasSubstr;

// Puts odd values into saves that can still be parsed, and checks that the game refuses them,
// turns to the backup or mends them, but doesn't crash. The first fixture lives one life per play
// style and hands it to OddSaves, from which it draws the changes to try. OddSave keeps one grown
// life on disk, for changes picked by name and for a null friend in the main file or in both
// copies.
struct OddSavesOfStyle : GameTest, testing::WithParamInterface<std::string> {};

TEST_P(OddSavesOfStyle, AreLivedWithOrRefusedAndNeverCrash) {
    constexpr int AGE = 28, DRAWN = 12;
    LiveUpTo(player, *MakePlayStyle(GetParam(), player), AGE);
    // Errors from the years just lived have to show here, or they would be put down to an odd
    // save.
    ASSERT_THAT(Errors::TakeReported(), testing::IsEmpty());
    OddSaves saves(player);
    for (int count = 0; count < DRAWN; count++) saves.Try(player.Pick(0, int(saves.Count()) - 1));
}
INSTANTIATE_TEST_SUITE_P(EachStyle, OddSavesOfStyle, testing::ValuesIn(StyleNames()),
                         [](const auto& test) { return test.param; });

struct OddSave : SaveTest {
    OddSave() {
        GrowOld(20);
        // Without a job, the currJob changes that are looked up below would have nothing to spoil.
        Life().currJob = std::make_shared<Job>(DatabaseHelper::instance->GetJob(EduLevel(), 0));
        EXPECT_TRUE(Await(Saves().SaveNow()));
    }
    static void PutNullAmongFriends(const engine::Path& path) {
        const auto life = ReadSave<GameData>(path);
        life->friends.at(0) = nullptr;
        DataSaver::SaveData(DataSaver::TakeSnapshot(*life), path);
    }
    const DataSaver::Place place = SaveFiles::OfLife(0);
};

TEST_F(OddSave, ThatOnceCrashedTheGameDoesNoMore) {
    OddSaves saves(player);
    for (const char* change : {"life.pets.* = null", "life.friends.* = null", "life.parent1.name = null",
                               ".unlockableStats.(key) = 77", "life.bodyData.heightType = 77", ".maxHealth = -1",
                               "life.currJob.company = null", "life.currJob.salaries = []"}) {
        size_t index = 0;
        while (index < saves.Count() && !saves.Describe(index).ends_with(change)) index++;
        // A change that is no longer on offer fails here instead of being passed over in silence.
        ASSERT_LT(index, saves.Count()) << change;
        saves.Try(index);
        EXPECT_TRUE(HasLife()) << change;
    }
}

TEST_F(OddSave, GivesWayToASoundBackup) {
    const size_t friends = Life().friends.size();
    ASSERT_TRUE(Restart([&] { PutNullAmongFriends(place.path); }));
    EXPECT_THAT(player.Reads(), HasSubstr("Save Restored"));
    // The full number shows that the backup was loaded, since mending drops the null friend.
    EXPECT_EQ(Life().friends.size(), friends);
}

TEST_F(OddSave, IsMendedOnceWhenThereIsNoSoundOne) {
    const size_t friends = Life().friends.size();
    ASSERT_TRUE(Restart([&] { PutNullAmongFriends(place.path), PutNullAmongFriends(BackupOf(place)); }));
    EXPECT_THAT(player.Reads(), HasSubstr("Save Repaired"));
    EXPECT_EQ(Life().friends.size(), friends - 1);
    EXPECT_THAT(SaveFileNames(), testing::Contains("unicornsXX.dat.old1"));
    // The mended life has been saved, so a second start finds nothing to mend.
    ASSERT_TRUE(Restart());
    EXPECT_FALSE(player.HasDialog());
}

}  // namespace
