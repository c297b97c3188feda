// A star to invite, onto a song or a stage.
#pragma once
#include "careers/music/skills/SkillSlidersContainer.h"
#include "life/character/avatar/AvatarObject.h"
#include "ui/lists/BaseListObj.h"

struct FamousPerson;

// One call of UpdateObj fills all the parts, but leaves them as they were for a person without
// musician data. The sliders cover the star's main genre, not that of the song being written.
struct FeaturedArtistListObj : SelectableListObj {
    AvatarObject avatarObj;
    ui::Picture genreIcon;
    ui::Text nameText, groupText, musicianTypeText, genreText, fameText, costText, successRateText;
    SkillSlidersContainer skillSlidersContainer;
    SCREEN(FeaturedArtistListObj, avatarObj, genreIcon, nameText, groupText, musicianTypeText, genreText, fameText,
           costText, successRateText, skillSlidersContainer)

    void UpdateObj(const FamousPerson& artist);
};
