// Where the special careers meet each other and the rest of a life. Each tells its way in and out in its playtest/
// folder, and all of these tests are run for each.
#include "careers/sports/SportSwitches.h"
#include "core/EventsManager.h"
#include "core/SecureGameData.h"
#include "core/actions/Telling.h"
#include "life/activities/jail/JailManager.h"
#include "life/activities/work/CareerManager.h"
#include "life/activities/work/Job.h"
#include "life/assets/residence/ResidenceData.h"
#include "life/people/SocialManager.h"
#include "life/people/children/Child.h"
#include "player/Crosser.h"
#include "player/LifeWatcher.h"
#include "player/SavedLife.h"
#include "progression/SpecialCareers.h"
#include "progression/playtest/CareerWay.h"
#include "save/SaveDataManager.h"
#include "save/SaveSlotUtils.h"
#include "staticdata/DatabaseHelper.h"
#include "support/LifeTest.h"
#include "support/YearlyLines.h"
#include "ui/home/HomeScreenManager.h"

namespace {

using testing::HasSubstr;
using testing::Not;
using ZtUtils::EnumName;

// Stands for a life outside the special careers. Passed as the career to ExpectWordsOf, it makes
// no words due, so a trace of any career's words fails the test.
constexpr CareerWay* NO_CAREER = nullptr;
// Bounds the loop over answers in TheGameIsKilledOnTheWayIn, which has no end of its own while
// dialogs keep coming.
constexpr int MOST_ANSWERS = 200;
// Around each place where a career has a share in the year.
constexpr const char* STEPS[] = {"Weight", "Career end", "Sports", "Misc", "Special career"};

const std::vector<CareerWay>& Ways() { return Enlist<CareerWay>::All(); }

// The text has the words of that career, and those of no other.
void ExpectWordsOf(const CareerWay* current, std::string CareerWay::* words, const std::string& text) {
    for (const CareerWay& way : Ways()) {
        // Compares the words and not the careers, so that two careers which share a phrase are
        // both due when either is current. With no current career nothing is due.
        const bool isDue = current && current->*words == way.*words;
        // An athlete's obituary may still tell of a team career that she has left, so finding
        // those words is no failure there, and neither is missing them.
        const bool mayStay = way.hasTeam && words == &CareerWay::obituaryWords;
        // An empty string is found in any text, so a career without such words has to be skipped,
        // or it would fail wherever it isn't due.
        if ((way.*words).empty() || (mayStay && !isDue)) continue;
        EXPECT_EQ(text.find(way.*words) != text.npos, isDue) << way.*words << " in:\n" << text;
    }
}

// Gives so many answers, and none to the dialog after them.
struct Ditherer : Crosser {
    // A type of its own, so that the catch in KillGameOnTheWayIn takes this stop and lets real
    // errors through.
    struct Stops {};

    Ditherer(Player& player, int answers) : Crosser(player), answersLeft(answers) {}
    bool AnswerOwnDialog() override {
        // The count is tested before it drops. With two answers the first two dialogs are answered
        // and the third throws; with none the very first does. The throw leaves that dialog open,
        // which is the state in which the game is to be killed.
        if (answersLeft-- == 0) throw Stops();
        return Crosser::AnswerOwnDialog();
    }

    int answersLeft;
};

// Ada is twenty-five and well off, and has a daughter who is close to her.
struct Crossings : LifeTest, testing::WithParamInterface<Tier2Type> {
    Crossings() {
        SetAge(25);
        Life().money = 1'000'000;
        Life().children.push_back(Child::Create(Gender::female, nullptr, false, 5));
        MoveIn(Life(), Relationship::CHILD, *Life().children.back());
        Telling::ShowAndSave();
    }

