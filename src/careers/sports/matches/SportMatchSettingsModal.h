// The strategy by which the player, or a coach's whole team, plays when nobody asks.
#pragma once
#include "careers/sports/SportTypes.h"
#include "careers/sports/matches/SportMatchSettings.h"
#include "ui/modal/BaseModal.h"
#include "ui/widgets/Sliders.h"

struct SportMatchSettingsModal : BaseModal {
    SportMatchSettingsModal();
    void Show(const SportMatchSettings& settings);
    // Whoever has chosen a strategy is asked at any distance.
    SportMatchSettings Read() const;

    SliderContainer offenseSlider, defenseSlider, shootDistanceSlider, effortSlider, aggressionSlider;
    ui::Text hintText;
    ui::Button recommendBtn{"Recommended"}, confirmBtn{"Save"}, cancelBtn{"Cancel"};
    SCREEN(SportMatchSettingsModal, offenseSlider, defenseSlider, shootDistanceSlider, effortSlider, aggressionSlider,
           hintText, recommendBtn, confirmBtn, cancelBtn)
};

namespace SportsUtils {

// True when new settings were saved.
Task<bool> ShowMatchSettingsModal(SportType sport, std::string desc, bool isCoach);

}  // namespace SportsUtils
