/*
 * Runs a big match on top of Tournament, which calls back into the overrides here. Create gathers
 * the teams, ActivateBigMatch draws the brackets or, if the player opted out, simulates it all,
 * and GenerateMatchForPlayerMatchup makes each match that the player's team plays. The remaining
 * handlers record awards and tell the player how it went. The free functions say which big matches
 * belong to the player's career and which are still going on.
 */
#include "careers/sports/tournaments/BigMatchData.h"

#include "careers/sports/PlayerSportsData.h"
#include "careers/sports/season/WorldSeason.h"
#include "careers/sports/tables/BigMatchTable.h"
#include "careers/sports/tables/LeagueTable.h"
#include "careers/sports/tournaments/BigMatchFlow.h"
#include "core/WorldData.h"
#include "core/actions/Telling.h"
#include "life/fame/socialmedia/Posts.h"

using namespace SportsUtils;
using namespace Telling;
using namespace ZtUtils;
using enum BigMatchType;

namespace {

std::vector<BigMatchType> TypesOfTheCareer() {
    std::vector<BigMatchType> types;
    // The club's league and the nation's sport are looked up separately. Either may give NONE,
    // which is erased below, so the list can be empty.
    if (const TeamPtr team = GetPlayerProTeam()) types.push_back(GetLeagueBigMatchType(*team));
    types.push_back(GetT2NationalBigMatchType(Life().currentTier2));
    std::erase(types, NONE);
    return types;
}

}  // namespace

std::shared_ptr<BigMatchData> BigMatchData::Create(BigMatchType type, int hostCountryID, std::vector<TeamPtr> opponents,
                                                   TeamPtr playerTeam, int bigMatchNumber) {
    const BigMatchStaticData& event = GetStaticData(type);
    // The one added is the player's team, which isn't among the opponents: an event for 16 teams
    // needs 15 of them. The check comes before anything is built.
    if (std::ssize(opponents) + 1 != event.numberOfTeams)
        throw std::invalid_argument(fmt::format("The {} takes {} teams.", event.eventName, event.numberOfTeams));

    const auto bigMatch = std::make_shared<BigMatchData>();
    bigMatch->bigMatchType = type;
    bigMatch->hostCountryID = hostCountryID;
    bigMatch->bigMatchNumber = bigMatchNumber;
    bigMatch->bestOf = GetBestOf(type);
    bigMatch->tournamentName = event.eventName;
    bigMatch->tournamentIcon = event.imgPath;
    bigMatch->playerGuid = playerTeam->id;
    // Only the opponents go into this list. The player's team is known by playerGuid, while
    // allTeamsDict holds them all.
    for (const TeamPtr& team : opponents) bigMatch->allCompetitorIDs.push_back(team->id);
    opponents.push_back(playerTeam);
    // The player's team was appended last, and the shuffle keeps it from being entered last every
    // time.
    for (const TeamPtr& team : ShuffleListAndGetAsNew(opponents)) bigMatch->allTeamsDict[team->id] = team;
    return bigMatch;
}

void BigMatchData::ActivateBigMatch() {
    // Sets the flag and tests its old value in one step, so a second call neither draws again nor
    // repeats the message.
    if (std::exchange(isActive, true)) return;
    // The call closes here whether or not it was answered. Only playerOptedOut is looked at next,
    // so a player who gave no answer takes part.
    isCallOpen = false;
    if (playerOptedOut) return SimulateEntireTournament();
    InitBrackets();
    Modals().CreateGenericConfirmModal(
        tournamentName,
        fmt::format("The {} {} {} started!", Bold(AddOrdinalIndicator(bigMatchNumber)), Bold(tournamentName),
                    tournamentName.ends_with('s') ? "have" : "has"),
        GetStaticData(bigMatchType).GetWinnersAward().icon, {}, Turn::NORMAL, GetBigMatchBkgColor(bigMatchType));
}

void BigMatchData::ResetBigMatch() {
    ResetTournament();
    // Clearing the flag lets ActivateBigMatch pass its guard again. The announced opponent is
    // forgotten as well, or the same team drawn first again would go unannounced.
    isActive = false;
    currPlayerMatchData = nullptr;
    announcedOpponentId = {};
}

TeamPtr BigMatchData::GetTeam(Guid id) const { return GetValue(allTeamsDict, id); }

TeamPtr BigMatchData::GetPlayerTeam() const {
    for (const auto& [id, team] : allTeamsDict)
        if (team->IsPlayerTeam()) return team;
    // Used when no team counts as the player's at present: the one that the big match was created
    // with.
    return GetTeam(playerGuid);
}

// Needs currPlayerMatchup to be set and to include the player's team. A player who opted out has
// no match of their own, so currPlayerMatchData isn't set here.
void BigMatchData::GenerateMatchForPlayerMatchup() {
    if (playerOptedOut) return;
    currPlayerMatchData = SportTeamMatchData::Create(allTeamsDict.at(playerGuid),
                                                     allTeamsDict.at(currPlayerMatchup->GetOtherTeam(playerGuid)));
    currPlayerMatchData->bigMatchType = bigMatchType;
}

