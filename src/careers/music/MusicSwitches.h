// For trying the career out. In play all are off, and none is saved.
#pragma once

struct MusicSwitches {
    bool ignoreFocusUsage = false;
    bool instantSongCreate = false, maxQuality = false, maxPopularity = false;
    bool recordLabelAlwaysAccepts = false, disableAlbumRecordLabelCheck = false;
    bool inviteAlwaysAccept = false, guestPerfAlwaysAccept = false, gigAlwaysAccept = false;
    bool alwaysPerfectTOURPerformance = false;
    bool alwaysSuccessBusk = false, alwaysDiscoveredInBusk = false;
    bool alwaysNominated = false, alwaysWinAwards = false, disableAwardCeremony = false;
};

namespace MusicianUtils {

// They last as long as the game's managers do.
MusicSwitches& Switches();

}  // namespace MusicianUtils
