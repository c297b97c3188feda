/*
 * Takes the player through a running tour, one stop at a time. One modal shows the progress and
 * leads on, and the other sets the focus and the price for a single show. The sliders write
 * straight into the show that the tour holds, so the answer need only say whether it is played or
 * canceled. Either way the stop is moved on, and the tour modal then redraws itself or answers if
 * the tour is complete. UpdateModal has to hand over the tour or the show before the buttons are
 * used.
 */
#include "careers/music/tours/OngoingTourModal.h"

#include "careers/music/concerts/Scoring.h"
#include "careers/music/concerts/StageTelling.h"
#include "careers/music/groups/Groups.h"
#include "careers/music/tours/TourRows.h"
#include "careers/music/tours/Tours.h"
#include "core/texts/PlaceNames.h"

using namespace StageTelling;

OngoingTourModal::OngoingTourModal() {
    SetBkgColor(Colors().performanceColor);
    confirmBtn.onClick = [this] { GoToNextStop(); };
    endTourBtn.onClick = [this] { EndEarly(); };
    // The cross does not simply close the modal: it asks first, and the tour is put off.
    closeBtn.onClick = [this] { PutOff(); };
}

void OngoingTourModal::OnShow() {
    // The modal may be shown before it has been given a tour, so the pointer is tested first.
    if (tourData && CanGoOn()) UpdateModal(tourData);
}

// Asked before each button acts, since the tour may have ended or the player may have been jailed
// since the last redraw. The order matters: the musician's data is read only for a musician, and a
// settled tour is no longer in the list.
bool OngoingTourModal::CanGoOn() const {
    return IsMusician(Life()) && !Life().isJailed && Contains(SafeGetMusicianData().tours, tourData) &&
           !tourData->upcomingPerformances.empty();
}

void OngoingTourModal::UpdateModal(std::shared_ptr<MusicTour> tour) {
    tourData = tour;
    const MusicianData& musician = SafeGetMusicianData();
    const int done = int(tour->performedPerformances.size()), left = int(tour->upcomingPerformances.size());
    titleText = tour->GetTourName();
    // The range is set before the value. With two stops done and three left, the slider runs to 5
    // and stands at 2, and the text reads "2/5".
    tourProgressionSlider.Offer({.to = double(done + left)});
    tourProgressionSlider = done;
    progressionText = fmt::format("{}/{}", done, done + left);
    remainingFocusSlider.Offer({.to = double(musician.focusMax)});
    remainingFocusSlider = musician.focus;
    remainingFocusText = std::to_string(musician.focus);
    totalEarningsText = MoneyDisplayFormat(tour->totalEarnings);
    totalCostText = MoneyRed(tour->totalCost);
    focusUsedText = NumbersWithCommas(tour->totalFocusUsed);
    upcomingPerfCountText = StringWithCount(left, "upcoming performance");
    // Marked before the rows are built, because each row reads the flag as it is filled.
    if (left > 0) tour->upcomingPerformances.front()->isNextOnTour = true;
    perfListAdapter.SetItems<TourPerfListObj>(tour->upcomingPerformances);
}

Task<> OngoingTourModal::GoToNextStop() {
    // Keeps the modal alive across the wait, as its members are used again afterwards.
    const ModalPtr keptAlive = shared_from_this();
    if (!CanGoOn()) co_return Close();
    const auto stop = Modals().Open<TourPerformanceModal>(Turn::AT_ONCE);
    stop->UpdateModal(tourData->upcomingPerformances.front());
    const ModalAnswer answer = co_await stop;
    // Closing the stop's modal decides nothing: the same stop is still next, and opening it again
    // resets its focus and price.
    if (answer.IsClosed()) co_return;

    if (answer.button == TourPerformanceModal::PERFORM) HandleTourPerfResults(tourData);
    else CancelTourStop(tourData);
    // Either call above settles the tour when this was its last stop, and then there is nothing
    // left to redraw.
    if (tourData->isComplete) Answer(0);
    else UpdateModal(tourData);
}

// The stops already played are still paid for: HandleTourResults cancels the rest and pays out
// what the tour has earned.
Task<> OngoingTourModal::EndEarly() {
    const ModalPtr keptAlive = shared_from_this();
    if (!CanGoOn()) co_return Close();
    if (co_await Modals().CreatePriorityBasicModal(
            "End Tour",
            fmt::format("End the tour and cancel {}?\n\n<i>You will lose the money spent on booking the venues!</i>",
                        upcomingPerfCountText.Get()),
            IconOf(MusicianIcon::MIC_DROP), {{"End Tour", {}, ButtonThemeType::RED_BUTTON}, {"Never Mind"}},
            {.showClose = true, .bkgColor = Colors().negRedColor}))
        Answer(0, [this] { HandleTourResults(tourData, true); });
}

