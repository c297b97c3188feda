// Whatever the server does, the newest complete save loads or the player is asked.
#include "core/EventsManager.h"
#include "engine/Preferences.h"
#include "online/GameServicesHelper.h"
#include "save/CloudTest.h"
#include "ui/AppScreen.h"
#include "util/ZtUtils/Constants.h"

namespace {

using testing::ElementsAre;
using testing::HasSubstr;
using testing::IsEmpty;
using testing::Not;

constexpr int ACCOUNT = Backend::ACCOUNT;

TEST_F(CloudTest, LivesGoUpByThemselvesAndComeBackOnANewPhone) {
    BeginLife("Bo", 3);
    SignIn();
    EXPECT_THAT(player.Reads(), HasSubstr("Signed In"));
    // The lives go up in slot order and the account last, so that it never lists a life that has
    // not arrived.
    EXPECT_THAT(Server().uploads, ElementsAre(0, 3, ACCOUNT));
    player.Press("Okay");

    Server().uploads.clear();
    Earn(77);
    // Settling alone sends nothing; the upload waits for the sync. Then only slot 3, which
    // changed, goes up with the account, and slot 0 is left out.
    engine::Settle();
    EXPECT_THAT(Server().uploads, IsEmpty());
    WaitForSync();
    EXPECT_THAT(Server().uploads, ElementsAre(3, ACCOUNT));
    player.Press("cloudIconBtn");
    EXPECT_THAT(player.Reads(), AllOf(HasSubstr("Cloud Saved"), HasSubstr("Lives: 2")));

    // An empty Phone has no files, so everything after this comes from the cloud. The restart then
    // shows that it was also written to the disk.
    SwitchTo({});
    player.Press("cloudBtn");
    ASSERT_TRUE(Restart());
    EXPECT_TRUE(GameServicesHelper::instance->IsAuthenticated());
    EXPECT_EQ(Life().money, 77);
    EXPECT_EQ(LifeOnDisk(0)->firstName, "Ada");
}

TEST_F(CloudTest, ALifeThatWasLeftAndASaveDuringAnUploadAreNotForgotten) {
    BeginLife("Bo", 1);
    SignIn();
    Earn(5);
    // Bo is left with 5 that are not yet in the cloud, so the upload must include more than the
    // life in play.
    Await(SaveSlotUtils::HandleSwitchLife(0));
    const auto upload = Cloud().SaveAllToCloud(false);
    // Lets the upload begin, so that the next save falls in the middle of it. The upload succeeds,
    // but the later 9 must stay marked as pending.
    engine::RunFrames();
    Earn(9);
    EXPECT_EQ(Await(upload), CloudSaveState::SUCCESS);
    EXPECT_EQ(LifeInCloud(1)->money, 5);
    EXPECT_TRUE(Cloud().HasPendingSaves());
}

TEST_F(CloudTest, AnotherAccountIsNotOverwrittenUntilThePlayerSaysSo) {
    PutOtherAccountInCloud();
    SignIn();
    EXPECT_THAT(player.Reads(), AllOf(HasSubstr("Conflicting Data"), HasSubstr("Esi Obi"), HasSubstr("Ada Obi")));
    // The question cannot be closed, only answered.
    EXPECT_FALSE(player.Look("closeBtn"));
    Earn(1);
    WaitForSync();
    Press({"Current Data", "Cancel"});
    WaitForSync();

    // A restart forgets the question, but not the danger.
    ASSERT_TRUE(Restart());
    Earn(2);
    WaitForSync();
    // The list was never cleared, so this covers the time before the restart as well: neither
    // earning nor cancelling may send anything.
    EXPECT_THAT(Server().uploads, IsEmpty());
    Press({"Current Data", "Save"});
    EXPECT_THAT(player.Reads(), HasSubstr("Save Synced"));
    Earn(3);
    WaitForSync();
    EXPECT_EQ(LifeInCloud()->money, 3);
}

TEST_F(CloudTest, TheCloudsLifeIsOnScreenAtOnce) {
    PutOtherAccountInCloud();
    SignIn();
    Press({"Cloud Data", "Load"});
    EXPECT_THAT(player.Reads(), HasSubstr("Cloud data was successfully loaded!"));
    // The name on the screen must change at once, without a restart.
    EXPECT_THAT(AppScreen::instance->scene.Get()->Find<ui::Text>("nameText")->Get(), HasSubstr("Esi"));
    EXPECT_FALSE(Cloud().HasConflict());
    ASSERT_TRUE(Restart());
    EXPECT_EQ(Life().firstName, "Esi");
    EXPECT_EQ(LifeOnDisk(0)->firstName, "Kofi");
}

TEST_F(CloudTest, NothingGoesUpWhileThePlayerThinksAboutLoading) {
    Earn(1);
    SignIn();
    Press({"Okay", "cloudIconBtn", "loadCloudBtn"});
    // Earned while the dialog is open. If it were uploaded, the load would bring back 2 and not
    // the 1 that the player was asked about.
    Earn(2);
    WaitForSync();
    player.Press("Load");
    EXPECT_EQ(Life().money, 1);
}

// One account on two phones. The other one has begun Bo's life and earned 100 as Ada; this one knows nothing of it.
struct TwoPhones : CloudTest {
    // Leaves the first phone in play with its question already open: its 1 was earned on top of a
    // save that the other phone has since replaced with 100. SwitchTo returns the phone that is
    // put away, so it can be taken up again later.
    TwoPhones() {
        SignIn();
        const Phone first = SwitchTo({});
        player.Press("cloudBtn");
        BeginLife("Bo", 1);
        Await(SaveSlotUtils::HandleSwitchLife(0));
        Earn(100);
        WaitForSync();
        other = SwitchTo(first);
        Server().uploads.clear();
        Earn(1);
        WaitForSync();
    }

