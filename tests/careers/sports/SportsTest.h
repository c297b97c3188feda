// For tests that need teams.
#pragma once
#include "careers/sports/PlayerSportsData.h"
#include "careers/sports/leagues/SportLeague.h"
#include "careers/sports/playtest/SportsFaults.h"
#include "careers/sports/tables/SportTables.h"
#include "careers/sports/teams/Membership.h"
#include "careers/sports/teams/Roster.h"
#include "core/WorldData.h"
#include "life/character/OtherSkills.h"
#include "save/SaveDataManager.h"
#include "support/LifeTest.h"

// Ada is 20. When the test ends, nothing may be wrong with the world.
struct SportsTest : LifeTest {
    SportsTest() { SetAge(20); }
    // Runs after the body of each test, even when an ASSERT has cut that body short, and before
    // LifeTest is torn down, so Life() still works here. A test has to leave its teams in order as
    // well as pass its own checks.
    ~SportsTest() override { EXPECT_THAT(FindSportsFaults(), testing::IsEmpty()); }

    static WorldData& World() { return Life().GetWorldData(); }
    static SportLeague& League(SportLeagueType type) {
        Await(SportsUtils::CheckAndGenSportLeagueFromType(type));
        return *World().FindLeague(type);
    }
    // Gives the first match in the order of the league's map, so the same call finds the same team
    // as long as that order holds. With no team of that tier the result is null, which Join would
    // dereference.
    static TeamPtr TeamOf(SportLeagueType type, int tier = 0) {
        for (const auto& [id, team] : League(type).sportTeams)
            if (team->tier == tier) return team;
        return nullptr;
    }
    // Ada starts for it.
    static TeamPtr Join(SportLeagueType type, int tier = 0) {
        const TeamPtr team = TeamOf(type, tier);
        SportsUtils::JoinAsAthlete(team, {SportsUtils::GetTeamSportData(team->sportType).positionsList.back(), false});
        if (team->IsPro()) Life().GetSportData().proSportType = team->sportType;
        return team;
    }
    // Of no league, with a starter at that level for each position, and no bench.
    static TeamPtr SmallTeam(int level, SportType sport = SportType::BASKETBALL) {
        const TeamPtr team = SportTeam::Create(sport, 0, "Blue Hawks", false, SportLeagueType::NONE);
        for (const SportPosition position : SportsUtils::GetTeamSportData(sport).positionsList)
            SportsUtils::AddMember(*team, NewAthlete(*team, position, level), position, false);
        // Comes after the loop because a captain is chosen from the members.
        SportsUtils::SelectTeamCaptain(*team);
        return team;
    }
    static std::shared_ptr<Athlete> NewAthlete(const SportTeam& team, SportPosition position, int level) {
        const auto athlete = SportsUtils::GenerateAthleteForTeam(team, position, 0);
        // A generated athlete may come with modifiers that shift the strength. Without them, and
        // with the same level as both bounds below, each skill is exactly that level and tests can
        // expect fixed numbers.
        athlete->otherSkills->sportModifiers.clear();
        athlete->otherSkills->SetSportSkillsMap(SportsUtils::InitSportSkillsMap(team.sportType, level, level));
        return athlete;
    }
    static void SetOwnSkills(SportType sport, int level) {
        Life().SafeGetOtherSkills().SetSportSkillsMap(SportsUtils::InitSportSkillsMap(sport, level, level));
    }

    // Pointers to teams are stale afterwards.
    void SaveAndRestart() {
        // A failed ASSERT leaves only this helper, and the calling test goes on.
        ASSERT_TRUE(Await(SaveDataManager::instance->SaveNow()));
        player.Restart();
        ASSERT_FALSE(player.HasDialog()) << player.Reads();
    }
};
