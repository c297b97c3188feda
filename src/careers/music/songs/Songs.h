// Writing a song, which is a draft until it is released or deleted.
#pragma once
#include "careers/music/MusicGenre.h"
#include "util/Task.h"

#include <memory>
#include <string>

struct FamousPerson;
struct Song;

// What the player decides about a new song.
struct SongIdea {
    std::string name;
    MusicGenre genre = MusicGenre::HIPHOP;
    int focus = 0;
    std::shared_ptr<FamousPerson> featuredArtist;
    bool isGroup = false;
};

namespace MusicianUtils {

inline constexpr int NEW_SONG_MIN_FOCUS = 10;
inline constexpr int MOST_LETTERS_IN_TITLE = 40;

// Asks with whom, whether to write or to cover, and what.
Task<> HandleNewSong();
// Null when the focus or the money for the featured artist is lacking. Without its dialog it doesn't save.
std::shared_ptr<Song> CreateSong(const SongIdea& idea, bool showModal = true);
// Of a chance genre and under a number, for trying the career out.
std::shared_ptr<Song> CreateAutoSong();
Task<> DeleteSong(std::shared_ptr<Song> song);

int CalcSongQuality(int focus, double genreSkillLevel);
// From the best skills of all who take part.
int CalcSongQuality(const SongIdea& idea);
// "54 (Good)", in its colour.
std::string GetQualityString(int quality);
// A group's song stays the group's, also when the player has left with a copy.
bool HasRightsToSong(const Song& song);

}  // namespace MusicianUtils
