/*
 * Fills the list rows that show albums, stops, booked tours and past tours. Each UpdateObj copies
 * figures from its object into texts and sliders, so a row shows the state at its last update and
 * must be filled again after a change. The rows leave the data alone, and the one button wired up
 * here passes its tour on to CancelUpcomingTour.
 */
#include "careers/music/tours/TourRows.h"

#include "careers/music/concerts/StageTelling.h"
#include "careers/music/genres/Genres.h"
#include "careers/music/tours/Tours.h"

using namespace StageTelling;

namespace {

// "3 performances in 2 countries"
std::string RouteOf(const MusicTour& tour) {
    // Stops ahead and stops behind are added up, so the number of shows stays the same while the
    // tour moves on: one to come and two behind make three.
    const int countries = tour.UniqueCountryCount();
    return fmt::format(
        "{} in {} {}",
        StringWithCount(std::ssize(tour.upcomingPerformances) + std::ssize(tour.performedPerformances), "show"),
        countries, countries == 1 ? "country" : "countries");
}

}  // namespace

void TourAlbumListObj::UpdateObj(const Album& album) {
    icon = GetGenreData(album.genre).iconName;
    nameText = album.name;
    artistText = album.artistName;
    numSongsText = StringWithCount(std::ssize(album.songIds), "song");
    numPlaysText = NumbersWithCommasShortened(album.GetTotalPlays(), false) + " plays";
    groupTag.UpdateTag(album.isGroup ? TagData{"Group", Colors().groupColor} : TagData{"Solo", Colors().musicianColor});
    qualitySlider = album.quality;
    popularitySlider = album.popularity;
    overallMasterySlider = album.CalcAlbumMasteryPCT();
}

void TourPerfListObj::UpdateObj(const MusicPerformance& show) {
    ShowBill(show);
    venueNameText = GetCountryStringFromID(show.venue->GetCountryID());
    capacityText = NumbersWithCommasShortened(show.venue->capacity, false);
    // The same figure for every stop: the real need depends on the show's seed, hence "about".
    focusCostText = "about " + std::to_string(MusicTour::FULL_FOCUS);
    perfCostText = MoneyFormat(show.totalCost);
    nextText.SetActive(show.isNextOnTour);
    // A show can be removed only while the tour is being planned; booking it sets the flag.
    removeBtn.SetActive(!show.isOnTour);
}

void TourListObj::UpdateObj(std::shared_ptr<MusicTour> tour) {
    std::vector<std::string> stops;
    // Lists only the stops still to come, so the text shrinks as the tour goes on.
    for (const auto& show : tour->upcomingPerformances)
        stops.push_back(fmt::format("{} {}, {}", BULLET_POINT, show->venue->name,
                                    GetCountryStringFromID(show->venue->GetCountryID())));
    icon = IconOf(MusicianIcon::TOUR);
    tourNameTxt = tour->GetTourName();
    routeText = RouteOf(*tour);
    stopsText = CombineStringListToString(stops, "\n");
    totalCostTxt = MoneyFormat(tour->totalCost);
    potentialEarningsTxt = MoneyFormat(tour->CalcMaxEarnings());
    // The button holds a share in the tour, so the tour is still there when the row is clicked
    // later.
    deleteBtn.onClick = [tour] { CancelUpcomingTour(tour); };
}

void TourHistoryListObj::UpdateObj(const MusicTour& tour) {
    using enum MusicTour::LevelOfSuccess;
    icon = IconOf(MusicianIcon::TOUR);
    tourNameText = tour.GetTourName();
    routeText = RouteOf(tour);
    // The order of the tests matters: a failed tour is called awful only after it is known that it
    // was not merely cut short.
    outcomeText = tour.levelOfSuccess == PERFECT   ? "Perfect"
                  : tour.levelOfSuccess == SUCCESS ? "Success"
                  : tour.WasCutShort()             ? "Cut Short"
                                                   : "Awful";
    // A tour that was cut short has failed too, and so gets the same color as an awful one.
    outcomeText.SetColor(GetConditionColor(tour.levelOfSuccess != FAIL));
    numCancelledPerfText = std::to_string(tour.CountCancelledPerformances());
    focusUsedText = NumbersWithCommas(tour.totalFocusUsed);
    totalCostText = QuietZero(MoneyRed(tour.totalCost));
    earningsText = QuietZero(MoneyDisplayFormat(tour.totalEarnings));
}
