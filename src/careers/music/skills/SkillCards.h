// The fifteen skills as cards in a grid, and the ways to them.
#pragma once
#include "careers/music/skills/MusicSkills.h"
#include "ui/lists/BaseListData.h"
#include "ui/lists/BaseListObj.h"

struct MusicSkillListData {
    MusicSkillType skillType;
    double currExp = 0;
};

struct MusicSkillListObj : SelectableListObj {
    ui::Picture icon;
    ui::Text skillNameText, levelText, progressText;
    ui::Slider progressSlider;
    SCREEN(MusicSkillListObj, icon, skillNameText, levelText, progressText, progressSlider)

    void UpdateObj(const MusicSkillListData& data);
};

namespace MusicianUtils {

// The most experience first.
ListItems GetSkillsListData(const MusicSkillExpMap& skills);
// A card that is picked starts a lesson.
void ShowSkillsGridModal(const MusicSkillExpMap& skills, bool isGroup);
// The player's, in the Skills tab.
void OpenMusicSkills();
// The Hobby tab's way there.
std::shared_ptr<ui::Screen> MakeMusicLessonBtn();

}  // namespace MusicianUtils
