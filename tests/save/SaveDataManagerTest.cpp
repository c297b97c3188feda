// When saves reach the disk, and what the player gets when something is wrong with it.
#include "core/EventsManager.h"
#include "engine/Device.h"
#include "progression/achievements/AchievementManager.h"
#include "save/SaveTest.h"
#include "ui/modal/ModalManager.h"

namespace {

using testing::ElementsAre;
using testing::HasSubstr;
using testing::SizeIs;

// Follows a save from the request to the disk, and back into the game at the next start. A request
// waits in memory until there are ten of them, ten seconds have passed, it is forced, or the game
// pauses or quits. SaveMoney marks each request with an amount, so the money found in the file or
// its backup tells which one got there. The Loading tests use the same fixture, damage or replace
// files between two runs, and check which copy the game picks and what it tells the player.
struct Saving : SaveTest {
    static void SaveMoney(double money, bool force = false) {
        Life().money = money;
        Saves().Save(force);
        engine::RunFrames(3);
    }
    static double MoneyInBackup() { return ReadSave<GameData>(BackupOf(SaveFiles::OfLife(0)))->money; }
    static void WaitForWrite() {
        // The limit makes a write that never succeeds fail the test instead of hanging it.
        for (int frames = 0; frames < 700 && Saves().HasPendingCacheChanges(); frames++) engine::RunFrames();
    }
};

TEST_F(Saving, NamesItsFiles) {
    EXPECT_EQ(SaveFiles::OfLife(3).path.filename(), "unicornsXX3.dat");
    GameController::instance->isBeta = true;
    EXPECT_EQ(SaveFiles::OfLife(0).path.filename(), "unicornsXX_BETA.dat");
    // The old name has no _BETA, even though the beta is switched on here.
    EXPECT_EQ(SaveFiles::OfLife(2).legacyPath.filename(), "unicornsX2.dat");
    EXPECT_EQ(SaveFiles::OfAccount().path.filename(), "snekXX_BETA.dat");
}

TEST_F(Saving, WritesTheTenthSaveAndBacksItUp) {
    // Or each dollar more would be progress, which saves the account as well.
    AchievementManager::DebugCompleteAllAchievementsInList({AchievementUtils::MONEY});
    // Nine requests in separate frames leave the 0 on disk, and the tenth writes both the file and
    // its backup.
    for (int money = 1; money <= 9; money++) SaveMoney(money);
    EXPECT_EQ(LifeOnDisk()->money, 0);
    SaveMoney(10);
    EXPECT_EQ(LifeOnDisk()->money, 10);
    EXPECT_EQ(MoneyInBackup(), 10);
    EXPECT_FALSE(Saves().HasPendingCacheChanges());
}

TEST_F(Saving, WritesAfterTenSecondsWhatWasSavedAndNothingLater) {
    SaveMoney(1);
    // This change is never handed to Save. The file must end up with 1, because it gets the life
    // as it was at the request and not as it is when the time is up.
    Life().money = 2;
    engine::RunFor(9);
    EXPECT_EQ(LifeOnDisk()->money, 0);
    engine::RunFor(1);
    EXPECT_EQ(LifeOnDisk()->money, 1);
    // A write that is due to the time alone leaves the backup as it was.
    EXPECT_EQ(MoneyInBackup(), 0);
}

TEST_F(Saving, TheSavesOfOneFrameAreOneAndStayWithTheirLifeAndYear) {
    // Twenty requests would reach ten twice over if they were counted one by one, but they share a
    // frame.
    for (int money = 1; money <= 20; money++) Life().money = money, Saves().Save();
    engine::RunFrames(3);
    EXPECT_EQ(LifeOnDisk()->money, 0) << "It counted as ten saves or more";

    Life().money = 21, Saves().Save();
    {
        // While this lives, the year is unfinished. The pause may write the 21 requested before
        // it, but not the 22 that belongs to the year.
        const auto year = Saves().DeferLifeSaves();
        Life().money = 22;
        engine::device->onPause();
    }
    EXPECT_EQ(LifeOnDisk()->money, 21);

    // The request and the change of life fall in the same frame, so Ada's 22 must reach slot 0
    // before Bo takes her place in memory.
    Saves().Save();
    BeginLife("Bo", 1);
    EXPECT_EQ(LifeOnDisk(0)->money, 22);
}

TEST_F(Saving, ASaveDuringAWriteStaysPending) {
    Saves().Save(true);
    // One frame is enough to start the write but not to finish it, which the next line makes sure
    // of.
    engine::RunFrames();
    ASSERT_TRUE(Saves().IsSaving());
    SaveMoney(2);
    WaitForWrite();
    EXPECT_EQ(LifeOnDisk()->money, 2);
}

TEST_F(Saving, PausingAndQuittingWriteWhatIsPending) {
    SaveMoney(1);
    engine::device->onPause();
    EXPECT_EQ(LifeOnDisk()->money, 1);
    SaveMoney(2);
    ASSERT_TRUE(Restart());
    EXPECT_EQ(Life().money, 2);
}

TEST_F(Saving, WithoutAutoSaveOnlyTheButtonWritesTheLife) {
    SaveMoney(1);
    player.Press("saveSettingsBtn");
    player.Press("autoSaveToggle");
    SaveMoney(2);
    Account().lifePoints = 5;
    Saves().SaveSecureOnly();
    // This is longer than the ten seconds after which a pending save would be written, so the 2
    // had its chance.
    engine::RunFor(11);
    engine::device->onPause();
    EXPECT_EQ(LifeOnDisk()->money, 1) << "It was waiting when they were switched off";
    EXPECT_EQ(AccountOnDisk()->lifePoints, 5);

    player.Press("manualSaveBtn");
    EXPECT_THAT(player.Reads(), HasSubstr("saved successfully"));
    EXPECT_EQ(LifeOnDisk()->money, 2);
    EXPECT_EQ(MoneyInBackup(), 2);
}

TEST_F(Saving, AFullDiskCostsNothingIsToldOnceAndIsTriedAgain) {
    {
        const FullDisk full;
        SaveMoney(1, true);
        EXPECT_THAT(player.Reads(), HasSubstr("could not be saved"));
        player.Press("Okay");
        // Long enough for the ten-second wait to pass twice. Later failures must not open a dialog
        // or report another error.
        engine::RunFor(25);
        EXPECT_FALSE(player.HasDialog());
    }
    EXPECT_THAT(Errors::TakeReported(), SizeIs(1));
    EXPECT_EQ(LifeOnDisk()->money, 0);
    // Nothing asks for a save again: the failed one has stayed pending and succeeds once there is
    // room.
    WaitForWrite();
    EXPECT_EQ(LifeOnDisk()->money, 1);
    EXPECT_EQ(MoneyInBackup(), 1);
}

TEST_F(Saving, TheButtonSaysSoWhenItFailed) {
    player.Press("saveSettingsBtn");
    {
        const FullDisk full;
        player.Press("manualSaveBtn");
    }
    EXPECT_THAT(player.Reads(), HasSubstr("could not be saved"));
    player.Press("Okay");
    EXPECT_STREQ(player.Front().Name(), "SaveSettingsModal");
    EXPECT_THAT(Errors::TakeReported(), SizeIs(1));
}

TEST_F(Saving, TheLifeAndTheAccountAreWrittenTogether) {
    SaveMoney(1);
    // One request for the life would go on waiting, but a forced write of the account takes it
    // along.
    Saves().SaveSecureOnly(true);
    engine::RunFrames(3);
    EXPECT_EQ(LifeOnDisk()->money, 1);
}

TEST_F(Saving, AYearIsSavedWithAllItsAnswersOrNotAtAll) {
    const auto beginYear = [this] {
        const auto askTwice = [] {
            for (const char* title : {"A gift", "An inheritance"})
                ModalManager::instance->CreateGenericConfirmModal(title, "", "cash", [] {
                    Life().money += 10;
                    Saves().Save();
                });
        };
        // The two questions stand for a year that is still waiting for answers. Each answer adds
        // 10 and asks for a save, which must be held back until the last one is given.
        EventsManager::instance->yearSteps = {{"Birthday", [] { Life().age++; }}, {"Gifts", askTwice}};
        player.Press("advanceBtn");
        player.Press("Okay");
    };
    beginYear();
    // One question is still open, so the birthday and the first 10 are lost together and the life
    // is as it was before the year.
    ASSERT_TRUE(Restart());
    EXPECT_EQ(Life().age, 0);
    EXPECT_EQ(Life().money, 0);

    beginYear();
    player.Press("Okay");
    ASSERT_TRUE(Restart());
    EXPECT_EQ(Life().age, 1);
    // 20 comes from the two answers of this year; 30 would mean that the abandoned one had left
    // its 10 behind.
    EXPECT_EQ(Life().money, 20);
}

using Loading = Saving;

TEST_F(Loading, ADeadLifeStaysDeadPaysOnceAndCanBeRevived) {
    Life().currLPGain = 7;
    EventsManager::instance->instaDieOnAge = true;
    player.Press("advanceBtn");
    ASSERT_TRUE(Restart());
    EXPECT_TRUE(Life().isDead);
    EXPECT_FALSE(player.Look("advanceBtn"));
    player.Press("newGameBtn");
    EXPECT_TRUE(player.SeesDeath());
    // The 7 points were paid at the death. Loading the dead life and looking at the death again
    // must not pay them a second time.
    EXPECT_EQ(Account().lifePoints, 7);

    player.Press("anotherYearBtn");
    player.Press("Buy");
    ASSERT_TRUE(Restart());
    // Another year costs 5, and 7 - 5 = 2.
    EXPECT_EQ(Account().lifePoints, 2);
    player.Age();
    EXPECT_EQ(Life().age, 2);
}

TEST_F(Loading, AFirstLaunchIsQuiet) {
    EXPECT_FALSE(
        Restart([] { DataSaver::DeleteData(SaveFiles::OfAccount()), DataSaver::DeleteData(SaveFiles::OfLife(0)); }));
    EXPECT_FALSE(player.HasDialog());
    EXPECT_THAT(SaveFileNames(), ElementsAre());
}

TEST_F(Loading, ADamagedLifeComesBackFromItsBackupAndThePlayerIsTold) {
    SaveMoney(1, true);
    // The forced save put 1 in the file and the backup. This one is written when the game quits
    // and leaves the backup alone, so 1 is what comes back.
    SaveMoney(2);
    ASSERT_TRUE(Restart([] { Damage(SaveFiles::OfLife(0).path); }));
    EXPECT_EQ(Life().money, 1);
    EXPECT_THAT(player.Reads(), HasSubstr("Save Restored"));
}

TEST_F(Loading, ALifeThatCantBeReadKeepsItsSlotWhenANewOneBegins) {
    const auto place = SaveFiles::OfLife(0);
    EXPECT_FALSE(Restart([&] { Damage(place.path), Damage(BackupOf(place)); }));
    EXPECT_THAT(player.Reads(), HasSubstr("life data could not be loaded"));
    EXPECT_THAT(Errors::TakeReported(), SizeIs(2));
    const auto damaged = engine::ReadFile(place.path);
    player.Press("Okay");
    player.Type("firstNameInput", "Bo");
    player.Press("confirmBtn");
    // Slot 0 still counts as taken although its life can't be read, so Bo goes to slot 1 and the
    // damaged bytes stay for a later rescue.
    EXPECT_EQ(LifeOnDisk(1)->firstName, "Bo");
    EXPECT_EQ(engine::ReadFile(place.path), damaged);
}

TEST_F(Loading, ALostAccountLosesNoLife) {
    BeginLife("Bo", 3);
    BeginLife("Cy", 4);
    ASSERT_TRUE(Restart([] {
        for (const auto& place : {SaveFiles::OfAccount(), SaveFiles::OfLife(4)})
            Damage(place.path), Damage(BackupOf(place));
        const auto ada = LifeOnDisk(0);
        // An early time makes Bo the life that was played last, so the game has to choose by time
        // and not by the lowest slot.
        ada->lastModified = "1";
        DataSaver::SaveData(DataSaver::TakeSnapshot(*ada), SaveFiles::OfLife(0).path);
    }));
    EXPECT_EQ(Life().firstName, "Bo");
    EXPECT_THAT(player.Reads(), HasSubstr("problem loading your data"));
    EXPECT_THAT(Errors::TakeReported(), ElementsAre(HasSubstr("ERROR LOADING SECURE DATA")));
    EXPECT_THAT(SaveFileNames(), testing::IsSupersetOf({"snekXX.dat.old1", "snekXX.dat.bac.old1"}));
    std::map<int, std::string> names;
    for (const auto account = AccountOnDisk(); const auto& row : account->saveSlotsList)
        names[row.slotId] = row.firstName;
    // The rows are rebuilt from the files. Even the unreadable one in slot 4 gets a row, or its
    // slot would look free.
    EXPECT_EQ(names, (std::map<int, std::string>{{0, "Ada"}, {3, "Bo"}, {4, "Damaged"}}));
}

TEST_F(Loading, RowsThatTheFilesDontBearOutAreDropped) {
    // A second row for slot 0, a row for a slot without a file, and a number that is no slot. The
    // current slot points to the second of these and has to fall back to 0.
    Account().saveSlotsList.insert(Account().saveSlotsList.end(), {{{0}}, {{2}}, {{-7}}});
    Account().currentSaveSlot = 2;
    Saves().SaveSecureOnly();
    ASSERT_TRUE(Restart());
    EXPECT_THAT(Account().saveSlotsList, ElementsAre(testing::Field(&SaveSlotData::firstName, "Ada")));
    EXPECT_EQ(Account().currentSaveSlot, 0);
}

TEST_F(Loading, FillsInWhatAnOldSaveLacks) {
    ASSERT_TRUE(Restart([] {
        engine::WriteFile(SaveFiles::OfLife(0).path, R"({"firstName":"Old","gender":"male","country":"Ghana","age":30,
            "id":{"value":"00000000-0000-0000-0000-000000000000"}})");
    }));
    EXPECT_EQ(Life().displayCountry, "Ghana");
    EXPECT_TRUE(Life().avatarData);
    EXPECT_GT(Life().socialEnergyMax, 0);
    EXPECT_FALSE(Life().id.IsEmpty());
}

