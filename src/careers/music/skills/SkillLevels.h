// What experience in a skill of music is worth: its level from 1 to 20, and what somebody with it is called.
#pragma once
#include "careers/music/skills/MusicSkills.h"

#include <memory>
#include <string>

struct GameData;
struct Person;
struct Song;

struct MusicSkillData {
    MusicSkillType skillType;
    std::string displayName, iconName;
    std::string noun;  // "Guitarist"
};

namespace MusicianUtils {

inline constexpr int MAX_SKILL_LEVEL = 20;

const MusicSkillData& GetSkillData(MusicSkillType skill);

// Levels

int GetSkillLevel(double exp);
// Where that level ends.
double GetSkillExpReqForLevel(int level);
// Through the current level, in percent, and as "12/35" or "Max".
double GetSkillProgress(double exp);
std::string GetSkillProgressText(double exp);
// The player's.
int GetCurrSkillLevel(MusicSkillType skill);
int GetTotalSkillLevel(const MusicSkillExpMap& skills);
// "Novice" to "Expert".
std::string GetSkillLevelExpertiseString(int level);
// "Advanced Guitarist", after the best skill.
std::string GetMusicianTypeStringFromSkills(const MusicSkillExpMap& skills, bool includeExpertise);
// The mean experience of those skills.
double GetAvgSkillFromList(const MusicSkillExpMap& skills, const std::vector<MusicSkillType>& list);
// The level of the mean experience, in percent of the highest.
double GetAvgSkillPctFromMap(const MusicSkillExpMap& skills);
// The level that it takes to do a song justice.
double CalcSongGenreProficiencyLevel(const Song& song);

// Whose skills

MusicSkillExpMap& GetPlayerMusicSkillMap();
MusicSkillExpMap& GetPlayerMusicSkillMap(GameData& life);
MusicSkillExpMap& GetPersonMusicSkillMap(Person& person);
const MusicSkillExpMap& GetPersonMusicSkillMap(const Person& person);
// The best of them, skill by skill. The dead and the missing don't count.
MusicSkillExpMap GetCombinedSkillMap(MusicSkillExpMap a, const MusicSkillExpMap& b);
MusicSkillExpMap GetCombinedSkillMap(const std::vector<std::shared_ptr<Person>>& persons, bool includePlayer);

}  // namespace MusicianUtils
