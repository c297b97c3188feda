/*
 * Opens the dialog that edits a picture and a name, wires its buttons and hands what was chosen to
 * the caller's onConfirm, storing nothing itself.
 */
#include "life/fame/socialmedia/SocialMediaEditProfileModal.h"

#include "ui/modal/ModalManager.h"

ModalPtr CreateEditProfileModal(int currAvatarID, std::string currUsername,
                                std::function<void(int, const std::string&)> onConfirm,
                                std::function<std::string()> onRandomize) {
    const auto modal = ModalManager::instance->Open<SocialMediaEditProfileModal>(Turn::AS_CURRENT);
    SocialMediaEditProfileModal* const editor = modal.get();
    editor->titleText = "Edit Profile";
    editor->avatar.SetAvatar(currAvatarID);
    editor->avatar.editBtn = "Choose Avatar";
    editor->avatar.editBtn.SetActive(true);
    // The handlers hold a plain pointer because they live in the editor's own buttons; a shared
    // one would make the editor keep itself alive.
    editor->avatar.editBtn.onClick = [editor] { editor->avatar.Choose("Choose Avatar", editor->shared_from_this()); };
    editor->inputField = std::move(currUsername);
    editor->inputField.onEnter = [editor] { editor->errorText.SetActive(false); };
    editor->errorText.SetActive(false);
    editor->randomizeBtn.SetActive(onRandomize != nullptr);
    editor->randomizeBtn.onClick = [editor, onRandomize] { editor->inputField.Enter(onRandomize()); };
    editor->AnswerWith(editor->cancelBtn, ModalAnswer::CLOSED);
    editor->confirmBtn.onClick = [editor, onConfirm] {
        const std::string name = editor->inputField.Get();
        // An empty name shows the error and leaves the dialog unanswered, so the player can type
        // another and confirm again.
        if (name.empty()) editor->errorText.SetActive(true);
        else editor->Answer(0, [&] { onConfirm(editor->avatar.avatarID, name); });
    };
    return modal;
}
