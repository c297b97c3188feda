// The frame of the music career: its year and its tab. Each topic has a header of its own, and entry/ has the way in
// and out.
#pragma once
#include "careers/music/MusicSwitches.h"
#include "util/BnSingletonManager.h"

#include <optional>

struct CareerRow;
enum class MusicGenre;
enum class MusicStudioType;

class MusicianManager : public BnSingletonManager<MusicianManager> {
public:
    // Its row in the table of careers.
    static CareerRow MakeCareerRow();

    void OnAwake() override;
    void Advance() override;
    void UpdateTab() override;
    // Makes the world of a new career: labels, venues, gigs, groups and charts.
    static void InitGenerate();

    MusicSwitches switches;
    // What the dialogs offer again when they are next opened.
    MusicStudioType chosenStudioType{};
    int chosenPreferredGenre = 0;
    std::optional<MusicGenre> lastUsedGenre;
};
