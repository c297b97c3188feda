// Help pages, release notes, and the banner.
#include "core/GameController.h"
#include "core/SecureGameData.h"
#include "engine/Files.h"
#include "ui/AppScreen.h"
#include "ui/AudioManager.h"
#include "ui/modal/AchievementPopupModal.h"
#include "ui/modal/HelpModal.h"
#include "ui/modal/HelpPages.h"
#include "ui/modal/ModalManager/State.h"
#include "ui/widgets/ActionButtons.h"

#include <algorithm>

namespace {

struct HelpTopic {
    const char* label;
    HelpModalType page;
    std::optional<Tier2Type> career;  // Offered only once that is unlocked.
};

constexpr HelpTopic TOPICS[] = {
    {"Basic Gameplay", HelpModalType::ONBOARDING},       {"Achievements", HelpModalType::ACHIEVEMENTS},
    {"Life Points", HelpModalType::LIFE_POINTS},         {"CEO", HelpModalType::CEO, Tier2Type::CEO},
    {"Hero", HelpModalType::HERO, Tier2Type::HERO},      {"Criminal", HelpModalType::CRIMINAL, Tier2Type::CRIMINAL},
    {"Creator", HelpModalType::TUBER, Tier2Type::TUBER}, {"Musician", HelpModalType::MUSICIAN, Tier2Type::MUSICIAN},
    // With tutorial: the list "Visual Guides".
};

}  // namespace

ModalPtr ModalManager::CreateHelpModal(HelpModalType type, ui::Action onClose) {
    const bool isList = type == HelpModalType::HELP_LIST;
    auto modal = Open<HelpModal>(Turn::AT_ONCE);
    modal->UpdateModal(HelpPageOf(type), isList ? "Close" : "Got it", onClose);
    if (!isList) return modal;

    const auto& unlocked = Account().unlockedTiers;
    for (const HelpTopic& topic : TOPICS) {
        if (topic.career && std::ranges::find(unlocked, *topic.career) == unlocked.end()) continue;
        const HelpPage& page = HelpPageOf(topic.page);
        auto row = std::make_shared<ActionButtonWithDesc>();
        row->UpdateObj({topic.label, page.intro, page.icon});
        modal->AnswerWith(row->button, 0, [this, &topic] { CreateHelpModal(topic.page); });
        modal->sections.Add(row);
    }
    return modal;
}

ModalPtr ModalManager::CreateHelpListModal() { return CreateHelpModal(HelpModalType::HELP_LIST); }

void ModalManager::HandleOnboarding() {
    // With tutorial: closing it starts the main tutorial.
    if (GameController::instance->isFirstLaunch) CreateHelpModal(HelpModalType::ONBOARDING);
}

ModalPtr ModalManager::ShowWhatsNewModal() {
    const auto notes = ParseReleaseNotes(engine::ReadAsset("release_notes.txt"));
    auto modal = Open<HelpModal>(Turn::AS_CURRENT);
    modal->UpdateModal({"newspaper", "What's New", "", notes}, "Close");
    return modal;
}

void ModalManager::QueueAchievementPopup(AchievementPopupData data) {
    AudioManager::instance->PlayAchievedAchievementSFX();
    auto& banner = state->achievementPopupModal;
    if (!banner) AppScreen::instance->overlays.Add(banner = std::make_shared<AchievementPopupModal>());
    banner->Queue(std::move(data));
}
