/*
 * Turns a team into what its crest, shirt, info card and match history entry show. The info card
 * passes the team on to its crest and shirt and adds stars, tags and strength sliders itself.
 * Strength comes from the cached value, so it is only as fresh as the last update of that cache.
 */
#include "careers/sports/teams/TeamCard.h"

#include "careers/sports/matches/MatchActions.h"
#include "careers/sports/tables/SportTables.h"
#include "careers/sports/teams/TeamStrength.h"
#include "ui/Theme.h"
#include "util/ZtUtils.h"
#include "util/ZtUtils/Tables.h"

using namespace SportsUtils;

void TeamCrest::UpdateObj(const SportTeam& team) {
    teamName = team.name;
    teamName.SetColor(team.teamColor);
    emblem = team.GetProTeamIcon();
}

void SportsJerseyObj::UpdateObj(const SportTeam& team, std::string jerseyNum) {
    teamName = team.name;
    teamName.SetColor(team.teamColor);
    jerseyNumText = std::move(jerseyNum);
    hasSleeves = !IsBasketball(team.sportType);
}

void SportTeamInfoComponent::UpdateObj(const SportTeamComponentData& data) {
    const SportTeam& team = data.team;
    crest.UpdateObj(team);
    jerseyObj.UpdateObj(team);
    teamNameText = data.useShortName ? team.shortFormName : team.name;
    // A national team has its flag on its crest.
    const bool showsCountry = team.IsPro() && team.sportLeagueType != SportLeagueType::NONE;
    countryIcon = showsCountry ? ZtUtils::GetCountryFlagIconNameByCountryID(team.countryID) : "";
    // Tiers start at 0, so tier 2 fills all three stars.
    starContainer.SetStars(team.tier + 1);
    tagGroup.SetTags(GetTeamTags(team, data.includeModsInTag));

    // The range goes in before the values, so that they are set against the scale of this sport
    // and not of a team shown earlier.
    const TeamStrength most = GetMaxTeamStrength(team.sportType);
    offenseSlider.Offer({0, most.offense});
    defenseSlider.Offer({0, most.defense});
    offenseSlider = Round(team.cachedRosterStrength.offense);
    defenseSlider = Round(team.cachedRosterStrength.defense);
    offenseSlider.SetColor(GetPositionTypeColor(SportPositionType::OFFENSIVE));
    defenseSlider.SetColor(GetPositionTypeColor(SportPositionType::DEFENSIVE));
}

void SportTeamInfoComponentMatchHistory::UpdateObj(const SportTeam* team, int score) {
    // Without a team the crest is hidden and not refilled, as there is nothing to draw it from.
    crest.SetActive(team);
    if (team) crest.UpdateObj(*team);
    teamNameText = team ? team->name : "A former rival";
    scoreText = std::to_string(score);
}

void SportTeamInfoComponentMatchHistory::UpdateMatchResultBkg(SportMatchResult result, bool wasForfeited) {
    // Listed in the order of SportMatchResult, which picks the entry; a change to one needs the
    // same in the other.
    constexpr const char* NAMES[] = {"Win", "Lose", "Tie"};
    // A forfeit replaces only the word for a loss. A side that won by forfeit still reads "Win".
    resultText = wasForfeited && result == SportMatchResult::LOSS ? "Forfeited" : ZtUtils::RowOf(NAMES, result);
    for (ui::Text* text : {&resultText, &scoreText}) text->SetColor(GetMatchResultColor(result));
}

namespace SportsUtils {

TagData GetPositionTypeTag(SportPositionType type) {
    const SportTeamTypeData& look = GetStaticData(type);
    return {.text = look.name, .bkgColor = look.color, .iconName = look.icon};
}

std::vector<TagData> GetTeamTags(const SportTeam& team, bool includeModsInTag) {
    const ThemeDataClass& theme = Colors();
    std::vector<TagData> tags = {
        team.IsPro() ? TagData{"Pro", theme.proLeagueColor, theme.proLeagueBorderColor, theme.proLeagueBorderColor}
                     : TagData{team.isJuniorTeam ? "U18" : "Adult", theme.recreationalLeagueColor},
        GetPositionTypeTag(team.positionType)};
    // Modifiers go last, so the league and type tags keep their places with or without them.
    if (includeModsInTag)
        for (const auto& [type, modifier] : GetTeamModifiers(team))
            tags.push_back({modifier->GetName(), theme.specialBkg});
    return tags;
}

}  // namespace SportsUtils
