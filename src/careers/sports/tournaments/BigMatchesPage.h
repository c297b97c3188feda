// The career's page of tournaments: those of this year, and how the player stands for the next ones.
#pragma once
#include "careers/sports/tournaments/BracketRows.h"
#include "ui/widgets/Tags.h"

struct SportStatQualListData {
    std::string label;
    double expectedValue = 0, actualValue = 0;
    bool hideRight = false;  // It is met or not, without figures.
    bool isComplete = false;
};

// One thing that a big match asks for.
struct SportSkillQualListObj : ui::Screen {
    ui::Text statNameText, valueText;
    ui::Slider sliderHelper;
    ui::Picture completeIcon{"icon:check"};
    SCREEN(SportSkillQualListObj, statNameText, valueText, sliderHelper, completeIcon)

    void UpdateObj(const SportStatQualListData& data);
};

struct BigMatchQualListData {
    BigMatchType bigMatchType;
    int bigMatchNumber = 0;
    bool isOngoing = false, isQualified = false;
    std::optional<BigMatchWinnerComponentData> winnerComponentData = {};
};

// One edition of a big match: to come, being played, or won.
struct BigMatchQualListObj : ui::Screen {
    ui::Picture bigMatchIcon;
    ui::Text titleText, yearsText, reqText, hintText;
    StatusTagGroup tagGroup;
    ui::Slider yearsSlider;
    ui::List requirementList;
    ui::Button viewMatchBtn{"View Match"};
    BigMatchWinnerComponent winnerComponent;
    SCREEN(BigMatchQualListObj, bigMatchIcon, titleText, yearsText, reqText, hintText, tagGroup, yearsSlider,
           requirementList, viewMatchBtn, winnerComponent)

    void UpdateObj(const BigMatchQualListData& data);

private:
    void UpdateUpcoming(const BigMatchQualListData& data);
};

struct BigMatchesPage : ui::Screen {
    ui::List bigMatchesList;
    ui::Button viewTeamMatchesBtn{"View Team Matches"};
    SCREEN(BigMatchesPage, bigMatchesList, viewTeamMatchesBtn)

    void UpdateObj();
};

namespace SportsUtils {

// Those of this year come first.
std::vector<BigMatchQualListData> GenBigMatchDataList(const SportTeam& team);

}  // namespace SportsUtils
