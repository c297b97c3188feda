/*
 * Takes the awards through a year. GenerateYearlyAwards gives each row of AWARDS an invented
 * winner, and CheckAwardNominations then lets the player's works replace it, so it has to come
 * second. After a nomination HoldCeremony invites the player, and ShowAwardSummary tells the
 * results and keeps the trophies. The winners are settled by the roll in Nominate, before the
 * invitation; what follows merely shows them. The award lists share their awards by pointer, so a
 * winner written through one is seen through the others.
 */
#include "careers/music/awards/Awards.h"

#include "careers/music/MusicNames.h"
#include "careers/music/MusicSwitches.h"
#include "careers/music/MusicianData.h"
#include "careers/music/albums/Album.h"
#include "careers/music/awards/AwardCeremonyModal.h"
#include "careers/music/awards/AwardsListObj.h"
#include "careers/music/concerts/MusicPerformance.h"
#include "careers/music/genres/Genres.h"
#include "careers/music/songs/Song.h"
#include "core/actions/Telling.h"
#include "core/diary/DiaryStory.h"
#include "life/activities/jail/JailManager.h"
#include "progression/achievements/AchievementManager.h"
#include "ui/Theme.h"
#include "ui/images/MusicianImgHelper.h"
#include "ui/modal/ListModalData.h"

using namespace MusicianUtils;
using namespace Telling;
using namespace ZtUtils;

