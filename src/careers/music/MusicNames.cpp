/*
 * Draws made-up names from the lists in the static database, which must be loaded first, and
 * tidies them with Trim before they are shown.
 */
#include "careers/music/MusicNames.h"

#include "staticdata/DatabaseHelper.h"
#include "util/ZtUtils.h"

using namespace ZtUtils;

namespace MusicianUtils {

std::string GetRandomSongName() {
    return Trim(ToTitleCase(GetRandomFromList(DatabaseHelper::instance->GetMusicianRandomSongs())));
}

std::string GetRandomMusicianName() {
    // The list holds an empty prefix too, so a roll that succeeds can still give a bare name. Trim
    // then removes the space left in front.
    const std::string prefix = HandleRoll(50.0) ? GetRandomFromList({"Lil'", "The", "Big", "Bad", ""}) : "";
    return Trim(prefix + " " + GetRandomFromList(DatabaseHelper::instance->GetMusicianRandomNames()));
}

std::string GetRandomGroupName() {
    return Trim(ToTitleCase(GetRandomFromList(DatabaseHelper::instance->GetMusicianRandomGroupNames())));
}

}  // namespace MusicianUtils
