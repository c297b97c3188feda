/*
 * Checks how list widgets treat picks, limits, unfolding, loading, tabs and sort directions.
 * Letter records are wrapped as LetterRow items by ListOf and handed to an adapter or component;
 * the tests then click the rows' buttons or let engine time run. Callbacks append short words to
 * the global happened, so one string comparison shows both what was called and in what order,
 * while Spell does the same for the records a list holds. Because happened outlives a test, the
 * fixture clears it, and std::exchange empties it between steps.
 */
#include "engine/Reader.h"
#include "support/GameTest.h"
#include "ui/lists/GeneralRows.h"
#include "ui/lists/SortingObject.h"
#include "ui/lists/TabbedListView.h"
#include "ui/lists/ToggleListAdapter.h"

namespace {

using enum SelectionMode;
using testing::ElementsAre;

// Adds nothing of its own: id, isSelected and onToggled come from ToggleListData, so the same
// records can serve a GenericListAdapter and a ToggleListAdapter.
struct Letter : ToggleListData {};

// What was pressed and told, in order.
std::string happened;

// infoBtn stands for a button that belongs to the row itself and not to the selection. Its action
// is set here, before an adapter sees the row, and must still run in every mode.
struct LetterRow : SelectableListObj {
    LetterRow() {
        infoBtn.onClick = [] { happened += "info "; };
    }
    void UpdateObj(const Letter& letter) { nameText = ID = letter.id; }

    ui::Text nameText;
    ui::Button infoBtn;
    SCREEN(LetterRow, nameText, infoBtn)
};

struct Lists : GameTest {
    Lists() {
        happened.clear();
        for (const char* id : {"A", "B", "C", "D"}) letters.emplace_back(std::make_shared<Letter>())->id = id;
    }
    ListItems Items() const { return ListOf<LetterRow>(letters); }
    LetterRow& Row(int index) { return list.At<LetterRow>(index); }
    // Records that aren't a Letter are left out: a list of a rank row, C, B and A spells "CBA".
    static std::string Spell(const ListItems& items) {
        std::string word;
        for (const auto& letter : RecordsOf<Letter>(items)) word += letter->id;
        return word;
    }
    // The word is copied into the action, so it may run long after Note has returned. The trailing
    // space keeps neighbouring words apart in happened.
    static ui::Action Note(std::string what) {
        return [what] { happened += what + " "; };
    }

