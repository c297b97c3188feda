/*
 * Fills the rows for one skill and for one position from plain data structs. A position row builds
 * skill rows of its own for the skills that count there, so both kinds share
 * SportSkillStatListObj. The rows hold no rules about spending: they show the numbers they are
 * given, and whoever owns them wires up the buttons.
 */
#include "careers/sports/skills/SkillRows.h"

#include "careers/sports/SportConstants.h"
#include "careers/sports/tables/SportTables.h"
#include "life/character/body/BodyDataUtils.h"
#include "life/character/traits/TraitUtils.h"
#include "util/ZtUtils.h"

using namespace SportsUtils;
using namespace ZtUtils;

SportSkillStatListObj::SportSkillStatListObj() {
    slider.Offer({0, MAX_SPORT_SKILL_LEVEL});
    // UpdateObj doesn't touch the visibility of these three, so a row stays read-only until its
    // owner turns them on.
    countBadge.SetActive(false);
    plusBtn.SetActive(false);
    minusBtn.SetActive(false);
}

void SportSkillStatListObj::UpdateObj(const SportSkillStatListData& data) {
    const SportSkillStaticData& skill = GetStaticData(data.skillType);
    // Capped so that the text and the slider stay in range: with a cap of 99, level 95 and 10
    // pending show 99.
    const int total = std::min(data.level + data.pending, MAX_SPORT_SKILL_LEVEL);
    std::vector<std::string> traits, parts;
    for (const Trait trait : skill.traitList) traits.push_back(TraitUtils::StaticData(trait).name);
    for (const BodyPartType part : skill.affectedBodyPartTypes)
        parts.push_back(ToLower(BodyDataUtils::bodyPartStaticDataDict.at(part).name));

    titleText = skill.name;
    traitsText = data.isAllocating ? CombineStringListToString(traits, " · ")
                                   : "Uses the " + StringListToStringWithCommas(parts, true);
    const bool isGood = data.pending > 0 || total == MAX_SPORT_SKILL_LEVEL;
    levelText = isGood ? StringGreen(std::to_string(total)) : std::to_string(total);
    slider = total;
    pendingSlider = data.pending;
    isHighlighted = data.isHighlighted;
    plusBtn = "More " + skill.name;
    minusBtn = "Less " + skill.name;
}

void SportPositionSkillListObj::UpdateObj(const SportPositionSkillListData& data) {
    ID = data.positionName;
    icon = data.positionIcon;
    positionName = data.positionName;
    positionTypeText = GetStaticData(GetStaticData(data.position).positionType).name +
                       (data.isCurrentPos ? " · <b>Current position</b>" : "");
    strengthText = NumbersWithCommas(data.strength);
    // A percentage: strength 45 of at most 60 gives 75. The divisor is at least 1, so a maximum of
    // 0 doesn't divide by zero.
    slider = 100 * data.strength / std::max(1.0, data.maxStrength);
    slider.SetColor(data.positionColor);

    std::vector<SportSkillStatListData> skills;
    // Pending and the flags keep their defaults, so these rows name body parts.
    for (const auto& [skill, level] : data.sportSkillMap) skills.push_back({skill, level});
    skillSlidersContainer.Show<SportSkillStatListObj>(skills);
}
