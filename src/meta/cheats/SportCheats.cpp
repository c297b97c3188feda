/*
 * Moves sport progress forward at once by writing straight into skills, coach levels and
 * qualification trackers, where matches would otherwise be needed. Those three are reached through
 * Life(), so the changes belong to the life being played. The skill and coach cheats end with
 * ShowAndSave; the others don't call it themselves.
 */
#include "meta/cheats/SportCheats.h"

#include "careers/sports/PlayerSportsData.h"
#include "careers/sports/season/Schedule.h"
#include "careers/sports/tables/BigMatchTable.h"
#include "careers/sports/teams/SportTeam.h"
#include "careers/sports/tournaments/BigMatches.h"
#include "careers/sports/tournaments/Qualification.h"
#include "core/WorldData.h"
#include "core/actions/Telling.h"
#include "life/character/OtherSkills.h"
#include "progression/achievements/AchievementManager.h"
#include "progression/achievements/AchievementUtils.h"

using namespace SportsUtils;
using Telling::ShowAndSave;

namespace CheatUtils {
namespace {

constexpr int MATCHES_TO_PLAN = 10, MORE_THAN_ANYBODY = 500;

}  // namespace

void CompleteAllAmateurSportAchievements() {
    namespace Amateur = AchievementUtils::SportAchievement::Amateur;
    AchievementManager::DebugCompleteAllAchievementsInList(Amateur::Basketball::GetAll());
    AchievementManager::DebugCompleteAllAchievementsInList(Amateur::Soccer::GetAll());
}

void SetSportSkillLevels(int level) {
    PlayerOtherSkills& skills = Life().SafeGetOtherSkills();
    // Goes over the skills that the effective map holds; one that it lacks is not set.
    for (const auto& [skill, before] : skills.GetEffectiveSportSkillsMap()) skills.SetSportSkillLevel(skill, level);
    ShowAndSave();
}

void GainCoachExp(int experience) {
    for (const SportType sport : {SportType::SOCCER, SportType::BASKETBALL})
        Life().GetSportData().GetCoachData(sport).coachLevel.GainExp(experience);
    ShowAndSave();
}

void GenerateSportMatches() {
    for (const auto& team : GetPlayerTeams()) GenerateTeamMatchesForTeam(team, MATCHES_TO_PLAN);
}

void QualifyForEveryBigMatch() {
    WorldData& world = Life().GetWorldData();
    for (const BigMatchType type : ZtUtils::GetKeys(world.bigMatchQualificationTrackers)) {
        // National types count stats and league types count wins per team, so each has its own
        // tracker. Without a pro team a league type is passed over.
        if (!IsBigMatchTypeLeagueType(type)) {
            auto& tracker = world.GetNationalBigMatchQualificationTracker(type);
            // Each stat that has a target is set to 500, whatever that target is.
            for (const auto& [stat, target] : tracker.requirementValues) tracker.statValues[stat] = MORE_THAN_ANYBODY;
        } else if (const auto team = GetPlayerProTeam()) {
            world.GetLeagueBigMatchQualificationTracker(type).winTracker[team->id] = MORE_THAN_ANYBODY;
        }
    }
}

void QualifyForNationalBasketball() {
    auto& tracker = Life().GetWorldData().GetNationalBigMatchQualificationTracker(BigMatchType::OLYMPICS_BASKETBALL);
    for (const auto& [stat, target] : tracker.requirementValues) tracker.statValues[stat] = 99;
    // After the loop, which would otherwise set these two back to 99 if they are among the
    // requirements.
    tracker.statValues[SportStatType::SHOTS] = 40;
    tracker.statValues[SportStatType::THREE_POINTERS] = 20;
}

}  // namespace CheatUtils
