// A mission as a row of the offers, as a briefing, and as it turned out.
#pragma once
#include "ui/modal/BaseModal.h"

struct CriminalMission;

// What it asks for, each green where the organization has it, and what it pays.
struct MissionTerms : ui::Screen {
    ui::Text goonsReq, armsReq, drugsReq, extortionReq, rewardMoney;
    ui::Slider difficulty;
    SCREEN(MissionTerms, goonsReq, armsReq, drugsReq, extortionReq, rewardMoney, difficulty)

    void Update(const CriminalMission& mission);
};

struct MissionListObj : ui::Screen {
    ui::Picture icon;
    ui::Text descText;
    MissionTerms terms;
    ui::Button selectBtn;
    SCREEN(MissionListObj, icon, descText, terms, selectBtn)

    void UpdateObj(const CriminalMission& mission);
};

struct CriminalMissionModal : BaseModal {
    MissionTerms terms;
    ui::Text successRateText, notorietyGain, failureText, rewardsText;
    ui::Button confirmBtn{"Start Mission"}, cancelBtn{"Abort"};
    SCREEN(CriminalMissionModal, terms, successRateText, notorietyGain, failureText, rewardsText, confirmBtn, cancelBtn)
};

// A figure that didn't change is empty.
struct CriminalMissionResultModal : BaseModal {
    ui::Text rewardMoney, goonsReward, armsReward, drugsReward, extortionReward, notorietyGain;
    ui::Button confirmBtn{"Okay"};
    SCREEN(CriminalMissionResultModal, rewardMoney, goonsReward, armsReward, drugsReward, extortionReward,
           notorietyGain, confirmBtn)
};

ModalPtr CreateCriminalMissionModal(const CriminalMission& mission, int successRate);
// Of a failed mission only `reward_goons` is shown, which is then the loss.
ModalPtr CreateCriminalMissionResultModal(std::string title, std::string description, std::string iconPath, bool isSucc,
                                          const CriminalMission& mission);
