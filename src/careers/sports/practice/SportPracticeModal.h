// How hard to practise, and alone also what: with what it will cost the body and bring the traits.
#pragma once
#include "careers/sports/skills/SkillRows.h"
#include "careers/sports/teams/SportTeam.h"
#include "life/character/body/BodyConditionContainer.h"
#include "ui/modal/BaseModal.h"

struct SportPracticeModal : BaseModal {
    SportPracticeModal();
    void InitSoloPractice(SportType sport);
    void InitTeamPractice(TeamPtr team);

    int GetEffort() const { return int(effortSlider.Get()); }
    // Of a solo practice.
    SportSkillType GetSkill() const { return skills.at(skillChoice.Get()); }

    ui::Choice skillChoice;
    ui::Text trainsText, bodyDamageText, traitGainText;
    ui::Slider effortSlider;
    BodyConditionContainer bodyConditionContainer;
    ui::Button confirmBtn{"Practice"}, cancelBtn{"Cancel"};
    SCREEN(SportPracticeModal, skillChoice, trainsText, bodyDamageText, traitGainText, effortSlider,
           bodyConditionContainer, confirmBtn, cancelBtn)

private:
    void UpdateSummary();

    TeamPtr sportTeam;
    std::vector<SportSkillType> skills;  // To choose from, or in a team those of the player's position.
};
