// Booking a tour, and calling it off.
#include "careers/music/concerts/PerformPage.h"
#include "careers/music/concerts/StageTelling.h"
#include "careers/music/panel/MusicianPanel.h"
#include "careers/music/tours/PlanTourModal.h"
#include "careers/music/tours/Tours.h"
#include "core/actions/MoneyChange.h"

using namespace StageTelling;

namespace {

constexpr char ONE_A_YEAR[] = "\n\n<i>You may only plan 1 tour per album in a year.</i>";

// Looks only at tours still in the list, by album id. A tour leaves that list when it is settled
// or called off.
bool IsAlbumTourPlanned(const Album& album) {
    return std::ranges::any_of(SafeGetMusicianData().tours,
                               [&](const auto& tour) { return tour->album->id == album.id; });
}

// The venues are booked whether or not the money covers them: a tour may be gambled on.
void HandleTourPlanned(const std::shared_ptr<MusicTour>& tour) {
    // Marks the shows as booked, which also hides the remove button in their rows.
    for (const auto& show : tour->upcomingPerformances) show->isOnTour = true;
    // The whole cost is taken now and none of it later, which is why the end of a tour pays out
    // its earnings in full.
    MoneyChange::ChangeMoney(-tour->totalCost);
    SafeGetMusicianData().tours.push_back(tour);

    const std::string album = tour->album->GetDisplayName();
    Conclude("I planned a tour to promote my album, " + album + "\n" + MoneyChangeFormat(-tour->totalCost));
    Modals().CreateBasicModal(
        "Tour Planned",
        fmt::format("You've successfully planned a tour to promote your album {}!\n\n{} was spent to book the venues.",
                    album, MoneyDisplayNoSign(-tour->totalCost)),
        IconOf(MusicianIcon::TOUR), {{"Great"}}, {.bkgColor = Colors().posGreenColor, .turn = Turn::PRIORITY});
    // The page is chosen before the tab is opened and the game saved, so the player lands on the
    // new tour.
    PerformPage::GoTo(PerformPage::UPCOMING_TOURS);
    MusicianPanel::Get().ToggleTab(MusicianPanel::PERFORM);
    ShowAndSave();
}

}  // namespace

namespace MusicianUtils {

// Works on its own copy of the list, so the musician keeps all albums.
std::vector<std::shared_ptr<Album>> GetTourEnabledAlbums() {
    auto albums = SafeGetMusicianData().GetAllAlbums();
    std::erase_if(albums, [](const auto& album) { return IsAlbumTourPlanned(*album); });
    return albums;
}

// Asks first when the player starts from an album. An album that already has a tour is turned away
// before any plan is opened.
Task<> AskTourModal(std::shared_ptr<Album> album) {
    if (IsAlbumTourPlanned(*album)) {
        Modals().CreateGenericConfirmModal(
            "Already Planned",
            fmt::format("You already have a tour <b>planned</b> to promote this album!{}", ONE_A_YEAR), "error");
        co_return;
    }
    if (co_await Modals().CreatePriorityBasicModal(
            "Promote Album", "To promote an album you'll have to <b>plan a tour</b> featuring it.\n\nPlan a tour?",
            IconOf(MusicianIcon::TOUR), {{"Plan Tour"}, {"Cancel"}},
            {.showClose = true, .bkgColor = Colors().performanceColor}))
        co_await ShowPlanTourModal(album);
}

// The album may be null, and the player then picks one in the plan.
Task<> ShowPlanTourModal(std::shared_ptr<Album> album) {
    if (GetTourEnabledAlbums().empty()) {
        Modals().CreateGenericRedModal("Not Available",
                                       fmt::format("You need an eligible album to go on a tour.{}", ONE_A_YEAR));
        co_return;
    }
    // The tour belongs to nobody but this plan until it is booked, so a plan that is closed simply
    // disappears.
    const auto tour = std::make_shared<MusicTour>();
    tour->id = Guid::NewGuid();
    if (album) tour->SetAlbum(album);

    const auto plan = Modals().Open<PlanTourModal>(Turn::AT_ONCE);
    plan->UpdateModal(tour);
    // The wait may have been long: the player must still be a musician, and the album must still
    // be without a tour, before any money is spent.
    if (co_await plan && IsMusician(Life()) && !IsAlbumTourPlanned(*tour->album)) HandleTourPlanned(tour);
}

// Takes one of two ways. A tour with stops behind it is settled like any other, with its earnings
// paid; one that never began is just struck off, and its cost is not given back.
Task<> CancelUpcomingTour(std::shared_ptr<MusicTour> tour) {
    const ModalAnswer isSure = co_await Modals().CreatePriorityBasicModal(
        "Cancel Tour",
        fmt::format("Do you want to proceed with canceling your upcoming tour {}?\n\n"
                    "<i>You will lose the money spent on booking the venues!</i>",
                    BoldText(tour->GetTourName())),
        IconOf(MusicianIcon::TOUR), {{"Cancel Tour", {}, ButtonThemeType::RED_BUTTON}, {"Never Mind"}},
        {.showClose = true, .bkgColor = Colors().negRedColor});
    // The tour may have come to its end while the question stood open.
    if (!isSure || !IsMusician(Life()) || tour->isComplete) co_return;
    // What has been played already is paid for.
    if (!tour->performedPerformances.empty()) co_return HandleTourResults(tour, true);

    // Marked complete as well, so that a later HandleTourResults returns at once. Such a tour does
    // not join the performed ones.
    tour->isCancelled = tour->isComplete = true;
    std::erase(SafeGetMusicianData().tours, tour);
    Conclude("I canceled my " + BoldText(tour->GetTourName()));
    ShowAndSave();
}

}  // namespace MusicianUtils
