/*
 * Plays a life through school, university and extra classes and checks its record, money, stats,
 * diary and dialogs. Some steps go through the player's buttons, others straight to
 * EducationManager or into the fields of Life(), which the fixture, the game and the checks share.
 * Study lets years pass for the school alone, and what it brings up waits until DialogTexts works
 * through it. A test that drops the result of DialogTexts does so to clear the way for its next
 * step.
 */
#include "core/EventsManager.h"
#include "life/LifeFixture.h"
#include "life/activities/school/EduUtils.h"
#include "life/activities/school/EducationManager.h"
#include "life/activities/school/ExtraClass.h"
#include "life/activities/work/Job.h"
#include "life/assets/AssetManager.h"
#include "life/people/love/Partner.h"
#include "progression/achievements/AchievementManager.h"
#include "save/SaveDataManager.h"
#include "staticdata/EduLevel.h"

namespace {

using namespace EduUtils;
using testing::Contains;
using testing::HasSubstr;
using testing::IsEmpty;

struct School : LifeFixture {
    static constexpr int ARTS = 0, SCIENCE = 2;

    // With 100 intelligence an application carries no risk of rejection, so tests can count on
    // Enroll. Those about rejection lower it themselves.
    School() { Life().stats[Stat::intelligence] = 100; }

