// Sliders that are more than a ui::Slider. A bar that only shows is a ui::Slider drawn as Meter or StatMeter.
#pragma once
#include "engine/Screen.h"
#include "util/Ranges.h"

// An amount to choose, with its name and its value in words.
struct SliderContainer : ui::Screen {
    using OnChanged = std::function<void(double)>;
    using Format = std::function<std::string(double)>;

    SliderContainer();

    ui::Text sliderLabel, sliderValue;
    ui::Slider slider;
    ui::Text sideLabel1, sideLabel2;  // Under its two ends, if they have a text.
    SCREEN(SliderContainer, sliderLabel, sliderValue, slider, sideLabel1, sideLabel2)

    // Starts at `from`. A scaled (logarithmic) or adjusted (even) slider has the positions 0 to 100 between its ends.
    void Configure(std::string label, double from, double to, bool isMoney = false, OnChanged onSliderChanged = {},
                   bool isScaled = false, bool isAdjusted = false, Format formatFunction = {});
    template <class Number> void Configure(std::string label, ClosedRange<Number> range, bool isMoney = false,
                                           OnChanged onSliderChanged = {}, bool isScaled = false,
                                           bool isAdjusted = false, Format formatFunction = {}) {
        Configure(std::move(label), range.min, range.max, isMoney, std::move(onSliderChanged), isScaled, isAdjusted,
                  std::move(formatFunction));
    }
    // As if the player had moved it there.
    void SetSliderValue(double valueToSet);
    double GetAdjustedValue() const { return adjustedValue; }
    static std::string GetFormattedText(double value, bool isMoney);

    void SetSliderFillColor(Color color);
    // Locks only the slider in it: nothing in a locked screen can be reached by keyboard, or heard.
    void SetInteractable(bool on, std::string need = {}) { slider.SetInteractable(on, std::move(need)); }

private:
    double ValueAt(double position) const;
    void TakeValue(double value);

    struct Settings {
        double min = 0, max = 100;
        bool isMoney = false, isScaled = false, isAdjusted = false;
        OnChanged onChanged = {};
        Format format = {};
    } settings;
    double adjustedValue = 0;
};

// An amount of energy, which can be filled up on the spot.
struct EnergySliderContainer : SliderContainer {
    ui::Button refillBtn{"Refill"};
    SCREEN(EnergySliderContainer, refillBtn)
};

// Somebody's stat, which stays a secret until there are enough hearts.
struct SliderUnLocker : ui::Screen {
    SliderUnLocker();

    ui::Picture sliderIcon;
    ui::Text sliderLabel, sliderValue;
    ui::Slider slider;
    ui::Text lockReq;  // Seen only while it is locked.
    SCREEN(SliderUnLocker, sliderIcon, sliderLabel, sliderValue, slider, lockReq)

    void SetLockReq(int hearts);
    void Lock();
    // The caller gives it its value again.
    void Unlock() { lockReq.SetActive(false); }
    bool IsLocked() const { return lockReq.IsActive(); }
    // Moves the bar, and writes the value as a whole number.
    void UpdateSliderValue(double value);
    void SetIcon(std::string key) { sliderIcon = std::move(key); }
};

// A rating, drawn as `Stars`.
struct StarContainer : ui::Slider {
    explicit StarContainer(int stars = 5) { Offer({0, double(stars), 0}); }
    // 3.5 fills three stars and half of the fourth.
    void SetStars(double num) { Slider::operator=(num); }
    void ResetStars() { SetStars(0); }
};