    static void Cheer() {
        for (const Stat stat : {Stat::health, Stat::happiness}) Life().stats[stat] = 100;
        Telling::ShowAndSave();
    }
    // Matches take longer than all else: she plays one when her habits ask for it, and no year waits for any.
    static void KeepSeasonsShort() {
        SportSwitches& sports = SportsUtils::Switches();
        sports.oneMatchGen = sports.shortMatches = sports.skipMatchCheck = true;
    }
    // For a while only what the test does befalls her.
    struct Calm {
        Calm() {
            Set(true);
            Cheer();
        }
        ~Calm() { Set(false); }
        // The end of a calm sets these flags to false and not to what they were, so a calm inside
        // another would end the outer one too. Seasons stay short either way.
        static void Set(bool isCalm) {
            EventsManager& events = *EventsManager::instance;
            events.disableRandomDeath = events.disableGeneralEvents = events.disableInjuries = isCalm;
            SocialManager::instance->disableRelationshipDeaths = isCalm;
            KeepSeasonsShort();
        }
    };

    // Brings her into a career from wherever the last step left her. Jail and waiting dialogs come
    // first, as they would stand in the way. A refusal throws, because an assertion in a helper
    // would leave just the helper and let the test go on without the career.
    void Enter(const CareerWay& career) {
        // She may have been raided.
        if (Life().isJailed) JailManager::instance->LeaveJail(false);
        engine::Settle();
        crosser.AnswerDialogs();
        KeepSeasonsShort();
        if (!crosser.Enter(career.career))
            throw std::runtime_error(fmt::format("She did not get into {}:\n{}", EnumName(career.career), Diary()));
    }
    // False when she was in, and no dialog was left, before she had given that many answers.
    bool KillGameOnTheWayIn(int answers) {
        KeepSeasonsShort();
        try {
            // Getting through without the stop means that there were no more dialogs than answers.
            // The caller takes the false as the end of its loop.
            EXPECT_TRUE(Ditherer(player, answers).Enter(way.career)) << player.Describe();
            return false;
        } catch (Ditherer::Stops) {}
        // The dialog that got no answer is still open at this point. What the game shows after the
        // kill is then answered by the ordinary crosser, which has no limit.
        player.Kill();
        crosser.AnswerDialogs();
        return true;
    }
    static void TakeAJob() {
        CareerManager::instance->SetJob(
            std::make_shared<Job>(DatabaseHelper::instance->GetJob(EduLevel(), Job::TOP_LEVEL)));
    }
    void EnterAndPlay() {
        Enter(way);
        Play();
    }
    // Spends what a year offers without ending it. Her age moves on in LiveAYear, so a test that
    // wants both calls both.
    void Play() {
        const Calm calm;
        crosser.SpendTheYear();
    }

    // Gives what the diary has gained.
    std::string LiveAYear() {
        const Calm calm;
        // The diary is cut at its old length, so its older part has to stay as it was. If it had
        // 120 characters and now has 150, the last 30 are the year.
        const size_t known = Diary().size();
        LifeReport report;
        LifeWatcher(player, report).WatchYear([&] { crosser.GrowOlder(); });
        return Diary().substr(known);
    }
    // Besides the words of the career it rules out a salary from an ordinary job, so with
    // NO_CAREER she has to be without a job as well.
    void ExpectAYearOf(const CareerWay* career) {
        const std::string year = LiveAYear();
        ExpectWordsOf(career, &CareerWay::yearWords, year);
        EXPECT_THAT(year, Not(HasSubstr("I received my salary")));
    }

    // Checks the career from several sides: its type, its record, the panel behind the tab, the
    // job title and the income. The type and the record are apart because a team career can go on
    // in name with its record gone, as it does in jail; hasRecord is false for that.
    void ExpectToBeIn(const CareerWay* career, bool hasRecord = true) {
        ASSERT_EQ(CareerWay::Of(Life().currentTier2), career);
        for (const CareerWay& other : Ways())
            EXPECT_EQ(other.hasRecord(Life()), &other == career && hasRecord) << EnumName(other.career);
        ASSERT_TRUE(crosser.OpenTab("Career")) << player.Describe();
        // Jail comes before the career here: a prisoner sees the jail's panel whatever career she
        // still has.
        const std::string panel = Life().isJailed ? "JailPanel" : career ? career->panel : "CareerPanel";
        EXPECT_EQ(HomeScreenManager::instance->activePanel.Get()->Name(), panel);
        if (Life().isJailed || Life().IsMinor()) return;
        if (career) EXPECT_NE(Life().GetJobTitle(), "Unemployed");
        ASSERT_TRUE(crosser.OpenTab("Assets", "Finances"));
        ExpectWordsOf(career, &CareerWay::income, player.Reads());
    }

