// The schooling and the career that people go through by themselves.
#include "life/activities/school/EduUtils.h"
#include "life/people/Person.h"
#include "staticdata/DatabaseHelper.h"
#include "util/ZtUtils/Rolls.h"

namespace {

// Moves a person's schooling and career on by one step, and also makes up both for somebody new.
// Education is handled before the job, because whoever studies has none and a new job is drawn to
// fit the education. The two description getters turn the result into text for the cards.
constexpr int YEARS_TILL_FIRST_PROMOTION = 6, PROMOTION_CHANCE = 70;
constexpr double BASE_JOB_CHANCE = 50, JOB_CHANCE_PER_CHARISMA = 0.3;

std::string DegreeName(int major) { return DatabaseHelper::instance->GetSpecializationMapping().at(major) + " Degree"; }

}  // namespace

void Person::GenerateJobAndEdu() {
    HandleEduForAge();
    HandleJobForAge();
}

void Person::HandleEduForAge() {
    if (!edu) edu = std::make_shared<EduLevel>();
    // A school has no level before it is finished.
    const bool isStranger = edu->achieved_spec.empty(), isPupil = edu->level < EduUtils::HIGH_SCHOOL_LEVEL;

    if (age < EduUtils::ageElementary) {
        edu->achieved_spec = "Uneducated";
    } else if (age < EduUtils::ageUni) {
        edu->achieved_spec = age < HIGH_SCHOOL_AGE ? "Elementary School" : "High School";
    } else if (!edu->GetCompletedHigherEduSpecs().empty()) {
        // A finished degree is kept, and no second one is begun.
        isStudyingHigherEdu = false;
    } else if (isStudyingHigherEdu) {
        // Ends at the graduating age or after the full number of years, whichever comes first.
        if (age >= GRADUATE_AGE || higherEduYearsStudied >= EduUtils::YEARS_OF_A_MAJOR) CompleteHigherEdu();
        else higherEduYearsStudied++;
    } else if (isStranger || (isPupil && age < GRADUATE_AGE)) {
        // Reached by somebody without any schooling on record, such as a new adult, or by a pupil
        // who has come of university age.
        higherEduStudySpec = ZtUtils::RandomRange(0, EduUtils::NUM_MAJORS);
        edu->level = EduUtils::UNIVERSITY_LEVEL;
        edu->achieved_spec = "Studying " + DegreeName(higherEduStudySpec);
        isStudyingHigherEdu = true;
        // A new person who is past the graduating age has studied already, so the degree comes at
        // once.
        if (age >= GRADUATE_AGE) CompleteHigherEdu();
    }
}

void Person::CompleteHigherEdu() {
    isStudyingHigherEdu = false;
    edu->spec_levels[higherEduStudySpec] = 1;
    edu->achieved_spec = DegreeName(higherEduStudySpec);
}

void Person::HandleJobForAge() {
    if (isStudyingHigherEdu || IsMinor()) {
        // Taking up studies ends a job, too.
        job = nullptr;
    } else if (job && job->company) {
        // At level 0 this is true at 6 years, at level 2 at 8. It tests for equality, so after a
        // failed roll the count moves past it and the chance is gone for that position.
        const bool isDue = job->yearsInPosition == YEARS_TILL_FIRST_PROMOTION + job->jobLevel;
        if (isDue && ZtUtils::HandleWholeRoll(PROMOTION_CHANCE) && job->jobLevel < Job::TOP_LEVEL) job->Promote();
        else job->yearsInPosition++;
    } else if (ZtUtils::HandleRoll(CalculateJobChance())) {
        job = std::make_shared<Job>(DatabaseHelper::instance->GetJob(edu ? *edu : EduLevel(), 0));
    }
}

double Person::CalculateJobChance() const {
    // In percent: charisma 0 gives 50, charisma 50 gives 65 and charisma 99 gives 79.7.
    return BASE_JOB_CHANCE + GetStat(Stat::charisma) * JOB_CHANCE_PER_CHARISMA;
}

void Person::GoOnWith(const Studies& studies) {
    isStudyingHigherEdu = studies.areGoingOn;
    higherEduStudySpec = studies.major;
    higherEduYearsStudied = studies.years;
}

bool Person::IsStudent() const { return age < EduUtils::ageUni || GetStudies().areGoingOn; }

std::string Person::GetDescDetails1() const {
    if (!t2JobTitle.empty()) return t2JobTitle;
    if (job && job->company) return job->title;
    // Has to come before IsStudent, which is true for everybody below university age, small
    // children included.
    if (age < EduUtils::ageElementary) return "Youth";
    return IsStudent() ? "Student" : "Unemployed";
}

std::string Person::GetDescDetails2() const {
    return edu && !edu->achieved_spec.empty() ? edu->achieved_spec : "Uneducated";
}
