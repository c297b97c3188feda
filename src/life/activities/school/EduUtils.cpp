#include "life/activities/school/EduUtils.h"

#include "staticdata/DatabaseHelper.h"
#include "util/ZtUtils.h"

EduLevel EduUtils::GenerateRandEdu() {
    static const OrderedMap<int, int> LEVEL_WEIGHTS = {{HIGH_SCHOOL_LEVEL, 30}, {UNIVERSITY_LEVEL, 70}};
    DatabaseHelper& database = *DatabaseHelper::instance;

    EduLevel edu;
    edu.level = ZtUtils::HandleWeightedChance(LEVEL_WEIGHTS);
    std::string majorName;
    if (edu.level == UNIVERSITY_LEVEL) {
        const int major = ZtUtils::RandomRange(0, NUM_MAJORS);
        edu.spec_levels[major] = UNIVERSITY_LEVEL;
        majorName = database.GetSpecializationMapping().at(major);
    }
    edu.achieved_spec = ZtUtils::ReplaceAll(database.GetEdu().at(edu.level).achieved_str, "{}", majorName);
    return edu;
}
