/*
 * Feeds four lists, one behind each tab, from the musician's data. The constructor wires the
 * buttons and gives each tab its look when empty; Update then refills all lists and their labels
 * from the same data, so a count matches the rows under it. Everything here goes by position, in
 * the order of the Shelf enum.
 */
#include "careers/music/concerts/PerformPage.h"

#include "careers/music/concerts/Concerts.h"
#include "careers/music/concerts/PerformanceRows.h"
#include "careers/music/concerts/Scoring.h"
#include "careers/music/concerts/StageTelling.h"
#include "careers/music/panel/MusicianPanel.h"
#include "careers/music/tours/MusicTour.h"
#include "careers/music/tours/TourRows.h"

using namespace StageTelling;

PerformPage::PerformPage() {
    performNowBtn.onClick = HandlePerformNow;
    planBtn.onClick = ShowSelectPlanModal;
    const auto shelf = [](const char* whenEmpty, MusicianIcon icon) {
        return TabbedListData{
            .selectionMode = SelectionMode::DISABLED_EXPANDABLE, .noItemsText = whenEmpty, .noItemsIcon = IconOf(icon)};
    };
    // The order must stay that of Shelf, and of both calls in Update: GoTo passes the enum value
    // as the tab's index.
    performanceListView.Init({shelf("No Upcoming Performances", MusicianIcon::PERFORMANCE_STAGE),
                              shelf("No Past Performances", MusicianIcon::PERFORMANCE_STAGE),
                              shelf("No Upcoming Tours", MusicianIcon::TOUR),
                              shelf("No Past Tours", MusicianIcon::TOUR)});
}

void PerformPage::Update() {
    const MusicianData& musician = SafeGetMusicianData();
    const auto upcoming = musician.GetUpcomingPerformances(), past = musician.GetPastPerformances();
    // Copied back to front, so the tour that was added last heads the list.
    const std::vector pastTours(musician.performedTours.rbegin(), musician.performedTours.rend());
    performanceListView.UpdateDataLists({ListOf<PerformanceListObj>(upcoming), ListOf<PerformanceHistoryListObj>(past),
                                         ListOf<TourListObj>(musician.tours), ListOf<TourHistoryListObj>(pastTours)});
    const auto label = [](const char* text, const auto& list) {
        return std::pair<std::string, int>(text, int(list.size()));
    };
    performanceListView.UpdateButtonLabels(
        {label("Shows", upcoming), label("Played", past), label("Tours", musician.tours), label("Toured", pastTours)});

    totalPerfFocusText = NumbersWithCommasWithCheck(musician.focusMax, CalcTotalUpcomingPerfFocus());
    // With no show planned there is no focus to add up, so the line is hidden.
    totalPerfFocusText.SetActive(!upcoming.empty());
}

// Static, so it reaches for the page inside the one panel; callers need no page of their own.
void PerformPage::GoTo(Shelf shelf) { MusicianPanel::Get().performPage.performanceListView.GoToTab(shelf); }
