// The salary, the years in a role, asking for the next one, and being shown the door.
#include "core/actions/Asking.h"
#include "core/actions/MoneyChange.h"
#include "life/activities/work/CareerManager.h"
#include "life/activities/work/CareerUtils.h"
#include "life/fame/socialmedia/Posts.h"
#include "progression/ProgressionUtils.h"
#include "progression/achievements/AchievementManager.h"

using namespace CareerUtils;
using namespace Telling;
using namespace ZtUtils;

namespace {

constexpr int PROMOTED_HAPPINESS = 10;
constexpr int FIRED_CHANCE = 80;
// At this charisma a denial blames only the time in the role.
constexpr int FULL_CHARISMA = 100;

// The job object is raised in place first, because the message, the log and SetJob() all read its
// new title, salary or level.
void Promote() {
    const auto job = Life().currJob;
    job->Promote();
    ChangeHappiness(PROMOTED_HAPPINESS);
    Tell(
        "Promotion Success",
        fmt::format("Your charisma and experience in the role have netted you a promotion!\nYou are now {}: <b>{}</b>\n"
                    "Your salary has been increased to: {}\n{}",
                    GetAOrAn(job->title), job->title, MoneyDisplayFormat(job->salary), StatLine()),
        "promotion", {}, Turn::NORMAL, "Thanks, Boss!");
    Conclude(fmt::format("I've been promoted to <b>{}</b>!", job->title));
    // Handing back the same job resets the time in role, records the new level and redraws the
    // tab.
    CareerManager::instance->SetJob(job);
    AchievementManager::UpdateAchievement(AchievementUtils::PROMOTION, 1, true);
}

void DenyPromotion() {
    ChangeHappiness(DENIED_HAPPINESS);
    const char* lack = Life().stats.at(Stat::charisma) < FULL_CHARISMA ? "charisma or time in role" : "time in role";
    Tell("Denied!",
         fmt::format("Your promotion has been denied by your boss.\n\n<i>(Need more {})</i>\n{}", lack, StatLine()),
         "sad");
    Conclude("My promotion has been denied by my boss.");
}

}  // namespace

void CareerManager::YearEnd() {
    const double salary = CareerUtils::GetYearlySalary(Life());
    // No job also gives a salary of zero, so this return is what lets the line below read the
    // employer unchecked. A job titled CEO ends here too.
    if (salary == 0) return;
    EventsManager::AddEvent(
        fmt::format("I received my salary from {}: {}", Life().currJob->company->name, MoneyDisplayNoSign(salary)));
    MoneyChange::ChangeMoney(salary);
}

void CareerManager::Advance() {
    GameData& life = Life();
    // Another career counts its years in the same field, but gains no experience in regular work
    // here. The count begins the year after MIN_JOB_AGE, at 17.
    if (life.InT2Career()) {
        // Who is born to a career begins it on coming of age.
        if (life.age > CareerUtils::MIN_JOB_AGE) life.timeInRole++;
        return;
    }
    // Gives back the year's request for a promotion, with or without a job.
    life.yearPromoCount = 0;
    if (!life.currJob) return;
    life.timeInRole++;
    // Experience is kept by field and level and outlasts the job, while the time in role is reset
    // by SetJob().
    GainJobExperience(life);
}

bool CareerManager::CanBecomeCEO() {
    const auto& job = Life().currJob;
    return job && job->jobLevel == Job::TOP_LEVEL && ProgressionUtils::IsAvailable(Tier2Type::CEO) &&
           ProgressionUtils::CheckTier2Unlocked(Tier2Type::CEO);
}

// The refusals for part-time work and for a used-up request come first and return without saving.
// What remains is the way to a company, the top of the ladder, or a roll.
void CareerManager::DemandPromotion() {
    GameData& life = Life();
    if (!life.currJob) return;
    if (life.currJob->isPartTime)
        return void(Tell("Is This It?", "Higher positions are not available for your <b>part-time</b> job!",
                         "levels/briefcase_iron"));
    if (life.yearPromoCount >= MAX_PROMO_PER_YEAR)
        return void(
            Tell("Denied!",
                 fmt::format("You can only ask for a promotion {0} per year!\n\n<i>(You've asked {0} already)</i>",
                             StringWithCount(MAX_PROMO_PER_YEAR, "time")),
                 "error"));

    if (CanBecomeCEO()) {
        ProgressionUtils::ShowTier2EntryModal(Tier2Type::CEO);
    } else if (life.currJob->jobLevel == Job::TOP_LEVEL) {
        Tell("Maxed Out!", "You've already reached the highest position in your current career path!",
             "levels/briefcase_gold", {}, Turn::NORMAL, "Great!");
    } else {
        // Counted before the roll, so a yes uses up the year's request as much as a no, and the
        // tab that Promote() redraws already knows it. Asking at the top level doesn't count.
        life.yearPromoCount++;
        // The condition takes in both sides of the "or", so alwaysPromote skips the roll.
        alwaysPromote || HandleRoll(GetPromotionChance(life)) ? Promote() : DenyPromotion();
    }
    ShowAndSave();
}

void CareerManager::RollForFired() {
    const auto job = Life().currJob;
    // Without a job, or after death, no roll is made at all.
    if (!job || Life().isDead || !HandleWholeRoll(FIRED_CHANCE)) return;
    const std::string& company = job->company->name;
    SocialMediaUtils::CreatePostableResultModal(
        fmt::format("Due to your insubordination you have been fired from {}!", company), "kick",
        {SocialMediaTopic::CAREER, "Work. Life.",
         fmt::format("Due to my insubordination I was fired from {}!", company), "kick"});
    EventsManager::AddEvent(
        fmt::format("Due to my insubordination I have been fired from my job as {} at {}.", job->title, company));
    // Comes after the messages and also clears the seen events and redraws the tab. Nothing in
    // this method saves.
    SetJob(nullptr);
    AchievementManager::UpdateAchievement(AchievementUtils::FIRED, 1, true);
}
