#include "life/fame/socialmedia/SocialMediaEditProfileModal.h"

#include "life/fame/socialmedia/SocialMediaUtils.h"
#include "ui/modal/ListModalData.h"
#include "ui/modal/ModalManager.h"

void SocialMediaEditProfileModal::ChooseAvatar() {
    std::vector<SocialMediaAvatarData> avatarDataList;
    for (int id = 0; id < SocialMediaUtils::CountProfilePics(); id++) avatarDataList.push_back({id});
    const auto editor = std::static_pointer_cast<SocialMediaEditProfileModal>(shared_from_this());
    ModalManager::instance->CreateGridListModal({.titleText = "Choose Avatar",
                                                 .gridDataList = ListOf<SocialMediaAvatarObj>(avatarDataList),
                                                 .OnItemSelected = OnPick<SocialMediaAvatarData>([editor](auto picked) {
                                                     editor->avatar.SetAvatar(picked->avatarId);
                                                 })});
}

ModalPtr CreateEditProfileModal(int currAvatarID, std::string currUsername,
                                std::function<void(int, const std::string&)> onConfirm,
                                std::function<std::string()> onRandomize) {
    const auto modal = ModalManager::instance->Open<SocialMediaEditProfileModal>(Turn::AS_CURRENT);
    SocialMediaEditProfileModal* const editor = modal.get();
    editor->titleText = "Edit Profile";
    editor->avatar.SetAvatar(currAvatarID);
    editor->avatar.editBtn = "Choose Avatar";
    editor->avatar.editBtn.SetActive(true);
    editor->avatar.editBtn.onClick = [editor] { editor->ChooseAvatar(); };
    editor->inputField = std::move(currUsername);
    editor->inputField.onEnter = [editor] { editor->errorText.SetActive(false); };
    editor->errorText.SetActive(false);
    editor->randomizeBtn.SetActive(onRandomize != nullptr);
    editor->randomizeBtn.onClick = [editor, onRandomize] { editor->inputField.Enter(onRandomize()); };
    editor->AnswerWith(editor->cancelBtn, ModalAnswer::CLOSED);
    editor->confirmBtn.onClick = [editor, onConfirm] {
        const std::string name = editor->inputField.Get();
        if (name.empty()) editor->errorText.SetActive(true);
        else editor->Answer(0, [&] { onConfirm(editor->avatar.avatarID, name); });
    };
    return modal;
}
