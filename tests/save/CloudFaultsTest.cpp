// When the backend fails or holds damaged saves, nothing is lost and the player is told the truth.
#include "engine/Device.h"
#include "online/GameServicesHelper.h"
#include "save/CloudTest.h"

namespace {

using testing::HasSubstr;
using testing::IsEmpty;
using testing::Not;

constexpr int ACCOUNT = Backend::ACCOUNT;

// One request to spoil: its verb, the record it is about (a slot number or ACCOUNT) and the way it
// goes wrong.
struct Mishap {
    const char* verb;
    int subject;
    Fault fault;
};
struct CloudFault : CloudTest, testing::WithParamInterface<Mishap> {
    // Hides the base's Break with three arguments, hence the qualified call.
    void Break() { CloudTest::Break(GetParam().verb, GetParam().subject, GetParam().fault); }
};
// Two empty types, so that each suite can have its own list of mishaps.
struct FailingLoad : CloudFault {};
struct FailingUpload : CloudFault {};

TEST_P(FailingLoad, ChangesNothingAndWorksTheNextTime) {
    PutOtherAccountInCloud();
    const Guid accountId = Account().id;
    SignIn();
    Break();
    Press({"Cloud Data", "Load"});
    EXPECT_THAT(player.Reads(), HasSubstr("could not be found or loaded"));
    EXPECT_THAT(Errors::TakeReported(), Not(IsEmpty()));
    // The account must stay ours even if only one of the lives failed to arrive.
    EXPECT_EQ(Account().id, accountId);

    // Starting again reads from the disk, which shows that the failed load left nothing half
    // written there either.
    ASSERT_TRUE(Restart());
    EXPECT_EQ(Life().firstName, "Ada");
    EXPECT_EQ(Account().id, accountId);
    EXPECT_EQ(Account().saveSlotsList.size(), 1);
    Mend();
    Press({"cloudIconBtn", "Cloud Data", "Load"});
    EXPECT_EQ(Life().firstName, "Esi");
}

// Slot 2 holds Esi, the life in play over there, so a cut save in it fails the whole load. The
// same fault in slot 0 is survivable and has a test of its own below.
INSTANTIATE_TEST_SUITE_P(Cloud, FailingLoad,
                         testing::ValuesIn<std::vector<Mishap>>({{"get", ACCOUNT, Fault::LATE},
                                                                 {"get", ACCOUNT, Fault::NOT_JSON},
                                                                 {"get", ACCOUNT, Fault::OTHER_RECORD},
                                                                 {"get", 0, Fault::REFUSED},
                                                                 {"get", 0, Fault::HALF},
                                                                 {"get", 2, Fault::LATE},
                                                                 {"get", 2, Fault::CUT_SAVE},
                                                                 {"get", 2, Fault::OTHER_RECORD}}));

TEST_P(FailingUpload, StaysPendingAndIsTriedAgain) {
    SignIn();
    player.Press("Okay");
    Break();
    Earn(50);
    WaitForSync();
    EXPECT_THAT(Errors::TakeReported(), Not(IsEmpty()));
    EXPECT_TRUE(Cloud().HasPendingSaves());
    // A failed upload in the background ends quietly, without a dialog.
    EXPECT_FALSE(Cloud().IsUploading() || player.HasDialog());

    Mend();
    // Nothing is earned after the mend, so this upload can only come from what was still pending.
    WaitForSync();
    EXPECT_FALSE(Cloud().HasPendingSaves());
    EXPECT_EQ(LifeInCloud()->money, 50);
}

// Getting the account is on the list because an upload reads the cloud's account before it
// replaces it. An answer that cannot be read counts as a failure too, even to an update.
INSTANTIATE_TEST_SUITE_P(Cloud, FailingUpload,
                         testing::ValuesIn<std::vector<Mishap>>({{"get", ACCOUNT, Fault::HALF},
                                                                 {"update", 0, Fault::REFUSED},
                                                                 {"update", 0, Fault::LATE},
                                                                 {"update", 0, Fault::NOT_JSON},
                                                                 {"update", ACCOUNT, Fault::HALF}}));

TEST_F(CloudTest, TheCloudsAccountNeverNamesALifeThatDidNotArrive) {
    SignIn();
    BeginLife("Bo", 1);
    Break("update", 1, Fault::REFUSED);
    // Slot 1 is refused, so the account in the cloud must not list it. Otherwise the load below
    // would look for a life that is not there.
    EXPECT_EQ(Await(Cloud().SaveAllToCloud(true)), CloudSaveState::ERROR);
    Mend();
    EXPECT_TRUE(Await(Cloud().LoadAllFromCloud()).IsLoaded());
    EXPECT_EQ(Life().firstName, "Ada");
    // Bo never reached the cloud, and loading from it must not remove the local file.
    EXPECT_EQ(LifeOnDisk(1)->firstName, "Bo");
}

TEST_F(CloudTest, AnUnreadableLifeIsToldOfAndLeavesItsCloudCopyAlone) {
    BeginLife("Bo", 1);
    SignIn();
    // Bo is in play, so Ada exists only as this file and her copy in the cloud. The save must
    // report the failure and not take the missing file for a deletion.
    DataSaver::DeleteData(SaveFiles::OfLife(0));
    Press({"Okay", "cloudIconBtn", "saveCloudBtn", "Save"});
    EXPECT_THAT(player.Reads(), HasSubstr("Something went wrong"));
    EXPECT_EQ(LifeInCloud(0)->firstName, "Ada");
}

TEST_F(CloudTest, ALifeThatIsDamagedInTheCloudLeavesOursInItsSlot) {
    PutOtherAccountInCloud();
    SignIn();
    // Slot 0 is not the life in play there, so the load goes on with Esi and counts one life as
    // lost. Ada keeps the slot that the damaged one would have taken.
    Break("get", 0, Fault::CUT_SAVE);
    Press({"Cloud Data", "Load", "Okay"});
    EXPECT_THAT(player.Reads(), HasSubstr("1 of your other lives"));
    EXPECT_EQ(Life().firstName, "Esi");
    EXPECT_EQ(LifeOnDisk(0)->firstName, "Ada");
    Mend();
}

TEST_F(CloudTest, AFullDeviceIsNotBlamedOnTheAccount) {
    PutOtherAccountInCloud();
    SignIn();
    {
        // The disk is full only as long as this object lives; the block ends it before the checks.
        const FullDisk full;
        Press({"Cloud Data", "Load"});
    }
    EXPECT_THAT(player.Reads(), HasSubstr("could not store them"));
    EXPECT_EQ(Life().firstName, "Ada");
    Mend();
}

TEST_F(CloudTest, TheOldStoreIsReadOnlyForALifeThatTheBackendReallyLacks) {
    // Holds a single life under the key of slot 0 and answers every other key with an empty text.
    struct OldStore : online::CloudStore {
        bool IsAvailable() override { return true; }
        std::string Read(const std::string& key) override { return key == "NewGameData_0" ? life : ""; }
        std::string life;
    };
    PutOtherAccountInCloud();
    const auto store = std::make_shared<OldStore>();
    // Takes the life of slot 0 out of the backend and puts it into the old store, so that it
    // exists only there.
    store->life = DataSaver::Encrypt(Server().saves.extract(0).mapped());
    online::services.store = store;
    ASSERT_TRUE(Restart());
    SignIn();

    // A refused request does not prove that the life is missing, so the old store must not be used
    // and the load fails.
    Break("get", 0, Fault::REFUSED);
    EXPECT_FALSE(Await(Cloud().LoadAllFromCloud()).IsLoaded());
    Mend();
    EXPECT_TRUE(Await(Cloud().LoadAllFromCloud()).isLegacy);
    // Once found in the old store, the life is uploaded to the backend by the next sync.
    WaitForSync();
    EXPECT_EQ(LifeInCloud(0)->firstName, "Kofi");
}

TEST_F(CloudTest, TheTitleSaysNoDataOnlyWhenTheBackendDoes) {
    // With all save files gone there is no life to load, so Restart returns false and the title is
    // shown.
    ASSERT_FALSE(Restart([] {
        for (const std::string& name : SaveFileNames()) std::filesystem::remove(engine::PrivateFolder() / name);
    }));
    Break("get", ACCOUNT, Fault::REFUSED);
    player.Press("cloudBtn");
    EXPECT_THAT(player.Reads(), HasSubstr("could not be found or loaded"));
    Mend();
    Press({"Okay", "cloudBtn"});
    EXPECT_THAT(player.Reads(), HasSubstr("no data was found"));
    // Neither the failed attempt nor the empty answer may leave this phone linked.
    EXPECT_FALSE(GameServicesHelper::IsLinked());
}

TEST_F(CloudTest, DeletionSaysWhatHappenedAndNoUploadUndoesIt) {
    SignIn();
    Break("delete", Backend::ANYTHING_ELSE, Fault::REFUSED);
    Press({"Okay", "cloudIconBtn", "deleteCloudBtn", "Delete"});
    EXPECT_THAT(player.Reads(), HasSubstr("An error occurred while deleting"));
    Mend();

    Press({"Okay", "signInBtn", "Okay", "cloudIconBtn", "deleteCloudBtn"});
    // Deliberately not awaited: three frames later the upload is under way when Delete is pressed,
    // and it must not put anything back afterwards.
    Cloud().SaveAllToCloud(true);
    engine::RunFrames(3);
    player.Press("Delete");
    EXPECT_THAT(player.Reads(), HasSubstr("Successfully deleted"));
    WaitForSync();
    EXPECT_THAT(Server().saves, IsEmpty());
}

TEST_F(CloudTest, ASignOutThatFailsIsNotCalledOne) {
    struct Clinging : online::DeveloperGameServices {
        // Fails on every call, so the screen must go on showing the account as signed in.
        void SignOut() override { throw std::runtime_error("Busy"); }
    };
    online::services.gameServices = std::make_shared<Clinging>();
    ASSERT_TRUE(Restart());
    SignIn();
    Press({"Okay", "cloudIconBtn", "signOutBtn", "Yes"});
    EXPECT_THAT(player.Reads(), HasSubstr("An error occurred while signing out"));
    player.Press("Okay");
    EXPECT_THAT(player.Reads(), AllOf(HasSubstr("Logged in as"), Not(HasSubstr("Unlinked"))));
    Mend();
}

TEST_F(CloudTest, NothingIsSentWithoutANetworkOrAfterASignOut) {
    SignIn();
    player.Press("Okay");
    // Forgets the requests of the sign-in, so that the list shows only what is sent from here on.
    engine::http->sent.clear();
    engine::device->isOnline = false;
    Earn(1);
    WaitForSync();
    player.Press("cloudIconBtn");
    EXPECT_THAT(player.Reads(), HasSubstr("Network Error"));
    EXPECT_THAT(engine::http->sent, IsEmpty());

    // The second half turns it round: the network is back, but nobody is signed in.
    engine::device->isOnline = true;
    Press({"Okay", "cloudIconBtn", "signOutBtn", "Yes"});
    EXPECT_THAT(player.Reads(), HasSubstr("Unlinked"));
    engine::http->sent.clear();
    Earn(2);
    WaitForSync();
    Press({"Okay", "cloudIconBtn"});
    EXPECT_THAT(engine::http->sent, IsEmpty());
}

}  // namespace
