// The rules of schooling: its ages and stages, what a major costs and who gets in, and the education of a stranger.
// A stage has an id: "1" and "2" are the schools, "3_0" to "3_3" the majors.
#pragma once
#include "util/Ranges.h"

#include <string>

struct EduLevel;
struct GameData;

namespace EduUtils {

inline constexpr int ageElementary = 6, ageHighschool = 14, ageUni = 18;
// Values of EduLevel::level.
inline constexpr int HIGH_SCHOOL_LEVEL = 2, UNIVERSITY_LEVEL = 3;
inline constexpr int NUM_MAJORS = 4, YEARS_OF_A_MAJOR = 4;
inline constexpr char ELEMENTARY_ID[] = "1", HIGH_SCHOOL_ID[] = "2";
inline constexpr double TUITION_COST = 7000, ARTS_TUITION_COST = 5000;
// What a year of studying harder brings and takes.
inline constexpr IntRange STUDY_INTELLIGENCE = {1, 9}, STUDY_HAPPINESS = {-14, -5};

// Stages
std::string GetEduID(int specID);
int GetSpecByEduID(const std::string& eduID);
bool IsMajor(const std::string& eduID);
std::string GetSpecName(int specID);
// "High School", "Science".
std::string GetStageName(const std::string& eduID);
std::string GetStageIcon(const std::string& eduID);
int GetYearsToComplete(const std::string& eduID);

// The player
int GetYearsCompleted(const GameData& life, const std::string& eduID);
bool HasCompleted(const GameData& life, const std::string& eduID);
bool HasDegree(const GameData& life, int specID);
// At school or at university.
bool IsInSchool(const GameData& life);
bool IsAtUniversity(const GameData& life);
// The stage's name, or "Not Studying".
std::string GetStudyString(const GameData& life);
// Puts somebody who hasn't lived their school years one by one where their age says. Studies at university stay.
void SetSchoolingForAge(GameData& life);

// University
// Whether they may apply for that major, or switch to it.
bool CanStudy(const GameData& life, int specID);
double GetAcceptanceChance(const GameData& life);
double GetTuitionCost(int chosenSpecID);
// What that major would cost them a year: every degree that they hold doubles it, and a switch keeps the old price.
double GetTuitionFor(const GameData& life, int specID);

// For the yearly bill.
double GetYearlyClassCosts(const GameData& life);

// What a life has finished: every degree, or high school.
EduLevel GetSchooling(const GameData& life);
// High school, or more likely a degree.
EduLevel GenerateRandEdu();

}  // namespace EduUtils
