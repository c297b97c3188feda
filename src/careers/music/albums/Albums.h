// Making an album. Its drafts come out with it wherever it can be streamed. On CD alone they stay drafts.
#pragma once
#include "careers/music/market/MusicPlatform.h"
#include "util/Task.h"

#include <memory>
#include <vector>

struct Album;
struct Song;

// What the player decides about a new album.
struct AlbumPlan {
    std::string name;
    std::vector<MusicPlatform> platforms;
    std::vector<std::shared_ptr<Song>> songs;
    bool isGroup = false;
};

namespace MusicianUtils {

inline constexpr int ALBUM_RELEASE_FOCUS_COST = 20;  // Or what is left of it.
inline constexpr int MIN_SONGS_PER_ALBUM = 2, MAX_SONGS_PER_ALBUM = 10;

// Asks with whom, and what.
Task<> CreateAlbum();
// The side's singles and then its drafts, as far as they are on no album.
std::vector<std::shared_ptr<Song>> GenNoAlbumSongsDataList(bool isGroup);
// A draft that is can't be deleted.
bool IsOnAlbum(const Song& song);
// Only the release, of which nothing is told.
std::shared_ptr<Album> ReleaseAlbum(const AlbumPlan& plan);

}  // namespace MusicianUtils