namespace {

using Awards = MusicianData::List<MusicAward>;

// What is fixed about an award from year to year. Rows are found by awardCategory, so each
// category may have one row at most.
struct MusicAwardStaticData {
    MusicAwardCategory awardCategory;
    MusicAwardType awardType;
    const char* awardName;
    double staticNominationReq;  // Plays.
    const char* achievement;
};

// The best artist and the best concert have rules, but no row: they aren't given.
constexpr MusicAwardStaticData AWARDS[] = {
    {MusicAwardCategory::BEST_NEW_SONG, MusicAwardType::SONG, "Song of the Year", PLAYS_OF_BEST_SONG,
     AchievementUtils::AWARD_BEST_SONG_OF_YEAR},
    {MusicAwardCategory::BEST_NEW_ALBUM, MusicAwardType::ALBUM, "Album of the Year", PLAYS_OF_BEST_ALBUM,
     AchievementUtils::AWARD_BEST_ALBUM_OF_YEAR},
};

// How far a year's requirement may stray from the row's figure: 5 percent of 220 million plays is
// 11 million.
constexpr double NOMINATION_SPREAD_PCT = 5;
constexpr int LEAST_AWARD_VENUE_TIER = 2;
// A work's earlier nominations raise its chance: 50 the first time, 70 the third, and 100 once it
// has five behind it.
constexpr int WIN_CHANCE = 50, WIN_CHANCE_PER_NOMINATION = 10;
// The second is given at the summary, whether or not anything was won.
constexpr int HAPPINESS_OF_NOMINATION = 10, HAPPINESS_OF_THE_NIGHT = 20;

Color AwardsColor() { return Colors().awardsColor; }
std::string AwardIcon() { return MusicianImgHelper::GetPath(MusicianIcon::MUSICAL_AWARD); }
std::string ThisYearsCeremony() { return GetAwardCeremonyName(Life().awardsCeremonyYear); }
// An empty winnerId marks an invented winner, so InventWinner must leave it empty and Nominate
// must fill it.
bool IsPlayers(const std::shared_ptr<MusicAward>& award) { return !award->winnerId.IsEmpty(); }

template <class Work> bool Qualifies(const Work& work, double plays) {
    return work.IsEligibleForChartsAndAwards() && work.GetTotalPlays() >= plays;
}
// A concert is measured by its score instead of plays. For a MusicPerformance this overload is
// preferred to the template, which lets Nominate treat all works alike.
bool Qualifies(const MusicPerformance& show, double score) {
    return show.performedThisYear && show.results.finalTotalScore >= score &&
           show.venue->tier >= LEAST_AWARD_VENUE_TIER;
}
template <class Work> std::string IconOfWinner(const Work& work) { return GetGenreData(work.genre).iconName; }
std::string IconOfWinner(const MusicPerformance& show) { return show.venue->icon; }

// The first that qualifies is nominated, and may win. False when there is none.
template <class Work> bool Nominate(MusicAward& award, const MusicianData::List<Work>& works) {
    // The order of the list decides, not the number of plays: a later work with more plays is
    // passed over. The switch skips the requirement, but an empty list still gives no nominee.
    const auto found = std::ranges::find_if(
        works, [&](const auto& work) { return Switches().alwaysNominated || Qualifies(*work, award.nominationReq); });
    if (found == works.end()) return false;

    Work& nominee = **found;
    // The roll comes before timesNominated goes up, so it counts earlier nominations only.
    if (Switches().alwaysWinAwards ||
        HandleWholeRoll(WIN_CHANCE + WIN_CHANCE_PER_NOMINATION * nominee.timesNominated)) {
        // Overwrites the invented winner. After a failed roll these lines are skipped, and the
        // invented one keeps the award.
        award.winnerId = nominee.id;
        award.winnerName = nominee.name;
        award.winnerDesc = SafeGetMusicianData().stageName;
        award.winnerIcon = IconOfWinner(nominee);
    }
    // Counted for a win and a loss alike, so the work's next roll is better either way.
    nominee.timesNominated++;
    return true;
}

bool NominatePlayer(MusicAward& award, const MusicianData& musician) {
    if (award.awardType == MusicAwardType::SONG) return Nominate(award, musician.GetAllReleasedSongs());
    if (award.awardType == MusicAwardType::ALBUM) return Nominate(award, musician.GetAllAlbums());
    // The best new artist is always somebody else.
    if (award.awardType == MusicAwardType::ARTIST) return false;
    // The performances are kept in a map, while Nominate takes a list. Only pointers are copied,
    // so timesNominated still changes on the player's own concert.
    MusicianData::List<MusicPerformance> shows;
    for (const auto& [id, show] : musician.performances) shows.push_back(show);
    return Nominate(award, shows);
}

// For the diary: "I won the Jammy for Song of the Year, with Wet Socks!"
std::string TellPrizes(const Awards& awards) {
    // An album may win two years running.
    const auto hasWonBefore = [](const MusicAward& award) {
        // Compares with the trophies of earlier years. This year's must not be among them yet, or
        // each win would be told as "again".
        return std::ranges::any_of(SafeGetMusicianData().awards,
                                   [&](const auto& trophy) { return trophy->winnerId == award.winnerId; });
    };
    // The first prize opens the sentence and later ones go on with ", and for", so two wins still
    // make one sentence with a single exclamation mark at the end.
    std::string prizes;
    for (const auto& award : awards)
        if (IsPlayers(award))
            prizes += fmt::format("{} for <b>{}</b>, with {}{}", prizes.empty() ? "I won the Jammy" : ", and",
                                  GetAwardName(award->awardCategory), award->winnerName,
                                  hasWonBefore(*award) ? " again" : "");
    return prizes.empty() ? "I didn't win a Jammy, but it was lovely to be asked." : StringGreen(prizes + "!");
}

void ShowAwardSummary(const Awards& awards) {
    const auto won = std::ranges::count_if(awards, IsPlayers);
    const std::string result =
        won ? StringGreen(fmt::format("You won <b>{}</b> award{} this year!", won, AddSIfPluralOrNone(double(won))))
            : StringRed("You didn't end up winning any awards... better luck next time.");
    std::string text = "<b>The " + ThisYearsCeremony() + " has ended!</b>\n" + result + "\n\nHere are the results:";
    for (const auto& award : awards)
        text += fmt::format("\n\n<b>{}</b>\n{}\n<size=28><i>{}</i></size>", GetAwardName(award->awardCategory),
                            award->winnerName, award->winnerDesc);
    Modals().CreateGenericConfirmModal("Awards Summary", text, AwardIcon(), {}, Turn::PRIORITY, AwardsColor());
    ChangeHappiness(HAPPINESS_OF_THE_NIGHT);
    // Has to come before the loop below, which adds this year's wins to the trophies that
    // TellPrizes searches.
    Conclude(TellPrizes(awards));

    for (const auto& award : awards) {
        if (!IsPlayers(award)) continue;
        // The trophy shares the award with generatedYearlyAwards, and so survives when that list
        // is cleared for the next year.
        SafeGetMusicianData().awards.push_back(award);
        const auto row = std::ranges::find(AWARDS, award->awardCategory, &MusicAwardStaticData::awardCategory);
        // A category without a row still gives its trophy, but no achievement.
        if (row != std::end(AWARDS)) AchievementManager::UpdateAchievement(row->achievement, 1, true);
    }
}

// The parameters are taken by value because the coroutine outlives the call that starts it:
// references to the caller's strings would dangle after the first wait.
Task<> HoldCeremony(Awards awards, std::string categories, DiaryStory nomination) {
    const LifeToken life;
    // In jail, or with the ceremony switched off, the night is left out and the summary follows
    // directly.
    if (!Switches().disableAwardCeremony && !Life().isJailed) {
        const ModalPtr invitation =
            Modals().CreateBasicModal("You're Nominated!",
                                      "It's time for the " + ThisYearsCeremony() +
                                          "! You were nominated this year for the following categories:\n" + categories,
                                      AwardIcon(), {{"Attend"}, {"Decline"}}, {.bkgColor = AwardsColor()});
        const ModalAnswer attends = co_await invitation;
        // The awards are given without a winner who has gone to jail.
        if (attends.wasDropped && !JailManager::HasOvertaken(attends, life)) co_return;
        // The show opens only for a player who accepts and has won something. Anybody else goes
        // straight on to the summary.
        if (attends && std::ranges::any_of(awards, IsPlayers)) {
            // In a turn that the year waits for, so that it is saved with its trophies.
            const auto ceremony = Modals().Open<AwardCeremonyModal>(Turn::EVENT_RESULT);
            ceremony->UpdateModal(awards);
            const ModalAnswer end = co_await ceremony;
            // A show that was dropped ends everything here: no summary, no trophies, no
            // achievements.
            if (end.wasDropped) co_return;
        }
    }
    // The career may have ended during the waits, and the summary writes into the musician's data.
    if (!IsMusician(Life())) co_return;
    nomination.GoOn([&] { ShowAwardSummary(awards); });
    ShowAndSave();
}

}  // namespace

