// Those who play for a living: one works only when it must, one straight from school, and one studies first.
#include "core/actions/Telling.h"
#include "life/activities/school/EduUtils.h"
#include "life/activities/work/CareerLists.h"
#include "life/activities/work/CareerManager.h"
#include "life/activities/work/CareerUtils.h"
#include "life/assets/residence/ResidenceData.h"
#include "life/people/SocialUtils.h"
#include "player/Commands.h"
#include "player/LifeWatcher.h"
#include "player/PlayStyle.h"
#include "progression/ProgressionUtils.h"
#include "progression/SpecialCareerListData.h"
#include "progression/Tier2StaticData.h"
#include "staticdata/DatabaseHelper.h"
#include "ui/gallery/Exhibits.h"
#include "ui/modal/ListModalData.h"

namespace {

constexpr char LISTINGS[] = "ListModal";
constexpr int MOST_APPLICATIONS_A_YEAR = 3, LOOKING_AROUND_PERCENT = 30;
// On a salary of 40,000, only an opening above 50,000 is worth a move.
constexpr double RAISE_WORTH_A_MOVE = 1.25;
constexpr int LEAST_HAPPINESS_TO_ASK = 25, LAST_AGE_TO_ENROLL = 25;

// Knows the way through the listings and an interview.
class JobSeeker : public PlayStyle {
public:
    using PlayStyle::PlayStyle;

protected:
    // A pupil or student without a job has time, but one with a part-time job doesn't. Part-timers
    // out of school go on looking for something better.
    static bool HasTimeToSpare() {
        return !Life().currJob || (Life().currJob->isPartTime && !EduUtils::IsInSchool(Life()));
    }
    // The state of the life is checked before OpenTab, so the screen isn't touched when the answer
    // is no.
    bool OpenCareerTab() { return !Life().isJailed && !Life().InT2Career() && !Life().IsMinor() && OpenTab("Career"); }

    // Compares the job object and not its title or pay, so even a similar new job ends the tries.
    // Zero as the floor lets any paid opening count.
    void FindWork() {
        const auto before = Life().currJob;
        for (int tries = 0; tries < MOST_APPLICATIONS_A_YEAR && Life().currJob == before; tries++) Apply(0);
    }

    // For the best paid of the openings that pay more than that.
    void Apply(double salary) {
        if (!TryAction(Life().currJob ? "employedFindJobBtn" : "findJobBtn", LISTINGS) || !Sees(LISTINGS)) return;
        // Stays -1 when nothing suits, and the listings are then closed instead.
        int best = -1;
        auto& openings = FieldAt<ui::List>("listAdapter");
        for (int i = 0; i < openings.Count(); i++) {
            const auto& opening = openings.At<JobListObj>(i);
            // Whoever is in school may take only part-time work.
            const bool fits = !EduUtils::IsInSchool(Life()) || opening.specTypeText.Get() == "Part-time";
            // The floor rises with each find, and the comparison is strict, so the first of two
            // equal offers wins. From 50,000, the pays 48,000, 55,000 and 52,000 leave the second
            // row chosen.
            if (const double pay = PriceIn(opening.salaryText.Get()); fits && opening.meetsReq.Get() && pay > salary) {
                best = i;
                salary = pay;
            }
        }
        player.TryPress(best < 0 ? "closeBtn" : fmt::format("listAdapter.{}.selectBtn", best));
        // An offer is accepted here, before the general answering of dialogs can decide otherwise.
        if (Title() == "Job Offer") player.Press("Accept");
        AnswerDialogs();
    }
};

// Has no ambition, and looks for work only when the rent or a debt calls for it.
class Breadwinner : public JobSeeker {
public:
    using JobSeeker::JobSeeker;

    void SpendTheYear() override {
        const GameData& life = Life();
        // Looks one year ahead, so the search begins the year before the age of moving out. Rent
        // or debt makes it due at any age.
        const bool mustPayOwnWay =
            life.age + 1 >= SocialUtils::MOVE_OUT_AGE || life.residenceData->GetAnnualRent() > 0 || life.money < 0;
        // Without a home, work is needed whatever the savings. With one, a tenant holding 15,000
        // looks for work, but one holding 20,000 rests. The tab is opened last, only when all else
        // agrees.
        const bool needsMoney = !life.HasResidence() || (mustPayOwnWay && life.money < ENOUGH_TO_REST_ON);
        if (needsMoney && HasTimeToSpare() && OpenCareerTab()) FindWork();
    }

private:
    static constexpr double ENOUGH_TO_REST_ON = 20'000;
};

// Takes the best job on offer, and asks for promotion when it has a chance.
class Worker : public JobSeeker {
public:
    using JobSeeker::JobSeeker;

    void SpendTheYear() override {
        if (!OpenCareerTab()) return;
        // Past this line there is a job, since having none counts as time to spare. The lines
        // below rely on that when they read currJob.
        if (HasTimeToSpare()) return FindWork();

        // An empty hint is taken to mean that nothing stands in the way of a promotion. The top
        // level has nothing above it, and below 25 happiness the player doesn't ask.
        if (FieldAt<ui::Text>("promoHintText").Get().empty() && Life().currJob->jobLevel < Job::TOP_LEVEL &&
            Life().stats.at(Stat::happiness) >= LEAST_HAPPINESS_TO_ASK)
            TryAction("promoteBtn");
        // The salary is read after the request, so a raise just won also lifts the bar for a move.
        if (player.Fancies(LOOKING_AROUND_PERCENT)) Apply(Life().currJob->salary * RAISE_WORTH_A_MOVE);
    }

protected:
    // Chats in an interview encounter and puts off further education. Any other title gives false.
    bool AnswerOwnDialog() override {
        if (Title() == "Encounter") return player.TryPress("Chat");
        return Title() == "Education" && player.TryPress("Maybe Later");
    }
};

// Applies until a university says yes, and works part-time on the way to the degree.
class Graduate : public Worker {
public:
    using Worker::Worker;

