// Where music is heard: eight streaming platforms, and the CD.
#pragma once
#include "util/Fields.h"
#include "util/OrderedMap.h"

#include <span>
#include <string>

enum class MusicPlatform { SPOTIFY, YOUTUBE_MUSIC, SOUNDCLOUD, APPLE_MUSIC, ITUNES, AMAZON_MUSIC, TIK_TOK, TIDAL, CD };

// Plays since the release.
using PlatformPlaysMap = OrderedMap<MusicPlatform, double>;

struct MusicPlatformStaticData {
    MusicPlatform platform;
    std::string displayName, iconName, desc;
    double reachMulti = 0, royaltyRate = 0;  // The second is for one play, or for one CD.
};

// A platform as it is this year.
struct MusicPlatformDynamicData {
    MusicPlatform platform = MusicPlatform::SPOTIFY;
    double reach = 0, royaltyRate = 0;
    FIELDS(platform, reach, royaltyRate)
};

namespace MusicianUtils {

inline constexpr double CD_COST_PER_UNIT = 10;

// The CD has a row too, but is none of the streaming platforms.
const MusicPlatformStaticData& GetPlatformData(MusicPlatform platform);
std::span<const MusicPlatformStaticData> GetStreamingPlatforms();

double SumOfPlays(const PlatformPlaysMap& plays);

}  // namespace MusicianUtils
