// A big match that the player's team has qualified for. It waits in WorldData::ongoingBigMatches, starts with the next
// year, and tells the player itself how it goes.
#pragma once
#include "careers/sports/matches/SportTeamMatchData.h"
#include "careers/sports/tournaments/Tournament.h"

struct BigMatchData : Tournament {
    // Throws unless there are as many teams as that big match has.
    static std::shared_ptr<BigMatchData> Create(BigMatchType type, int hostCountryID, std::vector<TeamPtr> opponents,
                                                TeamPtr playerTeam, int bigMatchNumber);

    // A second call does nothing.
    void ActivateBigMatch();
    // It waits to start again, and then gets a new draw.
    void ResetBigMatch();
    // Null for a team that isn't in it.
    TeamPtr GetTeam(Guid id) const;
    TeamPtr GetPlayerTeam() const;
    TeamPtr GetWinningTeam() const { return GetTeam(GetTournamentWinner()); }
    bool IsUnplayed() const { return isActive && !MatchFinished(); }

    bool isActive = false;
    BigMatchType bigMatchType = BigMatchType::WORLD_CUP;
    int hostCountryID = 0, bigMatchNumber = 0;
    TeamsById allTeamsDict;  // A league's own teams, or national ones, which exist nowhere else.
    MatchPtr currPlayerMatchData;
    bool isCallOpen = false;  // The player has yet to say whether they play for their country.
    bool playerOptedOut = false;
    Guid announcedOpponentId;  // The last one that the player was told of. Nobody is met twice.
    DERIVED_FIELDS(Tournament, isActive, bigMatchType, hostCountryID, bigMatchNumber, allTeamsDict, currPlayerMatchData,
                   isCallOpen, playerOptedOut, announcedOpponentId)

protected:
    void GenerateMatchForPlayerMatchup() override;
    Guid SimulateMatch(Guid entityA, Guid entityB) override;
    bool HasAward(TournamentRoundAwardType type) const override;
    void HandleReceiveAward(TournamentRoundAwardType type) override;
    void HandlePlayerAdvanced(Guid beatenTeam) override;
    void HandlePlayerEliminated() override;
    void HandleTournamentComplete() override;

private:
    std::string GetMatchupEliminationString(Guid beatenTeam) const;
};

enum class Tier2Type;

namespace SportsUtils {

// NONE for amateurs.
BigMatchType GetLeagueBigMatchType(const SportTeam& club);
// NONE for anybody but a professional athlete.
BigMatchType GetT2NationalBigMatchType(std::optional<Tier2Type> career);
// That of the player's professional league and that of their nation, each with the years gone of its cycle.
OrderedMap<BigMatchType, int> GetRelevantProBigMatchTypes();
// "<b>54th Globe Cup</b>"
std::string GetBigMatchEventName(BigMatchType type);
// Those that have started and not ended.
std::vector<BigMatchType> GetUnplayedBigMatches();
inline bool HasUnplayedBigMatches() { return !GetUnplayedBigMatches().empty(); }
// One of those is of the player's professional career.
bool PlayerHasOngoingBigMatches();

}  // namespace SportsUtils
