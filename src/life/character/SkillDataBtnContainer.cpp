/*
 * Fills three folding sections with music skills, sports and coach levels, for the player or for
 * another person. A null person stands for the player and decides which skills are read, whether
 * music lessons can be picked, and whether the coach section appears.
 */
#include "life/character/SkillDataBtnContainer.h"

#include "careers/music/practice/Lessons.h"
#include "careers/music/skills/SkillCards.h"
#include "careers/sports/coach/CoachData.h"
#include "careers/sports/skills/SportDetailsModal.h"
#include "careers/sports/skills/SportProfListObj.h"
#include "careers/sports/tables/SportTables.h"
#include "core/GameData.h"
#include "life/character/OtherSkills.h"
#include "life/people/Person.h"
#include "ui/lists/GeneralRows.h"

SkillDataBtnContainer::SkillDataBtnContainer() {
    musicSkillDataBtn.title = "Music Skills";
    musicSkillDataBtn.desc = "Used for music-related activities";
    sportsDataBtn.title = "Sport Skills";
    sportsDataBtn.desc = "Leveled up using trait points. Used for sports";
    coachSkillsBtn.title = "Sport Coach Levels";
    coachSkillsBtn.desc = "Experience as a sports coach. Used for sports";
}

void SkillDataBtnContainer::UpdateObj(const std::shared_ptr<Person>& person) {
    const bool isPlayer = !person;
    // A reference to the stored skills and not a copy, so a music map that is still empty gets
    // filled in place by the getter below.
    OtherSkills& skills = person ? person->SafeGetOtherSkills() : Life().SafeGetOtherSkills();
    techSkillsAdapter.Configure(
        isPlayer ? SelectionMode::SINGLE_SELECT : SelectionMode::DISABLED,
        OnPick<MusicSkillListData>([](auto card) { MusicianUtils::AskMusicSkillLesson(card->skillType); }));
    techSkillsAdapter.SetItems(MusicianUtils::GetSkillsListData(skills.GetMusicSkillExpDict()));

    // Sports can be picked for anybody. The handler holds its own shared pointer, so the person
    // outlives the sheet's call, and a null one passes on the meaning of the player.
    sportsProfListAdapter.Configure(SelectionMode::SINGLE_SELECT, OnPick<SportStaticData>([person](auto sport) {
                                        SportsUtils::ShowSportDetailsModal({sport->sportType, person});
                                    }));
    sportsProfListAdapter.SetItems<SportProfListObj>(SportsUtils::GetSportsDataList());

    coachSkillsBtn.SetActive(isPlayer);
    // Stays empty for another person, which also clears coach rows left from an earlier showing of
    // the player.
    std::vector<LevelProgressListData> levels;
    if (isPlayer)
        for (const SportType sport : SportsUtils::GetCoachSportTypes())
            levels.push_back(SportsUtils::GenCoachExpListData(sport));
    coachSkillsListAdapter.SetItems<LevelProgressListObj>(levels);
}
