/*
 * Finds the ongoing big matches of a life that can't be shown or played on, and erases them.
 * FindFlaw puts one big match through a chain of checks and stops at the first that fails;
 * HasItsNextMatch follows pointers that HasItsDraw has already tested, so the order matters.
 * DamagedTypes adds the check of the teams themselves and gathers the keys, which one public
 * function counts and the other erases.
 */
#include "careers/sports/tournaments/DamagedBigMatches.h"

#include "careers/sports/tables/BigMatchTable.h"
#include "careers/sports/teams/DamagedTeams.h"
#include "careers/sports/tournaments/BigMatchData.h"
#include "core/GameData.h"
#include "core/WorldData.h"
#include "util/ZtUtils/Collections.h"

#include <set>

using namespace ZtUtils;

namespace SportsUtils {
namespace {

using Series = Tournament::Series;

bool HasItsTeams(const BigMatchData& bigMatch) {
    // allCompetitorIDs leaves the player out, hence the + 1: an event of 16 teams has 15 ids
    // there. GetTeam must also give back a team that carries the id it was asked for.
    const int count = GetStaticData(bigMatch.bigMatchType).numberOfTeams;
    const auto isIn = [&](Guid id) { return bigMatch.GetTeam(id) && bigMatch.GetTeam(id)->id == id; };
    // Who has declined is nobody once it has begun.
    return std::ssize(bigMatch.allCompetitorIDs) + 1 == count && std::ranges::all_of(bigMatch.allCompetitorIDs, isIn) &&
           (isIn(bigMatch.playerGuid) || (bigMatch.playerOptedOut && bigMatch.MatchFinished()));
}

// A series may be full but not overfull: with a bestOf of 7, 4-3 passes and 4-4 doesn't.
bool IsSound(const BigMatchData& bigMatch, const Series& series) {
    return series && bigMatch.GetTeam(series->teamAId) && bigMatch.GetTeam(series->teamBId) &&
           series->bestOf == bigMatch.bestOf && std::min(series->teamAWins, series->teamBWins) >= 0 &&
           series->teamAWins + series->teamBWins <= series->bestOf;
}

bool HasBegun(const BigMatchData& bigMatch) {
    return !bigMatch.drawBracketDictionary.empty() || bigMatch.currRound != 0 || bigMatch.playerLost ||
           bigMatch.finalsMatchup || bigMatch.thirdPlaceMatchup;
}

bool HasItsDraw(const BigMatchData& bigMatch) {
    // Of 16 teams, each half has 4 series in round 0, then 2, then 1, so the rounds must show 16,
    // 8 and 4 different teams. A currRound past that brings seriesInHalf to 0 and fails.
    int seriesInHalf = GetStaticData(bigMatch.bigMatchType).numberOfTeams / 4;
    for (int round = 0; round <= bigMatch.currRound; round++, seriesInHalf /= 2) {
        std::set<Guid> drawn;
        for (const int half : {0, 1})
            for (const Series& series : GetValue(GetValue(bigMatch.drawBracketDictionary, half), round)) {
                if (!IsSound(bigMatch, series)) return false;
                // An undecided series may stand only in the current round, and not once the final
                // is on.
                if (!series->IsDecided() && (round < bigMatch.currRound || bigMatch.IsFinal())) return false;
                // A set, so that a team drawn twice leaves the count short.
                drawn.insert({series->teamAId, series->teamBId});
            }
        // The test for empty is needed when seriesInHalf is 0, since 0 teams would then match.
        if (drawn.empty() || std::ssize(drawn) != 4 * seriesInHalf) return false;
    }
    // A negative currRound skips the loop entirely, so it is caught here.
    return bigMatch.currRound >= 0 && IsSound(bigMatch, bigMatch.currPlayerMatchup);
}

bool HasItsNextMatch(const BigMatchData& bigMatch) {
    const MatchPtr next = bigMatch.currPlayerMatchData;
    // Followed without a null test: HasItsDraw has passed currPlayerMatchup through IsSound, which
    // also vouches for both of its teams.
    const Series open = bigMatch.currPlayerMatchup;
    if (!next || next->isBooked || next->bigMatchType != bigMatch.bigMatchType || open->IsDecided() ||
        open != bigMatch.GetPlayerCurrentMatchup() || bigMatch.playerOptedOut)
        return false;
    if (next->sportType != GetStaticData(bigMatch.bigMatchType).sportType || next->roundNum < 0) return false;
    const auto hasSide = [&](Guid id) {
        const TeamPtr team = bigMatch.GetTeam(id);
        return GetValue(next->teamMatchDataMap, id).teamId == id && next->sportLeagueType == team->sportLeagueType &&
               (team->sportLeagueType != SportLeagueType::NONE || GetValue(next->sportTeams, id) == team);
    };
    return next->team1Id == open->teamAId && next->team2Id == open->teamBId && hasSide(open->teamAId) &&
           hasSide(open->teamBId);
}

// No league looks after a national team. The player is in one team, which is the one that they play the games of.
bool HasWholeTeams(const BigMatchData& bigMatch, Guid playerId) {
    // Each team must be either the player's or a listed competitor: one that is both, or neither,
    // fails.
    return std::ranges::all_of(GetValues(bigMatch.allTeamsDict), [&](const TeamPtr& team) {
        return IsWhole(*team, playerId) && team->sportType == GetStaticData(bigMatch.bigMatchType).sportType &&
               team->IsPlayerTeam() != Contains(bigMatch.allCompetitorIDs, team->id);
    });
}

std::vector<BigMatchType> DamagedTypes(const GameData& life) {
    std::vector<BigMatchType> damaged;
    if (life.worldData)
        for (const auto& [type, bigMatch] : life.worldData->ongoingBigMatches)
            if (type != bigMatch->bigMatchType || FindFlaw(*bigMatch) || !HasWholeTeams(*bigMatch, life.id))
                damaged.push_back(type);
    return damaged;
}

}  // namespace

const char* FindFlaw(const BigMatchData& bigMatch) {
    if (bigMatch.bigMatchType == BigMatchType::NONE || bigMatch.bestOf != GetBestOf(bigMatch.bigMatchType))
        return "is of no known kind";
    for (const Series& series : {bigMatch.finalsMatchup, bigMatch.thirdPlaceMatchup})
        if (series && !IsSound(bigMatch, series)) return "has a last series that can't be";
    if (!HasItsTeams(bigMatch)) return "lacks a team";
    if (!bigMatch.isActive) return HasBegun(bigMatch) ? "was played before it began" : nullptr;
    if (!HasItsDraw(bigMatch)) return "has a draw that doesn't add up";
    if (!bigMatch.MatchFinished() && !HasItsNextMatch(bigMatch)) return "holds the year up, and has no match to play";
    return nullptr;
}

bool HasDamagedBigMatch(const GameData& life) { return !DamagedTypes(life).empty(); }

void DropDamagedBigMatches(GameData& life) {
    // The list is complete before the first erase, so no iterator into the map is in use. Without
    // worldData it is empty, and the pointer isn't followed.
    for (const BigMatchType type : DamagedTypes(life)) life.worldData->ongoingBigMatches.erase(type);
}

}  // namespace SportsUtils
