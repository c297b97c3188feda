/*
 * Finds sponsor ids that no longer lead to a sponsor, in the deals of teams and in the offers on
 * the market, and removes them. The check and the cleanup share LostDeals, so they agree on which
 * deals are lost. Everything is read from the life passed in, not from the current one.
 */
#include "careers/sports/sponsors/LostSponsors.h"

#include "careers/sports/PlayerSportsData.h"
#include "careers/sports/contracts/SportContracts.h"
#include "careers/sports/leagues/SportLeague.h"
#include "core/GameData.h"
#include "core/WorldData.h"

namespace SportsUtils {
namespace {

// Without world data no sponsor exists, so all deals of the player's teams count as lost.
bool Exists(const GameData& life, Guid sponsorId) {
    return life.worldData && life.worldData->allSponsors.contains(sponsorId);
}

// A team keeps its deals when its coach leaves.
std::vector<std::pair<TeamPtr, Guid>> LostDeals(const GameData& life) {
    std::vector<TeamPtr> teams = life.sportsData ? life.sportsData->GetAllPlayerSportTeams() : std::vector<TeamPtr>();
    if (life.worldData)
        for (const auto& [type, league] : life.worldData->sportLeagues)
            for (const auto& [id, team] : league->sportTeams) teams.push_back(team);

    std::vector<std::pair<TeamPtr, Guid>> lost;
    for (const TeamPtr& team : teams)
        for (const auto& [id, deal] : team->sponsorDealData)
            if (!Exists(life, id) || deal->sponsorGuid != id) lost.push_back({team, id});
    return lost;
}

bool HasLostOffer(const GameData& life) {
    if (!life.worldData) return false;
    for (const auto& [league, market] : life.worldData->sportTeamSponsorOffers)
        for (const auto& [tier, offers] : market)
            for (const auto& offer : offers)
                if (!Exists(life, offer->sponsorGuid)) return true;
    return false;
}

}  // namespace

bool HasLostSponsor(const GameData& life) { return HasLostOffer(life) || !LostDeals(life).empty(); }

void DropLostSponsors(GameData& life) {
    // LostDeals returns its own list, so erasing doesn't disturb a running loop.
    for (const auto& [team, id] : LostDeals(life)) team->sponsorDealData.erase(id);
    if (life.worldData) life.worldData->ClearSportTeamSponsorOffers();
}

}  // namespace SportsUtils
