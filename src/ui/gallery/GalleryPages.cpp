/*
 * Fills the gallery's pages with made-up people and things, so that a widget can be seen in
 * several states: plain and locked, short and far too long. Nearly everything is set once, in the
 * constructors. The lists page differs in that its tabs and sort functions keep working on one
 * shared vector of guests. The dialogs page takes its buttons from AllExhibits, so a newly
 * enlisted exhibit needs no change here. Many callbacks hold a bare pointer to the page or a part
 * of it, and so must not outlive the page.
 */
#include "ui/gallery/GalleryPages.h"
#include "ui/CountryOptions.h"

#include "staticdata/DatabaseHelper.h"
#include "ui/Theme.h"
#include "ui/gallery/Exhibits.h"
#include "ui/lists/GeneralRows.h"
#include "ui/tabs/SideTab.h"
#include "util/ZtUtils/Countries.h"

#include <algorithm>

namespace {

// SEATS goes to the list whose tab is named Three, so change the number and the name together.
constexpr int GUEST_COUNT = 1000, SEATS = 3;

const GalleryGuest GUESTS[] = {
    {"👵🏾", "Mom", "Will bring food to a dinner", 92},
    {"🧔🏼", "Theo Lindqvist", "Partner, 36. Cooks one dish, well", 81},
    {"👴🏿", "Uncle Bram", "Will bring the accordion", 64},
    {"👩🏻‍🦰", "Siobhán Wilhelmina Achterberg-Quartey of the Lower Marshes",
     "Friend since the lost shoe, which has been found twice since then and lost three times", 58},
    {"👨🏽‍🦲", "Your landlord", "", 12},
    {"👦🏾", "Kofi", "Brother, 19. Eats for three", 70},
    {"👩🏼‍🦳", "Dr. Halloran", "Your dentist", 33},
};

// Each area is one state of a side tab: Diary is plain, People gets the overlay, Things gets the
// badge, and Work is locked by its need. GalleryWidgets compares the names as text, so renaming
// People or Things here needs the same change there.
const struct {
    std::string name, icon;
    Color accent;
    std::string need = {};
} AREAS[] = {
    {"Diary", "book-open-page-variant", PALETTE.diary},
    {"People", "account-multiple", PALETTE.social},
    {"Things", "key-variant", PALETTE.assets},
    {"Work", "icon:briefcase", PALETTE.career, "Age 16"},
};

}  // namespace

GalleryWidgets::GalleryWidgets() {
    const ThemeDataClass& theme = Colors();
    tags.SetTags({{"Retired"},
                  {"Adopted", theme.adoptedColor},
                  {.text = "Haunted",
                   .bkgColor = theme.hauntedTagBkg,
                   .textColor = theme.hauntedTagText,
                   .iconName = "weather-night"},
                  {.text = "Falling", .bkgColor = theme.negRedColor, .iconName = "arrow-right", .imgRotation = 45},
                  {"Honorary keeper of the municipal umbrella stand, second class, with ribbon"}});
    dot.ShowBadge(NotifBadgeType::DEFAULT);
    sign.ShowBadge(NotifBadgeType::CEO);
    written.Init(
        "Lyrics", "Oh tram, oh tram, you never came. I walked.", "", "Edit", [this] { written.SetText(""); },
        theme.musicianColor);
    unwritten.Init("Motto", "", "Nothing yet. Tap to write one.", "Write",
                   [this] { unwritten.SetText("Mind the gap."); });

    tiles.Show<ActionButton>(std::vector<ActionButtonData>{{"Spend time", "coffee"},
                                                           {"Ask about the old days", "comment-text"},
                                                           {"Cut ties", "content-cut", {}, "Age 23", false}});
    described.Show<ActionButtonWithDesc>(std::vector<ActionButtonWithDescData>{
        {"Go to the library", "Quiet, warm, and somebody has underlined the endings", "📚"},
        {"Learn to fly", "Mostly paperwork", "icon:briefcase", {}, "Needs a driver's license, at least", false}});
    facts.Show<DisplayText>(
        std::vector<DisplayTextData>{{"icon:briefcase", "Job", "Tram driver"}, {"icon:cash", "Savings", "$8,240"}});

    // Only the first entry spells out std::tuple. It fixes the type as three const char*, which
    // lets the others be bare braces.
    for (const auto& [icon, label, call] : {std::tuple{"guitar", "The Damp Socks", "Rehearse"},
                                            {"optical_disk", "No label", "Get signed"},
                                            {"icon:trophy", "No awards", ""}}) {
        const auto tile = std::make_shared<IconButtonWithCTA>();
        tile->icon = icon;
        tile->labelText = label;
        tile->ctaText = call;
        // The first character serves as the flag. An empty text starts with the terminating zero,
        // which is false, so a tile without a call can't be pressed.
        tile->SetInteractable(*call);
        calls.Add(tile);
    }
    // The number is only a direction: above zero turns the tile green, below zero red, and zero
    // leaves the background alone.
    for (const auto& [icon, change] : {std::pair{"heart-pulse", 1},
                                       {"trait_strength", 1},
                                       {"emoticon-happy", -1},
                                       {"lightbulb", 0},
                                       {"comment-text", 0}}) {
        const auto preview = std::make_shared<StatGainPreviewObj>();
        preview->icon = icon;
        if (change > 0) preview->SetGreenBkg();
        if (change < 0) preview->SetRedBkg();
        previews.Add(preview);
    }
    // Index 3 is the lightbulb, the first of the two unchanged ones. It gets the slash, and the
    // other stays bare for comparison. Inserting an entry before it would move the slash to
    // another tile.
    previews.At<StatGainPreviewObj>(3).slash.SetActive(true);

    // Both boxes get the same texts for both states, so that either can be toggled back and forth
    // and still have something to show.
    for (SelectionContentView* box : {&unchosen, &chosen}) {
        box->UpdateNoSelectionTexts("Choose a venue", "Anywhere with a socket");
        box->UpdateSelectedObj("The Damp Cellar", "40 seats, 12 of them dry", "🎤");
        // The box is captured by value, as a pointer to a member, because the loop variable is
        // gone by the time of the click. Whether the title is active tells the present view, so no
        // separate flag is kept.
        box->btn.onClick = [box] { box->ToggleSelectedView(!box->selectedObjTitleText.IsActive()); };
    }
    chosen.ToggleSelectedView(true);
    skills.title = "Music";
    skills.desc = "Three instruments, one of them a spoon";
    skills.dataValue = "Lvl 12";

    for (const auto& area : AREAS) {
        const auto window = std::make_shared<SideTab>();
        window->tabBtn = area.name;
        // An empty need means unlocked. Work has "Age 16", so its button is off and is given that
        // text.
        window->tabBtn.SetInteractable(area.need.empty(), area.need);
        window->icon = area.icon;
        window->icon.SetColor(area.accent);
        window->ToggleOverlay(area.name == "People");
        window->notifBadge.SetActive(area.name == "Things");
        windows.Add(window);
    }
}

