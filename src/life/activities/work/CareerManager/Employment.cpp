// Looking for a job, the interview, the first day and the last.
#include "careers/ceo/companies/Companies.h"
#include "core/actions/Telling.h"
#include "core/texts/Figures.h"
#include "life/activities/work/CareerLists.h"
#include "life/activities/work/CareerManager.h"
#include "life/activities/work/CareerUtils.h"
#include "life/fame/socialmedia/Posts.h"
#include "progression/ProgressionUtils.h"
#include "progression/achievements/AchievementManager.h"
#include "ui/modal/ListModalData.h"

using namespace CareerUtils;
using namespace Telling;
using namespace ZtUtils;

namespace {

constexpr int HIRED_HAPPINESS = 15;
// A failed interview still helps the next one, since a point of charisma adds 0.4 to the chance in
// GetInterviewChance().
constexpr int FAILED_INTERVIEW_HAPPINESS = -5, FAILED_INTERVIEW_CHARISMA = 1;

// "an <b>Usher</b>"
std::string Position(const Job& job) { return GetAOrAn(job.title) + " " + BoldText(job.title); }

// ApplyForJob() asks this twice, before anything is shown and again once the offer is answered.
bool IsFreeToWork() { return !Life().isDead && !Life().isJailed && Life().age >= MIN_JOB_AGE; }

// Returns true when the application is turned down, with the reason already on screen. Lack of
// time is tested first, so a student who also lacks the degree is told about part-time work.
bool RefuseApplication(const Job& job) {
    if (!HasTimeFor(Life(), job))
        Modals().CreateGenericRedModal(
            "Application Denied!",
            job.company->name +
                " isn't hiring <b>students</b>. You should look for a <b>part-time job</b> while studying.",
            "gradhat");
    else if (!VerifyRequirements(Life(), job))
        Modals().CreateGenericRedModal("Application Denied!", "You do not meet the job requirements.", "cv");
    else return false;
    return true;
}

void FailInterview(const Job& job) {
    ChangeHappiness(FAILED_INTERVIEW_HAPPINESS);
    StatChange::ChangeStat(Stat::charisma, FAILED_INTERVIEW_CHARISMA);
    Modals().CreateGenericRedModal("Interview Failed!",
                                   "You've met the job requirements but blew it at the interview.\n\nYou've become a "
                                   "bit more <b>charismatic</b>\n" +
                                       StatLine(),
                                   "sad");
    Conclude(
        fmt::format("I applied for a position as {} at <b>{}</b> but blew the interview. I am the big sad but "
                    "I've become a bit more <b>charismatic</b>.",
                    Position(job), job.company->name));
}

// The news starts with a space and has no subject, so that "You" can go before it on screen and
// "I" in the log and the post.
void TellOfNewJob(const Job& job) {
    const std::string news = fmt::format(" started working at <b>{}</b> as {}!", job.company->name, Position(job));
    ChangeHappiness(HIRED_HAPPINESS);
    SocialMediaUtils::CreatePostableResultModal(
        "You" + news + "\n" + StatLine(), job.company->iconPath,
        {SocialMediaTopic::CAREER, "New Job", "I" + news, job.company->iconPath});
    Conclude("I" + news);
}

// Builds the same sentence for both speakers by passing in the pronouns. Unlike a first job, a
// change of jobs brings no happiness.
void TellOfJobChange(const Job& previous, const Job& job) {
    const auto news = [&](const char* who, const char* whose) {
        return fmt::format("{} <b>left</b> {} job as {} at {} and <b>started</b> working at {} as {}!", who, whose,
                           Position(previous), previous.company->name, job.company->name, Position(job));
    };
    SocialMediaUtils::CreatePostableResultModal(
        news("You", "your"), job.company->iconPath,
        {SocialMediaTopic::CAREER, "Job Change", news("I", "my"), job.company->iconPath});
    EventsManager::AddEvent(news("I", "my"));
}

// Needs a current job, because IsPaidMoreThanElsewhere() reads it unchecked. The figure is the
// share that general work elsewhere falls short: a GENERAL_WORK_PAY of 0.75 would read as 25%
// less.
std::string WhatIsLostWithTheJob() {
    if (!IsPaidMoreThanElsewhere(Life())) return {};
    return fmt::format(" The same position elsewhere pays some {:.0f}% less.", 100 * (1 - Job::GENERAL_WORK_PAY));
}

// For those who may, since only somebody without a job finds the way there.
std::string HowToFoundACompany() {
    // An empty string drops the hint from the question in LeaveJob().
    if (!ProgressionUtils::IsAvailable(Tier2Type::CEO) || !ProgressionUtils::CheckTier2Unlocked(Tier2Type::CEO))
        return {};
    return fmt::format("\n\n<i>Without a job you can start your own company.</i>\n{}{}",
                       StatChangeFormat("It takes", PriceTag(Companies::MIN_INVESTMENT)), MoneyAtHand());
}

}  // namespace

