/*
 * Builds albums from songs and derives their figures from them. Genre, quality and starting
 * popularity are worked out once, in Create, and stay with the album, while mastery is taken anew
 * from the songs at each call. The album keeps ids, which GetAlbumSongs turns back into songs
 * through the player's record.
 */
#include "careers/music/albums/Album.h"

#include "careers/music/MusicianData.h"
#include "careers/music/songs/Song.h"
#include "progression/achievements/AchievementManager.h"
#include "util/ZtUtils.h"

using namespace ZtUtils;

namespace {

constexpr int POPULARITY_MAX = 100, INIT_POPULARITY_MAX = 40;
constexpr double SHARE_OF_SONG_POPULARITY = 0.5, INIT_POPULARITY_SPREAD_PCT = 5;

using Songs = std::vector<std::shared_ptr<Song>>;

// The value may be a field or a method of Song, as std::invoke takes both. No songs give 0 rather
// than a division by zero.
double MeanOf(const Songs& songs, auto value) {
    double sum = 0;
    for (const auto& song : songs) sum += std::invoke(value, *song);
    return songs.empty() ? 0 : sum / double(songs.size());
}

// Of two that are as frequent, the one that comes first.
MusicGenre MostFrequentGenre(const Songs& songs) {
    OrderedMap<MusicGenre, int> counts;
    for (const auto& song : songs) counts[song->genre]++;
    const auto most = std::max_element(counts.begin(), counts.end(),
                                       [](const auto& a, const auto& b) { return a.second < b.second; });
    // Without songs there is no count to pick from, and the default genre stands in.
    return most == counts.end() ? MusicGenre::HIPHOP : most->first;
}

}  // namespace

std::shared_ptr<Album> Album::Create(std::string name, const Songs& songs) {
    const MusicianData& musician = MusicianUtils::SafeGetMusicianData();
    const auto album = std::make_shared<Album>();
    album->id = Guid::NewGuid();
    album->name = std::move(name);
    album->artistId = musician.artistId;
    album->artistName = musician.stageName;
    for (const auto& song : songs) album->songIds.push_back(song->id);
    album->releasedThisYear = true;
    album->genre = MostFrequentGenre(songs);
    album->quality = ToInt(MeanOf(songs, &Song::quality));
    // A mean of 60 becomes 30 before the random spread. Whatever the spread gives, a new album
    // starts at 40 at most.
    const double popularity = MeanOf(songs, &Song::CalcInitSongPopularity) * SHARE_OF_SONG_POPULARITY;
    album->popularity =
        std::min(INIT_POPULARITY_MAX, ToInt(RandomPercentSymmetrical(popularity, INIT_POPULARITY_SPREAD_PCT)));
    return album;
}

Songs Album::GetAlbumSongs() const {
    Songs songs;
    // Drafts are found as well as released songs. An id that is no longer found is skipped, so the
    // result can be shorter than songIds.
    for (const Guid songId : songIds)
        if (auto song = MusicianUtils::SafeGetMusicianData().FindOwnSong(songId)) songs.push_back(std::move(song));
    return songs;
}

int Album::CalcAlbumMasteryPCT() const { return ToInt(MeanOf(GetAlbumSongs(), &Song::mastery)); }

// From 95, a change of 10 stops at 100 and counts for the achievement.
void Album::PopularityChange(int change) {
    // Staying at the top is no second album that has got there.
    if (ChangeIntRespectMinMax(popularity, change, 0, POPULARITY_MAX) > 0 && popularity == POPULARITY_MAX)
        AchievementManager::UpdateAchievement(AchievementUtils::ALBUM_POPULARITY, 1, true);
}
