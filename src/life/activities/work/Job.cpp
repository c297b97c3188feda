#include "life/activities/work/Job.h"

#include "util/Rounding.h"

const OrderedMap<int, int> Job::jobChanceDict = {{0, 50}, {1, 30}, {2, 15}, {3, 5}};

const OrderedMap<int, std::string> Seniority::Seniorities = {
    {0, "junior"}, {1, "senior"}, {2, "manager"}, {3, "vice president"}, {4, "executive vice president"}};

void Job::Promote() {
    const int next = jobLevel + 1;
    title = titles.at(next);
    salary = Round(salaries.at(next));
    jobLevel = next;
    yearsInPosition = 0;
}

WorkHistory NewWorkHistory() {
    WorkHistory history;
    for (int spec = Job::GENERAL_SPEC; spec <= Job::LAST_MAJOR; spec++)
        for (int level = 0; level <= Job::TOP_LEVEL; level++) history[spec][level] = 0;
    return history;
}
