// Becoming a musician, the stage name, and the end of the career.
#pragma once
#include "careers/music/MusicGenre.h"
#include "util/Task.h"

#include <optional>
#include <string>

struct GameData;

namespace MusicianUtils {

// Asks for a stage name and a logo, and enters the career.
Task<> BecomeMusician();
// Makes the record and the world of a life that has just entered it. A preferred genre gives a head start, once a life.
void InitMusician(int avatarID, std::string stageName, std::optional<MusicGenre> genre = {});
Task<> ChangeStageName();

// Changes nothing.
Task<bool> ConfirmRetiring();
Task<> Retire();
// What any way out does: the group is left, and the diary and the obituary are told.
void LeaveMusic();
std::string GetObituary(const GameData& life);

}  // namespace MusicianUtils
