// The player's or their group's version of a song of the charts. It has the id of the song that it covers.
#pragma once
#include "careers/music/songs/Song.h"

struct CoverSong : Song {
    bool IsCover() const override { return true; }

    std::string originalArtist;
    Guid originalSongId, originalArtistId;
    DERIVED_FIELDS(Song, originalArtist, originalSongId, originalArtistId)
};
