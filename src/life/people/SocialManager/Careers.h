// University and work of those whose progress the diary follows: the partner and the children.
// `who` begins each line about them: "My partner <b>Ann</b>".
#pragma once
#include "life/activities/school/EduUtils.h"
#include "life/people/Person.h"

namespace Careers {

bool IsEmployed(const Person& person);
std::string MajorName(int major);
// Returns the major that they chose.
int Enrol(Person& person);
void Graduate(Person& person, int major, const std::string& who);
// A promotion, a first job, or just one more year.
void WorkOneYear(Person& person, const std::string& who);

template <class Student> void BeginStudies(Student& student) {
    student.studySpec = Enrol(student);
    student.studyingHigherEdu = true;
}

// Who has graduated looks for work in the same year.
template <class Student> void StudyOrWork(Student& student, const std::string& who) {
    if (student.studyingHigherEdu) {
        if (student.yearsStudied < EduUtils::YEARS_OF_A_MAJOR) {
            student.yearsStudied++;
            return;
        }
        student.studyingHigherEdu = false;
        Graduate(student, student.studySpec, who);
    }
    WorkOneYear(student, who);
}

}  // namespace Careers
