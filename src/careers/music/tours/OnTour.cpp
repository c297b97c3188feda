// Playing a tour.
#include "careers/music/Focus.h"
#include "careers/music/MusicSwitches.h"
#include "careers/music/concerts/Concerts.h"
#include "careers/music/concerts/PerformPage.h"
#include "careers/music/concerts/PerformanceResultModal.h"
#include "careers/music/concerts/Scoring.h"
#include "careers/music/concerts/StageTelling.h"
#include "careers/music/tours/OngoingTourModal.h"
#include "careers/music/tours/Tours.h"
#include "core/actions/MoneyChange.h"
#include "life/activities/jail/JailManager.h"
#include "life/fame/socialmedia/SocialMediaUtils.h"
#include "progression/achievements/AchievementManager.h"
#include "ui/AudioManager.h"

using namespace StageTelling;

namespace {

using TourPtr = std::shared_ptr<MusicTour>;

// At this focus and this price, an average crowd takes a show for what it is.
constexpr double FAIR_FOCUS = 30, FAIR_TICKET_PRICE = 100;
// Both multipliers stay within these bounds, so a stop played with no focus still keeps a tenth of
// its score.
constexpr double LEAST_MULT = 0.1, MOST_MULT = 1.5;
// Ties the figure the rows print to the cap: 30 * 1.5 = 45. Changing one of the three alone stops
// the build.
static_assert(MusicTour::FULL_FOCUS == FAIR_FOCUS * MOST_MULT);

// A higher seed asks for more focus. With a seed of 1.2, fair focus is 36, so 18 gives 0.5; with a
// seed of 1, anything from 45 up gives 1.5.
double FocusMult(const MusicPerformance& show) {
    return std::clamp(show.focusUsed / (show.tourRandSeed * FAIR_FOCUS), LEAST_MULT, MOST_MULT);
}

// The seed works against the price here: at 1.25 a ticket of 80 is fair, since 100 / (80 * 1.25) =
// 1. At a seed of 1, a price of 200 halves the score and 50 would give 2, which is cut to 1.5.
double TicketMult(const MusicPerformance& show) {
    return std::clamp(FAIR_TICKET_PRICE / (show.ticketPrice * show.tourRandSeed), LEAST_MULT, MOST_MULT);
}

// In whole points, so that none but a perfect show reads as 100.
double ScoreWith(const MusicPerformance& show, double musicalScore) {
    // The parts are added first and multiplied afterwards, so poor focus or a steep price drags
    // down the music and the venue's share alike.
    const double parts =
        musicalScore + CalcSetListScore(show.setList) + CalcVenueFameScore(show) * MusicPerformance::ATTENDEE_WEIGHT;
    // Two multipliers at their cap make 2.25, which can lift the parts past a perfect score, hence
    // the clamp before the cut to whole points.
    return std::trunc(std::clamp(FocusMult(show) * TicketMult(show) * parts, 0.0, MusicPerformance::PERFECT_SCORE));
}

// The show's focusUsed and ticketPrice must be settled before this runs, because both multipliers
// read them. The set list is played first, so that every score is taken from a played show.
void Score(MusicPerformance& show) {
    MusicPerformance::Results& results = show.results;
    PlaySetList(show);
    results.setListScore = CalcSetListScore(show.setList);
    results.tourFocusMult = FocusMult(show);
    results.tourTicketMult = TicketMult(show);
    // The same sum with no musical score, kept apart so that the share of the music can be told
    // from the rest.
    results.finalScoreNoMusicalScore = ScoreWith(show, 0);
    // The switch replaces the final score alone; the multipliers and partial scores above are
    // still the real ones.
    results.SetFinalScore(Switches().alwaysPerfectTOURPerformance ? MusicPerformance::PERFECT_SCORE
                                                                  : ScoreWith(show, results.musicalScore),
                          true);
    // The house is filled before the earnings are worked out from it: 2,000 attendees at 80 bring
    // in 160,000.
    FillTheHouse(show);
    show.earnings = show.attendees * show.ticketPrice;
    results.followerChange = HandlePerfFameChange(results.levelOfSuccess, show, true);
}

// Whoever calls this must already have added the stop's figures to the tour, because after the
// last stop the totals are paid out at once.
void MoveOn(const TourPtr& tour) {
    tour->MoveOn();
    // HandleTourResults shows and saves by itself, so the other branch does it only while stops
    // remain.
    if (tour->upcomingPerformances.empty()) HandleTourResults(tour, false);
    else ShowAndSave();
}

// The token is taken before the wait, so that it belongs to the life in which the modal was opened
// and not to the one in which it is answered.
Task<> TellIfOvertaken(ModalPtr tourModal) {
    const LifeToken life;
    const ModalAnswer answer = co_await tourModal;
    if (JailManager::HasOvertaken(answer, life)) TellOfPostponement();
}

// Of the shows alone: the money stands below, and may have gone the other way.
std::string OutcomeOf(const MusicTour& tour) {
    using enum MusicTour::LevelOfSuccess;
    // One show that did not go well is enough to turn "The shows went well" into "Some shows went
    // well".
    const bool wentAllWell = std::ranges::all_of(tour.performedPerformances, &MusicPerformance::IsSuccOrPerf);
    return tour.levelOfSuccess == PERFECT ? "Every show was " + StringGreen("perfect") + "!"
           : tour.levelOfSuccess == SUCCESS
               ? (wentAllWell ? "The" : "Some") + (" shows went " + StringGreen("well")) + "!"
           : tour.WasCutShort() ? StringRed("Too few") + " shows were played!"
                                : "Most shows were " + StringRed("awful") + "!";
}

// Played and canceled stops are counted apart: five stops behind the tour, two of them canceled,
// read as 3 and 2. The canceled line is left blank at zero.
std::string FiguresOf(const MusicTour& tour) {
    const double canceled = tour.CountCancelledPerformances();
    return Lines({StatChangeFormat("Performances", BoldText(NumbersWithCommas(tour.CountPerformedPerformances()))),
                  canceled == 0 ? "" : StatChangeFormat("Canceled Performances", BoldText(NumbersWithCommas(canceled))),
                  StatChangeFormat("Focus Used", BoldText(NumbersWithCommas(tour.totalFocusUsed))),
                  StatChangeFormat("Total Cost", QuietZero(MoneyRed(tour.totalCost))),
                  StatChangeFormat("Total Earnings", QuietZero(MoneyDisplayFormat(tour.totalEarnings))),
                  StatChangeFormat("Social Media Followers", QuietZero(NumbersWithCommasShortenedColored(
                                                                 tour.totalFollowerChange, false, true)))});
}

}  // namespace

