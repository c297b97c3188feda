/*
 * Shows the skills of one person in one sport and lets the player spread trait points over them.
 * Points gather in pendingAllocationsMap, and only Save hands them on. Each change of mode or
 * points ends in UpdateModal, which sets texts and buttons from the current state and then has
 * UpdateStatList refill the rows. Init must run after opening, since it supplies the data that
 * everything else reads.
 */
#include "careers/sports/skills/SportDetailsModal.h"

#include "careers/sports/PlayerSportsData.h"
#include "careers/sports/SportConstants.h"
#include "careers/sports/SportsDialogs.h"
#include "careers/sports/practice/Practice.h"
#include "careers/sports/stats/SportStatsModal.h"
#include "careers/sports/tables/SportTables.h"
#include "careers/sports/teams/MemberRows.h"
#include "life/character/OtherSkills.h"
#include "life/character/traits/TraitUtils.h"
#include "online/FirebaseHelper.h"
#include "ui/Haptics.h"

using namespace SportsUtils;
using namespace Telling;
using namespace ZtUtils;

namespace {

// "[PG]", in its colour.
std::string MarkOf(SportPosition position) {
    return StringColor(fmt::format("[{}]", GetStaticData(position).shortenedName), GetSportPositionColor(position));
}

// Where the player plays for a team. None for everybody else.
SportPosition GetOwnPosition(SportType sport) {
    const TeamPtr team = GetPlayerTeam(sport);
    return team ? team->GetPlayerPosition() : SportPosition::NONE;
}

}  // namespace

SportDetailsModal::SportDetailsModal() {
    // Both inputs change what the rows offer: the trait decides which skills are highlighted, the
    // toggle how much one press adds.
    traitsDropdown.onEnter = useAllToggle.onEnter = [this] { UpdateModal(); };
    practiceBtn.onClick = [this] { Practice(); };
    // Reset is the same as entering allocation again, because ToggleAllocate empties the pending
    // points.
    allocateBtn.onClick = resetBtn.onClick = [this] { ToggleAllocate(true); };
    // Opened for a given trait, the modal began in allocation, so there is no earlier view to go
    // back to and Cancel closes it.
    cancelAllocBtn.onClick = [this] { data.traitToAllocate ? Close() : ToggleAllocate(false); };
    saveBtn.onClick = [this] { Save(); };
    modifiersBtn.onClick = [this] { ShowSportsModifiersModal(data.modifiers); };
    statsBtn.onClick = [this] { ShowEntityStatsModal(data.sportType, dynamic_cast<Athlete*>(data.person.get())); };
    positionInfoBtn.onClick = [this] {
        Modals().CreateNewListModal({.selectionMode = SelectionMode::DISABLED_EXPANDABLE,
                                     .titleText = "Position Info",
                                     .emptyText = "No Available Positions",
                                     .dataList = ListOf<SportPositionSkillListObj>(
                                         GenPositionSkillDataList(data.sportType, data.person.get(), data.position)),
                                     .bkgColor = bkg.GetColor()});
    };
}

void SportDetailsModal::Init(SportDetailsModalData newData) {
    data = std::move(newData);
    const SportStaticData& sport = GetStaticData(data.sportType);
    titleText = data.customTitle.empty() ? sport.name + " Skills" : data.customTitle;
    SetBkgColor(sport.sportColor);
    // Without a wish, the first trait that has points to spend.
    const auto hasPoints = [this](Trait trait) { return !data.person && GetAvailablePoints(trait) > 0; };
    // Points are only looked up for the player. For anybody else, or when no trait has points, the
    // search reaches the end and the first trait is taken.
    const auto first = std::ranges::find_if(ALL_TRAITS, hasPoints);
    // Set before ToggleAllocate, whose redraw reads the selected trait. A requested trait also
    // opens the modal straight in allocation.
    traitsDropdown = int(data.traitToAllocate.value_or(first == std::end(ALL_TRAITS) ? ALL_TRAITS[0] : *first));
    ToggleAllocate(data.traitToAllocate.has_value());
}

