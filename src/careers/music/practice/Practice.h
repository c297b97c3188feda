// Practice rents a studio to master a song, and raises the skills of its genre.
#pragma once
#include "util/Task.h"

#include <memory>

struct Bandmates;
struct Song;

namespace MusicianUtils {

// A released song or a cover. For one of the group's it asks who comes along, and without one it asks for that too.
Task<> PracticeSong(std::shared_ptr<Song> song = {});
// Who lacks the level for a song learns the skills of its genre, and nothing of the song.
bool IsTooHard(const Song& song, const Bandmates& mates);

}  // namespace MusicianUtils