    // Those that the diary tells of.
    int YearsInCareer() const {
        const std::string diary = Diary();
        int years = 0;
        // Without the check for empty words the search would match at every position and count the
        // length of the diary. Moving on by one character is enough to leave a match behind.
        for (size_t at = 0; !way.yearWords.empty() && (at = diary.find(way.yearWords, at)) != diary.npos; at++) years++;
        return years;
    }

    // A break costs an athlete her team. She lives one year without its words and has to enter
    // again, while those in the other careers simply go on.
    void ExpectToGoOnAfterABreak() {
        if (way.hasTeam) {
            ExpectToBeIn(&way, false);
            ExpectAYearOf(NO_CAREER);
            Enter(way);
        }
        ExpectToBeIn(&way);
        ExpectAYearOf(&way);
        Play();
    }

    // Gives the obituary.
    std::string Die() {
        // Ends her life at once, without a year around it. Use DieAfter where the death has to
        // fall between two steps of a year.
        Life().anotherYearsLeft = 0;
        EventsManager::instance->PlayerDeath();
        engine::Settle();
        if (!player.SeesDeath()) throw std::runtime_error("There is no obituary:\n" + player.Describe());
        player.Wait(30);  // Good news may still be told beside it.
        return player.Reads();
    }

    void DieAfter(const char* step) {
        Life().anotherYearsLeft = 0;
        Cheer();
        KeepSeasonsShort();
        // This only sets the death up; the year that follows carries it out. The order matters,
        // since GrowOlder would otherwise end a year in which nobody dies.
        crosser.DieAfter(step);
        crosser.GrowOlder();
    }

    // The parameter was taken from Ways, so the lookup finds an entry. It has to be the entry in
    // that very list, because tests compare addresses and use this one as the end of a span.
    const CareerWay& way = *CareerWay::Of(GetParam());
    Crosser crosser{player};
};

// GoogleTest asks for these when it registers the tests, after static initialisation, so the list
// of careers has to be filled by then.
std::vector<Tier2Type> Careers() {
    std::vector<Tier2Type> careers;
    for (const CareerWay& way : Ways()) careers.push_back(way.career);
    return careers;
}

}  // namespace

INSTANTIATE_TEST_SUITE_P(EachCareer, Crossings, testing::ValuesIn(Careers()),
                         [](const auto& test) { return std::string(EnumName(test.param)); });

using CareerWays = GameTest;

TEST_F(CareerWays, EveryRowOfTheTableHasOne) {
    for (const CareerRow& row : SpecialCareers::instance->rows) {
        const CareerWay* way = CareerWay::Of(row.type);
        ASSERT_TRUE(way) << EnumName(row.type) << " needs a CareerWay in its playtest/ folder";
        // A career may go without obituary words if its row has no obituary. With one, empty words
        // would make ExpectWordsOf skip it silently.
        EXPECT_FALSE(row.obituary && way->obituaryWords.empty()) << EnumName(row.type);
        EXPECT_TRUE(row.confirmLeave) << EnumName(row.type) << " could be lost without a question";
    }
}

// There and back again, so each has only those before it in the list to see to.
TEST_P(Crossings, ToAndFromEveryOtherCareer) {
    EnterAndPlay();
    // The span ends before this career, so each pair is met once and in both directions. The third
    // in the list goes to the first and back, then to the second and back; the first in the list
    // has no partner and just plays, then dies.
    for (const CareerWay& other : std::span(Ways().data(), &way)) {
        for (const CareerWay* next : {&other, &way}) {
            SCOPED_TRACE(fmt::format("from {} to {}", EnumName(*Life().currentTier2), EnumName(next->career)));
            Enter(*next);
            if (next == &other) KillAndCompare(player);
            ExpectToBeIn(next);
            ExpectAYearOf(next);
            // An athlete's habit would retire at her age.
            if (!next->hasTeam) Play();
        }
    }
    ExpectWordsOf(&way, &CareerWay::obituaryWords, Die());
}

