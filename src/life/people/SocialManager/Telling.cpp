#include "life/people/SocialManager/Telling.h"

#include "life/character/avatar/AvatarManager.h"

ModalPtr Telling::ShowWithFace(Person& person, std::string title, std::string text, ModalButtonList buttons,
                               ModalOptions options) {
    AvatarManager::UpdatePersonAvatar(person);
    return Modals().CreateAvatarModal(std::move(title), std::move(text), *person.avatarData, std::move(buttons),
                                      options);
}
