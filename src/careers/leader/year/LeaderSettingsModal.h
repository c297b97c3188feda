// Whether each year ends with a summary.
#pragma once
#include "ui/modal/PathSettingsModal.h"

struct LeaderSettingsModal : PathSettingsModal {
    LeaderSettingsModal();

    ui::Toggle showAnnualSummaryToggle;
    SCREEN(LeaderSettingsModal, showAnnualSummaryToggle)
};
