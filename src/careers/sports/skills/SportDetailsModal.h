// Somebody's skills in one sport. The player's own can be raised here, a level for a trait point; nothing is spent
// before "Save".
#pragma once
#include "careers/sports/modifiers/SportModifier.h"
#include "careers/sports/skills/SkillRows.h"
#include "ui/modal/BaseModal.h"

struct SportTeamMemberListData;

struct SportDetailsModalData {
    SportType sportType;
    std::shared_ptr<Person> person = {};  // Null: the player.
    std::optional<Trait> traitToAllocate = {};
    // Of a team's member, whose skills are then only shown.
    std::optional<SportPosition> position = {};
    SportModifierMap modifiers = {};
    std::string customTitle = {};
};

struct SportDetailsModal : BaseModal {
    SportDetailsModal();
    void Init(SportDetailsModalData newData);

    ui::Choice traitsDropdown;
    ui::Toggle useAllToggle;
    ui::List skillStatsAdapter;
    ui::Button practiceBtn{"Practice"}, allocateBtn{"Allocate"};
    ui::Button saveBtn{"Save"}, resetBtn{"Reset"}, cancelAllocBtn{"Cancel"};
    ui::Button modifiersBtn{"Modifiers"}, statsBtn{"Stats"}, positionInfoBtn{"Position Info"};
    SCREEN(SportDetailsModal, traitsDropdown, useAllToggle, skillStatsAdapter, practiceBtn, allocateBtn, saveBtn,
           resetBtn, cancelAllocBtn, modifiersBtn, statsBtn, positionInfoBtn)

private:
    void ToggleAllocate(bool flag);
    void UpdateModal();
    void UpdateStatList();
    void AddTalentPoints(SportSkillType skill, int points);
    void Save();
    Task<> Practice();

    Trait SelectedTrait() const { return Trait(traitsDropdown.Get()); }
    int GetAvailablePoints(Trait trait) const;
    int GetPendingPoints(SportSkillType skill) const;
    bool IsHighlighted(SportSkillType skill) const;

    SportDetailsModalData data = {SportType::BASKETBALL};
    bool isAllocating = false;
    SportSkillAllocation pendingAllocationsMap;
};

namespace SportsUtils {

ModalPtr ShowSportDetailsModal(SportDetailsModalData data);
// At their position, and under their name.
void ShowMemberSportDetails(const SportTeamMemberListData& member);

}  // namespace SportsUtils