// Changes nothing in the tour. It stays in the musician's list with its remaining stops, so
// HandleUpcomingTours finds it there the next time it runs.
Task<> OngoingTourModal::PutOff() {
    const ModalPtr keptAlive = shared_from_this();
    if (!CanGoOn()) co_return Close();
    // Counted before the wait, so that the question and the event name the same number.
    const std::string rest = StringWithCount(int(tourData->upcomingPerformances.size()), "performance");
    if (!co_await Modals().CreatePriorityBasicModal(
            "Put Off Tour",
            fmt::format("Put off the remaining {} until next year?\n\n<i>A tour is paid when it ends.</i>", rest),
            IconOf(MusicianIcon::TOUR), {{"Put Off"}, {"Never Mind"}},
            {.showClose = true, .bkgColor = Colors().performanceColor}))
        co_return;
    EventsManager::AddEvent(fmt::format("I put off the remaining {} of my tour until next year.", rest));
    Close();
}

void TourPerformanceModal::UpdateModal(std::shared_ptr<MusicPerformance> show) {
    // Set before the sliders are configured, because their callbacks run Predict, which writes
    // into this show.
    performanceData = show;
    const std::string country = GetCountryStringFromID(show->venue->GetCountryID());
    SetStory(country,
             fmt::format("You have arrived in {}{}. How much focus will you use at {}?{}", WithArticle(country),
                         WithGrownUps("your"), show->venue->GetDisplayName(),
                         OnNewLine(FollowersAtStake(CalcWorstFailure(*show->venue, true)))),
             show->venue->icon);
    SetBkgColor(Colors().performanceColor);
    flagIcon = GetCountryFlagIconNameByCountryID(show->venue->GetCountryID());
    AnswerWith(confirmBtn, PERFORM);
    cancelBtn.onClick = [this] { AskToCancel(); };

    // Copied into the label's callback below, which is used long after this method has returned.
    const int focus = SafeGetMusicianData().focus;
    ticketPriceSlider.Configure("Ticket Price", MusicPerformance::PERF_TICKET_PRICE_MIN,
                                MusicPerformance::PERF_TICKET_PRICE_MAX, true, [this](double) { Predict(); });
    // The price starts at its highest and the focus at nothing, so the player has to move the
    // sliders to better the forecast.
    ticketPriceSlider.SetSliderValue(MusicPerformance::PERF_TICKET_PRICE_MAX);
    focusToUseSlider.Configure(
        "Focus", 0, focus, false, [this](double) { Predict(); }, false, false,
        [focus](double used) { return fmt::format("{} of {}", used, focus); });
    focusToUseSlider.SetSliderValue(0);
    // Run once more by hand, so that the texts match the sliders when both have been set.
    Predict();
}

// The price and the focus are written into the show first, because the score and the attendance
// are worked out from it. What was last predicted is therefore what gets played, with no copying
// on confirm.
void TourPerformanceModal::Predict() {
    MusicPerformance& show = *performanceData;
    show.ticketPrice = Round(ticketPriceSlider.GetAdjustedValue());
    show.focusUsed = Round(focusToUseSlider.GetAdjustedValue());
    const auto [low, high] = CalcPredictedScoreRange(show);
    const auto colored = [](double score) {
        return RedOrGreenStringThreshold(Round(score), MusicPerformance::TOUR_PERF_SUCC_SCORE_MIN);
    };
    expectedScoreText = colored(low) + " - " + colored(high);
    expectedEarningsText = MoneyFormat(CalcAttendees(show) * show.ticketPrice);
}

// Only answers; GoToNextStop does the canceling. If the player thinks better of it, this modal
// stays open with its sliders untouched.
Task<> TourPerformanceModal::AskToCancel() {
    const ModalPtr keptAlive = shared_from_this();
    if (co_await Modals().CreatePriorityBasicModal(
            "Cancel Tour Performance",
            fmt::format("Are you sure you want to cancel your performance at {}?{}",
                        performanceData->venue->GetDisplayName(),
                        OnNewLine(CostInFollowers(CalcWorstCancellation(*performanceData->venue)))),
            "error", {{"Cancel Show", {}, ButtonThemeType::RED_BUTTON}, {"Never Mind"}},
            {.showClose = true, .bkgColor = Colors().negRedColor}))
        Answer(CANCEL);
}
