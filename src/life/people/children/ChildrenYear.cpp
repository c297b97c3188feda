// A child's year: growing up, school and university, moving out, and the money that comes back.
#include "core/actions/MoneyChange.h"
#include "life/activities/work/Job.h"
#include "life/assets/residence/ResidenceData.h"
#include "life/people/SocialManager/Careers.h"
#include "life/people/SocialManager/Telling.h"
#include "life/people/children/Child.h"
#include "online/FirebaseHelper.h"
#include "staticdata/EduLevel.h"
#include "util/ZtUtils/Strings.h"

using namespace Telling;
using namespace ZtUtils;

namespace {

// From this closeness on, a child is glad of its parent.
constexpr int GRATEFUL_CLOSENESS = 50;
// WORRY lies wholly below zero, so the same call that adds happiness for JOY takes it away here.
constexpr IntRange JOY = {1, 4}, WORRY = {-5, -2};
constexpr int GRADUATION_HAPPINESS = 10, UNIVERSITY_HAPPINESS = 10;
constexpr IntRange GRADUATION_CLOSENESS = {15, 24};
// Of the salary, at full closeness.
constexpr double SHARE_SENT_HOME = 0.5;
constexpr int HEALTHY = 50;
constexpr int KNOWS_ALL = 100;  // In intelligence.
constexpr double UPBRINGING_SPREAD_PCT = 20;

bool IsGrateful(const Child& child) { return child.closeness >= GRATEFUL_CLOSENESS; }

// What lasts is told when it begins.
bool IsNews(std::string& told, const std::string& text) { return std::exchange(told, text) != text; }

// Up to and including HIGH_SCHOOL_AGE a child is a joy whatever its closeness. After that, and
// through ageUni, closeness decides between joy and worry.
void WatchGrowUp(Child& child) {
    if (child.age > EduUtils::ageUni) return;
    const auto feel = [&](IntRange happiness, fmt::format_string<std::string> text) {
        ChangeHappiness(happiness);
        const std::string feeling = fmt::format(text, child.GetFirstName(true));
        // Happiness changes every time, but the sentence goes into the log only when it differs
        // from the last one. Joy, joy, worry, joy is told, silent, told, told. The name is part of
        // the sentence, so a renamed child is news as well.
        if (IsNews(child.toldFeeling, feeling)) EventsManager::AddEvent(feeling, 1);
        StatChange::PrintStatChanges();
    };
    if (child.age <= Person::HIGH_SCHOOL_AGE) feel(JOY, "I am overjoyed to see {} grow up!");
    else if (IsGrateful(child)) feel(JOY, "I am pleased as {} grows into a teen who appreciates my care.");
    else
        feel(WORRY,
             "I watch forlornly as {} slowly enters a rebellious phase and stays out late with friends. We spend too "
             "little <b>time together</b>.");
}

void AttendGraduation(Child& child) {
    const std::string name = child.GetFirstName(true);
    // The window shows the change that ChangeCloseness reports back, not the number that was
    // drawn.
    const int closer = child.ChangeCloseness(RandomRangeInclusive(GRADUATION_CLOSENESS));
    Modals().CreateBasicModal("Congrats",
                              fmt::format("{} gave you a hug after the ceremony and happily joined {} friends.\n\n{}",
                                          name, child.HisOrHer(), SocialManager::ClosenessChangeString(child, closer)),
                              "happy", {{OKAY}});
    ChangeHappiness(GRADUATION_HAPPINESS);
    Conclude(fmt::format("I attended {} graduation ceremony and received a hug afterward. What a great day!",
                         AppendPossessiveForName(name)));
}

void MissGraduation(Child& child) {
    // The same range as for attending, negated: missing the day costs 15 to 24 closeness.
    const int closer = child.ChangeCloseness(-RandomRangeInclusive(GRADUATION_CLOSENESS));
    ChangeHappiness(-GRADUATION_HAPPINESS);
    Modals().CreateGenericConfirmModal(
        "Disappoint",
        fmt::format("{} came home after the ceremony and headed straight to {} room, ignoring you.\n\n{}",
                    child.GetFirstName(true), child.HisOrHer(), SocialManager::ClosenessChangeString(child, closer)),
        "sad");
    Conclude(fmt::format("I missed {} graduation ceremony.", AppendPossessiveForName(child.GetFirstName(true))));
}

// There are three outcomes. A player who cannot be invited gets only the log line, one whose child
// has a closeness of at least 50 is asked to come, and any other is told of being left out.
void FinishHighSchool(const std::shared_ptr<Child>& child) {
    const std::string name = child->GetFirstName(true);
    // Being snubbed requires that the player could have been invited, so otherwise the log keeps
    // to the plain news.
    const bool isSnubbed = CanBeInvited() && !IsGrateful(*child);
    EventsManager::AddEvent(name + (isSnubbed ? " graduated from high school, but did not invite me to the ceremony..."
                                              : " graduated from high school!"));
    if (!CanBeInvited()) return;
    if (!isSnubbed) {
        // Closeness and happiness change only in the functions behind the two buttons. The one for
        // staying away shows the largest possible loss, 24, before the player decides. Both hold
        // the shared pointer, so the child outlives this function.
        Modals().CreateBasicModal(
            "Graduation", name + " graduated from high school. Would you like to attend the graduation?", "gradhat",
            {{"Attend", [child] { AttendGraduation(*child); }},
             {.text = "Don't Attend",
              .action = [child] { MissGraduation(*child); },
              .extraText = UpTo(-GRADUATION_CLOSENESS.max, *child)}},
            {.showClose = true});
        return;
    }
    Modals().CreateGenericRedModal("Graduation",
                                   name +
                                       " has graduated from high school but since you two are <b>not that "
                                       "close</b>, you were not invited to the ceremony.",
                                   "sad");
}

// Also of one who was adopted late, or had that birthday while the player was in jail.
void GoToSchool(Child& child) {
    // The record may be missing, and it is written to just below. Outside the school ages its text
    // is left alone, so that an older child keeps what was recorded since.
    if (!child.edu) child.edu = std::make_shared<EduLevel>();
    if (child.age >= EduUtils::ageElementary && child.age < EduUtils::ageUni)
        child.edu->achieved_spec = child.age < Person::HIGH_SCHOOL_AGE ? "Elementary School" : "High School";
}

// The ages are compared for equality, so each milestone is told only in its own year. ShareTheYear
// does not run while the player is in jail, so a milestone passed there is never told, although
// GoToSchool still enters the right school.
void PassSchoolMilestone(const std::shared_ptr<Child>& child) {
    const std::string name = child->GetFirstName(true);
    if (child->age == EduUtils::ageElementary) {
        EventsManager::AddEvent(
            fmt::format("{} started elementary school. I can now decide what <b>education plan</b> is best for {}.",
                        name, child->HimOrHer()));
    } else if (child->age == Person::HIGH_SCHOOL_AGE) {
        EventsManager::AddEvent(name + " graduated from elementary school!");
        EventsManager::AddEvent(name + " started high school.");
    } else if (child->age == EduUtils::ageUni) {
        FinishHighSchool(child);
    }
}

void ApplyToUniversity(Child& child) {
    const std::string name = child.GetFirstName(true);
    // Intelligence is the only trait of the child that goes into the roll. Getting in adds 10
    // happiness and being turned down takes 10 away.
    if (HandleWholeRoll(child.GetStat(Stat::intelligence))) {
        Careers::BeginStudies(child);
        const std::string major = Careers::MajorName(child.studySpec);
        // Most have worked for some years by then, and go on with it.
        const std::string news =
            name + (Careers::IsEmployed(child) ? " is studying " + Bold(major) + " in the evenings"
                                               : " was accepted into university and is specializing in " + Bold(major));
        ChangeHappiness(UNIVERSITY_HAPPINESS);
        Conclude(news + "! I am so proud.");
        Modals().CreateBasicModal("Congrats", news + ".", ToLower(major), {{OKAY}});
        return;
    }
    static constexpr char NEWS[] = "{} didn't get into university. {} could have helped more with the homework.";
    ChangeHappiness(-UNIVERSITY_HAPPINESS);
    Conclude(fmt::format(NEWS, name, "I felt like I") + " I provide comfort during these tough times.");
    Modals().CreateBasicModal("Disappoint", fmt::format(NEWS, name, "You feel like you"), "sad", {{OKAY}});
}

void LeaveHome(Child& child) {
    const std::string name = child.GetFirstName(true);
    // The same limit that decides on remittances picks the farewell, so the promise of money is
    // made only by a child who is grateful at that moment.
    const char* farewell = IsGrateful(child)
                               ? "assured you that they will show their gratitude <b>financially</b> and walked into "
                                 "the sunset to start a life of their own."
                               : "packed their belongings and left in the night without saying a word.";
    Modals().CreateGenericConfirmModal("Moving Out", fmt::format("{0} has moved out.\n\n{0} {1}", name, farewell),
                                       "moved");
    EventsManager::AddEvent(name + " has moved out.");
    // movedOut has to be set before UpdateCost, which then finds that the child no longer lives at
    // home and sets the cost to 0.
    child.movedOut = true;
    LeaveTheNest(Life(), child);
    child.UpdateCost();
}

// At four fifths of MAX_CLOSENESS a salary of 50,000 gives 0.5 * 0.8 * 50,000 = 20,000 a year.
// Below GRATEFUL_CLOSENESS it drops straight to 0. The product starts with a double, so dividing
// by MAX_CLOSENESS does not cut off the fraction.
double RemittanceOf(const Child& child) {
    if (!child.job || !IsGrateful(child)) return 0;
    return Round(SHARE_SENT_HOME * child.closeness / Person::MAX_CLOSENESS * child.job->salary, 2);
}

void SendMoneyHome(Child& child) {
    if (!child.job) return;
    // The figure is stored before it is tested, so for a working child who has grown distant the
    // panel's amount falls to 0, while no event is logged and no money moves.
    child.remittance = RemittanceOf(child);
    if (child.remittance <= 0) return;
    EventsManager::AddEvent(child.GetFirstName(true) + " has sent money back home!\n" +
                            MoneyChangeFormat(child.remittance));
    MoneyChange::ChangeMoney(child.remittance);
}

void ShareTheYear(const std::shared_ptr<Child>& child) {
    WatchGrowUp(*child);
    PassSchoolMilestone(child);
    // LeaveHome sets movedOut, so this happens once per child. The age is compared with >= so that
    // a child who reached it while the player was in jail still leaves in the first year after.
    if (child->age >= SocialUtils::MOVE_OUT_AGE && !child->movedOut) {
        ApplyToUniversity(*child);
        LeaveHome(*child);
    }
    // Studies and work come before the money, so the remittance is reckoned from the job that the
    // child has after this step.
    Careers::StudyOrWork(*child, child->GetFirstName(true));
    SendMoneyHome(*child);
}

}  // namespace

