/*
 * Shows a person's portrait and looks in a modal, leaving title, text and answers to the base
 * class.
 */
#include "life/people/friends/PersonEncounterModal.h"

#include "life/people/Person.h"

void PersonEncounterModal::UpdateModal(std::string title, std::string description, const Person& person,
                                       ModalButtonList answers, ModalOptions options) {
    // Runs first, as the base call below takes its picture from avatarObj.
    avatarObj.UpdateObj(person);
    appearanceSlider = person.GetStat(Stat::appearance);
    BasicModal::UpdateModal(
        {std::move(title), std::move(description), avatarObj.portrait.Get(), std::move(answers), options});
}
