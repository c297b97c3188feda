// Ready-made jobs with their pay and employer, and the levels of education.
#include "staticdata/DataService.h"
#include "staticdata/DatabaseHelper.h"
#include "util/Rounding.h"
#include "util/ZtUtils/Strings.h"

#include <array>

namespace {

// The salaries table counts in thousands, and a drawn salary is rounded to hundreds.
constexpr int SALARY_UNIT = 1000, SALARY_STEP = 100;

// One line of work with its five titles, lowest first. A "{}" in a title is replaced by base_name.
struct JobRow {
    std::string base_name, name_1, name_2, name_3, name_4;
    int salary_tier = 0, spec_req = 0;
    FIELDS(base_name, name_1, name_2, name_3, name_4, salary_tier, spec_req)
};

// Six bounds fence five pay ranges, one for each job level. Each inner bound is the top of one
// level and the bottom of the next.
struct SalaryRow {
    int min = 0, max_1 = 0, max_2 = 0, max_3 = 0, max_4 = 0, max_5 = 0;
    FIELDS(min, max_1, max_2, max_3, max_4, max_5)
};

struct ExperienceRow {
    int job_level = 0, exp_to_level = 0, exp_per_year = 0;
    FIELDS(job_level, exp_to_level, exp_per_year)
};

struct MajorRow {
    int spec_id = 0;
    std::string spec_string;
    FIELDS(spec_id, spec_string)
};

// Gives the level itself or the next one up, but never more than TOP_LEVEL: 2 becomes 2 or 3.
int ThatOrOneAbove(int level) {
    return level >= Job::TOP_LEVEL ? Job::TOP_LEVEL : ZtUtils::RandomRangeInclusive(level, level + 1);
}

int HighestLevelWorked(const WorkHistory& history, int spec) {
    int highest = 0;
    // A level entered with zero years doesn't count: three years at level 1 and none at level 2
    // give 1. Without any history in this field the result is 0.
    if (const auto found = history.find(spec); found != history.end())
        for (const auto& [level, years] : found->second)
            if (years > 0) highest = std::max(highest, level);
    return highest;
}

const JobRow& AnyRowFor(DataService& ds, const EduLevel& edu) {
    const std::vector<int> majors = edu.GetCompletedHigherEduSpecs();
    // With several majors the last one in the map's order decides; without any, the general jobs
    // are asked for.
    const int spec = majors.empty() ? Job::GENERAL_SPEC : majors.back();
    return ds.Any<JobRow>("SELECT * FROM jobs WHERE spec_req = ?", {std::to_string(spec)});
}

Job MakeJob(DatabaseHelper& database, const JobRow& row, int level) {
    Job job;
    job.jobLevel = level;
    job.salary_tier = row.salary_tier;
    // With the base name "cook", the pattern "head {}" becomes "head cook". These entries keep
    // their case; only job.title below is put in title case.
    for (const std::string& pattern : {row.base_name, row.name_1, row.name_2, row.name_3, row.name_4})
        job.titles.push_back(ZtUtils::ReplaceAll(pattern, "{}", row.base_name));
    // A level beyond the five titles throws here, before it can reach the unchecked
    // salaries[level] below.
    job.title = ZtUtils::ToTitleCase(job.titles.at(level));
    // Each rung is drawn on its own. Neighbouring ranges share a bound, so a higher rung never
    // pays less, as long as the bounds of the tier ascend.
    for (int rung = 0; rung <= Job::TOP_LEVEL; rung++)
        job.salaries.push_back(database.GenerateSalary(row.salary_tier, rung));
    // Only the current salary is scaled for general work; job.salaries keeps the unscaled figures.
    job.salary = Round(job.salaries[level] * (row.spec_req == Job::GENERAL_SPEC ? Job::GENERAL_WORK_PAY : 1), 2);
    job.company = std::make_shared<Company>(database.GenerateCompany());
    // Majors count from 0, so a row with spec_req -1 leaves every flag false.
    for (int major = 0; major <= Job::LAST_MAJOR; major++) job.spec_req[major] = major == row.spec_req;
    return job;
}

Job MakeJob(DatabaseHelper& database, const JobRow& row, const WorkHistory& history) {
    // Only experience in the job's own field counts. Someone who reached level 2 there is offered
    // 2 or 3, and a newcomer 0 or 1.
    return MakeJob(database, row, ThatOrOneAbove(HighestLevelWorked(history, row.spec_req)));
}

}  // namespace

Job DatabaseHelper::GetJob(const WorkHistory& history) {
    return MakeJob(*this, ds.Any<JobRow>("SELECT * FROM jobs"), history);
}

Job DatabaseHelper::GetSpecJob(const WorkHistory& history) {
    return MakeJob(*this, ds.Any<JobRow>("SELECT * FROM jobs WHERE spec_req != '-1'"), history);
}

Job DatabaseHelper::GetJobByEdu(const EduLevel& edu) {
    // The weighted draw sets a base level, which may then rise by one.
    return GetJob(edu, ThatOrOneAbove(ZtUtils::HandleWeightedChance(Job::jobChanceDict)));
}

Job DatabaseHelper::GetJob(const EduLevel& edu, int jobLevel) { return MakeJob(*this, AnyRowFor(ds, edu), jobLevel); }

Job DatabaseHelper::GetFirstJob(int age) {
    // A first job asks for no major and starts at level 0.
    return MakeJob(*this, ds.Any<JobRow>("SELECT * FROM jobs WHERE spec_req = '-1' AND min_age <= ?", {age}), 0);
}

int DatabaseHelper::GenerateSalary(int salaryTier, int jobLevel) {
    const auto& tier = ds.First<SalaryRow>("SELECT * FROM salaries WHERE tier_id = ?", {salaryTier});
    if (jobLevel < 0 || jobLevel > Job::TOP_LEVEL) return 0;
    const std::array bounds{tier.min, tier.max_1, tier.max_2, tier.max_3, tier.max_4, tier.max_5};
    // For level 0 and bounds of 20 and 30, the draw lies between 20000 and 30000.
    const int salary = ZtUtils::RandomRange(bounds[jobLevel] * SALARY_UNIT, bounds[jobLevel + 1] * SALARY_UNIT);
    // The division must be done in double to keep the fraction: 24370 becomes 243.7, then 244,
    // then 24400. Whole-number division would give 24300.
    return RoundToInt(double(salary) / SALARY_STEP) * SALARY_STEP;
}

Company DatabaseHelper::GenerateCompany() {
    Company company;
    company.name = GetRandomCompanyName();
    // Needs the company name set first, because the CEO's name is derived from it.
    company.ceoName = GetNameOfCeo(company.name);
    company.InitEmployee();
    company.GenerateIcon();
    return company;
}

JobExpMap DatabaseHelper::GetJobExpMap() {
    JobExpMap map;
    // Splits each row into two maps with the same key, the job level.
    for (const auto& row : ds.Query<ExperienceRow>("SELECT * FROM job_exp")) {
        map.expPerYear[row.job_level] = row.exp_per_year;
        map.expToLevel[row.job_level] = row.exp_to_level;
    }
    return map;
}

OrderedMap<int, std::string> DatabaseHelper::GetSpecializationMapping() {
    OrderedMap<int, std::string> names;
    for (const auto& row : ds.Query<MajorRow>("SELECT * FROM specialization")) names[row.spec_id] = row.spec_string;
    return names;
}

const std::vector<EduLevel>& DatabaseHelper::GetEdu() { return ds.Query<EduLevel>("SELECT * FROM edu ORDER BY level"); }
