/*
 * Adds experience to skills, for the player with all that follows and for others silently. The
 * player's gains go through Learn, which updates the title and announces a new level, and then
 * through ShareWithGroup, which refreshes the group's combined skills. The overloads that take a
 * Person only change the numbers. Everything is added by AddExp, which keeps experience from
 * piling up past the top level.
 */
#include "careers/music/skills/SkillGains.h"

#include "careers/music/MusicianData.h"
#include "careers/music/genres/Genres.h"
#include "careers/music/groups/MusicGroup.h"
#include "careers/music/skills/SkillLevels.h"
#include "core/actions/Telling.h"
#include "core/texts/Figures.h"
#include "progression/achievements/AchievementManager.h"
#include "ui/AudioManager.h"
#include "ui/Theme.h"

using namespace MusicianUtils;
using namespace Telling;
using namespace ZtUtils;

namespace {

// At the top level the value is pinned to one above its requirement. If that were 1000, then 990 +
// 50 would become 1001, and later gains would leave it there.
void AddExp(double& exp, double change) {
    exp = GetSkillLevel(exp + change) == MAX_SKILL_LEVEL ? GetSkillExpReqForLevel(MAX_SKILL_LEVEL) + 1 : exp + change;
}

void ShowSkillLevelUp(const MusicSkillData& skill, int oldLevel, int newLevel) {
    std::string news = "Your " + BoldText(skill.displayName) + " skill has leveled up!";
    // The word is told only when it changes: going from 5 to 6 turns Intermediate into Advanced,
    // going from 6 to 7 says nothing new.
    if (const std::string expertise = GetSkillLevelExpertiseString(newLevel);
        expertise != GetSkillLevelExpertiseString(oldLevel))
        news += "\n\nYou are now: " + BoldText(expertise);
    Modals().CreateLevelUpModal("Level Up", news, skill.iconName, fmt::format("Level {}", oldLevel),
                                newLevel < MAX_SKILL_LEVEL ? fmt::format("Level {}", newLevel) : "Max Level", {},
                                Colors().musicianColor);
    EventsManager::AddEvent(
        BoldText(StringGreen(fmt::format("My {} skill has reached level {}", skill.displayName, newLevel))) + "!");
    AudioManager::instance->LoadSFXByType(SFXType::musician_applause_mid);
}

void Learn(MusicSkillType skill, double change) {
    MusicSkillExpMap& skills = GetPlayerMusicSkillMap();
    // Has to be read before AddExp, or no rise could be noticed.
    const int oldLevel = GetCurrSkillLevel(skill);
    AddExp(skills[skill], change);
    // Done for each gain, even without a new level, since another skill may now be the best.
    // Players without a music career learn too, but have no title.
    if (MusicianData* musician = Life().musicianData.get())
        musician->musicianTitle = GetMusicianTypeStringFromSkills(skills, true);

    const int newLevel = GetCurrSkillLevel(skill);
    // The dialog, the achievement and the music below are only for a rise in level.
    if (newLevel <= oldLevel) return;
    ShowSkillLevelUp(GetSkillData(skill), oldLevel, newLevel);
    CheckSkillMasteryAchievement();
    AudioManager::instance->SelectBGM();
}

// After all that was learned at once, since the group's genre may follow.
void ShareWithGroup() {
    if (Life().musicianData && Life().musicianData->group) Life().musicianData->group->UpdateCombinedSkillMap();
}

}  // namespace

namespace MusicianUtils {

void GainSkillExp(MusicSkillType skill, double change) {
    Learn(skill, change);
    ShareWithGroup();
}

void GainSkillExpForGenre(MusicGenre genre, double skillExpGain) {
    // The group is refreshed once after the loop, not for each skill.
    for (const MusicSkillType skill : GetGenreData(genre).skills) Learn(skill, skillExpGain);
    ShareWithGroup();
}

// Neither announces a level nor refreshes the group's combined skills.
void GainSkillExp(MusicSkillType skill, double change, Person& person) {
    AddExp(GetPersonMusicSkillMap(person)[skill], change);
}

void GainSkillExpForGenre(MusicGenre genre, double skillExpGain, Person& person) {
    for (const MusicSkillType skill : GetGenreData(genre).skills) GainSkillExp(skill, skillExpGain, person);
}

std::string GetSkillGainString(MusicSkillType skill, double gain) {
    return ChangeLine(GetSkillData(skill).displayName, gain);
}

std::string GetGenreSkillGainString(MusicGenre genre, double gain) {
    std::vector<std::string> lines;
    // Mastered skills gain nothing more, so they get no line. If all are mastered the text is
    // empty.
    for (const MusicSkillType skill : GetGenreData(genre).skills)
        if (GetCurrSkillLevel(skill) < MAX_SKILL_LEVEL) lines.push_back(GetSkillGainString(skill, gain));
    return CombineStringListToString(lines, " ");
}

void CheckSkillMasteryAchievement() {
    // Counted afresh from the map each time, so calling it again does no harm to the number.
    const auto mastered = std::ranges::count_if(
        GetPlayerMusicSkillMap(), [](const auto& skill) { return GetSkillLevel(skill.second) == MAX_SKILL_LEVEL; });
    AchievementManager::UpdateAchievement(AchievementUtils::MUSICIAN_SKILL_MASTERY, double(mastered), false);
}

}  // namespace MusicianUtils
