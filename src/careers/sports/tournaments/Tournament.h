// A knock-out of four or eight teams, in two halves that meet in the final. The player's games are reported to it one
// by one, and all other series keep pace with them. An empty id is nobody, or not decided yet.
#pragma once
#include "careers/sports/tournaments/BigMatchAward.h"
#include "util/Guid.h"

#include <map>
#include <memory>
#include <vector>

// A series: the first to win more than half of `bestOf` games goes on.
struct TournamentMatchup {
    bool ContainsGuid(Guid id) const { return id == teamAId || id == teamBId; }
    Guid GetOtherTeam(Guid id) const { return id == teamAId ? teamBId : teamAId; }
    int GetWins(Guid id) const { return id == teamAId ? teamAWins : id == teamBId ? teamBWins : 0; }
    // A tie, which is a win of nobody, changes nothing.
    void AddWin(Guid id);
    void SetWins(Guid id, int wins);
    int BestOfWinsCondition() const { return bestOf / 2 + 1; }
    // Throws unless `bestOf` is odd and positive.
    Guid GetWinner() const;
    Guid GetLoser() const { return IsDecided() ? GetOtherTeam(GetWinner()) : Guid(); }
    bool IsDecided() const { return !GetWinner().IsEmpty(); }

    Guid teamAId, teamBId;
    int bestOf = 1, teamAWins = 0, teamBWins = 0;
    FIELDS(teamAId, teamBId, bestOf, teamAWins, teamBWins)
};

struct Tournament {
    using Series = std::shared_ptr<TournamentMatchup>;

    virtual ~Tournament() = default;

    // The draw, and the player's first game. The player's team is team A of the first series of half 0.
    void InitBrackets();
    void HandlePlayerMatchComplete(Guid winnerGuid);
    // From the draw to the end, with the player's team as one of the others.
    void SimulateEntireTournament();

    // Null when the player has no series in this round.
    Series GetPlayerCurrentMatchup() const;
    // Of one half, in the current round.
    std::vector<Series> GetCurrentMatchups(int half) const;
    bool IsSemiFinal() const { return !finalsMatchup && GetCurrentMatchups(0).size() == 1; }
    bool IsFinal() const { return finalsMatchup != nullptr; }
    // "Round 2", "Third Place" or "Finals".
    std::string GetStageName() const;
    Guid GetTournamentWinner() const { return finalsMatchup ? finalsMatchup->GetWinner() : Guid(); }
    bool MatchFinished() const { return !GetTournamentWinner().IsEmpty(); }
    bool HasPlayerWon() const { return GetTournamentWinner() == playerGuid; }

    std::map<int, std::map<int, std::vector<Series>>> drawBracketDictionary;  // By half, then by round.
    std::vector<Guid> allCompetitorIDs;                                       // The player's opponents.
    Guid playerGuid;
    bool playerLost = false;  // Can't win any more, though the third place may be open.
    int bestOf = 1, currRound = 0;
    Series currPlayerMatchup, finalsMatchup, thirdPlaceMatchup;
    std::string tournamentName, tournamentIcon;
    FIELDS(drawBracketDictionary, allCompetitorIDs, playerGuid, playerLost, bestOf, currRound, currPlayerMatchup,
           finalsMatchup, thirdPlaceMatchup, tournamentName, tournamentIcon)

protected:
    // As it was before the draw.
    void ResetTournament();

    virtual void GenerateMatchForPlayerMatchup() = 0;
    // One game, and its winner.
    virtual Guid SimulateMatch(Guid entityA, Guid entityB) = 0;
    virtual bool HasAward(TournamentRoundAwardType type) const = 0;
    virtual void HandleReceiveAward(TournamentRoundAwardType type) = 0;
    // The next round or the final has begun, and the player is in it.
    virtual void HandlePlayerAdvanced(Guid beatenTeam) = 0;
    virtual void HandlePlayerEliminated() = 0;
    virtual void HandleTournamentComplete() = 0;

private:
    Series NewSeries(Guid teamA, Guid teamB) const;
    void UpdatePlayerMatchup() { currPlayerMatchup = GetPlayerCurrentMatchup(); }
    void Simulate(TournamentMatchup& series, bool tillDone);
    void SimulateNonPlayerMatches(bool simulateTillDone);
    void AdvanceTournamentNextStage();
    void HandleSeriesWon();
    void HandleSeriesLost();
    void HandleThirdPlaceMatchGen();
    void ReceiveAward(TournamentRoundAwardType type);
};
