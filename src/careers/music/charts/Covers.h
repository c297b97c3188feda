// Covering a song of the charts. A cover can be practised and performed, but is never released and earns nothing.
#pragma once
#include "careers/music/songs/SongRows.h"
#include "util/Task.h"

struct CoverSong;
struct GameData;

struct CoverSongListObj : SongRow {
    ui::Text originalArtistText;
    ui::Button practiceBtn{"Practice"};
    SCREEN(CoverSongListObj, originalArtistText, practiceBtn)

    void UpdateObj(std::shared_ptr<CoverSong> cover);
};

namespace MusicianUtils {

// A song of the charts was touched: offers to cover it, or to practise the cover that there is.
Task<> HandleTopSongAction(std::shared_ptr<Song> song);
void ShowListOfCoverableSongs(bool isGroup);
// The player's or their group's, or null.
std::shared_ptr<CoverSong> FindCoverOf(const Song& song);
// Gives the one that the side has already, if it has one. Doesn't save.
std::shared_ptr<CoverSong> CreateCover(const Song& song, bool isGroup, bool logInEventLog = true);
// Older saves gave a cover the id of the song that it covers.
void GiveCoversTheirOwnIds(GameData& life);

}  // namespace MusicianUtils
