// Playing a concert or a gig.
#include "careers/music/Focus.h"
#include "careers/music/concerts/Concerts.h"
#include "careers/music/concerts/PerformPage.h"
#include "careers/music/concerts/PerformanceResultModal.h"
#include "careers/music/concerts/Scoring.h"
#include "careers/music/concerts/StageTelling.h"
#include "careers/music/concerts/Venues.h"
#include "careers/music/genres/Genres.h"
#include "careers/music/gigs/Gig.h"
#include "careers/music/groups/Groups.h"
#include "careers/music/groups/MusicGroup.h"
#include "careers/music/skills/SkillGains.h"
#include "careers/music/songs/Song.h"
#include "core/actions/MoneyChange.h"
#include "life/activities/jail/JailManager.h"
#include "life/fame/FamousPerson.h"
#include "life/fame/socialmedia/SocialMediaUtils.h"
#include "progression/achievements/AchievementManager.h"
#include "ui/AudioManager.h"
#include "util/ZtUtils/Tables.h"

using namespace StageTelling;

namespace {

using ShowPtr = std::shared_ptr<MusicPerformance>;

constexpr int CROWD_ENGAGEMENT_CHANCE = 50;
constexpr IntRange CROWD_BONUS_PCT = {10, 20};
constexpr int SONG_POP_GAIN = 10;
// For a song of the highest quality.
constexpr double EXP_WHEN_PLAYED_WELL = 30, EXP_WHEN_FLUFFED = 10;
constexpr double HAPPINESS_SPREAD_PCT = 20;

struct Verdict {
    const char* word;
    double happiness;
    SFXType sound;
};
// In the order of the levels of success.
constexpr Verdict VERDICTS[] = {{"dreadful", -5, SFXType::musician_crowd_disappoint},
                                {"<b>decent</b>", 10, SFXType::musician_applause_mid},
                                {"<b>perfect</b>", 20, SFXType::musician_applause_large}};

// Not before 18.
const std::string CURSE = "Tell the crowd to fn JUMP!", DIVE = "Jump into the crowd and SURF!";

// In the order of the types of action.
const std::vector<std::string> CROWD_ACTIONS[] = {
    {"Ask the crowd to snap to the beat", "Get the crowd to wave their phone lights and lighters",
     "Perform an acoustic version"},
    {CURSE, DIVE, "Do an acrobatic move!", "Take a selfie with the crowd", "Tell the crowd to get LOUDER"},
    {"Do Nothing"}};

const OrderedMap<int, const char*> ACHIEVEMENT_OF_TIER = {{1, AchievementUtils::MUSICIAN_VENUE_LEVELS},
                                                          {2, AchievementUtils::MUSICIAN_VENUE_MID},
                                                          {3, AchievementUtils::MUSICIAN_VENUE_HIGH}};

bool IsStillPlanned(const ShowPtr& show) {
    return !Life().isDead && IsMusician(Life()) && Contains(SafeGetMusicianData().GetUpcomingPerformances(), show);
}

// False when the life has ended meanwhile.
Task<bool> EngageTheCrowd(ShowPtr show) {
    if (show->venue->tier == 0 || !HandleWholeRoll(CROWD_ENGAGEMENT_CHANCE) || CalcAttendees(*show) <= 0 ||
        show->setList.empty())
        co_return true;

    const std::shared_ptr<Song> song = GetRandomFromList(show->setList);
    ModalButtonList choices;
    for (auto texts : CROWD_ACTIONS) {
        if (Life().IsMinor()) std::erase_if(texts, [](const auto& text) { return text == CURSE || text == DIVE; });
        choices.push_back({GetRandomFromList(texts)});
    }
    const ModalAnswer answer = co_await Modals().CreateBasicModal(
        "Crowd Engagement",
        fmt::format("While performing {} at {} you get the opportunity to add your own touch to the show, what would "
                    "you like to do?",
                    BoldText(song->name), show->venue->GetDisplayName()),
        IconOf(MusicianIcon::PERFORMANCE_STAGE), choices,
        {.bkgColor = Colors().performanceColor, .turn = Turn::PRIORITY});
    if (answer.IsClosed()) co_return !answer.wasDropped;
    const auto action = MusicPerformanceActionType(answer.button);
    if (action == MusicPerformanceActionType::SKIP) co_return true;

    MusicPerformance::Results& results = show->results;
    results.didPerfAction = true;
    results.perfActionSong = song;
    results.perfActionString = choices[answer.button].text;
    results.perfActionSucc = HandleWholeRoll(GetGenreData(song->genre).performanceActionProbabilityDict.at(action));
    if (results.perfActionSucc) {
        results.perfActionMult = 1 + RandomRangeInclusive(CROWD_BONUS_PCT) / 100.0;
        AchievementManager::UpdateAchievement(AchievementUtils::PERFORMANCE_CROWD_INTERACTIONS, 1, true);
    }
    co_return true;
}

std::string GrownUpsInTheWings() {
    const std::string company = WithGrownUps("my");
    return company.empty() ? "" : company + " in the wings";
}

ModalPtr ShowPerformancePreviewModal(const MusicPerformance& show, Turn turn) {
    const double sold = CalcAttendees(show);
    const int focusCost = CalcPerformanceFocusCost(show.setList);
    return Modals().CreateBasicModal(
        "Show Time",
        fmt::format("It's time for my performance {} at {}\n{} {} sold for this performance!!\n"
                    "I take a deep breath and prepare to step onto the stage{}...{}",
                    show.GetDisplayName(), show.venue->GetDisplayName(), BoldText(NumbersWithCommas(sold)),
                    sold == 1 ? "ticket was" : "tickets were", GrownUpsInTheWings(),
                    OnNewLine(FollowersAtStake(CalcWorstFailure(*show.venue)))),
        show.venue->icon,
        {{.text = "Begin Performance",
          .extraText = fmt::format("{} of {} focus{}", focusCost, SafeGetMusicianData().focus,
                                   CheckFocus(focusCost, false) ? "" : ": it will fail")},
         {"Cancel Show"}},
        {.bkgColor = Colors().performanceColor, .turn = turn});
}

// Somebody under 18 has joined the group since the bar was booked.
void LeaveTheBar(MusicPerformance& show) {
    if (MayPlayAt(*show.venue)) return;
    const std::string bar = show.venue->GetDisplayName();
    show.venue = GetVenues().front();
    EventsManager::AddEvent(fmt::format("{} won't let all of my group in, so {} moves to {}.", bar,
                                        show.GetDisplayName(), show.venue->GetDisplayName()));
}

// Each is announced only after the one before, whose fame sells its tickets and whose focus it lacks.
Task<> PlayInTurn(std::vector<ShowPtr> shows) {
    const LifeToken life;
    Turn turn = Turn::NORMAL;
    for (const ShowPtr& show : shows) {
        if (life.IsCurrent() && IsStillPlanned(show)) LeaveTheBar(*show);
        while (life.IsCurrent() && IsStillPlanned(show)) {
            const ModalAnswer begins = co_await ShowPerformancePreviewModal(*show, std::exchange(turn, Turn::PRIORITY));
            if (JailManager::HasOvertaken(begins, life)) TellOfPostponement();
            if (begins.IsClosed()) co_return;
            if (!begins) co_await ShowPerformanceCancelWarningModal(show);
            else if (!co_await EngageTheCrowd(show)) co_return;
            else if (IsStillPlanned(show)) HandlePerformanceResults(*show);
        }
    }
}

void Score(MusicPerformance& show, bool lacksFocus) {
    MusicPerformance::Results& results = show.results;
    FillTheHouse(show);
    PlaySetList(show);
    results.setListScore = CalcSetListScore(show.setList);
    if (lacksFocus) results.setListScore = results.musicalScore = 0;
    results.SetFinalScore(
        std::trunc((results.attendeesScore + results.musicalScore + results.setListScore) * results.perfActionMult),
        false);
    results.followerChange = HandlePerfFameChange(results.levelOfSuccess, show, false);

    if (!show.IsGig()) show.earnings = show.attendees * show.ticketPrice;
    else if (!show.IsSuccOrPerf()) show.earnings = Round(show.earnings * results.finalTotalScore / 100);
}

void LearnFrom(const MusicPerformance& show) {
    MusicianData& musician = SafeGetMusicianData();
    // Added up by genre, so that a skill's new level is told once.
    OrderedMap<MusicGenre, double> gains;
    for (const auto& song : show.setList) {
        const bool wentWell = show.results.songPerfSuccDict.at(song->id);
        if (GetValue(musician.releasedSongs, song->id) == song) song->PopularityChange(SONG_POP_GAIN);
        if (wentWell) HandlePerformanceMasteryGain(*song, false);
        gains[song->genre] += (wentWell ? EXP_WHEN_PLAYED_WELL : EXP_WHEN_FLUFFED) * song->quality / 100;
    }
    for (const auto& [genre, gain] : gains) {
        if (musician.group) musician.group->GainSkillExpForGenreForMembers(genre, gain);
        else GainSkillExpForGenre(genre, gain);
    }
}

}  // namespace

