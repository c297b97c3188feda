/*
 * Turns a list of things to do into tiles whose presses are answers. The cross and the tiles share
 * one closing callback, and a new call clears the earlier tiles first.
 */
#include "ui/modal/ButtonGridModal.h"

#include "ui/Theme.h"

void ButtonGridModal::SetModalButtonData(const std::vector<ModalButtonData>& list, const ui::Action& onCloseCallback) {
    AnswerWith(closeBtn, ModalAnswer::CLOSED, onCloseCallback);
    buttons.Clear();
    for (int i = 0; i < std::ssize(list); i++) {
        // Skipped entries keep their number: with texts "Feed", "" and "Walk", the two tiles
        // answer 0 and 2.
        if (list[i].buttonText.empty()) continue;
        auto tile = std::make_shared<ModalTile>();
        tile->button = list[i].buttonText;
        tile->icon = list[i].imagePath;
        // Dark red is for a surface. Words take the red that can be read.
        tile->button.SetColor(list[i].btnColor == Colors().darkRed ? PALETTE.loss : list[i].btnColor);
        // Both actions are captured by copy, as the press comes long after `list` and its entries
        // may be gone. The closing callback runs before the tile's own action.
        AnswerWith(tile->button, i, [onCloseCallback, action = list[i].buttonAction] {
            onCloseCallback();
            action();
        });
        buttons.Add(tile);
    }
}
