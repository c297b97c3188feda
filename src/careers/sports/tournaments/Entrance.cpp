// The ways into a big match: by the table, by a tiebreaker, or by the call of one's country.
#include "careers/sports/PlayerSportsData.h"
#include "careers/sports/SportSwitches.h"
#include "careers/sports/leagues/SportLeague.h"
#include "careers/sports/tables/BigMatchTable.h"
#include "careers/sports/tables/LeagueTable.h"
#include "careers/sports/tables/SportTables.h"
#include "careers/sports/tournaments/BigMatchData.h"
#include "careers/sports/tournaments/BigMatchFlow.h"
#include "careers/sports/tournaments/NationalTeams.h"
#include "careers/sports/tournaments/Qualification.h"
#include "core/WorldData.h"
#include "core/actions/Telling.h"
#include "core/texts/PlaceNames.h"
#include "progression/achievements/AchievementManager.h"
#include "staticdata/CareerRows.h"
#include "staticdata/DatabaseHelper.h"
#include "util/StringUtils.h"

using namespace Telling;
using namespace ZtUtils;
using enum BigMatchType;

namespace SportsUtils {
namespace {

namespace Feats = AchievementUtils::SportAchievement;
using FeatsByType = std::map<BigMatchType, const char*>;
const FeatsByType COACH_ENTRANCE_FEATS = {{PREMIER_TITLE_MATCH, Feats::Coach::PREMIER_TITLE_MATCH},
                                          {NBA_PLAYOFFS, Feats::Coach::MBA_PLAYOFFS},
                                          {EURO_CUP, Feats::Coach::EURO_CUP},
                                          {LA_LIGA_FINAL, Feats::Coach::LIGA_CUP}};
const FeatsByType TIEBREAKER_FEATS = {{PREMIER_TITLE_MATCH, Feats::Pro::Soccer::CHAMPIONS_LEAGUE_TIEBREAK},
                                      {NBA_PLAYOFFS, Feats::Pro::Basketball::TIEBREAK_NBA_PLAYOFFS}};

// Types without an entry are passed over, as at() would throw for them.
void Count(const FeatsByType& feats, BigMatchType type) {
    if (feats.contains(type)) AchievementManager::UpdateAchievement(feats.at(type), 1, true);
}

WorldData& World() { return Life().GetWorldData(); }
Color ColorOfSport(BigMatchType type) { return GetStaticData(GetStaticData(type).sportType).sportColor; }

// The host is the country of the first team row of the league. A league without rows makes at(0)
// throw.
int GetHostCountryForLeagueBigMatch(SportLeagueType league) {
    return DatabaseHelper::instance->GetProSportTeamNames(GetStaticData(league).leagueDBID, 1).at(0).countryID;
}

// Against the best of the others. Null when too few of them have won anything.
BigMatchPtr GenerateLeagueBigMatch(BigMatchType type, const TeamPtr& team) {
    // The player's team takes the remaining place, so an event of 16 teams asks for 15 others. The
    // tracker gives all of them or none, which is why a test for empty is enough to keep a short
    // field from reaching Create.
    const std::vector<Guid> best = World().GetLeagueBigMatchQualificationTracker(type).TopRankedNonPlayerTeams(
        GetStaticData(type).numberOfTeams - 1, team->id);
    if (best.empty()) return nullptr;
    return BigMatchData::Create(type, GetHostCountryForLeagueBigMatch(team->sportLeagueType),
                                World().FindLeague(team->sportLeagueType)->GetTeamsByID(best), team,
                                World().GetBigMatchNumberCounter(type));
}

// Needs no table of other teams, so it has no early null as the league's version does. The
// opponents are made without the player's country, whose team is built separately.
BigMatchPtr GenerateNationalBigMatch(BigMatchType type) {
    const int host = DatabaseHelper::instance->GetRandomCountryID();
    std::vector<TeamPtr> opponents = GenerateNationalBigMatchTeams(type);
    return BigMatchData::Create(type, host, std::move(opponents), GeneratePlayerNationalTeam(type),
                                World().GetBigMatchNumberCounter(type));
}

// Only the type is kept on the match, not a big match: the field is drawn up from the table after
// a win. Placing it at the front puts it ahead of the fixtures that are left.
void ScheduleTiebreaker(BigMatchType type, const TeamPtr& team, Guid rivalId) {
    const MatchPtr match = SportTeamMatchData::Create(team, World().GetSportTeam(rivalId, team->sportLeagueType));
    // This mark is what makes it a tiebreaker. HasTiebreakerPending looks for it while the match
    // waits, and HandleBigMatchesAfterMatch reads it once the match is played.
    match->qualificationMatchBigMatchType = type;
    AddToFront(team->upcomingMatchList, match);
    Modals().CreateGenericConfirmModal(
        "Almost In", fmt::format("Your {0} team has tied to qualify for the {1}\n\nYou must play a tiebreaker to earn "
                                 "your spot in the {1}",
                                 GetStaticData(team->sportLeagueType).name, GetStaticData(type).eventName));
}

void HandleBigMatchEntranceAchievements(BigMatchType type) {
    if (GetPlayerProTeam()->playerIsCoach) Count(COACH_ENTRANCE_FEATS, type);
}

// The caller has told the player.
void EnterLeagueBigMatch(const BigMatchPtr& bigMatch) {
    const BigMatchType type = bigMatch->bigMatchType;
    // There is one entry for each type, so this replaces an earlier edition that is still in the
    // map.
    World().ongoingBigMatches[type] = bigMatch;
    EventsManager::AddEvent(fmt::format("My team {} has qualified for the {}!",
                                        bigMatch->GetPlayerTeam()->GetDisplayName(), GetBigMatchEventName(type)));
    HandleBigMatchEntranceAchievements(type);
    if (Switches().instantActivateBigMatch) bigMatch->ActivateBigMatch();
}

// A league team is entered at once, but a call to the national team waits for the player's answer.
// Nothing here awaits that answer, so the caller goes on while the question is open.
void HandleQualified(const BigMatchPtr& bigMatch) {
    const BigMatchType type = bigMatch->bigMatchType;
    if (!IsBigMatchTypeLeagueType(type)) {
        // Both this entry and isCallOpen have to be set before the question is asked:
        // AskToJoinNationalTeam ignores an answer when the big match isn't the current one of its
        // type or its call is closed.
        World().ongoingBigMatches[type] = bigMatch;
        bigMatch->isCallOpen = true;
        AskToJoinNationalTeam(bigMatch);
        return;
    }
    Modals()
        .CreateGenericConfirmModal("Qualified",
                                   fmt::format("Your team, {}, has qualified for the {} next year!",
                                               bigMatch->GetPlayerTeam()->GetDisplayName(), GetBigMatchEventName(type)),
                                   bigMatch->tournamentIcon, {}, Turn::NORMAL, ColorOfSport(type))
        ->Celebrate();
    EnterLeagueBigMatch(bigMatch);
}

void HandleNotQualified(BigMatchType type) {
    const bool isOfLeague = IsBigMatchTypeLeagueType(type);
    // Shared by the message and the event, which differ only in who speaks: "Your team did not
    // qualify" in one, "My team did not qualify" in the other. For a national event they begin
    // with "You" and "I".
    const std::string failed = fmt::format("did not qualify for the {} this time", GetBigMatchEventName(type));
    Modals().CreateGenericRedModal("Not Qualified",
                                   fmt::format("{} {}. Try again next time!\n\nThe Tournaments tab shows the "
                                               "qualification requirements.",
                                               isOfLeague ? "Your team" : "You", failed),
                                   "cross_red", {}, Turn::NORMAL);
    EventsManager::AddEvent(fmt::format("{} {}.", isOfLeague ? "My team" : "I", failed));
}

void HandleTieBreakerWon(BigMatchType type, const TeamPtr& team) {
    // Counted for a player on the field, not for a coach, and before the big match is made, so the
    // feat stands even if the field can't be filled.
    if (!team->playerIsCoach) Count(TIEBREAKER_FEATS, type);
    const BigMatchPtr bigMatch = GenerateLeagueBigMatch(type, team);
    if (!bigMatch) return HandleNotQualified(type);  // The table was lost since the tie.
    Modals()
        .CreateGenericConfirmModal("Made It In",
                                   "Your team has won the tiebreaker match and has earned a spot in the " +
                                       Bold(GetStaticData(type).eventName),
                                   "happy", {}, Turn::NORMAL)
        ->Celebrate();
    EnterLeagueBigMatch(bigMatch);
}

// A tie isn't replayed: it keeps the team out just as a defeat does, and only the wording differs.
void HandleTieBreakerLost(BigMatchType type, bool wasTied) {
    const std::string what = fmt::format("{} the tiebreaker match and was unable to qualify for the {}",
                                         wasTied ? "did not win" : "has lost", Bold(GetStaticData(type).eventName));
    Modals().CreateGenericRedModal("Failed", fmt::format("Your team {}. Try again next time!", what), "cross_red", {},
                                   Turn::NORMAL);
    EventsManager::AddEvent("My team " + what);
}

// The player's statistics in club matches count towards the national event of the same sport.
void UpdateNationalBigMatchQualificationTracker(SportType sport, const SportStatMap& playerMatchStats) {
    World()
        .GetNationalBigMatchQualificationTracker(GetT2NationalBigMatchType(GetTier2Type(sport)))
        .AddMatch(playerMatchStats);
}

// Its place is decided, or is about to be.
bool IsSettled(BigMatchType type, const SportTeam& team) {
    // A finished edition doesn't stand in the way of the next one. For a national event this is
    // the only test, as tiebreakers belong to leagues.
    if (const BigMatchPtr bigMatch = FindBigMatch(type); bigMatch && !bigMatch->MatchFinished()) return true;
    return IsBigMatchTypeLeagueType(type) &&
           (HasTiebreakerPending(team) || World().GetLeagueBigMatchQualificationTracker(type).hadTiebreaker);
}

}  // namespace

// A match is handled in one of three ways: as part of a big match, as a tiebreaker for one, or as
// an ordinary match that may have been the last before places are given out.
void HandleBigMatchesAfterMatch(SportTeamMatchData& match) {
    if (!match.IsPro()) return;
    if (match.bigMatchType != NONE) {
        // Matches of the big match itself return here, so they add nothing to the national targets
        // and start no entrance check.
        if (const BigMatchPtr bigMatch = FindBigMatch(match.bigMatchType))
            bigMatch->HandlePlayerMatchComplete(match.GetWinnerId());
        return;
    }

    const TeamPtr team = match.GetPlayerTeam();
    const SportMatchTeamData& side = match.GetTeamMatchData(team->id);
    // A coach has no statistics of their own to add. For a player this comes before the entrance
    // check below, so the match just played counts in it.
    if (!team->playerIsCoach)
        UpdateNationalBigMatchQualificationTracker(team->sportType, GetValue(side.matchStatsMap, Life().id));

    if (const BigMatchType atStake = match.qualificationMatchBigMatchType; atStake != NONE) {
        // Set whatever the result, and before it is handled. After a defeat there is no ongoing
        // big match to show that the place is decided, so without this flag a later check could
        // schedule another tiebreaker.
        World().GetLeagueBigMatchQualificationTracker(atStake).hadTiebreaker = true;
        if (side.matchResult == SportMatchResult::WIN) HandleTieBreakerWon(atStake, team);
        else HandleTieBreakerLost(atStake, side.matchResult == SportMatchResult::TIE);
    } else if (team->upcomingMatchList.empty() || Switches().alwaysHaveBigMatch) {
        // Reached when no matches are left to play, or after any ordinary match with the
        // alwaysHaveBigMatch switch on.
        PlayerBigMatchEntranceCheck(team->sportType);
    }
}

void PlayerBigMatchEntranceCheck(SportType sport) {
    const TeamPtr team = GetPlayerProTeam();
    if (!team || team->sportType != sport) return;
    for (const auto& [type, years] : GetRelevantProBigMatchTypes()) {
        // Places are given out in the last year of the cycle, for an event in the next: with a
        // yearsPerCycle of 4 that is when years is 3, and with 1 it is when years is 0.
        const bool isDue = years == GetStaticData(type).yearsPerCycle - 1 || Switches().alwaysHaveBigMatch;
        if (!isDue || IsSettled(type, *team)) continue;
        // Null can mean that a tiebreaker has just been scheduled. IsSettled is therefore asked
        // again, and is now true in that case, so the player isn't told that they failed.
        if (const BigMatchPtr bigMatch = GenerateBigMatchIfMeetsRequirements(type)) HandleQualified(bigMatch);
        else if (!IsSettled(type, *team)) HandleNotQualified(type);
    }
}

// Null has three causes: the requirements aren't met, a tiebreaker was scheduled instead, or too
// few other teams have won for a full field.
BigMatchPtr GenerateBigMatchIfMeetsRequirements(BigMatchType type) {
    const bool isLetIn = Switches().alwaysMeetBigMatchRequirements;
    if (!IsBigMatchTypeLeagueType(type))
        return isLetIn || World().GetNationalBigMatchQualificationTracker(type).CheckPlayerMeetsEnoughRequirements()
                   ? GenerateNationalBigMatch(type)
                   : nullptr;

    const TeamPtr team = GetPlayerTeam(GetStaticData(type).sportType);
    const LeagueBigMatchQualificationTracker& table = World().GetLeagueBigMatchQualificationTracker(type);
    // Comes before isLetIn is looked at for leagues, so a tied team plays its tiebreaker even with
    // that switch on. With wins of 9, 7, 5, 5 and 3, either team on 5 is tied.
    if (table.PlayerIsTiedForFourth(team->id)) {
        // The tie test has made sure that tiedTeams isn't empty. When several teams share the
        // place, one of them is drawn as the rival and the others are left out.
        ScheduleTiebreaker(type, team, GetRandomFromList(table.GetTeamRank(team->id).tiedTeams));
        return nullptr;
    }
    // A team that is fourth alone is neither tied nor better than fourth, so it stays out.
    return isLetIn || table.PlayerIsBetterThanFourth(team->id) ? GenerateLeagueBigMatch(type, team) : nullptr;
}

// Searches the whole list, so the tiebreaker is found even if it is no longer at the front.
bool HasTiebreakerPending(const SportTeam& team) {
    return std::ranges::any_of(team.upcomingMatchList,
                               [](const MatchPtr& match) { return match->qualificationMatchBigMatchType != NONE; });
}

// The pointer is taken by value because the coroutine outlives its caller: a reference could be
// left dangling while the modal is open.
Task<> AskToJoinNationalTeam(BigMatchPtr bigMatch) {
    const BigMatchType type = bigMatch->bigMatchType;
    const std::string country = Bold(Life().displayCountry), event = GetBigMatchEventName(type);
    const ModalAnswer answer = co_await Modals().CreateBasicModal(
        "Qualified",
        fmt::format("You've met the qualification criteria and have been selected to represent {} in the {}\n\n{}",
                    Bold(WithArticle(Life().displayCountry)), event, StringUtils::CommonStrings::whatWillYouDo),
        bigMatch->tournamentIcon, {{"Participate"}, {"Decline"}}, {.bkgColor = ColorOfSport(type)});
    // The order matters. A dropped question, or one about a big match that has been replaced,
    // leaves isCallOpen as it is. Otherwise exchange closes the call, so that a second answer to
    // it does nothing.
    if (answer.wasDropped || FindBigMatch(type) != bigMatch || !std::exchange(bigMatch->isCallOpen, false)) co_return;

    if (answer) {
        const std::string what = fmt::format("will be playing for the {} team in the {} next year!", country, event);
        Modals().CreateGenericGreenModal("Participating", "You " + what, bigMatch->tournamentIcon)->Celebrate();
        EventsManager::AddEvent("I " + what);
    } else {
        // The big match stays in ongoingBigMatches after a refusal; only this flag tells that the
        // player isn't in it.
        bigMatch->playerOptedOut = true;
        EventsManager::AddEvent(fmt::format("I declined to play for the {} team in the {}", country, event));
    }
    // A national event can't be activated on entry as a league's is, because the player's choice
    // has to be known first.
    if (Switches().instantActivateBigMatch) bigMatch->ActivateBigMatch();
    ShowAndSave();
}

}  // namespace SportsUtils
