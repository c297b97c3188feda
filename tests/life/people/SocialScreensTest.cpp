// The Social tab, a person's sheet and the person editor, used as a player would.
#include "app/LooksAhead.h"
#include "core/SecureGameData.h"
#include "engine/ReadingAhead.h"
#include "life/LifeFixture.h"
#include "life/people/SocialManager.h"
#include "life/people/SocialPanel.h"
#include "life/people/children/Child.h"
#include "life/people/family/Parent.h"
#include "life/people/family/Sibling.h"
#include "life/people/friends/Friend.h"
#include "life/people/love/Partner.h"
#include "life/people/profile/EditPersonModal.h"
#include "life/people/profile/PersonDetailsModal.h"
#include "life/people/profile/SocialCard.h"
#include "meta/lifepoints/LPItemType.h"
#include "support/TextCases.h"
#include "ui/home/HomeScreenManager.h"
#include "ui/tabs/TabManager.h"
#include "ui/widgets/Sliders.h"

using testing::ContainsRegex;
using testing::HasSubstr;
using testing::Not;

namespace {

// Together with "Argue" and "Fight" these are the labels that count as harmful when the places of
// the buttons are compared. They must match the buttons' texts exactly, or a parting would pass
// for a kindness.
const std::vector<std::string> PARTINGS = {"Cut Ties", "Break Up", "Divorce"};

// Starts at 30, and dialogs wait for the test to press their buttons. A test that lets a year pass
// switches the answers to FIRST, so that whatever the year brings up is answered.
struct SocialScreens : LifeFixture {
    SocialScreens() {
        SetAge(30);
        player.answers = Player::Answers::ASK;
    }

    // Brings up a page and refreshes it from the life. Tests call it again while the tab is open,
    // to read the page after they have changed somebody.
    static SocialPanel& Open(SocialPanel::Page page) {
        TabManager::instance->ToggleTab(PanelType::SOCIAL, page);
        SocialManager::instance->UpdateTab();
        return *TabManager::instance->GetPanel<SocialPanel>(PanelType::SOCIAL);
    }
    // Null when no sheet is open, which some tests expect.
    static std::shared_ptr<PersonDetailsModal> Sheet() { return ModalManager::instance->Find<PersonDetailsModal>(); }

    // The pointer handed back shares ownership, so a test can go on using the friend after
    // RemoveFriend().
    static std::shared_ptr<Friend> AddFriend() {
        return Life().friends.emplace_back(Friend::Create(Gender::male, 25, 35, Life().age));
    }
    // The reference holds only as long as Life().partner keeps this person. A second call or a
    // restart puts another one there.
    static Partner& AddPartner() { return *(Life().partner = Partner::Create(Gender::male, "Ghana", 25, 35)); }

