// A genre is made of four skills, and somebody is as good at it as they are at those.
#pragma once
#include "careers/music/MusicGenre.h"
#include "careers/music/skills/MusicSkills.h"

#include <span>
#include <string>

// What a musician can do with the crowd.
enum class MusicPerformanceActionType { RELAXED, ROWDY, SKIP };

struct MusicGenreData {
    // The names of its skills.
    std::string GetDesc() const;
    // An expansion genre is, until the player has bought them.
    bool IsLocked() const;

    MusicGenre genre;
    std::string displayName, iconName;
    std::vector<MusicSkillType> skills;
    // How well its audience takes to each.
    OrderedMap<MusicPerformanceActionType, int> performanceActionProbabilityDict;
    bool isExpansion = false;
};

namespace MusicianUtils {

std::span<const MusicGenreData> GetGenres();
const MusicGenreData& GetGenreData(MusicGenre genre);
// The database numbers the genres in another order.
MusicGenre GetGenreFromDatabaseId(int genreId);

// The mean level of its skills: rounded to that many decimals, or cut off.
double GetSkillLevelFromGenre(MusicGenre genre, const MusicSkillExpMap& skills, int roundAmt = 0);
int CalcMusicianGenreProficiency(MusicGenre genre, const MusicSkillExpMap& skills);
// All that share the highest level, and one of them by chance.
std::vector<MusicGenre> GetTopGenres(const MusicSkillExpMap& skills);
MusicGenre GetTopGenreFromSkills(const MusicSkillExpMap& skills);

}  // namespace MusicianUtils
