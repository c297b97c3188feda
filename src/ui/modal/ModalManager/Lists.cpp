// The dialogs that show a list.
#include "ui/Theme.h"
#include "ui/modal/GainsDisplayModal.h"
#include "ui/modal/GridListModal.h"
#include "ui/modal/ListModal.h"
#include "ui/modal/ListingsModal.h"
#include "ui/modal/ModalManager.h"
#include "ui/modal/ModalRows.h"
#include "ui/modal/SmallListBasicModal.h"
#include "ui/modal/TwoButtonSelectionModal.h"

namespace {

// Shared by the gains and the level-ups, which differ only in their row type, their records and
// the color used when the data brings none.
template <class Row, class Data, class Records>
ModalPtr OpenNewsWithRows(const Data& data, const Records& records, Color usualColor, Turn turn) {
    auto modal = ModalManager::instance->Open<GainsDisplayModal>(turn);
    modal->SetStory(data.title, data.desc, data.iconName);
    modal->SetBkgColor(data.bkgColor.value_or(usualColor));
    modal->gainsList.template Show<Row>(records);
    // Without its cross the dialog can be left only through confirmBtn, and GetOpenPages in
    // Queues.cpp passes it over when the player is jailed.
    modal->closeBtn.SetActive(false);
    modal->AnswerWith(modal->confirmBtn, 0, data.onConfirm);
    return modal;
}

}  // namespace

std::shared_ptr<ListModal> ModalManager::CreateNewListModal(ListModalData data) {
    auto modal = Open<ListModal>(Turn::AT_ONCE);
    modal->Init(std::move(data));
    return modal;
}

ModalPtr ModalManager::CreateGridListModal(GridListModalData data) {
    auto modal = Open<GridListModal>(Turn::AS_CURRENT);
    modal->titleText = data.titleText;
    modal->SetBkgColor(data.bkgColor);
    // With selection disabled there is no choice to cancel, so the same button reads as a plain
    // way out. It answers CLOSED in both cases.
    if (SelectionModeUtils::IsDisabled(data.selectionMode)) modal->cancelBtn = "Close";
    modal->AnswerWith(modal->cancelBtn, ModalAnswer::CLOSED);
    // The callback is kept by the dialog's own adapter, so it holds a raw pointer: a shared one
    // would make the dialog own itself and never be freed. Without OnItemSelected a tap gives no
    // answer, and the dialog stays open.
    modal->gridAdapter.Configure(data.selectionMode,
                                 [grid = modal.get(), tell = data.OnItemSelected](BaseListData cell) {
                                     if (tell) grid->Answer(0, [&] { tell(cell); });
                                 });
    modal->gridAdapter.SetItems(std::move(data.gridDataList));
    return modal;
}

std::shared_ptr<ListingsModal> ModalManager::CreateListingsModal(std::string title, ModalButtonList buttons,
                                                                 ModalOptions options) {
    auto modal = std::make_shared<ListingsModal>();
    modal->UpdateModal({.title = title, .buttonDataList = buttons, .options = options});
    // Marks the dialog as waiting before it is shown. The caller gets the concrete type back, so
    // that it can pass the rows to UpdateListingModal later.
    modal->Wait();
    Show(modal, options.turn);
    return modal;
}

ModalPtr ModalManager::CreateGainsDisplayModal(const GainsDisplayModalData& data, Turn turn) {
    const Color green = Colors().posGreenColor;
    return OpenNewsWithRows<GainsListObj>(data, data.gainsDataList, green, turn);
}

ModalPtr ModalManager::CreateLevelUpListModal(const LevelUpListModalData& data, Turn turn) {
    const Color ofTraits = Colors().traitColor;
    return OpenNewsWithRows<LevelUpListObj>(data, data.levelUpDataList, ofTraits, turn);
}

ModalPtr ModalManager::CreateSmallListBasicModal(const SmallListBasicModalData& data) {
    auto modal = std::make_shared<SmallListBasicModal>();
    modal->UpdateModal(data);
    modal->listTitleText = data.listTitle;
    modal->listComponent.Init(data.dynamicLoadingListComponentData);
    // Comes last because a turn that doesn't queue calls OnShow at once, and by then the text, the
    // list title and the rows have to be in place.
    Show(modal, data.options.turn);
    return modal;
}

ModalPtr ModalManager::CreateTwoButtonSelectionModal(std::string title, const ActionButtonWithDescData& btnData1,
                                                     const ActionButtonWithDescData& btnData2,
                                                     std::optional<Color> bkgColor, bool showClose) {
    auto modal = Open<TwoButtonSelectionModal>(Turn::AT_ONCE);
    modal->titleText = title;
    modal->SetBkgColor(bkgColor);
    // When both ways are locked the cross appears even if showClose is false, so that there is
    // still a way out. One unlocked way is enough to leave the decision to showClose.
    modal->closeBtn.SetActive(showClose || (!btnData1.isUnlocked && !btnData2.isUnlocked));
    modal->actionBtn1.UpdateObj(btnData1);
    modal->actionBtn2.UpdateObj(btnData2);
    // The answer's number tells the caller which way was taken, 0 for the first and 1 for the
    // second, and the action of that button goes with it.
    modal->AnswerWith(modal->actionBtn1.button, 0, btnData1.btnAction);
    modal->AnswerWith(modal->actionBtn2.button, 1, btnData2.btnAction);
    return modal;
}