    std::vector<std::shared_ptr<Letter>> letters;
    GenericListAdapter list;
};

TEST(BaseListData, GivesItsRecordBackAsWhatItIs) {
    // With two polymorphic bases, Animal usually doesn't lie at the start of a Giraffe. A cast
    // that forgot to adjust the pointer would therefore show up as a wrong address.
    struct Tall {
        virtual ~Tall() = default;
    };
    struct Animal {
        virtual ~Animal() = default;
    };
    struct Giraffe : Tall, Animal {
        using BaseRecord [[maybe_unused]] = Animal;
    };
    const auto giraffe = std::make_shared<Giraffe>();
    // The same giraffe is stored once under its own type and once as its base; both must lead back
    // to one address and compare equal.
    const BaseListData asItself = giraffe, asBase = std::shared_ptr<const Animal>(giraffe);

    EXPECT_EQ(asItself.As<Animal>(), giraffe);
    EXPECT_EQ(asBase.As<Animal>(), giraffe);
    EXPECT_EQ(asBase.As<Giraffe>(), giraffe);
    // A record of another type gives null instead of throwing, and so does a BaseListData that
    // holds nothing.
    EXPECT_EQ(asBase.As<Letter>(), nullptr);
    EXPECT_EQ(BaseListData().As<Giraffe>(), nullptr);
    EXPECT_TRUE(asItself == asBase);
}

TEST_F(Lists, EachModeTellsAndClosesInItsOwnWay) {
    // onSelect and onInfo are the words left by a press on selectBtn and on infoBtn.
    // SINGLE_SELECT_CLOSE, for example, closes after a pick but not after the row's own button,
    // whereas DISABLED ignores the pick and still closes after infoBtn.
    const struct {
        SelectionMode mode;
        const char *onSelect, *onInfo;
        bool expands;
    } cases[] = {
        {SINGLE_SELECT, "id:B record:B close ", "info close ", false},
        {SINGLE_SELECT_EXPANDABLE, "id:B record:B close ", "info close ", true},
        {SINGLE_SELECT_CLOSE, "id:B record:B close ", "info ", false},
        {SINGLE_SELECT_NO_CLOSE, "id:B record:B ", "info ", false},
        {MULTI_SELECT, "close ", "info close ", false},
        {MULTI_SELECT_EXPANDABLE, "close ", "info close ", true},
        {DISABLED, "", "info close ", false},
        {DISABLED_EXPANDABLE, "", "info close ", true},
    };
    // The same rows serve all cases, so what one mode wired must be gone in the next.
    list.SetItems(Items());
    for (const auto& each : cases) {
        SCOPED_TRACE(int(each.mode));
        list.Configure(
            each.mode, {}, -1, [](const std::string& id) { happened += "id:" + id + " "; },
            OnPick<Letter>([](auto letter) { happened += "record:" + letter->id + " "; }), Note("close"));
        Row(1).selectBtn.Click();
        EXPECT_EQ(std::exchange(happened, ""), each.onSelect);
        Row(1).infoBtn.Click();
        EXPECT_EQ(std::exchange(happened, ""), each.onInfo);
        // Pressed twice, so that the row is folded again before the next mode. Where expands is
        // false both presses leave it folded, and in no mode does unfolding tell a callback
        // anything.
        Row(1).expandBtn.Click();
        EXPECT_EQ(Row(1).isExpanded.Get(), each.expands);
        Row(1).expandBtn.Click();
        EXPECT_FALSE(Row(1).isExpanded.Get());
        EXPECT_EQ(happened, "");
    }
}

TEST_F(Lists, ARowIsPickedAndFoldedByWhatItShows) {
    const auto row = std::make_shared<LetterRow>();
    row->UpdateObj(*letters[0]);
    row->selectBtn.onClick = Note("pick");
    row->expandBtn.onClick = Note("fold");
    row->expandBtn.SetActive(true);
    // Pressed is the name a screen reader would use. In the last case the row can't be picked, so
    // its plain name "A", which picked it before, now folds it.
    const struct {
        const char *action, *pressed, *told;
        bool canBePicked = true;
    } cases[] = {
        {"", "A", "pick "},
        {"", "Show more of A", "fold "},
        {"Adopt", "Adopt A", "pick "},
        {"Adopt", "Show more of A", "fold "},
        {"", "A", "fold ", false},
    };
    for (const auto& [action, pressed, told, canBePicked] : cases) {
        row->selectBtn.SetActive(canBePicked);
        // Doubled braces come out of fmt::format as single ones, so the third case shows
        // SelectableRow { label: v.nameText.value; action: 'Adopt' }.
        player.Window().ShowLook(fmt::format("SelectableRow {{ label: v.nameText.value; action: '{}' }}", action), row);
        player.Window().Settle();
        engine::reader::Press(pressed);
        EXPECT_EQ(std::exchange(happened, ""), told) << action << ", " << pressed;
    }
}

TEST_F(Lists, AFullSelectionLocksTheOtherRows) {
    list.Configure(MULTI_SELECT, {}, 2, {}, {}, Note("close"));
    list.SetItems(Items());
    LetterRow& first = Row(0);
    // D and B fill the two places, so the press on A changes nothing. The selection is kept in the
    // order of the presses, hence "DB" and not "BD".
    for (int index : {3, 1, 0}) Row(index).selectBtn.Click();
    EXPECT_EQ(Spell(list.GetSelectedItems()), "DB");
    EXPECT_FALSE(first.selectBtn.IsInteractable());

    // Taking D out frees a place, which A then gets behind B. With a limit of 2 none of these
    // presses runs the close action, whereas MULTI_SELECT configured with -1 ran it on a pick in
    // the table of modes.
    Row(3).selectBtn.Click();
    first.selectBtn.Click();
    EXPECT_EQ(Spell(list.GetSelectedItems()), "BA");
    EXPECT_TRUE(first.isToggled.Get());
    EXPECT_FALSE(Row(3).isToggled.Get());
    EXPECT_EQ(happened, "");
}

// A limit of one swaps instead of locking: B pushes D out, where a limit of two would have refused
// a third row.
TEST_F(Lists, WhereOneMayBeSelectedTheNextTakesItsPlace) {
    list.Configure(MULTI_SELECT, {}, 1);
    list.SetItems(Items());
    for (int index : {3, 1}) Row(index).selectBtn.Click();
    EXPECT_EQ(Spell(list.GetSelectedItems()), "B");
    EXPECT_FALSE(Row(3).isToggled.Get());
}

TEST_F(Lists, SelectedRowsComeFirstButSelectAllKeepsTheGivenOrder) {
    // The chosen rows move to the front, the last one given first, and the others keep their
    // order: B and D chosen from ABCD give "DBAC".
    list.Configure(MULTI_SELECT, {letters[1], letters[3]}, 3);
    list.SetItems(Items());
    EXPECT_EQ(Spell(list.Data()), "DBAC");
    // Three places are filled from the order of Items(), not from the order on show, so A, B and C
    // get in. D loses its mark although it stands in row 0.
    list.SelectAll();
    EXPECT_EQ(Spell(list.GetSelectedItems()), "ABC");
    EXPECT_FALSE(Row(0).isToggled.Get());
}

TEST_F(Lists, AnOpenRowStaysOpenWhileOthersComeAndGo) {
    list.Configure(DISABLED_EXPANDABLE);
    list.SetItems(Items());
    // C is the open row. The list then goes from CD to CDA to CBA, and the rank row put in front
    // moves C to index 1, where it must still be open.
    Row(2).expandBtn.Click();
    list.RemoveItemsFrom(0, 2);
    list.AddItem(ItemOf<LetterRow>(letters[0]));
    list.UpdateItemAt(1, ItemOf<LetterRow>(letters[1]));
    list.AddItemAt(0, ItemOf<RankListObj>(RankListData{}));
    EXPECT_EQ(Spell(list.Data()), "CBA");
    EXPECT_TRUE(Row(1).isExpanded.Get());
    EXPECT_FALSE(Row(2).isExpanded.Get());
    // Four items are left, so index 4 is just past the end.
    EXPECT_THROW(list.RemoveItemAt(4), std::out_of_range);
}

TEST_F(Lists, APickMayEndItsList) {
    auto own = std::make_unique<GenericListAdapter>();
    // The pick destroys the adapter while the click on one of its buttons is still running. The
    // close action has to be told all the same, so nothing after the pick may depend on the
    // adapter being alive.
    own->Configure(SINGLE_SELECT_CLOSE, {}, -1, {}, [&](const BaseListData&) { own.reset(); }, Note("close"));
    own->SetItems(Items());
    own->At<LetterRow>(0).selectBtn.Click();
    EXPECT_EQ(happened, "close ");
}

TEST_F(Lists, AToggleListKeepsOneMark) {
    for (const auto& letter : letters) letter->onToggled = [](const ToggleListData& data) { happened += data.id; };
    // Two records start out marked. The press on A tells nothing, the first press on C tells "C"
    // and moves the mark there, and the second press on C neither tells again nor takes the mark
    // away.
    letters[0]->isSelected = letters[1]->isSelected = true;
    ToggleListAdapter toggles;
    toggles.SetItems<LetterRow>(letters);
    for (int index : {0, 2, 2}) toggles.At<LetterRow>(index).selectBtn.Click();
    EXPECT_EQ(happened, "C");
    for (int i = 0; i < 4; i++) EXPECT_EQ(toggles.At<LetterRow>(i).isToggled.Get(), i == 2);
}

TEST_F(Lists, ALoadingTextHoldsTheRowsBackForTwoSeconds) {
    DynamicLoadingListComponent loading;
    loading.Init({.baseDataList = Items(), .loadingString = "Looking...", .showLoading = true});
    // The rows are there from the start and are still held back at 1.9 seconds; 0.2 more takes the
    // clock past two.
    engine::RunFor(1.9);
    EXPECT_TRUE(loading.IsLoading() && loading.loadingSpinnerText.IsActive());
    engine::RunFor(0.2);
    EXPECT_FALSE(loading.IsLoading() || loading.loadingSpinnerText.IsActive());
    EXPECT_EQ(Spell(loading.listAdapter.Data()), "ABCD");

    // A component can be filled again: empty data removes the old rows and shows neither the
    // loading text nor the placeholder.
    loading.Init({});
    EXPECT_EQ(loading.listAdapter.Count(), 0);
    EXPECT_FALSE(loading.IsLoading() || loading.emptyPlaceholder.IsActive());
}

TEST_F(Lists, AFailedGeneratorLeavesAnEmptyListAndIsReported) {
    Errors::onLost = nullptr;
    // Copies of a Task share one outcome. The generator returns a copy, and failing or finishing
    // this one later reaches whoever waits on it.
    const Task<ListItems> rows;
    DynamicLoadingListComponent loading;
    loading.Init({.generateDataFunction = [&] { return rows; },
                  .emptyPlaceholderString = "Nothing",
                  .showLoading = true,
                  .onLoaded = Note("loaded")});
    // No loadingString was given, so a default text appears. The pattern refuses a percent sign,
    // which would be a placeholder nobody filled in.
    EXPECT_THAT(loading.loadingSpinnerText.Get(), testing::MatchesRegex("Searching [^%]+\\.\\.\\."));
    // A failure ends the wait as an empty result would: the placeholder replaces the loading text
    // and onLoaded is still called.
    rows.Fail(std::make_exception_ptr(std::runtime_error("no rows")));
    EXPECT_THAT(Errors::TakeReported(), ElementsAre(testing::HasSubstr("no rows")));
    EXPECT_TRUE(loading.emptyPlaceholder.IsActive());
    EXPECT_FALSE(loading.loadingSpinnerText.IsActive());
    EXPECT_EQ(happened, "loaded ");
}

TEST_F(Lists, RowsThatComeTooLateAreDropped) {
    const Task<ListItems> rows;
    const DynamicLoadingListComponentData slow{.generateDataFunction = [&] { return rows; },
                                               .onLoaded = Note("loaded")};
    DynamicLoadingListComponent reused;
    reused.Init(slow);
    reused.Init({});
    // The temporary pointer destroys its component at the end of this statement, so the rows
    // finish after their list is gone. The other list has meanwhile been filled anew, and neither
    // may call onLoaded.
    std::make_unique<DynamicLoadingListComponent>()->Init(slow);
    rows.Finish(Items());
    EXPECT_EQ(reused.listAdapter.Count(), 0);
    EXPECT_EQ(happened, "");
}

TEST_F(Lists, TabsAskTheirOwnerWhenTheyOpen) {
    TabbedListView view;
    view.Init({{.btnText = "One", .noItemsText = "Empty", .onSelectedCallback = Note("0")},
               {.btnText = "Two", .onSelectedCallback = [&] { view.UpdateDataList(1, Items()); }},
               {.btnText = "Three", .onSelectedCallback = Note("2")}});
    // A second Init does nothing: no callback runs for it, and the three tabs keep their labels.
    view.Init({{.btnText = "Ignored"}});
    EXPECT_EQ(std::exchange(happened, ""), "0 2 ");
    EXPECT_TRUE(view.Find("emptyPlaceholder")->IsActive());

    // An index out of range goes to the nearest tab. So 9 opens tab 2, the following 2 is already
    // open and tells nothing, and -4 opens tab 0, which gives "2 0 ".
    for (int index : {9, 2, -4}) view.GoToTab(index);
    EXPECT_EQ(happened, "2 0 ");
    view.tabButtons.Enter(1);
    EXPECT_EQ(view.Find<ui::Text>("nameText")->Get(), "A");

    // Two lists for three tabs don't match, so nothing is changed and tab 1 keeps its four rows;
    // three lists are taken.
    view.UpdateDataLists({{}, {}});
    EXPECT_EQ(view.GetAdapter(1).Count(), 4);
    view.UpdateDataLists({{}, {}, {}});
    EXPECT_EQ(view.GetAdapter(1).Count(), 0);

    // A count of 0 is shown while -1 leaves the number out, and a tab without a new label keeps
    // its old one.
    view.UpdateButtonLabels({std::pair<std::string, int>{"Songs", 0}, {"Albums", -1}});
    EXPECT_THAT(view.tabButtons.GetOffers(),
                ElementsAre(ui::Option{"Songs · 0", ""}, ui::Option{"Albums", ""}, ui::Option{"Three", ""}));
}

TEST_F(Lists, EachSortKeepsItsDirection) {
    const auto by = [](std::string name) { return [name](bool down) { happened += name + (down ? "v " : "^ "); }; };
    SortingObject sorting;
    // The third value makes Age start descending, and the 1 makes it the current sort. Init itself
    // sorts nothing.
    sorting.Init({{"Name", by("name")}, {"Age", by("age"), true}}, 1);
    EXPECT_EQ(happened, "");
    sorting.ApplyCurrentSort();
    // The button turns Age to ascending. After a detour to Name, Age comes back as "age^", not
    // with the descending order it began with.
    sorting.sortOrderBtn.Click();
    sorting.sortingDropdown.Enter(0);
    sorting.sortingDropdown.Enter(1);
    EXPECT_EQ(happened, "agev age^ name^ age^ ");
    EXPECT_EQ(sorting.sortOrderBtn.Get(), "Ascending");
}

TEST_F(Lists, ALevelWithNothingToGatherIsFull) {
    LevelProgressListObj row;
    row.UpdateObj({"Juggling", "", 4, 300, 1200});
    // 300 of 1,200 is 25 percent. With 0 of 0 there is nothing to divide by, and the bar counts as
    // full.
    EXPECT_EQ(row.slider.Get(), 25);
    EXPECT_EQ(row.expText.Get(), "300/1,200");
    EXPECT_EQ(row.levelTag.tagText.Get(), "Lvl 4");
    row.UpdateObj({"Juggling", "", 100, 0, 0});
    EXPECT_EQ(row.slider.Get(), 100);
}

}  // namespace
