#include "careers/sports/playtest/Professionals.h"

#include "careers/sports/SportConstants.h"
#include "careers/sports/career/ProAthlete.h"
#include "careers/sports/contracts/Offers.h"
#include "careers/sports/contracts/SportContracts.h"
#include "careers/sports/joining/LeagueChoice.h"
#include "careers/sports/leagues/SportLeague.h"
#include "careers/sports/tables/LeagueTable.h"
#include "careers/sports/tables/SportTables.h"
#include "core/actions/Telling.h"
#include "engine/Loop.h"
#include "life/character/OtherSkills.h"
#include "player/Commands.h"
#include "progression/playtest/OpenDoors.h"
#include "ui/gallery/Exhibits.h"
#include "ui/tabs/TabManager.h"

using namespace SportsUtils;

namespace {

Task<TeamPtr> FindTeamWithOffer(SportLeagueType league, int tier) {
    Life().age = std::max(Life().age, Constants::PRO_SPORT_MIN_AGE);
    const TeamPtr team = co_await FindTeamOfTier(league, tier);
    GenerateProSportTeamContract(*team);
    co_return team;
}

Task<> ShowOffer() { CreateProTeamDetailsModal(co_await FindTeamWithOffer(SportLeagueType::EURO, 0)); }

void MakePro(Player&, Words& words) {
    const SportType sport = words.Next() == "soccer" ? SportType::SOCCER : SportType::BASKETBALL;
    MakeProAthlete(GetBestSportLeague(sport), AsNumber(words.Next(), 1));
    TabManager::instance->LevelLockTabs();
}

const Enlist<Command> COMMANDS = {
    {"pro SPORT LEVEL", "signs with a team of the top league, with every skill at that level", MakePro}};

const Enlist<Exhibit> EXHIBITS = {
    {"Leagues", [] { ShowSportLeagueSelectModal(SportType::SOCCER, false, false); }, true},
    {"A team's offer", [] { ShowOffer(); }, true},
};

}  // namespace

Task<TeamPtr> FindTeamOfTier(SportLeagueType league, int tier) {
    co_await CheckAndGenSportLeagueFromType(league);
    const std::vector<TeamPtr> teams = ZtUtils::GetValues(FindCurrentLeague(league)->sportTeams);
    co_return *std::ranges::find(teams, tier, &SportTeam::tier);
}

TeamPtr MakeProAthlete(SportLeagueType league, int skillLevel, int teamTier) {
    const SportType sport = GetStaticData(league).sportType;
    OpenDoorTo(GetTier2Type(sport));
    Life().SafeGetOtherSkills().SetSportSkillsMap(InitSportSkillsMap(sport, skillLevel, skillLevel));
    const Task<TeamPtr> search = FindTeamWithOffer(league, teamTier);
    engine::Settle();
    const TeamPtr team = search.Result();
    // At home there, so that nothing is asked or paid.
    Life().displayCountry = Life().country = ZtUtils::GetCountryStringFromID(team->countryID);
    BecomeProAthlete(team);
    Telling::Modals().DropAllModals();
    engine::Settle();
    return team;
}
