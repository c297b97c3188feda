/*
 * Turns the state of teams, matches and the player into text and into the list of unmet
 * requirements for a professional. The obituaries share one gate, a professional team within a
 * league, and give an empty string for other teams. The end-of-life text joins the obituaries of
 * the player's current teams and closes with the awards.
 */
#include "careers/sports/SportsTexts.h"

#include "careers/sports/PlayerSportsData.h"
#include "careers/sports/SportConstants.h"
#include "careers/sports/matches/SportTeamMatchData.h"
#include "careers/sports/tables/LeagueTable.h"
#include "careers/sports/tables/SportTables.h"
#include "careers/sports/tournaments/Awards.h"
#include "core/actions/Telling.h"
#include "life/fame/socialmedia/SocialMediaPost.h"
#include "meta/lifepoints/LpUtils.h"
#include "progression/ProgressionUtils.h"
#include "progression/T2PrereqCheckData.h"

using namespace ZtUtils;

namespace SportsUtils {
namespace {

// Being professional is not enough: a team whose league is NONE gets no obituary either.
bool IsProClub(const SportTeam& team) { return team.IsPro() && team.sportLeagueType != SportLeagueType::NONE; }
std::string SportOf(const SportTeam& team) { return ToLower(GetStaticData(team.sportType).name); }
const std::string& LeagueOf(const SportTeam& team) { return GetStaticData(team.sportLeagueType).name; }
// Only 1 is singular, so a count of 0 reads "0 matches".
std::string Matches(int count) { return BoldText(count) + (count == 1 ? " match" : " matches"); }
std::string Times(int count) { return BoldText(count) + (count == 1 ? " time" : " times"); }

}  // namespace

std::string GetSportObitString(const SportTeam& team) {
    if (!IsProClub(team)) return {};
    const SportTeamPlayerStats& totals = team.sportTeamPlayerStats;
    const std::string club = fmt::format("the {} {}, team {}", SportOf(team), LeagueOf(team), team.GetDisplayName());
    // The coach's text returns here, so a position is looked up only for somebody who plays.
    if (team.playerIsCoach)
        return fmt::format("You were the coach for {}.\nYou coached a total of {} and led the team to victory {}!",
                           club, Matches(totals.matchesPlayed), Times(totals.wins));

    const std::string& position = GetStaticData(team.GetPlayerPosition()).name;
    return fmt::format("You were {} for {}.\nYou scored {} {}, played in {} and won {}.",
                       team.IsPlayerBenched() ? PrependAOrAn(position, true) : "the starting " + Bold(position), club,
                       BoldText(totals.points), GetSportStatName(team.sportType, SportStatType::POINTS),
                       Matches(totals.matchesPlayed), Times(totals.wins));
}

std::string GetSportTeamCoachObtString(const SportTeam& team) {
    if (!IsProClub(team)) return {};
    // The years come from the current age: joining at 40 and being 46 now gives 6. The text is
    // therefore right only while the player still coaches the team.
    return fmt::format(
        "You were the professional {} coach in the {} for {}, coaching the team {}.\nUnder your guidance it played in "
        "{} "
        "and won {}.",
        SportOf(team), LeagueOf(team), YearsSpent(Life().age - team.coachSportTeamData.joinAge), team.GetDisplayName(),
        Matches(team.sportTeamPlayerStats.matchesPlayed), Times(team.sportTeamPlayerStats.wins));
}

std::string GenerateEndOfLifeSportObitString() {
    std::string text;
    // The gate is tested here as well, or an amateur team would leave a blank paragraph.
    for (const TeamPtr& team : GetPlayerTeams())
        if (IsProClub(*team)) text += "\n\n" + GetSportObitString(*team);
    // The awards are asked for even when no team passed the gate.
    return text + GetAwardsObitString();
}

T2PrereqCheckData GetMissingSportT2Prereq(SportType sport) {
    using enum T2PrereqType;
    // The age limit holds for every sport. The item and the achievements are looked at for team
    // sports only, so in other sports AGE is the one thing that can be missing.
    T2PrereqCheckData missing = {.tier2Type = GetTier2Type(sport), .age = Constants::PRO_SPORT_MIN_AGE};
    if (IsTeamSport(sport)) {
        // Each team sport other than basketball takes the soccer item, so a new team sport needs a
        // case of its own here.
        missing.lpItemType = IsBasketball(sport) ? LPItemType::BASKETBALL_PRO : LPItemType::SOCCER_PRO;
        if (!ProgressionUtils::CheckTier2Unlocked(missing.tier2Type)) {
            missing.missingPrereqs.insert(ACHIEVEMENTS);
            missing.customMissingPrereqStrings[ACHIEVEMENTS] = ProgressionUtils::PrereqActionWordStyle("Complete") +
                                                               " the amateur achievements for " +
                                                               GetStaticData(sport).name;
        }
        if (!LpUtils::HasItem(missing.lpItemType)) missing.missingPrereqs.insert(LPITEM);
    }
    // Somebody of exactly the minimum age passes.
    if (Life().age < missing.age) missing.missingPrereqs.insert(AGE);
    return missing;
}

SocialMediaPost GenerateMatchResultSocialMediaPost(const SportTeamMatchData& match) {
    using enum SportMatchResult;
    // The result is read from the side of the player's team. That team must be in the map, as at()
    // throws otherwise.
    const SportMatchResult result = match.teamMatchDataMap.at(match.GetPlayerTeamId()).matchResult;
    const SportStaticData& sport = GetStaticData(match.sportType);
    // Whatever is neither WIN nor LOSS reads as "tied in", so call this only once the match has
    // its result.
    return {SocialMediaTopic::PRO_SPORT, sport.name + " match",
            fmt::format("My team, {}, just {} a match against {}{} {}!", match.GetPlayerTeam()->GetDisplayName(),
                        result == WIN    ? "won"
                        : result == LOSS ? "lost"
                                         : "tied in",
                        match.sportLeagueType == SportLeagueType::NONE ? "" : "the ",
                        match.GetNpcTeam()->GetDisplayName(), Bold(match.GetCurrentScoreDisplay())),
            sport.icon};
}

}  // namespace SportsUtils
