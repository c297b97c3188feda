// The main tabs and the sub-tabs of a panel, on a table of the tests' own.
#include "core/GameController.h"
#include "support/LifeTest.h"
#include "ui/home/HomeScreenManager.h"
#include "ui/tabs/GenericTabPanel.h"
#include "ui/tabs/SideTab.h"
#include "ui/tabs/TabManager.h"

using testing::ElementsAre;

namespace {

struct ThreePages : GenericTabPanel {
    ThreePages() {
        // Each update adds its letter, so updates tells which sub-tabs were updated and in what
        // order. B and C share one screen, which lets a test tell a change of sub-tab from a
        // change of screen.
        Configure({{"A", [this] { updates += 'A'; }, &first},
                   {"B", [this] { updates += 'B'; }, &rest},
                   {"C", [this] { updates += 'C'; }, &rest}});
    }
    ui::Text first, rest;
    SCREEN(ThreePages, first, rest)

    std::string updates;
};

struct Tabs : LifeTest {
    Tabs() {
        std::vector<TabData> table = {
            {.type = PanelType::SOCIAL, .label = "Social"},
            {.type = PanelType::ASSETS, .label = "Assets", .opensOnFirstSubTab = true},
            {.type = PanelType::SKILLS, .label = "Skills", .minAge = 4},
            {.type = PanelType::CAREER, .label = "Career", .minAge = 16, .isOpenInJail = true},
            {.type = PanelType::JAIL, .standsInFor = PanelType::CAREER, .isInPlace = [this] { return isStoodIn; }},
        };
        for (TabData& tab : table) {
            // The row that stands in gets no news of its own, so the Career tab has no badge to
            // show while JAIL is in place.
            if (!tab.standsInFor) tab.currentNews = [this] { return news; };
            tab.keepsBadge = tab.type == PanelType::SKILLS;
            tab.panel = [] { return std::make_shared<ThreePages>(); };
            // The type is captured by value because tab refers to an element of a table that is
            // moved away below.
            tab.updateTab = [this, type = tab.type] { Panel(type).UpdateTab(); };
        }
        tabs.SetTabs(std::move(table));
    }

    ThreePages& Panel(PanelType type) { return *tabs.GetPanel<ThreePages>(type); }
    // Labels come in the order of the list on the home screen, so the tests check order as well as
    // membership. Diary appears there without a row in the table.
    std::vector<std::string> TabsThat(bool (*are)(SideTab&)) {
        std::vector<std::string> labels;
        ui::List& all = HomeScreenManager::instance->sideTabs;
        for (int i = 0; i < all.Count(); i++)
            if (are(all.At<SideTab>(i))) labels.push_back(all.At<SideTab>(i).tabBtn.Get());
        return labels;
    }
    static bool AreOpen(SideTab& tab) { return tab.toggledOverlay.IsActive(); }
    static bool AreUsable(SideTab& tab) { return tab.tabBtn.IsInteractable(); }
    static bool HaveNews(SideTab& tab) { return tab.notifBadge.IsActive(); }

