// The pages of the gallery. The first three show parts with plain values; the others are the real widgets, and work.
#pragma once
#include "ui/lists/SortingObject.h"
#include "ui/lists/TabbedListView.h"
#include "ui/lists/ToggleListAdapter.h"
#include "ui/widgets/ActionButtons.h"
#include "ui/widgets/Collapsibles.h"
#include "ui/widgets/DisplayText.h"
#include "ui/widgets/DropdownContainer.h"
#include "ui/widgets/IconButtonWithCTA.h"
#include "ui/widgets/LockedPanel.h"
#include "ui/widgets/SelectionContentView.h"
#include "ui/widgets/Sliders.h"
#include "ui/widgets/StatGainPreviewObj.h"
#include "ui/widgets/Tags.h"

// Has no members, like the next two pages. It is a type of its own so that the page table can name
// it and Make can build it.
struct GalleryWords : ui::Screen {
    SCREEN(GalleryWords)
};

struct GalleryButtons : ui::Screen {
    SCREEN(GalleryButtons)
};

struct GalleryRows : ui::Screen {
    SCREEN(GalleryRows)
};

// The constructor fills most of these parts. The section, the lock and the door get their content
// from the initialisers here, so change them here.
struct GalleryWidgets : ui::Screen {
    GalleryWidgets();

    StatusTagGroup tags;
    NotifBadge dot, sign;
    TextAreaWithBanner written, unwritten;
    // The constructor fills each list with one kind of tile. Previews are later reached by
    // position, so their order matters.
    ui::List tiles, described, facts, calls, previews;
    SelectionContentView unchosen, chosen;
    CollapsibleSection section{"Parents"};
    CollapsibleSkillDataButton skills;
    LockedPanelUltra lock{14};
    ui::List windows;
    ui::Button door{"Age"};
    SCREEN(GalleryWidgets, tags, dot, sign, written, unwritten, tiles, described, facts, calls, previews, unchosen,
           chosen, section, skills, lock, windows, door)
};

// Pairs usable controls with locked ones: plane, loan and secret are the locked samples, each
// beside working parts of its kind.
struct GalleryAmounts : ui::Screen {
    GalleryAmounts();

    DropdownContainer country, pet, plane;
    SliderContainer offer, effort, loan;
    EnergySliderContainer focus;
    SliderUnLocker known, secret;
    StarContainer stars;
    ui::List levels, ranking;
    SCREEN(GalleryAmounts, country, pet, plane, offer, effort, loan, focus, known, secret, stars, levels, ranking)
};

// Plain data without any link to a real character, so nothing done to a guest can reach the life.
struct GalleryGuest {
    std::string face, name, line;
    int hearts = 0;
};

// One row of the guest lists. The same type serves each selection mode, so a change to it shows in
// all the filled tabs.
struct GalleryGuestRow : SelectableListObj {
    ui::Picture face;
    ui::Text nameText, lineText;
    ui::Slider hearts;
    ui::Button giftBtn{"Gift"};
    SCREEN(GalleryGuestRow, face, nameText, lineText, hearts, giftBtn)

    void UpdateObj(const GalleryGuest& guest);
};

// A thousand people, in three selection modes.
struct GalleryLists : ui::Screen {
    GalleryLists();

    SortingObject sorting;
    TabbedListView lists;
    SCREEN(GalleryLists, sorting, lists)

private:
    // Held by pointer, so sorting moves only the pointers and a guest stays the same object
    // wherever it lands. The callbacks of lists and sorting read this vector through the page.
    std::vector<std::shared_ptr<GalleryGuest>> guests;
};

// Adds only the picture. The id that the tile shows and checks comes from the base.
struct GalleryHat : ToggleListData {
    std::string picture;
};

struct GalleryHatTile : SelectableListObj {
    ui::Picture picture;
    SCREEN(GalleryHatTile, picture)

    void UpdateObj(const GalleryHat& hat);
};

// One list of hats to toggle, then the same list component three times: with items, while loading,
// and with nothing to show.
struct GalleryMoreLists : ui::Screen {
    GalleryMoreLists();

    ToggleListAdapter hats;
    DynamicLoadingListComponent things, searching, empty;
    SCREEN(GalleryMoreLists, hats, things, searching, empty)
};

// A button for each exhibit, with those that can't open now locked.
struct GalleryDialogs : ui::Screen {
    GalleryDialogs();

    ui::List exhibits;
    SCREEN(GalleryDialogs, exhibits)
};
