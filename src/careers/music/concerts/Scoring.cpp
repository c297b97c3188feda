#include "careers/music/concerts/Scoring.h"

#include "careers/music/MusicSwitches.h"
#include "careers/music/MusicianData.h"
#include "careers/music/genres/Genres.h"
#include "careers/music/groups/MusicGroup.h"
#include "careers/music/labels/RecordLabel.h"
#include "careers/music/skills/SkillLevels.h"
#include "careers/music/songs/Song.h"
#include "careers/music/tours/MusicTour.h"
#include "core/GameData.h"
#include "life/character/OtherSkills.h"
#include "life/fame/FameUtils.h"
#include "life/fame/FamousPerson.h"
#include "life/fame/socialmedia/SocialMediaUtils.h"
#include "util/ZtUtils.h"

using namespace ZtUtils;
using Level = MusicPerformance::LevelOfSuccess;

namespace {

constexpr double PERF_BASE_SONG_FOCUS_COST = 20, PERF_SONG_FOCUS_MIN = 1, PERF_SONG_FOCUS_MAX = 25;
constexpr double TICKET_PRICE_AT_NO_FAME = 0.8333333, TICKET_PRICE_PER_FAME_LEVEL = 19.9;
constexpr double MOST_GUEST_BOOST = 50;
// The quality, and the popularity, that the songs of a flawless set list add up to.
constexpr double FULL_SET_LIST = 500;
constexpr double CONCERT_MASTERY_GAIN = 15, TOUR_MASTERY_GAIN = 10;

// Gains are percentages of half the crowd, and losses of all the seats.
constexpr IntRange PERF_PERFECT_FAME_PCT = {50, 80}, PERF_SUCC_FAME_PCT = {20, 40};
constexpr IntRange PERF_FAIL_FAME_PCT = {5, 15}, PERF_CANCEL_FAME_PCT = {1, 5};

double ExpectedFameLevel(double ticketPrice) {
    return (ticketPrice - TICKET_PRICE_AT_NO_FAME) / TICKET_PRICE_PER_FAME_LEVEL;
}

double ShareOf(double value, double full) { return full > 0 ? std::min(value / full, 1.0) : 1; }

double ShareOfSeatsSold(const MusicPerformance& show) {
    return (MusicianUtils::CalcTicketFameScore(show) + MusicianUtils::CalcVenueFameScore(show)) / 2;
}

}  // namespace

