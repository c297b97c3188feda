// What somebody has learned, in sections that fold open: in the player's Skills tab, and on a person's sheet.
#pragma once
#include "ui/lists/GenericListAdapter.h"
#include "ui/widgets/Collapsibles.h"

struct Person;

struct SkillDataBtnContainer : ui::Screen {
    SkillDataBtnContainer();

    CollapsibleSkillDataButton musicSkillDataBtn, sportsDataBtn, coachSkillsBtn;
    GenericListAdapter techSkillsAdapter, sportsProfListAdapter, coachSkillsListAdapter;
    SCREEN(SkillDataBtnContainer, musicSkillDataBtn, sportsDataBtn, coachSkillsBtn, techSkillsAdapter,
           sportsProfListAdapter, coachSkillsListAdapter)

    // Null is the player, whose own can be trained from here.
    void UpdateObj(const std::shared_ptr<Person>& person);
    void ToggleMusicDataBtn(bool flag) { musicSkillDataBtn.toggle = flag; }
    void ToggleCoachSkillsDataBtn(bool flag) { coachSkillsBtn.toggle = flag; }
};
