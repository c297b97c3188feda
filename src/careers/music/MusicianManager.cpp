#include "careers/music/MusicianManager.h"

MusicSwitches& MusicianUtils::Switches() { return MusicianManager::instance->switches; }
