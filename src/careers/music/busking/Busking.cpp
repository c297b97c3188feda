/*
 * Runs a busking session from the choice of a corner to the final report. ShowBuskLocationList
 * picks the venue, and HandleOngoingBusk opens the dialog that owns the MusicBusk, the state all
 * steps share. HandleSongSelected sets the next song and its cost, and HandleBuskSongResult
 * performs it, pays out at once and adds to the totals. EndBusk only reports those totals; it pays
 * nothing again.
 */
#include "careers/music/busking/Busking.h"

#include "careers/music/Focus.h"
#include "careers/music/MusicSwitches.h"
#include "careers/music/MusicianData.h"
#include "careers/music/busking/MusicBuskModal.h"
#include "careers/music/charts/Charts.h"
#include "careers/music/concerts/MusicVenue.h"
#include "careers/music/concerts/Venues.h"
#include "careers/music/labels/Labels.h"
#include "careers/music/labels/RecordLabel.h"
#include "careers/music/skills/SkillGains.h"
#include "careers/music/songs/Song.h"
#include "core/actions/Asking.h"
#include "core/actions/MoneyChange.h"
#include "core/texts/Figures.h"
#include "life/fame/FameUtils.h"
#include "life/fame/socialmedia/SocialMediaUtils.h"
#include "meta/lifepoints/LPItemType.h"
#include "meta/lifepoints/LpUtils.h"
#include "progression/achievements/AchievementManager.h"
#include "ui/AudioManager.h"
#include "ui/Theme.h"
#include "ui/images/MusicianImgHelper.h"

using namespace MusicianUtils;
using namespace Telling;
using namespace ZtUtils;

