// The other musicians of the world: its stars, alone and in famous groups, and small groups that a beginner may join.
// Only a musician ever meets them, so they are made when the career begins, and no other life pays for them.
#pragma once
#include "careers/music/MusicGenre.h"
#include "careers/music/skills/MusicSkills.h"
#include "util/Guid.h"
#include "util/Ranges.h"
#include "util/Task.h"

#include <memory>

struct FamousPerson;
struct Succession;

namespace MusicianUtils {

// Those that the life lacks, or with `forceGen` all anew. The stars of the life before are not among them.
void GenerateFamousMusiciansAndGroups(bool forceGen);
// The heir never meets the famous group that the parent belonged to, as with all others of that life.
void RememberParentsGroup(const Succession& succession);
// Music's step in making the world anew. A life without stars gets them only when it enters the career.
Task<> GenerateMusicWorld(bool forceGen);
// The groups that the player may ask to join, a few famous ones among them. Makes the stars too, if there are none.
void GenerateRandomGroupsAndMusicians();

// A star, or one of the small groups' members. Null for anybody else.
std::shared_ptr<FamousPerson> FindMusician(Guid id);

// The levels of the genre's skills and of all others.
MusicSkillExpMap GenNpcSkillExpMapForGenre(MusicGenre genre, IntRange relevantLevels, IntRange otherLevels);

}  // namespace MusicianUtils
