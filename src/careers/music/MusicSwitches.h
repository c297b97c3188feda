// For trying the career out. In play all are off, and none is saved.
#pragma once
#include "util/Fields.h"

struct MusicSwitches {
    bool ignoreFocusUsage = false;
    bool instantSongCreate = false, maxQuality = false, maxPopularity = false;
    bool recordLabelAlwaysAccepts = false, disableAlbumRecordLabelCheck = false;
    bool inviteAlwaysAccept = false, guestPerfAlwaysAccept = false, gigAlwaysAccept = false;
    bool alwaysPerfectTOURPerformance = false;
    bool alwaysSuccessBusk = false, alwaysDiscoveredInBusk = false;
    bool alwaysNominated = false, alwaysWinAwards = false, disableAwardCeremony = false;
    FIELDS(ignoreFocusUsage, instantSongCreate, maxQuality, maxPopularity, recordLabelAlwaysAccepts,
           disableAlbumRecordLabelCheck, inviteAlwaysAccept, guestPerfAlwaysAccept, gigAlwaysAccept,
           alwaysPerfectTOURPerformance, alwaysSuccessBusk, alwaysDiscoveredInBusk, alwaysNominated, alwaysWinAwards,
           disableAwardCeremony)
};

namespace MusicianUtils {

// They last as long as the game's managers do.
MusicSwitches& Switches();

}  // namespace MusicianUtils
