// Offers a lesson: its skill, its studio and what it costs.
#pragma once
#include "careers/music/practice/MusicStudioListObj.h"
#include "careers/music/skills/MusicSkills.h"
#include "ui/modal/BaseModal.h"

struct TakeLessonsModal : BaseModal {
    TakeLessonsModal();

    ui::Choice skillDropdown;
    MusicStudioListObj studioListObj;
    ui::Text focusCostText, moneyText;
    ui::Button confirmBtn{"Take Lesson"}, cancelBtn{"Cancel"};
    SCREEN(TakeLessonsModal, skillDropdown, studioListObj, focusCostText, moneyText, confirmBtn, cancelBtn)

    // A musician's. Without a skill it asks for one.
    void UpdateModal(std::string desc, std::optional<MusicSkillType> chosenSkillType, int focusCost, int people);
    // Anybody else's.
    void DisplayBasicLessonModal(MusicSkillType chosenSkillType, int generatedCost);
    MusicSkillType GetSkill() const { return skills.at(size_t(skillDropdown.Get())); }

private:
    void OfferSkills(std::optional<MusicSkillType> only);

    std::vector<MusicSkillType> skills;
};
