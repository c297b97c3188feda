// Life events, and what came of them.
#include "core/EventsManager.h"
#include "core/actions/Telling.h"
#include "core/stats/StatChange.h"
#include "core/texts/Figures.h"
#include "online/NetworkManager.h"
#include "ui/Theme.h"
#include "ui/modal/EventModal.h"
#include "ui/modal/EventResultModal.h"
#include "ui/modal/ModalManager.h"
#include "util/ZtUtils/Formats.h"
#include "util/ZtUtils/Strings.h"

#include <fmt/format.h>

namespace {

constexpr int HAPPINESS_WHEN_BROKE = -5;

// The dialog may be gone when it arrives.
void FetchPicture(const ModalPtr& modal, const std::string& url) {
    // This pointer aims at the icon but shares ownership of the whole dialog, so the icon stays
    // valid for as long as the pointer or a copy of it is held. Without an address the dialog
    // keeps the picture it has.
    if (!url.empty())
        NetworkManager::instance->LoadImageFromUrl(url, std::shared_ptr<ui::Picture>(modal, &modal->icon));
}

}  // namespace

ModalPtr ModalManager::CreateEventModal(std::string title, std::string description, std::string eventIcon,
                                        std::vector<EventChoice> choices, std::string iconBkg,
                                        const std::string& serverImgURL) {
    auto modal = Open<EventModal>(Turn::EVENT);
    modal->SetStory(title, description, eventIcon);
    modal->iconBkg = iconBkg;
    modal->SetChoices(choices, EventModal::HasAllSeeingEye());
    // Comes after SetStory, so that `eventIcon` can't replace a fetched picture.
    FetchPicture(modal, serverImgURL);
    return modal;
}

ModalPtr ModalManager::CreateEventResultModal(std::string title, std::string description, std::string imagePath,
                                              ModalButtonList buttons, std::optional<Color> bkgColor) {
    return CreateBasicModal(title, description, imagePath, buttons, {.bkgColor = bkgColor, .turn = Turn::EVENT_RESULT});
}

ModalPtr ModalManager::CreateEventResultModal(std::string description) {
    return CreateEventResultModal("", description, "", {{OKAY}});
}

ModalPtr ModalManager::CreateEventResultModal(std::string description, std::string imagePath,
                                              ui::Action onCloseCallback, const std::string& serverURL) {
    auto modal = Open<EventResultModal>(Turn::EVENT_RESULT);
    modal->SetStory("", description, imagePath);
    // There is no row of answers here: closeBtn itself answers 0 and runs the callback.
    modal->AnswerWith(modal->closeBtn, 0, onCloseCallback);
    FetchPicture(modal, serverURL);
    return modal;
}

ModalPtr ModalManager::ShowBrokeModal(double brokeAmount, const std::string& brokeReason, bool printToEventLog,
                                      bool changeHappiness) {
    // The exchange stores the current age and gives back the one stored before. At 30 the first
    // call finds another age and lowers happiness; a second call finds 30 and doesn't. If
    // `changeHappiness` is false the exchange is skipped, so the year isn't used up. This has to
    // precede the text below, which includes Telling::StatLine.
    if (changeHappiness && std::exchange(Life().saddenedByPricesAt, Life().age) != Life().age)
        Telling::ChangeHappiness(HAPPINESS_WHEN_BROKE);
    const std::string amount = ZtUtils::MoneyRed(brokeAmount);
    const ModalPtr modal =
        CreateEventResultModal("Broke",
                               fmt::format("You do not have enough money to <b>{}</b>, {} is more than you have.{}",
                                           brokeReason, amount, OnNewLine(Telling::StatLine())),
                               "broke", {{OKAY}}, Colors().negRedColor);
    // The dialog addresses the player while the log speaks as "I", so the reason has to change
    // person.
    if (printToEventLog)
        EventsManager::AddEvent(
            fmt::format("I wanted to <b>{}</b> but I did not have enough money, {} was more than I had.",
                        ZtUtils::SecondToFirstPerson(brokeReason), amount));
    // Depends on the flag alone, so it also runs when this year's loss was taken earlier. With the
    // flag off, none of this is done here.
    if (changeHappiness) {
        StatChange::PrintStatChanges();
        Telling::ShowAndSave();
    }
    return modal;
}
