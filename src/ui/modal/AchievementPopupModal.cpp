/*
 * Shows queued news one banner at a time, driven by a single timer step. Being active means that a
 * banner is up or leaving, so Queue starts the display only when idle. ShowNext and Leave then
 * call each other until the queue is empty.
 */
#include "ui/modal/AchievementPopupModal.h"

#include "core/diary/YearsNews.h"

namespace {

// Three untapped banners take 3 * (4 + 1) = 15 seconds.
constexpr double SECONDS_SHOWN = 4, SECONDS_LEAVING = 1;

}  // namespace

AchievementPopupModal::AchievementPopupModal() { SetActive(false); }

void AchievementPopupModal::Queue(AchievementPopupData data) {
    YearsNews::TellBanner(data.title + "\n" + data.description);
    achievementDisplayQueue.push_back(std::move(data));
    if (!IsActive()) ShowNext();
}

void AchievementPopupModal::Clear() {
    achievementDisplayQueue.clear();
    nextStep = nullptr;
    SetActive(false);
}

void AchievementPopupModal::ShowNext() {
    SetActive(!achievementDisplayQueue.empty());
    if (!IsActive()) return;
    const AchievementPopupData data = std::move(achievementDisplayQueue.front());
    achievementDisplayQueue.pop_front();

    titleText = data.title;
    descText = data.description;
    icon = data.iconPath;
    btn.SetInteractable(true);
    btn.onClick = [this, onTap = data.onTap] {
        // Replaces the pending timer and locks the button, so a second tap can't run onTap again.
        Leave();
        onTap();
    };
    nextStep = engine::After(SECONDS_SHOWN, [this] { Leave(); });
}

void AchievementPopupModal::Leave() {
    btn.SetInteractable(false);
    nextStep = engine::After(SECONDS_LEAVING, [this] { ShowNext(); });
}
