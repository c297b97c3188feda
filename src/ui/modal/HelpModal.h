// Pages to read: the help on one topic, the list of those topics, and the release notes.
#pragma once
#include "ui/modal/BaseModal.h"

struct HelpPage;
struct HelpSection;

struct HelpSectionListObj : ui::Screen {
    ui::Picture icon;
    ui::Text titleText, descText;
    SCREEN(HelpSectionListObj, icon, titleText, descText)

    void UpdateObj(const HelpSection& section);
};

struct HelpModal : BaseModal {
    ui::List sections;
    ui::Button confirmBtn;
    SCREEN(HelpModal, sections, confirmBtn)

    // The cross and the button both run `onClose`.
    void UpdateModal(const HelpPage& page, std::string buttonText, const ui::Action& onClose = {});
};
