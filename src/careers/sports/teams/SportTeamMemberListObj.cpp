/*
 * Fills one row of a member list from prepared member data and wires its buttons. Texts, sliders
 * and tags are set first, then each button gets its visibility and its click. A coach's decisions
 * all go through Decide, which waits for the decision and then tells the list to refresh. The last
 * lines only hide buttons that earlier ones may have shown, so their order matters.
 */
#include "careers/sports/teams/SportTeamMemberListObj.h"

#include "careers/sports/roles/Roles.h"
#include "careers/sports/skills/SportDetailsModal.h"
#include "careers/sports/stats/SportStatsModal.h"
#include "careers/sports/tables/SportTables.h"
#include "careers/sports/trades/Trades.h"
#include "life/people/SocialManager.h"
#include "util/ZtUtils.h"

#include <fmt/format.h>

using namespace SportsUtils;
using namespace ZtUtils;

namespace {

using Member = std::shared_ptr<SportTeamMemberListData>;

// The member is taken by value, so the coroutine keeps it alive while it waits, even if the row is
// filled anew meanwhile. The callback is optional, and it runs whatever was decided, as the
// decision returns nothing.
Task<> Decide(Task<> (*decision)(TeamPtr, Guid), Member member) {
    co_await decision(member->team, member->id);
    if (member->onMemberDataChanged) member->onMemberDataChanged();
}

std::vector<TagData> TagsOf(const SportModifierMap& modifiers) {
    std::vector<TagData> tags;
    for (const auto& [type, modifier] : modifiers)
        tags.push_back({.text = modifier->GetName(),
                        .bkgColor = modifier->GetTrinaryColor(),
                        .iconName = modifier->GetArrowIcon()});
    return tags;
}

}  // namespace

void SportTeamMemberListObj::UpdateObj(Member member) {
    const SportTeam& team = *member->team;
    ID = member->name;
    avatarObj.UpdateObj(member->avatarData);
    avatarObj.UpdateInjuredState(member->isInjured);
    const std::string nickname = member->nickname + (member->isPlayer ? " (You)" : "");
    // Tests the raw nickname, because the one built above is never empty for the player. Number 7
    // with the nickname Ace reads "#7 Ace (You)"; without a nickname the plain name is used and
    // "(You)" is dropped.
    nameText = fmt::format("#{} {}", member->jerseyNum, member->nickname.empty() ? member->name : nickname);
    roleText =
        fmt::format("{} · {}", GetStaticData(member->position).name, member->inMainRoster ? Bold("Starter") : "Bench");
    strengthText = NumbersWithCommas(member->positionStrength);
    strengthSlider = member->positionStrengthPct;
    conditionText = NumbersWithCommas(member->positionCondition, "%");
    conditionSlider = member->positionCondition;
    // In a trade an empty map clears the tags that the row may still show from before.
    modifierGrid.SetTags(TagsOf(member->tradeMode ? SportModifierMap() : member->modifiers));
    conditionSlider.SetActive(!member->tradeMode);
    salaryText = MoneyFormat(member->salary) + "/yr";
    salaryText.SetActive(member->salary > 0);
    fameText = NumbersWithCommas(member->fameLevel);
    fameText.SetActive(member->fameLevel > 0);
    currentTeamText = member->tradeData ? member->tradeData->teamName : "";
    currentTeamText.SetActive(member->tradeMode);

    detailsBtn.SetActive(!member->isPlayer);
    detailsBtn.onClick = [member] { SocialManager::instance->ShowPersonDetails(member->athlete); };
    positionInfoBtn.onClick = [member] { ShowMemberSportDetails(*member); };
    statsBtn.SetActive(team.sportLeagueType != SportLeagueType::NONE);
    statsBtn.onClick = [member] { ShowEntityStatsModal(member->team->sportType, member->athlete.get()); };
    modifiersBtn.SetActive(!member->modifiers.empty());
    modifiersBtn.onClick = [member] { ShowSportsModifiersModal(member->modifiers); };

    // All five decisions share one signature, so a single loop can wire them.
    for (const auto& [button, decision] : {std::pair{&swapBtn, &HandleAthleteSwap},
                                           {&appointCaptainBtn, &AppointTeamCaptain},
                                           {&changePositionBtn, &ChangeTeamPosition},
                                           {&changeJerseyBtn, &ChangeTeamJerseyNumber},
                                           {&tradeBtn, &HandleAthleteTrade}}) {
        button->SetActive(member->actionsEnabled && team.playerIsCoach);
        // The function pointer is copied into the lambda, since the list of pairs is gone after
        // the loop while the click comes later.
        button->onClick = [member, decide = decision] { Decide(decide, member); };
    }
    // These two must follow the loop, which would otherwise switch the buttons on again.
    if (!team.IsPro()) tradeBtn.SetActive(false);
    if (member->isCaptain) appointCaptainBtn.SetActive(false);
    // Without actions the loop has already hidden the coach's buttons, and the remaining four are
    // hidden here.
    if (member->actionsEnabled) return;
    for (ui::Button* button : {&detailsBtn, &positionInfoBtn, &statsBtn, &modifiersBtn}) button->SetActive(false);
}
