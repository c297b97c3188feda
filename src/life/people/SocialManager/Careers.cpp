/*
 * Takes a person through a degree and then a working life, and writes the milestones in the diary.
 * Enrol draws a major and returns its number, which the caller keeps and hands back to Graduate at
 * the end of the studies. WorkOneYear looks at the job before and after the yearly job step and
 * tells only of a first job or a rise.
 */
#include "life/people/SocialManager/Careers.h"

#include "life/people/SocialManager/Telling.h"
#include "staticdata/DatabaseHelper.h"

namespace Careers {

bool IsEmployed(const Person& person) { return person.job && person.job->company; }

std::string MajorName(int major) { return DatabaseHelper::instance->GetSpecializationMapping().at(major); }

int Enrol(Person& person) {
    const int major = ZtUtils::RandomRange(0, EduUtils::NUM_MAJORS);
    person.edu->level = EduUtils::UNIVERSITY_LEVEL;
    person.edu->achieved_spec = "Studying " + MajorName(major) + " Degree";
    return major;
}

void Graduate(Person& person, int major, const std::string& who) {
    person.higherEduStudySpec = major;
    person.CompleteHigherEdu();
    EventsManager::AddEvent(fmt::format("{} has completed a degree in {}.", who, MajorName(major)));
}

void WorkOneYear(Person& person, const std::string& who) {
    if (person.IsMinor()) return;
    // Both are read before HandleJobForAge, which may replace the job. A level going from 2 to 3
    // is told as a promotion; an equal or lower one passes in silence.
    const bool wasEmployed = IsEmployed(person);
    const int level = wasEmployed ? person.job->jobLevel : 0;
    person.HandleJobForAge();
    if (!IsEmployed(person)) return;

    const Job& job = *person.job;
    if (!wasEmployed)
        EventsManager::AddEvent(
            fmt::format("{} started working as {} at {}", who, ZtUtils::PrependAOrAn(job.title), job.company->name));
    else if (job.jobLevel > level) EventsManager::AddEvent(fmt::format("{} has been promoted to {}!", who, job.title));
}

}  // namespace Careers
