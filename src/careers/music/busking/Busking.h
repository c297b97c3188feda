// Playing in the street, song after song, for a crowd that grows or shrinks. A busk lasts as long as its dialog.
#pragma once
#include "util/Task.h"

#include <memory>
#include <vector>

struct MusicVenue;
struct Song;

struct MusicBusk {
    // Draws what it will cost.
    void HandleSongSelected(std::shared_ptr<Song> song);

    std::shared_ptr<MusicVenue> venue;
    std::vector<std::shared_ptr<Song>> performedSongs;
    double crowdSize = 0, totalEarnings = 0;
    int totalFocusUsed = 0, totalMaxFocusGained = 0;
    std::shared_ptr<Song> selectedNextSong;
    int nextSongFocusCost = 0;
};

namespace MusicianUtils {

// Asks where, and busks there.
Task<> ShowBuskLocationList();
Task<> HandleOngoingBusk(std::shared_ptr<MusicVenue> venue);
// Plays the song that is selected. What it earns is the player's at once, however the busk ends.
void HandleBuskSongResult(MusicBusk& busk);

}  // namespace MusicianUtils
