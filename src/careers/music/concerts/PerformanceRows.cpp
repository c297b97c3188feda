/*
 * Fills the rows for planned and played shows. Both start with ShowBill for what they share, then
 * add their own: a planned row estimates focus and offers to cancel, a played row reports stored
 * results.
 */
#include "careers/music/concerts/PerformanceRows.h"

#include "careers/music/concerts/Booking.h"
#include "careers/music/concerts/Concerts.h"
#include "careers/music/concerts/Scoring.h"
#include "careers/music/concerts/SetList.h"
#include "careers/music/concerts/StageTelling.h"

using namespace StageTelling;

// Needs a show with a venue, since the pointer is followed unchecked.
void ShowListObj::ShowBill(const MusicPerformance& show) {
    icon = show.venue->icon;
    countryFlagIcon = GetCountryFlagIconNameByCountryID(show.venue->GetCountryID());
    perfNameText = show.name;
    venueNameText = show.venue->name;
    ticketPriceText = MoneyFormat(show.ticketPrice);
    setListTextAreaWithBanner.Init("Set List", GenSongListDisplay(show.setList), "No Songs");
    guestListWithBanner.Init("Guests", GenGuestListDisplay(show.guestList), "No Guests");
}

void PerformanceListObj::UpdateObj(std::shared_ptr<MusicPerformance> show) {
    ShowBill(*show);
    capacityText = NumbersWithCommasShortened(show->venue->capacity, false);
    // Worked out from the set list at each update; the history row shows the stored focusUsed
    // instead.
    focusCostText = NumbersWithCommas(CalcPerformanceFocusCost(show->setList));
    // The handler holds its own share of the show, so the show outlives a change to the list.
    // Cancelling checks again that it is still upcoming.
    cancelPerfBtn.onClick = [show] { ShowPerformanceCancelWarningModal(show); };
}

void PerformanceHistoryListObj::UpdateObj(const MusicPerformance& show) {
    ShowBill(show);
    attendeesText = NumbersWithCommasShortened(show.attendees, false);
    focusUsedText = NumbersWithCommas(show.focusUsed);
    earningsText = QuietZero(MoneyDisplayFormat(show.earnings));
    finalScoreText = NumbersWithCommas(show.results.finalTotalScore);
    finalScoreText.SetColor(GetConditionColor(show.IsSuccOrPerf()));
    // A percentage of the part's maximum: 10 of 40 points gives 25.
    attendeesSlider = ToInt(100 * show.results.attendeesScore / MusicPerformance::ATTENDEE_WEIGHT);
    musicalSlider = ToInt(100 * show.results.musicalScore / MusicPerformance::MUSICAL_WEIGHT);
}
