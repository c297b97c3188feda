// A regular job: one rung of a ladder of five with one employer.
#pragma once
#include "careers/ceo/Company.h"
#include "util/Fields.h"
#include "util/OrderedMap.h"

#include <memory>
#include <string>
#include <vector>

struct Job {
    static constexpr int TOP_LEVEL = 4;
    // The specialisation of work that asks for no major.
    static constexpr int GENERAL_SPEC = -1;
    static constexpr int LAST_MAJOR = 3;
    // What it pays of its ladder's salary, until the first promotion.
    static constexpr double GENERAL_WORK_PAY = 0.6;
    // The weights of the level that somebody starts at, or one above.
    static const OrderedMap<int, int> jobChanceDict;

    // One level up, at its full salary. Throws at the top of the ladder.
    void Promote();

    std::string title;
    std::vector<std::string> titles;  // by level
    std::vector<double> salaries;     // by level
    double salary = 0;
    int salary_tier = 0;
    OrderedMap<int, int> spec_req;  // 1 for the major that it asks for
    int jobLevel = 0;
    std::vector<int> jobEvents;
    std::shared_ptr<Company> company;  // none: its holder counts as unemployed
    int yearsInPosition = 0;
    bool isPartTime = false;
    FIELDS(title, titles, salaries, salary, salary_tier, spec_req, jobLevel, jobEvents, company, yearsInPosition,
           isPartTime)
};

struct Seniority {
    // The name of each job level.
    static const OrderedMap<int, std::string> Seniorities;
};

// Years worked, by specialisation and then by job level.
using WorkHistory = OrderedMap<int, OrderedMap<int, int>>;
// That of a new life: no years anywhere.
WorkHistory NewWorkHistory();

// By job level.
struct JobExpMap {
    OrderedMap<int, int> expPerYear, expToLevel;
};