// Pending points are dropped in both directions, so leaving allocation never carries unsaved
// points into the plain view.
void SportDetailsModal::ToggleAllocate(bool flag) {
    isAllocating = flag;
    pendingAllocationsMap.clear();
    UpdateModal();
}

void SportDetailsModal::UpdateModal() {
    // A null person with a position is the player seen as a team member, and gets no practice or
    // allocation.
    const bool isOwn = !data.person && !data.position;
    const bool plays = !data.person || dynamic_cast<Athlete*>(data.person.get());
    const SportPosition ownPosition = GetOwnPosition(data.sportType);
    if (isAllocating)
        descText =
            "Currently highlighting skills related to " + Bold(TraitUtils::StaticData(SelectedTrait()).name) +
            (ownPosition == SportPosition::NONE ? "" : "\n" + MarkOf(ownPosition) + " marks what your position needs");
    else if (data.position)
        descText = fmt::format("{}, with a Skill Rating of <b>{}</b>", GetStaticData(*data.position).GetFullName(),
                               GenPositionSkillData(data.sportType, *data.position, data.person.get()).strength);
    else descText = isOwn ? "Skills are leveled by allocating related trait points" : "";

    for (ui::Field* field :
         std::initializer_list<ui::Field*>{&traitsDropdown, &useAllToggle, &saveBtn, &resetBtn, &cancelAllocBtn})
        field->SetActive(isAllocating);
    allocateBtn.SetActive(isOwn && !isAllocating);
    practiceBtn.SetActive(isOwn && !isAllocating);
    practiceBtn.SetInteractable(Life().age >= MIN_AGE_JUNIOR_TEAM, fmt::format("Age {}", MIN_AGE_JUNIOR_TEAM));
    modifiersBtn.SetActive(!data.modifiers.empty());
    statsBtn.SetActive(plays && !isAllocating && !data.position);
    positionInfoBtn.SetActive(plays && !isAllocating);

    // Save and Reset only work while some skill of this sport has pending points.
    const bool hasPending = std::ranges::any_of(GetStaticData(data.sportType).skillTypes,
                                                [this](SportSkillType skill) { return GetPendingPoints(skill) > 0; });
    saveBtn.SetInteractable(hasPending);
    resetBtn.SetInteractable(hasPending);
    if (isAllocating) {
        // The labels contain the points left, so the options are rebuilt on each redraw. The
        // choice is read before and put back after, to keep the same trait selected.
        const int selected = traitsDropdown.Get();
        std::vector<ui::Option> options;
        for (const Trait trait : ALL_TRAITS)
            options.push_back({TraitUtils::GetTraitDisplayForDropdown(trait, GetAvailablePoints(trait)),
                               TraitUtils::StaticData(trait).icon});
        traitsDropdown.Offer(options);
        traitsDropdown = selected;
    }
    UpdateStatList();
}

