// For the commands and exhibits that need a musician.
#pragma once
#include "careers/music/MusicianData.h"
#include "careers/music/entry/Entry.h"
#include "core/actions/Telling.h"
#include "progression/ProgressionUtils.h"
#include "progression/SpecialCareers.h"

inline void BeMusician() {
    if (MusicianUtils::IsMusician(Life())) return;
    // Otherwise that career would ask first.
    if (Life().InT2Career()) SpecialCareers::instance->Leave();
    ProgressionUtils::EnterCareer(Tier2Type::MUSICIAN, [] { MusicianUtils::InitMusician(0, "Night Oven"); });
    Telling::Modals().DropAllModals();
}

// For a dialog that only a musician has.
template <auto OPEN> void AsMusician() {
    BeMusician();
    OPEN();
}
