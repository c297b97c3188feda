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

// The most that an answer may take, for its second line: "up to -10 karma". Nothing where nothing is lost.
std::string UpTo(int loss, std::string_view what);
// The same of that person's closeness, as far as there is any to lose.
std::string UpTo(int loss, const Person& person);

// What a match without work will cost: "No job: -$12,500/yr", or "No job: may cost $12,500/yr" with a degree.
std::string KeepText(const Partner& match);

// Whether there is anybody at home to accept an invitation.
inline bool CanBeInvited() { return !Life().isDead && !Life().isJailed; }

}  // namespace Telling
