#include "careers/music/practice/MusicStudio.h"

#include "careers/music/MusicianData.h"
#include "careers/music/labels/RecordLabel.h"
#include "core/GameData.h"
#include "life/fame/FameUtils.h"
#include "util/ZtUtils.h"
#include "util/ZtUtils/Tables.h"

#include <fmt/format.h>

using namespace ZtUtils;

namespace {

constexpr double COST_SPREAD_PCT = 20, MULTIPLIER_SPREAD_PCT = 10;
constexpr double PRACTICE_FOCUS_MULTI = 0.5, PRACTICE_STUDIO_BASE_GAIN = 20, PRACTICE_SPREAD_PCT = 25;
constexpr double SONG_SKILL_EXP_MULTI = 0.2, SONG_SKILL_SPREAD_PCT = 20;
constexpr double STUDIO_TIER_WITHOUT_LABEL = 1;

}  // namespace

bool MusicStudioData::IsUnlocked() const {
    return FameUtils::GetCurrentFameLevel() >= fameReq ||
           MusicianUtils::GetRecordLabelMultiplier(RecordLabelMultiType::STUDIO_TIER, STUDIO_TIER_WITHOUT_LABEL) >=
               GetStudioTier();
}

namespace MusicianUtils {

std::span<const MusicStudioData> GetStudios() {
    static const MusicStudioData STUDIOS[] = {
        {MusicStudioType::TINY, "Frootie Loop Studio", 100, 0.5, 0},
        {MusicStudioType::SMALL, "Dimly Lit Studio", 3'000, 2, 5},
        {MusicStudioType::MEDIUM, "Bigger Studio", 100'000, 4, 10},
        {MusicStudioType::LARGE, "V.I.P Studio", 1'000'000, 7.5, 15},
        {MusicStudioType::MEGA, "World-Famous Studio", 10'000'000, 10, 20},
    };
    static_assert(std::size(STUDIOS) == ROWS_BY<MusicStudioType>);
    return STUDIOS;
}

const MusicStudioData& GetStudioData(MusicStudioType studio) { return GetStudios()[size_t(studio)]; }

MusicStudioDynamicData GetStudioThisYear(MusicStudioType studio) {
    const MusicStudioDynamicData usual = {GetStudioData(studio).cost, GetStudioData(studio).multiplier};
    return IsMusician(Life()) ? GetValue(Life().musicianData->studioDynamicDict, studio, usual) : usual;
}

void GenerateStudioDynamicDict() {
    for (const MusicStudioData& studio : GetStudios())
        SafeGetMusicianData().studioDynamicDict[studio.studioType] = {
            .cost = RandomPercentSymmetricalRounded(studio.cost, COST_SPREAD_PCT),
            .multiplier = RandomPercentSymmetricalRounded(studio.multiplier, MULTIPLIER_SPREAD_PCT, 2)};
}

std::string GetStudioSizeString(int tier) {
    static constexpr const char* SIZES[] = {"Tiny", "Small", "Medium", "Large", "Mega"};
    return SIZES[std::clamp(tier, 0, int(MusicStudioType::MEGA))];
}

std::string GetLockedReqText(int fameReq) {
    return fmt::format("Unlocks with better <b>Record Label</b> or\nFame <b>Level {}</b>", fameReq);
}

double CalcSkillGainFromPractice(int focus, MusicStudioType studio) {
    const double gain = focus * PRACTICE_FOCUS_MULTI + GetStudioThisYear(studio).multiplier * PRACTICE_STUDIO_BASE_GAIN;
    return RandomPercentSymmetricalRounded(gain, PRACTICE_SPREAD_PCT, 2);
}

double GetSkillGainFromSong(int focus) {
    return RandomPercentSymmetrical(focus * SONG_SKILL_EXP_MULTI, SONG_SKILL_SPREAD_PCT);
}

}  // namespace MusicianUtils
