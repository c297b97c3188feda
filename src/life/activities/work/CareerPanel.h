// The Career tab: the player's job, or the way to one.
#pragma once
#include "engine/Screen.h"

struct GameData;

struct EmployedPanel : ui::Screen {
    EmployedPanel();

    ui::Text jobPositionText, salaryText, seniorityText, timeInRoleText, specText;
    ui::Slider rank;  // The rungs of the ladder that are climbed.
    ui::Text ptbContainer{"Part-Time"};
    ui::Picture specImage, companyImage;
    ui::Text companyText, ceoText, employeeCountTxt, companySizeTxt;
    ui::Button promoteBtn{"Ask for Promotion"};
    ui::Text promoHintText;  // What speaks against asking now. Empty when nothing does.
    ui::Picture glitchIcon;  // There when asking leads beyond the ladder.
    ui::Button employedFindJobBtn{"Find Job"}, employedViewCVBtn{"My CV"}, leaveJobBtn{"Leave Job"};
    SCREEN(EmployedPanel, jobPositionText, salaryText, seniorityText, timeInRoleText, specText, rank, ptbContainer,
           specImage, companyImage, companyText, ceoText, employeeCountTxt, companySizeTxt, promoteBtn, promoHintText,
           glitchIcon, employedFindJobBtn, employedViewCVBtn, leaveJobBtn)

    void Update(const GameData& life);

private:
    void HandleCEOPromo(const GameData& life);
};

struct UnemployedPanel : ui::Screen {
    UnemployedPanel();

    ui::Text statusText, hintText, experienceText;
    ui::Button findJobBtn{"Find a Job"}, viewCVBtn{"My CV"}, specialCareersBtn{"Special Careers"};
    SCREEN(UnemployedPanel, statusText, hintText, experienceText, findJobBtn, viewCVBtn, specialCareersBtn)

    void Update(const GameData& life);
};

struct CareerPanel : ui::Screen {
    CareerPanel() { ToggleEmploymentPanel(false); }

    EmployedPanel employedPanel;
    UnemployedPanel unemployedPanel;
    SCREEN(CareerPanel, employedPanel, unemployedPanel)

    void Update(const GameData& life);
    static void ShowSpecialCareersModal();

private:
    void ToggleEmploymentPanel(bool employed);
};
