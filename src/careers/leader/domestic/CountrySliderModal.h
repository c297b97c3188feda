// How much of what the nation has: for a stimulus, a gift, a bribe or reinforcements.
#pragma once
#include "ui/modal/BaseModal.h"

struct CountrySliderData {
    std::string title, description, icon, sliderLabel;
    std::function<double()> ownValue;  // The most there is to give.
    bool isMoney = true;
    std::string targetCountryName;                    // Whom it is for. Without one, the row of the two is hidden.
    std::function<std::string(double)> describeGain;  // What an amount would bring, where that can be known.
    Turn turn = Turn::NORMAL;
    double mostUseful = std::numeric_limits<double>::infinity();  // The slider ends here: more would gain nothing.
    std::string targetHas;                                        // By which a gift is measured: "They have 200".
};

struct CountrySliderModal : BaseModal {
    // In tenths of a percent, since a small neighbour is impressed by a sliver of a great treasury.
    static constexpr ui::Slider::Ends SHARES = {.step = 0.1};

    // In whole dollars or whole things, so that what is shown is what is given.
    static double ShareOf(double stock, double percent);

    void Init(const CountrySliderData& data);

    ui::Text ownCountryText, targetCountryText, sliderLabel, sliderValue, ownValueText, gainText, targetHasText;
    ui::Slider slider;
    ui::Button confirmBtn{"Confirm"}, cancelBtn{"Cancel"};
    SCREEN(CountrySliderModal, ownCountryText, targetCountryText, sliderLabel, sliderValue, ownValueText, gainText,
           targetHasText, slider, confirmBtn, cancelBtn)

    double amount = 0;
};

// The amount, which the nation still has by then. 0 when the player thought better of it.
Task<double> CreateCountrySliderModal(CountrySliderData data);
