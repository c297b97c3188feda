// What is the same for every player.
#include "progression/ProgressionUtils.h"
#include "progression/SpecialCareers.h"
#include "progression/Tier2StaticData.h"
#include "progression/achievements/AchievementUtils.h"

namespace ProgressionUtils {

bool IsAvailable(Tier2Type career) { return SpecialCareers::Find(career) != nullptr; }

// A career outside the table gets a placeholder instead of an error, here and in the icon below.
std::string GetT2DisplayString(Tier2Type career) {
    const Tier2StaticData* data = GetStaticData(career);
    return data ? data->displayString : "???";
}

std::string GetT2Icon(Tier2Type career) {
    const Tier2StaticData* data = GetStaticData(career);
    return data ? data->icon : "career_icon";
}

// Coaches count as sports too. An empty optional equals no career, so somebody in none gives
// false.
bool IsT2Sports(std::optional<Tier2Type> career) {
    return career == Tier2Type::BASKETBALL || career == Tier2Type::SOCCER || IsTeamCoach(career);
}

bool IsTeamCoach(std::optional<Tier2Type> career) { return career == Tier2Type::TEAM_COACH; }

int GetTier2MinAge(Tier2Type career) {
    const Tier2StaticData* data = GetStaticData(career);
    // The fallback is read from a default entry, so the usual age is written down in one place
    // only.
    return data ? data->minAge : Tier2StaticData().minAge;
}

bool CanEnterTier2WithAge(Tier2Type career, int age) { return age >= GetTier2MinAge(career); }

Tier2Type GetCareerOfAchievement(const std::string& key) {
    // The key must exist, since at() throws otherwise. Only the first entry under it is looked at.
    const AchievementType type = AchievementUtils::GetStaticAchievementsMap().at(key).front().achievementType;
    for (const Tier2StaticData& career : GetValidTier2s())
        if (career.achievementType == type) return career.type;
    return Tier2Type::NONE;
}

// Tries the row's own words, which can depend on the life, then the fixed title. Without either
// the result is empty.
std::string GetPlayerT2JobTitle(Tier2Type career, const GameData& life) {
    if (const CareerRow* row = SpecialCareers::Find(career); row && row->jobTitle) return row->jobTitle(life);
    const Tier2StaticData* data = GetStaticData(career);
    return data ? data->personTitleString : "";
}

}  // namespace ProgressionUtils