    // Member initialisers run before the constructor's body, which is why the body can already
    // call SetTabs through this reference.
    TabManager& tabs = *TabManager::instance;
    bool isStoodIn = false;
    int news = 0;
};

TEST_F(Tabs, ARowThatStandsInTakesTheWindowOfAnotherEvenWhileThatIsOpen) {
    SetAge(16);
    player.Press("Career");
    isStoodIn = true;
    tabs.HandleDisplayTier2Tab();
    // The call names CAREER but must reach the panel of JAIL: "AB" there means its first sub-tab
    // was updated and then its second. The open tab still bears the label Career, and one more
    // press closes it.
    tabs.ToggleTab(PanelType::CAREER, 1);
    EXPECT_EQ(Panel(PanelType::JAIL).updates, "AB");
    EXPECT_THAT(TabsThat(AreOpen), ElementsAre("Career"));
    player.Press("Career");
    EXPECT_THAT(TabsThat(AreOpen), ElementsAre("Diary"));
}

TEST_F(Tabs, OneIsOpenAtATimeAndTheDiaryWhenNoOtherIs) {
    // The presses build on each other. The second press on Assets closes it and brings the Diary
    // back, while Social to Diary is a plain change of tab.
    const std::pair<const char*, std::string> pressesAndWhatIsOpen[] = {{"Diary", "Diary"},   {"Social", "Social"},
                                                                        {"Assets", "Assets"}, {"Assets", "Diary"},
                                                                        {"Social", "Social"}, {"Diary", "Diary"}};
    for (const auto& [press, open] : pressesAndWhatIsOpen) {
        player.Press(press);
        EXPECT_THAT(TabsThat(AreOpen), ElementsAre(open));
        EXPECT_EQ(player.Look("eventLog") != nullptr, open == "Diary");
        EXPECT_EQ(player.Look("tabButtons") != nullptr, open != "Diary");
    }
}

TEST_F(Tabs, RememberTheirSubTabUnlessToldOtherwiseOrAnotherLifeBegins) {
    for (const char* tab : {"Social", "Assets"}) {
        player.Press(tab);
        player.Choose("tabButtons", "C");
    }
    // Assets is open at this point, so both presses open a tab anew. Social comes back on C and
    // logs "ACC"; Assets has opensOnFirstSubTab and goes back to A, which makes "ACA".
    player.Press("Social");
    player.Press("Assets");
    EXPECT_EQ(Panel(PanelType::SOCIAL).updates, "ACC");
    EXPECT_EQ(Panel(PanelType::ASSETS).updates, "ACA");

    tabs.ToggleTab(PanelType::SOCIAL, 1);
    // Social is already open on B. An index that doesn't exist must neither update nor close it,
    // and FAME, which has no row in the table, must not take its place. Only the B of the call
    // before is added.
    tabs.ToggleTab(PanelType::SOCIAL, 7);
    tabs.ToggleTab(PanelType::FAME);
    EXPECT_EQ(Panel(PanelType::SOCIAL).updates, "ACCB");
    EXPECT_THAT(TabsThat(AreOpen), ElementsAre("Social"));

    GameController::instance->ResetGameUIState();
    EXPECT_THAT(TabsThat(AreOpen), ElementsAre("Diary"));
    EXPECT_EQ(Panel(PanelType::SOCIAL).selectedIndex, 0);
}

TEST_F(Tabs, ALookSettlesABadgeUntilThereIsOtherNewsExceptWhereItIsKept) {
    SetAge(16);
    news = 1;
    // Social and Skills are both looked at, but only Skills has keepsBadge. Assets and Career were
    // never opened, so theirs stay too.
    for (const char* tab : {"Social", "Skills", "Diary"}) player.Press(tab);
    EXPECT_THAT(TabsThat(HaveNews), ElementsAre("Assets", "Skills", "Career"));
    // The badge of Social was settled for a count of 1, so a count of 2 is other news and brings
    // it back.
    news = 2;
    player.Press("Diary");
    EXPECT_THAT(TabsThat(HaveNews), ElementsAre("Social", "Assets", "Skills", "Career"));
    isStoodIn = true;
    player.Press("Diary");
    EXPECT_THAT(TabsThat(HaveNews), ElementsAre("Social", "Assets", "Skills"));
    // With no news at all even the kept badge of Skills goes.
    news = 0;
    player.Press("Diary");
    EXPECT_THAT(TabsThat(HaveNews), testing::IsEmpty());
}

TEST_F(Tabs, AreLockedByAgeJailAndDeath) {
    const struct {
        int age;
        bool isJailed;
        std::vector<std::string> usable;
    } cases[] = {{3, false, {"Diary", "Social", "Assets"}},
                 {4, false, {"Diary", "Social", "Assets", "Skills"}},
                 {15, false, {"Diary", "Social", "Assets", "Skills"}},
                 {16, true, {"Diary", "Career"}},
                 {16, false, {"Diary", "Social", "Assets", "Skills", "Career"}}};
    for (const auto& [age, isJailed, usable] : cases) {
        // The life is changed directly, without a year passing, so the tabs have to be told of it
        // by the two calls below.
        Life().age = age;
        Life().isJailed = isJailed;
        tabs.ToggleJailState(isJailed);
        tabs.LevelLockTabs();
        EXPECT_EQ(TabsThat(AreUsable), usable) << "at " << age;
    }
    // The last case left a free life of 16 with every tab usable, so the locks can only come from
    // death.
    Life().isDead = true;
    GameController::instance->ResetGameUIState();
    EXPECT_THAT(TabsThat(AreUsable), ElementsAre("Diary"));
}

TEST_F(Tabs, AYearOpensWhatTheNewAgeAllows) {
    // One year short of the 4 that Skills asks for, so a single Age call crosses the limit.
    SetAge(3);
    GameController::instance->ResetGameUIState();
    EXPECT_EQ(player.Look("Skills")->GetNeed(), "Age 4");
    player.Age();
    EXPECT_TRUE(player.Look("Skills")->IsInteractable());
}

using SubTabs = EngineTest;

TEST_F(SubTabs, ADisabledOneLosesItsButtonAndTheOthersKeepTheirIndexes) {
    ThreePages panel;
    // Losing the selected sub-tab moves the selection to B and swaps the screens.
    panel.SetTabEnabled(0, false);
    EXPECT_EQ(panel.tabButtons.GetText(), "B");
    EXPECT_FALSE(panel.first.IsActive());
    EXPECT_TRUE(panel.rest.IsActive());
    // The second button left is C, whose index is still 2. The calls with the disabled 0 and the
    // absent 7 leave the selection there and together add just one more C.
    panel.tabButtons.Enter(1);
    panel.ToggleTab(0);
    panel.UpdateTab(7);
    EXPECT_EQ(panel.selectedIndex, 2);
    EXPECT_EQ(panel.updates, "BCC");
}

TEST_F(SubTabs, OnlyASlowLoadShowsTheSpinner) {
    ThreePages panel;
    panel.ToggleSpinner(true);
    engine::RunFor(0.3);
    EXPECT_FALSE(panel.loadingSpinner.IsActive());
    // Ending the load before the spinner appears must also call off its delayed showing, hence the
    // full second of waiting. The second load then has to show it within 0.4 seconds, though 0.3
    // was still too early.
    panel.ToggleSpinner(false);
    engine::RunFor(1);
    EXPECT_FALSE(panel.loadingSpinner.IsActive());
    panel.ToggleSpinner(true);
    engine::RunFor(0.4);
    EXPECT_TRUE(panel.loadingSpinner.IsActive());
}

}  // namespace
