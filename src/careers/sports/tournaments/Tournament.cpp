/*
 * Plays a knock-out from the draw to the final. A game reported for the player counts in their
 * series, and the other open series of the round play one game as well. Once the player's series
 * is decided, AdvanceTournamentNextStage settles the rest of the round, pairs the winners and
 * prepares the next match; with the player out, it calls itself until the final is over. The stage
 * isn't stored but follows from `finalsMatchup`, `thirdPlaceMatchup` and the number of series in
 * the round.
 */
#include "careers/sports/tournaments/Tournament.h"

#include "util/ZtUtils/Picks.h"

#include <stdexcept>

using enum TournamentRoundAwardType;

void TournamentMatchup::AddWin(Guid id) { SetWins(id, GetWins(id) + 1); }

void TournamentMatchup::SetWins(Guid id, int wins) {
    if (id == teamAId) teamAWins = wins;
    else if (id == teamBId) teamBWins = wins;
}

Guid TournamentMatchup::GetWinner() const {
    // Negative odd numbers fail too, as -3 % 2 is -1. Best of 5 needs 5 / 2 + 1 = 3 wins.
    if (bestOf % 2 != 1) throw std::invalid_argument("Number of games should be an odd positive integer.");
    return teamAWins >= BestOfWinsCondition() ? teamAId : teamBWins >= BestOfWinsCondition() ? teamBId : Guid();
}

Tournament::Series Tournament::NewSeries(Guid teamA, Guid teamB) const {
    return std::make_shared<TournamentMatchup>(TournamentMatchup{teamA, teamB, bestOf});
}

std::vector<Tournament::Series> Tournament::GetCurrentMatchups(int half) const {
    return ZtUtils::GetValue(ZtUtils::GetValue(drawBracketDictionary, half), currRound);
}

Tournament::Series Tournament::GetPlayerCurrentMatchup() const {
    std::vector<Series> candidates = GetCurrentMatchups(0);
    // These two go first: `currRound` stays at the semifinal, whose decided series would otherwise
    // be found. Half 0 is enough, since winners stay in their half.
    candidates.insert(candidates.begin(), {finalsMatchup, thirdPlaceMatchup});
    for (const Series& series : candidates)
        if (series && series->ContainsGuid(playerGuid)) return series;
    return nullptr;
}

std::string Tournament::GetStageName() const {
    return IsFinal() ? "Finals" : thirdPlaceMatchup ? "Third Place" : "Round " + std::to_string(currRound + 1);
}

void Tournament::InitBrackets() {
    // An existing draw is kept, and only the player's match is generated again.
    if (drawBracketDictionary.empty()) {
        std::vector<Guid> teams = ZtUtils::ShuffleListAndGetAsNew(allCompetitorIDs);
        ZtUtils::AddToFront(teams, playerGuid);
        // The comparison gives the half: of eight teams, the pairs at 0 and 2 go to half 0, those
        // at 4 and 6 to half 1.
        for (size_t index = 0; index + 1 < teams.size(); index += 2)
            drawBracketDictionary[index >= teams.size() / 2][0].push_back(NewSeries(teams[index], teams[index + 1]));
        UpdatePlayerMatchup();
    }
    GenerateMatchForPlayerMatchup();
}

void Tournament::ResetTournament() {
    drawBracketDictionary.clear();
    currPlayerMatchup = finalsMatchup = thirdPlaceMatchup = nullptr;
    currRound = 0;
    playerLost = false;
}

void Tournament::SimulateEntireTournament() {
    InitBrackets();
    // Simulate skips the series of `playerGuid`, so a new id, set after the draw, lets the
    // player's team be simulated too.
    playerGuid = Guid::NewGuid();
    playerLost = true;
    AdvanceTournamentNextStage();
}

void Tournament::HandlePlayerMatchComplete(Guid winnerGuid) {
    if (!currPlayerMatchup || currPlayerMatchup->IsDecided()) return;
    currPlayerMatchup->AddWin(winnerGuid);
    SimulateNonPlayerMatches(false);

    if (!currPlayerMatchup->IsDecided()) GenerateMatchForPlayerMatchup();
    else if (currPlayerMatchup->GetWinner() == playerGuid) HandleSeriesWon();
    else HandleSeriesLost();
}

void Tournament::HandleSeriesWon() {
    // Tested first, because IsSemiFinal still holds during the third-place match: the final isn't
    // made until that is over.
    if (thirdPlaceMatchup) ReceiveAward(THIRD_PLACE);
    else if (IsSemiFinal()) ReceiveAward(SEMIFINAL);
    else if (IsFinal()) ReceiveAward(FINALS_WINNER);
    AdvanceTournamentNextStage();
}

void Tournament::HandleSeriesLost() {
    playerLost = true;
    if (IsSemiFinal() && HasAward(THIRD_PLACE) && !thirdPlaceMatchup) return HandleThirdPlaceMatchGen();
    if (IsFinal()) ReceiveAward(FINALS_LOSER);
    HandlePlayerEliminated();
    AdvanceTournamentNextStage();
}

void Tournament::HandleThirdPlaceMatchGen() {
    // The other semifinal must be decided first, or its loser would be an empty id.
    SimulateNonPlayerMatches(true);
    currPlayerMatchup = thirdPlaceMatchup = NewSeries(playerGuid, GetCurrentMatchups(1).at(0)->GetLoser());
    GenerateMatchForPlayerMatchup();
}

void Tournament::ReceiveAward(TournamentRoundAwardType type) {
    if (HasAward(type)) HandleReceiveAward(type);
}

void Tournament::Simulate(TournamentMatchup& series, bool tillDone) {
    if (series.ContainsGuid(playerGuid)) return;
    // Without `tillDone` the loop ends after one game, even a tie.
    for (bool goesOn = true; goesOn && !series.IsDecided(); goesOn = tillDone)
        series.AddWin(SimulateMatch(series.teamAId, series.teamBId));
}

void Tournament::SimulateNonPlayerMatches(bool simulateTillDone) {
    if (finalsMatchup) return Simulate(*finalsMatchup, true);
    for (const int half : {0, 1})
        for (const Series& series : GetCurrentMatchups(half)) Simulate(*series, simulateTillDone);
}

void Tournament::AdvanceTournamentNextStage() {
    SimulateNonPlayerMatches(true);
    if (finalsMatchup) return HandleTournamentComplete();

    if (IsSemiFinal()) {
        // `currRound` doesn't rise here, so the semifinals remain the current matchups.
        finalsMatchup = NewSeries(GetCurrentMatchups(0).at(0)->GetWinner(), GetCurrentMatchups(1).at(0)->GetWinner());
    } else {
        for (const int half : {0, 1}) {
            const std::vector<Series> decided = GetCurrentMatchups(half);
            drawBracketDictionary[half][currRound + 1] = {
                NewSeries(decided.at(0)->GetWinner(), decided.at(1)->GetWinner())};
        }
        currRound++;
    }
    if (playerLost) return AdvanceTournamentNextStage();

    // Read before UpdatePlayerMatchup replaces the series that was just won.
    const Guid beatenTeam = currPlayerMatchup->GetLoser();
    UpdatePlayerMatchup();
    GenerateMatchForPlayerMatchup();
    HandlePlayerAdvanced(beatenTeam);
}
