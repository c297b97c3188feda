/*
 * Builds the dialogs and phrases that the social topics share: a dialog with somebody's face, and
 * short texts on what a choice may cost. Losses are passed as negative numbers, and a loss of zero
 * gives an empty text that callers can add without a check.
 */
#include "life/people/SocialManager/Telling.h"

#include "careers/music/groups/Groups.h"
#include "life/assets/residence/ResidenceData.h"
#include "life/character/avatar/AvatarManager.h"

// The avatar is updated first, because the dialog is given the data that this leaves in
// avatarData.
ModalPtr Telling::ShowWithFace(Person& person, std::string title, std::string text, ModalButtonList buttons,
                               ModalOptions options) {
    AvatarManager::UpdatePersonAvatar(person);
    return Modals().CreateAvatarModal(std::move(title), std::move(text), *person.avatarData, std::move(buttons),
                                      options);
}

std::string Telling::UpTo(int loss, std::string_view what) {
    return loss == 0 ? "" : fmt::format("up to {} {}", loss, what);
}

std::string Telling::UpTo(int loss, const Person& person) {
    // Both numbers are negative or zero, so the larger is the smaller loss. A loss of -10 with a
    // closeness of 4 becomes -4, and with a closeness of 0 the text is empty.
    return UpTo(std::max(loss, -person.GetCloseness()), ZtUtils::ToLower(person.GetClosenessSuffix()));
}

std::string Telling::LostWith(const Person& person) {
    return LosesHostText(person) + MusicianUtils::GetLostMemberString(person);
}
