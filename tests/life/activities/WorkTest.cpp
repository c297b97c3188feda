/*
 * Follows working life from the listings through interviews, promotions and stories to losing the
 * job, and checks what each step does to money, stats and work history. Tests reach a situation by
 * setting fields of Life() or by SetJob, then act through CareerManager or the player's buttons
 * and read the dialogs. Where chance decides, they repeat the attempt with the stats reset and
 * check either bounds or that an outcome came up at all.
 */
#include "core/EventsManager.h"
#include "life/LifeFixture.h"
#include "life/activities/school/EduUtils.h"
#include "life/activities/work/CareerManager.h"
#include "life/activities/work/CareerUtils.h"
#include "life/assets/renting/Renting.h"
#include "progression/achievements/AchievementManager.h"
#include "save/DataSaver.h"
#include "staticdata/DatabaseHelper.h"
#include "util/ZtUtils.h"

namespace {

using namespace CareerUtils;
using testing::Contains;
using testing::ElementsAre;
using testing::HasSubstr;

// Begins at 25 with happiness and charisma at 50, so that gains and losses both show in full.
struct Work : LifeFixture {
    static constexpr int GENERAL = Job::GENERAL_SPEC;

    Work() {
        SetAge(25);
        Life().stats[Stat::happiness] = Life().stats[Stat::charisma] = 50;
    }

