// What the topics of the social manager add to the ways of telling that all areas have.
#pragma once
#include "core/actions/Telling.h"
#include "life/people/SocialManager.h"

namespace Telling {

// A dialog with that person at its window.
ModalPtr ShowWithFace(Person& person, std::string title, std::string text, ModalButtonList buttons,
                      ModalOptions options = {});

// What a question adds before a parting: all that goes along with that person.
std::string LostWith(const Person& person);

// Whether there is anybody at home to accept an invitation.
inline bool CanBeInvited() { return !Life().isDead && !Life().isJailed; }

}  // namespace Telling