TEST_P(Crossings, FromAJobAndOutAgain) {
    TakeAJob();
    // Ten years in the old job must not count for the new career. If they were carried over, the
    // next year could bring a life point for them, which the comparison of currLPGain below would
    // show.
    Life().timeInRole = 10;
    Enter(way);
    KillAndCompare(player);
    ExpectToBeIn(&way);
    const int lifePoints = Life().currLPGain;
    ExpectAYearOf(&way);
    EXPECT_EQ(Life().currLPGain, lifePoints) << "for the decade in her job";

    ASSERT_TRUE(crosser.Retire()) << player.Describe();
    KillAndCompare(player);
    ExpectToBeIn(NO_CAREER);
    EXPECT_EQ(Life().GetJobTitle(), "Unemployed");
    EXPECT_FALSE(Life().obitDataList.empty()) << "The last page forgets the career";
    ExpectAYearOf(NO_CAREER);
    // Once she has retired, the obituary must be free of every career's words, except that those
    // of a team may remain.
    ExpectWordsOf(NO_CAREER, &CareerWay::obituaryWords, Die());
}

TEST_P(Crossings, IntoJailAndOut) {
    EnterAndPlay();
    crosser.GoToJail();
    ASSERT_TRUE(Life().isJailed);
    // Two years make the first LiveAYear end inside the jail and the second one outside. The test
    // fixes the sentence itself so that this doesn't hang on what the court gave.
    Life().yearsRemaining = Life().yearsSentenced = 2;
    Telling::ShowAndSave();
    ExpectToBeIn(&way, !way.hasTeam);
    // Asks the crosser directly. The fixture's Enter would let her out of jail first, and would
    // throw at the refusal that is wanted here.
    for (const CareerWay& other : Ways())
        if (&other != &way) EXPECT_FALSE(crosser.Enter(other.career)) << EnumName(other.career);

    LiveAYear();
    KillAndCompare(player);
    ExpectToBeIn(&way, !way.hasTeam);
    LiveAYear();
    EXPECT_FALSE(Life().isJailed);
    ExpectToGoOnAfterABreak();
}

TEST_P(Crossings, Abroad) {
    EnterAndPlay();
    // Where the career forbids it she stays, and the rest of the test then shows that the refused
    // move did the career no harm.
    EXPECT_EQ(crosser.Emigrate(), !way.forbidsEmigrating);
    KillAndCompare(player);
    ExpectToGoOnAfterABreak();
}

TEST_P(Crossings, ThroughDeathAndRevival) {
    EnterAndPlay();
    const std::string obituary = Die();
    ExpectWordsOf(&way, &CareerWay::obituaryWords, obituary);
    KillAndCompare(player);
    // After a restart the obituary may lie behind the home screen, and this button leads back to
    // it. The text has to be the same to the letter.
    if (!player.SeesDeath()) player.Press("newGameBtn");
    EXPECT_EQ(player.Reads(), obituary);

    ASSERT_TRUE(crosser.Revive());
    ExpectToBeIn(&way);
    ExpectAYearOf(&way);
    KillAndCompare(player);

    // Sets up a death in a year that this life doesn't live, as Die ends it directly. The
    // newborn's year at twenty-five passes the same step, and she must survive it.
    crosser.DieAfter("Weight");
    Die();
    crosser.BeBorn();
    SetAge(25);
    ExpectToBeIn(NO_CAREER);
    ExpectAYearOf(NO_CAREER);
    EXPECT_FALSE(Life().isDead) << "of what was meant for the life before";
}

