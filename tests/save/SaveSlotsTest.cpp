// The list of lives, as a player uses it.
#include "save/SaveTest.h"

namespace {

using testing::HasSubstr;
using testing::SizeIs;

// Goes through the list of lives by pressing its buttons, then compares the life in memory, the
// account's rows and the files. The fixture's own Press opens the list first and agrees to a
// switch if asked, while player.Press acts on whatever is in front. BeginLife fills slots without
// going through the list. Between them the tests create, replace, switch and delete lives, and
// check that a refusal or a failure leaves the current life where it was.
struct SaveSlots : SaveTest {
    void OpenList() {
        player.Press("settingsBtn");
        player.Press("switchLifeBtn");
    }
    void Press(const std::string& button) {
        OpenList();
        player.Press(button);
        player.TryPress("Switch");
    }
    void CreateCharacter(const std::string& name) {
        player.Type("firstNameInput", name);
        player.Press("confirmBtn");
        engine::Settle();
    }
};

TEST_F(SaveSlots, OfferTheLowestFreeSlotUntilAllAreTaken) {
    // 3725 seconds are 3600 + 2 * 60 + 5, shown as 01h 02m 05s.
    Life().playTimeSeconds = 3725;
    SaveSlotUtils::UpdateCurrentSaveSlot();
    BeginLife("Bo", 3), BeginLife("Cy", 1);
    EXPECT_EQ(SaveSlotUtils::GetAvailableSlotId(), 2);
    OpenList();
    EXPECT_THAT(player.Reads(), testing::AllOf(HasSubstr("01h 02m 05s"), HasSubstr("N/A"), HasSubstr("New Life")));
    // The number in a button's path is the place in the list, not the slot: Cy has slot 1 but was
    // begun third. As the current life, Cy can be neither selected nor deleted here.
    EXPECT_TRUE(player.Look("slots.2.currentBanner"));
    EXPECT_FALSE(player.Look("slots.0.currentBanner"));
    EXPECT_ANY_THROW(player.Press("slots.2.selectBtn"));
    EXPECT_ANY_THROW(player.Press("slots.2.deleteBtn"));
    player.Press("closeBtn");

    // Slots 0 to 4 are now taken, so the entry for a new life has to go.
    BeginLife("Di", 2), BeginLife("Ed", 4);
    EXPECT_EQ(SaveSlotUtils::GetAvailableSlotId(), SaveSlotUtils::NO_SLOT);
    OpenList();
    EXPECT_THAT(player.Reads(), testing::Not(HasSubstr("New Life")));
}

TEST_F(SaveSlots, ANewLifeGetsItsOwnSlotAndClosingTheCreatorChangesNothing) {
    Press("slots.1.selectBtn");
    player.Press("closeBtn");
    Life().money = 5;
    ASSERT_TRUE(Await(Saves().SaveNow()));
    EXPECT_EQ(LifeOnDisk(0)->money, 5);
    // Opening the creator must not reserve the slot or write anything for it.
    EXPECT_FALSE(DataSaver::HasAnyCopy(SaveFiles::OfLife(1)));

    Press("slots.1.selectBtn");
    CreateCharacter("Bo");
    EXPECT_EQ(LifeOnDisk(0)->firstName, "Ada");
    EXPECT_EQ(LifeOnDisk(1)->firstName, "Bo");
    EXPECT_EQ(AccountOnDisk()->currentSaveSlot, 1);
    EXPECT_THAT(AccountOnDisk()->saveSlotsList, SizeIs(2));
}

TEST_F(SaveSlots, WithoutAFreeSlotANewLifeAsksAndKeepsTheOldFiles) {
    for (int slotID = 1; slotID < SaveSlotUtils::MAX_SAVE_SLOTS; slotID++) BeginLife("Ed", slotID);
    // The lives in slots 1 to 4 are all called Ed, so only the id tells which one was replaced. It
    // is the current one, in slot 4.
    const Guid replaced = Life().id;
    bool isCreated = false;
    for (const char* answer : {"Cancel", "Replace"}) {
        EXPECT_FALSE(player.HasDialog());
        SaveSlotUtils::CreateLifeInFreeSlot([&] { isCreated = true; });
        engine::Settle();
        EXPECT_THAT(player.Reads(), HasSubstr("in place of your life as Ed Obi"));
        player.Press(answer);
    }
    CreateCharacter("Flo");
    EXPECT_TRUE(isCreated);
    EXPECT_THAT(Account().deletedLives, testing::Contains(replaced)) << "Or the cloud would bring it back";
    EXPECT_EQ(LifeOnDisk(4)->firstName, "Flo");
    EXPECT_EQ(SaveSlotUtils::GetSaveSlotData(4)->firstName, "Flo");
    EXPECT_EQ(ReadSave<GameData>(SaveFiles::OfLife(4).path.string() + ".old1")->firstName, "Ed");
}

TEST_F(SaveSlots, TwoLivesOfOneNameAreNeverMixedUp) {
    const Guid first = Life().id;
    BeginLife("Ada", 1);
    Life().money = 7;
    Press("slots.0.selectBtn");
    EXPECT_EQ(Life().id, first);
    // The 7 was never saved by hand, so the switch must have written it, and to the slot of the
    // second Ada.
    EXPECT_EQ(LifeOnDisk(1)->money, 7);
    ASSERT_TRUE(Restart());
    EXPECT_EQ(Life().id, first);
    EXPECT_EQ(Account().currentSaveSlot, 0);
}

TEST_F(SaveSlots, PointsToComeAndRevivalsStayWithTheirLife) {
    const auto gathered = [] {
        return std::tuple(Life().currLPGain, Life().anotherYearsLeft, Life().anotherYearsInitCount);
    };
    Life().currLPGain = 3, Life().anotherYearsLeft = 4, Life().anotherYearsInitCount = 1;
    Press("slots.1.selectBtn");
    CreateCharacter("Bo");
    // A new life starts from nothing; values kept outside the life would show up here as 3, 4 and
    // 1.
    EXPECT_EQ(gathered(), std::tuple(0, 0, 0));
    Press("slots.0.selectBtn");
    EXPECT_EQ(gathered(), std::tuple(3, 4, 1));
}

TEST_F(SaveSlots, ALifeThatCouldNotBeWrittenIsStillThereAfterSwitchingBack) {
    BeginLife("Bo", 1);
    Life().money = 7;
    {
        const FullDisk full;
        // The results are ignored on purpose. Whether a switch is refused or goes through, the 7
        // that can't reach the disk must still be in memory at the end.
        Await(SaveSlotUtils::HandleSwitchLife(0));
        Await(SaveSlotUtils::HandleSwitchLife(1));
    }
    EXPECT_EQ(Life().money, 7);
    EXPECT_THAT(Errors::TakeReported(), SizeIs(1));
}

TEST_F(SaveSlots, AFailedSwitchLeavesTheCurrentLife) {
    BeginLife("Bo", 1);
    Damage(SaveFiles::OfLife(0).path), Damage(BackupOf(SaveFiles::OfLife(0)));
    Press("slots.0.selectBtn");
    EXPECT_THAT(player.Reads(), HasSubstr("problem loading the life"));
    EXPECT_THAT(Errors::TakeReported(), SizeIs(1));
    EXPECT_EQ(Life().firstName, "Bo");
    EXPECT_EQ(Account().currentSaveSlot, 1);
}

TEST_F(SaveSlots, DeletingAsksThenTakesEveryCopyAndSavesAtOnce) {
    Life().currLPGain = 3;
    Life().money = 2'000'000;
    ASSERT_TRUE(Await(Saves().SaveNow()));
    BeginLife("Ada", 1);
    engine::WriteFile(SaveFiles::OfLife(0).legacyPath, "old");
    Press("slots.0.deleteBtn");
    // 3 of the 5 points are the currLPGain set above, so the warning counts more than what has
    // been gathered.
    EXPECT_THAT(player.Reads(), HasSubstr("gives up the 5 Life Points"));
    player.Press("Cancel");
    EXPECT_THAT(Account().saveSlotsList, SizeIs(2));

    Press("slots.0.deleteBtn");
    player.Press("Delete");
    EXPECT_THAT(player.Reads(), HasSubstr("Your life as Ada Obi has been deleted"));
    // Both lives are called Ada, so the row that is left is told by its slot. No save is requested
    // here: the deletion has to write the account itself.
    EXPECT_THAT(AccountOnDisk()->saveSlotsList, testing::ElementsAre(testing::Field(&SaveSlotData::slotId, 1)));
    // The exact list shows that the backup and the file under the old name went too, and that
    // nothing was set aside.
    EXPECT_THAT(SaveFileNames(),
                testing::ElementsAre("snekXX.dat", "snekXX.dat.bac", "unicornsXX1.dat", "unicornsXX1.dat.bac"));
}

}  // namespace
