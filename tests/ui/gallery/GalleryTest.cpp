// The gallery opens everything with its look, so its widgets are also tried here with a pointer and keys.
#include "ui/gallery/Gallery.h"

#include "engine/Reader.h"
#include "progression/ProgressionUtils.h"
#include "progression/SpecialCareers.h"
#include "support/LifeTest.h"
#include "ui/gallery/Exhibits.h"
#include "ui/gallery/GalleryPages.h"
#include "ui/modal/ModalManager.h"

namespace {

void ExpectAllToBeRead() {
    for (const std::string& unread : engine::reader::FindUnread(engine::reader::Screens::FILLED))
        ADD_FAILURE() << unread;
}

struct GalleryTest : GameTest {
    // Opens a page in a window of fixed size, on which the coordinates and row counts of the tests
    // rely. Drawing gives the widgets their places before a test asks for them. If the front
    // screen isn't the gallery, or its page isn't a Page, the cast to a reference throws.
    template <class Page> Page& Open(std::string_view name) {
        Gallery::Open(name);
        player.Window().Resize(450, 900);
        // The taps of a test follow each other faster than any double tap.
        player.Window().SetProperty("echoes", "within", 0);
        player.Window().Draw();
        return dynamic_cast<Page&>(*dynamic_cast<Gallery&>(player.Front()).page.Get());
    }
    void Tap(const ui::Field& field) {
        // PlaceOf gives no place for a field that isn't in view, and value() then throws, so a tap
        // can't silently miss.
        player.Window().Click(player.Window().PlaceOf(field).value());
        player.Window().Draw();
    }
    void Keys(std::initializer_list<const char*> keys) {
        for (const char* key : keys) player.Window().PressKey(key);
        player.Window().Draw();
    }
};

TEST_F(GalleryTest, EveryPageOpensAndTheSceneComesBack) {
    const ui::Screen* before = &player.Front();
    Open<GalleryWords>("");
    Patience patience;
    // The gallery starts on page 0, so the condition has to come after the first press. The loop
    // ends when nextBtn has come round, with the first page checked last.
    do {
        patience.Wane();
        player.Press("nextBtn");
        ExpectAllToBeRead();
    } while (player.Front().Find<ui::Choice>("pageChoice")->Get() != 0);
    player.Press("closeBtn");
    EXPECT_EQ(&player.Front(), before);
    EXPECT_THROW(Gallery::Open("Attic"), std::invalid_argument);
}

TEST_F(GalleryTest, APageMadeBeforeItsPlaceHasAWidthLiesLikeAnyOther) {
    const auto openAndMeasure = [&] {
        const ui::Slider& slider = Open<GalleryAmounts>("Amounts").offer.slider;
        return player.Window().PlaceOf(slider).value().y;
    };
    // The first call makes the page together with a new gallery, the second with one already
    // there. Both must put the slider at exactly the same height.
    const double madeWithGallery = openAndMeasure();
    EXPECT_EQ(madeWithGallery, openAndMeasure());
}

TEST_F(GalleryTest, ADropDownIsSearchedAndWalkedWithKeys) {
    const ui::Choice& country = Open<GalleryAmounts>("Amounts").country.dropdown;
    const struct {
        std::initializer_list<const char*> keys;
        const char* chosen;
    } cases[] = {
        {{"G", "H", "Return"}, "Ghana"},
        {{"Down", "Escape"}, "Ghana"},
        {{"Q", "Q", "Return", "Escape"}, "Ghana"},
        {{"Z", "E", "A", "Return"}, "New Zealand"},
        {{"M", "A", "L", "I", "Down", "Return"}, "Somalia"},
        {{"G", "U", "I", "N", "Tab", "Return"}, "Guinea-Bissau"},
    };
    for (const auto& each : cases) {
        Tap(country);
        Keys(each.keys);
        EXPECT_EQ(country.GetText(), each.chosen);
    }
}

TEST_F(GalleryTest, ADropDownPicksByTouchAndClosesBesideItsList) {
    const ui::Choice& pet = Open<GalleryAmounts>("Amounts").pet.dropdown;
    const engine::Window::Point lastOption{200, 860}, beside{200, 300};
    // Touching beside the list comes first and must leave the choice at 0. Only then does the
    // touch on the last option change it to 2. Both points hold for the 450 by 900 window of Open.
    for (const auto& [place, chosen] : {std::pair{beside, 0}, {lastOption, 2}}) {
        Tap(pet);
        player.Window().Settle();
        player.Window().Touch(place);
        EXPECT_EQ(pet.Get(), chosen);
    }
}

TEST_F(GalleryTest, TheDialogHasTheKeyboardAgainAfterItsDropDown) {
    Open<GalleryWords>("");
    // -1 is no index of an option, so it shows that the dialog hasn't been confirmed yet.
    int confirmed = -1;
    ModalManager::instance->CreateDropDownModal(
        "Pet", "", "", "Adopt", "No", [&](int index) { confirmed = index; }, {},
        std::vector<ui::Option>(10, {"Cat", ""}));
    player.Window().Settle();
    Tap(*player.Look("dropdown"));
    // This Return belongs to the open list and picks index 1. If it also reached the dialog,
    // confirmed would already be set. The next Return is the dialog's own. The ten options look
    // alike because only the index matters.
    Keys({"Down", "Return"});
    EXPECT_EQ(confirmed, -1);
    Keys({"Return"});
    EXPECT_EQ(confirmed, 1);
}

TEST_F(GalleryTest, ALongListMakesOnlyTheRowsInSightAndAnswersATapAtOnce) {
    TabbedListView& lists = Open<GalleryLists>("Lists").lists;
    lists.GoToTab(1);
    GenericListAdapter& guests = lists.GetAdapter(1);
    guests.ScrollTo(700);
    // Row 700 has to be drawn before it can be tapped, since rows out of sight have no widgets.
    // The limit of 60 made rows below checks that the others were left out.
    player.Window().Draw();
    Tap(guests.At<GalleryGuestRow>(700).selectBtn);
    EXPECT_EQ(guests.GetSelectedItems().back(), guests.Data()[700]);
    EXPECT_LT(std::ranges::count_if(guests.Get(), [](const auto& entry) { return entry.row != nullptr; }), 60);
}

TEST_F(GalleryTest, AFingerScrollsAListWithoutPickingAndPicksWhereItHasArrived) {
    TabbedListView& lists = Open<GalleryLists>("Lists").lists;
    lists.GoToTab(1);
    GenericListAdapter& guests = lists.GetAdapter(1);
    const ListItems before = guests.GetSelectedItems();
    engine::Window& window = player.Window();
    const ui::Button& row = guests.At<GalleryGuestRow>(5).selectBtn;
    const auto start = window.PlaceOf(row).value();

    window.Swipe(start, {start.x, start.y - 300});
    const auto end = window.PlaceOf(row).value();
    // Only half of the finger's 300 is asked for, so the test doesn't depend on the exact distance
    // scrolled.
    EXPECT_LT(end.y, start.y - 150);
    EXPECT_EQ(guests.GetSelectedItems(), before);

    // The touch goes to where the row lies after the scroll. It must pick that row, and the list
    // must stay where it is.
    window.Touch(end);
    EXPECT_EQ(guests.GetSelectedItems().back(), guests.Data()[5]);
    EXPECT_EQ(window.PlaceOf(row).value().y, end.y) << "A pick has moved the list";
}

TEST_F(GalleryTest, AKeyScrollsTheListThatHasTheKeyboard) {
    constexpr int CONTROLS_ABOVE = 10;
    GenericListAdapter& guests = Open<GalleryLists>("Lists").lists.GetAdapter(0);
    const ui::Button& row = guests.At<GalleryGuestRow>(3).selectBtn;
    // Ten tabs pass the controls above the list and the eleventh enters it. A control added above
    // it on the page changes the constant.
    for (int i = 0; i <= CONTROLS_ABOVE; i++) Keys({"Tab"});
    const double before = player.Window().PlaceOf(row).value().y;
    Keys({"Down"});
    EXPECT_LT(player.Window().PlaceOf(row).value().y, before);
}

TEST_F(GalleryTest, AfterPagesOfAListTabGoesOnInSight) {
    constexpr int CONTROLS_ABOVE = 10, FIRST_IN_SIGHT = 11;
    TabbedListView& lists = Open<GalleryLists>("Lists").lists;
    lists.GoToTab(1);
    const GenericListAdapter& guests = lists.GetAdapter(1);
    // Thirteen tabs: ten for the controls above, then rows 0, 1 and 2. After two pages down row 2
    // is out of sight, so the next Tab must go to the first visible row, 11, and not back to row
    // 3.
    for (int i = 0; i <= CONTROLS_ABOVE + 2; i++) Keys({"Tab"});
    for (int page = 0; page < 2; page++) Keys({"PgDown"});
    Keys({"Tab", "Return"});
    const auto picked = std::ranges::find(guests.Data(), guests.GetSelectedItems().back());
    EXPECT_EQ(picked - guests.Data().begin(), FIRST_IN_SIGHT);
}

TEST_F(GalleryTest, AFingerOnASliderMovesEitherItOrThePage) {
    SliderContainer& effort = Open<GalleryAmounts>("Amounts").effort;
    engine::Window& window = player.Window();
    // A lower window than that of Open leaves the page more to scroll.
    window.Resize(450, 640);
    const auto start = window.PlaceOf(effort.slider).value();

    // No finger goes quite straight.
    window.Swipe(start, {start.x + 60, start.y - 200});
    const auto end = window.PlaceOf(effort.slider).value();
    // The finger went 200 up and only 60 across, so the page takes the movement and the slider
    // keeps its 7.
    EXPECT_LT(end.y, start.y - 100);
    EXPECT_EQ(effort.GetAdjustedValue(), 7);

    // Now the finger goes mainly sideways, to the left edge. The slider drops to 0 and the page
    // must not follow the 40 upwards.
    window.Swipe(end, {0, end.y - 40});
    EXPECT_EQ(effort.GetAdjustedValue(), 0);
    EXPECT_EQ(window.PlaceOf(effort.slider).value().y, end.y);
}

TEST_F(GalleryTest, TheGameMayEndInTheMomentOfAPress) {
    constexpr int CONTROLS_ABOVE = 10;
    Open<GalleryLists>("Lists");
    // PressKey and Click are called directly because Keys and Tap would draw afterwards, and the
    // restart is meant to follow the press with no frame drawn between.
    for (int i = 0; i <= CONTROLS_ABOVE + 1; i++) player.Window().PressKey("Tab");
    player.Restart();

    const ui::Choice& pet = Open<GalleryAmounts>("Amounts").pet.dropdown;
    player.Window().Click(player.Window().PlaceOf(pet).value());
    player.Restart();
}

TEST_F(GalleryTest, TheWheelScrollsAPageOverItsLockedPartToo) {
    const LockedPanelUltra& lock = Open<GalleryWidgets>("Widgets").lock;
    engine::Window& window = player.Window();
    window.Resize(450, 1700);  // The lock stands far down.
    const auto start = window.PlaceOf(lock).value();
    window.TurnWheel(start, 1);
    window.Settle();
    EXPECT_LT(window.PlaceOf(lock).value().y, start.y);
}

TEST_F(GalleryTest, ARowWithNothingToPickFoldsOpenAnywhere) {
    TabbedListView& lists = Open<GalleryLists>("Lists").lists;
    lists.GoToTab(2);
    auto& row = lists.GetAdapter(2).At<GalleryGuestRow>(0);
    // A folded row gives its gift button no place in the window, which is how the test tells
    // folded from open. The tap goes to the hearts, a part that isn't a button for unfolding.
    EXPECT_FALSE(player.Window().PlaceOf(row.giftBtn));
    Tap(row.hearts);
    player.Window().Settle();
    EXPECT_TRUE(player.Window().PlaceOf(row.giftBtn));
}

TEST_F(GalleryTest, AGridShowsNewCellsInPlaceOfTheOld) {
    ToggleListAdapter& hats = Open<GalleryMoreLists>("More lists").hats;
    // As many new hats replace the old, so the cells could look unchanged. The tap must mark the
    // new data; a cell still bound to the old hat would leave it unmarked.
    hats.SetItems<GalleryHatTile>(std::vector<GalleryHat>(hats.Count()));
    Tap(hats.At<GalleryHatTile>(3).selectBtn);
    EXPECT_TRUE(hats.Data()[3].As<GalleryHat>()->isSelected);
}

TEST_F(GalleryTest, ASliderFollowsATap) {
    SliderContainer& effort = Open<GalleryAmounts>("Amounts").effort;
    // The slider stands at 7 when the page opens, so 5 can only come from the tap at its place.
    Tap(effort.slider);
    EXPECT_EQ(effort.GetAdjustedValue(), 5);
}

// Also those of another career.
TEST_F(LifeTest, AHeroCanOpenEveryDialogOfTheGallery) {
    for (const Exhibit& exhibit : AllExhibits()) {
        SCOPED_TRACE(exhibit.name);
        // Opening an exhibit may leave the life in another career, so the hero's is entered again
        // whenever it isn't the current one.
        if (Life().currentTier2 != Tier2Type::HERO) {
            SpecialCareers::Leave();
            ProgressionUtils::EnterCareer(Tier2Type::HERO, SpecialCareers::Find(Tier2Type::HERO)->begin);
        }
        // Dialogs of the exhibit before would otherwise still be open under the next.
        ModalManager::instance->DropAllModals();
        EXPECT_NO_THROW(Gallery::Open(exhibit.name));
        engine::RunFrames(5);
    }
}

// The parameter is an index into AllExhibits, and the trace adds the name that a bare number
// wouldn't give.
struct GalleryExhibit : LifeTest, testing::WithParamInterface<size_t> {};

TEST_P(GalleryExhibit, OpensWithItsLook) {
    const Exhibit& exhibit = AllExhibits()[GetParam()];
    SCOPED_TRACE(exhibit.name);
    Gallery::Open();
    // The gallery is opened by itself first, so the comparison shows that the exhibit changed what
    // the player sees. Without it an exhibit that opens nothing would pass.
    const std::string before = player.Describe();
    Gallery::Open(exhibit.name);
    engine::RunFrames(5);
    player.Window().Draw();
    EXPECT_NE(player.Describe(), before);
    ExpectAllToBeRead();
    // A wide, low window and a small upright one only have to be drawn without a failure; the
    // texts were checked at the size before.
    for (const auto& [width, height] : {std::pair{900, 450}, {360, 640}}) {
        player.Window().Resize(width, height);
        player.Window().Draw();
    }
}

INSTANTIATE_TEST_SUITE_P(All, GalleryExhibit, testing::Range<size_t>(0, AllExhibits().size()));

}  // namespace
