// Planning a concert, and calling it off.
#include "careers/music/Focus.h"
#include "careers/music/busking/Busking.h"
#include "careers/music/concerts/Concerts.h"
#include "careers/music/concerts/PerformPage.h"
#include "careers/music/concerts/PlanPerfModal.h"
#include "careers/music/concerts/Scoring.h"
#include "careers/music/concerts/SetList.h"
#include "careers/music/concerts/StageTelling.h"
#include "careers/music/gigs/Gigs.h"
#include "careers/music/tours/Tours.h"
#include "core/actions/MoneyChange.h"
#include "life/fame/socialmedia/Posts.h"
#include "life/fame/socialmedia/SocialMediaUtils.h"
#include "ui/widgets/ActionButtons.h"

using namespace StageTelling;

namespace {

// Compared with the upcoming shows alone, so played ones do not use up a place.
constexpr int MAX_NUM_PERF_PER_YEAR = 10;

// Hands hasAny back and tells the player when it is false, so a caller can check and leave in one
// step. The second argument ends the sentence "You need at least 1 released song or ...".
bool CheckForSongs(bool hasAny, const char* needed) {
    if (!hasAny)
        Modals().CreateGenericRedModal("No Songs", fmt::format("You need at least 1 released song or {}!", needed));
    return hasAny;
}

}  // namespace

namespace MusicianUtils {

void ShowSelectPlanModal() {
    // Each choice starts its own flow and does not wait for it; the checks for planning a concert
    // are in PlanPerformance.
    Modals().CreateTwoButtonSelectionModal(
        "Plan...",
        {"Performance", "Perform some songs at a venue", IconOf(MusicianIcon::PERFORMANCE_STAGE),
         [] { PlanPerformance(); }},
        {"Tour", "Multiple Performances, Multiple Locations", IconOf(MusicianIcon::TOUR), [] { ShowPlanTourModal(); }},
        Colors().musicianColor);
}

void HandlePerformNow() {
    // The street hears covers that no venue would pay for.
    const MusicianData& musician = SafeGetMusicianData();
    // Any cover counts here, whereas PlanPerformance asks for performable songs.
    if (!CheckForSongs(musician.GetReleasedSongsCount() + musician.GetCoverSongsCount() > 0,
                       "covered song to get a gig or busk"))
        return;
    // A group member is offered busking too, with a note that it is solo.
    Modals().CreateTwoButtonSelectionModal(
        "Perform Now",
        {"Gig", "Land a gig for quick exposure and skill improvements", IconOf(MusicianIcon::GIG_GENRE),
         [] { ShowGigs(); }},
        {"Busk", fmt::format("Start busking at a local spot{}", SafeGetMusicianData().group ? " (Solo Only)" : ""),
         IconOf(MusicianIcon::BUSKER_CASE), [] { ShowBuskLocationList(); }},
        Colors().musicianColor);
}

Task<> PlanPerformance() {
    if (!CheckForSongs(!GetPerformableSongs().empty(), "practiced cover to plan a performance")) co_return;
    // Checked before the dialog opens, so nobody fills in a plan that cannot be kept: with 9
    // upcoming shows it goes on, with 10 it stops.
    if (std::ssize(SafeGetMusicianData().GetUpcomingPerformances()) >= MAX_NUM_PERF_PER_YEAR) {
        Modals().CreateGenericConfirmModal(
            "Overloaded",
            fmt::format(
                "I already have the maximum performances planned for next year...\nMaximum {} performances a year.",
                MAX_NUM_PERF_PER_YEAR),
            "error");
        co_return;
    }

    const auto plan = Modals().Open<PlanPerfModal>(Turn::AT_ONCE);
    plan->UpdateModal();
    // The player's life may have moved on during the wait, so being a musician is checked again
    // before anything is paid or stored.
    if (!co_await plan || !IsMusician(Life())) co_return;
    const auto show = plan->MakePerformance();
    // Asked of the dialog after the yes, so the price belongs to the same choices as the show.
    const double price = plan->GetPrice();

    // It takes what there is, and the rest is only missed on the night.
    const int focusCost = CalcPerformanceFocusCost(show->setList);
    // Spent before the story is told, because the story quotes the line that comes back.
    const std::string focusLine = UseFocusAndGetChangeString(focusCost);
    MoneyChange::ChangeMoney(-price);
    // Filed under its own id, which is how a cancellation finds it again.
    SafeGetMusicianData().performances[show->id] = show;

    // One text for two voices: "You" for the modal, "I" for the closing entry. It borrows the
    // local variables, which works because both uses come before the coroutine ends.
    const auto story = [&](const char* you, const char* youWill) {
        return fmt::format(
            "{} planned a new performance, {}, which will take place at {} next year!\n\n"
            "Tickets will cost {} each and {} need {} focus to perform properly.{}{}",
            you, show->GetDisplayName(), show->venue->GetDisplayName(), MoneyDisplayFormat(show->ticketPrice), youWill,
            BoldText(focusCost), OnNewLine(focusLine), price > 0 ? "\n" + MoneyChangeFormat(-price) : "");
    };
    SocialMediaUtils::CreatePostableResultModal(
        story("You", "you'll"), show->venue->icon,
        {SocialMediaTopic::MUSICIAN_PERFORMANCE, "Upcoming performance",
         "Get your tickets for the LIVE PERFORMANCE TODAY!!!", show->venue->icon});
    Conclude(story("I", "I'll"));
    // Picks the list before the screen is shown, so the new concert is in view.
    PerformPage::GoTo(PerformPage::UPCOMING_PERFORMANCES);
    ShowAndSave();
}

// The show is taken by value so that the coroutine holds a share of it across the wait and after
// it has left the musician's list. The answer is false when the player declines, is no longer a
// musician, or the show is no longer upcoming.
Task<bool> ShowPerformanceCancelWarningModal(std::shared_ptr<MusicPerformance> show) {
    // The question states the worst loss of followers, since the real one is rolled only after a
    // yes. The line on lost money appears just for a show that cost something; no refund is made
    // below.
    const ModalAnswer isSure = co_await Modals().CreateBasicModal(
        "Are You Sure?",
        fmt::format("Cancel the performance {}?{}{}", show->GetDisplayName(),
                    show->totalCost > 0 ? " You will lose the money spent on booking it." : "",
                    OnNewLine(CostInFollowers(CalcWorstCancellation(*show->venue)))),
        "error", {{"Cancel Performance", {}, ButtonThemeType::RED_BUTTON}, {"Never Mind"}},
        {.bkgColor = Colors().negRedColor, .turn = Turn::PRIORITY});
    // Looks for this very show again after the wait. Without that, two open questions about one
    // show could cost followers twice.
    if (!isSure || !IsMusician(Life()) || !Contains(SafeGetMusicianData().GetUpcomingPerformances(), show))
        co_return false;

    // Rolled once and used for both texts and the change itself, so the player is told the number
    // that is applied.
    const double change = RollCancellationFameChange(*show->venue);
    // The venue is still read below, which works because the parameter keeps the show alive.
    SafeGetMusicianData().performances.erase(show->id);

    const std::string which = fmt::format("performance, {}, at {}!\n{}", show->GetDisplayName(),
                                          show->venue->GetDisplayName(), FollowersLine(change));
    Modals().CreateGenericRedModal("Canceled", "You canceled your " + which, IconOf(MusicianIcon::MIC_DROP));
    Conclude("I canceled my " + which);
    SocialMediaUtils::PlayerFollowerChange(change);
    ShowAndSave();
    co_return true;
}

}  // namespace MusicianUtils
