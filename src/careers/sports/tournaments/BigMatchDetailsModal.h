// A tournament that is being played: the player's series, both halves of the draw, and in the end its winner.
#pragma once
#include "careers/sports/matches/MatchRows.h"
#include "careers/sports/tournaments/BigMatchFlow.h"
#include "careers/sports/tournaments/BracketRows.h"
#include "ui/modal/BaseModal.h"

struct BigMatchDetailsModal : BaseModal {
    void Init(BigMatchPtr shown);

    ui::Text roundText, nextMatchText, knockedOutText{"Your team has been knocked out of the tournament!!"};
    BigMatchBracketComponent ourSide, theirSide;
    BigMatchWinnerComponent winnerComponent;
    BigMatchBracketListObj finalsObj, thirdPlaceObj;
    ui::Slider firstRoundSeries;  // In each half.
    ui::List groupAList, groupBList;
    SportMatchListObj upcomingMatchObj;
    ui::Button playBtn{"Play"}, skipBtn{"Skip"}, yourTeamBtn{"Your Team"}, withdrawBtn{"Withdraw"};
    SCREEN(BigMatchDetailsModal, roundText, nextMatchText, knockedOutText, ourSide, theirSide, winnerComponent,
           finalsObj, thirdPlaceObj, firstRoundSeries, groupAList, groupBList, upcomingMatchObj, playBtn, skipBtn,
           yourTeamBtn, withdrawBtn)

private:
    void UpdateModal();
    void UpdateUpcomingMatchUI();
    std::vector<BigMatchBracketListData> GenerateDataList(int half) const;
    // Once for each series.
    void AnnounceSeries();
    Task<> HandlePlayMatchBtnPressed();
    // Shows what the action has changed, or closes when the player has left the tournament by it.
    template <class Result> Task<> UpdateAfter(Task<Result> action);

    BigMatchPtr bigMatch;
};

namespace SportsUtils {

// Does nothing for one that hasn't started.
void ShowBigMatchModal(BigMatchType type);

}  // namespace SportsUtils
