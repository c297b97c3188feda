/*
 * Shows one big match: its brackets, the next match and the buttons to play, skip or withdraw.
 * Init ties the modal to the big match and sets the buttons, and UpdateModal redraws everything
 * from the current state. Each button passes its action to UpdateAfter, which waits for it and
 * then redraws, or closes the modal if that big match is no longer the current one. While it isn't
 * over, a redraw also announces a new opponent.
 */
#include "careers/sports/tournaments/BigMatchDetailsModal.h"

#include "careers/sports/SportSwitches.h"
#include "careers/sports/SportsDialogs.h"
#include "careers/sports/details/SportTeamDetailsModal.h"
#include "careers/sports/matches/MatchFlow.h"
#include "careers/sports/tables/BigMatchTable.h"
#include "careers/sports/teams/TeamStrength.h"
#include "careers/sports/tournaments/BigMatchData.h"
#include "meta/lifepoints/LPItemType.h"
#include "ui/AudioManager.h"

using namespace SportsUtils;
using namespace Telling;
using namespace ZtUtils;

namespace {

constexpr int VERSUS_SIZE = 45;

void ShowIfDecided(BigMatchBracketListObj& row, const BigMatchData& bigMatch, const Tournament::Series& series) {
    // The series may be null or undecided, and the row is then hidden and not filled.
    row.SetActive(series && series->IsDecided());
    if (row.IsActive()) row.UpdateObj(BigMatchBracketListData::Of(bigMatch, *series));
}

}  // namespace

template <class Result> Task<> BigMatchDetailsModal::UpdateAfter(Task<Result> action) {
    // Keeps the modal alive during the wait. The player may close it meanwhile, and the members
    // are still used afterwards.
    const ModalPtr self = shared_from_this();
    co_await action;
    if (!IsOpen()) co_return;
    // Compares the object and not just the type: a big match that has been removed or replaced by
    // a new one of its type must not be drawn any further.
    if (FindBigMatch(bigMatch->bigMatchType) == bigMatch) UpdateModal();
    else Close();
}

void BigMatchDetailsModal::Init(BigMatchPtr shown) {
    bigMatch = std::move(shown);
    titleText = bigMatch->tournamentName;
    icon = bigMatch->tournamentIcon;
    SetBkgColor(GetBigMatchBkgColor(bigMatch->bigMatchType));
    // Counted in the first round of the first half, so the brackets must have been drawn by now.
    // ShowBigMatchModal lets only an active big match through.
    firstRoundSeries = double(bigMatch->drawBracketDictionary.at(0).at(0).size());

    // Hidden at first, as UpdateModal takes a hidden component to mean that the end hasn't been
    // shown yet.
    winnerComponent.SetActive(false);

    playBtn.onClick = [this] { UpdateAfter(HandlePlayMatchBtnPressed()); };
    // The match is read when the button is pressed, not when it is set up, since each new match
    // replaces the pointer.
    skipBtn.onClick = [this] { UpdateAfter(SkipTeamMatch(bigMatch->currPlayerMatchData)); };
    withdrawBtn.onClick = [this] { UpdateAfter(AskToWithdraw(bigMatch)); };
    yourTeamBtn.onClick = [this] {
        ShowSportsTeamDetailsModal(bigMatch->GetPlayerTeam());
        // Waits for the team's modal, which has just been opened and is taken to be in front. The
        // player may have changed the team there, so the strengths are drawn again.
        UpdateAfter(Modals().Front()->Answered());
    };
    UpdateModal();
}

void BigMatchDetailsModal::UpdateModal() {
    const bool isOver = bigMatch->MatchFinished();
    roundText = bigMatch->GetStageName();
    // Must stand before the winner's component is updated, because its being hidden is what limits
    // the applause to the first redraw after the end.
    if (isOver && !winnerComponent.IsActive()) AudioManager::instance->LoadSFXByType(SFXType::musician_applause_large);
    winnerComponent.UpdateObj(BigMatchWinnerComponentData::Of(*bigMatch));
    celebration.SetActive(bigMatch->HasPlayerWon());
    // Shown only if the player's own last series was lost. Opting out is tested before
    // currPlayerMatchup is dereferenced.
    knockedOutText.SetActive(isOver && bigMatch->playerLost && !bigMatch->playerOptedOut &&
                             bigMatch->currPlayerMatchup->GetLoser() == bigMatch->playerGuid);
    ShowIfDecided(finalsObj, *bigMatch, bigMatch->finalsMatchup);
    ShowIfDecided(thirdPlaceObj, *bigMatch, bigMatch->thirdPlaceMatchup);
    groupAList.Show<BigMatchBracketListObj>(GenerateDataList(0));
    groupBList.Show<BigMatchBracketListObj>(GenerateDataList(1));

    for (ui::Field* field : std::initializer_list<ui::Field*>{&nextMatchText, &ourSide, &theirSide, &upcomingMatchObj,
                                                              &playBtn, &withdrawBtn})
        field->SetActive(!isOver);
    skipBtn.SetActive(!isOver && LpUtils::HasItem(LPItemType::MATCH_SKIPPER));
    yourTeamBtn.SetActive(!bigMatch->playerOptedOut);
    // What follows dereferences the current match, which HandleTournamentComplete has set to null
    // once the big match is over.
    if (isOver) return;
    UpdateUpcomingMatchUI();
    AnnounceSeries();
}

