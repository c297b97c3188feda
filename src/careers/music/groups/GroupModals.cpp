/*
 * Drives the dialogs for forming a group and for looking after the player's own. The first works
 * on a temporary group that takes its name from the input and its members from invitations, and
 * Validate decides when it may be confirmed. The second reads the player's group afresh at each
 * update and closes when there is none. Invitations are awaited, so a dialog is refreshed
 * afterwards only if it is still open.
 */
#include "careers/music/groups/GroupModals.h"

#include "careers/music/Focus.h"
#include "careers/music/MusicNames.h"
#include "careers/music/concerts/StageTelling.h"
#include "careers/music/genres/Genres.h"
#include "careers/music/genres/MusicGenreListObj.h"
#include "careers/music/groups/GroupRows.h"
#include "careers/music/groups/Groups.h"
#include "careers/music/groups/MusicGroup.h"
#include "careers/music/labels/Labels.h"
#include "careers/music/skills/SkillCards.h"
#include "careers/music/skills/SkillLevels.h"
#include "life/people/Person.h"

using namespace StageTelling;

namespace {

constexpr int HINT_SIZE = 25;

Task<> InviteIntoOwnGroup() {
    co_await RecruitGroup(SafeGetMusicianData().group);
    GroupDetailsModal::UpdateOpen();
}

}  // namespace

void NewGroupModal::UpdateModal() {
    tempGroup = MusicGroup::Create("", GetTopGenreFromSkills(GetPlayerMusicSkillMap()), true);
    SetStory("Form Group", GetRecordLabelLossHelperString(), IconOf(MusicianIcon::MUSIC_GROUP));
    SetBkgColor(Colors().groupColor);
    AnswerWith(confirmBtn, 0);
    AnswerWith(cancelBtn, ModalAnswer::CLOSED);
    groupNameInput.onEnter = [this] { Validate(); };
    randomizeBtn.onClick = [this] { groupNameInput.Enter(GetRandomGroupName()); };
    membersListTextArea.Init(
        "Members", "",
        "No Members\n" + ApplyTextSizeOnString("(Groups need at least 2 members including yourself)", HINT_SIZE),
        "Invite", [this] { Invite(); });
    focusCostText = GetFocusPriceText(FORM_GROUP_FOCUS_COST);
    Validate();
}

Task<> NewGroupModal::Invite() {
    // The dialog may be closed during the invitation. This pointer keeps it alive until the
    // coroutine is done, and IsOpen then tells whether to refresh it.
    const ModalPtr keptAlive = shared_from_this();
    co_await RecruitGroup(tempGroup);
    if (IsOpen()) Validate();
}

void NewGroupModal::Validate() {
    tempGroup->name = groupNameInput.Get();
    // The map leaves the player out, so a single entry already makes a group of two.
    const bool isAlone = tempGroup->membersMap.empty();
    membersListTextArea.SetText(isAlone ? "" : tempGroup->GenGroupMembersDisplay());
    confirmBtn.SetInteractable(!tempGroup->name.empty() && !isAlone);
}

GroupDetailsModal::GroupDetailsModal() {
    SetBkgColor(Colors().groupColor);
    memberListAdapter.Configure(SelectionMode::SINGLE_SELECT_NO_CLOSE, OnPick<Person>(ShowGroupMember));
    viewGenreBtn.onClick = [] { ViewAllGenres(true); };
    // Reads the group at the click, not at construction. It counts on UpdateModal to have closed
    // the dialog of a player without a group.
    skillsBtn.onClick = [] { ShowSkillsGridModal(SafeGetMusicianData().group->combinedSkillExpMap, true); };
    recruitBtn.onClick = [] { InviteIntoOwnGroup(); };
    leaveBtn.onClick = [] { LeaveGroup(); };
}

void GroupDetailsModal::UpdateModal() {
    // The career is checked first, since it may have ended by the time an update comes.
    const MusicGroup* group = IsMusician(Life()) ? SafeGetMusicianData().group.get() : nullptr;
    if (!group) return Close();
    SetStory(group->name, GetGenreData(group->genre).displayName, group->GetGroupIconName());
    fameText = std::to_string(group->GetGroupFameLevel());
    totalSkillsText = NumbersWithCommas(GetTotalSkillLevel(group->combinedSkillExpMap));
    memberCountText = fmt::format("{}/{}", group->GetMemberCount(), MAX_GROUP_SIZE);
    memberListAdapter.SetItems<GroupMemberListObj>(group->GetMembersDataList(false));
}

void GroupDetailsModal::UpdateOpen() {
    if (const auto modal = Modals().Find<GroupDetailsModal>()) modal->UpdateModal();
}
