// The player's or their group's version of a song of the charts.
#pragma once
#include "careers/music/songs/Song.h"

struct CoverSong : Song {
    bool IsCover() const override { return true; }

    std::string originalArtist;
    Guid originalSongId, originalArtistId;
    bool isPractised = false;  // In a studio, and with some progress. Until then nobody pays to hear it.
    DERIVED_FIELDS(Song, originalArtist, originalSongId, originalArtistId, isPractised)
};
