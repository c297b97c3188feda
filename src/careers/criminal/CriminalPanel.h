// The Career tab of a crime boss: the organization on one page, and the missions on offer on the other.
#pragma once
#include "ui/tabs/GenericTabPanel.h"

struct CriminalEmpire;
struct CriminalMission;
// A scoped enum declared like this has int beneath it and is complete, so Data can hold one by
// value without the full list of trades.
enum class CrimIncomeType;

struct CrimTradeListObj : ui::Screen {
    // The caller looks up the proficiency and the rank, and UpdateObj finds the icon and the name
    // from the type, so a row needs no access to the organization.
    struct Data {
        CrimIncomeType type;
        int proficiency;
        std::string rankTitle;
    };

    ui::Picture icon;
    ui::Text nameText, rankText;
    ui::Slider slider;
    SCREEN(CrimTradeListObj, icon, nameText, rankText, slider)

    void UpdateObj(const Data& data);
};

struct CriminalPanel : GenericTabPanel {
    ui::Text gangNameText, gangSizeText, numGoonsText, gangStrengthText, profitsText;
    ui::Slider notorietyContainer;
    ui::Text notorietyHintText;
    ui::List trades;
    ui::Button recruitBtn{"Recruit"}, trainBtn{"Upgrade"}, actionBtn{"Actions"}, helpButton{"Help"};
    ui::Text missionOrgArmsObj, missionOrgDrugsObj, missionOrgExtortObj;
    ui::List missionListContainer;
    ui::Button refreshButton{"New Leads"};
    SCREEN(CriminalPanel, gangNameText, gangSizeText, numGoonsText, gangStrengthText, profitsText, notorietyContainer,
           notorietyHintText, trades, recruitBtn, trainBtn, actionBtn, helpButton, missionOrgArmsObj,
           missionOrgDrugsObj, missionOrgExtortObj, missionListContainer, refreshButton)

    CriminalPanel();
    // The missions come as shared pointers because each row's button keeps hold of its own mission
    // after this call has returned.
    void Update(const CriminalEmpire& empire, const std::vector<std::shared_ptr<CriminalMission>>& missions);
};
