/*
 * Lets the player put a tour together before it is booked. Choosing an album, adding a show and
 * removing one each change the shared tour and then redraw the whole modal from it. A new show
 * comes from a second modal, whose Booking holds the venue and guests until they are confirmed. No
 * money moves here: the final answer goes back to whoever opened the plan, who pays for the tour
 * and lists it. Removing a show does cost followers, at once.
 */
#include "careers/music/tours/PlanTourModal.h"

#include "careers/music/concerts/Scoring.h"
#include "careers/music/concerts/StageTelling.h"
#include "careers/music/tours/TourRows.h"
#include "careers/music/tours/Tours.h"
#include "core/actions/MoneyChange.h"
#include "life/fame/socialmedia/SocialMediaUtils.h"

using namespace StageTelling;

namespace {

// No tour stops at a street corner, or twice in one place.
Booking::Venues VenuesLeftFor(const MusicTour& tour) {
    // A copy, so that striking venues off leaves the musician's own list whole. Of ten venues with
    // two in tier 0 and one already on the tour, seven are left.
    Booking::Venues venues = SafeGetMusicianData().generatedVenues;
    std::erase_if(venues, [&](const auto& venue) {
        return venue->tier == 0 || std::ranges::any_of(tour.upcomingPerformances, [&](const auto& show) {
                   return show->venue->GetId() == venue->GetId();
               });
    });
    return venues;
}

// Without a venue there is no cost yet, and zero is shown as plain money.
std::string PriceText(double price) { return price > 0 ? PriceTag(price) : MoneyFormat(0); }

}  // namespace

PlanTourModal::PlanTourModal() {
    titleText = "Plan Tour";
    SetBkgColor(Colors().performanceColor);
    AnswerWith(finalizeTourBtn, 0);
    // Makes the button count as closing the modal, so the waiting caller books nothing.
    AnswerWith(cancelBtn, ModalAnswer::CLOSED);
    albumListContentView.UpdateNoSelectionTexts("Select Album", "Every show plays its songs");
    albumListContentView.btn.onClick = [this] { ChooseAlbum(); };
    addPerfBtn.onClick = [this] { AddShow(); };
}

// Works everything out anew from the tour, so it must be called after each change to it.
void PlanTourModal::UpdateModal(std::shared_ptr<MusicTour> tour) {
    tourData = tour;
    albumListContentView.UpdateSelectedObj(tour->album->name, StringWithCount(std::ssize(tour->album->songIds), "song"),
                                           IconOf(MusicianIcon::ALBUM));
    // A new tour has an album object without an id, which counts as none chosen.
    albumListContentView.ToggleSelectedView(tour->HasAlbum());

    const int shows = int(tour->upcomingPerformances.size());
    perfBannerText = StringWithCount(shows, "Performance");
    perfListAdapter.SetItems<TourPerfListObj>(tour->upcomingPerformances, [this](TourPerfListObj& row, auto show) {
        // The row's button holds its own pointer to the show, not a position in the list, so it
        // still means the same show after others are removed.
        row.removeBtn.onClick = [this, show] { RemoveShow(show); };
    });
    addPerfBtn.SetActive(shows < MusicTour::MAX_PERF_PER_TOUR);

    totalCostText = PriceText(tour->totalCost);
    // A warning only: a tour that leads into debt can still be booked.
    debtWarningText.SetActive(shows > 0 && !MoneyChange::HasEnoughMoney(tour->totalCost));
    focusRequiredText = fmt::format("{} of {}", tour->estimatedTotalFocus, CalcFocusLeftForShows());
    maxEarningsText = MoneyFormat(tour->CalcMaxEarnings());
    tooFewShowsText =
        fmt::format("To create a tour at least {} performances need to be added!", MusicTour::MIN_PERF_PER_TOUR);
    tooFewShowsText.SetActive(shows < MusicTour::MIN_PERF_PER_TOUR);
    focusErrorText = FocusWarning(true);
    // On a phone on its side, there is room for one of the two.
    focusErrorText.SetActive(!tooFewShowsText.IsActive() && tour->estimatedTotalFocus > CalcFocusLeftForShows());
    // Only the number of shows holds the booking back, not money or focus. The album needs no
    // check here, since no show can be added without one.
    finalizeTourBtn.SetInteractable(shows >= MusicTour::MIN_PERF_PER_TOUR);
}