Guid BigMatchData::SimulateMatch(Guid entityA, Guid entityB) {
    return SportsUtils::SimulateMatch(*allTeamsDict.at(entityA), *allTeamsDict.at(entityB));
}

bool BigMatchData::HasAward(TournamentRoundAwardType type) const {
    return GetStaticData(bigMatchType).possibleAwards.contains(type);
}

void BigMatchData::HandleReceiveAward(TournamentRoundAwardType type) {
    // A copy of the event's table entry, to which the age, number and team are added. An award
    // that the event doesn't have makes at() throw, and HasAward is the way to ask beforehand.
    const auto award = std::make_shared<BigMatchAward>(GetStaticData(bigMatchType).possibleAwards.at(type));
    award->ageWon = Life().age;
    award->bigMatchNumber = bigMatchNumber;
    award->teamName = allTeamsDict.at(playerGuid)->name;
    Life().bigMatchAwards.push_back(award);

    const std::string text =
        fmt::format("Your team won the {} of the {}!", Bold(award->awardName), Bold(tournamentName));
    // The event and the post are told by the player, so the text is turned into the first person,
    // while the modal speaks to the player.
    EventsManager::AddEvent(SecondToFirstPerson(text));
    SocialMediaUtils::CreatePostableResultModal(
        text, award->icon, {SocialMediaTopic::PRO_SPORT, "We WON!", SecondToFirstPerson(text), award->icon})
        ->Celebrate();
}

std::string BigMatchData::GetMatchupEliminationString(Guid beatenTeam) const {
    return fmt::format("{} lost the set and was <b>eliminated</b> from the {}",
                       allTeamsDict.at(beatenTeam)->GetOpeningName(), tournamentName);
}

// Here currRound and IsFinal are taken to mean the round ahead. Rounds count from 0, so a
// currRound of 1 is announced as round 2.
void BigMatchData::HandlePlayerAdvanced(Guid beatenTeam) {
    const std::string next = IsFinal()
                                 ? fmt::format("<b>the finals</b> of the {}!", Bold(tournamentName))
                                 : fmt::format("round {} of the {}!", BoldText(currRound + 1), Bold(tournamentName));
    EventsManager::AddEvent("My team has made it to " + next);
    Modals().CreateGenericConfirmModal(tournamentName,
                                       GetMatchupEliminationString(beatenTeam) + "\n\nYour team has made it to " + next,
                                       tournamentIcon, {}, Turn::NORMAL);
}

void BigMatchData::HandlePlayerEliminated() {
    const std::string event = Bold(tournamentName);
    // The order of the cases matters: losing the final means second place, and only then does a
    // third place series mean fourth. Otherwise currRound is still the round that was lost, so 0
    // is told as round 1.
    EventsManager::AddEvent(IsFinal() ? "We came second in the " + event
                            : thirdPlaceMatchup
                                ? "We came fourth in the " + event
                                : fmt::format("We were knocked out of the {} in round {}", event, currRound + 1));
    Modals().CreateGenericRedModal(
        "Eliminated", "Your team has been <b>eliminated</b> from the tournament!\n\nBetter luck next time...",
        "defeat");
}

void BigMatchData::HandleTournamentComplete() {
    // The last match is let go before the completion is handled, so nothing there finds a match
    // still waiting. After this it must not be dereferenced.
    currPlayerMatchData = nullptr;
    HandleBigMatchComplete(*this);
}

namespace SportsUtils {

BigMatchType GetLeagueBigMatchType(const SportTeam& club) {
    return GetStaticData(club.sportLeagueType).leagueBigMatchType;
}

BigMatchType GetT2NationalBigMatchType(std::optional<Tier2Type> career) {
    // No career compares unequal to both sports and so gives NONE.
    return career == Tier2Type::BASKETBALL ? OLYMPICS_BASKETBALL : career == Tier2Type::SOCCER ? WORLD_CUP : NONE;
}

OrderedMap<BigMatchType, int> GetRelevantProBigMatchTypes() {
    OrderedMap<BigMatchType, int> relevant;
    // A type without a tracker is left out, not listed with 0 years.
    for (const BigMatchType type : TypesOfTheCareer())
        if (const auto& years = Life().GetWorldData().bigMatchTrackers; years.contains(type))
            relevant[type] = years.at(type);
    return relevant;
}

std::string GetBigMatchEventName(BigMatchType type) {
    return Bold(AddOrdinalIndicator(Life().GetWorldData().GetBigMatchNumberCounter(type)) + " " +
                GetStaticData(type).eventName);
}

std::vector<BigMatchType> GetUnplayedBigMatches() {
    // Without a world there are no big matches, so the list is empty.
    if (!Life().worldData) return {};
    std::vector<BigMatchType> types;
    for (const auto& [type, bigMatch] : Life().worldData->ongoingBigMatches)
        if (bigMatch->IsUnplayed()) types.push_back(type);
    return types;
}

bool PlayerHasOngoingBigMatches() {
    // Without a professional team the answer is no, even while a big match of the player's nation
    // is going on.
    return GetPlayerProTeam() && std::ranges::any_of(GetUnplayedBigMatches(), [](BigMatchType type) {
               return Contains(TypesOfTheCareer(), type);
           });
}

}  // namespace SportsUtils
