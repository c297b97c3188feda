/*
 * Derives schooling from two fields of a life: eduHistory, the years done by stage id, and
 * enrolledEduID, the current stage, which is empty when there is none. Completion, degrees and
 * tuition are worked out from them on each call and not stored here. Only SetSchoolingForAge
 * writes to the life. Names and wording come from DatabaseHelper, which must be ready before those
 * are asked for.
 */
#include "life/activities/school/EduUtils.h"

#include "core/GameData.h"
#include "life/activities/school/ExtraClass.h"
#include "staticdata/DatabaseHelper.h"
#include "util/ZtUtils.h"

namespace EduUtils {

namespace {

constexpr char MAJOR_PREFIX[] = "3_";
constexpr double BASE_ACCEPTANCE_CHANCE = 30, ACCEPTANCE_PER_INTELLIGENCE = 0.7;

// No majors means high school, and one or more means university, with each major entered at that
// level. The names replace the "{}" in the level's wording.
EduLevel Schooling(const std::vector<int>& majors) {
    EduLevel edu;
    edu.level = majors.empty() ? HIGH_SCHOOL_LEVEL : UNIVERSITY_LEVEL;
    std::vector<std::string> names;
    for (const int major : majors) {
        edu.spec_levels[major] = UNIVERSITY_LEVEL;
        names.push_back(GetSpecName(major));
    }
    edu.achieved_spec = ZtUtils::ReplaceAll(DatabaseHelper::instance->GetEdu().at(edu.level).achieved_str, "{}",
                                            ZtUtils::PrettyListString(names));
    // The plural is put at the very end, so the wording has to end in the word that takes it.
    if (majors.size() > 1) edu.achieved_spec += "s";
    return edu;
}

}  // namespace

std::string GetEduID(int specID) { return MAJOR_PREFIX + std::to_string(specID); }

// Reads the last character, so "3_2" gives 2. It needs an id that isn't empty, and works only
// while majors have one digit.
int GetSpecByEduID(const std::string& eduID) { return eduID.back() - '0'; }

// An empty id is no major, which is why IsAtUniversity is false for somebody who doesn't study.
bool IsMajor(const std::string& eduID) { return eduID.starts_with(MAJOR_PREFIX); }

std::string GetSpecName(int specID) { return DatabaseHelper::instance->GetSpecializationMapping().at(specID); }

std::string GetStageName(const std::string& eduID) {
    // A school's id is itself the number of its level, so it is converted. An empty or wordy id
    // would throw here.
    return ZtUtils::ToTitleCase(IsMajor(eduID) ? GetSpecName(GetSpecByEduID(eduID))
                                               : DatabaseHelper::instance->GetEdu().at(std::stoi(eduID)).lvl_str);
}

std::string GetStageIcon(const std::string& eduID) {
    // The icon of a major goes by its name in small letters: "Science" gives "science".
    if (IsMajor(eduID)) return ZtUtils::ToLower(GetStageName(eduID));
    return eduID == ELEMENTARY_ID ? "backpack" : "books";
}

int GetYearsToComplete(const std::string& eduID) {
    if (IsMajor(eduID)) return YEARS_OF_A_MAJOR;
    // From the ages 6, 14 and 18 come 8 years of elementary and 4 of high school.
    return eduID == ELEMENTARY_ID ? ageHighschool - ageElementary : ageUni - ageHighschool;
}

int GetYearsCompleted(const GameData& life, const std::string& eduID) {
    const auto found = life.eduHistory.find(eduID);
    // A stage never begun counts as 0. The cap keeps extra years from passing the full length, and
    // HasCompleted, which tests for equality, depends on it.
    return found == life.eduHistory.end() ? 0 : std::min(found->second, GetYearsToComplete(eduID));
}

bool HasCompleted(const GameData& life, const std::string& eduID) {
    return GetYearsCompleted(life, eduID) == GetYearsToComplete(eduID);
}

bool HasDegree(const GameData& life, int specID) { return HasCompleted(life, GetEduID(specID)); }

bool IsInSchool(const GameData& life) { return !life.enrolledEduID.empty(); }

bool IsAtUniversity(const GameData& life) { return IsMajor(life.enrolledEduID); }

std::string GetStudyString(const GameData& life) {
    return IsInSchool(life) ? GetStageName(life.enrolledEduID) : "Not Studying";
}

void SetSchoolingForAge(GameData& life) {
    // The clamp fits all ages: at 4 both schools get 0, at 16 elementary gets its full 8 and high
    // school 2, and from 18 on both are full.
    life.eduHistory[ELEMENTARY_ID] = std::clamp(life.age - ageElementary, 0, GetYearsToComplete(ELEMENTARY_ID));
    life.eduHistory[HIGH_SCHOOL_ID] = std::clamp(life.age - ageHighschool, 0, GetYearsToComplete(HIGH_SCHOOL_ID));
    // Comes after the history is written, so a student keeps their place but still gets the school
    // years behind them.
    if (IsAtUniversity(life)) return;
    if (life.age < ageElementary || life.age >= ageUni || life.isJailed) life.enrolledEduID.clear();
    else life.enrolledEduID = life.age < ageHighschool ? ELEMENTARY_ID : HIGH_SCHOOL_ID;
}

bool CanStudy(const GameData& life, int specID) {
    // Being enrolled in another major is no obstacle, which is what allows a switch.
    return life.age >= ageUni && !life.isDead && !life.isJailed && !HasDegree(life, specID) &&
           life.enrolledEduID != GetEduID(specID);
}

double GetAcceptanceChance(const GameData& life) {
    // Without intelligence the chance is 30, at 50 it is 65 and at 100 it is certain.
    return life.stats.at(Stat::intelligence) * ACCEPTANCE_PER_INTELLIGENCE + BASE_ACCEPTANCE_CHANCE;
}

double GetTuitionCost(int chosenSpecID) {
    return GetSpecName(chosenSpecID) == "Arts" ? ARTS_TUITION_COST : TUITION_COST;
}

double GetTuitionFor(const GameData& life, int specID) {
    // Must come before the sum below, or a switch would be priced anew.
    if (IsAtUniversity(life)) return life.tuition;
    double tuition = GetTuitionCost(specID);
    // With one degree, a major at 7,000 costs 14,000, and with two 28,000. The cheaper Arts would
    // be 10,000 after one.
    for (int major = 0; major < NUM_MAJORS; major++)
        if (HasDegree(life, major)) tuition *= 2;
    return tuition;
}

double GetYearlyClassCosts(const GameData& life) {
    double costs = 0;
    for (const auto& [extraClass, data] : extraClassStaticDict)
        if (TakesClass(life, extraClass)) costs += data.cost;
    return costs;
}

EduLevel GetSchooling(const GameData& life) {
    std::vector<int> majors;
    for (int major = 0; major < NUM_MAJORS; major++)
        if (HasDegree(life, major)) majors.push_back(major);
    return Schooling(majors);
}

EduLevel GenerateRandEdu() {
    static const OrderedMap<int, int> LEVEL_WEIGHTS = {{HIGH_SCHOOL_LEVEL, 30}, {UNIVERSITY_LEVEL, 70}};
    // Three in ten strangers stop at high school. The empty braces stand for no majors.
    if (ZtUtils::HandleWeightedChance(LEVEL_WEIGHTS) == HIGH_SCHOOL_LEVEL) return Schooling({});
    // The braces make a list holding this one major, not a list of that length, so a stranger has
    // a single degree.
    return Schooling({ZtUtils::RandomRange(0, NUM_MAJORS)});
}

}  // namespace EduUtils
