// The School tab: the schools and majors with how far the player has come in each, and the extra classes.
#pragma once
#include "ui/tabs/GenericTabPanel.h"
#include "ui/widgets/LockedPanel.h"

// One school or major, by its id.
struct EduCardObj : ui::Screen {
    ui::Picture icon;
    ui::Text nameText, yearsText, statusText;
    ui::Slider years;
    ui::Button enrollBtn{"Enroll"}, dropBtn{"Drop Out"};
    ui::Text completedText{"Completed"};
    SCREEN(EduCardObj, icon, nameText, yearsText, statusText, years, enrollBtn, dropBtn, completedText)

    void UpdateObj(const std::string& eduID);
};

struct EduStudiesPage : ui::Screen {
    EduStudiesPage();

    ui::Text studyText, placeText, progressLabel, progressText;
    ui::Toggle studyHarderToggle;
    ui::Text studyHarderText;
    ui::List majors, schools;
    LockedPanelUltra universityLock;
    SCREEN(EduStudiesPage, studyText, placeText, progressLabel, progressText, studyHarderToggle, studyHarderText,
           majors, schools, universityLock)

    void Update();
};

struct EduClassesPage : ui::Screen {
    EduClassesPage();

    ui::List extraClassObjList;
    LockedPanelUltra classesLock;
    SCREEN(EduClassesPage, extraClassObjList, classesLock)

    void Update();
};

struct EduPanel : GenericTabPanel {
    EduPanel();

    EduStudiesPage studiesPage;
    EduClassesPage classesPage;
    SCREEN(EduPanel, studiesPage, classesPage)
};
