/*
 * Turns the experience a musician has in a genre's skills into rows of icon, name, level and bar.
 * UpdateSliders builds one record per skill, and UpdateContainer hands them to the list, whose row
 * objects take them in through UpdateObj.
 */
#include "careers/music/skills/SkillSlidersContainer.h"

#include "careers/music/genres/Genres.h"
#include "careers/music/skills/SkillLevels.h"
#include "ui/Theme.h"
#include "util/ZtUtils.h"

using namespace MusicianUtils;

void GenreSkillObj::UpdateObj(const GenreSkillData& data) {
    const ThemeDataClass& theme = Colors();
    const bool isMastered = data.level >= data.maxLevel;
    icon = data.iconName;
    icon.SetActive(!data.iconName.empty());
    nameText = data.skillName;
    levelText = isMastered ? "Max Level" : "Level " + std::to_string(data.level);
    slider = data.progress;
    // Green for a mastered skill wins over the row's own fillColor.
    slider.SetColor(isMastered ? theme.sliderGreen : data.fillColor.value_or(theme.musicSkillColor));
}

void SkillSlidersContainer::UpdateSliders(MusicGenre genre, const MusicSkillExpMap& skills) {
    std::vector<GenreSkillData> rows;
    for (const MusicSkillType skill : GetGenreData(genre).skills) {
        const double exp = ZtUtils::GetValue(skills, skill);
        // fillColor is left out and stays empty, so UpdateObj falls back to the theme's skill
        // color.
        rows.push_back({GetSkillData(skill).iconName, GetSkillData(skill).displayName, GetSkillLevel(exp),
                        MAX_SKILL_LEVEL, GetSkillProgress(exp)});
    }
    UpdateContainer(rows);
}
