#include "careers/sports/tournaments/BigMatchData.h"

#include "careers/sports/PlayerSportsData.h"
#include "careers/sports/season/WorldSeason.h"
#include "careers/sports/tables/BigMatchTable.h"
#include "careers/sports/tables/LeagueTable.h"
#include "core/WorldData.h"
#include "core/actions/Telling.h"
#include "life/fame/socialmedia/Posts.h"
#include "life/fame/socialmedia/SocialMediaUtils.h"
#include "progression/achievements/AchievementManager.h"
#include "ui/AudioManager.h"

using namespace SportsUtils;
using namespace Telling;
using namespace ZtUtils;
using enum BigMatchType;

namespace {

constexpr double FAME = 1000, FAME_SPREAD_PCT = 20, WINNER_FAME_MULT = 1.5;

namespace Feats = AchievementUtils::SportAchievement;
struct Prize {
    double fameMult;
    const char *athleteKey, *coachKey = athleteKey;
};
const std::map<BigMatchType, Prize> PRIZES = {
    {PREMIER_TITLE_MATCH, {1.2, Feats::Pro::Soccer::CHAMPIONS_LEAGUE_WINNER, Feats::Coach::PREMIER_TITLE_MATCH_WINNER}},
    {NBA_PLAYOFFS, {1.2, Feats::Pro::Basketball::NBA_LEAGUE_WINNER, Feats::Coach::PLAYOFF_WINNER}},
    {EURO_CUP, {1, Feats::Pro::Basketball::EURO_LEAGUE_WINNER, Feats::Coach::EURO_WINNER}},
    {LA_LIGA_FINAL, {1, Feats::Pro::Soccer::EUROPE_LEAGUE_WINNER, Feats::Coach::LIGA_FINALS_WINNER}},
    {OLYMPICS_BASKETBALL, {1.5, Feats::Pro::Basketball::OLYMPIC_GOLDS}},
    {WORLD_CUP, {1.5, Feats::Pro::Soccer::WORLD_CUP_WINS}},
};

std::vector<BigMatchType> TypesOfTheCareer() {
    std::vector<BigMatchType> types;
    if (const TeamPtr team = GetPlayerProTeam())
        types.push_back(GetStaticData(team->sportLeagueType).leagueBigMatchType);
    types.push_back(GetT2NationalBigMatchType(Life().currentTier2));
    std::erase(types, NONE);
    return types;
}

}  // namespace

std::shared_ptr<BigMatchData> BigMatchData::Create(BigMatchType type, int hostCountryID, std::vector<TeamPtr> opponents,
                                                   TeamPtr playerTeam, int bigMatchNumber) {
    const BigMatchStaticData& event = GetStaticData(type);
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
    for (const TeamPtr& team : opponents) bigMatch->allCompetitorIDs.push_back(team->id);
    opponents.push_back(playerTeam);
    for (const TeamPtr& team : ShuffleListAndGetAsNew(opponents)) bigMatch->allTeamsDict[team->id] = team;
    return bigMatch;
}

void BigMatchData::ActivateBigMatch() {
    if (std::exchange(isActive, true)) return;
    if (playerOptedOut) return SimulateEntireTournament();
    InitBrackets();
    Modals().CreateGenericConfirmModal(
        tournamentName,
        fmt::format("The {} {} has started!", Bold(AddOrdinalIndicator(bigMatchNumber)), Bold(tournamentName)),
        GetStaticData(bigMatchType).possibleAwards.at(TournamentRoundAwardType::FINALS_WINNER).icon, {}, Turn::NORMAL,
        GetBigMatchBkgColor(bigMatchType));
}

TeamPtr BigMatchData::GetTeam(Guid id) const { return GetValue(allTeamsDict, id); }

