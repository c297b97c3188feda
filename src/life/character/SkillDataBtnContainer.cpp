#include "life/character/SkillDataBtnContainer.h"

#include "careers/music/practice/Lessons.h"
#include "careers/music/skills/SkillCards.h"
#include "life/character/OtherSkills.h"

SkillDataBtnContainer::SkillDataBtnContainer() {
    musicSkillDataBtn.title = "Music Skills";
    musicSkillDataBtn.desc = "Used for music-related activities";
}

void SkillDataBtnContainer::UpdateObj(OtherSkills& skills, bool isPlayer) {
    techSkillsAdapter.Configure(
        isPlayer ? SelectionMode::SINGLE_SELECT : SelectionMode::DISABLED,
        OnPick<MusicSkillListData>([](auto card) { MusicianUtils::AskMusicSkillLesson(card->skillType); }));
    techSkillsAdapter.SetItems(MusicianUtils::GetSkillsListData(skills.GetMusicSkillExpDict()));
}