namespace {

constexpr IntRange SONG_FOCUS_COST = {3, 7}, MASTERY_GAIN = {5, 10};
// The chance to please is mastery times 0.8 plus the fame level: mastery 50 at level 10 gives 40 +
// 10 = 50.
constexpr double SKILL_EXP_PER_QUALITY = 0.1, PLEASE_CHANCE_PER_MASTERY = 0.8;
// In percent of the venue's capacity.
constexpr IntRange CROWD_JOINS = {5, 19}, CROWD_LEAVES = {5, 29};
// From this level on, people come for the name, and more of them than there is room for.
constexpr int RECOGNIZED_FAME_LEVEL = 6;
// Level 15 brings half a venue of extra people, and level 30 a full one.
constexpr double FAME_LEVELS_TO_FILL_VENUE = 30, FAMOUS_OVERFLOW = 1.3;
// For each listener, and the last two for each new one.
constexpr IntRange TIP = {2, 20}, PLAYS_GAIN = {5, 19};
constexpr int FOLLOWER_GAIN = 20;
constexpr int REMARK_CHANCE = 40, DISCOVERY_RATE = 10, MUSICIAN_BUSK_BOOSTED_DISCOVERY_RATE = 100;

// Gives an empty string when nothing was gained, so callers can join the lines without checking
// each.
std::string GainLine(const std::string& label, double gain) {
    return gain > 0 ? OnNewLine(ChangeLine(label, gain)) : "";
}

std::string EarningsLine(double earnings) {
    return earnings > 0 ? "\n" + StatChangeFormat("Earnings", MoneyDisplayFormat(earnings)) : "";
}

// How many came, or for a song that displeases how many of those who were there left.
int MoveCrowd(MusicBusk& busk, const Song& song, int fameLevel) {
    // A double, so that the percentages below aren't cut off by whole-number division.
    const double capacity = busk.venue->capacity;
    if (!Switches().alwaysSuccessBusk && !HandleRoll(song.mastery * PLEASE_CHANCE_PER_MASTERY + fameLevel)) {
        const int leaving = ToInt(capacity * RandomRangeInclusive(CROWD_LEAVES) / 100);
        // Nobody can leave who wasn't there: with 5 listeners and 12 due to go, the crowd drops to
        // 0 and the result is -5. An empty crowd gives 0.
        return ToInt(ChangeDoubleRespectMinMax(busk.crowdSize, -leaving, 0, capacity));
    }
    int joining = ToInt(capacity * RandomRangeInclusive(CROWD_JOINS) / 100);
    double room = capacity;
    if (fameLevel >= RECOGNIZED_FAME_LEVEL) {
        joining += RoundToInt(fameLevel / FAME_LEVELS_TO_FILL_VENUE * capacity);
        // Fame also stretches the room. With a capacity of 100, level 30 adds 100 people to those
        // joining and allows a crowd of 160.
        room = std::floor((fameLevel / 100.0 + FAMOUS_OVERFLOW) * capacity);
    }
    // The crowd is capped, but the number returned isn't: 15 joining a crowd of 90 where 100 fit
    // makes it 100, and still 15 are told of, gain followers and look up the song.
    ChangeDoubleRespectMinMax(busk.crowdSize, joining, 0, room);
    return joining;
}

std::string TellOfCrowd(int crowdChange, const Song& song, int fameLevel) {
    const std::string name = song.GetDisplaySongName(), people = NumbersWithCommas(std::abs(crowdChange));
    std::string text;
    // Zero is told as a failure, in line with the remark below and the colour of the dialog.
    if (crowdChange <= 0)
        text = (crowdChange == 0 ? StringRed("Nobody") + " stopped to listen to"
                                 : BoldText(StringRed(people)) + (crowdChange == -1 ? " person" : " people") +
                                       " left the crowd! They " + StringRed("didn't seem to enjoy")) +
               " your performance of " + name + "...\n<i>Being more famous and practicing the song might help.</i>";
    else if (fameLevel < RECOGNIZED_FAME_LEVEL)
        text = fmt::format("<b>{}</b> joined the crowd and {} to {} your performance of {}!", StringGreen(people),
                           crowdChange == 1 ? "seems" : "seem", StringGreen("enjoy"), name);
    else
        text = fmt::format(
            "<b>{}</b> joined the crowd! Some of them recognized you for your <b>fame</b> as {} and "
            "cheered loudly to your performance of {}!",
            StringGreen(people), PrependAOrAn(FameUtils::GetFameTitle(fameLevel)), name);
    if (HandleWholeRoll(REMARK_CHANCE))
        text += "\n\n" + ReplaceStrings(crowdChange > 0 ? "%busk_success%" : "%busk_fail%");
    return text;
}

// New listeners look the song up on one of its platforms. Gives the line that tells of it.
std::string GainPlays(Song& song, int newListeners) {
    // Covers and songs on no platform gain no plays, and RandomKeyFromDict needs a platform to
    // choose from. The empty result also tells HandleBuskSongResult that the charts needn't be
    // looked at.
    if (newListeners <= 0 || song.IsCover() || song.platformPlaysMap.empty()) return {};
    const MusicPlatform platform = RandomKeyFromDict(song.platformPlaysMap);
    // One roll serves all the new listeners: 12 of them at 10 plays each make 120, all on the one
    // platform.
    const double plays = double(newListeners) * RandomRangeInclusive(PLAYS_GAIN);
    song.platformPlaysMap[platform] += plays;
    return GainLine(GetPlatformData(platform).displayName + " plays", plays);
}

Task<> RollBuskRecordLabelDiscovery() {
    // The plain roll, the switch and the item each suffice. With the item on, the second roll has
    // a chance of 100.
    const bool isNoticed =
        HandleWholeRoll(DISCOVERY_RATE) || Switches().alwaysDiscoveredInBusk ||
        (LpUtils::IsItemOn(LPItemType::MUSICIAN_GET_NOTICED) && HandleWholeRoll(MUSICIAN_BUSK_BOOSTED_DISCOVERY_RATE));
    // Being noticed isn't enough: without an eligible label there is neither an offer nor an
    // achievement.
    const std::shared_ptr<RecordLabel> label = isNoticed ? GetEligibleRecordLabel() : nullptr;
    if (!label) co_return;

    // Counted for the offer itself, so declining doesn't lose it.
    AchievementManager::UpdateAchievement(AchievementUtils::MusicAchievement::DISCOVERED, 1, false);
    const ModalPtr offer = Modals().CreateBasicModal(
        "Noticed!",
        "After your performance a representative from " + label->GetDisplayName() +
            " approaches you and offers you the opportunity to sign with them!" +
            (SafeGetMusicianData().HasRecordLabel() ? "\n\n" + GetRecordLabelLossHelperString() : ""),
        GetRecordLabelTierImage(label->tier), {{"Sign"}, {"Decline"}}, {.bkgColor = Colors().recordLabelColor});
    // The career is checked again because it may have ended while the offer was open.
    if (co_await offer && IsMusician(Life())) ActuallySignRecordLabel(label);
}

void EndBusk(const MusicBusk& busk) {
    // Leaving without a performance gives no report, no diary entry and no chance to be noticed.
    if (busk.performedSongs.empty()) return;
    const std::string text =
        fmt::format("I performed {} at {}{}\n{}{}", StringWithCount(std::ssize(busk.performedSongs), "song"),
                    busk.venue->GetDisplayName(), EarningsLine(busk.totalEarnings),
                    GetFocusChangeString(busk.totalFocusUsed), GainLine("Max Focus", busk.totalMaxFocusGained));
    Modals().CreateEventResultModal("Busking Results", text, busk.venue->icon, {{OKAY}});
    EventsManager::AddEvent(text);
    // Not waited for, so saving doesn't hang on the player's answer to an offer.
    RollBuskRecordLabelDiscovery();
    ShowAndSave();
}

}  // namespace

