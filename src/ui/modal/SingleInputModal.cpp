/*
 * Sets up a dialog that asks for one line and checks it before answering. A rejected line only
 * brings up errorText and leaves the dialog open.
 */
#include "ui/modal/SingleInputModal.h"

#include <charconv>

namespace {

// The whole text has to be read: "12" passes, while "12a", " 12", "+12" and a number too large for
// an int do not.
bool IsInteger(const std::string& text) {
    int number = 0;
    const auto read = std::from_chars(text.data(), text.data() + text.size(), number);
    return read.ec == std::errc() && read.ptr == text.data() + text.size();
}

}  // namespace

void SingleInputModal::UpdateModal(const SingleInputModalData& data) {
    SetStory(data.title, data.description, data.iconPath);
    SetBkgColor(data.options.bkgColor);
    inputFieldText = data.fieldLabel;
    inputPlaceholderText = data.placeHolder;
    errorText = data.isInteger ? "Please enter a whole number." : "Please enter something first.";
    errorText.SetActive(false);
    inputField.onEnter = [this] { errorText.SetActive(false); };

    closeBtn.SetActive(data.options.showClose);
    cancelBtn.SetActive(data.options.showClose);
    AnswerWith(cancelBtn, ModalAnswer::CLOSED);

    randomizeBtn.SetActive(bool(data.onRandomize));
    randomizeBtn.onClick = [this, makeUp = data.onRandomize] { inputField.Enter(makeUp()); };

    confirmBtn = data.confirmBtnText;
    // Copies what it needs, since data is only a reference and may be gone when the button is
    // pressed.
    confirmBtn.onClick = [this, isInteger = data.isInteger, onConfirm = data.onConfirm] {
        const std::string text = inputField.Get();
        if (text.empty() || (isInteger && !IsInteger(text))) return errorText.SetActive(true);
        Answer(0, [&] {
            if (onConfirm) onConfirm(text);
        });
    };
}