TEST_F(Loading, SavesFromElsewhereReplaceAllOrNothing) {
    BeginLife("Bo", 1);
    const auto account = std::make_shared<SecureGameData>();
    const auto life = LifeOnDisk();
    life->firstName = "Far";
    // Both rows say Far, but slot 0 will keep Ada's file, so its row is wrong on purpose.
    account->saveSlotsList = {SaveSlotUtils::Summarize(*life, 1), SaveSlotUtils::Summarize(*life, 0)};
    account->currentSaveSlot = 1;
    // Refused, because the account names slot 1 as current and no life is given for it.
    EXPECT_FALSE(Await(Saves().ReplaceSaves(account, {{0, life}})));
    const auto before = SaveFileNames();
    {
        const FullDisk full;
        EXPECT_FALSE(Await(Saves().ReplaceSaves(account, {{1, life}})));
    }
    EXPECT_THAT(Errors::TakeReported(), SizeIs(1));
    EXPECT_EQ(SaveFileNames(), before);
    EXPECT_EQ(Life().firstName, "Bo");

    const auto swap = Saves().ReplaceSaves(account, {{1, life}});
    // These are requested while the swap is under way and must not put the old life or account
    // back over the new ones.
    Saves().Save(true), Saves().SaveSecureOnly(true);
    ASSERT_TRUE(Await(swap));
    EXPECT_EQ(&Life(), life.get());
    // With the main file damaged, Far has to come from the backup, so the swap must have replaced
    // that too.
    ASSERT_TRUE(Restart([] { Damage(SaveFiles::OfLife(1).path); }));
    EXPECT_EQ(Life().firstName, "Far");
    EXPECT_EQ(Account().id, account->id);
    EXPECT_EQ(SaveSlotUtils::GetSaveSlotData(0)->firstName, "Ada");
    EXPECT_EQ(ReadSave<GameData>(SaveFiles::OfLife(1).path.string() + ".old1")->firstName, "Bo");
}

}  // namespace
