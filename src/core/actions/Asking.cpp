/*
 * Shows modals and turns the player's answer into a value that a coroutine can await. An answer
 * that is refused or left out comes back as false, nullopt or a default BaseListData, so callers
 * check for that before they go on. Tell is the exception: it returns the modal without waiting
 * for it.
 */
#include "core/actions/Asking.h"

#include "ui/Theme.h"
#include "ui/modal/ListModal.h"
#include "ui/modal/ListingsModal.h"
#include "ui/modal/SingleInputModal.h"

namespace Telling {

ModalPtr Tell(std::string title, std::string text, std::string icon, std::optional<Color> color, Turn turn,
              std::string word) {
    return Modals().CreateBasicModal(std::move(title), std::move(text), std::move(icon), {{std::move(word)}},
                                     {.bkgColor = color, .turn = turn});
}

// The texts are taken by value, because a reference to a caller's temporary could dangle while the
// coroutine waits.
Task<bool> ConfirmGivingUp(std::string title, std::string question, std::string icon, std::string yesText,
                           std::string noText) {
    co_return bool(co_await Modals().CreateGenericYesNoModal({
        .title = title,
        .description = question,
        .imagePath = icon,
        .yesText = yesText,
        .noText = noText,
        .isDangerous = true,
        .options = {.showClose = true, .bkgColor = Colors().negRedColor},
    }));
}

Task<std::optional<std::string>> AskForText(SingleInputModalData question, std::string offered) {
    const auto modal = Modals().CreateSingleInputModal(std::move(question));
    // Filled in before the wait, so the player starts from the offered text.
    modal->inputField = offered;
    if (!co_await modal) co_return std::nullopt;
    co_return Edited(modal->inputField, offered);
}

std::string Edited(const ui::Input& input, const std::string& name) {
    // An untouched field gives back `name` itself, so that whatever Get() does to typed text can't
    // alter a name nobody edited.
    return input.GetAsTyped() == name ? name : input.Get();
}

Task<BaseListData> PickRow(ListModalData list) {
    // Without somebody to tell of it, a list takes no pick.
    if (!list.OnBaseListDataSelected) list.OnBaseListDataSelected = [](const BaseListData&) {};
    const auto modal = Modals().CreateNewListModal(std::move(list));
    co_return co_await modal ? modal->picked : BaseListData();
}

Task<BaseListData> PickOffer(OfferListData list) {
    const auto modal = Modals().CreateListingsModal(list.title, {{list.takeText}, {list.leaveText}},
                                                    {.showClose = true, .bkgColor = list.bkgColor});
    modal->descText = list.means;
    modal->UpdateListingModal(list.offers, list.emptyText);
    // Accepting with no row toggled leaves a negative index and counts as taking nothing.
    if (!co_await modal || modal->toggledIndex < 0) co_return BaseListData();
    co_return list.offers.at(modal->toggledIndex);
}

}  // namespace Telling
