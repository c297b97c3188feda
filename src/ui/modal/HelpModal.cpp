/*
 * Lays out a help page as a story, with a row for each of its sections.
 */
#include "ui/modal/HelpModal.h"

#include "ui/modal/HelpPages.h"

void HelpSectionListObj::UpdateObj(const HelpSection& section) {
    icon = section.icon;
    titleText = section.title;
    descText = section.text;
}

void HelpModal::UpdateModal(const HelpPage& page, std::string buttonText, const ui::Action& onClose) {
    SetStory(page.title, page.intro, page.icon);
    sections.Show<HelpSectionListObj>(page.sections);
    confirmBtn = std::move(buttonText);
    // Both ways out run `onClose`, but whoever awaits the dialog can tell them apart: the button
    // answers 0, the cross CLOSED.
    AnswerWith(confirmBtn, 0, onClose);
    AnswerWith(closeBtn, ModalAnswer::CLOSED, onClose);
}