TEST_P(Crossings, ToAnHeir) {
    EnterAndPlay();
    // At fifteen the heir is still a minor with her sixteenth birthday ahead, so an inherited
    // career must not be there yet when she takes over, but must be once she is grown up.
    Life().children.front()->age = 15;
    Life().children.front()->closeness = 100;
    // Has to be read before the death, since Life() is the daughter's afterwards.
    const bool isInherited = !SpecialCareers::Of(Life())->inheritance.empty();
    Die();
    for (const char* button : {"playAsChildBtn", "playAsBtn", "selectBtn"}) player.Press(button);
    crosser.AnswerDialogs();
    ASSERT_EQ(Life().generationNum, 2);
    EXPECT_FALSE(Life().InT2Career());
    KillAndCompare(player);

    // She says yes to all that she is offered.
    player.answers = Player::Answers::FIRST;
    for (Patience patience; Life().IsMinor(); patience.Wane()) LiveAYear();
    player.answers = Player::Answers::RANDOM;
    const CareerWay* career = isInherited ? &way : NO_CAREER;
    KillAndCompare(player);
    ExpectToBeIn(career);
    Play();
    ExpectWordsOf(career, &CareerWay::obituaryWords, Die());
}

// The other life is in the same career, where the most can be mixed up.
TEST_P(Crossings, ToAnotherSlotAndBack) {
    EnterAndPlay();
    std::string lives[2] = {SavedText()};
    crosser.BeBorn();
    SetAge(30);
    ExpectToBeIn(NO_CAREER);
    EnterAndPlay();
    lives[1] = SavedText();

    // The first two rounds compare each slot with what was saved before the switching began. The
    // third returns to slot 0 and compares it with what the first round left there, so it also
    // shows that the year lived in slot 1 didn't touch it.
    for (const int slot : {0, 1, 0}) {
        crosser.SwitchToSlot(slot);
        // The comparison comes before dialogs are answered or a year is lived, because both may
        // change the life.
        ExpectTheLifeOf(lives[slot]);
        EXPECT_EQ(SaveSlotUtils::GetSaveSlotData(slot)->jobTitle, Life().GetJobTitle());
        crosser.AnswerDialogs();
        ExpectToBeIn(&way);
        ExpectAYearOf(&way);
        lives[slot] = SavedText();
    }
    KillAndCompare(player);
}

TEST_P(Crossings, TheGameIsKilledInMidYear) {
    EnterAndPlay();
    for (const char* step : STEPS) {
        SCOPED_TRACE(step);
        const Calm calm;
        crosser.KillGameAfter(step);
        // A killed year must come back unlived, so she is still twenty-five after all five of the
        // steps.
        ASSERT_EQ(Life().age, 25);
    }
    ExpectToBeIn(&way);
    // For all these beginnings she is paid once.
    LiveAYear();
    // The bool counts as a number here: one paid year if the career has words for it, and zero if
    // it has none to search for.
    EXPECT_EQ(YearsInCareer(), !way.yearWords.empty()) << Diary();
}

TEST_P(Crossings, WhatComesEveryYearIsSmallPrint) {
    constexpr int YEARS = 5;
    Enter(way);
    for (int year = 0; year < YEARS; year++) {
        Play();
        LiveAYear();
    }
    auto lines = YearlyLines(YEARS).large;
    // These are news whenever they come, and with some luck that is nearly every year.
    for (const char* news : {"I have reached Fame Level !",
                             "Due to my high notoriety the authorities have deployed officers to arrest me!"})
        lines.erase(news);
    // With five years the limit is four: a large line may come in up to three of them, and one
    // that comes in four or five is taken for routine.
    for (const auto& [line, years] : lines) EXPECT_LT(years, YEARS - 1) << line << " stands large";
}

