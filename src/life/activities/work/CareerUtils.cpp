/*
 * Works out the requirements, odds, pay and openings of regular work. Most answers rest on a job's
 * field, found by GetSpec(), and its level, which together are the keys to the years in
 * workSpecHistory. GainJobExperience() adds to those years, and the requirement checks and the CV
 * read them. GenerateJobs() draws the openings, and GenJobDataList() turns them into rows that can
 * be applied for.
 */
#include "life/activities/work/CareerUtils.h"

#include "core/GameData.h"
#include "life/activities/school/EduUtils.h"
#include "staticdata/DatabaseHelper.h"
#include "util/Rounding.h"
#include "util/ZtUtils.h"

#include <fmt/format.h>

#include <map>

using namespace ZtUtils;

namespace CareerUtils {

namespace {

constexpr double PART_TIME_PAY = 0.8;
constexpr int DRAWS_FOR_A_NEW_TITLE = 4;
constexpr double BASE_INTERVIEW_CHANCE = 50, INTERVIEW_CHANCE_PER_CHARISMA = 0.4;
constexpr double BASE_PROMOTION_CHANCE = 20, PROMOTION_CHANCE_PER_CHARISMA = 0.2, PROMOTION_CHANCE_PER_YEAR = 5,
                 PROMOTION_CHANCE_PER_LEVEL = -5;

// Looks up without adding entries, so a field or level never worked in counts as 0 years.
int YearsWorked(const GameData& life, int spec, int level) {
    const auto field = life.workSpecHistory.find(spec);
    if (field == life.workSpecHistory.end()) return 0;
    const auto years = field->second.find(level);
    return years == field->second.end() ? 0 : years->second;
}

// Draws again, a few times, while the list has that title already.
template <class Draw> Job& AddOpening(std::vector<Job>& jobs, Draw draw) {
    Job job = draw();
    // The first draw counts as a try, so there are at most four. After that a repeated title is
    // accepted, so every call adds one job and the loops in GenerateJobs() come to an end.
    for (int tries = 1; tries < DRAWS_FOR_A_NEW_TITLE && std::ranges::count(jobs, job.title, &Job::title) > 0; tries++)
        job = draw();
    // The reference points into the list and holds only until the next job is added.
    return jobs.emplace_back(std::move(job));
}

// A graduate sees that it is only the years that are missing.
std::vector<JobRequirement> RequirementsOf(const GameData& life, const Job& job) {
    const int spec = GetSpec(job), level = job.jobLevel;
    // The text names the position one level below, and the tick comes from the same check that
    // decides the application. A level 2 job asks for 4 years at level 1.
    const auto experience = [&](const std::string& position) {
        return JobRequirement{fmt::format("{} [{} years]", position, YearsRequiredFor(level)),
                              HasEnoughPreviousJobExp(life, job)};
    };
    if (spec == Job::GENERAL_SPEC) {
        if (level == 0) return {{"High School", true}};
        return {experience(BoldText(GetSeniorityName(level - 1)) + " position in <b>any field</b>")};
    }
    const std::string field = GetSpecName(spec);
    const JobRequirement degree = {BoldText(field) + " Degree", EduUtils::HasDegree(life, spec)};
    if (level == 0) return {degree};
    return {degree, experience(BoldText(GetSeniorityName(level - 1) + " " + field) + " position")};
}

}  // namespace

// The first major marked as required is the job's field. A job that requires none is general work.
int GetSpec(const Job& job) {
    for (const auto& [major, isRequired] : job.spec_req)
        if (isRequired) return major;
    return Job::GENERAL_SPEC;
}

std::string GetSpecName(int spec) { return spec == Job::GENERAL_SPEC ? "General" : EduUtils::GetSpecName(spec); }

std::string GetSpecSpriteJobPath(int spec) {
    return spec == Job::GENERAL_SPEC ? "toolbox" : ToLower(GetSpecName(spec));
}

std::string GetSeniorityName(int jobLevel) { return ToTitleCase(Seniority::Seniorities.at(jobLevel)); }

int GetSpecTotalYears(const OrderedMap<int, int>& yearsByLevel) {
    int total = 0;
    for (const auto& [level, years] : yearsByLevel) total += years;
    return total;
}

// Each level uses up its own years before the next is tried. Nine years pay 3 for level 1 and 4
// for level 2, and the 2 left over don't reach the 5 for level 3.
int HighestLevelAfter(int yearsWorked) {
    int level = 0;
    while (level < Job::TOP_LEVEL && yearsWorked >= YearsRequiredFor(level + 1))
        yearsWorked -= YearsRequiredFor(++level);
    return level;
}

bool HasEnoughPreviousJobExp(const GameData& life, const Job& desiredJob) {
    const int spec = GetSpec(desiredJob), level = desiredJob.jobLevel;
    // Entry level needs no experience, and a single year at this level in the same field is enough
    // to return to it.
    if (level == 0 || YearsWorked(life, spec, level) > 0) return true;
    int yearsBelow = 0;
    // General work counts the level below in every field, other work only in its own. For a
    // general job at level 2, three years at level 1 in a major and one in general work make the 4
    // required.
    for (int field = Job::GENERAL_SPEC; field <= Job::LAST_MAJOR; field++)
        if (field == spec || spec == Job::GENERAL_SPEC) yearsBelow += YearsWorked(life, field, level - 1);
    return yearsBelow >= YearsRequiredFor(level);
}

bool VerifyRequirements(const GameData& life, const Job& desiredJob) {
    const int spec = GetSpec(desiredJob);
    return (spec == Job::GENERAL_SPEC || EduUtils::HasDegree(life, spec)) && HasEnoughPreviousJobExp(life, desiredJob);
}

bool HasTimeFor(const GameData& life, const Job& desiredJob) {
    return desiredJob.isPartTime || !EduUtils::IsInSchool(life);
}

// Runs from 50 without charisma to 90 at a charisma of 100.
double GetInterviewChance(const GameData& life) {
    return life.stats.at(Stat::charisma) * INTERVIEW_CHANCE_PER_CHARISMA + BASE_INTERVIEW_CHANCE;
}

// Zero means either no job or a job titled CEO, in any mix of capitals. YearEnd() relies on the
// first.
double GetYearlySalary(const GameData& life) {
    return life.currJob && ToLower(life.currJob->title) != "ceo" ? life.currJob->salary : 0;
}

double GetPromotionChance(const GameData& life) {
    // Too short a time in the role rules out a yes, whatever the charisma.
    if (life.timeInRole < YEARS_BEFORE_PROMOTION) return 0;
    // At level 1 with 50 charisma and 3 years the sum is 20 + 10 + 15 - 5 = 40. It isn't capped:
    // level 0 with 100 charisma reaches 100 after 12 years.
    return BASE_PROMOTION_CHANCE + life.stats.at(Stat::charisma) * PROMOTION_CHANCE_PER_CHARISMA +
           life.timeInRole * PROMOTION_CHANCE_PER_YEAR + life.currJob->jobLevel * PROMOTION_CHANCE_PER_LEVEL;
}

bool IsPaidMoreThanElsewhere(const GameData& life) {
    const Job& job = *life.currJob;
    // The level is checked against the list before it is used as an index. The pay is compared
    // with the job's own list of salaries by level.
    return GetSpec(job) == Job::GENERAL_SPEC && job.jobLevel < std::ssize(job.salaries) &&
           job.salary >= job.salaries[job.jobLevel];
}

// A field or level worked in for the first time gets its entry here, starting from 0.
void GainJobExperience(GameData& life) { life.workSpecHistory[GetSpec(*life.currJob)][life.currJob->jobLevel]++; }

std::vector<Job> GenerateJobs(const GameData& life) {
    DatabaseHelper& database = *DatabaseHelper::instance;
    std::vector<Job> jobs;
    if (EduUtils::IsInSchool(life)) {
        // Students get ten part-time openings first. Each is drawn as an ordinary first job and
        // then cut to 80% of its pay, so 20000 becomes 16000.
        while (jobs.size() < NUM_PART_TIME_JOBS) {
            Job& job = AddOpening(jobs, [&] { return database.GetFirstJob(life.age); });
            job.isPartTime = true;
            job.salary = Round(job.salary * PART_TIME_PAY, 2);
        }
    } else {
        while (jobs.size() < MAX_GENERAL_JOBS) AddOpening(jobs, [&] { return database.GetJobByEdu(EduLevel()); });
    }
    while (jobs.size() < NUM_JOB_LISTINGS) AddOpening(jobs, [&] { return database.GetSpecJob(life.workSpecHistory); });
    // However many openings an employer has, there is one CEO.
    std::map<std::string, std::shared_ptr<Company>> employers;
    // The present employer goes in first, so an opening there shares the company that the player
    // already works for.
    if (life.currJob && life.currJob->company) employers[life.currJob->company->name] = life.currJob->company;
    // The first company of a given name is kept, and later openings under that name are pointed to
    // it.
    for (Job& job : jobs) job.company = employers.try_emplace(job.company->name, job.company).first->second;
    ShuffleList(jobs);
    // Puts part-time work on top after the shuffle. The stable variant keeps the shuffled order
    // within both groups.
    std::ranges::stable_partition(jobs, &Job::isPartTime);
    return jobs;
}

std::vector<JobListData> GenJobDataList(const GameData& life) {
    std::vector<JobListData> rows;
    // The generated list is gone after the loop, so each row gets its own copy of the job to pass
    // on.
    for (const Job& job : GenerateJobs(life)) {
        // Covers degree and experience only. Whether a student has time for the job is tested on
        // applying.
        const bool meetsReq = VerifyRequirements(life, job);
        rows.push_back({.jobTitle = job.title,
                        .specType = job.isPartTime ? "Part-time" : GetSpecName(GetSpec(job)),
                        .companyName = job.company->name,
                        .ceoName = job.company->ceoName,
                        .companySizeString = job.company->corporateSizeName,
                        .iconName = GetSpecSpriteJobPath(GetSpec(job)),
                        .requirements = RequirementsOf(life, job),
                        .salary = job.salary,
                        .isPartTime = job.isPartTime,
                        .meetsReq = meetsReq,
                        .job = std::make_shared<Job>(job)});
    }
    return rows;
}

std::vector<CvListData> GenCvDataList(const GameData& life) {
    std::vector<CvListData> rows;
    // Years in a field can stand here without its degree, and such a row is marked as locked.
    // General work never is.
    for (const auto& [spec, yearsByLevel] : life.workSpecHistory)
        rows.push_back({.specName = GetSpecName(spec),
                        .iconName = GetSpecSpriteJobPath(spec),
                        .totalWorkHistoryYears = "(" + StringWithCount(GetSpecTotalYears(yearsByLevel), "Year") + ")",
                        .specLocked = spec != Job::GENERAL_SPEC && !EduUtils::HasDegree(life, spec),
                        .workSpecHistoryYearsDict = yearsByLevel});
    return rows;
}

}  // namespace CareerUtils
