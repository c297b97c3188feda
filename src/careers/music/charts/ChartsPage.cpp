/*
 * Shows the top of both charts in two tabs and passes a picked song on to HandleTopSongAction. The
 * tabs are known only by position, all time first and the year second, so lists, callbacks and
 * labels must keep that same order. Update fills a chart that is still empty before it reads it.
 */
#include "careers/music/charts/ChartsPage.h"

#include "careers/music/MusicianData.h"
#include "careers/music/charts/Charts.h"
#include "careers/music/charts/Covers.h"
#include "careers/music/genres/Genres.h"
#include "careers/music/songs/Song.h"
#include "ui/images/MusicianImgHelper.h"
#include "util/ZtUtils.h"

#include <fmt/format.h>

using namespace MusicianUtils;
using namespace ZtUtils;

void TopSongListObj::UpdateObj(const Song& song) {
    static constexpr std::array CROWNS = {"crown_gold", "crown_silver", "crown_bronze"};
    const MusicGenreData& genre = GetGenreData(song.genre);
    const int rank = song.GetRanking();
    genreIcon = genre.iconName;
    // Ranks 1 to 3 take crowns 0 to 2, and any other rank clears the picture. The lower bound
    // keeps a negative rank, shown as N/A, from reaching outside the array.
    rankIcon = rank >= 1 && rank <= std::ssize(CROWNS) ? CROWNS[rank - 1] : "";
    rankTag = rank < 0 ? "N/A" : NumbersWithCommas(rank);
    songNameText = song.name;
    descText = fmt::format("{} · {} · {}", song.artistName, genre.displayName, song.isGroup ? "Group" : "Solo");
    numPlaysText = NumbersWithCommasShortened(song.npcNumPlays, false);
    overlay = song.IsPlayerSong();
    // The player's own songs are shown but can't be picked, as picking leads to a cover.
    selectBtn.SetInteractable(!overlay.Get());
}

ChartsPage::ChartsPage() {
    const TabbedListData chart = {.selectionMode = SelectionMode::SINGLE_SELECT_NO_CLOSE,
                                  .noItemsText = "No Songs",
                                  .noItemsIcon = MusicianImgHelper::GetPath(MusicianIcon::SONG)};
    topSongsListView.Init({chart, chart});
    const OnListPick cover = OnPick<Song>([](auto song) { HandleTopSongAction(song); });
    topSongsListView.SetCallbacks({cover, cover});
}

void ChartsPage::Update() {
    const MusicianData& musician = SafeGetMusicianData();
    // Only an empty chart is made, so opening the page again leaves existing places alone.
    if (musician.topSongsYear.empty()) GenerateTopSongsOfYear();
    if (musician.topSongsAllTime.empty()) GenerateTopSongsAllTime();
    const auto allTime = GetElements(musician.topSongsAllTime, NUM_TOP_SONGS_DISPLAY);
    const auto yearly = GetElements(musician.topSongsYear, NUM_TOP_SONGS_DISPLAY);
    topSongsListView.UpdateDataLists({ListOf<TopSongListObj>(allTime), ListOf<TopSongListObj>(yearly)});
    // The labels count what is really there: a chart of eight songs is headed Top 8.
    topSongsListView.UpdateButtonLabels(
        std::vector{fmt::format("Top {} (All Time)", allTime.size()), fmt::format("Top {} (Yearly)", yearly.size())});
}
