/*
 * Turns groups and people into the texts, icons and sliders of list rows. CareerOf tells musicians
 * from friends and relatives, and the two rows for people choose what to show by its answer. The
 * chances of joining and inviting are worked out while a row is filled, so filling it again may
 * show another number.
 */
#include "careers/music/groups/GroupRows.h"

#include "careers/music/concerts/StageTelling.h"
#include "careers/music/genres/Genres.h"
#include "careers/music/groups/Groups.h"
#include "careers/music/groups/MusicGroup.h"
#include "careers/music/labels/Labels.h"
#include "careers/music/labels/RecordLabel.h"
#include "careers/music/skills/SkillLevels.h"
#include "careers/music/songs/Features.h"
#include "life/fame/FamousPerson.h"

using namespace StageTelling;

namespace {

// A star is made with a fame of 14 to 20, so one at 14 doesn't shine yet. Groups go by isFamous
// instead.
constexpr double FAME_THAT_SHINES = 15;

const MusicianData* CareerOf(const Person& person) {
    // A person of another type gives null here, which the rows read as a friend or relative.
    const auto* musician = dynamic_cast<const FamousPerson*>(&person);
    return musician ? musician->GetMusicianData() : nullptr;
}

void ShowFame(ui::Text& field, double fame, bool shines) {
    field = "Fame " + NumbersWithCommas(std::max(0.0, fame));
    // Sets the colour in both cases, so that a row filled again doesn't keep the earlier one.
    field.SetColor(shines ? std::optional(Colors().fameColor) : std::nullopt);
}

std::string GroupNameOf(const MusicianData& career) {
    const auto group = GetValue(SafeGetMusicianData().generatedGroups, career.existingNpcGroupId);
    return group ? group->name : "Solo Artist";
}

}  // namespace

void JoinGroupListObj::UpdateObj(const MusicGroup& group) {
    genreIcon = group.GetGroupIconName();
    groupNameText = group.name;
    genreText = GetGenreData(group.genre).displayName;
    numMembersText = StringWithCount(group.GetMemberCount(), "member");
    recordIcon = GetRecordLabelTierImage(group.recordLabel ? group.recordLabel->tier : -1);
    recordText = group.recordLabel ? group.recordLabel->name : "No Record Label";
    succRateText = ChanceText(CalcPlayerGroupJoinSuccessRate(group));
    ShowFame(fameText, group.GetGroupFameLevel(), group.isFamous);
    // A percentage: half of MAX_SKILL_LEVEL gives 50. Multiplying first keeps whole numbers from
    // being cut to 0.
    avgSkillSlider = 100 * GetSkillLevelFromGenre(group.genre, group.combinedSkillExpMap) / MAX_SKILL_LEVEL;
    memberListTextAreaWithBanner.Init("Members", group.GenGroupMembersDisplay(), "No Members");
}

void GroupRecruitListObj::UpdateObj(const Person& person) {
    const MusicianData* career = CareerOf(person);
    const MusicSkillExpMap& skills = GetPersonMusicSkillMap(person);
    avatarObj.UpdateObj(person, false);
    nameText = person.GetFullName();
    avgSkillSlider = GetAvgSkillPctFromMap(skills);
    heartMeter.SetActive(!career);
    // The list needs its type spelled out, as the three addresses share only a base type.
    for (ui::Field* field : std::initializer_list<ui::Field*>{&groupText, &fameText, &skillSlidersContainer})
        field->SetActive(career);
    if (!career) {
        titleText = person.GetRelationToPlayer(true);
        heartMeter = person.GetCloseness();
        successRateText = ChanceText(CalcPersonRecruitSuccessRate(person));
        return;
    }
    titleText = career->musicianTitle;
    groupText = GetGenreData(career->mainGenre).displayName + " · " + GroupNameOf(*career);
    ShowFame(fameText, person.fame, person.fame >= FAME_THAT_SHINES);
    // The cast can't fail: CareerOf found a career, so this is a FamousPerson.
    successRateText = ChanceText(GetArtistInviteSuccessRate(dynamic_cast<const FamousPerson&>(person)));
    skillSlidersContainer.UpdateSliders(career->mainGenre, skills);
}

void GroupMemberListObj::UpdateObj(const Person& person) {
    const MusicianData* career = CareerOf(person);
    avatarObject.UpdateObj(person, false);
    nameText = person.GetFullName();
    titleText = career ? career->musicianTitle : person.GetRelationToPlayer(true);
    ShowFame(fameLevelText, person.fame, person.fame >= FAME_THAT_SHINES);
    // Without fame the text is hidden, though ShowFame has just filled it.
    fameLevelText.SetActive(person.fame > 0);
    heartMeter = person.GetCloseness();
    avgSkillSlider = GetAvgSkillPctFromMap(GetPersonMusicSkillMap(person));
}
