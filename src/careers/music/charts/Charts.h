// The two charts. That of all time is made once and grows; that of the year is made anew at every birthday, and takes
// in what the player releases until the next. Neither is ever cut, though only its top is shown.
#pragma once
#include <memory>

class DistinctDraws;
struct Song;

namespace MusicianUtils {

inline constexpr int NUM_TOP_SONGS_DISPLAY = 15;

// For titles that neither a chart nor the player has yet.
DistinctDraws NewTitles();
void GenerateTopSongsAllTime();
void GenerateTopSongsOfYear();
// Every song of the chart is played a little more.
void AdvanceTopSongsAllTime();

// Takes the player's big songs in, and tells of those at the top.
void HandlePlayerSongsInTopChartsAllTime();
// After a song of this year has got plays. True when it has climbed within the top, which is told.
bool HandlePlayerSongInTopChartsYearly(const std::shared_ptr<Song>& currSong);

}  // namespace MusicianUtils
