/*
 * Checks the hero career from its number rules up to its screens. Win chance, rank, pay and threat
 * are compared with small tables; the other tests run on a fixture that enters the career, names
 * the hero and opens the panel. They often write the fields of the shared hero and life directly
 * to reach a state, then run a battle, a year or a button press, and compare dialogs, diary, goals
 * and fields. Open dialogs are answered before the next step, and the panel is opened again after
 * a restart.
 */
#include "careers/CareerTest.h"
#include "careers/hero/HeroData.h"
#include "careers/hero/HeroManager.h"
#include "careers/hero/HeroUtils.h"
#include "careers/hero/sidekicks/Sidekicks.h"
#include "careers/hero/villains/Battles.h"
#include "core/SecureGameData.h"
#include "engine/Reader.h"
#include "life/character/body/BodyDataUtils.h"
#include "meta/lifepoints/LpUtils.h"
#include "progression/SpecialCareers.h"
#include "save/SaveDataManager.h"
#include "staticdata/EventType.h"
#include "staticdata/ZtEvent.h"

namespace {

using enum PowerType;
using namespace AchievementUtils;
using testing::HasSubstr;

TEST(HeroRules, ChancesRanksAndThreats) {
    // Type weighs in besides power: ELEMENTAL with 950 more than a PHYSICAL villain gets 99, while
    // PHYSICAL with 8100 more than an ELEMENTAL one gets 98. Equal power and equal type give 60,
    // not 50, and even 1000 against 9100 keeps a chance of 2.
    for (const auto& [power, type, villain, chance] :
         std::initializer_list<std::tuple<int, PowerType, Villain, int>>{{9500, PHYSICAL, {1400, ELEMENTAL}, 98},
                                                                         {1000, PHYSICAL, {9100, TRANSFORM}, 2},
                                                                         {3000, ELEMENTAL, {2050, PHYSICAL}, 99},
                                                                         {2000, PHYSICAL, {2199, ELEMENTAL}, 29},
                                                                         {2000, TRANSFORM, {2000, TRANSFORM}, 60}})
        EXPECT_EQ(Battles::CalculateWinChance(power, type, villain), chance);

    HeroData hero;
    double salary = 0;
    // Ten equal rivals at 8500 make the places easy to foresee: 9000 beats them all and is first,
    // while 8001 falls behind all ten and is eleventh. Below 4000 the place stays at 101.
    hero.HeroTop10.assign(10, {"Rival", 8500});
    // The rows must stay in order of rising power, because each salary is compared with that of
    // the row before.
    for (const auto& [power, letter, place] : std::initializer_list<std::tuple<int, std::string, int>>{
             {1999, "d", 101}, {3999, "c", 101}, {4000, "b", 100}, {8000, "a", 12}, {8001, "a", 11}, {9000, "s", 1}}) {
        hero.powerLevel = power;
        EXPECT_EQ(CalculateRank(power).letterRank, letter);
        EXPECT_EQ(HeroUtils::CalculateRanking(hero), place);
        // std::exchange stores the new salary and hands back the old one. As it starts at 0, the
        // first row also proves that the weakest hero is paid something.
        const double before = std::exchange(salary, HeroUtils::CalculateSalary(hero));
        EXPECT_GT(salary, before) << "Power pays";
    }

    for (const auto& [presence, level, most] : std::initializer_list<std::tuple<int, std::string, int>>{
             {5, "Safe", 2000}, {21, "Unsafe", 4000}, {55, "Dangerous", 8000}, {81, "Critical", 10'000}}) {
        WorldStats world;
        world.ChangeVillainWP(presence);
        EXPECT_EQ(world.threatLevel, level);
        EXPECT_EQ(world.GetMaxVillainPowerLevel(), most);
        // The return value is the change that was really made, not the one asked for: at a
        // presence of 5, adding 200 stops at 100 and returns 95.
        EXPECT_EQ(world.ChangeVillainWP(200), 100 - presence);
    }
}

// Starts each test with a named hero, no dialog left and the career panel open. The naming dialog
// comes first, so it is filled in and confirmed before AnswerAll deals with whatever follows it.
struct Heroics : CareerTest {
    Heroics() {
        Enter(Tier2Type::HERO);
        // Typed in small letters on purpose: the first test expects "Night Owl II", so the dialog
        // has to capitalise the words without spoiling the numeral.
        player.Type("inputField", "night owl II");
        player.Press("confirmBtn");
        player.AnswerAll();
        OpenPanel();
    }

    // Call this at each use. No test here keeps the reference across a restart, after which the
    // hero comes from the save.
    static HeroData& Hero() { return HeroManager::Hero(); }
};

TEST_F(Heroics, TrainingPaysOffYearlyAndKeepsVillainsAway) {
    EXPECT_EQ(Hero().heroName, "Night Owl II");
    // Turning the toggle on only asks a question. Declining must leave it off, not merely close
    // the dialog.
    player.Press("trainToggle");
    player.Press("Never Mind");
    EXPECT_EQ(player.Shows("trainToggle"), "[off]");

    player.Press("trainToggle");
    player.Press("Train");
    // 1999 is the last power of rank D, so any gain from training lifts the hero to rank C, which
    // the diary must then report.
    Hero().powerLevel = 1999;
    // Worked out before the years pass, since training raises the salary: the diary has to show a
    // payment at the old power.
    const std::string pay = ZtUtils::MoneyFormat(HeroUtils::CalculateSalary(Hero()));
    // Presence goes to its maximum, so the patrol fails because of the training and not for want
    // of villains.
    Hero().worldStats.ChangeVillainWP(100);
    player.Press("patrolBtn");
    EXPECT_THAT(DialogTexts(), testing::ElementsAre(HasSubstr("too busy")));
    EXPECT_THAT(EventsManager::instance->PickEventTypes(), testing::ElementsAre(EventType::GENERAL));
    player.Age(2);
    // Training has to be the sole source of new power in these two years. A fight would break the
    // sum, as it changes the power too.
    EXPECT_EQ(Hero().powerLevel, 1999 + Hero().totalTrainGains);
    ExpectGoals({{POWER_LEVEL, Hero().powerLevel}});
    EXPECT_THAT(Diary(), testing::AllOf(HasSubstr("Rank C hero"), HasSubstr("+" + pay)));

    Restart();
    OpenPanel();
    // Switching the training off brings up the report. The two years were spent before the
    // restart, so their count must have been saved. Afterwards hero events are picked again
    // instead of general ones.
    player.Press("trainToggle");
    EXPECT_THAT(player.Reads(), HasSubstr("trained hard for 2 years"));
    EXPECT_THAT(EventsManager::instance->PickEventTypes(), testing::ElementsAre(EventType::HERO));

    player.AnswerAll();
    Hero().powerLevel = 20'000;
    // The power was written straight into the field, so the ranking, the goal and the texts follow
    // only after this update.
    HeroManager::instance->UpdateTab();
    ExpectGoals({{HERO_RANKING, 3}});
    EXPECT_THAT(player.Reads(),
                testing::AllOf(HasSubstr("1\nNight Owl II\n20,000"),
                               HasSubstr(ZtUtils::MoneyFormat(HeroUtils::CalculateSalary(Hero())) + "/yr")));
}

TEST_F(Heroics, EveryActionLeadsSomewhere) { EXPECT_THAT(FindIdleActions(), testing::IsEmpty()); }

TEST_F(Heroics, TheTabShowsHowHeroAndWorldStand) {
    Hero().powerLevel = 4321, Hero().powerType = PHYSICAL, Hero().powerName = "Big Feet";
    Hero().peopleSaved = 55, Hero().villainsDefeated = 6;
    // The difference is added instead of setting the field, because ChangeVillainWP also keeps
    // threatLevel in step. From 12, for example, it adds 18 to arrive at 30.
    Hero().worldStats.ChangeVillainWP(30 - Hero().worldStats.villainWorldPower);
    // The list owns the sidekick through a shared pointer, so this reference would stay good even
    // if the list grew.
    Sidekick& sidekick = *Hero().sidekicks.emplace_back(std::make_shared<Sidekick>());
    sidekick.heroName = "Jar Opener", sidekick.powerName = "Grip", sidekick.powerLevel = 2100, sidekick.cost = 900;
    sidekick.powerType = ELEMENTAL;
    sidekick.stats = {{Stat::charisma, 7}, {Stat::intelligence, 8}, {Stat::appearance, 9}};
    Hero().activeSidekickIndex = 0;
    HeroManager::instance->UpdateTab();
    // 4,321 lies in rank B, which starts at 4000. A presence of 30 counts as Unsafe, where
    // villains reach 4000 at most, and that is why the highest villain rank is B as well.
    ExpectShown("activePanel", {{"heroRankObj", "(rank_b)"},
                                {"heroNameObj", "Night Owl II"},
                                {"heroPowerObj", "Big Feet"},
                                {"heroTypeObj", "Physical"},
                                {"heroPowerLevelObj", "4,321"},
                                {"heroRankText", "Rank B"},
                                {"heroWorldRankingObj", fmt::format("#{}", HeroUtils::CalculateRanking(Hero()))},
                                {"peopleSavedObj", "55"},
                                {"villainsDefeatedObj", "6"},
                                {"heroSalaryObj", ZtUtils::MoneyFormat(HeroUtils::CalculateSalary(Hero())) + "/yr"},
                                {"activeSideKickNameObj", "Jar Opener"},
                                {"heroTypeIcon", "(physical)"},
                                {"activeSideKickTypeIcon", "(elemental)"},
                                {"trainToggle", "[off]"},
                                {"threatLevelObj", "Unsafe"},
                                {"maxVillainRankObj", "Rank B"},
                                {"villainPresence", "30"}});
    // The gender is not set above, so "Female" is what a new Sidekick starts with.
    ExpectShown("sidekickPanel", {{"rankIcon", "(rank_c)"},
                                  {"typeIcon", "(elemental)"},
                                  {"nameText", "Jar Opener"},
                                  {"powerText", "Grip"},
                                  {"typeText", "Elemental"},
                                  {"genderText", "Female"},
                                  {"powerLevelText", "2,100"},
                                  {"rankText", "Rank C"},
                                  {"costText", "$900/yr"},
                                  {"selectorText", "1 of 1"},
                                  {"charisma", "7"},
                                  {"intelligence", "8"},
                                  {"appearance", "9"},
                                  {"activeToggle", "[on]"},
                                  {"dismissBtn", "[Dismiss]"}});
}

TEST_F(Heroics, ThePictureFollowsANewGender) {
    // The order of the rows matters, since "they" keeps whichever picture was there before: a
    // female one after "female", a male one after "male". The third row sets the same gender
    // twice, which must not draw a new picture.
    for (const auto& [gender, kind, isNew] : {std::tuple{"male", "/Male/", true},
                                              {"female", "/Female/", true},
                                              {"female", "/Female/", false},
                                              {"they", "/Female/", false},
                                              {"male", "/Male/", true},
                                              {"they", "/Male/", false}}) {
        const std::string before = Hero().avatarPath;
        Life().SetGender(gender);
        EXPECT_THAT(Hero().avatarPath, HasSubstr(kind));
        // Looking for the kind alone would let another picture of the same kind pass, so the whole
        // path is compared where nothing should change.
        if (!isNew) EXPECT_EQ(Hero().avatarPath, before);
    }
}

TEST_F(Heroics, TheVillainsGrowFromTheFirstYear) {
    SetAge(16);
    Hero().worldStats.villainWorldPower = 0;
    player.Age();
    // One year from 0 must add at least 5, so the world does not stay empty when a career begins.
    EXPECT_GE(Hero().worldStats.villainWorldPower, 5);

    SetAge(20);
    // Meetings come by chance, so years of the career are run until one has set spotted. Patience
    // wanes with each turn.
    for (Patience patience; !Hero().spotted; patience.Wane()) HeroManager::instance->Advance();  // One comes unasked.
}

TEST_F(Heroics, AWinMakesStrongerAndALossCanKill) {
    Hero().powerLevel = 1900;
    Hero().powerType = PHYSICAL;
    Hero().worldStats.villainWorldPower = 50;
    // The hero alone would be 100 weaker than the villain; the sidekick's 8000 carries the fight.
    // It is passed by pointer and need not belong to the team, and nullptr means fighting alone.
    Sidekick strong;
    strong.powerLevel = 8000;
    Battles::VillainBattle({2000, TRANSFORM, "Smudge"}, &strong);
    // The win adds 275 to 1900, which crosses 2000 and so brings the promotion to rank C. It also
    // lowers the villains' presence by 10. The number of people saved varies, so it has just a
    // lower bound.
    EXPECT_EQ(Hero().powerLevel, 2175);
    EXPECT_THAT(Diary(), HasSubstr("Rank C hero"));
    EXPECT_EQ(Hero().worldStats.villainWorldPower, 40);
    EXPECT_EQ(Hero().villainsDefeated, 1);
    EXPECT_GE(Hero().peopleSaved, 20);
    ExpectGoals({{POWER_LEVEL, 2175}, {VILLAINS_DEFEATED, 1}, {PEOPLE_SAVED, Hero().peopleSaved}});
    player.AnswerAll();

    EventsManager::instance->disableRandomDeath = false;
    // A depressed life makes the check below count: death by a villain must not be booked as
    // suicide.
    Life().isDepressed = true;
    // Less than the 10 health that a defeat can cost, so this loss may be deadly.
    Life().stats[Stat::health] = 5;
    Battles::VillainBattle({8000, ELEMENTAL, "Doctor Drizzle"}, nullptr);
    EXPECT_TRUE(Life().isDead);
    EXPECT_FALSE(Life().deathWasSuicide);
    EXPECT_THAT(ui::PlainText(Life().deathMsg),
                testing::AllOf(HasSubstr("by the hands of Doctor Drizzle"), HasSubstr("hero: Night Owl")));

    // The same life is revived to die once more. The later death must tell of the piano, so the
    // villain's words may not linger after the year's end.
    Life().isDead = false;
    HeroManager::instance->YearEnd();
    EventsManager::instance->PlayerDeath(false, "hit by a piano.");
    EXPECT_THAT(Life().fpDeathMsg, HasSubstr("piano"));
}

TEST_F(Heroics, TheAllSeeingEyeCountsThePeopleSavedAlsoWhereAStoryGoesOn) {
    Account().ownedItems[LPItemType::ALL_SEEING_EYE] = true;
    // The same effect of 900 on a relationship is read in two ways: as people saved in hero events
    // and their follow-ups, and as closeness in a general event.
    for (const int type : {EventType::HERO, EventType::FOLLOW_UP, EventType::GENERAL}) {
        EventsManager::instance->HandleEvent(
            {.eventType = type, .posAction = {.actionString = "Catch it", .relationship = 900}});
        player.Window().Settle();
        EXPECT_THAT(engine::reader::Transcript(),
                    HasSubstr(type == EventType::GENERAL ? "Closeness +900" : "People saved +900"));
        player.Press("Catch it");
        player.AnswerAll();
    }
    // Two of the three events count, 2 × 900. The general one must add nothing.
    EXPECT_EQ(Hero().peopleSaved, 1800);
}

TEST_F(Heroics, AFightSaysWhatADefeatCanCost) {
    const struct {
        int age, health, safeYears;
        // A defeat takes 10 health. With 11 left one survives, with 10 it can be the end. In safe
        // years death is ruled out, so the 4 that are left are all there is to lose. At 17 no risk
        // is named.
        const char* risk;
    } cases[] = {{30, 60, 0, "Can cost 10 health"}, {30, 11, 0, "Can cost 10 health"}, {30, 10, 0, "Can kill you"},
                 {30, 4, 2, "Can cost 4 health"},   {30, 0, 0, "Can kill you"},        {17, 60, 0, nullptr}};
    // Without an active sidekick the encounter has no sidekickBtn, and the loop over both buttons
    // would find nothing to look at.
    Hero().sidekicks = {std::make_shared<Sidekick>()};
    Hero().activeSidekickIndex = 0;
    Account().ownedItems[LPItemType::POWER_SCOUTER] = true;
    for (const auto& [age, health, safeYears, risk] : cases) {
        Life().age = age;
        Life().anotherYearsLeft = safeYears;
        // This dialog stands in front while the encounter waits behind it. Health changes only
        // after the encounter was called, so the warning has to be worked out when it is shown,
        // not when it is queued.
        const auto blow = ModalManager::instance->CreateGenericConfirmModal("Before That", "You fell.");
        Battles::VillainEncounter();
        Life().stats[Stat::health] = health;
        blow->Close();
        engine::Settle();
        // The villain's power can be read because the life owns the POWER_SCOUTER.
        EXPECT_THAT(player.Reads(), HasSubstr(ZtUtils::NumbersWithCommas(Hero().spotted.value().villain.powerLevel)));
        for (const char* button : {"fightBtn", "sidekickBtn"}) {
            const std::string said = dynamic_cast<ui::Button&>(*player.Look(button)).GetExtraText();
            if (risk) EXPECT_THAT(said, HasSubstr(risk)) << health;
            else EXPECT_THAT(said, testing::Not(HasSubstr("Can"))) << age;
        }
        // Running away ends the encounter and clears the way for the next row.
        player.Press("runBtn");
        player.AnswerAll();
    }
    // The last row above left the age at 17, so neither of these fights can wound. "our sidekick"
    // without its first letter matches both "Your" and "your".
    for (const char* button : {"fightBtn", "sidekickBtn"}) {
        Battles::VillainEncounter();
        engine::Settle();
        player.Press(button);
        EXPECT_FALSE(Hero().spotted);
        EXPECT_EQ(ZtUtils::Contains(player.Reads(), "our sidekick"), button == std::string("sidekickBtn"));
        player.AnswerAll();
    }
}

TEST_F(Heroics, BeforeEighteenALossLeavesNoWoundAndOnlyTheYoungComeAlong) {
    // Fights until one battle is lost, then tells whether it cost health and also hurt a body
    // part. Health and body are made new on each call, so nothing carries over from the one
    // before.
    const auto lose = [](int age) {
        Life().age = age;
        Life().stats[Stat::health] = 60;
        Life().bodyData = std::make_shared<BodyData>(Gender::female, age);
        // Counts along with the wins. From 0, a win makes 1 > 0 and moves won to 1, so the loop
        // goes on; a loss then leaves 1 > 1, which ends it.
        int won = Hero().villainsDefeated;
        do Battles::VillainBattle({20'000, ELEMENTAL, "Doctor Drizzle"}, nullptr);
        while (Hero().villainsDefeated > won++);  // Even a hopeless fight is won at times.
        const auto& parts = Life().GetBodyData().GetBodyPartMap();
        return Life().stats[Stat::health] < 60 &&
               std::ranges::any_of(parts, [](const auto& part) { return !part.second.IsHealthy(); });
    };
    EXPECT_FALSE(lose(17));
    // Read before the next call, because at eighteen a defeat does cost health and may say so.
    EXPECT_THAT(DialogTexts(), testing::Each(testing::Not(HasSubstr("Health"))));
    EXPECT_TRUE(lose(18));

    // Under eighteen, sidekicks are no younger than the hero and at most 17. From eighteen on they
    // are adults, here up to 23.
    for (const auto& [age, youngest, oldest] : {std::tuple{16, 16, 17}, {17, 17, 17}, {18, 18, 23}})
        for (const auto& sidekick : Sidekicks::GenerateSidekicks(Hero(), age))
            EXPECT_THAT(sidekick->age, testing::AllOf(testing::Ge(youngest), testing::Le(oldest)));
}

TEST_F(Heroics, ADefeatNamesThePartThatIsHurt) {
    for (int i = 0; i < 10; i++) {
        // Health and body parts are restored each round, or ten defeats would add up and the story
        // would be compared with old wounds.
        Life().stats[Stat::health] = 60;
        Life().GetBodyData().InitBodyPartMap();
        const int power = Hero().powerLevel;
        Battles::VillainBattle({20'000, ELEMENTAL, "Doctor Drizzle"}, nullptr);
        EXPECT_GT(Hero().powerLevel, power) << "It is a lesson, too";
        const std::string story = LastInDiary();
        for (const auto& [type, part] : Life().GetBodyData().GetBodyPartMap()) {
            const std::string& name = BodyDataUtils::bodyPartStaticDataDict.at(type).singularName;
            // Works in both directions: each hurt part is named and no healthy one is. The
            // brackets keep a name from matching inside a longer one. After a win nothing is hurt
            // and nothing may be named.
            EXPECT_EQ(ZtUtils::Contains(story, "(" + name + ")"), !part.IsHealthy()) << name << ": " << story;
        }
    }
}

TEST_F(Heroics, AVillainWhoReturnsHasTheSamePowerAndFace) {
    std::map<std::string, Villain> known;
    for (int i = 0; i < 300; i++) {
        const Villain villain = Villain::Create(2000);
        // try_emplace keeps the first villain of each name and returns that one, so later ones are
        // held against the first. A new name is compared with itself, and it takes repeats among
        // the 300 to prove something.
        const Villain& before = known.try_emplace(villain.villainName, villain).first->second;
        EXPECT_EQ(villain.powerString, before.powerString);
        EXPECT_EQ(villain.avatarPath, before.avatarPath);
    }
}

TEST_F(Heroics, WhoIsInTheTeamIsNotForHire) {
    Hero().sidekicks = Sidekicks::GenerateSidekicks(Hero(), 20);
    // Needs at least five offers. With fewer, resize would add null pointers, which the loop below
    // dereferences.
    Hero().sidekicks.resize(5);
    for (int visit = 0; visit < 10; visit++)
        for (const auto& offer : Sidekicks::GenerateSidekicks(Hero(), 20))
            for (const auto& own : Hero().sidekicks) EXPECT_NE(offer->heroName, own->heroName);
}

TEST_F(Heroics, AVillainMetOnPatrolWaitsThroughARestartAndIsFacedOnce) {
    // At the highest presence the patrol is meant to meet somebody, which the rest of the test
    // depends on.
    Hero().worldStats.villainWorldPower = WorldStats::MAX_PRESENCE;
    Battles::GoPatrol();
    engine::Settle();
    const std::string met = player.Reads();
    EXPECT_THAT(met, HasSubstr("Fight\nRun\n")) << "There is no sidekick to send";

    player.Restart();
    player.TryPress("Continue");
    // The whole text is compared, so villain, story and buttons must all be the same after the
    // restart.
    ASSERT_EQ(player.Reads(), met);
    player.Press("runBtn");
    // The second restart proves that the escape was saved too: the encounter may neither return
    // nor be counted twice.
    player.Restart();
    player.TryPress("Continue");
    EXPECT_FALSE(player.HasDialog());
    EXPECT_EQ(Hero().runCount, 1);
    ExpectGoals({{VILLAIN_RUN, 1}});
}

TEST_F(Heroics, NoSceneComesAgainBeforeTheOthersOfItsRankNotEvenInANewCareer) {
    std::vector<int> told;
    for (int i = 0; i < 60; i++) {
        // The restart and the new career both fall within the first 24 scenes, so a forgotten list
        // would show up as an early repeat. The list belongs to the life, not to the hero, and
        // outlasts the career.
        if (i == 10) {
            player.Restart();
            player.TryPress("Continue");
        }
        if (i == 15) {
            SpecialCareers::Leave();
            HeroManager::instance->BecomeHero();
            player.AnswerAll();
        }
        Hero().worldStats.villainWorldPower = 1;  // So all are of the lowest rank.
        Battles::VillainEncounter();
        engine::Settle();
        player.Press("runBtn");
        player.AnswerAll();
        told.push_back(Life().toldVillainScenes.back());
    }
    const size_t scenes = std::set(told.begin(), told.end()).size();
    EXPECT_EQ(scenes, 24u);
    // After the 24 scenes have been told once they come again in the same order, so the 25th
    // equals the first.
    for (size_t i = scenes; i < told.size(); i++) EXPECT_EQ(told[i], told[i - scenes]);
}

TEST_F(Heroics, APeacefulWorldHasNobodyToFindOnPatrol) {
    Hero().worldStats.villainWorldPower = 0;
    // Repeated, because a patrol that finds a villain merely by chance could pass once.
    for (int i = 0; i < 10; i++) {
        player.Press("patrolBtn");
        ASSERT_THAT(DialogTexts(), testing::ElementsAre(HasSubstr("no villain left to find")));
        EXPECT_THAT(Diary(), testing::Not(HasSubstr("patrol")));
    }
}

TEST_F(Heroics, SidekicksCostMoneyAndTheActiveOneStaysActiveWhenAnotherGoes) {
    const auto recruit = [&] {
        player.Press("recruitBtn");
        player.Press("list.listAdapter.0.selectBtn");
        player.Press("Recruit");
    };
    Life().money = 0;
    recruit();
    EXPECT_THAT(DialogTexts(), testing::ElementsAre(HasSubstr("enough money")));
    Life().money = 100'000;
    // The goal is to follow the present team, so it must read 3 after three recruits, not 4 or 7.
    AchievementManager::UpdateAchievement(SIDEKICKS, 4, false);  // Those of a hero before.
    for (const char* answer : {"Maybe Later", "Maybe Later", "Set Active"}) {
        recruit();
        player.Press(answer);
        player.AnswerAll();
    }
    EXPECT_EQ(100'000 - Life().money, HeroUtils::CalculateTotalSidekickExpenses(Life()));
    EXPECT_FALSE(Life().partner);
    ExpectGoals({{SIDEKICKS, 3}});
    const Guid active = Hero().GetActiveSidekick()->id;
    // The page shows the latest of three recruits, so there is nobody onward and two steps back
    // lead to the first. The second row does the same the other way and ends on the active one,
    // which the toggle below needs.
    for (const auto& [onward, back] : {std::pair{"nextBtn", "previousBtn"}, {"previousBtn", "nextBtn"}}) {
        EXPECT_FALSE(player.TryPress(onward)) << "There is nobody further";
        for (int i = 0; i < 2; i++) player.Press(back);
    }
    for (const bool isActive : {false, true}) {
        player.Press("activeToggle");
        player.AnswerAll();
        EXPECT_EQ(Hero().GetActiveSidekick() != nullptr, isActive);
    }

    ExpectAYearAsTheFinancesPromise();
    Restart();
    OpenPanel();
    // The first two to go are not the active one, whose place in the list moves down each time. It
    // is recognised by its id, so an index that failed to move along would point at somebody else
    // or at nobody.
    for (const bool staysActive : {true, true, false}) {
        player.Press("dismissBtn");
        player.Press("Dismiss");
        player.AnswerAll();
        const auto now = Hero().GetActiveSidekick();
        EXPECT_EQ(now && now->id == active, staysActive);
    }
    EXPECT_FALSE(player.Look("dismissBtn"));
}

TEST_F(Heroics, OneWhoWasNeverNamedKeepsThePowerAndIsAskedAgain) {
    const std::string power = Hero().powerName;
    Hero().heroName = "";
    // There is no sidekick at this index, and after loading it must give null instead of reaching
    // outside the list.
    Hero().activeSidekickIndex = 7;
    SaveDataManager::instance->Save();
    Restart();
    // The question may be up right after the restart or come with the panel, so both ways are
    // allowed.
    if (!player.HasDialog()) OpenPanel();
    EXPECT_THAT(player.Reads(), HasSubstr(power));
    player.Press("confirmBtn");
    EXPECT_EQ(Hero().powerName, power);
    EXPECT_NE(Hero().heroName, "");
    EXPECT_FALSE(Hero().GetActiveSidekick());
}

}  // namespace
