// A column of skills, each with its level and a bar.
#pragma once
#include "careers/music/MusicGenre.h"
#include "careers/music/skills/MusicSkills.h"
#include "engine/Screen.h"

struct GenreSkillData {
    std::string iconName, skillName;
    int level = 0, maxLevel = 0;
    double progress = 0;  // In percent.
    std::optional<Color> fillColor;
};

struct GenreSkillObj : ui::Screen {
    ui::Picture icon;
    ui::Text nameText, levelText;
    ui::Slider slider;
    SCREEN(GenreSkillObj, icon, nameText, levelText, slider)

    void UpdateObj(const GenreSkillData& data);
};

struct SkillSlidersContainer : ui::Screen {
    ui::List skillObjList;
    SCREEN(SkillSlidersContainer, skillObjList)

    // Skills of any kind.
    void UpdateContainer(const std::vector<GenreSkillData>& skills) { skillObjList.Show<GenreSkillObj>(skills); }
    // The four of a genre.
    void UpdateSliders(MusicGenre genre, const MusicSkillExpMap& skills);
};
