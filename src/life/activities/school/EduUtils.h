// The ages of schooling, and the education that a stranger may have had.
#pragma once

struct EduLevel;

namespace EduUtils {

inline constexpr int ageElementary = 6, ageHighschool = 14, ageUni = 18;
// Values of EduLevel::level.
inline constexpr int HIGH_SCHOOL_LEVEL = 2, UNIVERSITY_LEVEL = 3;
inline constexpr int NUM_MAJORS = 4;

// High school, or more likely a degree.
EduLevel GenerateRandEdu();

// With school: the player's own education.

}  // namespace EduUtils
