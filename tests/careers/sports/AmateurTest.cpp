// An amateur's life as the player leads it: getting in, practice, roles, the year, and the ways out.
#include "SportsTest.h"
#include "careers/sports/SportSwitches.h"
#include "careers/sports/coach/SportCoach.h"
#include "careers/sports/events/SportEvents.h"
#include "careers/sports/joining/Joining.h"
#include "careers/sports/joining/Leaving.h"
#include "careers/sports/joining/SportTeamListObj.h"
#include "careers/sports/modifiers/SportModifier.h"
#include "careers/sports/practice/Practice.h"
#include "careers/sports/practice/PracticeRules.h"
#include "careers/sports/roles/Roles.h"
#include "careers/sports/season/PlayerSeason.h"
#include "careers/sports/season/WorldSeason.h"
#include "careers/sports/skills/SportDetailsModal.h"
#include "careers/sports/teams/MemberRows.h"
#include "careers/sports/teams/TeamRecords.h"
#include "careers/sports/teams/TeamStrength.h"
#include "core/SecureGameData.h"
#include "engine/Reader.h"
#include "life/character/body/BodyDataUtils.h"
#include "life/character/traits/TraitUtils.h"
#include "progression/achievements/AchievementManager.h"
#include "save/DataSaver.h"
#include "staticdata/CareerRows.h"
#include "staticdata/DatabaseHelper.h"
#include "staticdata/ZtEvent.h"
#include "ui/widgets/DisplayTextData.h"

namespace {

using namespace SportsUtils;
using namespace testing;
// Takes an amateur athlete, and at the end a coach, through joining, practice, roles, the passing
// year and leaving. Most tests set the player's skills, join a team through JoinAt, and then
// either press buttons on the team page or call the season functions directly. What happened is
// read from dialogs, the diary, the achievements and the team object, which the tests hold by
// pointer and can still inspect after the player has left. Skills have to be set before joining,
// because they decide whether the player starts or sits on the bench.
constexpr SportType BASKETBALL = SportType::BASKETBALL;
constexpr SportLeagueType AMATEURS = SportLeagueType::AMATUER_BASKETBALL;

struct SportAmateur : SportsTest {
    // Dialogs stay open until a test answers them, since many tests read their text first. A test
    // that lets a whole year pass switches to another way of answering.
    SportAmateur() { player.answers = Player::Answers::ASK; }

