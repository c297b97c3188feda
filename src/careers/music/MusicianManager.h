// The frame of the music career: the way in and out, its year and its tab. Each topic has a header of its own.
#pragma once
#include "careers/music/MusicSwitches.h"
#include "util/BnSingletonManager.h"

class MusicianManager : public BnSingletonManager<MusicianManager> {
public:
    MusicSwitches switches;
};
