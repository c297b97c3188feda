// What a finished match changes: records and tables, statistics, bonds, bodies and a coach's experience.
#include "careers/sports/PlayerSportsData.h"
#include "careers/sports/SportAchievements.h"
#include "careers/sports/SportSwitches.h"
#include "careers/sports/SportsDialogs.h"
#include "careers/sports/coach/TeamBudget.h"
#include "careers/sports/matches/MatchFlow.h"
#include "careers/sports/season/WorldSeason.h"
#include "careers/sports/tables/BigMatchTable.h"
#include "careers/sports/tables/LeagueTable.h"
#include "careers/sports/tables/SportTables.h"
#include "careers/sports/teams/TeamRecords.h"
#include "careers/sports/teams/TeamStrength.h"
#include "careers/sports/tournaments/BigMatchFlow.h"
#include "careers/sports/tournaments/Qualification.h"
#include "core/WorldData.h"
#include "core/texts/Figures.h"

using namespace ZtUtils;

namespace SportsUtils {
namespace {

constexpr IntRange BOND_GAIN = {5, 10};
constexpr int MATCHES_A_RIVAL_REMEMBERS = 3;

// An ordinary match of a professional league: neither a big match nor one that decides who
// qualifies for one.
bool IsProLeagueMatch(const SportTeamMatchData& match) {
    return match.IsPro() && match.sportLeagueType != SportLeagueType::NONE &&
           match.bigMatchType == BigMatchType::NONE && match.qualificationMatchBigMatchType == BigMatchType::NONE;
}

// Changes the scores themselves and must run before EndMatch. At 2 to 3, winning makes it 4 to 3.
// The switches apply in order, so with several on the later one decides: losing as well makes it 4
// to 5, and a tie then 5 to 5.
void ApplySwitches(SportTeamMatchData& match) {
    int& own = match.GetTeamMatchData(match.GetPlayerTeamId()).score;
    int& other = match.GetTeamMatchData(match.GetNpcTeam()->id).score;
    if (Switches().winAllMatch) own = std::max(own, other + 1);
    if (Switches().loseAllMatch) other = std::max(other, own + 1);
    if (Switches().tieAllMatch) own = other;
}

// A player without statistics still has the match counted, with no points. A coach gets these
// totals too but leaves before the achievements.
void CountForPlayer(SportTeam& team, const SportMatchTeamData& side) {
    const SportStatMap stats = GetValue(side.matchStatsMap, Life().id);
    const bool hasWon = side.matchResult == SportMatchResult::WIN;
    team.sportTeamPlayerStats.matchesPlayed++;
    team.sportTeamPlayerStats.points += GetValue(stats, SportStatType::POINTS);
    team.sportTeamPlayerStats.wins += hasWon;
    if (team.playerIsCoach) return;
    if (team.IsPro()) HandleProMatchAchievements(team.sportType, stats);
    if (hasWon) HandleMatchWinAchievements(team);
}

void UpdateMemberStatsAfterMatch(SportTeam& team, SportMatchTeamData& side) {
    // A professional has won with the team, even from the bench.
    if (team.playerData && team.IsPro()) side.GetMatchStatsForMember(Life().id);
    // Loops over a list of the keys and fetches each entry again to change it. A tie adds neither
    // a win nor a loss.
    for (const Guid id : GetKeys(side.matchStatsMap)) {
        SportStatMap& stats = side.GetMatchStatsForMember(id);
        if (side.matchResult == SportMatchResult::WIN) stats[SportStatType::WINS] = 1;
        if (side.matchResult == SportMatchResult::LOSS) stats[SportStatType::LOSSES] = 1;
        // Someone who is no longer a member keeps the figures of this match, but has no membership
        // to add them to.
        if (!team.GetMembership(id)) continue;
        for (const auto& [stat, value] : stats) HandleMemberStatChange(team, id, stat, value);
    }
}

// Those on the bench are also cured of their injuries, while those who played only regain
// condition. The extra percentage is for a team that the player coaches.
void HealMembersAfterMatch(SportTeam& team, const SportMatchTeamData& side) {
    const int bonus = team.playerIsCoach ? GetCurrHealTierData(team).postMatchBonus : 0;
    team.mostRecentHealedAmount = ToInt(CalcHealAmount(team) * MultFromPct(bonus));
    std::vector<Guid> members = GetValues(side.matchRosterMap);
    for (const Guid id : GetKeys(side.matchBenchMap)) {
        if (Athlete* athlete = team.GetMemberEntity(id)) BodyDataUtils::GetEntityBodyData(athlete).HealAllInjuries();
        members.push_back(id);
    }
    for (const Guid id : members)
        HandleMemberBodyConditionChange(team, id, team.mostRecentHealedAmount, SportTeam::IsPlayerId(id));
    // Comes after the healing, since the strength kept there would otherwise be that of the tired
    // team.
    UpdateCachedRosterStrength(team);
}

// Raises the bonds and returns the text about it. A coach has no closeness to a coach to gain, so
// only the synergy changes.
std::string GrowCloser(SportTeam& team) {
    const int synergy = RandomRangeInclusive(BOND_GAIN), closeness = RandomRangeInclusive(BOND_GAIN);
    team.ChangeTeamSynergy(synergy);
    if (team.playerIsCoach)
        return "That match seems to have strengthened the bond among the team!\n" + ChangeLine("Team Synergy", synergy);
    team.ChangeCoachCloseness(closeness);
    return fmt::format("You grew closer to {} and your team!{}{}", team.GetCoachName(),
                       OnNewLine(ChangeLine("Coach Closeness", closeness)),
                       OnNewLine(ChangeLine("Team Synergy", synergy)));
}

// Each member has recovered in one part of the body, so the team's bar rises by less than they were given.
std::string Recovery(const SportTeam& team, int rise) {
    return (team.IsPro() ? "The team's sports medicine staff worked their magic and the players have <b>recovered a "
                           "bit</b>!"
                         : fmt::format("The team has <b>recovered a bit</b> thanks to {}!",
                                       team.playerIsCoach ? Bold("you") : team.GetCoachName())) +
           OnNewLine(ChangeLine("Team Condition", rise));
}

}  // namespace

// Settles the result first and then enters it in the records, which read `matchResult`. The flag
// `isBooked` also tells the match screen to let the final sounds play on when it closes.
void BookMatchResult(SportTeamMatchData& match, const MatchEnding& ending) {
    ApplySwitches(match);
    match.EndMatch(ending.defaultWinnerTeamId);
    match.isBooked = true;
    const TeamPtr own = match.GetPlayerTeam();
    const bool isOfLeague = match.sportLeagueType != SportLeagueType::NONE;
    // The season's record stands beside the rank, for which no tournament or tiebreaker counts.
    const bool isOfSeason = !isOfLeague || !match.IsPro() || IsProLeagueMatch(match);
    for (const TeamPtr& team : {own, match.GetNpcTeam()}) {
        UpdateRecords(*team, match.GetTeamMatchData(team->id).matchResult, isOfSeason);
        if (isOfLeague)
            team->newMatchHistoryList.push_back(SportTeamMatchHistoryData::Of(team->id, match, ending.wasSkipped));
    }
    // Or the save would hold the player's whole history twice.
    auto& theirs = match.GetNpcTeam()->newMatchHistoryList;
    // One removal is enough, because each call adds at most one entry: a list of three grows to
    // four and loses its oldest.
    if (std::ssize(theirs) > MATCHES_A_RIVAL_REMEMBERS) theirs.erase(theirs.begin());
    CountForPlayer(*own, match.GetTeamMatchData(own->id));
    CountMatch(*own, ending.wasSkipped);
    // Compared by id, so that an entry held as a separate object is removed as well.
    std::erase_if(own->upcomingMatchList, [&](const MatchPtr& other) { return other->matchId == match.matchId; });

    // A tie has no winner's id, and nobody gets a win towards qualifying.
    if (IsProLeagueMatch(match) && !match.GetWinnerId().IsEmpty())
        Life()
            .GetWorldData()
            .GetLeagueBigMatchQualificationTracker(GetStaticData(match.sportLeagueType).leagueBigMatchType)
            .AddWin(match.GetWinnerId());
}

// Applies what the match did to the people in it and returns the text for the player. It reads
// `matchResult`, so BookMatchResult has to come first. A forfeited match brings no closer bonds
// and no coaching experience, but statistics and healing go ahead.
std::string HandlePostMatch(SportTeamMatchData& match, bool wasForfeited) {
    const TeamPtr own = match.GetPlayerTeam(), other = match.GetNpcTeam();
    std::string summary = wasForfeited ? "" : GrowCloser(*own) + "\n\n";
    // Measured before the healing, so that the difference can be reported: from 60 to 66 gives a
    // rise of 6.
    const int worn = GetMainRosterCondition(*own);
    for (const TeamPtr& team : {own, other}) {
        UpdateMemberStatsAfterMatch(*team, match.GetTeamMatchData(team->id));
        HealMembersAfterMatch(*team, match.GetTeamMatchData(team->id));
    }
    summary += Recovery(*own, GetMainRosterCondition(*own) - worn);

    const SportMatchTeamData& side = match.GetTeamMatchData(own->id);
    // Explains a missing gain, and names the bench as the reason only if the player is still on it
    // at the end.
    if (!own->playerIsCoach && match.matchTraitExpGain.empty())
        summary += "\n\n" + StringRed(side.matchBenchMap.contains(Life().id)
                                          ? "You did not gain any experience, you were on the bench..."
                                          : "You did not gain any experience...");
    if (own->playerIsCoach && !wasForfeited) {
        const double gain = CalcCoachMatchExpGain(*own, side.matchResult);
        summary += OnNewLine(ChangeLine("Coaching Experience", gain));
        Life().GetSportData().GetCoachData(own->sportType).coachLevel.GainExp(gain);
    }

    HandleBigMatchesAfterMatch(match);
    // The rest of the league plays only after an ordinary league match, so extra matches don't
    // move its table on. The league must exist, since the result of the search is used directly.
    if (IsProLeagueMatch(match))
        SimulateOtherTeamsInLeagueMatches(*Life().GetWorldData().FindLeague(match.sportLeagueType), other->id);
    return summary;
}

}  // namespace SportsUtils
