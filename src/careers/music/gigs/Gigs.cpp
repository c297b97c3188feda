/*
 * Makes the year's gig offers and carries one of them from application to performance.
 * GenerateGigs fills the musician's generatedGigs from the current venues, and ShowGigs passes the
 * player's pick to HandleGigApplication. There the songs, the focus and a chance roll are checked
 * in turn, then a dialog collects the set list for the performance. The offer leaves the list on a
 * rejection or just before it is played, so it can't be played twice.
 */
#include "careers/music/gigs/Gigs.h"

#include "careers/music/Focus.h"
#include "careers/music/MusicSwitches.h"
#include "careers/music/concerts/Concerts.h"
#include "careers/music/concerts/StageTelling.h"
#include "careers/music/genres/Genres.h"
#include "careers/music/gigs/Gig.h"
#include "careers/music/gigs/GigPrepModal.h"
#include "careers/music/skills/SkillLevels.h"
#include "life/fame/FameUtils.h"
#include "progression/achievements/AchievementManager.h"

using namespace StageTelling;

namespace {

constexpr int GIGS_PER_YEAR = 10;
constexpr IntRange GIGS_IN_TOP_GENRE = {1, 2}, SONGS_PER_TIER = {2, 4}, BASE_PAY = {1000, 2999}, VENUE_TIERS = {1, 2};
// Each level of fame adds one.
constexpr double ACCEPTANCE_CHANCE = 75;
constexpr int REJECTION_HAPPINESS = -2;

// clang-format off
constexpr const char* GIG_NAMES[] = {
    "Birthday Party", "White Night", "Game Night", "Gig", "Last Minute Gig", "Background Performance",
    "Dinner and a Show", "Wedding Reception", "Dinner Party", "Corporate Event", "Sweet Sixteen", "Live Music Night",
    "Evening Ball", "Farewell Party", "Backup Performance", "Random Gig", "Amateur Hour", "Local Talent Night",
    "E-Sports Tournament", "Industry Night", "Afternoon Party", "Midday Event"};
// clang-format on

std::shared_ptr<Gig> CreateGig(std::shared_ptr<MusicVenue> venue, MusicGenre genre) {
    const int songs = RandomRangeInclusive(SONGS_PER_TIER) * venue->tier;
    auto gig = std::make_shared<Gig>();
    gig->id = Guid::NewGuid();
    gig->name = GetRandomFromList(GIG_NAMES);
    gig->reqDict[genre] = songs;
    // A tier 2 venue with a draw of 3 asks for 6 songs, and at a base pay of 2000 that earns 2000
    // * 5 * 3 = 30000. The smallest demand is 2 songs, so songs - 1 never makes the pay zero.
    gig->earnings = RandomRangeInclusive(BASE_PAY) * (songs - 1) * (venue->tier + 1);
    // Moved last, since the lines above still read the venue's tier.
    gig->venue = std::move(venue);
    return gig;
}

bool CheckSongsFor(const Gig& gig) {
    std::vector<std::string> missing;
    // Gathers each genre that falls short before telling, so that one dialog names them together.
    for (const auto& [genre, required] : gig.reqDict)
        if (GetTotalSongsForGenre(genre) < required) missing.push_back(BoldText(GetGenreData(genre).displayName));
    if (missing.empty()) return true;
    Modals().CreateGenericRedModal("Not Enough Songs...",
                                   "It looks like you don't have enough <b>released</b> songs or <b>practiced</b> "
                                   "covers to play this gig!\n\nNeed more songs in: " +
                                       CombineStringListToString(missing, ", "),
                                   "sad");
    return false;
}

void Reject(const std::shared_ptr<Gig>& gig) {
    MusicianData& musician = SafeGetMusicianData();
    musician.consecutiveGigsCount = 0;
    // The caller holds its own pointer to the gig, so this reference stays valid while the list
    // drops its copy.
    std::erase(musician.generatedGigs, gig);
    ChangeHappiness(REJECTION_HAPPINESS);
    Modals().CreateGenericRedModal("Rejected",
                                   "You feel like you could have gotten the gig but things just didn't work out this "
                                   "time... Perhaps more <b>fame</b> would help you seal the deal...\n" +
                                       StatLine(),
                                   "sad");
    Conclude("I applied to perform in " + gig->name + " but was rejected!");
    ShowAndSave();
}

void CountAsLanded(const Gig& gig) {
    MusicianData& musician = SafeGetMusicianData();
    for (const auto& [genre, songs] : gig.reqDict) AddUnique(musician.gigLandedGenres, genre);
    // The run grows with each gig landed, and Reject sets it back to 0.
    AchievementManager::UpdateAchievement(AchievementUtils::CONSECUTIVE_GIGS, ++musician.consecutiveGigsCount, false);
    AchievementManager::UpdateAchievement(AchievementUtils::DIFF_GENRE_GIGS, double(musician.gigLandedGenres.size()),
                                          false);
}

}  // namespace

