/*
 * Fills the team panels and member rows of the match screen, and shows the loading screen before a
 * match. A panel's UpdateObj writes the figures of the team, sorts the members on the field and
 * gives each a row. The row's UpdateObj sets who is shown and ends in UpdateFigures, which writes
 * what changes during play. UpdateTeamMemberUI finds a row by the memberId stored there and
 * refreshes those figures alone.
 */
#include "careers/sports/live/MatchPanels.h"

#include "careers/sports/skills/SkillLevels.h"
#include "careers/sports/skills/SportDetailsModal.h"
#include "careers/sports/tables/SportTables.h"
#include "careers/sports/teams/MemberRows.h"
#include "careers/sports/teams/TeamStrength.h"
#include "core/actions/Telling.h"
#include "engine/Loop.h"
#include "ui/Haptics.h"
#include "ui/Theme.h"

using namespace SportsUtils;
using namespace ZtUtils;

void SportMatchMemberListObj::UpdateObj(MatchMember member) {
    const SportTeamMemberListData row =
        GenerateMemberListData(member.side->team, member.id, member.side->data.matchRosterMap, {.shortenName = true});
    memberId = member.id;
    selectBtn = row.isPlayer ? "You" : row.name;
    // The row data is copied into the handler, as the click comes long after this call.
    selectBtn.onClick = [row] { ShowMemberSportDetails(row); };
    avatarObj.UpdateObj(row.avatarData);
    positionText = fmt::format("{} #{}", GetStaticData(row.position).shortenedName, row.jerseyNum);
    captainIcon.SetActive(row.isCaptain);
    isPlayer = row.isPlayer;
    UpdateFigures(member);
}

void SportMatchMemberListObj::UpdateFigures(MatchMember member) {
    const SportTeam& team = *member.side->team;
    const SportMatchTeamData& side = member.side->data;
    const bool isInjured = IsMemberInjured(team, member.id);
    const double strength = isInjured ? 0 : GetValue(side.rosterMemberStrengthMap, member.id);
    strengthText = isInjured ? StringRed("Injured") : NumbersWithCommas(strength);
    // In percent of the most that the position allows: 30 of 120 gives 25. The floor of 1 keeps a
    // maximum of 0 from being divided by.
    strengthSlider = 100 * strength / std::max(1.0, GetMaxStrengthForPosition(team.sportType, member.Position()));
    conditionSlider = GetMemberAvgPositionCondition(team, member.id);
    avatarObj.UpdateInjuredState(isInjured);
    const auto points = GetValue(GetValue(side.matchStatsMap, member.id), SportStatType::POINTS);
    pointsText = NumbersWithCommas(points) + (points == 1 ? " pt" : " pts");
}

void SportMatchTeamContainer::UpdateObj(MatchSide& side, const MatchSide& other) {
    const SportTeam& team = *side.team;
    const auto& theme = Colors();
    crest.UpdateObj(team);
    teamNameText = team.shortFormName;
    positionTypeText = GetStaticData(team.positionType).name;
    // Shown on both panels as soon as one side has the advantage: green and upwards for that side,
    // red and downwards for the other. With none on either side it is hidden.
    advantageIcon.SetActive(side.data.hasAdvantage || other.data.hasAdvantage);
    advantageIcon = side.data.hasAdvantage ? "arrow-up" : "arrow-down";
    advantageIcon.SetColor(side.data.hasAdvantage ? theme.posGreenColor : theme.negRedColor);
    teamSynergySlider = team.teamSynergy;
    offenseSlider = side.data.GetOffense();
    defenseSlider = side.data.GetDefense();

    std::vector<Guid> members = GetValues(side.data.matchRosterMap);
    // The -1 puts the player ahead of every sort id from 0 upwards. Members with equal ids keep
    // the order they have in the roster map.
    std::ranges::stable_sort(members, {}, [&](Guid id) {
        return SportTeam::IsPlayerId(id) ? -1 : GetPositionSortId(side.data.GetMemberPosition(id));
    });
    for (int i = 0; const Guid id : members) {
        // Rows are used again: a panel for five members makes five the first time, and later calls
        // only fill them anew.
        if (i == teamMembersAdapter.Count()) teamMembersAdapter.Add(std::make_shared<SportMatchMemberListObj>());
        teamMembersAdapter.At<SportMatchMemberListObj>(i++).UpdateObj({&side, id});
    }
}

void SportMatchTeamContainer::UpdateTeamMemberUI(MatchMember member) {
    for (int i = 0; i < teamMembersAdapter.Count(); i++)
        if (auto& row = teamMembersAdapter.At<SportMatchMemberListObj>(i); row.memberId == member.id)
            row.UpdateFigures(member);
}

// Ticks that come within the cooldown are dropped, not saved up. After a tap at 5.0 seconds, one
// at 5.04 does nothing and one at 5.12 taps again.
void SliderTicks::Tick() {
    constexpr double HAPTIC_COOLDOWN = 0.1;
    if (engine::Now() < nextTime) return;
    nextTime = engine::Now() + HAPTIC_COOLDOWN;
    Haptics::Tap();
}

Task<> SportsLoadingScreen::ShowTeamMatchLoadingScreen(const MatchState& state, std::string banner, std::string icon,
                                                       int frames) {
    const auto screen = Telling::Modals().Open<SportsLoadingScreen>(Turn::AS_CURRENT);
    screen->SetStory(std::move(banner), {}, std::move(icon));
    screen->SetBkgColor(state.sport.sportColor);
    // The screen goes away by itself, so the player gets no button to close it early.
    screen->closeBtn.SetActive(false);
    screen->team1Obj.UpdateObj({*state.ours.team});
    screen->team2Obj.UpdateObj({*state.theirs.team});
    screen->team1WinsText = state.ours.team->seasonMatchRecord.GetDisplayString();
    screen->team2WinsText = state.theirs.team->seasonMatchRecord.GetDisplayString();
    // The state is read only before this wait; afterwards just the screen is touched.
    co_await engine::Frames(frames);
    // Something else may have closed it in the meantime.
    if (screen->IsOpen()) screen->Close();
}
