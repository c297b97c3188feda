// What is still missing for a special career. Each line leads to where that can be had.
#pragma once
#include "progression/T2PrereqCheckData.h"
#include "ui/modal/BaseModal.h"

struct PrereqListObj : ui::Screen {
    ui::Picture icon;
    ui::Button selectBtn;
    SCREEN(PrereqListObj, icon, selectBtn)

    void UpdateObj(const CustomPrereq& prereq);
};

struct PrereqModal : BaseModal {
    ui::List detailsContainer;
    ui::Button cancelBtn{"Close"};
    SCREEN(PrereqModal, detailsContainer, cancelBtn)

    void Init(const std::vector<CustomPrereq>& lines, std::function<void(T2PrereqType)> onSelected);
};