namespace MusicianUtils {

void GenerateGigs() {
    MusicianData& musician = SafeGetMusicianData();
    auto venues = musician.generatedVenues;
    // This is a copy, so the musician's own list keeps the venues of other tiers.
    std::erase_if(venues,
                  [](const auto& venue) { return venue->tier < VENUE_TIERS.min || venue->tier > VENUE_TIERS.max; });
    // Cleared before the check for venues: a year without a suitable one has no offers, rather
    // than last year's.
    musician.generatedGigs.clear();
    if (venues.empty()) return;

    const int inTopGenre = RandomRangeInclusive(GIGS_IN_TOP_GENRE);
    const MusicGenre topGenre = GetTopGenreFromSkills(GetPlayerMusicSkillMap());
    for (int i = 0; i < GIGS_PER_YEAR; i++) {
        // The first one or two offers get the player's top genre and the others a random one,
        // which may be the same. The shuffle below mixes their places.
        const MusicGenre genre = i < inTopGenre ? topGenre : RandomEnumValue<MusicGenre>();
        musician.generatedGigs.push_back(CreateGig(GetRandomFromList(venues), genre));
    }
    Shuffle(musician.generatedGigs);
}

Task<> ShowGigs() {
    const auto gig =
        co_await PickFrom<Gig>({.titleText = "Gigs",
                                .emptyText = "No Gigs Available",
                                .extraInfoText = fmt::format("A gig takes <b>{}</b> focus. You have <b>{}</b>.",
                                                             Gig::GIG_FOCUS_COST, SafeGetMusicianData().focus),
                                .dataList = ListOf<GigListObj>(SafeGetMusicianData().generatedGigs),
                                .bkgColor = Colors().albumColor});
    if (gig) co_await HandleGigApplication(gig);
}

Task<> HandleGigApplication(std::shared_ptr<Gig> gig) {
    if (!CheckSongsFor(*gig) || !CheckFocus(Gig::GIG_FOCUS_COST, true, "play a gig...")) co_return;
    // A fame level of 5 makes the chance 75 + 5 = 80. With the switch on, no roll is made.
    if (!Switches().gigAlwaysAccept && !HandleRoll(ACCEPTANCE_CHANCE + FameUtils::GetCurrentFameLevel()))
        co_return Reject(gig);

    const auto preparation = Modals().Open<GigPrepModal>(Turn::AT_ONCE);
    preparation->UpdateModal(*gig);
    // The career or the offer may be gone once the dialog closes. The erase is also a test: it
    // returns 0 when the gig is no longer on offer, and then nothing is played. A cancel stops
    // before it, so the offer stays.
    if (!co_await preparation || !IsMusician(Life()) || !std::erase(SafeGetMusicianData().generatedGigs, gig))
        co_return;

    gig->setList = preparation->picker.GetSetList();
    CountAsLanded(*gig);
    HandlePerformanceResults(*gig);
}

}  // namespace MusicianUtils
