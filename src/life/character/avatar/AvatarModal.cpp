// A dialog with a face at its window.
#include "life/character/avatar/AvatarUtils.h"
#include "ui/modal/ModalManager.h"

ModalPtr ModalManager::CreateAvatarModal(std::string title, std::string description, const AvatarData& avatarData,
                                         ModalButtonList buttons, ModalOptions options) {
    return CreateBasicModal(title, description, AvatarUtils::PictureOf(avatarData), buttons, options);
}
