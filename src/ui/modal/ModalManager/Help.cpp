// Help pages, release notes, and the banner. The list of topics is in meta/help, and the welcome in meta/tutorial.
#include "engine/Files.h"
#include "ui/AppScreen.h"
#include "ui/AudioManager.h"
#include "ui/modal/AchievementPopupModal.h"
#include "ui/modal/HelpModal.h"
#include "ui/modal/HelpPages.h"
#include "ui/modal/ModalManager/State.h"

ModalPtr ModalManager::CreateHelpModal(HelpModalType type, ui::Action onClose) {
    // The list of topics is a dialog of its own; what follows builds a single page, and onClose
    // goes only to that.
    if (type == HelpModalType::HELP_LIST) return CreateHelpListModal();
    auto modal = Open<HelpModal>(Turn::AT_ONCE);
    modal->UpdateModal(HelpPageOf(type), "Got It", onClose);
    return modal;
}

ModalPtr ModalManager::ShowWhatsNewModal() {
    const auto notes = ParseReleaseNotes(engine::ReadAsset("release_notes.txt"));
    // AS_CURRENT makes this dialog hold the queues until it is gone, whereas a help page opened
    // AT_ONCE leaves them running behind it.
    auto modal = Open<HelpModal>(Turn::AS_CURRENT);
    modal->UpdateModal({"newspaper", "What's New", "", notes}, "Close");
    return modal;
}

void ModalManager::QueueAchievementPopup(AchievementPopupData data) {
    AudioManager::instance->PlayAchievedAchievementSFX();
    auto& banner = state->achievementPopupModal;
    // The banner is made on first use. Since banner is a reference into state, the assignment
    // inside the call also stores it there, and later achievements queue on the same one.
    if (!banner) AppScreen::instance->overlays.Add(banner = std::make_shared<AchievementPopupModal>());
    banner->Queue(std::move(data));
}
