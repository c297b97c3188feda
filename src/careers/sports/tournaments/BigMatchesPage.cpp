/*
 * Fills the page of tournaments from the state of the world, without changing that state.
 * BigMatchesPage::UpdateObj gets its rows from GenBigMatchDataList, and each becomes a
 * BigMatchQualListObj. A row holds little more than type, number and flags; trackers, years and
 * the running series are looked up by type when it is shown, so rows should be generated afresh
 * for each refresh. Upcoming editions go on to UpdateUpcoming, which adds the years left, a list
 * of requirements and a hint.
 */
#include "careers/sports/tournaments/BigMatchesPage.h"

#include "careers/sports/PlayerSportsData.h"
#include "careers/sports/SportConstants.h"
#include "careers/sports/details/SportTeamDetailsModal.h"
#include "careers/sports/tables/BigMatchTable.h"
#include "careers/sports/tables/SportTables.h"
#include "careers/sports/tournaments/BigMatchData.h"
#include "careers/sports/tournaments/BigMatchDetailsModal.h"
#include "careers/sports/tournaments/Qualification.h"
#include "core/GameData.h"
#include "core/WorldData.h"
#include "ui/Theme.h"
#include "util/ZtUtils.h"

#include <fmt/format.h>

using namespace SportsUtils;
using namespace ZtUtils;

namespace {

WorldData& World() { return Life().GetWorldData(); }

// A stored tournament that isn't active yet is a place already won, so it settles the matter
// before the trackers are asked. An active one is this year's edition and says nothing about the
// next.
bool IsOnCourse(BigMatchType type, const SportTeam& team) {
    if (const BigMatchPtr next = FindBigMatch(type); next && !next->isActive) return true;
    if (!IsBigMatchTypeLeagueType(type))
        return World().GetNationalBigMatchQualificationTracker(type).CheckPlayerMeetsEnoughRequirements();
    return HasTiebreakerPending(team) ||
           World().GetLeagueBigMatchQualificationTracker(type).PlayerIsBetterThanFourth(team.id);
}

// A league has a single row that is met or not, and takes its state from the flag that IsOnCourse
// set. A national tournament has one for each statistic that the tracker reports.
std::vector<SportStatQualListData> GenerateListData(const BigMatchQualListData& data) {
    const BigMatchStaticData& event = GetStaticData(data.bigMatchType);
    if (IsBigMatchTypeLeagueType(data.bigMatchType))
        // No rank: teams with as many wins share theirs, and the next one follows without a gap.
        return {{.label = fmt::format("Season End - Top {}", event.numberOfTeams - 1),
                 .hideRight = true,
                 .isComplete = data.isQualified}};

    // The required value is read with at(), so the progress may only hold statistics that are also
    // in requirementValues.
    const auto& tracker = World().GetNationalBigMatchQualificationTracker(data.bigMatchType);
    std::vector<SportStatQualListData> rows;
    for (const auto& [stat, reached] : tracker.GetCurrentStatProgressOfRequirements())
        rows.push_back({.label = GetSportStatName(event.sportType, stat),
                        .expectedValue = tracker.requirementValues.at(stat),
                        .actualValue = reached,
                        .isComplete = tracker.MeetsRequirement(stat)});
    return rows;
}

// Only for national types, because it reads the national tracker.
const char* WhatCountsOnTheBench(BigMatchType type) {
    const auto& tracker = World().GetNationalBigMatchQualificationTracker(type);
    return tracker.requirementValues.contains(SportStatType::WINS) ? " While you sit on the bench, only wins count."
                                                                   : " Nothing counts while you sit on the bench.";
}

constexpr char OVER[] = "Nothing more counts until qualifying begins anew with your next <b>birthday</b>.";

// What it takes, or how it was decided.
std::string HintFor(BigMatchType type) {
    // Needs a player with a professional team. The page keeps to that by making no rows without
    // one.
    const SportTeam& team = *GetPlayerProTeam();
    // A stored place comes first: whoever has one, or has declined it, has no more use for advice
    // on qualifying.
    if (const BigMatchPtr next = FindBigMatch(type); next && !next->isActive)
        return next->playerOptedOut ? "You have declined the call." : "Your place is certain.";
    const bool isOver = IsBetweenCycles(type, team);
    if (!IsBigMatchTypeLeagueType(type))
        return isOver ? OVER
                      : fmt::format("Meet any {} in league matches, and your country will call.{}",
                                    Constants::BigMatch::NUMBER_REQS_TO_QUAL_NATIONAL_BIGMATCH,
                                    team.IsPlayerBenched() ? WhatCountsOnTheBench(type) : "");
    // Comes before the texts that depend on isOver, so that nobody with a tiebreaker to play reads
    // that nothing more counts.
    if (HasTiebreakerPending(team)) return "Win the tiebreaker, and your team is in.";

    const auto& table = World().GetLeagueBigMatchQualificationTracker(type);
    // With 5 wins against 6 to beat, a sixth win only ties and leads to a tiebreaker, while a
    // seventh qualifies. At 0 there is nothing worth comparing yet, so the general rule is shown
    // instead.
    const int toBeat = table.GetWinsToBeat(team.id);
    if (toBeat == 0)
        return isOver ? OVER
                      : "Finish among the three best teams to qualify; a tie for third place means a tiebreaker.";
    // Equals share a rank, so only the wins explain who is in.
    return fmt::format("Your team has {}, and the third best of the others has {}. {}",
                       Bold(StringWithCount(GetValue(table.winTracker, team.id), "win")), BoldText(toBeat),
                       isOver ? OVER : "Finish with more than that to qualify; a tie means a tiebreaker.");
}

// "Finals: 1-0 against Spain"
std::string StandingIn(const BigMatchData& bigMatch) {
    // Reads side A as the player's and side B as the opponent. The series has to exist, which is
    // why the caller asks only for a running tournament without a winner.
    const TournamentMatchup& series = *bigMatch.currPlayerMatchup;
    return fmt::format("{}: {}-{} against {}", bigMatch.GetStageName(), series.teamAWins, series.teamBWins,
                       bigMatch.GetTeam(series.teamBId)->GetDisplayName());
}

std::vector<TagData> TagsOf(const BigMatchQualListData& data) {
    const ThemeDataClass& theme = Colors();
    // The winner is tested first because a finished tournament still has isOngoing set until its
    // entry is removed.
    return {data.winnerComponentData ? TagData{"Finished", theme.sliderGreen}
            : data.isOngoing         ? TagData{"Ongoing", theme.sportsColor}
                                     : TagData{"Upcoming", theme.richBlue},
            data.isQualified ? TagData{"Qualified", theme.sliderGreen} : TagData{"Unqualified", theme.sliderRed}};
}

}  // namespace

