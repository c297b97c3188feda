/*
 * Walks a life into, through and out of special careers, with a table of three made-up rows in
 * SpecialCareers. The rows' callbacks append notes to one shared list, so a test can compare
 * exactly which of them the progression code called, and in what order. A test usually opens a
 * career with OpenDoorTo, presses its button and then answers the dialogs through player. The
 * life, the account and the managers are global, so the fixture's constructor brings them to a
 * known state first.
 */
#include "careers/ceo/Company.h"
#include "core/EventsManager.h"
#include "core/GameController.h"
#include "core/SecureGameData.h"
#include "core/generations/GenerationsHelper.h"
#include "engine/Loop.h"
#include "life/activities/work/Job.h"
#include "life/fame/FameCard.h"
#include "life/people/children/Child.h"
#include "meta/lifepoints/LpUtils.h"
#include "progression/ProgressionUtils.h"
#include "progression/SpecialCareerListData.h"
#include "progression/SpecialCareers.h"
#include "progression/T2PrereqCheckData.h"
#include "progression/Tier2StaticData.h"
#include "progression/achievements/AchievementManager.h"
#include "progression/playtest/OpenDoors.h"
#include "support/LifeTest.h"
#include "ui/home/HomeScreenManager.h"
#include "ui/modal/ModalManager.h"
#include "ui/tabs/TabManager.h"

using namespace ProgressionUtils;
using enum Tier2Type;
using testing::ElementsAre;
using testing::HasSubstr;

namespace {

// Three careers that only note what is asked of them, in place of the game's.
struct CareerDoors : LifeTest {
    CareerDoors() {
        EventsManager::instance->disableGeneralEvents = EventsManager::instance->disableRandomDeath = true;
        Account().achievements.clear();
        Account().unlockedTiers = SecureGameData().unlockedTiers;
        // The callbacks hold the address of this fixture, so the rows may be used only while it
        // lives. Fields that a row leaves out keep their defaults: LEADER has no begin or leave,
        // and only SOCCER asks before it is left.
        SpecialCareers::instance->rows = {
            {.type = HERO,
             .begin = Note("hero begins"),
             .comeOfAge = Note("hero comes of age"),
             .birthLine = "I was born with a cape.",
             .leave = Note("hero leaves"),
             .dropRecord = [this](GameData&) { calls.push_back("hero is dropped"); },
             .yearEnd = Note("hero's year ends"),
             .year = [this]() -> Task<> { return SlowYear(); },
             .panel = [this] { return panel; },
             .updateTab = Note("hero is shown"),
             .obituary = [](const GameData&) { return "You wore a cape."; }},
            {.type = LEADER, .choose = Note("leader chooses"), .inheritance = "Nation"},
            {.type = SOCCER,
             .begin = Note("soccer begins"),
             .confirmLeave = AskToLeave,
             .leave = Note("soccer leaves")},
        };
    }

    // Captures what by value, because the action runs long after the argument is gone.
    ui::Action Note(std::string what) {
        return [this, what] { calls.push_back(what); };
    }
    // The note comes three frames late, so it shows in calls only if the task is allowed to run to
    // its end.
    Task<> SlowYear() {
        co_await engine::Frames(3);
        calls.push_back("hero's year");
    }
    static Task<bool> AskToLeave() {
        co_return bool(co_await ModalManager::instance->CreateGenericYesNoModal({"Leave the team?"}));
    }

    // Settling lets the dialogs that the button brings up appear before the test reads them.
    static void PressButtonOf(Tier2Type career) {
        OnT2ButtonPressed(career);
        engine::Settle();
    }
    // Confirms only the first dialog. A further question, such as the team's "Leave the team?", is
    // left open for the test to answer.
    void Enter(Tier2Type career) {
        OpenDoorTo(career);
        PressButtonOf(career);
        player.Press("Ok");
    }

    // Never cleared during a test, so an expected list must name everything since the test began.
    std::vector<std::string> calls;
    // One shared object, since the test compares the active panel by identity and not by content.
    const std::shared_ptr<ui::Screen> panel = std::make_shared<FameBadge>();
};

}  // namespace

