// Shows the game's dialogs in the right order, one at a time, and makes those that many areas share.
// Every factory gives back its dialog, which a flow can await: `if (!co_await CreateGenericYesNoModal(...)) co_return;`
#pragma once
#include "ui/modal/ModalData.h"
#include "util/BnSingletonManager.h"

struct ActionButtonWithDescData;
struct AvatarData;
struct DoubleInputModal;
struct DropdownModal;
struct GainsDisplayModalData;
struct GridListModalData;
struct LevelUpListModalData;
struct ListModal;
struct ListModalData;
struct ListingsModal;
struct SingleInputModal;
struct SmallListBasicModalData;

class ModalManager : public BnSingletonManager<ModalManager> {
public:
    ModalManager();
    ~ModalManager() override;

    // Any dialog.

    template <class M, class... Arguments> std::shared_ptr<M> Open(Turn turn = Turn::NORMAL, Arguments&&... arguments) {
        auto modal = std::make_shared<M>(std::forward<Arguments>(arguments)...);
        Show(modal, turn);
        return modal;
    }
    // Does nothing while that dialog is open. One that was closed may be shown again.
    void Show(ModalPtr modal, Turn turn = Turn::NORMAL);
    // The open dialog of that class, showing or waiting, or null.
    template <class M> std::shared_ptr<M> Find() const {
        return std::static_pointer_cast<M>(
            FindIf([](BaseModal& modal) { return dynamic_cast<M*>(&modal) != nullptr; }));
    }
    // The one that the player sees, or null. While a button's action runs, this is still its dialog.
    ModalPtr Front() const;

    // Whether a dialog shows that the queues wait for.
    bool IsModalShowing() const;
    // What the year waits for. Priority dialogs that don't show yet, and those shown at once, don't count.
    bool AllModalQueuesEmptyAndNotShowing() const;
    // Drops what shows and what waits, except the waiting priority dialogs.
    void ClearAllModalsQueue();
    // Drops those as well, and the banners: for when another life or the title takes over.
    void DropAllModals();

    // Errors. `internalMsg` says where it happened, for the report; `displayMsg` is for the player. Never throws.

    void HandleError(std::exception_ptr error, const std::string& internalMsg = {}, const std::string& displayMsg = {},
                     bool showModal = false, ui::Action onConfirm = {});
    ModalPtr CreateErrorReportModal(const std::string& desc, const std::string& reportID = {},
                                    ui::Action onConfirm = {}, Turn turn = Turn::PRIORITY);

    // News. "Okay" is the only way out, so `onConfirm` can't be missed.

    ModalPtr CreateGenericConfirmModal(std::string title, std::string description, std::string imagePath = "happy",
                                       ui::Action onConfirm = {}, Turn turn = Turn::PRIORITY,
                                       std::optional<Color> bkgColor = {});
    ModalPtr CreateGenericRedModal(std::string title, std::string description, std::string imagePath = "error",
                                   ui::Action onConfirm = {}, Turn turn = Turn::PRIORITY);
    ModalPtr CreateGenericGreenModal(std::string title, std::string description, std::string imagePath = "happy",
                                     ui::Action onConfirm = {}, Turn turn = Turn::PRIORITY);
    // Shown at once.
    ModalPtr CreateGenericSuccessFailModal(std::string title, std::string description, bool didSucceed,
                                           std::string imagePath = "happy", ui::Action onConfirm = {});
    ModalPtr CreateAvatarConfirmModal(std::string title, std::string description, const AvatarData& avatarData,
                                      ui::Action onConfirm = {}, ModalOptions options = {});
    ModalPtr CreateLevelUpModal(std::string title, std::string description, std::string iconPath,
                                std::string prevValueText, std::string nextValueText, ui::Action confirmAction = {},
                                std::optional<Color> bkgColor = {});

    // Questions. The answer is the index of the button. A lone "Okay" makes a dialog news, without a cross.