GalleryAmounts::GalleryAmounts() {
    country.Configure("Country");
    country.SetDropdownOptions(CountryOptionDataList());
    pet.Configure("Pet");
    pet.SetDropdownOptions({ui::Option{"A very long dachshund indeed", "🐕"}, {"Cat", "🐈"}, {"Parrot", "🦜"}});
    plane.Configure("Airplane");
    // This one is turned off and gets no options, unlike the two above it.
    plane.dropdown.SetInteractable(false, "Age 18");

    offer.Configure("Your offer", 100, 1'000'000, true, {}, true);
    offer.SetSliderValue(10'000);
    effort.Configure("Effort", 0, 10);
    effort.SetSliderValue(7);
    effort.sideLabel1 = "Asleep";
    effort.sideLabel2 = "Alarming";
    loan.Configure("Loan", 0, 5000, true);
    loan.SetInteractable(false, "Needs a job");
    focus.Configure("Focus", 10, 80, false, {}, false, true);
    focus.SetSliderValue(45);
    // 80 is also the upper figure given to Configure, so the two must change together. The slider
    // starts at 45 to leave room for a visible refill.
    focus.refillBtn.onClick = [this] { focus.SetSliderValue(80); };

    known.sliderLabel = "Health";
    known.SetIcon("heart-pulse");
    known.UpdateSliderValue(82);
    // The locked counterpart of known: it gets a requirement and a lock but no value, while known
    // gets 82 and no lock.
    secret.sliderLabel = "Sanity";
    secret.SetIcon("weather-night");
    secret.SetLockReq(8);
    secret.Lock();
    stars.SetStars(3.5);

    levels.Show<LevelProgressListObj>(std::vector<LevelProgressListData>{
        {"Juggling", "🤹", 4, 350, 1200},
        {"Remembering where the car is parked", "🚗", 100, 0, 0, PALETTE.lamp, "🏆"}});
    ranking.Show<RankListObj>(
        std::vector<RankListData>{{1, 31, "Harbor Herons"}, {128, 0, "The Reformed Society of Unhurried Gentlefolk"}});
}

// Every field of the guest is written, so a row that is handed another guest shows nothing of the
// one before.
void GalleryGuestRow::UpdateObj(const GalleryGuest& guest) {
    face = guest.face;
    nameText = guest.name;
    lineText = guest.line;
    hearts = guest.hearts;
}

GalleryLists::GalleryLists() {
    // Goes round the sample guests until there are enough. With 7 samples, guest 7 is Mom again,
    // and 1000 makes 142 full rounds and 6 more. Each is an object of its own, so equal guests can
    // still be told apart by pointer.
    for (int i = 0; i < GUEST_COUNT; i++)
        guests.push_back(std::make_shared<GalleryGuest>(GUESTS[i % std::size(GUESTS)]));
    // The index must be the tab's place in the Init list below, since the callback uses it to say
    // which list to fill. It is captured by value, as the callback runs after this helper has
    // returned.
    const auto tab = [this](int index, SelectionMode mode, std::string name) {
        return TabbedListData{.selectionMode = mode, .btnText = std::move(name), .onSelectedCallback = [=, this] {
                                  // The rows are made from guests when the callback runs, not when
                                  // the page is built, so they take the order of the latest sort.
                                  lists.UpdateDataList(index, ListOf<GalleryGuestRow>(guests));
                              }};
    };
    // The fourth tab has neither items nor a callback, only the words and icon for an empty list.
    lists.Init({tab(0, SelectionMode::SINGLE_SELECT, "One"),
                tab(1, SelectionMode::MULTI_SELECT, "Three"),
                tab(2, SelectionMode::DISABLED_EXPANDABLE, "Folding"),
                {.noItemsText = "No friends yet.\nThe chair is ready.", .noItemsIcon = "🪑"}});
    lists.UpdateButtonLabels({std::pair<std::string, int>{"One", -1}, {"Three", -1}, {"Folding", -1}, {"None", 0}});
    // The two guests are given as the very pointers that the rows are made from. Copies with the
    // same names would be different objects.
    lists.GetAdapter(1).Configure(SelectionMode::MULTI_SELECT, {guests[0], guests[1]}, SEATS);

    // Makes a sort function for any member of a guest, so a new sort order needs only another line
    // in Init.
    const auto by = [this](auto member) {
        return [=, this](bool isDescending) {
            // Sorts upwards, and equal guests keep their order. Descending reverses the whole
            // result, so hearts run 92, 81, 70 and so on, and equal guests swap their order too.
            std::ranges::stable_sort(guests, {}, [=](const auto& guest) { return (*guest).*member; });
            if (isDescending) std::ranges::reverse(guests);
            // Only the vector has changed so far; the visible list has to be told.
            lists.RefreshSelected();
        };
    };
    sorting.Init({{"Hearts", by(&GalleryGuest::hearts), true}, {"Name", by(&GalleryGuest::name)}});
}

void GalleryHatTile::UpdateObj(const GalleryHat& hat) {
    picture = hat.picture;
    selectBtn = hat.id;
    // The locked sample. The text must match the id in the hats list below, or no hat is locked.
    if (hat.id == "Crown") selectBtn.SetInteractable(false, "Rule first");
}

GalleryMoreLists::GalleryMoreLists() {
    // The inner braces fill the ToggleListData part, which starts with the id, and the picture
    // follows. Cap alone has its flag set.
    hats.SetItems<GalleryHatTile>(std::vector<GalleryHat>{{{"Top hat", false, {}}, "🎩"},
                                                          {{"Cap", true, {}}, "🧢"},
                                                          {{"Sun hat", false, {}}, "👒"},
                                                          {{"Crown", false, {}}, "👑"},
                                                          {{"Hat of higher learning", false, {}}, "🎓"},
                                                          {{"", false, {}}, "⛑️"}});
    // The two entries have different row types, so each is wrapped with its own type by ItemOf
    // instead of the whole list by ListOf.
    things.Init(
        {.selectionMode = SelectionMode::SINGLE_SELECT,
         .baseDataList = {ItemOf<GenericIconListObj>(GenericIconListData{"🎣", "Fishing", "Waiting, with equipment"}),
                          ItemOf<EmptyAddListObj>(EmptyAddListData{"Add a hobby", {}})}});
    // Meant to be seen while loading, so the function supplies no items, just a
    // default-constructed task.
    searching.Init({.generateDataFunction = [] { return Task<ListItems>(); },
                    .loadingString = "Searching the attic...",
                    .showLoading = true});
    empty.Init({.emptyPlaceholderString = "Nothing for sale this year.", .emptyPlaceholderIcon = "🏚️"});
}

GalleryDialogs::GalleryDialogs() {
    std::vector<ActionButtonData> buttons;
    // CanOpen is asked when the page is built. If a life starts or ends while the page is up, the
    // buttons keep their old state until the page is turned to again.
    for (const Exhibit& exhibit : AllExhibits())
        buttons.push_back(
            {exhibit.name, "icon:eye", exhibit.open, exhibit.CanOpen() ? "" : "Needs a life", exhibit.CanOpen()});
    exhibits.Show<ActionButton>(buttons);
}