TEST_F(CareerDoors, OnlyACareerWithARowIsOffered) {
    std::vector<Tier2Type> offered;
    for (const SpecialCareerListData& row : GetSpecialCareersDataList()) {
        offered.push_back(row.tier2Type);
        EXPECT_NE(row.buttonData.reqText, "") << "A lock says what opens it";
    }
    EXPECT_THAT(offered, ElementsAre(HERO, LEADER, SOCCER));

    // This completes TUBER's tier, but TUBER has no row, so no dialog may announce it and the shop
    // may not show the Webcam.
    AchievementManager::DebugCompleteAllAchievementsInList({AchievementUtils::CHARISMA});
    engine::Settle();
    EXPECT_TRUE(InCompletedTierList(TUBER));
    EXPECT_FALSE(player.HasDialog());
    player.Press("lpShopBtn");
    EXPECT_THAT(player.Reads(), testing::AllOf(HasSubstr("Podium"), testing::Not(HasSubstr("Webcam"))));
}

TEST_F(CareerDoors, ARowNamesThePriceOfAnItemThatIsStillToBuy) {
    // Fetches the list anew on each call, since the lock text changes as requirements are met.
    // Index 1 is LEADER, the second row.
    const auto lockOfLeader = [] { return ui::PlainText(GetSpecialCareersDataList().at(1).buttonData.reqText); };
    // With the achievements done, only the item is missing, so the lock names its price. An empty
    // text means the career is open.
    AchievementManager::DebugCompleteAllAchievementsInList(GetStaticData(LEADER)->requiredAchievements);
    EXPECT_EQ(lockOfLeader(), "Buy the Podium for 85 life points");
    OpenDoorTo(LEADER);
    EXPECT_EQ(lockOfLeader(), "");
}

TEST_F(CareerDoors, WhatIsMissingIsListedAndLeadsToWhereItCanBeHad) {
    // One year short of 16, so that achievements, item and age are all missing at once.
    SetAge(15);
    PressButtonOf(HERO);
    EXPECT_THAT(player.Reads(),
                testing::ContainsRegex("become a hero.*achievements for Hero.*Emblem of Justice.*Reach age 16"));
    player.Press("detailsContainer.0.selectBtn");
    EXPECT_THAT(player.Reads(), HasSubstr("Reach maximum positive karma"));

    // This meets the achievement requirement, so the next hint is about the emblem.
    AchievementManager::UpdateAchievement(AchievementUtils::KARMA_GOOD, 50, false);
    engine::Settle();
    EXPECT_THAT(player.Reads(), HasSubstr("Purchase the Emblem of Justice"));
    player.Press("Go to Shop");
    EXPECT_TRUE(player.Look("lpBaitBtn"));
    player.Press("closeBtn");
    // A second check must not bring the same dialog up again.
    AchievementManager::instance->CheckAchievements();
    engine::Settle();
    EXPECT_FALSE(player.HasDialog()) << "It is celebrated once";

    // The player is still 15, so the emblem can be bought but does not start the career.
    player.Press("bannerBtn");
    player.Press("Buy");
    player.Press("Okay");
    EXPECT_THAT(player.Reads(), HasSubstr("The Emblem of Justice has no effect."));
    EXPECT_FALSE(Life().InT2Career());

    HandleT2PrereqTypeAction(T2PrereqType::COACH_LEVEL, TEAM_COACH);
    EXPECT_TRUE(TabManager::instance->IsOpen(PanelType::SKILLS));
}

TEST_F(CareerDoors, TheJailedTheDeadAndTheYoungStayOutside) {
    OpenDoorTo(LEADER);
    // Closes the dialog after reading it, so that the next refusal starts from a clear screen.
    const auto refusal = [&] {
        PressButtonOf(LEADER);
        const std::string text = player.Reads();
        player.Press("Okay");
        return text;
    };
    // The obstacles pile up: at 18 the age is no longer in the way, then prison is, and death is
    // named even though the life is still jailed.
    SetAge(17);
    EXPECT_THAT(refusal(), HasSubstr("not mature enough"));
    SetAge(18);
    Life().isJailed = true;
    EXPECT_THAT(refusal(), HasSubstr("In Prison"));
    Life().isDead = true;
    EXPECT_THAT(refusal(), HasSubstr("while you're dead"));
    // Not even LEADER's choose may run for someone who is refused.
    EXPECT_THAT(calls, ElementsAre());
}

