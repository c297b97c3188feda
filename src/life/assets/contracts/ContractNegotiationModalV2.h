// One slider on a contract's amount. Left where it is, the button signs; moved, it spends a counter-offer.
// CreateContractNegotiateModal opens it. It answers with a Deal.
#pragma once
#include "life/assets/contracts/ContractDetailsComponent.h"
#include "life/assets/contracts/Negotiation.h"
#include "ui/widgets/Sliders.h"

struct ContractNegotiationModalV2 : BaseModal {
    ContractNegotiationModalV2();
    explicit ContractNegotiationModalV2(NegotiationData data);

    ContractDetailsComponent contractDetailsComponent;
    SliderContainer negotiatedValueSlider;
    ui::Text negotiationSuccChanceText, negotiationsLeftText;
    ui::Slider chanceMeter, negotiationsLeftTally;
    ui::Button resetSliderBtn{"Back to their offer"}, cancelBtn, confirmBtn;
    SCREEN(ContractNegotiationModalV2, contractDetailsComponent, negotiatedValueSlider, negotiationSuccChanceText,
           negotiationsLeftText, chanceMeter, negotiationsLeftTally, resetSliderBtn, cancelBtn, confirmBtn)

private:
    void ShowContract();
    void HandleResetSlider();
    void HandleNegotiatedValueSliderChange();
    bool IsOnCurrentAmount() const;
    int GetChance() const;
    void Sign();
    Task<> MakeCounterOffer();
    Task<> HandleCancelBtnPressed();

    NegotiationData data;
    double homePosition = 0;  // Of the slider, on the current amount.
};
