/*
 * Offers a lesson in one skill, either given by the caller or chosen from a dropdown. UpdateModal
 * serves musicians with a choice of studios, and DisplayBasicLessonModal serves others with one
 * fixed studio and price. Both go through OfferSkills, which fills the skills that GetSkill reads,
 * so one of them must run before GetSkill is called.
 */
#include "careers/music/practice/TakeLessonsModal.h"

#include "careers/music/MusicianData.h"
#include "careers/music/skills/SkillLevels.h"
#include "core/GameData.h"
#include "ui/Theme.h"
#include "util/ZtUtils.h"

#include <fmt/format.h>

using namespace MusicianUtils;
using namespace ZtUtils;

TakeLessonsModal::TakeLessonsModal() {
    titleText = "Music Lesson";
    SetBkgColor(Colors().musicianColor);
    skillDropdown.onEnter = [this] { icon = GetSkillData(GetSkill()).iconName; };
    AnswerWith(confirmBtn, 0);
    AnswerWith(cancelBtn, ModalAnswer::CLOSED);
}

void TakeLessonsModal::UpdateModal(std::string desc, std::optional<MusicSkillType> chosenSkillType, int focusCost,
                                   int people) {
    descText = std::move(desc);
    OfferSkills(chosenSkillType);
    focusCostText = fmt::format("{} of {}", focusCost, SafeGetMusicianData().focus);
    studioListObj.OfferChoice(weak_from_this(), people,
                              people > 1 ? "Cost is <b>increased</b> for groups\n"
                                           "Effectiveness is determined by <b>closeness</b> to invited members"
                                         : "");
}

void TakeLessonsModal::DisplayBasicLessonModal(MusicSkillType chosenSkillType, int generatedCost) {
    descText = "Take a lesson to improve your <b>" + GetSkillData(chosenSkillType).displayName +
               "</b> skills?\n\n<i>Becoming a musician will give you access to more studio options</i>";
    OfferSkills(chosenSkillType);
    focusCostText.SetActive(false);
    studioListObj.UpdateObj({MusicStudioType::TINY});
    studioListObj.nameText = "Local Studio";
    // Written after UpdateObj, so that the name and the price given here replace the studio's own.
    studioListObj.costText = MoneyDisplayFormatWithCheck(Life().money, generatedCost);
    studioListObj.selectBtn.SetActive(false);
}

void TakeLessonsModal::OfferSkills(std::optional<MusicSkillType> only) {
    const MusicSkillExpMap& experience = GetPlayerMusicSkillMap();
    // The options below are built in the order of this list, because GetSkill uses the dropdown's
    // index to look up the skill here.
    skills = only ? std::vector{*only} : GetKeys(experience);
    std::ranges::stable_sort(skills, std::greater(), [&](MusicSkillType skill) { return experience.at(skill); });

    std::vector<ui::Option> options;
    for (const MusicSkillType skill : skills)
        options.push_back({fmt::format("{} - Level {}", GetSkillData(skill).displayName, GetCurrSkillLevel(skill)),
                           GetSkillData(skill).iconName});
    // Read before the options are moved away. There must be at least one.
    icon = options.front().picture;
    skillDropdown.Offer(std::move(options));
    skillDropdown = 0;
    // A single skill hides the dropdown, but GetSkill still reads index 0 from it.
    skillDropdown.SetActive(!only);
    moneyText = MoneyBalanceFormat(Life().money);
}
