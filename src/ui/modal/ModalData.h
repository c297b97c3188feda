// What the areas hand to the factories of ModalManager. The records of list dialogs are in ListModalData.h.
#pragma once
#include "ui/ButtonThemeType.h"
#include "ui/modal/BaseModal.h"

#include <variant>

struct EventAction;
struct SportEventAction;

// The one answer to news.
inline constexpr char OKAY[] = "Okay";

// One answer under a story: {"Adopt", [] { ... }}. Without a text there is no button.
struct BasicModalButtonData {
    std::string text;
    ui::Action action;
    // RED_BUTTON on the first answer warns of what can't be undone.
    ButtonThemeType buttonThemeType = ButtonThemeType::NONE;
    bool closeAfterPress = true;
    std::string extraText;  // A second line: a price, a chance.
};
using ModalButtonList = std::vector<BasicModalButtonData>;

struct ModalOptions {
    bool showClose = false;
    std::optional<Color> bkgColor;
    Turn turn = Turn::NORMAL;
};

struct BasicModalData {
    std::string title, description, imagePath;
    ModalButtonList buttonDataList;
    ModalOptions options;
    std::string overlayImgPath;  // A small second picture at the corner of the first.
};

struct YesNoModalData {
    std::string title, description, imagePath;
    ui::Action onConfirm, onCancel;
    std::string yesText = "Yes", noText = "No";
    bool isDangerous = false;  // Yes can't be undone.
    ModalOptions options = {.showClose = true};
};

// One tile of a button grid.
struct ModalButtonData {
    std::string buttonText, imagePath;
    ui::Action buttonAction;
    std::optional<Color> btnColor;
};

// One choice of a life event. Without a text there is no button.
struct EventChoice {
    std::string text;
    ui::Action action;
    // For the preview. It is read at once and not kept.
    std::variant<const EventAction*, const SportEventAction*> eventAction;
};

struct SingleInputModalData {
    std::string title, description, fieldLabel, placeHolder, iconPath;
    std::string confirmBtnText = "Confirm";
    std::function<void(const std::string&)> onConfirm;  // The text is cleaned, and never empty.
    std::function<std::string()> onRandomize;           // Makes up a text. Without it there are no dice.
    bool isInteger = false;
    ModalOptions options = {.showClose = true};
};

enum class HelpModalType {
    CEO,
    LIFE_POINTS,
    HERO,
    ONBOARDING,
    HELP_LIST,
    CRIMINAL,
    TUBER,
    ACHIEVEMENTS,
    LEADER,
    MUSICIAN
};

// Good news that slides in at the top, and blocks nothing.
struct AchievementPopupData {
    std::string title, description, iconPath;
    ui::Action onTap;
};