namespace MusicianUtils {

int CalculateSongPerformanceFocusCost(const Song& song) {
    const double cost = Song::SONG_MASTERY_MAX / std::max(song.mastery, 1.0) * PERF_BASE_SONG_FOCUS_COST;
    return ToInt(Switches().ignoreFocusUsage ? PERF_SONG_FOCUS_MIN
                                             : std::clamp(cost, PERF_SONG_FOCUS_MIN, PERF_SONG_FOCUS_MAX));
}

int CalcPerformanceFocusCost(const MusicPerformance::Songs& setList) {
    int cost = 0;
    for (const auto& song : setList) cost += CalculateSongPerformanceFocusCost(*song);
    return cost;
}

int CalcTotalUpcomingPerfFocus() {
    int cost = 0;
    for (const auto& show : SafeGetMusicianData().GetUpcomingPerformances())
        cost += CalcPerformanceFocusCost(show->setList);
    for (const auto& tour : SafeGetMusicianData().tours)
        cost += MusicTour::FULL_FOCUS * int(tour->upcomingPerformances.size());
    return cost;
}

int CalcFocusLeftForShows() { return std::max(0, SafeGetMusicianData().focusMax - CalcTotalUpcomingPerfFocus()); }

int GetPerformingFameLevel() {
    const MusicGroup* group = SafeGetMusicianData().group.get();
    return group ? group->GetGroupFameLevel() : FameUtils::GetCurrentFameLevel();
}

double CalcVenueFameScore(const MusicPerformance& show) {
    return ShareOf((FameUtils::GetAvgFameLevel(show.guestList) + GetPerformingFameLevel()) / 2,
                   show.venue->GetFameReq());
}

double CalcTicketFameScore(const MusicPerformance& show) {
    return show.IsGig() ? 1 : ShareOf(GetPerformingFameLevel(), ExpectedFameLevel(show.ticketPrice));
}

int CalcExpectedFameLevelForTicketPrice(double ticketPrice) { return ToInt(ExpectedFameLevel(ticketPrice)); }

double CalcAttendees(const MusicPerformance& show) { return Round(show.venue->capacity * ShareOfSeatsSold(show)); }

void FillTheHouse(MusicPerformance& show) {
    show.results.venueFameScore = CalcVenueFameScore(show);
    show.results.ticketFameScore = CalcTicketFameScore(show);
    show.results.attendeesScore = (show.IsGig() ? 1 : ShareOfSeatsSold(show)) * MusicPerformance::ATTENDEE_WEIGHT;
    show.attendees = CalcAttendees(show);
}

double GetSongPerfSuccRate(const Song& song, const MusicPerformance::Guests& guests) {
    double proficiency = 0;
    for (const auto& guest : guests)
        proficiency += CalcMusicianGenreProficiency(song.genre, GetPersonMusicSkillMap(*guest));
    const double boost = guests.empty() ? 0 : ShareOf(proficiency, CalcSongGenreProficiencyLevel(song));
    return std::min(100.0, song.mastery + boost * MOST_GUEST_BOOST);
}

double CalcSetListScore(const MusicPerformance::Songs& setList) {
    double quality = 0, popularity = 0;
    for (const auto& song : setList) {
        quality += song->quality;
        popularity += song->popularity;
    }
    return (ShareOf(quality, FULL_SET_LIST) + ShareOf(popularity, FULL_SET_LIST)) / 2 *
           MusicPerformance::SET_LIST_WEIGHT;
}

void PlaySetList(MusicPerformance& show) {
    auto& outcomes = show.results.songPerfSuccDict;
    outcomes.clear();
    for (const auto& song : show.setList) outcomes[song->id] = HandleRoll(GetSongPerfSuccRate(*song, show.guestList));
    const double successes = double(std::ranges::count(GetValues(outcomes), true));
    show.results.musicalScore =
        outcomes.empty() ? 0 : successes / double(outcomes.size()) * MusicPerformance::MUSICAL_WEIGHT;
}

double HandlePerfFameChange(Level level, const MusicPerformance& show, bool isTour) {
    const double change = level == Level::FAILED ? -RandomRangeInclusive(PERF_FAIL_FAME_PCT) * show.venue->capacity
                                                 : RandomRangeInclusive(level == Level::PERFECT ? PERF_PERFECT_FAME_PCT
                                                                                                : PERF_SUCC_FAME_PCT) *
                                                       show.attendees / 2;
    return std::max(Round(change / 100 / (isTour ? 2 : 1)), -CountFollowersToLose());
}

double RollCancellationFameChange(const MusicVenue& venue) {
    return std::max(-Round(venue.capacity * RandomRangeInclusive(PERF_CANCEL_FAME_PCT) / 100), -CountFollowersToLose());
}

double CountFollowersToLose() {
    double followers = SocialMediaUtils::GetProfile(Life()).followers - SocialMediaData::MIN_FOLLOWERS;
    for (const auto& tour : SafeGetMusicianData().tours) followers += tour->totalFollowerChange;
    return std::max(0.0, std::trunc(followers));
}

double CalcWorstFailure(const MusicVenue& venue, bool isTour) {
    return -Round(venue.capacity * PERF_FAIL_FAME_PCT.max / 100 / (isTour ? 2 : 1));
}

double CalcWorstCancellation(const MusicVenue& venue) {
    return -Round(venue.capacity * PERF_CANCEL_FAME_PCT.max / 100);
}

void HandlePerformanceMasteryGain(Song& song, bool isTour) {
    const double songLevel = CalcSongGenreProficiencyLevel(song);
    if (songLevel <= 0) return;
    song.ChangeMastery((isTour ? TOUR_MASTERY_GAIN : CONCERT_MASTERY_GAIN) *
                       CalcMusicianGenreProficiency(song.genre, GetPlayerMusicSkillMap()) / songLevel);
}

double GetMusicianFameMult(const GameData& life) {
    if (!life.musicianData || !life.playerOtherSkills) return 1;
    const MusicianData& musician = *life.musicianData;
    const MusicSkillExpMap& skills = life.playerOtherSkills->musicSkillExpDict;
    double quality = 0, scores = 0;
    for (const auto& song : musician.GetAllReleasedSongs()) quality += song->quality;
    for (const auto& [id, show] : musician.performances) scores += show->results.finalTotalScore;

    // Each is a share of its goal, times the points that it is worth.
    const double forLabel = musician.HasRecordLabel() ? musician.GetRecordLabel()->tier / 3.0 * 20 : 0;
    const double forSkill = GetAvgSkillFromList(skills, GetKeys(skills)) / MAX_SKILL_LEVEL * 20;
    const double forSongs = ShareOf(quality, 1500) * 20;
    const double forConcerts = ShareOf(scores, 2000) * 10;
    const double forPlays = ShareOf(musician.GetAllSongsTotalPlays(), 10 * BILLION) * 30;
    return Round(std::clamp((forLabel + forSkill + forSongs + forConcerts + forPlays) * 1.02 / 100, 1.0, 2.0), 2);
}

}  // namespace MusicianUtils
