/*
 * Fills the settings dialog and wires its buttons to the managers that do the work. Which optional
 * buttons show is decided once, while the dialog is built, so a later change appears only when it
 * is opened anew.
 */
#include "meta/settings/SettingsModal.h"

#include "core/GameController.h"
#include "engine/Device.h"
#include "meta/cheats/CheatUtils.h"
#include "meta/settings/GiftCodes.h"
#include "meta/settings/SettingsManager.h"
#include "ui/home/HomeScreenManager.h"
#include "ui/modal/ModalManager.h"

SettingsModal::SettingsModal() {
    SettingsManager& settings = *SettingsManager::instance;
    const GameController& game = *GameController::instance;
    SetStory("Settings", "", "gear");
    versionText = "Version: " + game.applicationVersion + ZtUtils::GetBetaSuffix();

    // The capture refers to the singleton itself, not to the constructor's local name for it, so
    // it still holds when the button is pressed.
    gameOptionsBtn.onClick = [&settings] { settings.ShowGameOptions(); };
    AnswerWith(switchLifeBtn, 0, [&settings] { settings.ShowSaveSlotListModal(); });
    helpBtn.onClick = [] { ModalManager::instance->CreateHelpListModal(); };
    whatsNewBtn.SetActive(!game.isBeta && !game.disableWhatsNew);
    whatsNewBtn.onClick = [] { HomeScreenManager::instance->ShowWhatsNew(); };
    feedbackBtn.onClick = [] { ZtUtils::StartFeedback(); };
    rateUsBtn.onClick = [&settings] { settings.RateGame(); };
    shareGameBtn.SetActive(settings.store->CanShare());
    shareGameBtn.onClick = [&settings] { settings.ShareGame(); };
    giftCodeBtn.SetActive(GiftCodes::AreOffered());
    giftCodeBtn.onClick = [] { GiftCodes::AskForCode(); };
    cheatsBtn.SetActive(ZtUtils::ShouldShowCheats());
    // Only a debug build gives this button its answer; elsewhere the condition is false at compile
    // time.
    if constexpr (engine::IS_DEBUG_BUILD) AnswerWith(cheatsBtn, 0, CheatUtils::ShowCheatModal);
    AnswerWith(closeBtn2, ModalAnswer::CLOSED);

    for (const auto& page : settings.communityPages) {
        const auto row = std::make_shared<CommunityListObj>();
        row->linkBtn = page.name;
        // The address is copied into the handler, which then depends neither on the loop variable
        // nor on the list of pages.
        row->linkBtn.onClick = [address = page.address] { engine::device->OpenLink(address); };
        socialMediaBtnsCont.Add(row);
    }
}