    // Up to four buttons. `imagePath` is an icon's key or the address of a picture, here and everywhere.
    ModalPtr CreateBasicModal(std::string title, std::string description, std::string imagePath,
                              ModalButtonList buttons, ModalOptions options = {});
    ModalPtr CreateBasicModalV2(BasicModalData data);
    // Shown at once.
    ModalPtr CreatePriorityBasicModal(std::string title, std::string description, std::string imagePath,
                                      ModalButtonList buttons, ModalOptions options = {});
    ModalPtr CreateGenericYesNoModal(YesNoModalData data);
    ModalPtr CreateAvatarModal(std::string title, std::string description, const AvatarData& avatarData,
                               ModalButtonList buttons, ModalOptions options = {});
    // Await it, then read its `dropdown`.
    std::shared_ptr<DropdownModal> CreateDropDownModal(std::string title, std::string description,
                                                       std::string imagePath, ModalButtonList buttons,
                                                       std::vector<ui::Option> choices, ModalOptions options = {});
    std::shared_ptr<DropdownModal> CreateDropDownModal(std::string title, std::string description,
                                                       std::string imagePath, std::string confirmBtnText,
                                                       std::string cancelBtnText, std::function<void(int)> onConfirm,
                                                       ui::Action onCancel, std::vector<ui::Option> choices,
                                                       Turn turn = Turn::NORMAL);
    // `onCloseCallback` runs on every way out, before the tile's own action.
    ModalPtr CreateButtonGridModal(std::string title, std::vector<ModalButtonData> buttons,
                                   std::optional<Color> bkgColor = {}, ui::Action onCloseCallback = {});
    // Shown at once.
    ModalPtr CreateTwoButtonSelectionModal(std::string title, const ActionButtonWithDescData& btnData1,
                                           const ActionButtonWithDescData& btnData2, std::optional<Color> bkgColor = {},
                                           bool showClose = true);
    std::shared_ptr<SingleInputModal> CreateSingleInputModal(SingleInputModalData data);
    // The caller fills its two inputs, and reads them after a yes. It can't be confirmed while one is empty.
    std::shared_ptr<DoubleInputModal> CreateDoubleInputModal(std::string title, std::string imagePath,
                                                             std::string confirmBtnText, bool showClose = true);
    // Asks before life points are spent, as the current dialog. Without both balances there is no cost line.
    ModalPtr CreateLPBuyModal(std::string title, std::string description, std::string currentLP, std::string newLP,
                              std::string imagePath, ModalButtonList buttons, bool showClose = true);
    // What came of entering a gift code.
    ModalPtr CreateCouponResponseModal(std::string title, std::string description, std::string imagePath,
                                       ModalButtonList buttons, bool showClose);
    // An area's own dialogs stand with that area:
    // an outcome that can be posted, for one, is in life/fame/socialmedia/Posts.h.

    // Lists. Their records are in ListModalData.h.

    // Shown at once. A pick or a confirmed selection answers 0.
    std::shared_ptr<ListModal> CreateNewListModal(ListModalData data);
    // Shown as the current dialog.
    ModalPtr CreateGridListModal(GridListModalData data);
    // Waits, with its buttons locked, until its UpdateListingModal brings the rows. Await it, then read `toggledIndex`.
    std::shared_ptr<ListingsModal> CreateListingsModal(std::string title, ModalButtonList buttons,
                                                       ModalOptions options = {});
    ModalPtr CreateGainsDisplayModal(const GainsDisplayModalData& data, Turn turn = Turn::AT_ONCE);
    ModalPtr CreateLevelUpListModal(const LevelUpListModalData& data, Turn turn = Turn::AT_ONCE);
    ModalPtr CreateSmallListBasicModal(const SmallListBasicModalData& data);

    // Life events, and what came of them. An outcome is shown before the next event.

    // The picture of an event from the backend is fetched from `serverImgURL`.
    ModalPtr CreateEventModal(std::string title, std::string description, std::string eventIcon,
                              std::vector<EventChoice> choices, std::string iconBkg = {},
                              const std::string& serverImgURL = {});
    ModalPtr CreateEventResultModal(std::string title, std::string description, std::string imagePath,
                                    ModalButtonList buttons, std::optional<Color> bkgColor = {});
    // Nothing but a text.
    ModalPtr CreateEventResultModal(std::string description);
    // Press to continue, though not in its first second.
    ModalPtr CreateEventResultModal(std::string description, std::string imagePath, ui::Action onCloseCallback = {},
                                    const std::string& serverURL = {});
    // `brokeAmount` is the whole price, and `brokeReason` completes "You do not have enough money to ...".
    // With `changeHappiness` it saddens, once a year.
    ModalPtr ShowBrokeModal(double brokeAmount, const std::string& brokeReason, bool printToEventLog = true,
                            bool changeHappiness = true);

    // Help and banners.

    ModalPtr CreateHelpModal(HelpModalType type, ui::Action onClose = {});
    ModalPtr CreateHelpListModal();
    // Greets a new player. Does nothing after the first launch.
    void HandleOnboarding();
    ModalPtr ShowWhatsNewModal();
    void QueueAchievementPopup(AchievementPopupData data);

    // For debugging: every event gets its second choice, and every list its spinner.
    bool autoEvents = false, alwaysShowSpinners = false;

private:
    void Update();
    void Present(const ModalPtr& modal, bool holdsQueues);
    void Remove(BaseModal& modal);
    void Drop(bool keepsPriority);
    void UpdateScreen();
    ModalPtr FindIf(bool (*isWanted)(BaseModal&)) const;
    void HandleLostError(std::exception_ptr error);

    struct State;
    std::unique_ptr<State> state;
    friend class BaseModal;
};