TEST_F(CareerDoors, ARowServesTheYearTheTabAndTheEnd) {
    SetAge(16);
    // An ordinary job with a salary, so that entering the career has something to warn about and
    // to replace. The nine years in the role must not carry over either.
    Life().currJob = std::make_shared<Job>(
        Job{.title = "Baker", .salary = 1200, .company = std::make_shared<Company>(Company{.name = "Rye"})});
    Life().timeInRole = 9;
    OpenDoorTo(HERO);
    PressButtonOf(HERO);
    EXPECT_THAT(player.Reads(), HasSubstr("Your salary of $1,200/yr will end."));
    player.Press("Ok");
    EXPECT_EQ(Life().timeInRole, 0);
    EXPECT_TRUE(LpUtils::IsItemOn(LPItemType::JUSTICE));
    EXPECT_EQ(Life().GetJobTitle(), "Hero");
    player.Age();
    player.Press("Career");
    EXPECT_EQ(HomeScreenManager::instance->activePanel.Get(), panel);
    // The year's end comes first, then the slow year, and the tab is updated only when it is
    // opened.
    EXPECT_THAT(calls, ElementsAre("hero begins", "hero's year ends", "hero's year", "hero is shown"));

    EventsManager::instance->disableRandomDeath = false;
    EventsManager::instance->PlayerDeath();
    EXPECT_THAT(Life().deathMsg, HasSubstr("\n\nYou wore a cape."));
}

TEST_F(CareerDoors, EveryTenthYearInOneCareerEarnsALifePoint) {
    // As one who was born to it.
    Life().currentTier2 = HERO;
    // The career counts from 16, when a hero comes of age. Ten years from 15 lead to 25, whose
    // point is for the birthday; the tenth career year is complete at 26 and brings the second
    // point, and 27 brings none.
    SetAge(15);
    player.Age(10);
    EXPECT_EQ(Life().currLPGain, 1) << "for turning 25";
    player.Age();
    EXPECT_EQ(Life().currLPGain, 2);
    player.Age();
    EXPECT_EQ(Life().currLPGain, 2);
}

TEST_F(CareerDoors, TheOldCareerIsLeftOnlyOnceTheNewOneIsDecided) {
    SetAge(18);
    Enter(HERO);
    // LEADER's choose only makes a note here, so nothing is decided and the hero's career must go
    // on.
    Enter(LEADER);
    EXPECT_EQ(Life().currentTier2, HERO) << "No nation was chosen";

    // Now the choice is made: the old career's leave and dropRecord run before the new one begins.
    EnterCareer(LEADER, Note("leader begins"));
    EXPECT_THAT(calls, ElementsAre("hero begins", "leader chooses", "hero leaves", "hero is dropped", "leader begins"));
    EXPECT_EQ(GenerationsHelper::GetT2InheritString(*Child::Create(Gender::any, nullptr, false, 1)), "Nation");
    player.Restart();
    EXPECT_EQ(Life().currentTier2, LEADER);
    // LEADER's row has no leave callback, and leaving must work without one.
    HandleTier2Leave();
    EXPECT_FALSE(Life().InT2Career());
}

TEST_F(CareerDoors, WhoeverStaysWithTheTeamKeepsItAll) {
    SetAge(20);
    Enter(SOCCER);
    Enter(HERO);
    // Refusing keeps SOCCER and runs neither its leave nor the hero's begin, which is why each
    // appears only once in the final list.
    player.Press("No");
    EXPECT_EQ(Life().currentTier2, SOCCER);
    Enter(HERO);
    player.Press("Yes");
    EXPECT_THAT(calls, ElementsAre("soccer begins", "soccer leaves", "hero begins"));
}

TEST_F(CareerDoors, OneCanBeBornIntoACareerThatIsOpen) {
    const auto openCreator = [] {
        GameController::instance->ShowCharCreation([] { GameController::instance->ResetGameUIState(); });
        engine::Settle();
    };
    // With no career open yet, the creator must not offer the choice at all.
    openCreator();
    EXPECT_FALSE(player.Look("startAsChoice"));
    player.Press("closeBtn");

    OpenDoorTo(HERO);
    openCreator();
    player.Choose("startAsChoice", "Hero");
    player.Press("confirmBtn");
    EXPECT_THAT(Diary(), HasSubstr("born with a cape"));
    // One birthday from 15 leads to 16, where comeOfAge runs. Someone born to a career is not told
    // to look for a job.
    SetAge(15);
    player.Age();
    EXPECT_THAT(calls, testing::Contains("hero comes of age"));
    EXPECT_THAT(Diary(), testing::Not(HasSubstr("find a job")));
}
