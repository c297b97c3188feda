// The genres of music. Saves hold these numbers, which are not the database's genre ids.
#pragma once

enum class MusicGenre {
    HIPHOP,
    RAP,
    RNB,
    ROCK,
    POP,
    JAZZ,
    EDM,
    COUNTRY,
    CLASSICAL,
    IDOL,
    LOFI,
    FOLK,
    BLUES,
    JAZZHOP,
    NEWAGE
};
