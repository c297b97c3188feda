// The hospital: a part of the body, a doctor, and what that would cost. It stays open for one treatment after another.
#pragma once
#include "life/activities/hospital/HospitalRules.h"
#include "ui/modal/BaseModal.h"

// A part of the body, to pick.
struct HospitalPartObj : ui::Screen {
    ui::Button selectBtn;
    ui::Picture icon;
    ui::Text conditionText;
    ui::Toggle isPicked;
    SCREEN(HospitalPartObj, selectBtn, icon, conditionText, isPicked)

    void UpdateObj(BodyPartType type);
};

struct HospitalModal : BaseModal {
    using OnConfirm = std::function<void(const HospitalQuote&)>;

    HospitalModal();

    ui::List bodyParts;
    ui::Choice doctor;
    ui::Text currConditionText, yearlyVisitsText, totalCostText, succRateText, balanceText, statusText;
    ui::Slider conditionSlider;
    ui::Button buyLpItemBtn{"Get It"}, confirmBtn{"Treat"}, cancelBtn{"Leave"};
    SCREEN(HospitalModal, bodyParts, doctor, currConditionText, conditionSlider, yearlyVisitsText, totalCostText,
           succRateText, balanceText, statusText, buyLpItemBtn, confirmBtn, cancelBtn)

    // It begins with the part that needs it most, and the doctor of the last visit.
    void UpdateModal(OnConfirm onConfirm);
    // Draws the chance anew.
    void UpdateUI();

private:
    void UpdateCondition();
    void UpdateTotalCost(bool hasPlatCard);
    void UpdateSuccRate(bool hasPlatCard);

    BodyPartType bodyPartType = BodyPartType::HEAD;
    HospitalQuote quote;
};