void MusicBusk::HandleSongSelected(std::shared_ptr<Song> song) {
    selectedNextSong = std::move(song);
    // Rolled at the choice and not at the performance, so that the cost checked is the cost paid.
    // Choosing again rolls again.
    nextSongFocusCost = RandomRangeInclusive(SONG_FOCUS_COST);
}

Task<> MusicianUtils::ShowBuskLocationList() {
    // A copy, because the next line removes venues and must not remove them from the musician's
    // data.
    MusicianData::List<MusicVenue> corners = SafeGetMusicianData().generatedVenues;
    std::erase_if(corners, [](const auto& venue) { return venue->tier != 0; });
    const auto corner =
        co_await PickFrom<MusicVenue>({.selectionMode = SelectionMode::SINGLE_SELECT_CLOSE,
                                       .titleText = "Where to Busk?",
                                       .emptyText = "No locations available",
                                       .extraInfoText = "Fame affects max crowd size and how fast crowds gather",
                                       .dataList = ListOf<MusicVenueListObj>(corners)});
    if (corner && IsMusician(Life())) co_await HandleOngoingBusk(corner);
}

Task<> MusicianUtils::HandleOngoingBusk(std::shared_ptr<MusicVenue> venue) {
    const auto modal = Modals().Open<MusicBuskModal>(Turn::AT_ONCE);
    // The venue has to be set before a song is played, as MoveCrowd reads its capacity unchecked.
    modal->busk.venue = std::move(venue);
    modal->UpdateModal();
    const ModalAnswer end = co_await modal;
    // The dialog has closed, but the pointer held here keeps its busk readable. If it was dropped
    // there is no report, though each song has already been paid for.
    if (!end.wasDropped && IsMusician(Life())) EndBusk(modal->busk);
}

void MusicianUtils::HandleBuskSongResult(MusicBusk& busk) {
    // Checked before the song is taken out below, so with too little focus it stays selected.
    if (!busk.selectedNextSong || !CheckFocus(busk.nextSongFocusCost)) return;
    // Taking the song and its cost out leaves both empty, so a repeated call can't perform or
    // charge for it twice.
    const std::shared_ptr<Song> song = std::exchange(busk.selectedNextSong, nullptr);
    const int focusCost = std::exchange(busk.nextSongFocusCost, 0), fameLevel = FameUtils::GetCurrentFameLevel();

    const double masteryBefore = song->mastery;
    // Comes before MoveCrowd, so the practice of this very performance already helps to please.
    // Group songs gain none, and their mastery line stays out of the report.
    if (!song->isGroup) song->ChangeMastery(RandomRangeInclusive(MASTERY_GAIN));
    const int crowdChange = MoveCrowd(busk, *song, fameLevel);
    // Everybody in the crowd after MoveCrowd tips, not just the newcomers: 50 listeners at a roll
    // of 10 give 500.
    const double earnings = busk.crowdSize * RandomRangeInclusive(TIP);
    // Followers come from new listeners, 12 of them bringing 240. People who leave cost none.
    const double followers = std::max(0, crowdChange) * FOLLOWER_GAIN;
    const int maxFocusGain = UseFocus(focusCost);
    const std::string playsLine = GainPlays(*song, crowdChange);
    MoneyChange::ChangeMoney(earnings);
    busk.performedSongs.push_back(song);
    busk.totalEarnings += earnings;
    busk.totalFocusUsed += focusCost;
    busk.totalMaxFocusGained += maxFocusGain;

    Modals().CreateGenericConfirmModal(
        "Busking",
        TellOfCrowd(crowdChange, *song, fameLevel) + "\n" + playsLine + EarningsLine(earnings) + "\n" +
            GetFocusChangeString(focusCost) + GainLine("Max Focus", maxFocusGain) +
            GainLine("Song Mastery", Round(song->mastery - masteryBefore)) + GainLine("Followers", followers),
        MusicianImgHelper::GetPath(MusicianIcon::BUSKER_CASE), {}, Turn::PRIORITY,
        crowdChange > 0 ? Colors().posGreenColor : Colors().negRedColor);
    AudioManager::instance->LoadSFXByType(SFXType::musician_applause_small);
    GainSkillExpForGenre(song->genre, song->quality * SKILL_EXP_PER_QUALITY);
    SocialMediaUtils::PlayerFollowerChange(followers);
    // The line is filled exactly when plays were added, so it serves as the sign that the song's
    // place in the charts may have changed.
    if (!playsLine.empty()) HandlePlayerSongInTopChartsYearly(song);
    ShowAndSave();
}
