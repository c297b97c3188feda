// A lesson raises one skill. Anybody can take one for money; a musician also spends focus, chooses the studio, and may
// bring their group.
#pragma once
#include "careers/music/skills/MusicSkills.h"
#include "util/Task.h"

namespace MusicianUtils {

// From a skill's card, in the career or outside it.
void AskMusicSkillLesson(MusicSkillType skill);
// The musician's, who chooses the skill as well.
Task<> TakeLessons();

}  // namespace MusicianUtils
