// How good somebody is at each genre, as the rows of a list.
#pragma once
#include "careers/music/skills/SkillSlidersContainer.h"
#include "ui/lists/BaseListData.h"
#include "ui/lists/BaseListObj.h"

struct MusicGenreListData {
    MusicGenre genre;
    MusicSkillExpMap skillExpMap;
};

// One that is still to be bought can't be picked, and offers the purchase.
struct MusicGenreListObj : SelectableListObj {
    ui::Picture icon;
    ui::Text nameText, descText;
    ui::Slider avgSkillSlider;
    SkillSlidersContainer skillSlidersContainer;
    ui::Button unlockMoreGenresBtn{"Unlock"};
    SCREEN(MusicGenreListObj, icon, nameText, descText, avgSkillSlider, skillSlidersContainer, unlockMoreGenresBtn)

    void UpdateObj(const MusicGenreListData& data);
};

namespace MusicianUtils {

// The best first, and the expansion genres last. Pick from them with OnPick<MusicGenreListData>.
ListItems GetGenreRows(const MusicSkillExpMap& skills);
void ViewAllGenres(bool isGroup);

}  // namespace MusicianUtils
