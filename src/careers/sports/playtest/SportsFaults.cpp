#include "careers/sports/playtest/SportsFaults.h"

#include "careers/sports/PlayerSportsData.h"
#include "careers/sports/SportConstants.h"
#include "careers/sports/coach/TeamBudget.h"
#include "careers/sports/contracts/SportContracts.h"
#include "careers/sports/leagues/SportLeague.h"
#include "careers/sports/tournaments/BigMatchData.h"
#include "careers/sports/tournaments/DamagedBigMatches.h"
#include "core/GameData.h"
#include "core/WorldData.h"
#include "player/LifeWatcher.h"
#include "util/ZtUtils/Collections.h"

#include <fmt/format.h>

using namespace SportsUtils;
using ZtUtils::GetValue;

namespace {

class Inspection {
public:
    std::vector<std::string> faults;

    void OfLife() {
        for (const TeamPtr& team : GetPlayerTeams()) OfOwnTeam(*team);
        if (!Life().worldData) return;
        for (const auto& [type, league] : Life().worldData->sportLeagues) OfLeague(*league);
        for (const auto& [type, bigMatch] : Life().worldData->ongoingBigMatches) OfBigMatch(*bigMatch);
        OfAwards();
    }

private:
    void Expect(bool holds, const SportTeam& team, const char* fault) {
        if (!holds) faults.push_back(team.name + " " + fault);
    }

    void OfLeague(const SportLeague& league) {
        MatchRecord sum;
        for (const TeamPtr& team : league.GetAllTeams()) sum = sum + team->seasonMatchRecord;
        if (sum.wins != sum.losses || sum.ties % 2) faults.push_back("The results of " + league.name + " don't add up");
        if (league.GetAllTeams().size() != Constants::teamsPerLeague)
            faults.push_back(league.name + " hasn't all its teams");
        for (const auto& [id, team] : league.sportTeams) {
            Expect(!team->IsPlayerTeam() && team->upcomingMatchList.empty(), *team,
                   "is the player's, and in its league");
            Expect(!team->sportTeamBudgetAllocationData, *team, "keeps the budget of a coach who has left");
            Expect(team->isJuniorTeam == league.IsJunior(), *team, "is of the wrong age for its league");
            OfTeam(*team);
        }
    }

    void OfBigMatch(const BigMatchData& bigMatch) {
        const auto expect = [&](bool holds, const char* fault) {
            if (!holds) faults.push_back(fmt::format("The {} {}", bigMatch.tournamentName, fault));
        };
        for (const auto& [id, team] : bigMatch.allTeamsDict) {
            if (team->sportLeagueType == SportLeagueType::NONE) OfTeam(*team);
            else expect(Life().worldData->GetSportTeam(id, team->sportLeagueType) == team, "has a copy of a team");
        }
        const TeamPtr own = bigMatch.GetPlayerTeam();
        expect(own && own->IsPlayerTeam(), "goes on without the player");
        expect(!bigMatch.MatchFinished() || !bigMatch.currPlayerMatchData, "is over, and has a match to play");
        if (const char* flaw = FindFlaw(bigMatch)) expect(false, flaw);
    }

    void OfAwards() {
        std::set<std::tuple<std::string, int, std::string>> won;
        for (const auto& award : Life().bigMatchAwards)
            if (!won.emplace(award->GetEventName(), award->ageWon, award->icon).second)
                faults.push_back("The " + award->awardName + " was given twice");
    }

    void OfOwnTeam(const SportTeam& team) {
        Expect(team.playerIsCoach != team.playerData.has_value(), team, "has the player in no role, or in both");
        for (const MatchPtr& match : team.upcomingMatchList) {
            Expect(match->GetTeam1().get() == &team && match->GetTeam2(), team, "has a match without an opponent");
            Expect(!match->isBooked, team, "has yet to play a match that is booked");
        }
        std::set<Guid> played;
        for (const auto& entry : team.newMatchHistoryList)
            Expect(played.insert(entry.matchId).second, team, "has booked a match twice");
        if (team.playerIsCoach && team.IsPro()) OfCoachedTeam(team);
        OfTeam(team);
    }

    void OfCoachedTeam(const SportTeam& team) {
        Expect(Life().currentTier2 == Tier2Type::TEAM_COACH && GetCoachedProTeam().get() == &team, team,
               "has a coach who is not in that career");
        Expect(team.proTeamCoachContract && team.proTeamCoachContract->isSigned, team,
               "has a coach without a contract");
        Expect(std::ssize(team.sponsorDealData) <= GetTotalSponsorSlots(team) &&
                   GetTotalSponsorSlots(team) <= Constants::MAX_TEAM_SPONSOR_SLOTS,
               team, "has too many sponsors or slots");
        for (const auto& [id, offer] : team.sponsorDealData) {
            Expect(offer->isSigned, team, "is paid by a sponsor who never signed");
            Expect(Life().worldData->allSponsors.contains(id), team, "has a sponsor who doesn't exist");
        }
        for (const auto& [id, athlete] : team.allTeamMembersMap)
            Expect(athlete->salary >= 0, team, "has an athlete who pays to play");
        const auto split = team.sportTeamBudgetAllocationData.value_or(SportTeamBudgetAllocation());
        Expect(std::min({split.healAllocation, split.practiceAllocation, split.recruitmentAllocation}) >= 0 &&
                   split.SumAll() <= GetBudgetToSplit(team),
               team, "spends what it doesn't have");
    }

    void OfTeam(const SportTeam& team) {
        std::vector<Guid> members = ZtUtils::GetKeys(team.allTeamMembersMap);
        if (team.playerData) members.push_back(Life().id);
        for (const Guid id : members) {
            const SportsTeamData& place = *team.GetMembership(id);
            const bool starts = GetValue(team.mainRosterMap, place.position) == id;
            const bool sits = GetValue(team.benchMap, id, SportPosition::NONE) == place.position;
            Expect(starts != sits && place.sportTeamId == team.id, team, "has a member who is out of place");
            Expect(GetValue(team.jerseyNumMap, place.jerseyNum) == id, team, "has a member in somebody else's number");
        }
        std::set<std::string> stars;
        for (const auto& [id, athlete] : team.allTeamMembersMap) {
            Expect(athletes.insert(athlete.get()).second, team, "shares an athlete with another team");
            Expect(!athlete->isFamous || stars.insert(athlete->GetFullName()).second, team, "has a star twice");
        }
        Expect(team.GetMainRosterCount() + team.GetBenchCount() == std::ssize(members), team, "lines up a stranger");
        Expect(team.jerseyNumMap.size() == members.size(), team, "keeps a number for nobody");
        Expect(team.GetMembership(team.teamCaptainId), team, "has no captain");
        Expect(std::isfinite(team.cachedRosterStrength.offense + team.cachedRosterStrength.defense), team,
               "has no strength");
    }

    std::set<const Athlete*> athletes;
};

struct SportsWatch : Watch {
    using Watch::Watch;
    void AfterYear() override {
        for (const std::string& fault : FindSportsFaults()) Expect(false, fault);
    }
};

const Enlist<WatchMaker> WATCHES = {MakeWatch<SportsWatch>};

}  // namespace

std::vector<std::string> FindSportsFaults() {
    Inspection inspection;
    inspection.OfLife();
    return inspection.faults;
}
