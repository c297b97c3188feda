// An award of one year's ceremony, and who won it.
#pragma once
#include "util/Fields.h"
#include "util/Guid.h"

#include <string>

enum class MusicAwardType { SONG, ALBUM, ARTIST, PERFORMANCE };
enum class MusicAwardCategory { BEST_NEW_ALBUM, BEST_NEW_SONG, BEST_NEW_ARTIST, BEST_SOLO_PERFORMANCE };

struct MusicAward {
    MusicAwardType awardType = MusicAwardType::SONG;
    MusicAwardCategory awardCategory = MusicAwardCategory::BEST_NEW_SONG;
    Guid winnerId;  // Of the player's song, album or concert. Empty when somebody else won.
    std::string winnerName, winnerDesc, winnerIcon;
    int ceremonyNum = 0;
    double nominationReq = 0;
    FIELDS(awardType, awardCategory, winnerId, winnerName, winnerDesc, winnerIcon, ceremonyNum, nominationReq)
};