    // Works from the main page and from the hobby page: "Hobby" is pressed only if the row is not
    // in sight yet.
    void Open(const char* row) {
        if (!player.Look(row)) player.Press("Hobby");
        player.Press(row);
    }
    // One action can open several dialogs in a row, so this presses on until neither button can be
    // pressed.
    void Dismiss() {
        for (Patience patience; player.TryPress("Okay") || player.TryPress("confirmBtn"); patience.Wane()) {}
    }
    void Slide(const char* path, double value) { player.Choose(path, std::to_string(value)); }
    // The level decides the place on the team: tests that need a player on the bench join with 1.
    // Await finishes the joining before the team is handed back, so callers can use it at once.
    TeamPtr JoinAt(int level) {
        SetOwnSkills(BASKETBALL, level);
        const TeamPtr team = TeamOf(AMATEURS, 2);
        Await(HandleJoinTeamData(team));
        return team;
    }
    // Sums the experience of all traits, so that a test can tell whether anything was learned
    // without knowing which trait gained.
    static double Experience() {
        double sum = 0;
        for (const auto& [trait, experience] : Life().GetTraits()) sum += experience;
        return sum;
    }
};

TEST_F(SportAmateur, TeamsWithAFairChanceComeFirst) {
    SetOwnSkills(BASKETBALL, 3);
    HandleJoinLeague(AMATEURS, false);
    engine::Settle();
    ui::List& rows = dynamic_cast<ui::List&>(*player.Look("listAdapter"));
    std::vector<bool> isFair;
    for (int row = 0; row < rows.Count(); row++) {
        // Takes what follows the colon: from "Chance: 62%" stoi gets " 62%", skips the space,
        // stops at the percent sign and gives 62, which counts as fair.
        const std::string rate = ui::PlainText(rows.At<SportTeamListObj>(row).rateText.Get());
        isFair.push_back(std::stoi(rate.substr(rate.find(':') + 1)) >= 50);
        // The record behind the same row, to show that the stars drawn belong to that team. Tiers
        // count from zero and stars from one, so tier 2 shows three stars.
        const auto offer = dynamic_cast<GenericListAdapter&>(rows).Data().at(row).As<TeamOnOffer>();
        EXPECT_EQ(rows.At<SportTeamListObj>(row).teamInfo.starContainer.Get(), offer->team->tier + 1);
    }
    // Without both kinds in the list the order check below would pass whatever the order was.
    EXPECT_THAT(isFair, AllOf(Contains(true), Contains(false)));
    // Fair, fair, unfair passes, while fair, unfair, fair does not. The order within each group is
    // left open.
    EXPECT_TRUE(std::ranges::is_partitioned(isFair, std::identity()));
}

TEST_F(SportAmateur, TheBestAreOfferedGoodTeamsAndBadInAnyOrder) {
    SetOwnSkills(BASKETBALL, 99);
    HandleJoinLeague(AMATEURS, false);
    engine::Settle();
    std::vector<int> tiers;
    for (const auto& offer :
         RecordsOf<TeamOnOffer>(dynamic_cast<GenericListAdapter&>(*player.Look("listAdapter")).Data()))
        tiers.push_back(offer->team->tier);
    EXPECT_THAT(tiers, SizeIs(16));
    // Tiers that rise steadily, such as 0, 1, 1, 2, would give away which teams are good.
    EXPECT_FALSE(std::ranges::is_sorted(tiers));
}

TEST_F(SportAmateur, ATeamThatSaidNoIsOffTheListAndOneThatSaysYesHasMatches) {
    const auto tryOut = [&] {
        Open("Find Basketball Team");
        player.Press("Player");
        player.Press("Recreational League");
        // Counted before the try-out, since its outcome changes how many teams are offered next
        // time.
        const int offered = dynamic_cast<ui::List&>(*player.Look("listAdapter")).Count();
        player.Press("listAdapter.0.selectBtn");
        return offered;
    };
    SetOwnSkills(BASKETBALL, 0);
    player.Press("Hobby");
    EXPECT_TRUE(player.Look("Find Soccer/Football Team"));
    EXPECT_EQ(tryOut(), 16);
    EXPECT_THAT(player.Reads(), HasSubstr("did not meet the minimum requirements"));
    Dismiss();

    SetOwnSkills(BASKETBALL, 99);
    // The team that refused is missing from the list: 16 - 1 = 15.
    EXPECT_EQ(tryOut(), 15);
    EXPECT_THAT(player.Reads(), HasSubstr("starting roster"));
    Dismiss();
    EXPECT_STREQ(player.Front().Name(), "SportTeamDetailsModal");
    SaveAndRestart();
    // Looked up again after the restart, so these are the matches that were saved and loaded.
    EXPECT_THAT(GetPlayerTeam(BASKETBALL)->upcomingMatchList, Not(IsEmpty()));
}

TEST_F(SportAmateur, NoYearPassesWithMatchesLeftUntilTheTeamIsLeft) {
    // One match left is enough to hold up the year.
    JoinAt(50)->upcomingMatchList.resize(1);
    player.Press("advanceBtn");
    player.Press("View Matches");
    EXPECT_EQ(Life().age, 20);
    EXPECT_TRUE(player.Look("playBtn"));

    player.Choose("tabButtons", "Team");
    player.Press("Leave Team");
    player.Press("Leave");
    Dismiss();
    EXPECT_FALSE(player.HasDialog());
    // The league keeps its full number of teams after the player has gone.
    EXPECT_EQ(League(AMATEURS).sportTeams.size(), 16u);
    // The year can now pass, and whatever it asks is answered with the first choice so that
    // nothing blocks it.
    player.answers = Player::Answers::FIRST;
    player.Age();
    EXPECT_EQ(Life().age, 21);
}

TEST_F(SportAmateur, ATeamPractisesThreeTimesAYear) {
    const TeamPtr team = JoinAt(50);
    const double before = Experience();
    const auto health = [] {
        int sum = 0;
        for (const BodyPartType part : ALL_BODY_PARTS) sum += Life().GetBodyData().GetBodyPartData(part).health;
        return sum;
    };
    const int healthBefore = health();
    // Synergy and closeness start at zero, so that any gain from the three practices shows.
    team->teamSynergy = 0;
    const auto mate = team->allTeamMembersMap.begin()->second;
    mate->closeness = team->coach->closeness = 0;
    Open("View Basketball Team");
    for (int i = 0; i < 3; i++) {
        player.Press("practiceBtn");
        // Practice can't be confirmed until the slider has been moved, and every practice opens
        // with it unset.
        EXPECT_FALSE(player.TryPress("confirmBtn")) << "without an effort";
        Slide("effortSlider", 10);
        player.Press("confirmBtn");
        Dismiss();
    }
    EXPECT_GT(Experience(), before);
    EXPECT_LT(health(), healthBefore);
    EXPECT_GT(team->teamSynergy, 0);
    EXPECT_GT(mate->closeness, 0);
    EXPECT_GT(team->coach->closeness, 0);
    EXPECT_THAT(player.Reads(), HasSubstr("Team Practice (3/3)"));
    player.Press("practiceBtn");
    // The fourth attempt is turned down with a message instead of opening another practice.
    EXPECT_THAT(player.Reads(), HasSubstr("No More..."));

    // The team's year is advanced directly, without ageing the player, to show that this is what
    // resets the count.
    PlayerSportTeamsAdvance();
    EXPECT_EQ(GetPracticeCount(*team), 0);
}

TEST_F(SportAmateur, WhoIsInjuredReadsBeforeAPracticeThatItTeachesNothing) {
    JoinAt(50);
    const double before = Experience();
    // A null entity stands for the player here.
    BodyDataUtils::GetEntityPartData(BodyPartType::BODY, nullptr).isInjured = true;
    Open("View Basketball Team");
    player.Press("practiceBtn");
    Slide("effortSlider", 10);
    EXPECT_THAT(player.Reads(), HasSubstr("injured torso keeps you from learning"));
    EXPECT_EQ(player.Shows("traitGainText"), "0");
    player.Press("confirmBtn");
    Dismiss();
    // The sums can be compared exactly: no trait has changed, so the same numbers are added up in
    // the same order.
    EXPECT_EQ(Experience(), before);
}

TEST_F(SportAmateur, APracticeSaysHowOftenItInjures) {
    constexpr SportSkillType SHOOTING = SportSkillType::BBALL_SHOOTING;
    // With 10,000 tries the measured rate strays by about half a percentage point at most as its
    // standard error, so the tolerance of 3 below leaves ample room for chance.
    constexpr int TRIES = 10'000;
    BodyData& body = Life().GetBodyData();
    PracticeSport(BASKETBALL);
    engine::Settle();
    // Pairs of health and effort, from a fresh body to one so worn that even the least effort is
    // tried on it.
    for (const auto& [health, effort] : {std::pair{100, 100}, {59, 100}, {34, 100}, {30, 50}, {9, 10}, {5, 1}}) {
        const auto wearOut = [&] {
            // Replaces the whole record of each part, so an injury from the try before is not
            // carried into the next one.
            for (const BodyPartType type : ALL_BODY_PARTS) body.GetBodyPartData(type) = {type, health};
        };
        int injuries = 0;
        for (int i = 0; i < TRIES; i++) {
            wearOut();
            const auto [part, damage] = GetPracticeBodyPartDamage(SHOOTING, effort);
            BodyDataUtils::HandleEntityBodyChange(nullptr, {part}, damage, false);
            injuries += body.HasInjury();
        }
        // The last try may have left damage behind, and the button must speak for the same health
        // that was simulated.
        wearOut();
        // Going to zero first makes the next move a real change, even where the effort equals that
        // of the round before, as in the first three pairs.
        Slide("effortSlider", 0);
        Slide("effortSlider", effort);
        // atoi reads "12%" as 12 and gives 0 for a text without a number, which suits a button
        // that mentions no risk.
        const int said = std::atoi(dynamic_cast<ui::Button&>(*player.Look("confirmBtn")).GetExtraText().c_str());
        // 1234 injuries in 10,000 tries are 12.34 percent, so any whole number from 10 to 15 would
        // pass.
        EXPECT_NEAR(said, 100.0 * injuries / TRIES, 3) << health << " at effort " << effort;
        // A small risk must not be rounded away: a single injury among all the tries already
        // forbids a stated zero.
        EXPECT_EQ(said == 0, injuries == 0);
    }
}

TEST_F(SportAmateur, PointsAreSpentOnlyBySavingAndNeverAboveTheTop) {
    SetOwnSkills(BASKETBALL, 95);
    PlayerOtherSkills& own = Life().SafeGetOtherSkills();
    own.GetAvailablePointsMap()[Trait::ACCURACY] = 10;
    ShowSportDetailsModal({.sportType = BASKETBALL, .traitToAllocate = Trait::ACCURACY});
    // With this on, one press spends as many points as fit, while "Less" takes back a single one.
    player.Press("useAllToggle");
    player.Press("More Shooting");
    // Four of the ten points lifted 95 to 99, so it is the top and not a lack of points that ends
    // it.
    EXPECT_FALSE(player.TryPress("More Shooting"));
    player.Press("Less Shooting");
    // Three points are still allotted at this moment, but the stored count stays at ten until they
    // are saved.
    EXPECT_EQ(own.GetAvailablePointsForTrait(Trait::ACCURACY), 10);
    player.Press("More Shooting");
    player.Press("resetBtn");
    // After the reset nothing is allotted, so there is nothing to save.
    EXPECT_FALSE(player.TryPress("Save"));
    player.Press("More Shooting");
    player.Press("Less Shooting");
    player.Press("Save");
    // 95 + 4 - 1 = 98, which costs three points and leaves seven of the ten.
    EXPECT_EQ(own.GetSportSkillsMap()[SportSkillType::BBALL_SHOOTING], 98);
    EXPECT_EQ(own.GetAvailablePointsForTrait(Trait::ACCURACY), 7);
}

TEST_F(SportAmateur, WhoDrumsOnReturnSpendsTheLastPointButDoesNotSave) {
    SetOwnSkills(BASKETBALL, 50);
    PlayerOtherSkills& own = Life().SafeGetOtherSkills();
    // Two points against one press and three Returns, so there are more keystrokes than there is
    // to spend.
    own.GetAvailablePointsMap()[Trait::ACCURACY] = 2;
    ShowSportDetailsModal({.sportType = BASKETBALL, .traitToAllocate = Trait::ACCURACY});
    player.Window().Draw();
    engine::reader::Press("More Shooting");  // As Tab and Return do.
    for (int press = 0; press < 3; press++) {
        player.Wait(0.6);  // By then a dialog takes an answer.
        player.Window().PressKey("Return");
    }
    // The surplus Returns must not slip on to another button. Had one of them saved, there would
    // be nothing left to press here.
    EXPECT_TRUE(player.Look("saveBtn")->IsInteractable());
    player.Press("Save");
    EXPECT_EQ(own.GetSportSkillsMap()[SportSkillType::BBALL_SHOOTING], 52);
}

TEST_F(SportAmateur, WhoSpendsPointsSeesWhatTheirPositionNeeds) {
    const auto marked = [&] {
        ShowSportDetailsModal({.sportType = BASKETBALL, .traitToAllocate = Trait::ACCURACY});
        // A set sorts the names, so the expected list below can be alphabetical whatever the order
        // of the rows.
        std::set<std::string> names;
        auto& rows = dynamic_cast<ui::List&>(*player.Look("skillStatsAdapter"));
        for (int row = 0; row < rows.Count(); row++) {
            const std::string name = ui::PlainText(rows.At<SportSkillStatListObj>(row).titleText.Get());
            // In "Passing [SG]" the mark is found at 7, and the first seven characters are the
            // skill's name. Rows without the mark are left out.
            if (const size_t mark = name.find(" [SG]"); mark != name.npos) names.insert(name.substr(0, mark));
        }
        // Closes the window so that the next call opens a new one, which then reflects the
        // position held by that time.
        player.Press("Cancel");
        return names;
    };
    EXPECT_THAT(marked(), IsEmpty());
    // Joins with a given position, since the marks depend on it and could not be foretold
    // otherwise.
    JoinAsAthlete(TeamOf(AMATEURS), {SportPosition::SHOOTING_GUARD, true});
    EXPECT_THAT(marked(), ElementsAre("Passing", "Rebounding", "Shooting"));
}

TEST_F(SportAmateur, ACoachWhoListensMakesTheBetterPlayerStarterAndCaptain) {
    const TeamPtr team = JoinAt(1);
    ASSERT_TRUE(team->IsPlayerBenched());
    // Raised only after joining, when the bench is already settled. Skill is no longer in the way,
    // so the coach's closeness decides.
    SetOwnSkills(BASKETBALL, 99);
    // One below the 20 from which the coach is willing to listen.
    team->coach->closeness = 19;
    team->coach->giftLikesMap = {{GiftType::Food, true}};
    EXPECT_THAT(team->coach->GetDisplayTextList().at(2).value, HasSubstr("Food"));
    Open("View Basketball Team");
    player.Press("Become Starter");
    EXPECT_THAT(player.Reads(), HasSubstr("Disliked"));
    Dismiss();

    team->coach->closeness = 20;
    for (const char* role : {"Become Starter", "Become Captain"}) {
        player.Press(role);
        player.Press("Yes");
        Dismiss();
    }
    EXPECT_FALSE(team->IsPlayerBenched());
    EXPECT_TRUE(team->IsPlayerCaptain());
    EXPECT_TRUE(GetMemberModifiers(*team, Life().id).contains(SportModifierType::TEAM_CAPTAIN));
    const Guid rival = team->allTeamMembersMap.begin()->first;
    // Subtracting two chances for the same rival cancels everything else in them and leaves the
    // effect of the last argument: ten points add 20.
    EXPECT_EQ(CalcRoleChance(*team, rival, 10) - CalcRoleChance(*team, rival, 0), 20) << "Leadership helps.";
    EXPECT_TRUE(AchievementManager::IsCompleted(AchievementUtils::SportAchievement::Amateur::Basketball::CAPTAIN));
}

TEST_F(SportAmateur, WhoIsDeniedAPlaceReadsWhereItTakesLeast) {
    const TeamPtr team = JoinAt(1);
    team->coach->closeness = 20;
    // Gives a starter an exact rating: the modifiers are cleared and the lowest and highest level
    // are the same, so no chance is left in it.
    const auto setStarter = [&](SportPosition position, int level) {
        OtherSkills& skills = team->GetMemberEntity(team->mainRosterMap.at(position))->SafeGetOtherSkills();
        skills.sportModifiers.clear();
        skills.SetSportSkillsMap(InitSportSkillsMap(BASKETBALL, level, level));
    };
    const auto ask = [&] {
        player.Press("Become Starter");
        player.Press("Yes");
        // The answer has to be read before the dialog is dismissed.
        const std::string answer = player.Reads();
        Dismiss();
        return answer;
    };
    // The player plays center and all starters are rated alike, so the easiest place named is the
    // player's own.
    ChangeMemberPosition(*team, Life().id, SportPosition::CENTER);
    for (const SportPosition position : GetTeamSportData(BASKETBALL).positionsList) setStarter(position, 50);
    SetOwnSkills(BASKETBALL, 30);
    Open("View Basketball Team");
    EXPECT_THAT(ask(), AllOf(HasSubstr("Beat "), HasSubstr("Skill Rating: 50 (Yours: 30)"),
                             HasSubstr("Easiest: Center, 50 (Yours: 30)")));

    setStarter(SportPosition::SMALL_FORWARD, 49);
    EXPECT_THAT(ask(), HasSubstr("Easiest: Small Forward, 49 (Yours: 30)")) << "Also where they wouldn't start today.";
    // Now 30 beats 29 at this one position, but a request is judged at the position one plays, so
    // the player changes position before asking again.
    setStarter(SportPosition::SMALL_FORWARD, 29);
    player.Press("Change Position");
    player.Press("listAdapter.4.selectBtn");
    Dismiss();
    EXPECT_THAT(ask(), HasSubstr("Approved"));
    EXPECT_FALSE(team->IsPlayerBenched());
}

TEST_F(SportAmateur, HoweverOneBecomesAStarterItCounts) {
    // Builds an event with a single answer. A chance of 101 beats any roll out of a hundred, which
    // makes the promotion certain.
    const auto isPromoted = [&](const TeamPtr&) {
        ZtEvent event;
        SportEventAction& answer = event.eventSportData.emplace(ZtEvent::SportEventData()).posAction;
        answer.actionString = "Stay late";
        answer.promoteChance = 101;
        HandleSportEvent(event);
        engine::Settle();
        player.Press("Stay late");
    };
    // Removes whoever starts at the player's position until the player is the one who moves up.
    const auto outlastsTheStarter = [](const TeamPtr& team) {
        for (Patience patience; team->IsPlayerBenched(); patience.Wane())
            RemoveMember(*team, team->mainRosterMap.at(team->GetPlayerPosition()));
    };
    // Puts the player on the roster directly and wipes the achievements, like a starter whose
    // place was not counted at the time. The yearly advance has to make up for it.
    const auto wasOneBeforeItCounted = [](const TeamPtr& team) {
        AssignToMainRoster(*team, Life().id);
        Account().achievements.clear();
        PlayerSportTeamsAdvance();
    };
    const std::function<void(const TeamPtr&)> WAYS[] = {isPromoted, outlastsTheStarter, wasOneBeforeItCounted};
    for (const auto& way : WAYS) {
        // Cleared for every way, or the count from the one before would still stand.
        Account().achievements.clear();
        const TeamPtr team = JoinAt(1);
        const auto count = [] {
            return AchievementManager::GetProgress(AchievementUtils::SportAchievement::Amateur::Basketball::STARTER);
        };
        ASSERT_EQ(count(), 0);
        way(team);
        EXPECT_FALSE(team->IsPlayerBenched());
        // The distance from the start of the array is the number of the way, from 0 to 2, for the
        // message of a failed check.
        EXPECT_EQ(count(), 1) << &way - WAYS;
    }
}

TEST_F(SportAmateur, AJerseyNumberIsFreeAndOfTwoDigits) {
    const TeamPtr team = JoinAt(50);
    const std::string free = std::to_string(GetAvailableJerseyNum(*team, team->GetPlayerPosition()));
    Open("View Basketball Team");
    // Three digits are refused, and so is the number the player already wears, which counts as
    // taken. The first pair spells out its type so that the whole list agrees on it.
    for (const auto& [typed, title] : {std::pair<std::string, const char*>{"100", "Invalid Number"},
                                       {std::to_string(team->playerData->jerseyNum), "Number Taken"},
                                       {free, "Changed"}}) {
        player.Press("Change Number");
        player.Type("inputField", typed);
        player.Press("Change");
        EXPECT_THAT(player.Reads(), HasSubstr(title));
        Dismiss();
    }
    EXPECT_EQ(std::to_string(team->playerData->jerseyNum), free);
}

TEST_F(SportAmateur, AnAthleteLooksAtTheOthersAndOnlyACoachDecidesOverThem) {
    const TeamPtr team = JoinAt(50);
    Open("View Basketball Team");
    player.Choose("tabButtons", "Members");
    player.Press("memberList.1.expandBtn");
    // Shows that the row has opened, so that the missing buttons below are really withheld and not
    // merely folded away.
    EXPECT_TRUE(player.Look("memberList.1.statsBtn"));
    for (const char* button : {"swapBtn", "appointCaptainBtn", "changePositionBtn", "changeJerseyBtn", "tradeBtn"})
        EXPECT_FALSE(player.Look(std::string("memberList.1.") + button)) << button;
}

TEST_F(SportAmateur, JuniorsLeaveAtEighteenAndTheJailedAndEmigrantsAtOnce) {
    SetAge(17);
    JoinAt(50);
    SetAge(18);
    PlayerSportTeamsAdvance();
    EXPECT_THAT(Diary(), HasSubstr("too old for the U18"));
    EXPECT_THAT(GetPlayerTeams(), IsEmpty());
    // With the player gone, the advance of the world drops the league as well.
    WorldSportTeamsAdvance();
    EXPECT_THAT(World().sportLeagues, IsEmpty());

    JoinAt(50);
    // Lists what prison would cost. The team is named while the player has one and is gone from
    // the list after the jailing.
    EXPECT_THAT(GetLossesInPrison(true), testing::ElementsAre("your amateur team"));
    HandleJailed();
    EXPECT_THAT(GetLossesInPrison(true), IsEmpty());
    EXPECT_EQ(League(AMATEURS).sportTeams.size(), 16u);

    const TeamPtr last = JoinAt(50);
    HandleEmigrate();
    EXPECT_THAT(GetPlayerTeams(), IsEmpty());
    // The pointer held here keeps the id readable after the team has been taken out of the league.
    EXPECT_FALSE(League(AMATEURS).sportTeams.contains(last->id));
}

TEST_F(SportAmateur, WhomTheCoachNeverLikedMayHaveToGo) {
    const TeamPtr team = JoinAt(50);
    // Without new matches the years can follow one another with nothing to be played first.
    Switches().skipMatchGeneration = true;
    team->coach->closeness = 0;
    // Being kicked is a matter of chance, so the seasons go on until it happens.
    for (Patience patience; team->IsPlayerTeam(); patience.Wane()) PlayerSportTeamsAdvance();
    EXPECT_THAT(Diary(), HasSubstr("I was kicked from the basketball team"));
}

TEST_F(SportAmateur, NoChildHasTheQuirkOfAnAdult) {
    SetAge(9);
    int quirks = 0;
    for (const auto& [teamId, team] : League(AMATEURS).sportTeams)
        for (const auto& [id, athlete] : team->allTeamMembersMap)
            for (const auto& [type, modifier] : athlete->otherSkills->GetSportModifiers(BASKETBALL))
                if (const auto* quirk = dynamic_cast<NeutralModifier*>(modifier.get())) {
                    quirks++;
                    EXPECT_FALSE(DatabaseHelper::instance->GetSportNeutralModData(quirk->dbDataID).adultsOnly);
                }
    // Without a single quirk in the league the loops above would have checked nothing.
    EXPECT_GT(quirks, 0);
}

TEST_F(SportAmateur, ATeamThatASaveHasDamagedGoesWithItsLeague) {
    const std::function<void(SportTeam&)> damages[] = {
        [](SportTeam& team) { team.coach.reset(); }, [](SportTeam& team) { team.allTeamMembersMap.clear(); },
        [](SportTeam& team) { team.playerData.reset(); }, [](SportTeam& team) { team.sportType = SportType::NONE; },
        [](SportTeam& team) { team.sportLeagueType = SportLeagueType(77); }};
    for (const auto& damage : damages) {
        // Each round joins anew, because the mending in the round before removed both the team and
        // its league.
        const TeamPtr team = JoinAt(50);
        // The undamaged life gives no report, so the one that follows must come from the damage.
        EXPECT_EQ(DataSaver::MendContradictions(Life()), "");
        damage(*team);
        EXPECT_NE(DataSaver::MendContradictions(Life()), "");
        EXPECT_THAT(GetPlayerTeams(), IsEmpty());
        EXPECT_THAT(World().sportLeagues, IsEmpty());
    }
}

TEST_F(SportAmateur, AnEventThatKicksThePlayerStillNamesTheCoach) {
    const TeamPtr team = JoinAt(1);
    ZtEvent event;
    // The names between carets are filled in from the team, and the answer's result is told
    // although the same answer ends the membership.
    event.eventString = "^teammateName^ has a plan.";
    SportEventAction& answer = event.eventSportData.emplace(ZtEvent::SportEventData()).posAction;
    answer.actionString = "Go along";
    answer.resultString = "^coachName^ was not amused.";
    answer.kickChance = answer.injuryChance = 101;
    // Equal lowest and highest values fix the change at exactly -5.
    answer.happinessMin = answer.happinessMax = answer.charismaMin = answer.charismaMax = -5;
    const int health = Life().stats[Stat::health] = Life().stats[Stat::happiness] = Life().stats[Stat::charisma] = 60;
    HandleSportEvent(event);
    engine::Settle();
    player.Press("Go along");
    EXPECT_THAT(GetPlayerTeams(), IsEmpty());
    // The diary must give the whole change in health: a fall from 60 to 52 reads "Health: -8".
    EXPECT_THAT(Diary(), AllOf(HasSubstr(team->coach->GetFirstName() + " was not amused."), HasSubstr("I was kicked"),
                               HasSubstr(fmt::format("Health: {}", Life().stats[Stat::health] - health))));
    EXPECT_LT(Life().stats[Stat::health], health);
    // The event takes 5 and the kick another 10 to 20, which leaves 35 to 45.
    EXPECT_THAT(Life().stats[Stat::happiness], AllOf(Ge(60 - 20 - 5), Le(60 - 10 - 5))) << "The kick hurts, too.";
    // The kick does not touch charisma, so only the event's 5 are lost.
    EXPECT_EQ(Life().stats[Stat::charisma], 60 - 5);
}

TEST_F(SportAmateur, ACoachPicksTheStartersAndLearnsFromPractice) {
    const TeamPtr team = TeamOf(AMATEURS);
    // Lowered so that a beginner's application as coach is accepted.
    team->coachLevelReq = 1;
    HandleTeamCoachApplication(team);
    engine::Settle();
    Dismiss();
    EXPECT_TRUE(AchievementManager::IsCompleted(AchievementUtils::SportAchievement::Coach::LIL_LEAGUE));
    EXPECT_FALSE(CanHaveSportEvent());

    const double before = GetPlayerCoachLevel(BASKETBALL).exp;
    player.Press("practiceBtn");
    player.Press("Ok");
    Dismiss();
    EXPECT_GT(GetPlayerCoachLevel(BASKETBALL).exp, before);

    // A copy, since the swap changes the team's own map and there would be nothing to compare with
    // otherwise.
    const RosterMap starters = team->mainRosterMap;
    player.Choose("tabButtons", "Members");
    player.Press("memberList.0.expandBtn");
    player.Press("memberList.0.swapBtn");
    std::set<SportPosition> positions;
    for (const auto& reserve :
         RecordsOf<SportTeamMemberListData>(dynamic_cast<GenericListAdapter&>(*player.Look("listAdapter")).Data()))
        positions.insert(reserve->position);
    EXPECT_THAT(positions, SizeIs(1)) << "Nobody takes a place that they don't play.";
    player.Press("listAdapter.0.selectBtn");
    EXPECT_NE(team->mainRosterMap, starters);

    Dismiss();
    player.Press("memberList.0.changeJerseyBtn");
    const std::string free = std::to_string(GetAvailableJerseyNum(*team, SportPosition::CENTER));
    player.Type("inputField", free);
    player.Press("Change");
    Dismiss();
    // The sign before and the space after make the match exact: "#7 " is not found in "#17 " or
    // "#70 ".
    EXPECT_THAT(player.Reads(), HasSubstr("#" + free + " "));
}

}  // namespace
