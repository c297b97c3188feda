// The rows of tours: an album to take on the road, a stop, and a tour before and after it is played.
#pragma once
#include "careers/music/concerts/PerformanceRows.h"

// Holds the list rows that show tours, from choosing an album to looking back on what a tour
// brought in. A row declares its widgets, names them again in SCREEN, and gets its contents
// through UpdateObj. Album and MusicTour stay forward declarations because the rows take them by
// reference or shared pointer, so this header needs neither definition.
struct Album;
struct MusicTour;

struct TourAlbumListObj : SelectableListObj {
    ui::Picture icon;
    ui::Text nameText, artistText, numSongsText, numPlaysText;
    TagHelper groupTag;
    ui::Slider qualitySlider, popularitySlider, overallMasterySlider;
    SCREEN(TourAlbumListObj, icon, nameText, artistText, numSongsText, numPlaysText, groupTag, qualitySlider,
           popularitySlider, overallMasterySlider)

    void UpdateObj(const Album& album);
};

struct TourPerfListObj : ShowListObj {
    ui::Text capacityText, focusCostText, perfCostText, nextText{"Next"};
    ui::Button removeBtn{"Remove"};  // Only until the tour is booked.
    SCREEN(TourPerfListObj, capacityText, focusCostText, perfCostText, nextText, removeBtn)

    void UpdateObj(const MusicPerformance& show);
};

// UpdateObj takes a shared pointer here, while the history row takes a plain reference. Code that
// keeps a copy of that pointer, such as a button's handler, keeps the tour alive with it.
struct TourListObj : SelectableListObj {
    ui::Picture icon;
    ui::Text tourNameTxt, routeText, totalCostTxt, potentialEarningsTxt, stopsText;
    ui::Button deleteBtn{"Cancel Tour"};
    SCREEN(TourListObj, icon, tourNameTxt, routeText, totalCostTxt, potentialEarningsTxt, stopsText, deleteBtn)

    void UpdateObj(std::shared_ptr<MusicTour> tour);
};

struct TourHistoryListObj : SelectableListObj {
    ui::Picture icon;
    ui::Text tourNameText, routeText, outcomeText, numCancelledPerfText, focusUsedText, totalCostText, earningsText;
    SCREEN(TourHistoryListObj, icon, tourNameText, routeText, outcomeText, numCancelledPerfText, focusUsedText,
           totalCostText, earningsText)

    void UpdateObj(const MusicTour& tour);
};
