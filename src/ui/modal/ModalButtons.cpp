/*
 * Spreads a list of answers over four fixed buttons, which start hidden, and decides from those
 * that end up visible whether the cross shows.
 */
#include "ui/modal/ModalButtons.h"

#include <algorithm>
#include <array>

ModalButtons::ModalButtons() {
    for (ui::Field* button : Fields()) button->SetActive(false);
}

void ModalButtons::SetButtons(BaseModal& modal, const ModalButtonList& list, bool showClose) {
    const std::array buttons = {&btn1, &btn2, &btn3, &btn4};
    if (list.size() > buttons.size()) throw std::invalid_argument("A dialog has room for four buttons, not more.");

    std::vector<std::string> labels;
    for (size_t i = 0; i < buttons.size(); i++) {
        ModalButtonV2& button = *buttons[i];
        // Buttons past the end get an empty record, which hides them and clears an earlier call's
        // answer: with two answers, btn3 and btn4.
        const BasicModalButtonData data = i < list.size() ? list[i] : BasicModalButtonData();
        button.LoadBasicModalButtonData(data);
        button.SetActive(!data.text.empty());
        // Red warns of a yes. To say no is never dangerous.
        if (i > 0 && data.buttonThemeType == ButtonThemeType::RED_BUTTON) button.SetColor({});
        if (data.closeAfterPress) modal.AnswerWith(button, int(i), data.action);
        if (button.IsActive()) labels.push_back(data.text);
    }
    // With no visible button the cross shows even if not asked for.
    const bool isNews = labels == std::vector<std::string>{OKAY};
    modal.closeBtn.SetActive(labels.empty() || (showClose && !isNews));
}