namespace MusicianUtils {

// Opens one modal for each tour. In jail none is opened, and the tours stay in the list as they
// are.
void HandleUpcomingTours() {
    if (Life().isJailed) return;
    const MusicianData& musician = SafeGetMusicianData();
    // One line is enough for all that an arrest puts off, and a concert has it.
    bool isTold = !musician.GetUpcomingPerformances().empty();
    for (const TourPtr& tour : musician.tours) {
        const auto modal = Modals().Open<OngoingTourModal>();
        modal->UpdateModal(tour);
        // The exchange hands back the old value and leaves true behind, so at most the first tour
        // is watched. With no concerts and three tours, the first modal is watched and the other
        // two are not.
        if (!std::exchange(isTold, true)) TellIfOvertaken(modal);
    }
}

// The low end comes first and assumes no musical score, the high end assumes the full weight of
// it. Both go through the formula that scores the real show, so a change there moves the forecast
// too.
std::pair<double, double> CalcPredictedScoreRange(const MusicPerformance& show) {
    return {ScoreWith(show, 0), ScoreWith(show, MusicPerformance::MUSICAL_WEIGHT)};
}

// Needs at least one upcoming stop. Scoring comes first because the verdict, the follower line and
// the tour's totals all read its results.
void HandleTourPerfResults(const TourPtr& tour) {
    MusicPerformance& show = *tour->upcomingPerformances.front();
    Score(show);
    show.isPast = true;
    Life().hasBeenAbroad |= show.venue->IsAbroad();
    UseFocus(ToInt(show.focusUsed));

    const std::string sentence = TakeTheVerdict(show) + GetGuestPhrase(show) + "!";
    // The stop is still in the list here, so a size of 1 means it is the last one, whose modal
    // takes a priority turn.
    CreatePerformanceResultModal(sentence + "\n\n" + FollowersLine(show.results.followerChange) + "\n" + StatLine(),
                                 show, tour->upcomingPerformances.size() > 1 ? Turn::AT_ONCE : Turn::PRIORITY);
    Conclude(sentence);
    CountForAchievements(show);
    // Must come before MoveOn: after the last stop that call pays out the totals, and this show's
    // share would be missing from them.
    tour->HandlePerformancePerformed(show);
    MoveOn(tour);
}

// The lost followers go into the tour's total and reach the player when the tour is settled. No
// earnings are added for the stop.
void CancelTourStop(const TourPtr& tour) {
    MusicPerformance& show = *tour->upcomingPerformances.front();
    // Asked before MoveOn, which takes the stop out of the list.
    const bool isLast = tour->upcomingPerformances.size() == 1;
    show.isCancelled = true;
    // The sliders write focus into the show while the player is still choosing, so a canceled show
    // has to be set back to zero.
    show.focusUsed = 0;
    tour->totalFollowerChange += show.results.followerChange = RollCancellationFameChange(*show.venue);

    Modals().CreateGenericConfirmModal(
        "Canceled Performance",
        fmt::format("I canceled my performance at {}\n{}{}", show.venue->GetDisplayName(),
                    FollowersLine(show.results.followerChange),
                    isLast ? "" : "\n\n<i>I continue on with the rest of the tour...</i>"),
        IconOf(MusicianIcon::MIC_DROP), {}, isLast ? Turn::PRIORITY : Turn::AT_ONCE);
    MoveOn(tour);
}

// Settles a tour once, whether it ran to its end or was broken off. The caller needs a pointer of
// its own: a reference into the musician's list of tours would be upset by the erase below.
void HandleTourResults(const TourPtr& tour, bool isCancelled) {
    // A second call finds the flag already set and leaves before anything is paid twice.
    if (std::exchange(tour->isComplete, true)) return;
    // Stops left over are marked as canceled before they are moved on, so that the level of
    // success and the figures count them. After the last stop the list is already empty.
    while (!tour->upcomingPerformances.empty()) {
        tour->upcomingPerformances.front()->isCancelled = true;
        tour->MoveOn();
    }
    tour->CalcLevelOfSuccess();
    tour->album->yearsSincePromo = 0;
    MusicianData& musician = SafeGetMusicianData();
    musician.performedTours.push_back(tour);
    std::erase(musician.tours, tour);
    // Only the earnings move here, since the venues were paid for at planning. A tour that cost
    // 50,000 and earned 80,000 adds 80,000 now.
    MoneyChange::ChangeMoney(tour->totalEarnings);

    const bool hasFailed = tour->levelOfSuccess == MusicTour::LevelOfSuccess::FAIL;
    // Starts with "have" so that it fits after both "You" and "I". An album whose name begins with
    // "The " gets no second article.
    const std::string news = fmt::format("have {} {}{} tour!\n{}\n", isCancelled ? "canceled" : "completed",
                                         tour->album->name.starts_with("The ") ? "" : "the ",
                                         tour->album->GetDisplayName(), OutcomeOf(*tour));
    const ModalPtr modal = Modals().CreateBasicModal(
        "Tour Results", "You " + news + "\n" + FiguresOf(*tour), IconOf(MusicianIcon::TOUR),
        {{hasFailed ? OKAY : "Great"}},
        {.bkgColor = hasFailed ? Colors().negRedColor : Colors().posGreenColor, .turn = Turn::PRIORITY});
    AudioManager::instance->LoadSFXByType(hasFailed ? SFXType::musician_crowd_disappoint
                                                    : SFXType::musician_applause_large);
    Conclude("I " + news + FiguresOf(*tour));

    SocialMediaUtils::PlayerFollowerChange(tour->totalFollowerChange);
    if (tour->levelOfSuccess == MusicTour::LevelOfSuccess::PERFECT) {
        modal->Celebrate();
        AchievementManager::UpdateAchievement(AchievementUtils::MusicAchievement::PERFECT_TOUR, 1, false);
    }
    PerformPage::GoTo(PerformPage::PAST_TOURS);
    ShowAndSave();
}

}  // namespace MusicianUtils
