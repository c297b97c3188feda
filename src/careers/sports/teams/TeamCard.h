// A team at a glance, for every list and dialog that shows one.
#pragma once
#include "careers/sports/teams/SportTeam.h"
#include "ui/widgets/Sliders.h"
#include "ui/widgets/Tags.h"

// Its badge. The look around it chooses the size: CrestOf { of: v.crest; size: 48 }.
struct TeamCrest : ui::Screen {
    ui::Text teamName;  // The full one, which decides the shape and the pattern, in the team's colour.
    ui::Picture emblem;
    SCREEN(TeamCrest, teamName, emblem)

    void UpdateObj(const SportTeam& team);
};

// A shirt in the colour and the pattern of the crest.
struct SportsJerseyObj : ui::Screen {
    ui::Text teamName, jerseyNumText;
    ui::Toggle hasSleeves;
    SCREEN(SportsJerseyObj, teamName, jerseyNumText, hasSleeves)

    void UpdateObj(const SportTeam& team, std::string jerseyNum = {});
};

struct SportTeamComponentData {
    const SportTeam& team;
    bool useShortName = false, includeModsInTag = false;
};

struct SportTeamInfoComponent : ui::Screen {
    TeamCrest crest;
    SportsJerseyObj jerseyObj;
    ui::Text teamNameText;
    ui::Picture countryIcon;
    StarContainer starContainer{3};
    StatusTagGroup tagGroup;
    ui::Slider offenseSlider, defenseSlider;
    SCREEN(SportTeamInfoComponent, crest, jerseyObj, teamNameText, countryIcon, starContainer, tagGroup, offenseSlider,
           defenseSlider)

    void UpdateObj(const SportTeamComponentData& data);
};

// One side of a past match.
struct SportTeamInfoComponentMatchHistory : ui::Screen {
    TeamCrest crest;
    ui::Text teamNameText, resultText, scoreText;
    SCREEN(SportTeamInfoComponentMatchHistory, crest, teamNameText, resultText, scoreText)

    // Null for a team that is no more.
    void UpdateObj(const SportTeam* team, int score);
    void UpdateMatchResultBkg(SportMatchResult result, bool wasForfeited = false);
};

namespace SportsUtils {

TagData GetPositionTypeTag(SportPositionType type);
// "Pro", "U18" or "Adult", then its type.
std::vector<TagData> GetTeamTags(const SportTeam& team, bool includeModsInTag);

}  // namespace SportsUtils
