/*
 * Plays the leader of a criminal organization through missions, purchases, police raids and the
 * yearly pay, and checks the empire, the life, the diary and the goals. The fixture founds an
 * organization and opens its panel; the tests then press controls or write straight into the
 * CriminalEmpire held by CriminalManager. Missions and raids can be started by hand, which spares
 * the wait for a story. Such calls need engine::Settle() before their dialog can be read. Raids
 * that should come with the year go through AgeIntoARaid(), and several tests restart the game to
 * see what was saved.
 */
#include "app/LedgerTable.h"
#include "careers/CareerTest.h"
#include "careers/criminal/CriminalData.h"
#include "careers/criminal/CriminalManager.h"
#include "careers/criminal/missions/MissionUtils.h"
#include "careers/criminal/police/Police.h"
#include "life/activities/jail/JailManager.h"
#include "life/activities/work/Job.h"
#include "life/assets/money/Ledger.h"
#include "save/SaveDataManager.h"
#include "staticdata/CareerRows.h"
#include "staticdata/DatabaseHelper.h"

namespace {

using enum CrimIncomeType;
using namespace AchievementUtils;
using testing::HasSubstr;

// Founds an organization for each test. The name is typed with a tag in it, so that a later test
// can check that no '<' is left in orgName.
struct Criminal : CareerTest {
    Criminal() {
        Enter(Tier2Type::CRIMINAL);
        player.Type("inputField", "The <b>Herons");
        player.Press("confirmBtn");
        player.AnswerAll();
        OpenPanel();
    }

