// The two dialogs of the player's group: forming it, and looking after it.
#pragma once
#include "ui/lists/GenericListAdapter.h"
#include "ui/modal/BaseModal.h"
#include "ui/widgets/Tags.h"

struct MusicGroup;

struct NewGroupModal : BaseModal {
    static constexpr int FORM_GROUP_FOCUS_COST = 10;

    ui::Input groupNameInput;
    ui::Button randomizeBtn{"Random name"};
    TextAreaWithBanner membersListTextArea;
    ui::Text focusCostText;
    ui::Button confirmBtn{"Form Group"}, cancelBtn{"Cancel"};
    SCREEN(NewGroupModal, groupNameInput, randomizeBtn, membersListTextArea, focusCostText, confirmBtn, cancelBtn)

    void UpdateModal();

    // It is the player's only after a yes.
    std::shared_ptr<MusicGroup> tempGroup;

private:
    Task<> Invite();
    void Validate();
};

struct GroupDetailsModal : BaseModal {
    GroupDetailsModal();

    ui::Text fameText, totalSkillsText, memberCountText;
    GenericListAdapter memberListAdapter;
    ui::Button viewGenreBtn{"Genres"}, skillsBtn{"Skills"}, recruitBtn{"Invite"}, leaveBtn{"Leave"};
    SCREEN(GroupDetailsModal, fameText, totalSkillsText, memberCountText, memberListAdapter, viewGenreBtn, skillsBtn,
           recruitBtn, leaveBtn)

    // It closes when the player has no group any more.
    void UpdateModal();
    static void UpdateOpen();
};
