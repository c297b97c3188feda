/*
 * Holds the dialog open until both lines have text; a press before that just shows the error.
 */
#include "ui/modal/DoubleInputModal.h"

DoubleInputModal::DoubleInputModal() {
    errorText.SetActive(false);
    firstInput.onEnter = secondInput.onEnter = [this] { errorText.SetActive(false); };
    // Not AnswerWith, which would end the dialog on every press, even with a line still empty.
    confirmBtn.onClick = [this] {
        if (firstInput.Get().empty() || secondInput.Get().empty()) errorText.SetActive(true);
        else Answer(0);
    };
}
