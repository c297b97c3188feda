/*
 * Builds seven of the slower screens with blank contents and passes each to the window, one at a
 * time with a pause before it. The helpers fill a screen with about as many rows as the player
 * will first see, since a look is only made ahead for something that is there. MakeLooksAhead is a
 * coroutine, so the program carries on during the pauses, and it ends with a call to
 * ReadLooksAhead.
 */
#include "app/LooksAhead.h"

#include "careers/leader/diplomacy/DiplomacyPage.h"
#include "engine/Loop.h"
#include "engine/ReadingAhead.h"
#include "engine/Window.h"
#include "life/activities/school/EduPanel.h"
#include "life/assets/AssetsPanel.h"
#include "life/people/SocialPanel.h"
#include "life/people/profile/PersonDetailsModal.h"
#include "meta/lifepoints/LifePointShopModal.h"
#include "progression/achievements/AchievementPanel.h"
#include "ui/widgets/DisplayText.h"

namespace {

// Between two of them, and before the first, so that the title is never held up for long.
constexpr double PAUSE_SECONDS = 0.3;

// Blank rows will do: their looks serve the real ones.
template <class Row> void AddBlanks(ui::List& list, int count) {
    // Every blank is an object of its own, because the list takes rows by shared pointer and one
    // row cannot stand in several places.
    for (int i = 0; i < count; i++) list.Add(std::make_shared<Row>());
}

std::shared_ptr<ui::Screen> BlankSocialPanel() {
    auto panel = std::make_shared<SocialPanel>();
    AddBlanks<PersonListObj>(panel->familyTab.firstSiblings, FamilyTab::SIBLINGS_ON_PAGE);
    return panel;
}

std::shared_ptr<ui::Screen> BlankPersonSheet() {
    // Typical numbers of tags, facts and buttons on a person's sheet. They bound how much is made
    // ahead and limit nothing on the real sheet.
    constexpr int USUAL_TAGS = 1, USUAL_FACTS = 4, USUAL_ACTIONS = 5;
    auto sheet = std::make_shared<PersonDetailsModal>();
    sheet->tagGroup.SetTags(std::vector<TagData>(USUAL_TAGS));
    AddBlanks<DisplayText>(sheet->summaryTab.infoTextList, USUAL_FACTS);
    AddBlanks<SocialActionButton>(sheet->summaryTab.actionButtons.actionButtons, USUAL_ACTIONS);
    // Leaves the summary as the tab in sight, so the hidden ones cost no time here.
    sheet->statsTab.SetActive(false);
    sheet->traitsTab.SetActive(false);
    sheet->skillDataBtnContainer.SetActive(false);
    return sheet;
}

std::shared_ptr<ui::Screen> BlankShop() {
    constexpr int ITEMS_IN_SIGHT = 5;
    auto shop = std::make_shared<LifePointShopModal>();
    AddBlanks<ShopItemListObj>(shop->itemsList, ITEMS_IN_SIGHT);
    return shop;
}

std::shared_ptr<ui::Screen> BlankDiplomacyPage() {
    constexpr int NATIONS_IN_SIGHT = 10;
    auto page = std::make_shared<DiplomacyPage>();
    AddBlanks<CountryListingObj>(page->countryListAdapter, NATIONS_IN_SIGHT);
    return page;
}

std::shared_ptr<ui::Screen> BlankAchievements() {
    auto panel = std::make_shared<AchievementPanel>();
    // The banner is put in by hand, ahead of a single blank row.
    panel->achievementList.Add(panel->banner);
    AddBlanks<AchievementListObj>(panel->achievementList, 1);
    return panel;
}

template <class Panel> std::shared_ptr<ui::Screen> Blank() { return std::make_shared<Panel>(); }

// Plain function pointers, so no screen exists until its turn comes. Blank<Panel> serves the
// panels that need no rows added.
constexpr std::array BLANK_SCREENS = {BlankSocialPanel, BlankPersonSheet,   BlankShop,         BlankAchievements,
                                      Blank<EduPanel>,  Blank<AssetsPanel>, BlankDiplomacyPage};

}  // namespace

Task<> MakeLooksAhead(engine::Window& window) {
    // Seven screens with 0.3 seconds before each make at least 2.1 seconds in all. The window is
    // held by reference across every pause, so it must outlive the task.
    for (const auto makeBlank : BLANK_SCREENS) {
        co_await engine::Seconds(PAUSE_SECONDS);
        // The blank screen is a temporary and is let go at the end of this statement, before the
        // next pause.
        window.MakeAhead(*makeBlank());
    }
    engine::ReadLooksAhead();
}