void CareerManager::ShowJobListings() {
    // The rows are drawn anew at each call. Each row carries its own Job, and that pointer is what
    // goes on to ApplyForJob().
    Modals().CreateNewListModal({
        .selectionMode = SelectionMode::SINGLE_SELECT_EXPANDABLE,
        .titleText = "Job Listings",
        .emptyText = "No Available Jobs",
        .extraInfoText = "Pick a job to go to its interview.",
        .dataList = ListOf<JobListObj>(GenJobDataList(Life())),
        .OnBaseListDataSelected = OnPick<JobListData>([this](auto row) { ApplyForJob(row->job); }),
    });
}

void CareerManager::ViewCV() {
    Modals().CreateNewListModal({.selectionMode = SelectionMode::DISABLED_EXPANDABLE,
                                 .titleText = "My CV",
                                 .emptyText = "No Items",
                                 .dataList = ListOf<CvListObj>(GenCvDataList(Life()))});
}

// Goes from the checks to the interview roll, then to the offer, and only an accepted offer
// reaches SetJob(). The job is taken by value, so the coroutine still holds it after waiting for
// the answer.
Task<> CareerManager::ApplyForJob(std::shared_ptr<Job> newJob) {
    if (!IsFreeToWork()) co_return;
    // The switch skips both the requirements and the roll, but not the test of age, jail and death
    // above.
    if (!disableInterviewCheck) {
        if (RefuseApplication(*newJob)) co_return;
        if (!HandleRoll(GetInterviewChance(Life()))) {
            FailInterview(*newJob);
            // A lost interview has changed stats and the log, so it is shown and saved. A refusal
            // above has changed nothing and just returns.
            co_return ShowAndSave();
        }
    }
    std::string question = fmt::format(
        "You nailed the interview! Do you want to take the offer as {} at <b>{}</b>?\n\n{}", Position(*newJob),
        newJob->company->name, StatChangeFormat("Salary", MoneyDisplayNoSign(newJob->salary, "/yr")));
    // Only somebody with a job sees the salary comparison and the warning that the old job ends.
    if (Life().currJob)
        question += fmt::format("\n{}\n\n(You will leave your current job)",
                                StatChangeFormat("Present Salary", MoneyDisplayNoSign(GetYearlySalary(Life()), "/yr")));
    const auto offer = Modals().CreateBasicModal("Job Offer", question, "new_job", {{"Accept"}, {"Decline"}});
    // The life may have moved on while the offer was open, so the freedom to work is tested again
    // after the answer.
    if (!co_await offer || !IsFreeToWork()) co_return;

    // Keep the old job before SetJob() replaces it. It decides which message follows and supplies
    // the title and company that were left.
    const auto previous = Life().currJob;
    SetJob(newJob);
    if (previous) TellOfJobChange(*previous, *newJob);
    else TellOfNewJob(*newJob);
    ShowAndSave();
}

Task<> CareerManager::LeaveJob() {
    // Holding the job itself, not just its company's name, lets the answer be matched to the job
    // that was asked about.
    const auto job = Life().currJob;
    if (!job) co_return;
    const std::string company = job->company->name;
    const auto question =
        Modals().CreateBasicModal("Leaving Job",
                                  fmt::format("Are you sure you want to leave your current job at {}?{}{}", company,
                                              WhatIsLostWithTheJob(), HowToFoundACompany()),
                                  "leave_job", {{"Yes", {}, ButtonThemeType::RED_BUTTON}, {"No"}});
    // If the job was changed or lost while the question was open, a yes no longer applies to it.
    if (!co_await question || Life().currJob != job) co_return;

    const std::string news = fmt::format("I left my job at {}.", company);
    SocialMediaUtils::CreatePostableResultModal(fmt::format("You left your job at {}.", company), "leave_job",
                                                {SocialMediaTopic::CAREER, "Moving On...", news, "leave_job"});
    EventsManager::AddEvent(news);
    SetJob(nullptr);
    ShowAndSave();
}

// Hiring, promotion, leaving and firing all pass through here. A promotion hands in the job
// already held, with its level raised, so the same bookkeeping runs for it.
void CareerManager::SetJob(std::shared_ptr<Job> job) {
    GameData& life = Life();
    if (!job) {
        // Cleared only when the job is taken away. A move straight from one job to another keeps
        // what was seen.
        life.seenEventsType.clear();
    } else if (job->jobLevel >= life.maxJobLevel) {
        // The highest level ever held never drops, even if a lower job follows. The achievement
        // counts from one, so level 0 reports 1.
        life.maxJobLevel = job->jobLevel;
        AchievementManager::UpdateAchievement(AchievementUtils::JOBS, job->jobLevel + 1, false);
    }
    // The job is moved from here, so its level has to be read above this line.
    life.currJob = std::move(job);
    // Starts the wait for a promotion over, after a promotion too.
    life.timeInRole = 0;
    // The tab reads the current life, so it is refreshed only after the job and the time in role
    // are set.
    UpdateTab();
    UpdateCareerIcon();
}