    // Opens the editor for a person, or for the player if given null. The item is granted first,
    // because a person's sheet that is opened without it has no edit button.
    void Edit(const std::shared_ptr<Person>& person) {
        Account().ownedItems[LPItemType::SOUL_EDITOR] = true;
        if (person) SocialManager::instance->ShowPersonDetails(person);
        else player.Press("minPanelBtn");
        player.Press("editPersonBtn");
    }
    // Presses the editor's button and then confirms the question about Sandbox Mode. That question
    // comes only before the first save of a life, so for a later one "saveBtn" alone is enough.
    void SaveEdits() {
        player.Press("saveBtn");
        player.Press("Save");
    }
};

TEST_F(SocialScreens, LivingSiblingsComeFirstAndNamesakesOpenTheirOwnSheet) {
    // Added from youngest to oldest, while the list must run the other way. The dead one is 21,
    // between the others, so sorting by age alone would put him third and not last.
    for (const int age : {20, 21, 22, 23}) {
        const auto sibling = Life().siblings.emplace_back(Sibling::Create(Gender::male, age, true));
        sibling->SetFirstName("Kofi");
        sibling->isDead = age == 21;
    }
    Open(SocialPanel::FAMILY);
    player.Press("viewSiblingsBtn");
    EXPECT_THAT(player.Reads(), ContainsRegex("Brother, 23.*Brother, 22.*Brother, 20.*Brother, died at 21"));

    // Row 2 of the sorted list is the brother of 20, but the third one added is 22. As all are
    // called Kofi, neither the order of adding nor the name would find the right one.
    player.Press("listAdapter.2.selectBtn");
    EXPECT_EQ(Sheet()->avatarObj.ageText.Get(), "20");
    player.Press("closeBtn");
    EXPECT_FALSE(player.HasDialog());
}

TEST_F(SocialScreens, MissingParentCannotBeOpened) {
    Life().parent1 = nullptr;
    FamilyTab& family = Open(SocialPanel::FAMILY).familyTab;
    // A click on the empty card must do nothing, and the second card must still open the second
    // parent and not move up into the gap.
    family.parent1Card.selectBtn.Click();
    EXPECT_FALSE(Sheet());
    EXPECT_THAT(player.Reads(), HasSubstr("No parent"));

    family.parent2Card.selectBtn.Click();
    EXPECT_EQ(Sheet()->titleText.Get(), Life().parent2->GetFullName());
}

TEST_F(SocialScreens, FriendsIntelligenceIsSecretUntilFoundOut) {
    EXPECT_TRUE(Open(SocialPanel::FRIENDS).friendsTab.noFriendsText.IsActive());
    const auto pal = AddFriend();
    pal->stats[Stat::intelligence] = 77;
    // Opens the page again for each reading, as the row's text has to be filled anew after the
    // friend has changed. The stat stays 77 throughout; only what the row tells of it differs.
    const auto shown = [] {
        return Open(SocialPanel::FRIENDS).friendsTab.friendsListAdapter.At<PersonListObj>(0).intelligenceText.Get();
    };
    EXPECT_EQ(shown(), "????");
    pal->unlockableStats[Stat::intelligence] = 1;
    EXPECT_EQ(shown(), "77");
    EXPECT_FALSE(Open(SocialPanel::FRIENDS).friendsTab.noFriendsText.IsActive());
}

TEST_F(SocialScreens, SatisfactionRevealsThePartnerOnPageAndSheetAlike) {
    Partner& partner = AddPartner();
    SocialManager::instance->ShowPersonDetails(Life().partner);
    player.Choose("tabButtons", "Stats");
    const PersonStatsTab& stats = Sheet()->statsTab;
    EXPECT_FALSE(stats.happinessSlider.IsActive());

    // One figure is known from the start and another for each full 20 points: 19 gives 1 + 0, 20
    // gives 1 + 1 and 79 gives 1 + 3. Going from 80 down to 79 last checks that a figure is hidden
    // again when satisfaction falls.
    for (const auto& [satisfaction, known] : {std::pair{0, 1}, {19, 1}, {20, 2}, {80, 5}, {79, 4}}) {
        partner.satisfaction = satisfaction;
        // The sheet has been open since before the loop, so it has to be refreshed in place. The
        // partner's page gets its refresh from Open() further down.
        PersonDetailsModal::UpdateOpen();
        int onSheet = 0, onPage = 0;
        // A locked slider must also stand at 0, or its position would give away the figure that it
        // hides.
        for (const ui::Slider* slider : {&stats.healthSlider, &stats.sanitySlider, &stats.appearanceSlider,
                                         &stats.intelligenceSlider, &stats.charismaSlider})
            if (slider->IsInteractable()) onSheet++;
            else EXPECT_EQ(slider->Get(), 0);
        ui::List& sliders = Open(SocialPanel::PARTNER).partnerTab.partnerPanel.partnerStatSliders;
        for (int i = 0; i < sliders.Count(); i++) onPage += !sliders.At<SliderUnLocker>(i).IsLocked();
        EXPECT_EQ(onSheet, known) << satisfaction;
        EXPECT_EQ(onPage, known) << satisfaction;
        EXPECT_EQ(Open(SocialPanel::PARTNER).partnerTab.partnerPanel.partnerHeartMeter.Get(), satisfaction);
    }
}

TEST_F(SocialScreens, EachFigureStandsInItsPlace) {
    const auto pal = AddFriend();
    Partner& partner = AddPartner();
    // Each figure in this test has its own number, so a text that is filled from the wrong field
    // shows up as wrong.
    pal->stats = partner.stats = {{Stat::appearance, 11}, {Stat::health, 22}};
    pal->giftLikesMap = {{GiftType::Food, true}};
    pal->giftDislikesMap = {{GiftType::Joke, true}};
    // Far more than an integer could hold. The level must stop at 50 and neither overflow nor go
    // on rising.
    pal->GetTraits()[Trait::STRENGTH] = 1e300;
    partner.netWorth = 33;
    Life().generationNum = 44;
    Life().currSocialEnergy = 55, Life().socialEnergyMax = 66;
    SocialCard card;
    card.UpdateContent(partner);
    EXPECT_EQ(card.appearanceSlider.Get(), 11);
    ExpectTexts(
        {{Open(SocialPanel::FRIENDS).friendsTab.friendsListAdapter.At<PersonListObj>(0).appearanceText.Get(), "11"},
         {ui::PlainText(Open(SocialPanel::PARTNER).partnerTab.partnerPanel.partnerNetWorth.Get()), "$33"},
         {Open(SocialPanel::FAMILY).familyTab.generationCountText.Get(), "44"},
         {Open(SocialPanel::FAMILY).socialEnergyText.Get(), "55/66"}});
    Life().children.push_back(Child::Create(Gender::any, nullptr, false, 9));
    // Leaves the Social tab and comes back, then walks through its pages with a partner, a child
    // and a friend in place.
    for (const char* tab : {"Diary", "Social"}) player.Press(tab);
    for (const char* page : {"Partner", "Children", "Friends", "Pets"}) player.Choose("tabButtons", page);
    SocialManager::instance->ShowPersonDetails(pal);
    EXPECT_THAT(player.Reads(), ContainsRegex("Likes:\nFood\n.*Dislikes:\nJoke\n"));
    player.Choose("tabButtons", "Traits");
    EXPECT_THAT(player.Reads(), HasSubstr("Lvl 50"));
}

TEST_F(SocialScreens, ADeadPartnerHasNeitherSalaryNorNetWorth) {
    for (const bool isDead : {false, true}) {
        // A new partner is made in each round, the first alive and the second dead.
        AddPartner().isDead = isDead;
        const PartnerPanel& panel = Open(SocialPanel::PARTNER).partnerTab.partnerPanel;
        // For the dead partner both texts must be gone. For the living one it is enough that
        // either is shown.
        EXPECT_EQ(panel.partnerSalary.IsActive() || panel.partnerNetWorth.IsActive(), !isDead);
    }
}

TEST_F(SocialScreens, ChildrenHaveNoWayToLookForLove) {
    for (const auto& [age, mayLook] : {std::pair{13, false}, {14, true}}) {
        SetAge(age);
        Open(SocialPanel::PARTNER);
        EXPECT_EQ(player.Look("Find Love") != nullptr, mayLook) << age;
    }
}

TEST_F(SocialScreens, RefreshKeepsThePageAndTheScrollPosition) {
    // Forty rows, so that the list has to be scrolled to reach row 30.
    for (int i = 0; i < 40; i++) AddFriend();
    engine::Window& window = player.Window();
    GenericListAdapter& rows = Open(SocialPanel::FRIENDS).friendsTab.friendsListAdapter;
    window.Draw();
    rows.ScrollTo(30);
    window.Settle();
    // Measures again at each call where the button of row 30 is in the window. The value() throws
    // if it has no place there, so a list that jumped away fails even before the comparison.
    const auto place = [&] { return window.PlaceOf(rows.At<PersonListObj>(30).selectBtn).value(); };
    const double before = place().y;

    window.Click(place());
    player.Choose("tabButtons", "Traits");
    // Changed behind the open sheet. The refresh must reach both the sheet and the row beneath it,
    // without going back to the sheet's first tab or to the top of the list.
    Life().friends[30]->closeness = 99;
    SocialManager::instance->UpdateTab();
    EXPECT_EQ(Sheet()->heartMeter.Get(), 99);
    EXPECT_TRUE(Sheet()->traitsTab.IsActive());

    player.Press("closeBtn");
    EXPECT_EQ(rows.At<PersonListObj>(30).heartMeter.Get(), 99);
    EXPECT_EQ(place().y, before);
}

TEST_F(SocialScreens, LooksThatAreMadeAheadAndKeptServeEachPersonAfresh) {
    engine::Window& window = player.Window();
    window.Resize(360, 560);
    MakeLooksAhead(window);
    engine::Settle();
    const auto sister = Life().siblings.emplace_back(Sibling::Create(Gender::female, 20, true));
    FamilyTab& family = Open(SocialPanel::FAMILY).familyTab;
    EXPECT_TRUE(window.PlaceOf(family.firstSiblings.At<PersonListObj>(0).selectBtn));

    // Opens a person's sheet and tells where its first action tile is. As the sheet is kept
    // between openings, a scroll position or a tab left by the last person would show in this
    // place.
    const auto firstTileOf = [&](const std::shared_ptr<Person>& person) {
        SocialManager::instance->ShowPersonDetails(person);
        window.Settle();
        return window.PlaceOf(Sheet()->summaryTab.actionButtons.actionButtons.At<SocialActionButton>(0).button).value();
    };
    const double unscrolled = firstTileOf(sister).y;
    // Leaves the sheet scrolled by 40 and on another tab before it is closed. The next opening has
    // to start on the summary, unscrolled.
    window.SetProperty("summary", "contentY", 40);
    player.Choose("tabButtons", "Stats");
    player.Press("closeBtn");
    window.Draw();
    EXPECT_EQ(firstTileOf(sister).y, unscrolled);

    engine::WaitForLooks();  // All so far was shown while they were being read.
    // The same tiles now serve somebody dead in a window of another size. A click on the first one
    // must lead to this parent's grave and not to what the tile did for the sister.
    Life().parent1->isDead = true;
    window.Resize(450, 900);
    window.Click(firstTileOf(Life().parent1));
    EXPECT_THAT(player.Reads(), HasSubstr("the grave of " + Life().parent1->GetFirstName()));
}

// The sheet is kept while no one looks at it, and its lists change with the window's height.
TEST_F(SocialScreens, APersonOpensAgainAfterThePhoneWasTurned) {
    // Upright, turned, small and large. Nothing is compared here: the test fails if drawing throws
    // or if the close button can't be pressed.
    for (const auto& [width, height] : {std::pair{450, 900}, {900, 450}, {360, 640}, {1200, 1600}}) {
        player.Window().Resize(width, height);
        SocialManager::instance->ShowPersonDetails(Life().parent1);
        player.Window().Draw();
        player.Press("closeBtn");
    }
}

TEST_F(SocialScreens, NeitherAgeNorLoveMovesAButtonOrPutsABlowWhereAKindnessWas) {
    engine::Window& window = player.Window();
    for (const auto& [width, height] : {std::pair{450, 900}, {360, 640}}) {
        window.Resize(width, height);
        using Place = std::pair<double, double>;
        // Both maps are filled anew for each window size. The first remembers where a label was
        // first seen, the second whether the first label seen at a place was a harmful one.
        std::map<std::string, Place> places;
        std::map<Place, bool> isHarmful;
        const auto look = [&](const std::shared_ptr<Person>& person, int age) {
            // Both get the same age, so that the pair stays one that may date from 14 on.
            Life().age = person->age = age;
            SocialManager::instance->ShowPersonDetails(person);
            window.Settle();
            ui::List& tiles = Sheet()->summaryTab.actionButtons.actionButtons;
            for (int i = 0; i < tiles.Count(); i++) {
                const ui::Button& tile = tiles.At<SocialActionButton>(i).button;
                const std::string label = tile.Get();
                const auto at = window.PlaceOf(tile).value();
                const Place place(at.x, at.y);
                const bool harms = label == "Argue" || label == "Fight" || ZtUtils::Contains(PARTINGS, label);
                // The emplace() keeps an entry that is already there and returns it, so each later
                // sighting is compared with the first. At the first sighting the value is compared
                // with itself and passes.
                EXPECT_EQ(places.emplace(label, place).first->second, place) << label << age;
                // Different labels may take turns at one place if they are of the same kind. One
                // parting may replace another, but none may appear where a harmless button was.
                EXPECT_EQ(isHarmful.emplace(place, harms).first->second, harms) << label << age;
            }
        };
        // The same person goes from friend to partner, then is engaged and then married, and the
        // maps are kept all the way. So a button must hold its place across these stages as well
        // as across the ages.
        const auto pal = AddFriend();
        for (const int age : {13, 14, 17, 18}) look(pal, age);
        const auto partner = Life().partner = Partner::FromFriend(*pal);
        for (const int age : {14, 17, 18}) look(partner, age);
        partner->isEngaged = true;
        look(partner, 19);
        partner->isMarried = true;
        look(partner, 20);
        // Without this the test would pass if the sheet showed no buttons at all. Over all stages
        // twelve different labels must have turned up.
        EXPECT_EQ(places.size(), 12);
    }
}

TEST_F(SocialScreens, OnASmallPhoneProposeIsInSightAndWhatCostsTooMuchLooksSo) {
    Life().currSocialEnergy = 7;
    player.Window().Resize(360, 640);
    AddPartner();
    SocialManager::instance->ShowPersonDetails(Life().partner);
    player.Window().Settle();
    SocialActionGrid& grid = Sheet()->summaryTab.actionButtons;
    EXPECT_EQ(grid.energy.Get(), 7);
    for (int i = 0; i < grid.actionButtons.Count(); i++) {
        const auto& tile = grid.actionButtons.At<SocialActionButton>(i);
        // The window is 640 high, so each tile has to be placed above its lowest 50.
        EXPECT_LT(player.Window().PlaceOf(tile.button).value().y, 590) << tile.button.Get();
        // With 7 energy left, an action that costs 7 still looks affordable and one that costs 8
        // doesn't.
        EXPECT_EQ(tile.energyCost.IsInteractable(), tile.energyCost.Get() <= 7) << tile.button.Get();
    }
}

TEST_F(SocialScreens, OpenTabFollowsTheYearAndWhatDialogsDid) {
    // The card is fetched once and the page isn't opened again, so the new figures must arrive
    // through the game's own refresh after a dialog and after a year.
    const ParentCard& card = Open(SocialPanel::FAMILY).familyTab.parent1Card;
    ModalManager::instance->CreateGenericConfirmModal("News", "", "", [] { Life().parent1->closeness = 3; });
    engine::Settle();
    player.Press("Okay");
    EXPECT_EQ(card.heartMeter.Get(), 3);

    player.answers = Player::Answers::FIRST;
    player.Age();
    EXPECT_THAT(card.tagsText.Get(), HasSubstr(std::to_string(Life().parent1->age)));
}

TEST_F(SocialScreens, SheetClosesOnceWhenItsPersonLeavesTheLife) {
    int closings = 0;
    const auto pal = AddFriend();
    SocialManager::instance->ShowPersonDetails(pal, {}, [&] { closings++; });
    SocialManager::instance->RemoveFriend(*pal);
    // The friend has left the life, so this refresh closes the sheet and runs the callback. Hiding
    // it once more must not run the callback a second time.
    SocialManager::instance->UpdateTab();
    SocialManager::instance->HidePersonDetails();
    EXPECT_FALSE(Sheet());
    EXPECT_EQ(closings, 1);

    // Somebody who never belonged to it stays, and a sheet that is dropped tells nobody.
    SocialManager::instance->ShowPersonDetails(pal, {}, [&] { closings++; }, true);
    SocialManager::instance->UpdateTab();
    ASSERT_TRUE(Sheet());
    EXPECT_FALSE(player.Look("Gift"));
    ModalManager::instance->DropAllModals();
    EXPECT_EQ(closings, 1);
}

TEST_F(SocialScreens, EditorNeedsItsItemAndSomebodyAlive) {
    const auto pal = AddFriend();
    // Opens the sheet again for each check, since the item and the person's death decide whether
    // the button is there.
    const auto canEdit = [&] {
        SocialManager::instance->ShowPersonDetails(pal);
        return player.Look("editPersonBtn") != nullptr;
    };
    player.Press("minPanelBtn");
    // The player's own panel has the button even without the item and explains what is needed,
    // while another person's sheet leaves it out.
    player.Press("editPersonBtn");
    EXPECT_THAT(player.Reads(), HasSubstr("purchase the Soul Editor"));
    player.Press("Close");
    EXPECT_FALSE(canEdit());
    Account().ownedItems[LPItemType::SOUL_EDITOR] = true;
    EXPECT_TRUE(canEdit());
    pal->isDead = true;
    EXPECT_FALSE(canEdit());
    EXPECT_THAT(player.Reads(), HasSubstr("R.I.P."));
}

TEST_F(SocialScreens, EditorRewritesAPersonButNotTheirAge) {
    Partner& partner = AddPartner();
    // The editor must carry even so high an age through a save unchanged.
    partner.age = 104;
    Edit(Life().partner);
    // A name of nothing but spaces blocks saving, and Press() throws when it can't press the
    // button.
    player.Type("firstNameText", "  ");
    EXPECT_THROW(player.Press("saveBtn"), std::exception);
    player.Type("firstNameText", "<b>Yaa");
    player.Choose("genderChoice", "Female");
    player.Choose("closenessSlider.slider", "88");
    player.Choose("healthSlider.slider", "12");
    player.Press("saveBtn");
    EXPECT_THAT(player.Reads(), HasSubstr("Sandbox Mode"));
    // Cancelling the question must save nothing, but the editor stays open with what was typed.
    // That is why SaveEdits() can follow without typing it all again.
    player.Press("Cancel");
    EXPECT_FALSE(Life().usedNpcSandbox);
    EXPECT_NE(partner.satisfaction, 88);

    SaveEdits();
    EXPECT_THAT(partner.GetFirstName(), testing::AllOf(HasSubstr("Yaa"), Not(HasSubstr("<"))));
    // For a partner the closeness slider sets the satisfaction.
    EXPECT_EQ(std::tuple(partner.age, partner.satisfaction, partner.GetStat(Stat::health), partner.IsMale()),
              std::tuple(104, 88, 12, false));
    EXPECT_EQ(Sheet()->titleText.Get(), partner.GetFullName());
    EXPECT_TRUE(HomeScreenManager::instance->sandboxTopDisp.IsActive());

    player.Press("editPersonBtn");
    player.Press("saveBtn");
    EXPECT_THAT(player.Reads(), Not(HasSubstr("Sandbox Mode")));

    player.Restart();
    EXPECT_TRUE(Life().usedNpcSandbox);
    // Reads the partner from the life again, because the reference from above belongs to the time
    // before the restart.
    EXPECT_EQ(std::pair(Life().partner->satisfaction, Life().partner->IsMale()), std::pair(88, false));
}

TEST_F(SocialScreens, EditorThatIsSavedUntouchedChangesNobody) {
    const auto pal = AddFriend();
    // Sets the closeness and records it in one go. The tuple holds copies, so it stays a snapshot
    // while the friend is edited, and a slider that rounds or resets a value on the way would
    // show.
    const auto before = std::tuple(pal->stats, pal->closeness = 42, pal->GetFullName(), pal->GetGender());
    Edit(pal);
    SaveEdits();
    EXPECT_EQ(std::tuple(pal->stats, pal->closeness, pal->GetFullName(), pal->GetGender()), before);
}

TEST_F(SocialScreens, EditorChangesThePlayersLookForFreeAndLeavesHealthAlone) {
    auto stats = Life().stats;
    Life().avatarData->bodyType = "black";
    Edit(nullptr);
    const auto trySkin = [&](const char* tile, const char* wayOut) {
        player.Press("changeAvatarBtn");
        player.Choose("categoryButtons", "Skin");
        player.Press(tile);
        player.Press(wayOut);
    };
    trySkin("Skin 4", "saveBtn");
    trySkin("Skin 1", "cancelBtn");
    // Saving in the avatar's dialog only hands the look to the editor. The life keeps the old one
    // until the editor itself is saved.
    EXPECT_EQ(Life().avatarData->bodyType, "black");
    player.Choose("karmaSlider.slider", "-50");
    SaveEdits();

    // Karma is the one stat that was moved. Comparing the whole map with the copy from the start
    // also catches a change to any other.
    stats[Stat::karma] = -50;
    EXPECT_EQ(Life().stats, stats);
    // The result of "Skin 4", which was accepted. "Skin 1" was tried after it but cancelled, so it
    // must not have replaced the earlier choice.
    EXPECT_EQ(Life().avatarData->bodyType, "brown");
    EXPECT_EQ(Account().lifePoints, 0);
}

}  // namespace