    static EducationManager& Education() { return *EducationManager::instance; }
    // Only the school's share of the years.
    static void Study(int years = 1) {
        for (int year = 0; year < years; year++) {
            // The birthday comes before Advance, so the school sees the new age: a life set to 17
            // finishes high school in a single Study().
            Life().age++;
            Education().Advance();
        }
        // Lets the dialogs of those years come up before the caller looks for them.
        engine::Settle();
    }
    void Enroll(int major) {
        // Applying opens a dialog, and the major is not settled until that is answered, which the
        // call of DialogTexts does.
        Education().EnrollUniversity(major);
        DialogTexts();
    }
    void OpenClasses() {
        player.Press("School");
        player.Choose("tabButtons", "Extra Classes");
    }
};

TEST_F(School, LeadsFromTheFirstDayToADegree) {
    Study(6);
    EXPECT_EQ(Life().GetJobTitle(), "Student");
    EXPECT_EQ(GetStudyString(Life()), "Elementary School");
    // Dropping out of elementary school is refused with a message, and the years go on counting: 6
    // + 11 make the child 17, with three years of high school done.
    Education().DropOut();
    EXPECT_THAT(DialogTexts(), Contains(HasSubstr("Nice Try!")));
    Study(11);
    EXPECT_EQ(GetYearsCompleted(Life(), HIGH_SCHOOL_ID), 3);

    // Graduates twice: the first round turns university down, then the age goes back to 17 so that
    // the same offer comes again and is taken.
    for (const char* answer : {"Maybe Later", "Apply Now"}) {
        Life().age = 17;
        Study();
        EXPECT_THAT(player.Reads(), HasSubstr("You've finished high school"));
        // The news of graduation lies on top of the application. It has to go before the dropdown
        // and the answers can be reached.
        ModalManager::instance->Front()->Close();
        engine::Settle();
        EXPECT_FALSE(IsInSchool(Life()));
        player.Choose("dropdown", "Science");
        player.Press(answer);
    }
    EXPECT_THAT(DialogTexts(), Contains(HasSubstr("$7,000/yr")));
    // A degree takes four years, so after three the student is still enrolled and has none. The
    // single Study below completes it.
    Study(3);
    EXPECT_TRUE(IsAtUniversity(Life()));
    EXPECT_FALSE(HasDegree(Life(), SCIENCE));

    Study();
    EXPECT_TRUE(HasDegree(Life(), SCIENCE));
    EXPECT_EQ(Life().GetJobTitle(), "Unemployed");
    EXPECT_THAT(Diary(), testing::AllOf(HasSubstr("I started elementary school"), HasSubstr("I started high school"),
                                        HasSubstr("That was year 4"), HasSubstr("finally graduated")));
}

TEST_F(School, ASwitchKeepsThePriceAndADropOutTheYearsButADegreeDoublesThePrice) {
    SetAge(20);
    Enroll(ARTS);
    Study(2);
    Enroll(SCIENCE);
    EXPECT_EQ(GetStudyString(Life()), "Science");
    // The tuition agreed for the first major stays after the switch, although Science costs $7,000
    // a year for a newcomer.
    EXPECT_EQ(Life().tuition, 5000);
    Education().DropOut();
    DialogTexts();
    EXPECT_EQ(GetStudyString(Life()), "Not Studying");

    // The two years of Arts from before the switch still count, so two more make the four of a
    // degree.
    Enroll(ARTS);
    Study(2);
    DialogTexts();
    ASSERT_TRUE(HasDegree(Life(), ARTS));
    // Applying for a degree one already has leaves the life out of school.
    Enroll(ARTS);
    EXPECT_FALSE(IsInSchool(Life()));
    Enroll(SCIENCE);
    // Twice the $7,000 that Science costs without an earlier degree.
    EXPECT_EQ(Life().tuition, 14'000);
}

TEST_F(School, EachDegreeHasItsGoal) {
    // Indexed by major, so the order has to follow the majors' numbers, and a new major needs an
    // entry here.
    const char* const GOALS[] = {AchievementUtils::GRAD_ART, AchievementUtils::GRAD_BSNS, AchievementUtils::GRAD_SCI,
                                 AchievementUtils::GRAD_ENG};
    SetAge(20);
    for (int major = 0; major < NUM_MAJORS; major++) {
        // Still 0 after the degrees of the rounds before, which shows that a degree doesn't count
        // towards another major's goal.
        EXPECT_EQ(AchievementManager::GetProgress(GOALS[major]), 0);
        // Enrolls by the field alone, which skips the application and its dialogs.
        Life().enrolledEduID = GetEduID(major);
        Study(YEARS_OF_A_MAJOR);
        EXPECT_EQ(AchievementManager::GetProgress(GOALS[major]), 1);
    }
}

TEST_F(School, ThePageOfStudiesEnrollsDropsOutAndHasTheSwitchToStudyHarder) {
    SetAge(20);
    player.Press("School");
    for (const char* button : {"majors.1.enrollBtn", "Yes"}) player.Press(button);
    DialogTexts();
    EXPECT_EQ(GetStudyString(Life()), "Business");
    player.Press("School");
    // The major was picked in row 1 but is dropped from row 0, where the page has it once it is
    // being studied.
    for (const char* button : {"majors.0.dropBtn", "Yes"}) player.Press(button);
    DialogTexts();
    EXPECT_FALSE(IsInSchool(Life()));

    // Turning the switch on asks for a confirmation, turning it off takes a single press.
    for (const char* button : {"studyHarderToggle", "Study"}) player.Press(button);
    EXPECT_TRUE(Life().studyingHarder);
    player.Press("studyHarderToggle");
    EXPECT_FALSE(Life().studyingHarder);
}

TEST_F(School, OffersNoUniversityToAPrisoner) {
    SetAge(17);
    Life().isJailed = true;
    Study();
    EXPECT_THAT(DialogTexts(), IsEmpty());
    // Besides getting no offer at 18, a prisoner is turned away when applying directly.
    Enroll(ARTS);
    EXPECT_FALSE(IsInSchool(Life()));
}

TEST_F(School, TakesInAChildFromASaveWithoutIt) {
    SetAge(15);
    // Emptied before saving, so the loaded child of 15 has no school at all. The game has to work
    // out from the age that this is high school with one year done.
    Life().enrolledEduID.clear();
    Life().eduHistory.clear();
    SaveDataManager::instance->Save();
    player.Restart();
    player.AnswerAll();
    player.TryPress("Continue");
    EXPECT_EQ(GetStudyString(Life()), "High School");
    EXPECT_EQ(GetYearsCompleted(Life(), HIGH_SCHOOL_ID), 1);
}

TEST_F(School, AClassIsPaidByTheYearlyBillAndItsSwitchSaysWhatHolds) {
    const std::string speech = "extraClassObjList.1.toggleHelper";
    SetAge(30);
    // One dollar short of the yearly price. The next attempt has exactly enough, which pins down
    // the limit.
    Life().money = 19'999;
    OpenClasses();
    player.Press(speech);
    EXPECT_THAT(DialogTexts(), Contains(HasSubstr("enough money")));
    EXPECT_EQ(player.Shows(speech), "[off]");

    Life().money = 20'000;
    player.Press(speech);
    player.Press("Never Mind");
    EXPECT_EQ(player.Shows(speech), "[off]");
    player.Press(speech);
    player.Press("Join");
    // Joining takes no money. The price turns up in the yearly bill instead.
    EXPECT_EQ(Life().money, 20'000);
    EXPECT_EQ(AssetManager::instance->ledger.CalculateBill(Life()), 20'000);

    // Starts away from the upper limits so that the whole gain shows: 5 to 9 points of charisma
    // and 15 to 29 of leadership.
    Life().stats[Stat::charisma] = 50;
    Life().GetTraits()[Trait::LEADERSHIP] = 0;
    Study();
    DialogTexts();
    EXPECT_NEAR(Life().stats.at(Stat::charisma), 57, 2);
    EXPECT_NEAR(Life().GetTraits().at(Trait::LEADERSHIP), 22, 7);

    // Leaving asks first as well, and the switch stays on until "Stop" is pressed.
    player.Press(speech);
    player.Press("Never Mind");
    EXPECT_EQ(player.Shows(speech), "[on]");
    player.Press(speech);
    player.Press("Stop");
    EXPECT_EQ(GetYearlyClassCosts(Life()), 0);
}

TEST_F(School, AClassIsJoinedWithWhatTheOthersLeave) {
    SetAge(30);
    Life().money = 60'000;
    const auto join = [](ExtraClass extraClass) {
        Education().EnrollExtraClass(extraClass);
        // at(0) throws if joining brought up no dialog, so a missing answer can't pass unnoticed.
        return DialogTexts().at(0);
    };
    join(ExtraClass::SPEECH);
    // Speech takes $20,000 of the $60,000, and with the circus the year would come to $70,000, so
    // the class is refused.
    EXPECT_THAT(join(ExtraClass::CLOWN), HasSubstr("circus training and keep all that you've joined, $70,000"));
    Life().joinedGym = Life().givingCharity = true;  // For $500.
    Life().charityAmount = 100;
    join(ExtraClass::TUTORING);
    // Speech and tutoring make $40,000. Martial arts, the gym and charity add $20,600, which is
    // $600 more than there is.
    EXPECT_THAT(join(ExtraClass::MARTIAL_ARTS), HasSubstr("$60,600"));
    // Neither refused class has been added to the costs.
    EXPECT_EQ(GetYearlyClassCosts(Life()), 40'000);
}

TEST_F(School, AClassTellsTheGainThatCame) {
    SetAge(30);
    Life().extraClasses[int(ExtraClass::TUTORING)] = true;
    // From 98 the class can give its 2 points of intelligence. At 100 there is no room, and the
    // diary has to say so while discipline still grows.
    for (const auto& [before, told] :
         {std::pair(98, "improved my traits and stats!"), {100, "but my intelligence can't get any better."}}) {
        Life().stats[Stat::intelligence] = before;
        Study();
        DialogTexts();
        EXPECT_THAT(LastInDiary(), testing::AllOf(HasSubstr(told), HasSubstr("Discipline: +")));
        // Compares two truths: "+2" has to be there when the year began at 98 and must be missing
        // when it began at 100.
        EXPECT_EQ(LastInDiary().find("Intelligence: +2") != std::string::npos, before == 98) << LastInDiary();
    }
}

TEST_F(School, ApplyingSaysWhatARejectionCostsWhereItMayCome) {
    // 99 is the highest intelligence that still risks a rejection, 100 the first that doesn't.
    for (const int intelligence : {99, 100}) {
        SCOPED_TRACE(intelligence);
        const auto expectWarning = [&](const char* button) {
            const ui::Button& answer = dynamic_cast<ui::Button&>(*player.Look(button));
            EXPECT_EQ(answer.GetExtraText(), intelligence < 100 ? "Can cost 5 happiness" : "");
            player.Press(button);
            DialogTexts();
        };
        SetAge(17);
        Life().stats[Stat::intelligence] = intelligence;
        Study();
        ModalManager::instance->Front()->Close();
        engine::Settle();
        expectWarning("Apply Now");

        // The first application may have been accepted, so the enrollment is cleared to make a
        // second one possible.
        Life().enrolledEduID.clear();
        // Not by Enroll, which would answer the dialog before its button could be looked at.
        Education().EnrollUniversity(ARTS);
        engine::Settle();
        expectWarning("Yes");
    }
}

TEST_F(School, ARejectionShowsWhatItCosts) {
    SetAge(20);
    std::string news;
    // Rejection is a matter of chance even at 0 intelligence, so it tries up to 50 times. Stats
    // and enrollment are reset for each try, and 50 happiness leaves room for the loss of 5.
    for (int tries = 0; tries < 50 && news.find("rejected") == std::string::npos; tries++) {
        Life().stats[Stat::intelligence] = 0;
        Life().stats[Stat::happiness] = 50;
        Life().enrolledEduID.clear();
        Education().EnrollUniversity(ARTS);
        news = DialogTexts().back();
    }
    EXPECT_THAT(news, HasSubstr("Happiness: -5"));
}

TEST_F(School, StudyingHarderCostsHappinessWhileThereIsSomethingToGain) {
    struct Case {
        int intelligence, happiness;
        bool learns, goesOn;
    };
    SetAge(30);
    // In turn: learning at a price, nothing left to learn and so no price, and too little
    // happiness to go on. 6 is enough to continue, while 5 turns the switch off and tells the
    // player.
    for (const Case& c : {Case{50, 6, true, true}, Case{100, 50, false, true}, Case{50, 5, false, false}}) {
        Life().stats[Stat::intelligence] = c.intelligence;
        Life().stats[Stat::happiness] = c.happiness;
        Life().studyingHarder = true;
        Study();
        EXPECT_EQ(Life().stats.at(Stat::intelligence) > c.intelligence, c.learns);
        EXPECT_EQ(Life().stats.at(Stat::happiness) < c.happiness, c.learns);
        EXPECT_EQ(Life().studyingHarder, c.goesOn);
        EXPECT_EQ(DialogTexts().empty(), c.goesOn);
    }
}

TEST_F(School, StrangersAreNoFurtherThanTheirAgeAllows) {
    // Strangers are drawn at random, hence the many tries. A four-year degree begun at 18 can't be
    // finished by 21.
    for (int i = 0; i < 60; i++) {
        const auto young = Partner::Create(Gender::any, "Ghana", 18, 21);
        EXPECT_THAT(young->edu->GetCompletedHigherEduSpecs(), IsEmpty());
        EXPECT_LE(young->job->jobLevel, young->age < 21 ? 0 : 1);
        EXPECT_FALSE(young->studyingHigherEdu && young->job->company);
    }
}

}  // namespace