TeamPtr BigMatchData::GetPlayerTeam() const {
    for (const auto& [id, team] : allTeamsDict)
        if (team->IsPlayerTeam()) return team;
    return GetTeam(playerGuid);
}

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
    const auto award = std::make_shared<BigMatchAward>(GetStaticData(bigMatchType).possibleAwards.at(type));
    award->ageWon = Life().age;
    award->bigMatchNumber = bigMatchNumber;
    award->teamName = allTeamsDict.at(playerGuid)->name;
    Life().bigMatchAwards.push_back(award);

    const std::string text =
        fmt::format("Your team won the {} of the {}!", Bold(award->awardName), Bold(tournamentName));
    SocialMediaUtils::CreatePostableResultModal(
        text, award->icon, {SocialMediaTopic::PRO_SPORT, "We WON!", SecondToFirstPerson(text), award->icon});
}

void BigMatchData::HandlePlayerAdvanced(Guid beatenTeam) {
    const std::string next = IsFinal()
                                 ? fmt::format("<b>the finals</b> of the {}", Bold(tournamentName))
                                 : fmt::format("round {} of the {}!", BoldText(currRound + 1), Bold(tournamentName));
    Modals().CreateGenericConfirmModal(
        tournamentName,
        fmt::format("{} lost the set and was <b>eliminated</b> from the {}\n\nYour team has made it to {}",
                    allTeamsDict.at(beatenTeam)->GetDisplayName(), tournamentName, next),
        tournamentIcon, {}, Turn::NORMAL);
}

void BigMatchData::HandlePlayerEliminated() {
    Modals().CreateGenericRedModal(
        "Eliminated", "Your team has been <b>eliminated</b> from the tournament!\n\nBetter luck next time...",
        "defeat");
}

void BigMatchData::HandleTournamentComplete() {
    currPlayerMatchData = nullptr;
    const TeamPtr winner = allTeamsDict.at(GetTournamentWinner());
    const bool hasWon = winner->id == playerGuid;
    const Prize& prize = PRIZES.at(bigMatchType);
    if (hasWon)
        AchievementManager::UpdateAchievement(winner->playerIsCoach ? prize.coachKey : prize.athleteKey, 1, true);
    AudioManager::instance->LoadSFXByType(hasWon ? SFXType::sport_cheer : SFXType::musician_crowd_disappoint);

    const double fame = Round(CalcBigMatchFameGain(*this));
    Modals().CreateGenericConfirmModal(
        "The Result",
        fmt::format("The winner of the {} event is {}!\n\nYou gained some fame for playing in the event\n{}",
                    Bold(tournamentName), winner->GetDisplayName(),
                    StatChangeFormat("Fame", NumberChangeDisplayFormat(fame, true))),
        tournamentIcon, {}, Turn::PRIORITY, GetBigMatchBkgColor(bigMatchType));
    SocialMediaUtils::PlayerFollowerChange(fame);
}

namespace SportsUtils {

BigMatchType GetT2NationalBigMatchType(std::optional<Tier2Type> career) {
    return career == Tier2Type::BASKETBALL ? OLYMPICS_BASKETBALL : career == Tier2Type::SOCCER ? WORLD_CUP : NONE;
}

OrderedMap<BigMatchType, int> GetRelevantProBigMatchTypes() {
    OrderedMap<BigMatchType, int> relevant;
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
    if (!Life().worldData) return {};
    std::vector<BigMatchType> types;
    for (const auto& [type, bigMatch] : Life().worldData->ongoingBigMatches)
        if (bigMatch->IsUnplayed()) types.push_back(type);
    return types;
}

bool PlayerHasOngoingBigMatches() {
    return GetPlayerProTeam() && std::ranges::any_of(GetUnplayedBigMatches(), [](BigMatchType type) {
               return Contains(TypesOfTheCareer(), type);
           });
}

double CalcBigMatchFameGain(const BigMatchData& bigMatch) {
    return RandomPercentSymmetrical(FAME, FAME_SPREAD_PCT) * PRIZES.at(bigMatch.bigMatchType).fameMult *
           (bigMatch.GetTournamentWinner() == bigMatch.playerGuid ? WINNER_FAME_MULT : 1);
}

}  // namespace SportsUtils