    void SpendTheYear() override {
        const GameData& life = Life();
        // Holds anew each year up to 25 while the player isn't enrolled, so a refusal is followed
        // by another try the next year.
        const bool isDue = !life.IsMinor() && life.age <= LAST_AGE_TO_ENROLL && !EduUtils::IsInSchool(life);
        if (isDue && !EduUtils::HasDegree(life, major) && OpenTab("School"))
            TryAction(fmt::format("majors.{}.enrollBtn", major));
        // Must come after enrolling: the search for work then sees a student and takes only
        // part-time openings.
        Worker::SpendTheYear();
    }

private:
    bool AnswerOwnDialog() override {
        // Only the "Education" dialog with a dropdown is an application. One without it falls
        // through to Worker, which answers "Maybe Later".
        if (Title() == "Education" && player.Look("dropdown")) {
            player.Choose("dropdown", EduUtils::GetSpecName(major));
            return player.TryPress("Apply Now");
        }
        return Title() == "Enroll" ? player.TryPress("Yes") : Worker::AnswerOwnDialog();
    }

    // Drawn once, so every application and the check for the degree are about the same major. Pick
    // includes its upper end, hence the minus one.
    const int major = player.Pick(0, EduUtils::NUM_MAJORS - 1);
};

struct WorkWatch : Watch {
    using Watch::Watch;

    void AfterYear() override {
        const GameData& life = Life();
        // The rules below are for the living, so a life that ended this year isn't measured by
        // them.
        if (life.isDead) return;
        const bool isOfSchoolAge = life.age >= EduUtils::ageElementary && life.age < EduUtils::ageUni;
        const bool isAtSchool = EduUtils::IsInSchool(life) && !EduUtils::IsAtUniversity(life);
        // An equality, so it fails both ways: a free child of 10 who isn't enrolled and a player
        // of 19 still at school are both reported. In jail nobody may be at school.
        Expect(isAtSchool == (isOfSchoolAge && !life.isJailed), "school doesn't go with the age");
        if (EduUtils::IsAtUniversity(life))
            Expect(!life.IsMinor() && life.tuition > 0 && !EduUtils::HasCompleted(life, life.enrolledEduID),
                   "is at university without a reason");
        // Not a check but a note for the report, made once in a life that reaches 20. The special
        // career is asked about first, so it wins over an ordinary job.
        if (life.age == 20)
            report.turns.push_back({"at 20", life.InT2Career() ? "has a special career"
                                             : life.currJob    ? "has a job"
                                                               : "has no job"});
        // What follows reads the job and applies to ordinary careers only.
        if (!life.currJob || life.InT2Career()) return;
        const Job& job = *life.currJob;
        Expect(life.age >= CareerUtils::MIN_JOB_AGE, "works as a child");
        // Looks for the words anywhere in the title, with capitals as written, so "Truck Driver"
        // would match.
        for (const char* word : {"Police", "Guard", "Driver", "Rig", "Fire", "Server"})
            Expect(!life.IsMinor() || job.title.find(word) == std::string::npos, "is no work for a minor", job.title);
        Expect(job.company && job.salary > 0 && job.jobLevel <= life.maxJobLevel, "holds a job that can't be");
    }
};

void GiveJob(Player&, Words& words) {
    // Caps the level, so 9 gives the top job instead of a lookup beyond the table.
    const int level = std::min(AsNumber(words.Next()), Job::TOP_LEVEL);
    // The job is looked up with a default education, not the player's own, so the command works
    // whatever they have studied.
    CareerManager::instance->SetJob(std::make_shared<Job>(DatabaseHelper::instance->GetJob(EduLevel(), level)));
    Telling::ShowAndSave();
}

// Every career there is, every second one locked.
void ShowSpecialCareers() {
    std::vector<SpecialCareerListData> careers;
    // The lock follows the size of the list before the new entry is added: at 0 the first career
    // is open, at 1 the second is locked, and so on in turn.
    for (const Tier2StaticData& career : ProgressionUtils::GetValidTier2s())
        careers.push_back({career.type,
                           {.btnText = career.personTitleString,
                            .desc = career.desc,
                            .icon = career.icon,
                            .reqText = ProgressionUtils::GetT2AchievementHelperText(career.type),
                            .isUnlocked = careers.size() % 2 == 0}});
    Telling::Modals().CreateNewListModal(
        {.titleText = "Special Careers", .dataList = ListOf<SpecialCareerListObj>(careers)});
}

const Enlist<Habit> HABITS = {
    {{"idle", "random", "fickle", "leisure", "influencer", "convict", "dynast", "athlete", "coach"},
     "works when it must",
     MakeHabit<Breadwinner>},
    {{"worker", "love", "motorist", "curious"}, "takes the best job and asks for promotion", MakeHabit<Worker>},
    {{"graduate", "collector"}, "studies for a degree, and then works", MakeHabit<Graduate>},
};
const Enlist<WatchMaker> WATCHES = {MakeWatch<WorkWatch>};
const Enlist<Command> COMMANDS = {{"job LEVEL", "gives a job of that level, 0 to 4", GiveJob}};
const Enlist<Switch> SWITCHES = {SWITCH(CareerManager, alwaysPromote), SWITCH(CareerManager, disableInterviewCheck)};
const Enlist<Exhibit> EXHIBITS = {{"Job Listings", [] { CareerManager::instance->ShowJobListings(); }, true},
                                  {"My CV", [] { CareerManager::instance->ViewCV(); }, true},
                                  {"Special Careers", ShowSpecialCareers, true}};

}  // namespace
