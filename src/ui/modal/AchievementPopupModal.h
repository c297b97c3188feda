// The banner that slides in at the top with good news, one piece after the other. It is no dialog: nothing waits for
// it.
#pragma once
#include "engine/Loop.h"
#include "ui/modal/ModalData.h"

#include <deque>

struct AchievementPopupModal : ui::Screen {
    ui::Text titleText, descText;
    ui::Picture icon;
    ui::Button btn;  // The banner itself. Locked while it leaves.
    SCREEN(AchievementPopupModal, titleText, descText, icon, btn)

    AchievementPopupModal();
    void Queue(AchievementPopupData data);
    void Clear();

private:
    void ShowNext();
    void Leave();

    std::deque<AchievementPopupData> achievementDisplayQueue;
    engine::Subscription nextStep;  // Only one is ever due, so a banner that was tapped can't cut the next one short.
};