void SocialManager::ChildrenAdvance() {
    // The loop runs over a separate list of those alive at the start. The body is a lambda, so its
    // return ends the year of one child and the loop goes on with the next.
    for (const auto& child : GetAliveChildren())
        Guarded([&] {
            // Death is settled first, so a child who dies now has no further growth, birthday line
            // or school year.
            if (childInstaDie) PersonDeath(child);
            else RollPersonDeath(child);
            if (!child->isDead) child->OnAdvance();
            // This stands before the return for the dead, so that a child who has just died stops
            // costing money.
            child->UpdateCost();
            if (child->isDead) return;
            GoToSchool(*child);

            // Of one who has left home only the round birthdays.
            if (!child->movedOut || child->age % 10 == 0)
                EventsManager::AddEvent(fmt::format("My {} {} is now <b>{}</b> year{} old.",
                                                    child->GetRelationToPlayer(), child->GetFirstName(true), child->age,
                                                    AddSIfPluralOrNone(child->age)));
            // Jail cuts out only the shared events, such as milestones, moving out and
            // remittances. Growth, school and the effects of diet and lessons go on without the
            // player.
            if (!Life().isJailed) ShareTheYear(child);
            ChildSettingsAdvance(*child);
        });
}

// A forecast that uses the same formula as SendMoneyHome but changes nothing. In jail it is 0,
// because ShareTheYear, which brings the money, is skipped then.
double SocialManager::ExpectMoneySentHome(const GameData& life) {
    double sum = 0;
    for (const auto& child : life.children)
        if (!child->isDead && !life.isJailed) sum += RemittanceOf(*child);
    return sum;
}

