// Getting better at music. A new level of the player's is told in a dialog and in the diary, so tell of the deed first.
#pragma once
#include "careers/music/MusicGenre.h"
#include "careers/music/skills/MusicSkills.h"

#include <string>

struct Person;

namespace MusicianUtils {

// The player's. Each skill of a genre gains the whole amount.
void GainSkillExp(MusicSkillType skill, double change);
void GainSkillExpForGenre(MusicGenre genre, double skillExpGain);
// Somebody else's, of which nothing is told.
void GainSkillExp(MusicSkillType skill, double change, Person& person);
void GainSkillExpForGenre(MusicGenre genre, double skillExpGain, Person& person);

// "Guitar: +12", and the same for each skill of a genre that the player hasn't mastered.
std::string GetSkillGainString(MusicSkillType skill, double gain);
std::string GetGenreSkillGainString(MusicGenre genre, double gain);

void CheckSkillMasteryAchievement();

}  // namespace MusicianUtils