Task<> PlanTourModal::ChooseAlbum() {
    const auto album = co_await PickFrom<Album>({.titleText = "Select Album",
                                                 .emptyText = "No Albums",
                                                 .dataList = ListOf<TourAlbumListObj>(GetTourEnabledAlbums()),
                                                 .bkgColor = Colors().albumColor});
    // Nothing was picked, so the earlier album stays.
    if (!album) co_return;
    tourData->SetAlbum(album);
    UpdateModal(tourData);
}

Task<> PlanTourModal::AddShow() {
    // A show takes its songs from the album, so the album has to come first.
    if (!tourData->HasAlbum()) {
        Modals().CreateGenericRedModal("No Album", "Select an album before adding performances for the tour!");
        co_return;
    }
    const auto modal = Modals().Open<TourAddPerfModal>(Turn::AT_ONCE);
    // The venues are worked out each time, so one that was just removed from the tour is on offer
    // again.
    modal->UpdateModal(VenuesLeftFor(*tourData));
    if (!co_await modal) co_return;
    // The venue is surely there, because the modal cannot be confirmed without one. The highest
    // price is a starting point that the player may lower at the stop.
    tourData->AddPerformance(modal->booking->MakeShow(
        modal->booking->chosenVenue->name, tourData->album->GetAlbumSongs(), MusicPerformance::PERF_TICKET_PRICE_MAX));
    UpdateModal(tourData);
}

// The show is passed by value, so it outlives the wait and its own removal from the tour.
Task<> PlanTourModal::RemoveShow(std::shared_ptr<MusicPerformance> show) {
    const std::string venue = show->venue->GetDisplayName();
    if (!co_await Modals().CreatePriorityBasicModal("Remove Performance",
                                                    "Remove the performance at " + venue + " from the upcoming tour?" +
                                                        OnNewLine(CostInFollowers(CalcWorstFailure(*show->venue))),
                                                    "trash", {{"Remove", {}, ButtonThemeType::RED_BUTTON}, {"Cancel"}},
                                                    {.showClose = true, .bkgColor = Colors().negRedColor}))
        co_return;

    // Calling a show off counts as a failed one. The change is handed to the player below and not
    // to the tour's total, which may never be settled if the plan is dropped.
    const double change = HandlePerfFameChange(MusicPerformance::LevelOfSuccess::FAILED, *show, false);
    tourData->RemovePerformance(show->id);
    Conclude(fmt::format("I removed my performance at {} from my {} <b>tour</b>\n{}", venue,
                         tourData->album->GetDisplayName(), FollowersLine(change)));
    SocialMediaUtils::PlayerFollowerChange(change);
    UpdateModal(tourData);
    ShowAndSave();
}

TourAddPerfModal::TourAddPerfModal() {
    SetStory("Add Performance", "", IconOf(MusicianIcon::TOUR));
    SetBkgColor(Colors().performanceColor);
    AnswerWith(confirmBtn, 0);
    AnswerWith(cancelBtn, ModalAnswer::CLOSED);
}

void TourAddPerfModal::UpdateModal(Booking::Venues venues) {
    // Any earlier booking is thrown away. The callback needs the modal to outlive the booking,
    // which it does as the owner.
    booking.emplace(venueContentView, guestListContentView, std::move(venues), [this] { UpdateCost(); });
    UpdateCost();
}

// Reads the booking, so it must not run before UpdateModal has made one.
void TourAddPerfModal::UpdateCost() {
    totalCostText = PriceText(booking->CalcTotalCost());
    confirmBtn.SetInteractable(booking->chosenVenue != nullptr, "No venue");
}
