// The news and questions that are made of a picture, a story and a few buttons.
#include "ui/Theme.h"
#include "ui/modal/ButtonGridModal.h"
#include "ui/modal/DoubleInputModal.h"
#include "ui/modal/DropdownModal.h"
#include "ui/modal/LPBuyModal.h"
#include "ui/modal/LevelUpModal.h"
#include "ui/modal/ModalManager.h"
#include "ui/modal/SingleInputModal.h"

namespace {

// Filled before it is shown, so that a failure leaves no half of a dialog behind.
template <class M, class Data> std::shared_ptr<M> OpenFilled(const Data& data) {
    // M needs an UpdateModal that takes Data, and Data needs `options`, whose turn decides how the
    // dialog is queued. If UpdateModal throws, Show is not reached and the shared pointer frees
    // the dialog.
    auto modal = std::make_shared<M>();
    modal->UpdateModal(data);
    ModalManager::instance->Show(modal, data.options.turn);
    return modal;
}

// Asks for the theme on each call, so the colour is the one that holds when the dialog is made.
Color ColorOfNews(bool isGood) {
    const ThemeDataClass& theme = Colors();
    return isGood ? theme.posGreenColor : theme.negRedColor;
}

}  // namespace

ModalPtr ModalManager::CreateGenericConfirmModal(std::string title, std::string description, std::string imagePath,
                                                 ui::Action onConfirm, Turn turn, std::optional<Color> bkgColor) {
    // The turn is passed on explicitly, because ModalOptions would otherwise fall back to
    // Turn::NORMAL while this factory defaults to Turn::PRIORITY.
    return CreateBasicModal(title, description, imagePath, {{OKAY, onConfirm}}, {.bkgColor = bkgColor, .turn = turn});
}

ModalPtr ModalManager::CreateGenericRedModal(std::string title, std::string description, std::string imagePath,
                                             ui::Action onConfirm, Turn turn) {
    return CreateGenericConfirmModal(title, description, imagePath, onConfirm, turn, ColorOfNews(false));
}

ModalPtr ModalManager::CreateGenericGreenModal(std::string title, std::string description, std::string imagePath,
                                               ui::Action onConfirm, Turn turn) {
    return CreateGenericConfirmModal(title, description, imagePath, onConfirm, turn, ColorOfNews(true));
}

ModalPtr ModalManager::CreateGenericSuccessFailModal(std::string title, std::string description, bool didSucceed,
                                                     std::string imagePath, ui::Action onConfirm) {
    // `didSucceed` chooses nothing but the background. The picture stays what the caller passed,
    // "happy" by default.
    return CreateGenericConfirmModal(title, description, imagePath, onConfirm, Turn::AT_ONCE, ColorOfNews(didSucceed));
}

ModalPtr ModalManager::CreateAvatarConfirmModal(std::string title, std::string description,
                                                const AvatarData& avatarData, ui::Action onConfirm,
                                                ModalOptions options) {
    // `options` still decides the turn and the background, but its `showClose` has no say beside a
    // lone "Okay".
    return CreateAvatarModal(title, description, avatarData, {{OKAY, onConfirm}}, options);
}

ModalPtr ModalManager::CreateLevelUpModal(std::string title, std::string description, std::string iconPath,
                                          std::string prevValueText, std::string nextValueText,
                                          ui::Action confirmAction, std::optional<Color> bkgColor) {
    // There is no turn to pass, so it takes Turn::NORMAL, unlike CreateGenericConfirmModal with
    // its default of Turn::PRIORITY.
    auto modal = Open<LevelUpModal>();
    modal->SetStory(title, description, iconPath);
    modal->SetBkgColor(bkgColor);
    modal->prevValueText = prevValueText;
    modal->newValueText = nextValueText;
    // Without the cross the player has to use the confirm button, so `confirmAction` isn't
    // skipped.
    modal->closeBtn.SetActive(false);
    modal->AnswerWith(modal->confirmBtn, 0, confirmAction);
    return modal;
}

ModalPtr ModalManager::CreateBasicModal(std::string title, std::string description, std::string imagePath,
                                        ModalButtonList buttons, ModalOptions options) {
    // The record is filled by position. Its first three fields are all strings, so a change of
    // their order in BasicModalData would still compile and put the texts in the wrong places. The
    // overlay picture stays empty here; a caller who wants one uses CreateBasicModalV2.
    return CreateBasicModalV2({title, description, imagePath, buttons, options});
}

// Most plain dialogs here end in this call: CreateGenericRedModal, for one, gets here through
// CreateGenericConfirmModal and CreateBasicModal. A change to it reaches them all.
ModalPtr ModalManager::CreateBasicModalV2(BasicModalData data) { return OpenFilled<BasicModal>(data); }

