// What save/README.md promises of two games, a failing device, other versions, and saving by hand.
#include "core/EventsManager.h"
#include "engine/Device.h"
#include "engine/Preferences.h"
#include "life/people/children/Child.h"
#include "life/people/love/Partner.h"
#include "save/SaveTest.h"
#include "util/ZtUtils/Constants.h"

#include <fcntl.h>
#include <sys/file.h>
#include <sys/wait.h>
#include <unistd.h>

namespace {

namespace fs = std::filesystem;
using testing::HasSubstr;

// Brings about the ways in which a save could be lost, then checks the files themselves as well as
// what the player reads. WholeFolder waits for the disk lane and takes a picture of the folder, so
// that two pictures can be compared. BadSector and OtherGame spoil the surroundings while they
// live and put them right in their destructors, which is why the tests confine them to blocks.
// SavingByHand looks at deaths, revivals and new lives with auto-save switched off.
std::map<engine::Path, std::string> WholeFolder() {
    engine::WaitFor(engine::Lane::DISK);
    std::map<engine::Path, std::string> files;
    for (const auto& file : fs::directory_iterator(engine::PrivateFolder()))
        files[file] = file.is_symlink() ? "a link" : engine::ReadFile(file).value();
    return files;
}

// While this lives, reading that file ends in an I/O error: nothing lies at the start of a process's memory.
struct BadSector {
    explicit BadSector(engine::Path file) : file(file), bytes(engine::ReadFile(file).value()) {
        fs::remove(file);
        fs::create_symlink("/proc/self/mem", file);
    }
    ~BadSector() {
        // A game that had set the unreadable file aside or written over it would have left no link
        // here.
        EXPECT_TRUE(fs::is_symlink(file)) << "It was moved or replaced";
        fs::remove(file);
        engine::WriteFile(file, bytes);
    }

    engine::Path file;
    std::string bytes;
};

// Holds the folder from a process of its own, until that is killed.
struct OtherGame {
    // flock ties the lock to the open file, not to the process. The forked child inherits that
    // open file, so once the parent has closed its own descriptor the child alone holds the lock.
    // LOCK_NB fails at once where a plain lock would hang.
    OtherGame() {
        const int folder = open(engine::PrivateFolder().c_str(), O_RDONLY);
        EXPECT_EQ(flock(folder, LOCK_EX | LOCK_NB), 0) << "A game that has ended still holds the folder";
        if ((process = fork()) == 0) pause(), _exit(0);
        close(folder);
    }
    // The child's descriptors are closed by the time it is reaped, so the lock is gone before the
    // next start.
    ~OtherGame() { kill(process, SIGKILL), waitpid(process, nullptr, 0); }