void SportDetailsModal::UpdateStatList() {
    const SportPosition ownPosition = GetOwnPosition(data.sportType);
    // A copy, so that the reordering below leaves the sport's static table alone.
    std::vector<SportSkillType> skills = GetStaticData(data.sportType).skillTypes;
    // Highlighted skills move to the top; within both groups the table's order stays.
    std::ranges::stable_partition(skills, [this](SportSkillType skill) { return IsHighlighted(skill); });
    for (int i = 0; const SportSkillType skill : skills) {
        // Rows are reused between redraws and added only when they run out. Whatever a row showed
        // before must therefore be set again here, also for skills that take no points.
        if (i == skillStatsAdapter.Count()) skillStatsAdapter.Add(std::make_shared<SportSkillStatListObj>());
        auto& row = skillStatsAdapter.At<SportSkillStatListObj>(i++);
        // Modifiers count only when a position is given. Otherwise this is the trained level,
        // which is what the points are added to.
        const int level = GetSportSkillLevel(skill, data.person.get(), data.position.has_value());
        row.UpdateObj({skill, level, GetPendingPoints(skill), IsHighlighted(skill), isAllocating});
        // UpdateObj has just reset the title, so the mark isn't appended twice on a reused row.
        if (isAllocating && ownPosition != SportPosition::NONE &&
            Contains(GetStaticData(ownPosition).skillsList, skill))
            row.titleText = row.titleText.Get() + " " + MarkOf(ownPosition);

        const bool takesPoints = isAllocating && IsHighlighted(skill);
        row.plusBtn.SetActive(takesPoints);
        row.minusBtn.SetActive(takesPoints);
        row.countBadge.SetActive(takesPoints && useAllToggle.Get());
        if (!takesPoints) continue;
        // The smaller of the points left and the room below the cap. With 12 points left, a cap of
        // 99, level 90 and 4 pending, it is min(12, 5) = 5.
        const int most =
            std::min(GetAvailablePoints(SelectedTrait()), MAX_SPORT_SKILL_LEVEL - level - GetPendingPoints(skill));
        row.countBadge = std::to_string(most);
        row.plusBtn.SetInteractable(most > 0);
        // Only points of the selected trait can be taken back. Those that another trait put into
        // this skill need that trait to be selected first.
        row.minusBtn.SetInteractable(GetValue(GetValue(pendingAllocationsMap, skill), SelectedTrait()) > 0);
        // The amount is copied into the handler and goes stale with any change, which is why
        // AddTalentPoints ends in a full redraw that binds it anew.
        row.plusBtn.onClick = [this, skill, most] { AddTalentPoints(skill, useAllToggle.Get() ? most : 1); };
        row.minusBtn.onClick = [this, skill] { AddTalentPoints(skill, -1); };
    }
}

// Checks no limits itself. The rows keep the points in range by disabling plus at the cap or
// without points, and minus at 0.
void SportDetailsModal::AddTalentPoints(SportSkillType skill, int points) {
    pendingAllocationsMap[skill][SelectedTrait()] += points;
    Haptics::Tap();
    UpdateModal();
}

void SportDetailsModal::Save() {
    SaveSportSkillAllocations(data.sportType, pendingAllocationsMap);
    // Comes after the save because it clears the map. The player stays in allocation, with the
    // points counted afresh.
    ToggleAllocate(true);
    ShowAndSave();
}

Task<> SportDetailsModal::Practice() {
    // Keeps the modal alive while the coroutine waits. It may have been closed by then, hence the
    // check before redrawing.
    const ModalPtr self = shared_from_this();
    co_await PracticeSport(data.sportType);
    if (IsOpen()) UpdateModal();
}

// Pending points of this trait are subtracted over all skills: 10 unspent, with 3 on one skill and
// 2 on another, leave 5.
int SportDetailsModal::GetAvailablePoints(Trait trait) const {
    int points = Life().SafeGetOtherSkills().GetAvailablePointsForTrait(trait);
    for (const auto& [skill, byTrait] : pendingAllocationsMap) points -= GetValue(byTrait, trait);
    return points;
}

// Sums over the traits, since several of them can feed the same skill.
int SportDetailsModal::GetPendingPoints(SportSkillType skill) const {
    int sum = 0;
    for (const auto& [trait, points] : GetValue(pendingAllocationsMap, skill)) sum += points;
    return sum;
}

// In allocation, the skills that the selected trait feeds; otherwise those that the shown position
// needs, and none without a position.
bool SportDetailsModal::IsHighlighted(SportSkillType skill) const {
    if (isAllocating) return Contains(GetStaticData(skill).traitList, SelectedTrait());
    return data.position && Contains(GetStaticData(*data.position).skillsList, skill);
}

ModalPtr SportsUtils::ShowSportDetailsModal(SportDetailsModalData data) {
    FirebaseHelper::LogEvent("view_sport_details");
    // Must come before the move below, which empties data.
    if (!data.person) HandleSportSkillAchievements(data.sportType);
    const auto modal = Modals().Open<SportDetailsModal>(Turn::AT_ONCE);
    modal->Init(std::move(data));
    return modal;
}

void SportsUtils::ShowMemberSportDetails(const SportTeamMemberListData& member) {
    ShowSportDetailsModal({.sportType = member.team->sportType,
                           .person = member.athlete,
                           .position = member.position,
                           .modifiers = member.modifiers,
                           .customTitle = member.name});
}