// In each dialog in turn. She comes back with all of what she had, or with all of the new career.
TEST_P(Crossings, TheGameIsKilledOnTheWayIn) {
    // The hero can't be her own past, so she comes from the tuber instead.
    const CareerWay* other = CareerWay::Of(way.career == Tier2Type::HERO ? Tier2Type::TUBER : Tier2Type::HERO);
    for (const CareerWay* before : {other, static_cast<const CareerWay*>(NO_CAREER)}) {
        // No career leads straight to a company.
        if (before && way.career == Tier2Type::CEO) continue;
        // Each round starts over and gets one dialog further before the kill: none answered, then
        // one, then two. It ends with the first round in which she gets in before the answers run
        // out.
        for (int answers = 0;; answers++) {
            ASSERT_LT(answers, MOST_ANSWERS) << player.Describe();
            SCOPED_TRACE(fmt::format("from {}, after {} answers", before ? before->style : "a job", answers));
            // The last round may have left her in jail, in the new career or in the old one. These
            // steps put her back to the start, or the next round would begin from somewhere else.
            if (Life().isJailed) JailManager::instance->LeaveJail(false);
            if (before && Life().currentTier2 != before->career) Enter(*before);
            if (!before && Life().InT2Career()) ASSERT_TRUE(crosser.Retire()) << player.Describe();
            if (!before) TakeAJob();
            if (!KillGameOnTheWayIn(answers)) {
                // If she got in without any answer, there was no dialog to be killed in and the
                // test has shown nothing.
                EXPECT_GT(answers, 0);
                break;
            }
            const bool isIn = Life().currentTier2 == way.career;
            ExpectToBeIn(isIn ? &way : before);
            // She has a paid job in just one of three cases: she came from a job and the new
            // career didn't take hold. In either career the salary has to be gone.
            EXPECT_EQ(Life().currJob && Life().currJob->salary > 0, !isIn && !before);
            if (isIn) ExpectAYearOf(&way);
        }
    }
}

TEST_P(Crossings, SheDiesInMidYearAndComesBackForTheRestOfIt) {
    EnterAndPlay();
    int years = 0;
    for (const char* step : STEPS) {
        SCOPED_TRACE(step);
        DieAfter(step);
        ASSERT_TRUE(player.SeesDeath()) << player.Describe();
        ExpectWordsOf(&way, &CareerWay::obituaryWords, player.Reads());
        KillAndCompare(player);
        ASSERT_TRUE(crosser.Revive());
        ExpectToBeIn(&way);
        // Each step stands for one year, begun before the death and finished after the revival.
        // Whether she died before or after the pay, it must count once, so the five steps give
        // five paid years, or zero for a career without year words.
        years += !way.yearWords.empty();
        EXPECT_EQ(YearsInCareer(), years) << Diary();
    }
    ExpectAYearOf(&way);
}

// Whatever becomes of her sixteenth birthday.
TEST_P(Crossings, BornIntoIt) {
    if (!SpecialCareers::Find(way.career)->comeOfAge) return;
    // Each entry is a way through the year of the birthday. "Born to it" is the step that brings
    // the career, so the deaths before and after it show that it is neither lost nor left half
    // done.
    const std::pair<const char*, std::function<void()>> birthdays[] = {
        {"lived", [&] { LiveAYear(); }},
        {"killed", [&] { crosser.KillGameAfter("Born to it"), LiveAYear(); }},
        {"in jail", [&] { crosser.GoToJail(), Life().yearsRemaining = 1, LiveAYear(); }},
        {"died before", [&] { DieAfter("Weight"), crosser.Revive(), LiveAYear(); }},
        {"died after", [&] { DieAfter("Born to it"), crosser.Revive(), LiveAYear(); }},
    };
    for (const auto& [name, birthday] : birthdays) {
        SCOPED_TRACE(name);
        Die();
        crosser.BeBorn(way.career);
        EXPECT_THAT(Diary(), HasSubstr(ui::PlainText(SpecialCareers::Find(way.career)->birthLine)));
        KillAndCompare(player);
        // The year that follows takes her from fourteen to fifteen, still without a record. The
        // birthday itself is then the next year, which the table's entry lives in its own way.
        SetAge(14);
        ExpectAYearOf(NO_CAREER);
        EXPECT_FALSE(way.hasRecord(Life()));

        birthday();
        EXPECT_TRUE(way.hasRecord(Life()));
        KillAndCompare(player);
        ExpectToBeIn(&way);
        for (Patience patience; Life().IsMinor(); patience.Wane()) LiveAYear();
        Play();
        ExpectAYearOf(&way);
    }
}