namespace MusicianUtils {

std::string GetAwardName(MusicAwardCategory category) {
    const auto row = std::ranges::find(AWARDS, category, &MusicAwardStaticData::awardCategory);
    // Categories without a row are named plainly "Award" instead of failing.
    return row == std::end(AWARDS) ? "Award" : row->awardName;
}

std::string GetAwardCeremonyName(int ceremonyNum, bool numberNewLine) {
    return fmt::format("{}{}#{}", AWARD_CEREMONY_NAME, numberNewLine ? "\n" : " ", ceremonyNum);
}

// Leaves winnerId alone. In a new award it is empty, which is how IsPlayers tells that somebody
// else won.
void InventWinner(MusicAward& award) {
    if (award.awardType == MusicAwardType::ARTIST) {
        award.winnerName = GetRandomMusicianName();
        award.winnerIcon = MusicianImgHelper::GetPath(MusicianIcon::INVITE);
    } else if (award.awardType == MusicAwardType::PERFORMANCE) {
        const auto venue = GetRandomFromList(SafeGetMusicianData().generatedVenues);
        award.winnerName = "Concert at " + venue->GetDisplayName();
        award.winnerDesc = GetRandomMusicianName();
        award.winnerIcon = venue->icon;
    } else {
        // Songs and albums come here, the two types that AWARDS has rows for.
        award.winnerName = GetRandomSongName();
        award.winnerDesc = GetRandomMusicianName();
        award.winnerIcon = GetRandomFromList(GetGenres()).iconName;
    }
}

void GenerateYearlyAwards() {
    Awards& awards = SafeGetMusicianData().generatedYearlyAwards;
    // Last year's awards go, apart from those that the trophies still point to.
    awards.clear();
    for (const MusicAwardStaticData& row : AWARDS) {
        MusicAward award{
            .awardType = row.awardType, .awardCategory = row.awardCategory, .ceremonyNum = Life().awardsCeremonyYear};
        // Done for each award before any nomination, so that one the player doesn't win still has
        // a winner to show.
        InventWinner(award);
        award.nominationReq = RandomPercentSymmetrical(row.staticNominationReq, NOMINATION_SPREAD_PCT);
        awards.push_back(std::make_shared<MusicAward>(award));
    }
}

void CheckAwardNominations() {
    const MusicianData& musician = SafeGetMusicianData();
    int nominations = 0;
    std::string categories;
    for (const auto& award : musician.generatedYearlyAwards) {
        // Besides answering, this may write the player into the award. The musician is const here,
        // but the awards behind the pointers are not.
        if (!NominatePlayer(*award, musician)) continue;
        nominations++;
        categories += "\n" + BoldText(GetAwardName(award->awardCategory));
    }
    // Without a nomination the year's awards pass untold: no diary entry, no happiness, no
    // ceremony.
    if (nominations == 0) return;

    const DiaryStory story(fmt::format("I was nominated in the {} in <b>{}</b> {}", ThisYearsCeremony(), nominations,
                                       nominations == 1 ? "category" : "categories"));
    ChangeHappiness(HAPPINESS_OF_NOMINATION);
    StatChange::PrintStatChanges();
    // Not waited for: this function returns while the invitation may still be open.
    HoldCeremony(musician.generatedYearlyAwards, categories, story);
}

void ViewAwards() {
    Modals().CreateNewListModal({.selectionMode = SelectionMode::DISABLED,
                                 .titleText = "Awards",
                                 .emptyText = "No Awards... Yet",
                                 .dataList = ListOf<AwardsListObj>(SafeGetMusicianData().awards),
                                 .bkgColor = AwardsColor()});
}

}  // namespace MusicianUtils