    Phone other;
};

TEST_F(TwoPhones, TheOneThatIsBehindAsksAndGoesOnFromTheCloud) {
    EXPECT_THAT(player.Reads(), AllOf(HasSubstr("Conflicting Data"), HasSubstr("Bo Obi")));
    EXPECT_THAT(Server().uploads, IsEmpty());
    player.Press("Cloud Data");
    // Loading would drop the 1 that was earned here, so the player is warned first.
    EXPECT_THAT(player.Reads(), HasSubstr("lacks the latest progress of Ada Obi"));
    player.Press("Load");
    EXPECT_EQ(Life().money, 100);

    ASSERT_TRUE(Restart());
    // The load has brought this phone up to date, so its next save goes up without a question.
    Earn(101);
    WaitForSync();
    EXPECT_FALSE(player.HasDialog());
    EXPECT_EQ(LifeInCloud()->money, 101);
}

TEST_F(TwoPhones, TheOneThatWasOverruledAsksInItsTurnAndHasLostNothing) {
    Press({"Current Data", "Save"});
    // Now the other phone is the one behind. Its 200 must wait until the player chooses, while the
    // cloud keeps the 1.
    SwitchTo(other);
    Earn(200);
    WaitForSync();
    EXPECT_EQ(LifeInCloud()->money, 1);
    Press({"Current Data", "Save"});
    EXPECT_EQ(LifeInCloud()->money, 200);
    EXPECT_EQ(LifeInCloud(1)->firstName, "Bo");
}

TEST_F(TwoPhones, BothLivesThatWereBegunInOneSlotLiveOn) {
    Press({"Cloud Data", "Cancel"});
    // Slot 1 is free here but holds Bo in the cloud. After the load Bo has slot 1, and Cy moves to
    // slot 2 and is uploaded from there.
    BeginLife("Cy", 1);
    Press({"cloudIconBtn", "Cloud Data", "Load", "Okay"});
    EXPECT_THAT(player.Reads(), HasSubstr("Lives Kept"));
    ASSERT_TRUE(Restart());
    WaitForSync();
    EXPECT_THAT(Account().saveSlotsList, testing::SizeIs(3));
    EXPECT_EQ(LifeOnDisk(1)->firstName, "Bo");
    EXPECT_EQ(LifeOnDisk(2)->firstName, "Cy");
    EXPECT_EQ(LifeInCloud(2)->firstName, "Cy");
}

TEST_F(CloudTest, WhatWasPendingGoesUpAfterARestartAndALostAnswerIsNoConflict) {
    BeginLife("Bo", 1);
    SignIn();
    // The answer about the account gets lost, so the game cannot tell whether it was stored. Its
    // own upload must not look like another phone's at the next sync.
    Break("update", ACCOUNT, Fault::HALF);
    Earn(4);
    WaitForSync();
    Mend();
    Earn(5);
    // Bo is no longer in play when the game restarts, so the 5 goes up only if the pending mark
    // outlives the restart.
    Await(SaveSlotUtils::HandleSwitchLife(0));

    ASSERT_TRUE(Restart());
    WaitForSync();
    EXPECT_FALSE(player.HasDialog());
    EXPECT_EQ(LifeInCloud(1)->money, 5);
    ASSERT_TRUE(Restart());
    EXPECT_FALSE(Cloud().HasPendingSaves());
}

// What can happen to the files of a phone while the game is off.
struct Setback : CloudTest, testing::WithParamInterface<void (*)()> {};

TEST_P(Setback, DoesNotSpreadToTheCloudUnasked) {
    BeginLife("Bo", 1);
    SignIn();
    Earn(50);
    WaitForSync();
    Server().uploads.clear();
    // The setback runs while the game is off. Bo is in play, so the cases cover the current life,
    // the account and a life in another slot.
    ASSERT_TRUE(Restart(GetParam()));
    // Forces a save, which would normally be uploaded. Here it must raise the conflict instead.
    Saves().Save();
    WaitForSync();
    EXPECT_THAT(Server().uploads, IsEmpty());
    EXPECT_TRUE(Cloud().HasConflict());
}

INSTANTIATE_TEST_SUITE_P(Cloud, Setback,
                         testing::ValuesIn<std::vector<void (*)()>>({
                             [] { Damage(SaveFiles::OfLife(1).path); },
                             [] { Damage(SaveFiles::OfAccount().path); },
                             [] { DataSaver::DeleteData(SaveFiles::OfLife(0)); },
                         }));

TEST_F(TwoPhones, ALifeThatWasDeletedOnOneIsGoneFromTheOther) {
    Press({"Cloud Data", "Load", "Okay"});
    SaveSlotUtils::DeleteSaveSlot(1);
    engine::Settle();
    Press({"Delete", "Okay"});
    // This phone still has Bo. Its load must remove him, and its next upload must send only slot 0
    // and the account, without bringing him back.
    SwitchTo(other);
    Earn(200);
    WaitForSync();
    Press({"Cloud Data", "Load", "Okay"});
    EXPECT_THAT(player.Reads(), HasSubstr("deleted on another device"));
    Server().uploads.clear();
    ASSERT_TRUE(Restart());
    Earn(300);
    WaitForSync();
    EXPECT_EQ(Account().saveSlotsList.size(), 1u);
    EXPECT_THAT(Server().uploads, ElementsAre(0, ACCOUNT));
}

TEST_F(TwoPhones, ALifeThatWasFollowedByAnotherOnOneIsNotKeptOnTheOther) {
    Press({"Cloud Data", "Load", "Okay"});
    // Ada dies and Cy follows her in the same slot. The other phone's Ada is therefore an earlier
    // life of that slot and is not moved to a third one, unlike a life begun separately.
    EventsManager::instance->PlayerDeath();
    engine::RunFor(2);
    player.NewLife("Cy");
    WaitForSync();
    SwitchTo(other);
    Earn(200);
    WaitForSync();
    Press({"Cloud Data", "Load"});
    EXPECT_EQ(Life().firstName, "Cy");
    EXPECT_EQ(Account().saveSlotsList.size(), 2u);
}

TEST_F(CloudTest, ADamagedAccountThereIsReplacedAtThePlayersWordAndNotFoundIsNoSave) {
    // A "not found" answer means an empty cloud, so the first upload goes ahead without a
    // question.
    Server().saysNotFound = true;
    SignIn();
    EXPECT_THAT(Server().uploads, ElementsAre(0, ACCOUNT));
    player.Press("Okay");

    // Cuts the account short so that it cannot be read. Uploads then stop, and the 5 stays out of
    // the cloud until the player agrees to replace it.
    Server().saves[ACCOUNT].resize(20);
    Earn(5);
    WaitForSync();
    EXPECT_THAT(Errors::TakeReported(), Not(IsEmpty()));
    EXPECT_EQ(LifeInCloud()->money, 0);
    Press({"Replace", "Okay"});
    Earn(6);
    WaitForSync();
    EXPECT_EQ(LifeInCloud()->money, 6);
}

TEST_F(CloudTest, GetsNothingThatTheDiskLacks) {
    SignIn();
    player.Press("Okay");
    // Without automatic saving the 5 exists only in memory, so the sync has nothing new to send.
    // Saving by hand writes the disk and the cloud together.
    engine::Preferences::SetInt(ZtUtils::PREF_AUTO_SAVE, 0);
    Earn(5);
    WaitForSync();
    EXPECT_EQ(LifeInCloud()->money, 0);
    Press({"cloudIconBtn", "saveCloudBtn", "Save"});
    EXPECT_EQ(LifeInCloud()->money, 5);
    EXPECT_EQ(LifeOnDisk()->money, 5);
}

TEST_F(CloudTest, ALifeOfANewerVersionIsKeptWholeBeforeItIsTakenOver) {
    SignIn();
    const auto life = LifeInCloud();
    life->version = "10.0";
    Server().saves[0] = DataSaver::SaveDataToByteArray(DataSaver::TakeSnapshot(*life));
    EXPECT_TRUE(Await(Cloud().LoadAllFromCloud()).isFromNewerVersion);
    // The file as the newer version wrote it is set aside under its own name, so what this version
    // cannot read is not lost.
    EXPECT_THAT(SaveFileNames(), testing::Contains("unicornsXX.dat.newer1"));
}

TEST_F(CloudTest, TheTitleAsksBeforeItLoadsOverLives) {
    SignIn();
    Earn(60);
    BeginLife("Bo", 1);
    const auto place = SaveFiles::OfLife(1);
    // Damages the file and its backup, so that the life in play cannot be restored and the game
    // stops at the title. Ada's 60 is still on the disk, which is why the load has to ask.
    ASSERT_FALSE(Restart([&] { Damage(place.path), Damage(BackupOf(place)); }));
    Errors::TakeReported();
    Press({"Okay", "closeBtn", "cloudBtn"});
    EXPECT_THAT(player.Reads(), HasSubstr("lacks the latest progress of Ada Obi"));
    player.Press("Cancel");
    EXPECT_EQ(LifeOnDisk(0)->money, 60);
    Press({"cloudBtn", "Load"});
    EXPECT_EQ(Life().firstName, "Ada");
}

TEST_F(CloudTest, ALifeThatALoadLeftInItsSlotGoesUp) {
    BeginLife("Bo", 1);
    PutOtherAccountInCloud();
    SignIn();
    Press({"Cloud Data", "Load"});
    WaitForSync();
    // The cloud fills slots 0 and 2 and leaves Bo in slot 1, which the cloud's account did not
    // know, so he has to go up as well.
    EXPECT_THAT(Server().uploads, ElementsAre(1, 2, ACCOUNT));
}

}  // namespace