// The try covers the whole body. An error is shown and logged here and does not reach the caller,
// but the changes made before it remain.
void SocialManager::ChildSettingsAdvance(Child& child) try {
    if (!child.LivesAtHome()) return;
    const Diet& diet = child.GetDiet();
    const EducationPlan& plan = child.GetEduPlan();
    const bool isAtSchool = child.age >= EduUtils::ageElementary, hasGraduated = child.age >= EduUtils::ageUni;

    const std::string school = ReplaceAll(ToLower(plan.name), "school", "");
    const std::string lessons =
        child.GetStat(Stat::intelligence) == KNOWS_ALL ? ", which has nothing left to teach " + child.HimOrHer() : "";
    const std::string upbringing =
        fmt::format("{} has been fed with a relatively <b>{}</b> diet{}.", child.GetFirstName(true), ToLower(diet.name),
                    isAtSchool ? " and attends <b>" + school + " school</b>" + lessons : "");
    // The sentence contains the name, the diet, the plan and whether intelligence is at 100, so a
    // change in one of them makes it news again. The age is tested first, so toldUpbringing is
    // left alone after graduation.
    if (!hasGraduated && IsNews(child.toldUpbringing, upbringing)) EventsManager::AddEvent(upbringing);
    // This looks at health as it was before this year's diet takes effect below. A health of
    // exactly 50 is enough.
    if (child.GetStat(Stat::health) >= HEALTHY && !Life().isJailed)
        child.ChangeCloseness(SocialUtils::HEALTHY_CHILD_CLOSENESS);

    const auto about = [](int change) { return ToInt(RandomPercentSymmetrical(change, UPBRINGING_SPREAD_PCT)); };
    ChangeChildStat(child, Stat::health, about(diet.health));
    if (isAtSchool) ChangeChildStat(child, Stat::intelligence, about(plan.intelligence));
    // The line is about this year's growth, and a grown child has none to tell.
    if (child.age < SocialUtils::ADULT_AGE) EventsManager::AddEvent(child.onAdvanceWeightHeightChangeStr, 1);
} catch (...) {
    Modals().HandleError(std::current_exception(), "Error feeding child");
    FirebaseHelper::LogEvent("error_child_setting_log");
}

std::string SocialManager::ChangeChildStat(Child& child, Stat stat, int change) {
    // The change is reported as after minus before, so the log shows what really took effect. If
    // InRange stops at 100, a stat of 95 that should gain 12 is logged as gaining 5. The last
    // argument tells InRange whether the child is still under ADULT_AGE.
    const int before = child.GetStat(stat),
              after = StatChange::InRange(stat, before + change, child.age < SocialUtils::ADULT_AGE);
    child.stats[stat] = after;
    const std::string line = StatChange::FormattedChangeString(
        fmt::format("{} {}", AppendPossessiveForName(child.GetFirstName()), ToTitleCase(EnumName(stat))),
        after - before);
    // An empty line means there is nothing to tell, so no event is added, but the caller still
    // gets the empty string.
    if (!line.empty()) EventsManager::AddEvent(line, 1);
    return line;
}

std::string SocialManager::ClosenessChangeString(const Child& child, int change) {
    return SocialUtils::GetClosenessChangeString(change, child);
}
