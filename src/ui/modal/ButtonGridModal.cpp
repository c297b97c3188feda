#include "ui/modal/ButtonGridModal.h"

void ButtonGridModal::SetModalButtonData(const std::vector<ModalButtonData>& list, const ui::Action& onCloseCallback) {
    AnswerWith(closeBtn, ModalAnswer::CLOSED, onCloseCallback);
    buttons.Clear();
    for (int i = 0; i < std::ssize(list); i++) {
        if (list[i].buttonText.empty()) continue;
        auto tile = std::make_shared<ModalTile>();
        tile->button = list[i].buttonText;
        tile->icon = list[i].imagePath;
        tile->icon.SetColor(list[i].btnColor);
        AnswerWith(tile->button, i, [onCloseCallback, action = list[i].buttonAction] {
            onCloseCallback();
            action();
        });
        buttons.Add(tile);
    }
}