void BigMatchDetailsModal::UpdateUpcomingMatchUI() {
    const SportTeamMatchData& match = *bigMatch->currPlayerMatchData;
    // Bodies and skills may have changed since the last match, so both cached strengths are
    // renewed before the row is filled.
    UpdateCachedRosterStrength(*match.GetTeam1());
    UpdateCachedRosterStrength(*match.GetTeam2());
    upcomingMatchObj.UpdateObj(match);
    nextMatchText = fmt::format("Next Match (Best of {})", bigMatch->bestOf);
    const auto series = BigMatchBracketListData::Of(*bigMatch, *bigMatch->currPlayerMatchup);
    ourSide.UpdateObj(series.teamAData);
    theirSide.UpdateObj(series.teamBData);
}

std::vector<BigMatchBracketListData> BigMatchDetailsModal::GenerateDataList(int half) const {
    std::vector<BigMatchBracketListData> rows;
    // One row for each series of this half, round by round, including those not yet decided.
    for (const auto& [round, allSeries] : bigMatch->drawBracketDictionary.at(half))
        for (const Tournament::Series& series : allSeries)
            rows.push_back(BigMatchBracketListData::Of(*bigMatch, *series));
    return rows;
}

void BigMatchDetailsModal::AnnounceSeries() {
    // The player's team is expected on side A of its own series, as it is for ourSide and
    // theirSide above.
    const TeamPtr opponent = bigMatch->GetTeam(bigMatch->currPlayerMatchup->teamBId);
    // Stores the opponent and compares with the one before, so the redraws between the matches of
    // a best-of series stay silent. The id is among the big match's fields, so opening the modal
    // again doesn't repeat the news either.
    if (std::exchange(bigMatch->announcedOpponentId, opponent->id) == opponent->id) return;

    // They wait for the news of the match that has led here.
    const auto announce = [&](const char* title, const std::string& text, const std::string& picture) {
        Modals().CreateGenericConfirmModal(title, text, picture, {}, Turn::NORMAL,
                                           GetBigMatchBkgColor(bigMatch->bigMatchType));
    };
    if (bigMatch->IsFinal())
        return announce("The Finals",
                        fmt::format("The final round has started!\n\n{}\n{}\n{}", Bold(bigMatch->GetPlayerTeam()->name),
                                    ApplyTextSizeOnString("VS", VERSUS_SIZE), Bold(opponent->name)),
                        GetStaticData(bigMatch->bigMatchType).GetWinnersAward().icon);
    // Reached only when this isn't the final, so a third place series means that the player's team
    // plays in it.
    const bool isForThird = bigMatch->thirdPlaceMatchup != nullptr;
    announce(isForThird ? "Third Place" : "Next Match",
             fmt::format("Your team will be playing against {} for {}!", opponent->GetDisplayName(),
                         isForThird ? "third place" : "the next round"),
             opponent->GetProTeamIcon());
}

Task<> BigMatchDetailsModal::HandlePlayMatchBtnPressed() {
    const SportSwitches& switches = Switches();
    const MatchPtr match = bigMatch->currPlayerMatchData;
    // Finishing at once takes both the fast skip and a forced result. With either one alone the
    // match is played as usual.
    return switches.fastSkip && (switches.winAllMatch || switches.loseAllMatch) ? FinishMatch(match)
                                                                                : PlayTeamMatch(match);
}

void SportsUtils::ShowBigMatchModal(BigMatchType type) {
    const BigMatchPtr bigMatch = FindBigMatch(type);
    // A big match that doesn't exist or is still waiting to start opens nothing.
    if (!bigMatch || !bigMatch->isActive) return;
    const auto modal = std::make_shared<BigMatchDetailsModal>();
    modal->Init(bigMatch);
    Modals().Show(modal, Turn::AT_ONCE);
}
