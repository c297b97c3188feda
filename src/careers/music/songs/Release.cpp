/*
 * Moves a song from draft to released single, and turns money and focus into popularity. The
 * public flows are coroutines: they check, wait for a modal, check again, change the songs and end
 * by telling the result and saving. ReleaseSongAndGetPlays is the bare change of state, with no
 * question asked and no focus taken. Promotions go through PayForPromotion, which takes the money;
 * the focus follows while the result is being told. Songs gain from the full amount, even where a
 * record label bears part of the cost.
 */
#include "careers/music/songs/Release.h"

#include "careers/music/Focus.h"
#include "careers/music/MusicSwitches.h"
#include "careers/music/charts/Charts.h"
#include "careers/music/genres/Genres.h"
#include "careers/music/labels/RecordLabel.h"
#include "careers/music/market/Market.h"
#include "careers/music/songs/ReleaseModals.h"
#include "careers/music/songs/Sides.h"
#include "careers/music/songs/Song.h"
#include "careers/music/songs/Songs.h"
#include "core/actions/MoneyChange.h"
#include "core/actions/Telling.h"
#include "core/texts/Figures.h"
#include "life/fame/socialmedia/Posts.h"
#include "ui/images/MusicianImgHelper.h"

using namespace MusicianUtils;
using namespace Telling;
using namespace ZtUtils;

namespace {

// The lowest quality that a record label still lets through: 20 passes, 19 doesn't.
constexpr int PLATFORM_BAD_QUALITY_THRESHOLD = 20;
constexpr IntRange SONG_MASTERY_INIT = {10, 30};
// At this rate 100,000 dollars are worth about 9 percent of popularity.
constexpr double POPULARITY_PER_DOLLAR = 0.00009;
// With 5 focus per song, the ceiling is reached at 40 songs.
constexpr int PROMO_FOCUS_CEILING = 200;

// A song that is already out, or isn't among the player's own, fails without a message. The rights
// come next, then quality and focus, so the player is told of one obstacle at a time.
bool MayRelease(const Song& song) {
    if (song.isReleased || !SafeGetMusicianData().FindOwnSong(song.id)) return false;
    if (!HasRightsToSong(song)) {
        Modals().CreateGenericRedModal(
            "No Rights",
            fmt::format("You're not allowed to release {} since the official rights belong to the group {}!",
                        song.GetDisplaySongName(), BoldText(song.artistName)),
            "siren");
        return false;
    }
    return CheckSongQuality(song) && CheckFocus(SONG_RELEASE_FOCUS_COST);
}

std::string DescribeRelease(const Song& song, const std::vector<MusicPlatform>& platforms) {
    // A single platform is named, several are counted. An empty list would read as 0 platforms,
    // since front() is reached with exactly one entry.
    const std::string where = platforms.size() == 1 ? GetPlatformData(platforms.front()).displayName
                                                    : fmt::format("{} platforms", platforms.size());
    std::string story = fmt::format("{} is now released as a single under {} on {} with {} initial plays!",
                                    song.GetDisplaySongName(), BoldText(song.artistName), BoldText(where),
                                    BoldText(NumbersWithCommasShortened(song.GetTotalPlays())));
    if (song.GetRevenueDivideAmnt() > 1)
        story += fmt::format("\n\nRoyalties for this song will be split among the {} members of {}",
                             BoldText(song.GetRevenueDivideAmnt()), BoldText(song.artistName));
    return story;
}

// What is told of a promotion that was paid for.
struct Promotion {
    double cost = 0;
    std::string labelLine, labelHelp;
};

// An empty result means that nothing was paid: both checks come before ChangeMoney. The focus is
// checked here but spent by the caller, so whoever gets a promotion back must still use it.
std::optional<Promotion> PayForPromotion(double amount, int focus) {
    Promotion promotion = {CalcPromotionCost(amount)};
    if (!CheckFocus(focus)) return {};
    if (!MoneyChange::HasEnoughMoney(promotion.cost)) {
        Modals().ShowBrokeModal(promotion.cost, "promote your song");
        return {};
    }
    MoneyChange::ChangeMoney(-promotion.cost);
    if (const auto label = SafeGetMusicianData().GetRecordLabel()) {
        // The multiplier is negative for a discount, so -0.25 is told as 25 percent covered.
        const double covered = -100 * GetRecordLabelMultiplier(RecordLabelMultiType::PROMO_COST_DIST, 0);
        promotion.labelLine = fmt::format("{} covered {} of the promotional costs!\n\n", label->GetDisplayName(),
                                          PercentageNumberColored(covered, false));
        promotion.labelHelp = " with the help of your record label";
    }
    return promotion;
}

// Expects the amount before the label's share is taken off. A label thus lowers the price and not
// the effect.
void HandleSongPromoted(Song& song, double amountSpent) {
    song.PopularityChange(CalcSongPopularityFromPromotion(amountSpent));
    song.promotedThisYear = true;
}

// Without a record label, labelLine and labelHelp are empty and drop out of the sentence.
void TellOfPromotion(std::string title, const Promotion& promotion, const std::string& what, std::string figures) {
    Modals().CreateGenericConfirmModal(
        std::move(title),
        fmt::format("{}You spent {} to promote {}{}.\n{}", promotion.labelLine, MoneyDisplayNoSign(-promotion.cost),
                    what, promotion.labelHelp, figures),
        MusicianImgHelper::GetPath(MusicianIcon::PROMOTION));
}

}  // namespace