ModalPtr ModalManager::CreatePriorityBasicModal(std::string title, std::string description, std::string imagePath,
                                                ModalButtonList buttons, ModalOptions options) {
    // Overrides whatever turn the caller put into `options`; the cross and the background are
    // kept.
    options.turn = Turn::AT_ONCE;
    return CreateBasicModal(title, description, imagePath, buttons, options);
}

ModalPtr ModalManager::CreateGenericYesNoModal(YesNoModalData data) {
    // Yes has to stand first in the list, since ModalButtons::SetButtons takes the red off every
    // later button. Green adds no colour of its own, so a harmless yes keeps the normal look.
    const auto meaning = data.isDangerous ? ButtonThemeType::RED_BUTTON : ButtonThemeType::GREEN_BUTTON;
    return CreateBasicModal(data.title, data.description, data.imagePath,
                            {{data.yesText, data.onConfirm, meaning}, {data.noText, data.onCancel}}, data.options);
}

std::shared_ptr<DropdownModal> ModalManager::CreateDropDownModal(std::string title, std::string description,
                                                                 std::string imagePath, ModalButtonList buttons,
                                                                 std::vector<ui::Option> choices,
                                                                 ModalOptions options) {
    auto modal = OpenFilled<DropdownModal>(BasicModalData{title, description, imagePath, buttons, options});
    // With nothing to choose there is nothing to confirm, so the first button is locked and the
    // cross shows even if `options` didn't ask for it. Both steps come after the filling, because
    // SetButtons sets the cross too, and before `choices` is moved away.
    modal->buttons.btn1.SetInteractable(!choices.empty());
    if (choices.empty()) modal->closeBtn.SetActive(true);
    modal->dropdown.Offer(std::move(choices));
    return modal;
}

std::shared_ptr<DropdownModal> ModalManager::CreateDropDownModal(std::string title, std::string description,
                                                                 std::string imagePath, std::string confirmBtnText,
                                                                 std::string cancelBtnText,
                                                                 std::function<void(int)> onConfirm,
                                                                 ui::Action onCancel, std::vector<ui::Option> choices,
                                                                 Turn turn) {
    // The confirm button starts without an action, because its action needs the dropdown, which
    // exists only once the dialog is made.
    auto modal = CreateDropDownModal(title, description, imagePath, {{confirmBtnText}, {cancelBtnText, onCancel}},
                                     std::move(choices), {.showClose = true, .turn = turn});
    // The choice is read when the button is pressed, not now. The action holds a plain pointer on
    // purpose: it is kept by a button inside the dialog, and a shared pointer to the dialog there
    // would keep it alive forever. Without `onConfirm` the button stays as its record made it.
    if (onConfirm)
        modal->AnswerWith(modal->buttons.btn1, 0,
                          [onConfirm, dropdown = &modal->dropdown] { onConfirm(dropdown->Get()); });
    return modal;
}

ModalPtr ModalManager::CreateButtonGridModal(std::string title, std::vector<ModalButtonData> buttons,
                                             std::optional<Color> bkgColor, ui::Action onCloseCallback) {
    auto modal = Open<ButtonGridModal>();
    // A grid has no description or picture, so the title is set directly and not through SetStory.
    modal->titleText = title;
    modal->SetBkgColor(bkgColor);
    modal->SetModalButtonData(buttons, onCloseCallback);
    return modal;
}

std::shared_ptr<SingleInputModal> ModalManager::CreateSingleInputModal(SingleInputModalData data) {
    // The same helper serves here because SingleInputModalData carries `options` of its own, from
    // which the turn is taken.
    return OpenFilled<SingleInputModal>(data);
}

std::shared_ptr<DoubleInputModal> ModalManager::CreateDoubleInputModal(std::string title, std::string imagePath,
                                                                       std::string confirmBtnText, bool showClose) {
    auto modal = Open<DoubleInputModal>();
    modal->SetStory(title, "", imagePath);
    // Only the label is set here, and no action is passed in: the caller awaits the dialog and
    // then reads the inputs.
    modal->confirmBtn = confirmBtnText;
    modal->closeBtn.SetActive(showClose);
    return modal;
}

ModalPtr ModalManager::CreateLPBuyModal(std::string title, std::string description, std::string currentLP,
                                        std::string newLP, std::string imagePath, ModalButtonList buttons,
                                        bool showClose) {
    auto modal = OpenFilled<LPBuyModal>(
        BasicModalData{title, description, imagePath, buttons, {.showClose = showClose, .turn = Turn::AS_CURRENT}});
    // BasicModalData has no field for the balances, so they are set once the dialog has been
    // filled.
    modal->currentLP = currentLP;
    modal->newLP = newLP;
    return modal;
}

ModalPtr ModalManager::CreateCouponResponseModal(std::string title, std::string description, std::string imagePath,
                                                 ModalButtonList buttons, bool showClose) {
    // The turn stays Turn::NORMAL, where CreateLPBuyModal takes Turn::AS_CURRENT.
    return CreateBasicModal(title, description, imagePath, buttons, {.showClose = showClose});
}
