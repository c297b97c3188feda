// Made-up names for songs, musicians and groups.
#pragma once
#include <string>

namespace MusicianUtils {

std::string GetRandomSongName();
std::string GetRandomMusicianName();
std::string GetRandomGroupName();

}  // namespace MusicianUtils