void SportSkillQualListObj::UpdateObj(const SportStatQualListData& data) {
    statNameText = data.label;
    completeIcon.SetActive(data.isComplete);
    valueText.SetActive(!data.hideRight);
    sliderHelper.SetActive(!data.hideRight);
    // The old figures may stay in the hidden fields; a later row that shows them sets them again.
    if (data.hideRight) return;
    // Text and slider share the rounding. The check mark doesn't depend on it: it comes from the
    // tracker's own test.
    valueText = NumbersWithCommas(Round(data.actualValue)) + "/" + NumbersWithCommas(data.expectedValue);
    sliderHelper.Offer({0, data.expectedValue});
    sliderHelper = Round(data.actualValue);
}

void BigMatchQualListObj::UpdateObj(const BigMatchQualListData& data) {
    const BigMatchStaticData& event = GetStaticData(data.bigMatchType);
    bigMatchIcon = event.imgPath;
    titleText = fmt::format("{} #{}", event.eventName, data.bigMatchNumber);
    tagGroup.SetTags(TagsOf(data));
    winnerComponent.UpdateObj(data.winnerComponentData);
    viewMatchBtn.SetActive(data.isOngoing && !data.winnerComponentData);
    // Captures the type alone, as `data` is gone by the time of the click.
    viewMatchBtn.onClick = [type = data.bigMatchType] { ShowBigMatchModal(type); };
    hintText.SetActive(!data.winnerComponentData);
    // The lookup can't come back empty here, since a row is only marked as ongoing when its
    // tournament was found. For an upcoming edition UpdateUpcoming writes the hint.
    if (viewMatchBtn.IsActive()) hintText = StandingIn(*FindBigMatch(data.bigMatchType));
    // These four concern qualifying, which is over for an edition that has begun.
    for (ui::Field* field : std::initializer_list<ui::Field*>{&yearsText, &yearsSlider, &reqText, &requirementList})
        field->SetActive(!data.isOngoing);
    if (!data.isOngoing) UpdateUpcoming(data);
}

void BigMatchQualListObj::UpdateUpcoming(const BigMatchQualListData& data) {
    const int cycle = GetStaticData(data.bigMatchType).yearsPerCycle;
    // In a cycle of 4 years, 3 gone leave 1 and put the slider at 3. With 4 gone the count is 5:
    // one year until the new cycle begins, and its four.
    const int gone = GetValue(World().bigMatchTrackers, data.bigMatchType);
    // A cycle that ran out while the player was in another league begins anew next year.
    const int left = gone < cycle ? cycle - gone : cycle + 1;
    yearsText = fmt::format("{} Year{} Until Event", BoldText(left), AddSIfPluralOrNone(left));
    yearsSlider.Offer({0, double(cycle)});
    // A cycle that ran out gives 4 - 5 = -1, which is raised to the slider's lower end.
    yearsSlider = std::max(0, cycle - left);

    // A league shows 0/1 or 1/1 here, having just the one row.
    const std::vector<SportStatQualListData> rows = GenerateListData(data);
    reqText = fmt::format("{}/{} Requirements", std::ranges::count(rows, true, &SportStatQualListData::isComplete),
                          rows.size());
    requirementList.Show<SportSkillQualListObj>(rows);
    hintText = HintFor(data.bigMatchType);
}

void BigMatchesPage::UpdateObj() {
    const TeamPtr team = GetPlayerProTeam();
    // Without a team an empty list is shown, which clears the rows of an earlier one. The button
    // is hidden then, so its callback is not pressed with a null team.
    bigMatchesList.Show<BigMatchQualListObj>(team ? GenBigMatchDataList(*team) : std::vector<BigMatchQualListData>());
    viewTeamMatchesBtn.SetActive(team != nullptr);
    viewTeamMatchesBtn.onClick = [team] { ShowSportsTeamDetailsModal(team, SportTeamDetailsModal::MATCHES); };
}

// A type can appear twice, once with the edition being played and once with the next. The first
// takes its number from the tournament, the second from the world's counter.
std::vector<BigMatchQualListData> SportsUtils::GenBigMatchDataList(const SportTeam& team) {
    std::vector<BigMatchQualListData> rows;
    const std::vector<BigMatchType> types = GetKeys(GetRelevantProBigMatchTypes());
    // Two passes over the same types put all active editions ahead of the upcoming ones.
    for (const BigMatchType type : types)
        if (const BigMatchPtr running = FindBigMatch(type); running && running->isActive)
            rows.push_back({type, running->bigMatchNumber, true, true, BigMatchWinnerComponentData::Of(*running)});
    for (const BigMatchType type : types)
        rows.push_back({type, World().GetBigMatchNumberCounter(type), false, IsOnCourse(type, team)});
    return rows;
}
