// The Misc tab: a tile for each action, which says what it costs or from which age it is open.
#pragma once
#include "life/people/together/SocialActionButton.h"

struct MiscPanel : ui::Screen {
    ActionButton moviesBtn, travelBtn;
    SocialActionButton clubbingBtn;
    ActionButton hospitalBtn, plasticSurgeryBtn, customizeAvatarBtn;
    ActionButton drivingTestBtn, nameChangeBtn, genderSwapBtn;
    ActionButton emigrateBtn, heirloomsBtn, socialMediaBtn;
    ui::Button endLifeBtn{"End Life"};
    SCREEN(MiscPanel, moviesBtn, clubbingBtn, travelBtn, hospitalBtn, plasticSurgeryBtn, customizeAvatarBtn,
           drivingTestBtn, nameChangeBtn, genderSwapBtn, emigrateBtn, heirloomsBtn, socialMediaBtn, endLifeBtn)

    void UpdateTab();
};
