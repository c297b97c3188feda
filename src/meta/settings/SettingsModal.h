// Behind the top bar's cog. What can't be done on this device, or in this build, has no button.
#pragma once
#include "ui/modal/BaseModal.h"

// Opens one of the community's pages.
struct CommunityListObj : ui::Screen {
    ui::Button linkBtn;
    SCREEN(CommunityListObj, linkBtn)
};

struct SettingsModal : BaseModal {
    ui::Button gameOptionsBtn{"Game Options"}, switchLifeBtn{"Switch Life"}, helpBtn{"Help"};
    ui::Button whatsNewBtn{"What's New"}, feedbackBtn{"Feedback"}, rateUsBtn{"Rate Us"}, shareGameBtn{"Share"};
    ui::Button giftCodeBtn{"Gift Code"}, cheatsBtn{"Cheats"};
    ui::List socialMediaBtnsCont;
    ui::Text versionText;
    ui::Button closeBtn2{"Close"};
    SCREEN(SettingsModal, gameOptionsBtn, switchLifeBtn, helpBtn, whatsNewBtn, feedbackBtn, rateUsBtn, shareGameBtn,
           giftCodeBtn, cheatsBtn, socialMediaBtnsCont, versionText, closeBtn2)

    SettingsModal();
};
