/*
 * Carries each of the player's teams into the new year in a single pass. A team with playerData
 * has the player as an athlete, one with playerIsCoach has them as its coach, and the steps choose
 * by these flags. A contract advances and achievements are checked before a dismissal is
 * considered, and a dismissed athlete skips the schedule and all that follows. The pay of the
 * season is set back once, after the last team.
 */
#include "careers/sports/season/PlayerSeason.h"

#include "careers/sports/PlayerSportsData.h"
#include "careers/sports/SportAchievements.h"
#include "careers/sports/SportConstants.h"
#include "careers/sports/SportSwitches.h"
#include "careers/sports/SportsDialogs.h"
#include "careers/sports/coach/SportCoach.h"
#include "careers/sports/contracts/Offers.h"
#include "careers/sports/joining/Leaving.h"
#include "careers/sports/season/Schedule.h"
#include "careers/sports/tables/SportTables.h"
#include "careers/sports/teams/TeamRecords.h"

using namespace ZtUtils;

namespace SportsUtils {
namespace {

// The closeness limit is inclusive: at 5 or less, every new year brings another roll.
constexpr int CLOSENESS_TO_BE_KICKED = 5, KICK_CHANCE = 50;

void AnnounceTeams(const char* which) {
    EventsManager::AddEvent(StringGreen(fmt::format("I can now play in the <b>{}</b> sport teams!", which)));
}

// True when the athlete had to go.
bool HandleDismissal(const TeamPtr& team) {
    const std::string sport = ToLower(GetStaticData(team->sportType).name), name = team->GetDisplayName();
    // Age comes first and needs no roll. Only those still young enough for the team, or in an
    // adult one, can be kicked.
    if (team->isJuniorTeam && Life().age >= MIN_AGE_ADULT_TEAM) {
        Refuse("Too Old",
               fmt::format("You are now too old for the U18 {} teams. You said goodbye to your teammates and coach and "
                           "left {}",
                           sport, name),
               "leave_job");
        EventsManager::AddEvent(
            StringRed(fmt::format("I am now too old for the <b>U18</b> {} teams. I left {}", sport, name)));
    } else if (team->GetCoachCloseness() <= CLOSENESS_TO_BE_KICKED && HandleWholeRoll(KICK_CHANCE)) {
        Refuse("Kicked",
               fmt::format("Your {} coach, {}, never warmed to you. Team practice would have helped.\n\nYou were "
                           "kicked from the team!",
                           sport, team->coach->GetFirstName()),
               "face_sad");
        EventsManager::AddEvent(fmt::format("I was kicked from the {} team, {}", sport, name));
    } else {
        return false;
    }
    // Leaving comes after the messages, which still read the team and its coach.
    HandleLeaveSportsTeam(team, false);
    return true;
}

}  // namespace

void PlayerSportTeamsAdvance() {
    // Tests for equality, so each announcement comes only in the year in which the age is reached.
    if (Life().age == MIN_AGE_JUNIOR_TEAM) AnnounceTeams("Under 18 (U18)");
    if (Life().age == MIN_AGE_ADULT_TEAM) AnnounceTeams("Adult");

    for (const TeamPtr& team : GetPlayerTeams()) {
        ResetPracticeCount(*team);
        ResetMatchCounts(*team);
        if (team->playerData && team->IsPro()) AdvanceAthleteContract(*team);
        // Also in a save from before every way counted.
        if (team->IsMemberInMainRoster(Life().id)) HandleStarterAchievement(*team);
        if (team->playerIsCoach) HandleStarsAchievement(*team);
        if (team->playerData && HandleDismissal(team)) continue;
        if (!Switches().skipMatchGeneration)
            GenerateTeamMatchesForTeam(team, Switches().oneMatchGen ? 1 : USUAL_NUMBER_OF_MATCHES);
        // A team that the player only coaches has its schedule by now, but counts no years and
        // gets no announcement.
        if (!team->playerData) continue;
        // Compares the count before raising it. In the first year 0 is tested and becomes 1, so
        // the news appears; from then on it stays away.
        if (team->playerData->yearsInTeam++ > 0) continue;
        EventsManager::AddEvent(fmt::format("{} has planned more matches for my {} team, {}", team->GetCoachName(),
                                            ToLower(GetStaticData(team->sportType).name), team->GetDisplayName()));
    }
    if (Life().sportsData) Life().sportsData->seasonPay = 0;
}

}  // namespace SportsUtils
