// The five studios that are rented for lessons and practice.
#pragma once
#include "util/Fields.h"

#include <span>
#include <string>

enum class MusicStudioType { TINY, SMALL, MEDIUM, LARGE, MEGA };

struct MusicStudioData {
    std::string GetDisplayStudioName() const { return "<b>" + name + "</b>"; }
    int GetStudioTier() const { return int(studioType); }
    // By the player's fame, or by their record label.
    bool IsUnlocked() const;

    MusicStudioType studioType;
    std::string name;
    double cost = 0, multiplier = 0;  // The price for one person, and how much is learned there.
    int fameReq = 0;
    std::string icon = "studio";
};

// A studio as it is this year.
struct MusicStudioDynamicData {
    double cost = 0, multiplier = 0;
    FIELDS(cost, multiplier)
};

namespace MusicianUtils {

std::span<const MusicStudioData> GetStudios();
const MusicStudioData& GetStudioData(MusicStudioType studio);
// Its usual values, for somebody who is no musician.
MusicStudioDynamicData GetStudioThisYear(MusicStudioType studio);
void GenerateStudioDynamicDict();
// "Tiny" to "Mega".
std::string GetStudioSizeString(int tier);
// What a locked studio or venue says.
std::string GetLockedReqText(int fameReq);

// Experience from a practice or a lesson, and from writing a song.
double CalcSkillGainFromPractice(int focus, MusicStudioType studio);
double GetSkillGainFromSong(int focus);

}  // namespace MusicianUtils
