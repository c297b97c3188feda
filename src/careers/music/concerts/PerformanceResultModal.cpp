/*
 * Tells the player how a played show went. The factory opens the modal and fills it at once;
 * UpdateModal sets the story, the figures and the sliders, then hands over to ShowAdvice for hints
 * on weak parts and to ShowCrowdAction for the extra moment on stage. Apart from the set list
 * hint, it reads what is stored in the show and its results, so the show must have been scored
 * first.
 */
#include "careers/music/concerts/PerformanceResultModal.h"

#include "careers/music/concerts/Scoring.h"
#include "careers/music/concerts/StageTelling.h"
#include "careers/music/concerts/Venues.h"
#include "careers/music/songs/Song.h"

using namespace StageTelling;

namespace {

// A part that gets less of its points than this earns a word of advice.
constexpr double WEAK = 0.5;

}  // namespace

// The modal is returned already filled, so the caller can wait for its answer.
ModalPtr CreatePerformanceResultModal(std::string desc, const MusicPerformance& show, Turn turn) {
    const auto modal = Modals().Open<PerformanceResultModal>(turn);
    modal->UpdateModal(std::move(desc), show);
    return modal;
}

void PerformanceResultModal::UpdateModal(std::string desc, const MusicPerformance& show) {
    const MusicPerformance::Results& results = show.results;
    SetStory(show.IsGig() ? "Gig Results" : "Performance Results", std::move(desc),
             IconOf(show.IsSuccOrPerf() ? MusicianIcon::PEOPLE_CROWD : MusicianIcon::MIC_DROP));
    SetBkgColor(show.IsSuccOrPerf() ? Colors().posGreenColor : Colors().negRedColor);
    if (results.levelOfSuccess == MusicPerformance::LevelOfSuccess::PERFECT) Celebrate();
    // Without the close button, the player goes on through confirmBtn, which answers 0.
    closeBtn.SetActive(false);
    AnswerWith(confirmBtn, 0);

    totalScoreText = NumbersWithCommas(Round(results.finalTotalScore));
    attendeesText = NumbersWithCommas(show.attendees);
    earningsText = QuietZero(MoneyDisplayFormat(show.earnings));
    // The text above gives the score in full, but the slider stops at 100: a score of 112 reads
    // 112 and fills the bar.
    totalScoreSlider = std::min(results.finalTotalScore, MusicPerformance::PERFECT_SCORE);
    // Each part has its own maximum, so it is turned into a percentage: 30 of the 40 attendee
    // points gives 75, and 15 of the 20 set list points gives 75 as well.
    attendeesSlider = ToInt(100 * results.attendeesScore / MusicPerformance::ATTENDEE_WEIGHT);
    musicalSlider = ToInt(100 * results.musicalScore / MusicPerformance::MUSICAL_WEIGHT);
    setListScoreSlider = ToInt(100 * results.setListScore / MusicPerformance::SET_LIST_WEIGHT);

    std::vector<std::string> lines;
    for (const auto& song : show.setList)
        lines.push_back(
            fmt::format("{}: {}, Mastery: {}", song->name,
                        GetValue(results.songPerfSuccDict, song->id) ? StringGreen("Success") : StringRed("Failed"),
                        ChanceText(song->mastery)));
    setListProficiencyText = CombineStringListToString(lines, "\n");
    ShowAdvice(show);
    ShowCrowdAction(show);
}

void PerformanceResultModal::ShowAdvice(const MusicPerformance& show) {
    // Worked out again from the songs, not read from results.setListScore as the slider is. A
    // fresh score of 9 out of 20 is 0.45, below WEAK, and shows the hint.
    setListQualityPromptText.SetActive(CalcSetListScore(show.setList) / MusicPerformance::SET_LIST_WEIGHT < WEAK);
    venueScorePromptText = fmt::format("For a {} venue fame level {} is recommended",
                                       GetVenueSizeString(show.venue->tier), show.venue->GetFameReq());
    // Gigs get neither the venue hint nor the ticket hint, however low those scores are.
    venueScorePromptText.SetActive(!show.IsGig() && show.results.venueFameScore < WEAK);
    // A score of exactly 0 gets the general warning about having no fame; one between 0 and WEAK
    // names the level that would suit the price.
    ticketScorePromptText =
        show.results.ticketFameScore == 0
            ? NO_FAME_WARNING
            : fmt::format("My fame should be around {} to charge {}",
                          CalcExpectedFameLevelForTicketPrice(show.ticketPrice), MoneyFormat(show.ticketPrice));
    ticketScorePromptText.SetActive(!show.IsGig() && show.results.ticketFameScore < WEAK);
}

void PerformanceResultModal::ShowCrowdAction(const MusicPerformance& show) {
    const MusicPerformance::Results& results = show.results;
    // Both texts are switched before the early return, so they are hidden when there was no
    // action. The return also matters because perfActionSong is null by default and is
    // dereferenced below.
    perfActionResultText.SetActive(results.didPerfAction);
    perfActionBonusText.SetActive(results.perfActionSucc);
    if (!results.didPerfAction) return;
    // The action's text is put in the middle of a sentence, hence the lower case and the removal
    // of its own exclamation marks.
    perfActionResultText =
        fmt::format("During my performance of {} I decided to {}! {}", BoldText(results.perfActionSong->name),
                    ReplaceAll(ToLower(results.perfActionString), "!", ""),
                    results.perfActionSucc ? "And the crowd loved it!" : "But the crowd did not seem to enjoy it...");
    // Shows the multiplier as a gain: 1.1 becomes 10%.
    perfActionBonusText = NumbersWithCommasColored(Round((results.perfActionMult - 1) * 100), true, "%");
}
