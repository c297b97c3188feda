// A life event: what happens, and three things to do about it. There is no way around choosing.
#pragma once
#include "ui/modal/ModalData.h"

// One change in the preview of a choice.
struct StatGainV2Template : ui::Screen {
    ui::Picture icon;
    ui::Text statChangeText;
    SCREEN(StatGainV2Template, icon, statChangeText)
};

struct EventModalButton : ui::Screen {
    ui::Button button;
    ui::List allSeeingEyeContainer;
    SCREEN(EventModalButton, button, allSeeingEyeContainer)

    // Shows what the choice would change.
    void UpdateAllSeeing(const EventAction& action);
    void UpdateAllSeeing(const SportEventAction& action);
    // One more change. For choices that bring their own.
    void AddPreview(std::string iconKey, std::string text);

private:
    // None for a change of 0.
    void AddChange(std::string iconKey, int change, const std::string& chance = {});
};

struct EventModal : BaseModal {
    ui::Picture iconBkg;
    ui::Text allSeeingEyeIcon{"All-Seeing Eye"};
    ui::List modalBtns;
    SCREEN(EventModal, iconBkg, allSeeingEyeIcon, modalBtns)

    // The shop answers this.
    static bool HasAllSeeingEye();
    void SetChoices(const std::vector<EventChoice>& choices, bool showsPreviews);
    // Or the only one.
    void PressSecondChoice();
};
