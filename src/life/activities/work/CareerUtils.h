// The rules of regular work: who may have a job, the odds of an interview and a promotion, and what is on offer.
#pragma once
#include "life/activities/work/Job.h"

struct GameData;

// What a job asks for.
struct JobRequirement {
    std::string text;
    bool isMet = false;
};

// One opening, as the list of them shows it.
struct JobListData {
    std::string jobTitle, specType, companyName, ceoName, companySizeString, iconName;
    std::vector<JobRequirement> requirements;
    double salary = 0;
    bool isPartTime = false, meetsReq = false;
    std::shared_ptr<Job> job;
};

// The years that the player has worked in one field.
struct CvListData {
    std::string specName, iconName, totalWorkHistoryYears;
    bool specLocked = false;
    OrderedMap<int, int> workSpecHistoryYearsDict;
};

namespace CareerUtils {

inline constexpr int MIN_JOB_AGE = 16;
inline constexpr int NUM_JOB_LISTINGS = 15, NUM_PART_TIME_JOBS = 10, MAX_GENERAL_JOBS = 8;
inline constexpr int MAX_PROMO_PER_YEAR = 1, YEARS_BEFORE_PROMOTION = 2, DENIED_HAPPINESS = -10;

// Fields of work: a major, or Job::GENERAL_SPEC.
int GetSpec(const Job& job);
std::string GetSpecName(int spec);
std::string GetSpecSpriteJobPath(int spec);
// "Vice President"
std::string GetSeniorityName(int jobLevel);
int GetSpecTotalYears(const OrderedMap<int, int>& yearsByLevel);

// Applying
// What a job of that level asks for at the level below.
constexpr int YearsRequiredFor(int jobLevel) { return jobLevel + 2; }
// The highest level that somebody can have reached in so many years of work.
int HighestLevelAfter(int yearsWorked);
bool HasEnoughPreviousJobExp(const GameData& life, const Job& desiredJob);
// The degree and the experience.
bool VerifyRequirements(const GameData& life, const Job& desiredJob);
// Students only get part-time work.
bool HasTimeFor(const GameData& life, const Job& desiredJob);
double GetInterviewChance(const GameData& life);

// What the day job pays a year. Who runs a company is paid by it instead.
double GetYearlySalary(const GameData& life);

// For somebody who has a job
double GetPromotionChance(const GameData& life);
// Whether promotions in work that asks for no degree have brought a pay that no other employer begins with.
bool IsPaidMoreThanElsewhere(const GameData& life);
void GainJobExperience(GameData& life);

// Lists. The openings are new each time.
std::vector<Job> GenerateJobs(const GameData& life);
std::vector<JobListData> GenJobDataList(const GameData& life);
std::vector<CvListData> GenCvDataList(const GameData& life);

}  // namespace CareerUtils
