#include "careers/music/groups/GroupRows.h"

#include "careers/music/concerts/StageTelling.h"
#include "careers/music/skills/SkillLevels.h"
#include "life/fame/FamousPerson.h"

using namespace StageTelling;

namespace {

constexpr double FAME_THAT_SHINES = 15;

const MusicianData* CareerOf(const Person& person) {
    const auto* musician = dynamic_cast<const FamousPerson*>(&person);
    return musician ? musician->GetMusicianData() : nullptr;
}

}  // namespace

void GroupMemberListObj::UpdateObj(const Person& person) {
    const MusicianData* career = CareerOf(person);
    avatarObject.UpdateObj(person, false);
    nameText = person.GetFullName();
    titleText = career ? career->musicianTitle : person.GetRelationToPlayer(true);
    fameLevelText = NumbersWithCommas(std::max(0.0, person.fame));
    heartMeter = person.GetCloseness();
    avgSkillSlider = GetAvgSkillPctFromMap(GetPersonMusicSkillMap(person));
    isFamous = person.fame >= FAME_THAT_SHINES;
    isFamous.SetInteractable(false);
}
