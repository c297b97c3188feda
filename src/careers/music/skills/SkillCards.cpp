/*
 * Shows music skills as cards and leads the player to them. GetSkillsListData turns a map of
 * experience into sorted cards, each filled by MusicSkillListObj::UpdateObj, and
 * ShowSkillsGridModal puts them in a grid where a pick asks for a lesson. MakeMusicLessonBtn
 * builds a row that opens the Skills tab through OpenMusicSkills.
 */
#include "careers/music/skills/SkillCards.h"

#include "careers/music/practice/Lessons.h"
#include "careers/music/skills/SkillLevels.h"
#include "core/actions/Telling.h"
#include "life/character/SkillsPanel.h"
#include "ui/Theme.h"
#include "ui/images/MusicianImgHelper.h"
#include "ui/modal/ListModalData.h"
#include "ui/tabs/TabManager.h"
#include "ui/widgets/ActionButtons.h"

using namespace MusicianUtils;

void MusicSkillListObj::UpdateObj(const MusicSkillListData& data) {
    const ThemeDataClass& theme = Colors();
    const int level = GetSkillLevel(data.currExp);
    icon = GetSkillData(data.skillType).iconName;
    skillNameText = GetSkillData(data.skillType).displayName;
    selectBtn = skillNameText.Get();
    levelText = fmt::format("Level {}", level);
    // The text and the bar take the raw experience, not the level, so they show the progress
    // within a level.
    progressText = GetSkillProgressText(data.currExp);
    progressSlider = GetSkillProgress(data.currExp);
    progressSlider.SetColor(level == MAX_SKILL_LEVEL ? theme.sliderGreen : theme.musicSkillColor);
}

namespace MusicianUtils {

ListItems GetSkillsListData(const MusicSkillExpMap& skills) {
    std::vector<MusicSkillListData> cards;
    // The pairs are copied into cards, so sorting leaves the caller's map as it is. Skills with
    // equal experience keep the map's order.
    for (const auto& [skill, exp] : skills) cards.push_back({skill, exp});
    std::ranges::stable_sort(cards, std::greater(), &MusicSkillListData::currExp);
    return ListOf<MusicSkillListObj>(cards);
}

void ShowSkillsGridModal(const MusicSkillExpMap& skills, bool isGroup) {
    const ThemeDataClass& theme = Colors();
    // Only the type of skill goes on to the lesson, whoever's experience the card shows.
    Telling::Modals().CreateGridListModal(
        {.titleText = "Skills",
         .gridDataList = GetSkillsListData(skills),
         .OnItemSelected = OnPick<MusicSkillListData>([](auto card) { AskMusicSkillLesson(card->skillType); }),
         .bkgColor = isGroup ? theme.groupColor : theme.primaryColor});
}

void OpenMusicSkills() {
    // The panel is switched to music before its tab is brought up.
    TabManager::instance->GetPanel<SkillsPanel>(PanelType::SKILLS)->skillDataBtnContainer.ToggleMusicDataBtn(true);
    TabManager::instance->ToggleTab(PanelType::SKILLS, SkillsPanel::SKILLS);
}

std::shared_ptr<ui::Screen> MakeMusicLessonBtn() {
    const auto row = std::make_shared<ActionButtonWithDesc>();
    row->UpdateObj({.btnText = "Music Lessons",
                    .desc = "Learn to sing, write or play an instrument",
                    .icon = MusicianImgHelper::GetPath(MusicianIcon::MUSIC_LESSON),
                    .btnAction = OpenMusicSkills});
    return row;
}

}  // namespace MusicianUtils
