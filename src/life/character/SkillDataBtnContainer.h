// What somebody has learned, in sections that fold open: in the player's Skills tab, and on a person's sheet.
#pragma once
#include "ui/lists/GenericListAdapter.h"
#include "ui/widgets/Collapsibles.h"

struct OtherSkills;

struct SkillDataBtnContainer : ui::Screen {
    SkillDataBtnContainer();

    CollapsibleSkillDataButton musicSkillDataBtn;
    GenericListAdapter techSkillsAdapter;
    // With sports: the sections of sports and of coach levels.
    SCREEN(SkillDataBtnContainer, musicSkillDataBtn, techSkillsAdapter)

    // Only the player's own can be trained from here.
    void UpdateObj(OtherSkills& skills, bool isPlayer);
    void ToggleMusicDataBtn(bool flag) { musicSkillDataBtn.toggle = flag; }
};