namespace MusicianUtils {

void TellOfPostponement() { EventsManager::AddEvent("My shows were <b>postponed</b> until I am out of jail"); }

void HandleUpcomingPerformances() {
    const MusicianData& musician = SafeGetMusicianData();
    for (const auto& [id, show] : musician.performances) show->performedThisYear = false;
    if (!Life().isJailed) PlayInTurn(musician.GetUpcomingPerformances());
    else if (!musician.GetUpcomingPerformances().empty() || !musician.tours.empty()) TellOfPostponement();
}

std::string TakeTheVerdict(const MusicPerformance& show) {
    const Verdict& verdict = RowOf(VERDICTS, show.results.levelOfSuccess);
    AudioManager::instance->LoadSFXByType(verdict.sound);
    ChangeHappiness(ToInt(RandomPercentSymmetrical(verdict.happiness, HAPPINESS_SPREAD_PCT)));
    return fmt::format("I had a {} {} at {}", verdict.word, show.IsGig() ? "gig" : "performance",
                       show.venue->GetDisplayName());
}

void CountForAchievements(const MusicPerformance& show) {
    if (!show.IsGig() && ACHIEVEMENT_OF_TIER.contains(show.venue->tier))
        AchievementManager::UpdateAchievement(ACHIEVEMENT_OF_TIER.at(show.venue->tier), 1, false);
    if (show.attendees >= show.venue->capacity)
        AchievementManager::UpdateAchievement(AchievementUtils::SOLD_OUT_PERFORMANCE, 1, true);
}

std::string GetGuestPhrase(const MusicPerformance& show) {
    if (show.guestList.empty()) return "";
    return show.guestList.size() == 1 ? " with " + show.guestList.front()->GetFullName()
                                      : fmt::format(" with my {} guests", show.guestList.size());
}

void HandlePerformanceResults(MusicPerformance& show) {
    const int focusCost = show.IsGig() ? Gig::GIG_FOCUS_COST : CalcPerformanceFocusCost(show.setList);
    const bool lacksFocus = !CheckFocus(focusCost, false);
    Score(show, lacksFocus);
    show.isPast = show.performedThisYear = true;
    Life().hasBeenAbroad |= show.venue->IsAbroad();
    show.focusUsed = lacksFocus ? SafeGetMusicianData().focus : focusCost;
    const std::string focusLine = UseFocusAndGetChangeString(ToInt(show.focusUsed));
    MoneyChange::ChangeMoney(show.earnings);

    const std::string sentence = TakeTheVerdict(show);
    const std::string lastLines = Lines({focusLine, FollowersLine(show.results.followerChange)});
    const char* excuse = !lacksFocus           ? ""
                         : show.IsSuccOrPerf() ? " but it could have been better if I had more <b>focus</b>"
                                               : " due to my lack of <b>focus</b>";
    CreatePerformanceResultModal(
        fmt::format("{}{}{}!\n\n{}\n{}", sentence, show.IsGig() ? GrownUpsInTheWings() : GetGuestPhrase(show), excuse,
                    lastLines, StatLine()),
        show, Turn::PRIORITY);
    Conclude(Lines({sentence, StatChangeFormat("Attendees", BoldText(NumbersWithCommas(show.attendees))),
                    show.earnings == 0 ? "" : StatChangeFormat("Earnings", MoneyDisplayFormat(show.earnings)),
                    StatChangeFormat("Performance Score", BoldText(NumbersWithCommas(show.results.finalTotalScore))),
                    lastLines}));

    LearnFrom(show);
    SocialMediaUtils::PlayerFollowerChange(show.results.followerChange);
    CountForAchievements(show);
    if (!show.IsGig()) PerformPage::GoTo(PerformPage::PAST_PERFORMANCES);
    ShowAndSave();
}

}  // namespace MusicianUtils
