// Short ways into a team, and sport's dialogs for the gallery.
#include "careers/sports/PlayerSportsData.h"
#include "careers/sports/SportSwitches.h"
#include "careers/sports/details/SportTeamDetailsModal.h"
#include "careers/sports/joining/Joining.h"
#include "careers/sports/leagues/SportLeague.h"
#include "careers/sports/matches/SportMatchSettingsModal.h"
#include "careers/sports/practice/Practice.h"
#include "careers/sports/season/Schedule.h"
#include "careers/sports/skills/SportDetailsModal.h"
#include "careers/sports/stats/SportStatsModal.h"
#include "careers/sports/tables/LeagueTable.h"
#include "careers/sports/teams/Membership.h"
#include "core/actions/Telling.h"
#include "life/character/OtherSkills.h"
#include "player/Commands.h"
#include "ui/gallery/Exhibits.h"

using namespace SportsUtils;

namespace {

constexpr SportType BASKETBALL = SportType::BASKETBALL;

Task<TeamPtr> EnterTeam(SportType sport, bool asCoach) {
    co_await CheckAndGenSportLeagueFromType(GetAmateurLeague(sport));
    const TeamPtr team = FindCurrentLeague(GetAmateurLeague(sport))->sportTeams.begin()->second;
    if (asCoach) JoinAsCoach(team);
    else JoinAsAthlete(team, FindPlaceForPlayer(*team));
    co_await GenerateTeamMatchesForTeam(team);
    Telling::ShowAndSave();
    co_return team;
}

SportType SportNamed(const std::string& word) { return word == "soccer" ? SportType::SOCCER : BASKETBALL; }

void MakeCoach(Player&, Words& words) {
    EnterTeam(SportNamed(words.Next()), true);
    engine::Settle();
}

void MakeAthlete(Player&, Words& words) {
    const SportType sport = SportNamed(words.Next());
    const int level = AsNumber(words.Next(), 1);
    Life().SafeGetOtherSkills().SetSportSkillsMap(InitSportSkillsMap(sport, level, level));
    EnterTeam(sport, false);
    engine::Settle();
}

Task<> ShowOwnTeam() { ShowSportsTeamDetailsModal(co_await EnterTeam(BASKETBALL, false)); }

const Enlist<Command> COMMANDS = {
    {"athlete SPORT LEVEL", "joins an amateur team, with every skill at that level", MakeAthlete},
    {"coach SPORT", "coaches an amateur team", MakeCoach}};

const Enlist<Switch> SWITCHES = {
    OWN_SWITCH(alwaysPassTryouts),   OWN_SWITCH(skipTeamAgeCheck),    OWN_SWITCH(skipCoachReq),
    OWN_SWITCH(alwaysSuccessBecome), OWN_SWITCH(forcePositionChange), OWN_SWITCH(alwaysSuccessMemberChange),
    OWN_SWITCH(winAllMatch),         OWN_SWITCH(loseAllMatch),        OWN_SWITCH(tieAllMatch),
    OWN_SWITCH(shortMatches),        OWN_SWITCH(oneMatchGen),         OWN_SWITCH(skipMatchGeneration),
    OWN_SWITCH(skipMatchCheck),      OWN_SWITCH(alwaysPromoDemoKick),
};

const Enlist<Exhibit> EXHIBITS = {
    {"Teams to join", [] { HandleJoinLeague(GetAmateurLeague(BASKETBALL), false); }, true},
    {"A team", [] { ShowOwnTeam(); }, true},
    {"Sport skills", [] { ShowSportDetailsModal({BASKETBALL}); }, true},
    {"Sport practice", [] { PracticeSport(BASKETBALL); }, true},
    {"Sport stats", [] { ShowEntityStatsModal(BASKETBALL, nullptr); }, true},
    {"Match strategy", [] { ShowMatchSettingsModal(BASKETBALL, {}, false); }, true},
};

}  // namespace
