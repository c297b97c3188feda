// Practice rents a studio to master a song, and raises the skills of its genre.
#pragma once
#include "util/Task.h"

#include <memory>

struct Song;

namespace MusicianUtils {

// A released song or a cover. For one of the group's it asks who comes along, and without one it asks for that too.
Task<> PracticeSong(std::shared_ptr<Song> song = {});

}  // namespace MusicianUtils
