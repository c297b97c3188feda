// A level of schooling as the table has it, and the education of a person.
#pragma once
#include "util/Fields.h"
#include "util/OrderedMap.h"

#include <string>
#include <vector>

struct EduLevel {
    int level = 0;
    std::string lvl_str;
    int age_start = 0;
    std::string achieved_str;  // "{}" stands for the major
    int duration = 0;
    std::string achieved_spec;
    OrderedMap<int, int> spec_levels = {{0, 0}, {1, 0}, {2, 0}, {3, 0}};  // the level reached in each major
    FIELDS(level, lvl_str, age_start, achieved_str, duration, achieved_spec, spec_levels)

    std::vector<int> GetCompletedHigherEduSpecs() const {
        std::vector<int> majors;
        for (const auto& [major, reached] : spec_levels)
            if (reached != 0) majors.push_back(major);
        return majors;
    }
};