    static CareerManager& Career() { return *CareerManager::instance; }
    static std::shared_ptr<Job> JobAt(int level, int spec = GENERAL) {
        EduLevel edu;
        // A job in a field is looked up by way of its degree. Without one the lookup stays with
        // general work.
        if (spec != GENERAL) edu.spec_levels[spec] = 1;
        return std::make_shared<Job>(DatabaseHelper::instance->GetJob(edu, level));
    }
    static int Happiness() { return Life().stats.at(Stat::happiness); }
};

TEST_F(Work, AsksForTheDegreeAndTheYearsBelow) {
    struct Case {
        const char* name;
        int spec, level;
        bool hasDegree;
        // Years worked, by field and then by level.
        WorkHistory history;
        bool qualifies;
    };
    // Level 2 asks for four years on the level below: three at level 1 fail, four pass. A field
    // with a degree counts its own years alone, while general work adds up those of other fields,
    // here 2 + 2. A single year at the level itself is enough too, but it has to be in the same
    // field.
    const Case cases[] = {
        {"a beginner", GENERAL, 0, false, {}, true},
        {"no degree", 1, 0, false, {}, false},
        {"a graduate", 1, 0, true, {}, true},
        {"a year short", 1, 2, true, {{1, {{1, 3}}}}, false},
        {"long enough", 1, 2, true, {{1, {{1, 4}}}}, true},
        {"has been there", 1, 2, true, {{1, {{2, 1}}}}, true},
        {"in another field", 1, 2, true, {{GENERAL, {{1, 9}, {2, 9}}}}, false},
        {"all fields add up", GENERAL, 2, false, {{GENERAL, {{1, 2}}}, {0, {{1, 2}}}}, true},
        {"has been there in another field", GENERAL, 2, false, {{0, {{2, 1}}}}, false},
    };
    for (const Case& c : cases) {
        // Four years make the degree and three don't, so the case without one is a student who
        // nearly finished.
        Life().eduHistory["3_1"] = c.hasDegree ? 4 : 3;
        Life().workSpecHistory = c.history;
        EXPECT_EQ(VerifyRequirements(Life(), *JobAt(c.level, c.spec)), c.qualifies) << c.name;
    }
}

TEST_F(Work, AListingNeverCallsADegreeMissingThatOneHas) {
    Life().eduHistory["3_1"] = 4;
    int aboveReach = 0;
    for (int visit = 0; visit < 15; visit++)
        for (const JobListData& row : GenJobDataList(Life())) {
            // The verdict on the row has to agree with the requirements listed in it.
            EXPECT_EQ(row.meetsReq, std::ranges::all_of(row.requirements, &JobRequirement::isMet));
            if (GetSpec(*row.job) != 1) continue;
            aboveReach += !row.meetsReq;
            // In a field that needs a degree, the degree comes first in the list. It must show as
            // met even when the years of work are lacking.
            EXPECT_TRUE(row.requirements.front().isMet);
        }
    // Makes sure that such rows did turn up, or the check above would have proved little.
    EXPECT_GT(aboveReach, 0);
}

TEST_F(Work, StudentsSeePartTimeWorkFirstAndGetNoOther) {
    Life().enrolledEduID = "3_0";
    const std::vector<Job> jobs = GenerateJobs(Life());
    // Asserted, because the loop below reads 15 entries.
    ASSERT_EQ(jobs.size(), 15);
    for (int i = 0; i < 15; i++) EXPECT_EQ(jobs[i].isPartTime, i < 10);
    // Part-time work pays 48% of the lowest rung's salary: 50,000 would become 24,000.
    EXPECT_NEAR(jobs[0].salary, jobs[0].salaries[0] * 0.6 * 0.8, 0.01);

    Career().ApplyForJob(JobAt(0));
    EXPECT_THAT(DialogTexts(), ElementsAre(HasSubstr("isn't hiring students")));
    Career().ApplyForJob(std::make_shared<Job>(jobs[0]));
    EXPECT_THAT(DialogTexts().at(0), testing::Not(HasSubstr("students")));
    // Takes the job without an interview, whose outcome is open.
    Career().SetJob(std::make_shared<Job>(jobs[0]));
    Career().DemandPromotion();
    EXPECT_THAT(DialogTexts(), ElementsAre(HasSubstr("Is This It?")));
    // Asking in a part-time job is turned away and doesn't use up the year's one request.
    EXPECT_EQ(Life().yearPromoCount, 0);
    EXPECT_EQ(AchievementManager::GetProgress(AchievementUtils::JOBS), 1) << "The lowest rung is a first job too";
}

TEST_F(Work, DangerousWorkIsOfferedFrom18On) {
    for (const auto& [age, isOffered] : {std::pair(16, false), {18, true}}) {
        SetAge(age);
        // Enrolled at both ages, so that the lists hold part-time work and age is the one thing
        // that differs.
        Life().enrolledEduID = "3_0";
        std::set<std::string> titles;
        // The offers are random. 80 visits with ten part-time jobs each give every title plenty of
        // chances to appear.
        for (int visit = 0; visit < 80; visit++)
            for (const Job& job : GenerateJobs(Life()))
                if (job.isPartTime) titles.insert(job.title);
        for (const char* title : {"Police Officer", "Security Guard", "Truck Driver", "Oil Rig Worker", "Server"})
            EXPECT_EQ(titles.contains(title), isOffered) << title;
        // Shows that the younger student got offers at all, as an empty set would pass the checks
        // for missing titles.
        EXPECT_TRUE(titles.contains("Barista"));
    }
}

TEST_F(Work, AnEmployerHasOneCeoHoweverOftenItHasOpenings) {
    const auto own = JobAt(0);
    // Renamed before SetJob, so that openings at one's own employer have to repeat this name and
    // not bring a new one.
    own->company->ceoName = "Who Was Hired Before";
    Career().SetJob(own);
    std::map<std::string, std::string> ceos = {{own->company->name, own->company->ceoName}};
    std::set<std::string> names;
    for (int visit = 0; visit < 40; visit++)
        for (const Job& job : GenerateJobs(Life())) {
            // emplace keeps an entry that is already there, so the name compared is the first one
            // seen for that employer.
            EXPECT_EQ(ceos.emplace(job.company->name, job.company->ceoName).first->second, job.company->ceoName);
            names.insert(job.company->ceoName);
        }
    // Employers shouldn't share their CEOs either. A few equal names are allowed: 100 employers
    // need more than 90 different ones.
    EXPECT_GT(names.size(), ceos.size() * 0.9);
}

TEST_F(Work, AnInterviewEndsInAnOfferOrALesson) {
    int offers = 0;
    for (int i = 0; i < 40; i++) {
        // Reset for each interview, as a rejection changes both and would shift the odds of the
        // next.
        Life().stats[Stat::happiness] = Life().stats[Stat::charisma] = 25;
        Career().ApplyForJob(JobAt(0));
        engine::Settle();
        // "Decline" is there when an offer was made, so TryPress both tells the outcome and turns
        // the offer down.
        const bool isOffer = player.TryPress("Decline");
        offers += isOffer;
        DialogTexts();
        // Declining is free. A rejection costs 5 happiness and teaches 1 charisma.
        EXPECT_EQ(Happiness(), isOffer ? 25 : 20);
        EXPECT_EQ(Life().stats.at(Stat::charisma), isOffer ? 25 : 26);
        EXPECT_FALSE(Life().currJob);
    }
    // Wide bounds for a random count: 12 to 36 offers in 40 interviews pass.
    EXPECT_NEAR(offers, 24, 12);
}

TEST_F(Work, LeadsFromTheListingsToTheTopAndOutAgain) {
    // Takes chance and waiting out of the way: the interview can't fail, and one year in a role is
    // enough for a promotion.
    Career().disableInterviewCheck = Career().alwaysPromote = true;
    player.Press("Career");
    player.Press("Find a Job");
    player.Press("listAdapter.0.selectBtn");
    player.Press("Accept");
    DialogTexts();
    ASSERT_TRUE(Life().currJob);
    // The first job gives 15 happiness. Changing to another below gives nothing more.
    EXPECT_EQ(Happiness(), 65);

    // Noted down now, because applying replaces the current job.
    const std::string present = ZtUtils::MoneyFormat(Life().currJob->salary);
    Career().ApplyForJob(JobAt(0));
    EXPECT_THAT(DialogTexts(), ElementsAre(HasSubstr("Present Salary: " + present), HasSubstr("You left your job as")));
    EXPECT_EQ(Happiness(), 65);

    for (int level = 0; level < Job::TOP_LEVEL; level++) {
        const double before = Life().money;
        // A working year is closed by YearEnd before Advance starts the next. Together they pay
        // one salary and add one year at this level.
        Career().YearEnd();
        Career().Advance();
        EXPECT_EQ(Life().money - before, Life().currJob->salary);
        EXPECT_EQ(Life().workSpecHistory[GENERAL][level], 1);
        // Read before the press, since the button then speaks of the level after. The promise is
        // compared with the salary that really came.
        const std::string next = dynamic_cast<ui::Button&>(*player.Look("promoteBtn")).GetExtraText();
        player.Press("promoteBtn");
        EXPECT_THAT(next, testing::StartsWith("Next: " + ZtUtils::MoneyFormat(Life().currJob->salary) + "/yr"));
        EXPECT_THAT(DialogTexts(), ElementsAre(HasSubstr("Promotion Success")));
        // A second request in the same year is refused even with promotions assured.
        player.Press("promoteBtn");
        EXPECT_THAT(DialogTexts(), ElementsAre(HasSubstr("1 time per year")));
        EXPECT_EQ(Life().timeInRole, 0);
    }
    EXPECT_EQ(Life().maxJobLevel, Job::TOP_LEVEL);
    EXPECT_EQ(Happiness(), 100);
    EXPECT_THAT(player.Reads(), HasSubstr("Executive Vice President"));
    EXPECT_EQ(AchievementManager::GetProgress(AchievementUtils::PROMOTION), 4);
    player.Press("My CV");
    EXPECT_THAT(player.Reads(), HasSubstr("Vice President\n1 year"));
    player.Press("closeBtn");
    // A new year at the top: pressing the button again doesn't count as a request, as there is no
    // higher level.
    Career().Advance();
    player.Press("promoteBtn");
    EXPECT_EQ(Life().yearPromoCount, 0);
    // Clears whatever the press brought up, so that "Leave Job" can be reached.
    ModalManager::instance->DropAllModals();
    engine::Settle();

    player.Press("Leave Job");
    player.Press("Yes");
    DialogTexts();
    EXPECT_FALSE(Life().currJob);
    EXPECT_TRUE(player.Look("findJobBtn"));
}

TEST_F(Work, APromotionTakesTwoYearsInTheRole) {
    Career().SetJob(JobAt(1));
    Life().timeInRole = 3;
    // Level 1, 50 charisma and three years in the role give 40 percent.
    EXPECT_DOUBLE_EQ(GetPromotionChance(Life()), 40);
    // After one year the answer is a sure no, which costs 10 happiness and uses up the year's
    // request.
    Life().timeInRole = 1;
    Career().DemandPromotion();
    EXPECT_THAT(DialogTexts(), ElementsAre(HasSubstr("Need more charisma or time in role")));
    EXPECT_EQ(Happiness(), 40);
    EXPECT_EQ(Life().yearPromoCount, 1);

    // Allows another request in the same year. With full charisma the refusal has to name time
    // alone.
    Life().yearPromoCount = 0;
    Life().stats[Stat::charisma] = 100;
    Career().DemandPromotion();
    EXPECT_THAT(DialogTexts(), Contains(HasSubstr("Need more time in role")));
}

TEST_F(Work, AskingForAPromotionSaysWhatANoCostsWhereItMayCome) {
    player.Press("Career");
    const struct {
        int years, charisma, timesAsked;
        bool mayBeDenied;
    } cases[] = {{0, 50, 0, true}, {3, 50, 0, true}, {3, 50, 1, false}, {12, 100, 0, false}};
    for (const auto& [years, charisma, timesAsked, mayBeDenied] : cases)
        for (int tries = 0, denials = 0; tries < 40; tries++) {
            Career().SetJob(JobAt(0));
            Life().timeInRole = years;
            Life().yearPromoCount = timesAsked;
            Life().stats[Stat::charisma] = charisma;
            Life().stats[Stat::happiness] = 50;
            // The fields were changed behind the page's back, so it is drawn anew before its text
            // is read.
            Career().UpdateTab();
            EXPECT_EQ(ZtUtils::Contains(player.Describe(), "a no: -10 happiness"), mayBeDenied) << years;
            player.Press("promoteBtn");
            DialogTexts();
            denials += Happiness() == 40;
            if (tries == 39) EXPECT_EQ(denials > 0, mayBeDenied) << years;
        }
}

TEST_F(Work, LeavingWarnsWhoWasPromotedInWorkWithoutADegree) {
    const auto isWarned = [this] {
        Career().LeaveJob();
        engine::Settle();
        const bool warns = player.Reads().find("elsewhere pays some 40% less") != std::string::npos;
        EXPECT_THAT(player.Reads(), testing::Not(HasSubstr("start your own company"))) << "That way is still locked.";
        // Stays in the job, so the question can be asked again after the promotion.
        player.Press("No");
        return warns;
    };
    Career().SetJob(JobAt(2));
    EXPECT_FALSE(isWarned());
    // The same job without a promotion gave no warning: what counts is having risen above the
    // level one was hired at.
    Life().currJob->Promote();
    EXPECT_TRUE(isWarned());
}

TEST_F(Work, HasStoriesWhoseChoicesCanCostTheJob) {
    Career().SetJob(JobAt(2));
    EXPECT_THAT(EventsManager::instance->PickEventTypes(), Contains(EventType::JOB));
    EventAction outburst;
    outburst.result = "I told the boss what I thought.";
    // Puts the job at risk without surely ending it, hence the repeats until it is gone. After 20
    // the test gives up and fails on the checks below.
    outburst.jobEffect = 1;
    ZtEvent event;
    event.eventIcon = "sad";
    for (int tries = 0; tries < 20 && Life().currJob; tries++)
        EventsManager::instance->HandleEventResults(outburst, event);
    EXPECT_THAT(DialogTexts().back(), HasSubstr("you have been fired"));
    EXPECT_EQ(AchievementManager::GetProgress(AchievementUtils::FIRED), 1);
    // Stories about work come up just for those who have a job.
    EXPECT_THAT(EventsManager::instance->PickEventTypes(), testing::Not(Contains(EventType::JOB)));
}

TEST_F(Work, TheRentalsWarnWhoHasNeitherAWageNorSavings) {
    const auto isWarned = [this] {
        Homes::ShowRentalProperties();
        const bool warns = player.Describe().find("Without a job") != std::string::npos;
        player.Press("closeBtn");
        return warns;
    };
    // Savings or a wage are each enough to silence the warning. It shows when both are missing.
    Life().money = 1'000'000;
    EXPECT_FALSE(isWarned());
    Life().money = 0;
    EXPECT_TRUE(isWarned());
    Life().currJob = JobAt(0);
    EXPECT_FALSE(isWarned());
}

TEST_F(Work, ALoadedLifeLosesAJobOrAMajorThatCannotBe) {
    // The highest level in the last major, and the last major at university: the outermost values
    // that are still allowed, so nothing is mended and the report stays empty.
    Life().currJob = JobAt(Job::TOP_LEVEL, Job::LAST_MAJOR);
    Life().enrolledEduID = "3_3";
    EXPECT_EQ(DataSaver::MendContradictions(Life()), "");

    // One step past each limit. The life goes on without the job and the enrollment, and the
    // report is no longer empty.
    Life().currJob->jobLevel++;
    Life().enrolledEduID = "3_4";
    EXPECT_NE(DataSaver::MendContradictions(Life()), "");
    EXPECT_FALSE(Life().currJob);
    EXPECT_FALSE(EduUtils::IsInSchool(Life()));
}

}  // namespace