    static CriminalEmpire& Empire() { return CriminalManager::Empire(); }
    // Ages until the raid's dialog shows its bribe button, working through whatever comes before
    // it. The caller must have raised notoriety to the maximum, or no raid comes. Patience wanes
    // with each turn, which keeps a missing raid from looping for ever. ASSERT_TRUE leaves just
    // this helper, so the test itself goes on after a failure.
    void AgeIntoARaid() {
        EventsManager::instance->disableGeneralEvents = true;  // A story could end in jail.
        player.Press("Age");
        for (Patience patience; player.HasDialog() && !player.Look("bribeBtn"); patience.Wane()) player.UseAnyControl();
        ASSERT_TRUE(player.HasDialog());
    }
    // Starts the mission past its page with a chosen rate: 200 cannot fail and 0 cannot succeed.
    // The text is read before AnswerAll(), which works through the dialogs.
    std::string Attempt(const CriminalMission& mission, int successRate) {
        CriminalManager::instance->StartMission(mission, successRate);
        engine::Settle();
        const std::string told = player.Reads();
        player.AnswerAll();
        return told;
    }
};

using Underworld = CareerTest;

// Underworld is the bare CareerTest, so the career has not been entered yet. The button's handler
// is called directly and has to refuse by itself, with no Ok to go on with.
TEST_F(Underworld, IsClosedToMinors) {
    SetAge(17);
    OpenDoorTo(Tier2Type::CRIMINAL);
    ProgressionUtils::OnT2ButtonPressed(Tier2Type::CRIMINAL);
    engine::Settle();
    EXPECT_THAT(player.Reads(), HasSubstr("not mature enough"));
    EXPECT_FALSE(player.TryPress("Ok"));
}

TEST_F(Criminal, IsPaidEachYearLiesLowAndOutlastsARestart) {
    const std::string name = Empire().orgName;
    EXPECT_EQ(name.find('<'), std::string::npos);
    // One below the 5 that brings the police, so the year must pass without a word of the
    // authorities. It then falls by 3, to the 1 found after the restart.
    Empire().notoriety = 4;
    // Both counters are raised so that the zero sum after the restart shows that the new year has
    // cleared them.
    Empire().currYearRecruitCount = Life().refreshCount = 3;
    EXPECT_THAT(Diary(), HasSubstr("I founded " + name));
    Empire().GoonCountChange(60);
    // Taken before the year passes, since this very sum must be the one the diary names.
    const double cut = Empire().CalculatePotentialProfits();
    EXPECT_THAT(cut, testing::AllOf(testing::Ge(105'000), testing::Le(210'000)));
    player.Age();
    EXPECT_THAT(Diary(), HasSubstr("I earned " + ZtUtils::MoneyFormat(cut)));
    EXPECT_THAT(Diary(),
                testing::AllOf(HasSubstr(name + " under “Street Gang”"), testing::Not(HasSubstr("authorities"))));

    // There is no Save() before this, so the finished year must have been saved on its own.
    Restart();
    EXPECT_EQ(Empire().orgName, name);
    EXPECT_EQ(Empire().notoriety, 1);
    EXPECT_EQ(Empire().currYearRecruitCount + Life().refreshCount, 0);
    EXPECT_EQ(CriminalManager::instance->missionList.size(), 5);
}

TEST_F(Criminal, IsNotRaidedInPrison) {
    // There is no Settle() before the sentence, so the raid is still waiting when the player goes
    // to jail. Its dialog must not come up any more; the diary alone tells how it ended.
    Police::StartPoliceBattle();
    JailManager::instance->GiveSentence(JailManager::ASSAULT, "Assault", 3, "");
    EXPECT_THAT(DialogTexts(), testing::ElementsAre(testing::StartsWith("Sentence")));
    EXPECT_THAT(Diary(), HasSubstr("to arrest me!\nI was in jail before they came."));
}

TEST_F(Criminal, AMissionIsRefusedFailsWithoutSpoilingTheOfferOrPays) {
    // A copy of the pointer: writing through it changes the mission that stands in the list, and
    // it can be compared with the list's front later on.
    const auto offer = CriminalManager::instance->missionList.front();
    *offer = {.mission_type_name = "Heist",
              .difficulty = 2,
              .goon_req = 3,
              .reward_money = 900,
              .reward_goons = 4,
              .reward_arms = 1,
              .reward_drugs = 2,
              .reward_extortion = 3};
    Empire().criminalProficiency = {{ARMS_TRADE, 10}, {DRUGS, 20}, {EXTORTION, 30}};
    Empire().goonCount = 2;
    // One goon short of the 3 required, so even a rate of 200 does not help.
    EXPECT_THAT(Attempt(*offer, 200), HasSubstr("too weak"));
    Empire().goonCount = 3;
    // The mission's difficulty of 2 is added to notoriety. 4 + 2 would pass the limit of 5, so it
    // is refused.
    Empire().notoriety = 4;
    EXPECT_THAT(Attempt(*offer, 200), HasSubstr("too much notoriety"));

    Empire().notoriety = 1;
    // A reference into the stats, so it shows the change without another lookup.
    int& happiness = Life().stats[Stat::happiness] = 50;
    EXPECT_THAT(Attempt(*offer, 0), HasSubstr("FAILURE"));
    EXPECT_LT(happiness, 50);
    EXPECT_EQ(Empire().goonCount, 2);
    // A failure may cost a goon but must leave the reward and the place in the list alone, so that
    // the same mission can be tried again.
    EXPECT_EQ(offer->reward_goons, 4);
    EXPECT_EQ(CriminalManager::instance->missionList.front(), offer);

    // The failure took one of the 3 goons, and with 2 the mission would be refused.
    Empire().goonCount = 3;
    const double before = Life().money;
    happiness = 50;
    // The lines are money, goons, arms, drugs, extortion and notoriety, in this order.
    EXPECT_THAT(Attempt(*offer, 200), testing::AllOf(HasSubstr("SUCCESS"), HasSubstr("+$900\n+4\n+1\n+2\n+3\n+2\n")));
    EXPECT_GT(happiness, 50);
    EXPECT_EQ(Life().money, before + 900);
    EXPECT_EQ(Empire().goonCount, 7);
    // Started at 1; the failure and the success each added the difficulty of 2.
    EXPECT_EQ(Empire().notoriety, 5);
    // The proficiencies of 10, 20 and 30 have grown by the rewards of 1, 2 and 3, and the 3 goons
    // by 4.
    ExpectGoals({{CRIM_MISSION_SUCC, 1},
                 {CRIM_GOONS, 7},
                 {CRIM_PROFICIENCY_GUN, 11},
                 {CRIM_PROFICIENCY_DRUG, 22},
                 {CRIM_PROFICIENCY_EXTORTION, 33}});
    EXPECT_NE(CriminalManager::instance->missionList.front(), offer);
}

TEST_F(Criminal, EveryActionLeadsSomewhere) { EXPECT_THAT(FindIdleActions(), testing::IsEmpty()); }

TEST_F(Criminal, TheTabShowsHowTheOrganizationStands) {
    Empire().criminalProficiency = {{DRUGS, 1}};
    // Measures what a single point of proficiency earns. The 10 + 50 + 90 points set next must
    // earn 150 times as much, whatever the gang's size, which changes in between.
    const double yieldOfAPoint = Empire().CalculatePotentialProfits();
    Empire().criminalProficiency = {{ARMS_TRADE, 10}, {DRUGS, 50}, {EXTORTION, 90}};
    // GoonCountChange() takes a difference, so this brings the count to exactly 100.
    Empire().GoonCountChange(100 - Empire().goonCount);
    Empire().notoriety = 3;
    *CriminalManager::instance->missionList.front() = {.title = "Picnic",
                                                       .description = "Sandwiches",
                                                       .difficulty = 1,
                                                       .goon_req = 5,
                                                       .arms_req = 2,
                                                       .drugs_req = 3,
                                                       .extortion_req = 4,
                                                       .reward_money = 500,
                                                       .reward_arms = 1,
                                                       .reward_extortion = 1};
    CriminalManager::instance->UpdateTab();
    player.Choose("tabButtons", "Missions");
    const auto priceOf = [](double cost, int limit) {
        return fmt::format("{} · {} left", ZtUtils::MoneyFormat(cost), limit);
    };
    using Manager = CriminalManager;
    // Prices and limits come from the manager's constants, so a new balance needs no change here.
    // Strength is the goons plus the points of the three trades: 100 + 150 = 250.
    ExpectShown("activePanel",
                {{"gangSizeText", "Street Gang"},
                 {"numGoonsText", "100"},
                 {"gangStrengthText", std::to_string(100 + 10 + 50 + 90)},
                 {"profitsText", ZtUtils::MoneyFormat((10 + 50 + 90) * yieldOfAPoint) + "/yr"},
                 {"notorietyContainer", "3"},
                 {"recruitBtn", "[Recruit] " + priceOf(Manager::goonRecruitmentCost, Manager::goonRecruitLimit)},
                 {"trainBtn", "[Upgrade] " + priceOf(Manager::profTrainCost, Manager::profTrainLimit)},
                 {"missionOrgArmsObj", "10"},
                 {"missionOrgDrugsObj", "50"},
                 {"missionOrgExtortObj", "90"},
                 {"refreshButton", fmt::format("[New Leads] {} left this year", Manager::missionRefreshLimit)}});
    // The rows are found by the name of the trade, so their order does not matter.
    ExpectShown(FindRow("trades", "Arms Trade"), {{"rankText", "Gun Runner"}, {"slider", "10"}});
    ExpectShown(FindRow("trades", "Drugs"), {{"rankText", "Distributor"}, {"slider", "50"}});
    ExpectShown(FindRow("trades", "Extortion"), {{"rankText", "Boss"}, {"slider", "90"}});
    ExpectShown("missionListContainer.0", {{"selectBtn", "[Picnic]"},
                                           {"descText", "Sandwiches"},
                                           {"goonsReq", "5"},
                                           {"armsReq", "2"},
                                           {"drugsReq", "3"},
                                           {"extortionReq", "4"},
                                           {"rewardMoney", "$500"},
                                           {"difficulty", "1"}});
    player.Press("Picnic");
    EXPECT_THAT(player.Shows("successRateText"), testing::EndsWith("%"));
    // The gain equals the difficulty of 1.
    EXPECT_EQ(player.Shows("notorietyGain"), "+1");
    // A quarter of the 5 goons required, rounded down, is 1.
    EXPECT_EQ(player.Shows("failureText"),
              fmt::format("Failure costs up to 1 goon and {} happiness.", MissionUtils::MOST_HAPPINESS_LOST));
    // No reward in drugs was set, so that trade must not be named.
    EXPECT_EQ(player.Shows("rewardsText"), "Arms Trade, Extortion");
}

TEST_F(Criminal, MissionsAreBegunFromTheirPageWhichHasNewOnesAFewTimesAYear) {
    player.Choose("tabButtons", "Missions");
    const auto& offers = CriminalManager::instance->missionList;
    // Goes one press beyond the limit. Up to there each press brings new offers without a dialog;
    // the last one leaves the offers as they are and explains itself.
    for (int times = 0; times <= CriminalManager::missionRefreshLimit; times++) {
        const bool isNew = times < CriminalManager::missionRefreshLimit;
        // A copy, while offers refers to the live list and changes with the press.
        const auto before = offers;
        player.Press("refreshButton");
        EXPECT_EQ(offers != before, isNew);
        EXPECT_EQ(DialogTexts().empty(), isNew);
    }
    *offers.front() = {.title = "Picnic", .difficulty = 1};
    CriminalManager::instance->UpdateTab();
    // At 5 there is no room for the difficulty of 1, so the page shows 0% and will not start. At 4
    // the sum is just 5, and the mission may begin.
    Empire().notoriety = 5;
    player.Press("Picnic");
    EXPECT_THAT(player.Reads(), HasSubstr("\n0%\n"));
    EXPECT_FALSE(player.TryPress("Start Mission"));
    player.Press("Abort");
    Empire().notoriety = 4;
    for (const char* press : {"Picnic", "Start Mission"}) player.Press(press);
    // The real rate applies here, so the mission may end either way, but it must be counted once.
    EXPECT_EQ(Life().criminalData->numMissionSuccess + Life().criminalData->numMissionFail, 1);
}

TEST_F(Criminal, AFailureCostsNoMoreThanTheBriefingSays) {
    for (const int asked : {1, 8, 40}) {
        const CriminalMission mission = {.goon_req = asked};
        const int most = MissionUtils::GetMostGoonsLost(mission);
        // A quarter of the goons asked for, but at least 1: for 1, 8 and 40 that is 1, 2 and 10.
        EXPECT_LE(most, std::max(1, asked / 4));
        int worst = 0;
        for (int i = 0; i < 500; i++) worst = std::max(worst, MissionUtils::RollGoonsLost(mission));
        // Equality works both ways: no roll may exceed what the briefing says, and the stated
        // worst must really occur. 500 rolls give it ample chance to.
        EXPECT_EQ(worst, most) << asked;
    }
}

TEST_F(Criminal, NoMissionReturnsBeforeAllOthersOfItsKindHaveCome) {
    std::set<std::string> easy;
    for (int list = 0; list < 7; list++) {
        // The first two rows hold the easy missions. Seven lists of two make 14 draws, and the set
        // reaches 14 just when no title came twice.
        for (int row : {0, 1}) easy.insert(CriminalManager::instance->missionList.at(row)->title);
        CriminalManager::instance->RefreshMissions();
        // The offers of a start are new ones, which have not come yet.
        if (list == 3) {
            // The titles that have come are part of the save; were they forgotten, some could
            // return after the restart.
            SaveDataManager::instance->Save();
            Restart();
        }
    }
    EXPECT_EQ(easy.size(), 14);
}

TEST_F(Criminal, NineNewBossesInTenCanAttemptAMission) {
    int able = 0;
    for (int boss = 0; boss < 300; boss++) {
        const auto offers = MissionUtils::GenerateMissionList();
        // The capture creates one new empire per list, so the offers of a list are measured
        // against the same boss. One mission within reach is enough.
        able += std::ranges::any_of(offers, [empire = CriminalEmpire::Create()](const auto& offer) {
            return MissionUtils::MeetsMissionRequirement(*empire, *offer);
        });
        for (const auto& offer : offers)
            EXPECT_LE(std::max({offer->arms_req, offer->drugs_req, offer->extortion_req}), 100) << "Nobody learns more";
    }
    // 270 of 300 are nine in ten.
    EXPECT_GE(able, 270);
    EXPECT_GE(MissionUtils::RollSuccessRate(*CriminalEmpire::Create(), {.goon_req = 1}), 80) << "Strength tells";
}

TEST_F(Criminal, WhatIsBoughtNeedsMoneyAndHasAYearlyLimit) {
    const int goons = Empire().goonCount;
    const auto recruit = [&] {
        player.Press("recruitBtn");
        // A refusal may come without an Ok, so this must not fail where the button is missing.
        player.TryPress("Ok");
        return DialogTexts().at(0);
    };
    using Manager = CriminalManager;
    Life().money = Manager::goonRecruitmentCost - 1;
    EXPECT_THAT(recruit(), HasSubstr("do not have"));
    EXPECT_EQ(Empire().goonCount, goons);
    // Money for one more than the limit allows. The last refusal is then due to the limit and not
    // to poverty, and the price of one recruitment is left over.
    Life().money = (Manager::goonRecruitLimit + 1) * Manager::goonRecruitmentCost;
    for (int i = 0; i < Manager::goonRecruitLimit; i++) EXPECT_THAT(recruit(), HasSubstr("new recruits"));
    EXPECT_THAT(recruit(), HasSubstr("maximum number"));
    EXPECT_EQ(Life().money, Manager::goonRecruitmentCost);

    Life().money = 2 * Manager::profTrainCost;
    // One point below mastery, so a single training reaches 100.
    Empire().criminalProficiency[EXTORTION] = 99;
    player.Press("trainBtn");
    player.Choose("dropdown", "Extortion");
    player.Press("Ok");
    player.AnswerAll();
    EXPECT_EQ(Empire().GetProficiency(EXTORTION), 100);
    EXPECT_EQ(Life().money, Manager::profTrainCost);
    player.Press("trainBtn");
    // The money for a second training is there, so the yearly limit must be what stops it.
    EXPECT_THAT(DialogTexts(), testing::ElementsAre(HasSubstr("maximum number of upgrades")));
    // Lifts the limit to reach the dropdown again, where a trade at 100 is no longer offered.
    Empire().currYearTrainCount = 0;
    player.Press("trainBtn");
    EXPECT_EQ(dynamic_cast<ui::Choice&>(*player.Look("dropdown")).GetOffers().size(), 2) << "Extortion is mastered";
}

TEST_F(Criminal, ThePoliceStayAtTheSamePriceUntilTheyArePaid) {
    Life().money = 0;
    Police::StartPoliceBattle();
    engine::Settle();
    // Looks the button up on each call, because the dialog may have been rebuilt since.
    const auto price = [&] { return dynamic_cast<ui::Button&>(*player.Look("bribeBtn")).GetExtraText(); };
    const std::string asked = price();
    // First the player backs out, then tries to pay with nothing. Both ways lead back to the door,
    // and the price must not be rolled again.
    for (const auto& presses : {std::vector{"bribeBtn", "Cancel"}, {"bribeBtn", "Bribe", "Okay"}}) {
        for (const char* press : presses) player.Press(press);
        EXPECT_EQ(price(), asked);
    }
    Life().money = 1'000'000;
    player.Press("bribeBtn");
    player.Press("Bribe");
    EXPECT_THAT(DialogTexts(), testing::ElementsAre(HasSubstr("blind eye")));
    // The sum taken must be the one written on the button.
    EXPECT_EQ(ZtUtils::MoneyFormat(1'000'000 - Life().money), asked);
    ExpectGoals({{CRIM_POLICE_BRIBE, 1}});

    Life().stats[Stat::charisma] = Life().stats[Stat::intelligence] = 100;
    EXPECT_EQ(Police::CalculateBribe(10, Life()), 35'000);
}

TEST_F(Criminal, TheStrengthsDecideAFightWithThePolice) {
    const auto strengthOf = [&](const char* side) { return dynamic_cast<ui::Slider&>(*player.Look(side)).Get(); };
    std::set<int> chances;
    int won = 0;
    for (int raid = 0; raid < 60; raid++) {
        Police::StartPoliceBattle();
        engine::Settle();
        const int chance = std::stoi(dynamic_cast<ui::Button&>(*player.Look("fightBtn")).GetExtraText());
        // Equal strengths give 50, and police 1.2 times as strong as we are give 30. The button
        // shows whole percents, so rounding may be off by half a point.
        EXPECT_NEAR(chance, 150 - 100 * strengthOf("policeStrength") / strengthOf("ourStrength"), 0.51);
        chances.insert(chance);
        const int goons = Empire().goonCount;
        player.Press("fightBtn");
        // A won fight adds goons, so a higher count right after the press marks a victory.
        won += Empire().goonCount > goons;
        player.AnswerAll();
    }
    EXPECT_THAT(won, testing::AllOf(testing::Ge(5), testing::Le(50)));
    // The goal stops counting at 25, however many fights were won.
    ExpectGoals({{CRIM_POLICE_BATTLE_SUCC, std::min(won, 25)}});
    // By the formula above, 26 to 55 means police between 0.95 and 1.24 times our strength.
    EXPECT_THAT(chances, testing::Each(testing::AllOf(testing::Ge(26), testing::Le(55))));
    EXPECT_GT(*chances.rbegin() - *chances.begin(), 10);
}

TEST_F(Criminal, WhoRunsFromThePoliceGetsAwayOrIsArrested) {
    player.answers = Player::Answers::FIRST;  // In peace.
    int arrests = 0;
    for (int raid = 0; raid < 20; raid++) {
        Police::StartPoliceBattle();
        engine::Settle();
        player.Press("runBtn");
        player.AnswerAll();
        if (!Life().isJailed) continue;
        arrests++;
        // The player must be free again, because a raid on somebody in jail is called off and the
        // next runBtn would not appear.
        JailManager::instance->LeaveJail(false);
        player.AnswerAll();
    }
    EXPECT_GT(arrests, 0);
    // The raids that did not end in an arrest are escapes, and those are what the goal counts.
    ExpectGoals({{ARREST_RUN, 20 - arrests}});
}

TEST_F(Criminal, ARaidAndWhatComesOfItStandTogetherInTheDiary) {
    Life().money = 1e9;
    for (const auto& [presses, outcome] :
         {std::pair{std::vector{"fightBtn"}, "defeated"}, {{"bribeBtn", "Bribe"}, "paid off authorities"}}) {
        // Raised again for each round, as the year that passes lowers it.
        Empire().notoriety = CriminalEmpire::MAX_NOTORIETY;
        AgeIntoARaid();
        for (const char* press : presses) player.Press(press);
        player.AnswerAll();
        // [^\n]* does not cross a line, so the outcome must stand in the very next line of text
        // after the raid, with nothing told in between.
        EXPECT_THAT(Diary(),
                    testing::ContainsRegex(fmt::format("deployed officers to arrest me!\n+[^\n]*{}", outcome)));
    }
}

TEST_F(Criminal, ClosingTheGameDuringARaidOnlyPutsItOff) {
    Empire().notoriety = CriminalEmpire::MAX_NOTORIETY;
    // The one state that each Restart() below returns to. That is why the loop can go into a raid
    // again without setting anything up.
    SaveDataManager::instance->Save();
    // At the door, over the bribe, and with the fight's result on the screen.
    for (const auto& presses : {std::vector<const char*>{}, {"bribeBtn"}, {"fightBtn"}}) {
        AgeIntoARaid();
        for (const char* press : presses) player.Press(press);
        Restart();
        // It is 20 after each of the three rounds, so no interrupted year is kept, and the
        // undiminished notoriety will bring the police back.
        EXPECT_EQ(Life().age, 20);
        EXPECT_EQ(Empire().notoriety, CriminalEmpire::MAX_NOTORIETY);
    }
}

TEST_F(Criminal, TheFinancesShowTheDayJobThatIsStillPaid) {
    // The career does not exclude a job, so the finances must list its salary next to the profits,
    // and the year must then pay both.
    Life().currJob = std::make_shared<Job>(DatabaseHelper::instance->GetJob(Life().workSpecHistory));
    Life().currJob->salary = 12'345;
    EXPECT_EQ(Ledger::SumOf(MakeLedger().income, Life()), 12'345 + Empire().CalculatePotentialProfits());
    ExpectAYearAsTheFinancesPromise();
    EXPECT_THAT(Diary(), HasSubstr("$12,345"));
}

TEST_F(Criminal, FullNotorietyBringsThePoliceAndLeavingEndsItAll) {
    Empire().notoriety = 5;
    AgeIntoARaid();
    player.Press("fightBtn");
    player.AnswerAll();
    EXPECT_THAT(Diary(), HasSubstr("deployed officers"));
    // The raid's 5 less the 3 that a year takes off.
    EXPECT_EQ(Empire().notoriety, 2);

    CriminalManager::instance->LeaveCriminal();
    engine::Settle();
    player.Press("Leave");
    EXPECT_FALSE(Life().criminalData);
    EXPECT_FALSE(Life().InT2Career());

    player.AnswerAll();
    // refreshCount belongs to the life and not to the empire, so it does not vanish with
    // criminalData. Founding a new organization has to reset it.
    Life().refreshCount = CriminalManager::missionRefreshLimit;
    Enter(Tier2Type::CRIMINAL);
    EXPECT_EQ(Life().refreshCount, 0) << "A new organization has its own leads";
}

TEST_F(Criminal, ANameThatWasOfferedIsTakenWhole) {
    // A copy of its own, so the comparison at the end is not the name with itself.
    const std::string longer = Empire().orgName = "The Society of the Borrowed Ladders";
    CriminalManager::instance->CreateOrgName(true);
    engine::Settle();
    // Confirmed without typing, so the name offered in the field must come back uncut.
    player.Press("confirmBtn");
    EXPECT_EQ(Empire().orgName, longer);
}

TEST_F(Criminal, ALostOrganizationIsReplacedWhenTheLifeIsLoaded) {
    // Saves a life whose career data has no empire. Loading it must put a named one in its place,
    // or the panel opened next would have nothing to show.
    Life().criminalData->empire = nullptr;
    SaveDataManager::instance->Save();
    Restart();
    OpenPanel();
    EXPECT_FALSE(Empire().orgName.empty());
}

}  // namespace
