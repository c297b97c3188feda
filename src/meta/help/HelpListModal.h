// The help topics, and behind them the visual guides, which play a part of the tutorial again.
#pragma once
#include "meta/help/MenuModal.h"
#include "meta/tutorial/FTUEScreenType.h"

struct HelpTopicData {
    FTUEScreenType ftueScreenType;
    std::string btnPromptString, btnIcon, about;
};

struct HelpListModal : MenuModal {
    HelpListModal();

    // The basics, and those that the tutorial has shown.
    static std::vector<HelpTopicData> GenHelpTopicBtnDataList(bool withUnseen);
    static void ShowUIGuidesListModal();
};