namespace MusicianUtils {

// The pointer is taken by value, so the coroutine owns a share of the song while it waits for the
// modal.
Task<> ReleaseSong(std::shared_ptr<Song> song) {
    if (!MayRelease(*song)) co_return;
    const auto modal = CreateReleaseSongModal(*song);
    // Everything is checked a second time, as the song, the rights or the focus may have changed
    // while the modal was open.
    if (!co_await modal || !MayRelease(*song)) co_return;

    const std::vector<MusicPlatform> platforms = modal->GetPlatforms();
    ReleaseSongAndGetPlays(song, platforms);
    const std::string story =
        DescribeRelease(*song, platforms) + "\n" + UseFocusAndGetChangeString(SONG_RELEASE_FOCUS_COST);
    const std::string& icon = GetGenreData(song->genre).iconName;
    SocialMediaUtils::CreatePostableResultModal(story, icon,
                                                {SocialMediaTopic::MUSICIAN_SONG, "Dropped a new song!",
                                                 "Check out my new song, " + song->GetDisplaySongName() + "!", icon});
    EventsManager::AddEvent(story);
    HandlePlayerSongInTopChartsYearly(song);
    ShowAndSave();
}

// Sets up the song fully before it changes shelves. The pointer is a copy, which keeps the song
// alive while it is erased from the drafts.
double ReleaseSongAndGetPlays(std::shared_ptr<Song> song, const std::vector<MusicPlatform>& selectedPlatforms) {
    const Side side = Side::Of(song->isGroup);
    song->PopularityChange(Switches().maxPopularity ? Song::SONG_POPULARITY_MAX : song->CalcInitSongPopularity());
    LearnByRecording(*song);
    song->isReleased = song->releasedThisYear = true;
    song->yearsSinceRelease = 0;
    song->releaseAge = Life().age;
    // Counted before the song joins releasedSongs below: with four singles out, this one becomes
    // number 5.
    song->releaseNum = SafeGetMusicianData().GetReleasedSongsCount() + 1;
    // The member count is fixed at release, and DescribeRelease reads it to tell how royalties are
    // split.
    song->revenueDivideAmnt = side.memberCount;
    song->artistName = side.artistName;  // It may have changed since the song was written.
    for (const MusicPlatform platform : selectedPlatforms)
        song->platformPlaysMap[platform] = song->CalcYearlyPlaysGainForPlatform(GetPlatformThisYear(platform).reach);

    side.releasedSongs[song->id] = song;
    // Both sides are cleared, so no draft of the song stays behind, whichever side held it.
    for (const bool isGroup : {true, false}) Side::Of(isGroup).drafts.erase(song->id);
    return song->GetTotalPlays();
}

void LearnByRecording(Song& song) {
    // Raises a low mastery and leaves a higher one alone: with a draw of 25, a mastery of 12
    // becomes 25, while 80 stays 80.
    song.mastery = std::max<double>(song.mastery, RandomRangeInclusive(SONG_MASTERY_INIT));
}

// Without a record label any quality passes. With showModal off the answer is the same, but the
// player isn't told.
bool CheckSongQuality(const Song& song, bool showModal) {
    const auto label = SafeGetMusicianData().GetRecordLabel();
    if (!label || song.quality >= PLATFORM_BAD_QUALITY_THRESHOLD) return true;
    if (showModal)
        Modals().CreateGenericRedModal(
            "Rejected",
            fmt::format("Your record label, {}, stopped your release! {} is too low <b>quality</b> to release to any "
                        "platforms...\n{}\n{}",
                        label->GetDisplayName(), BoldText(song.name),
                        StatChangeFormat("Required Song Quality", GetQualityString(PLATFORM_BAD_QUALITY_THRESHOLD)),
                        StatChangeFormat("Current Song Quality", GetQualityString(song.quality))),
            "cross_red");
    return false;
}

Task<> PromoteSong(std::shared_ptr<Song> song) {
    if (song->promotedThisYear || !CheckFocus(SONG_PROMOTE_FOCUS_COST)) co_return;
    const auto modal = CreatePromoteSongModal(song.get());
    // promotedThisYear is read again after the wait, so two open modals can't promote the same
    // song twice.
    if (!co_await modal || song->promotedThisYear) co_return;
    const double amount = modal->GetAmount();
    const auto promotion = PayForPromotion(amount, SONG_PROMOTE_FOCUS_COST);
    if (!promotion) co_return;

    // Noted before the change, because what is told is the real difference. If the popularity
    // didn't move, its line stays empty.
    const int before = song->popularity;
    HandleSongPromoted(*song, amount);
    TellOfPromotion("Promoted", *promotion,
                    (song->isGroup ? "your group's song, " : "your song, ") + song->GetDisplaySongName(),
                    Lines({song->popularity == before
                               ? ""
                               : StatChangeFormat("Popularity", PercentageNumberColored(song->popularity - before)),
                           UseFocusAndGetChangeString(SONG_PROMOTE_FOCUS_COST)}));
    EventsManager::AddEvent(fmt::format("I spent {} to promote {}, {}!", MoneyDisplayNoSign(-promotion->cost),
                                        song->isGroup ? "my group's song" : "my song", song->GetDisplaySongName()));
    ShowAndSave();
}

Task<> PromoteAllSongs() {
    // The number of songs is settled after the modal, so this asks for the focus of a single one.
    // PayForPromotion later checks the full cost.
    if (SafeGetMusicianData().GetReleasedSongsCount() == 0 || !CheckFocus(SONG_PROMOTE_FOCUS_COST)) co_return;
    const auto modal = CreatePromoteSongModal(nullptr);
    if (!co_await modal) co_return;
    const auto songs = SafeGetMusicianData().GetAllReleasedSongs();
    const int count = int(songs.size()), focus = CalcMultiPromoFocusCost(count);
    const auto promotion = PayForPromotion(modal->GetAmount(), focus);
    if (!promotion) co_return;

    // The amount is shared out evenly: 100,000 over 4 songs is 25,000 each, worth 2 percent of
    // popularity apiece. Songs promoted earlier this year take part too, and afterwards all of
    // them are marked as promoted.
    for (const auto& song : songs) HandleSongPromoted(*song, Round(modal->GetAmount() / count, 2));
    TellOfPromotion("Promo", *promotion, BoldText(count) + " song" + AddSIfPluralOrNone(count),
                    UseFocusAndGetChangeString(focus));
    EventsManager::AddEvent("I spent " + MoneyDisplayNoSign(-promotion->cost) + " to promote all my released songs!");
    ShowAndSave();
}

// With a multiplier of -0.2, a promotion of 50,000 costs the player 40,000.
double CalcPromotionCost(double amount) {
    return Round(amount * (1 + GetRecordLabelMultiplier(RecordLabelMultiType::PROMO_COST_DIST, 0)), 2);
}

// The result is a gain to be added, not the new popularity, and one promotion can't bring more
// than the maximum.
int CalcSongPopularityFromPromotion(double moneySpent) {
    return std::min(Song::SONG_POPULARITY_MAX, ToInt(moneySpent * POPULARITY_PER_DOLLAR));
}

double CalcPromotionFor(int popularity) { return std::ceil(popularity / POPULARITY_PER_DOLLAR); }

// 12 songs cost 60 focus; 50 would cost 250 and are held at 200.
int CalcMultiPromoFocusCost(int songsToPromo) {
    return std::min(SONG_PROMOTE_FOCUS_COST * songsToPromo, PROMO_FOCUS_CEILING);
}

}  // namespace MusicianUtils
