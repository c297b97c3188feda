/*
 * Holds the fixed table of platforms and answers lookups in it. A platform's value in the
 * enumeration is its row index, so GetPlatformData and GetStreamingPlatforms both depend on the
 * order of the rows, and the CD must stay last. The table is built on the first call and kept for
 * the rest of the run, so references and spans into it stay valid.
 */
#include "careers/music/market/MusicPlatform.h"

#include "progression/Tier2StaticData.h"
#include "ui/images/MusicianImgHelper.h"
#include "util/ZtUtils/Tables.h"

namespace {

// In the order of the enumeration.
std::span<const MusicPlatformStaticData> Platforms() {
    using enum MusicPlatform;
    using Icon = MusicianIcon;
    using MusicianImgHelper::GetPath;
    static const std::string TUBE = TUBER_SERVICE_NAME;
    static const MusicPlatformStaticData PLATFORMS[] = {
        {SPOTIFY, "SpotiVibe", GetPath(Icon::SPOTIFY), "The most popular spot for music", 2, 0.003},
        {YOUTUBE_MUSIC, TUBE + " Music", GetPath(Icon::YOUTUBE_MUSIC), "The video platform, but for music", 1.4, 0.002},
        {SOUNDCLOUD, "SoundCrowd", GetPath(Icon::SOUNDCLOUD), "A platform celebrating spontaneity and creativity", 1.1,
         0.001},
        {APPLE_MUSIC, "Wapple Music", GetPath(Icon::APPLE_MUSIC), "For discerning middle class tastes", 1.8, 0.008},
        {ITUNES, "myTunes", GetPath(Icon::ITUNES), "The Classico", 1.5, 0.005},
        {AMAZON_MUSIC, "Amazone Music", GetPath(Icon::AMAZON_MUSIC), "All types of music from A to Z", 1.4, 0.004},
        {TIK_TOK, "Tik Tak", GetPath(Icon::TIK_TOK), "The trendiest, vibiest", 3, 0.002},
        {TIDAL, "Tidals", GetPath(Icon::TIDAL), "Wave goodbye to mediocre streaming", 1.2, 0.01},
        {CD, "CD", GetPath(Icon::CD), "The classic form of media", 1, MusicianUtils::CD_COST_PER_UNIT},
    };
    // Catches a missing or an extra row when compiling, but not two rows that have changed places.
    static_assert(std::size(PLATFORMS) == ZtUtils::ROWS_BY<MusicPlatform>);
    return PLATFORMS;
}

}  // namespace

namespace MusicianUtils {

const MusicPlatformStaticData& GetPlatformData(MusicPlatform platform) { return Platforms()[size_t(platform)]; }

std::span<const MusicPlatformStaticData> GetStreamingPlatforms() {
    // The CD's index equals the number of rows before it, 8, so this gives rows 0 to 7.
    return Platforms().first(size_t(MusicPlatform::CD));
}

double SumOfPlays(const PlatformPlaysMap& plays) {
    double sum = 0;
    for (const auto& [platform, count] : plays) sum += count;
    return sum;
}

}  // namespace MusicianUtils