    pid_t process;
};

using NeverLost = SaveTest;

TEST_F(NeverLost, ASecondGameSaysSoAndTouchesNothingAndAKilledOneLeavesNoLock) {
    const int folder = open(engine::PrivateFolder().c_str(), O_RDONLY);
    // A second open() has a lock of its own even within one process, so it clashes with the
    // game's.
    EXPECT_NE(flock(folder, LOCK_EX | LOCK_NB), 0) << "A running game doesn't hold its folder";
    close(folder);

    player.Quit();
    {
        const OtherGame first;
        const auto before = WholeFolder();
        EXPECT_FALSE(Restart());
        EXPECT_THAT(player.Reads(), HasSubstr("already open"));
        engine::Preferences::SetInt("anything", 1);
        Saves().SaveSecureOnly(true);
        player.Press("Okay");
        EXPECT_FALSE(player.UseAnyControl());
        player.Quit();
        EXPECT_EQ(WholeFolder(), before);
    }
    EXPECT_TRUE(Restart());
}

TEST_F(NeverLost, WhatTheDeviceCantReadStaysAsItIsAndLoadsAtTheNextTry) {
    Account().lifePoints = 40;
    engine::Preferences::SetInt("anything", 1);
    ASSERT_TRUE(Await(Saves().SaveNow()));
    for (const DataSaver::Place& place : {SaveFiles::OfAccount(), SaveFiles::OfLife(0)}) {
        player.Quit();
        const auto names = SaveFileNames();
        {
            // The preferences can't be read either, so the 2 that is set below must not replace
            // the 1 in the file.
            const BadSector file(place.path), preferences(engine::PrivateFolder() / "preferences.json");
            EXPECT_FALSE(Restart());
            EXPECT_THAT(player.Reads(), HasSubstr("could not read"));
            player.Press("Okay");
            engine::Preferences::SetInt("anything", 2);
            Saves().SaveSecureOnly(true);
            engine::device->onPause();
            EXPECT_EQ(SaveFileNames(), names);
        }
        EXPECT_THAT(Errors::TakeReported(), testing::Contains(HasSubstr("ERROR LOADING")));
        // This also leaves a running game, which the second round begins by quitting.
        player.Press("Try Again");
        EXPECT_EQ(Life().firstName, "Ada");
        EXPECT_EQ(Account().lifePoints, 40);
        EXPECT_EQ(engine::Preferences::GetInt("anything"), 1);
    }
}

TEST_F(NeverLost, TheSaveOfANewerVersionIsKeptWholeAndOnce) {
    const engine::Path path = SaveFiles::OfLife(0).path;
    Life().version = "10.0.0";
    std::string newer = DataSaver::TakeSnapshot(Life()).ToDocument();
    newer.insert(newer.find("\"firstName\""), R"("spaceships":[1,2],)");
    constexpr std::string_view NO_PETS = R"("pets":[)";
    // No comma follows the new pet, so the list has to be empty or the document would be
    // malformed.
    newer.insert(newer.find(NO_PETS) + NO_PETS.size(), R"({"__type":"Robot,Brindle","name":"Bolt"})");
    // Both starts meet the same newer file, and the second must not add another copy.
    for (int start = 0; start < 2; start++) {
        ASSERT_TRUE(Restart([&] { engine::WriteFile(path, newer); }));
        player.TryPress("Close");  // What is new in this version.
        EXPECT_THAT(player.Reads(), HasSubstr("newer version"));
        ASSERT_TRUE(Await(Saves().SaveNow()));
    }
    EXPECT_EQ(DataSaver::Unwrap(engine::ReadFile(path.string() + ".newer1").value()), newer);
    EXPECT_FALSE(fs::exists(path.string() + ".newer2"));
    ASSERT_TRUE(Restart());
    EXPECT_FALSE(player.HasDialog());
}

TEST_F(NeverLost, OnlyTheNewestFilesThatWereSetAsideAreKept) {
    const DataSaver::Place place = SaveFiles::OfLife(1);
    // Eleven rounds go past 9, where sorting numbers as text would put "10" before "9". Slot 1 has
    // no life whose files could be mixed in.
    for (int number = 1; number <= 11; number++) {
        engine::WriteFile(place.path, std::to_string(number));
        DataSaver::SetAside(place);
    }
    std::set<std::string> kept;
    for (const auto& [file, bytes] : WholeFolder())
        if (file.string().starts_with(place.path.string())) kept.insert(bytes);
    EXPECT_EQ(kept, (std::set<std::string>{"9", "10", "11"}));
}

TEST_F(NeverLost, ALifeThatFollowsADeathHasItsOwnBackupAtOnce) {
    EventsManager::instance->PlayerDeath();
    engine::RunFor(2);
    player.NewLife("Bo");
    // With the main file damaged, the name can only come from the backup, which must no longer be
    // Ada's.
    ASSERT_TRUE(Restart([] { Damage(SaveFiles::OfLife(0).path); }));
    EXPECT_EQ(Life().firstName, "Bo");
}

TEST_F(NeverLost, ARowThatIsRebuiltAtTheStartIsSaved) {
    ASSERT_TRUE(Restart([] { fs::copy(SaveFiles::OfLife(0).path, SaveFiles::OfLife(2).path); }));
    EXPECT_EQ(AccountOnDisk()->saveSlotsList.size(), 2u);
}

struct SavingByHand : SaveTest {
    SavingByHand() { engine::Preferences::SetInt(ZtUtils::PREF_AUTO_SAVE, 0); }
};

TEST_F(SavingByHand, ADeathAndARevivalAreSavedWithTheirPoints) {
    Life().currLPGain = 7;
    EventsManager::instance->instaDieOnAge = true;
    player.Press("advanceBtn");
    ASSERT_TRUE(Restart());
    EXPECT_TRUE(Life().isDead);
    const int points = Account().lifePoints;
    EXPECT_GE(points, 7);

    // Not as the first save since the start.
    ASSERT_TRUE(Await(Saves().SaveNow()));
    // Buying the year costs 5 points. Nobody presses the save button, so the purchase itself has
    // to write the life and the account.
    for (const char* button : {"newGameBtn", "anotherYearBtn", "Buy"}) player.Press(button);
    ASSERT_TRUE(Restart());
    EXPECT_FALSE(Life().isDead);
    EXPECT_EQ(Account().lifePoints, points - 5);
}

TEST_F(SavingByHand, TheSaveStaysUntilAnotherLifeReallyBegins) {
    ASSERT_TRUE(Restart());
    Life().money = 5;
    Saves().Save();
    // Opening the creator and closing it doesn't end the current life, so its 5 stays off the
    // disk, even on a pause. It is written once Bo begins.
    SaveSlotUtils::HandleNewLife(1);
    engine::Settle();
    player.Press("closeBtn");
    engine::device->onPause();
    EXPECT_EQ(LifeOnDisk()->money, 0);
    EXPECT_EQ(ReadSave<GameData>(BackupOf(SaveFiles::OfLife(0)))->money, 0);

    player.NewLife("Bo");
    EXPECT_EQ(LifeOnDisk()->money, 5);
}

}  // namespace
