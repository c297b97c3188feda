// Behind the home screen's save button: saving by hand, and whether the life also saves by itself.
#pragma once
#include "ui/modal/BaseModal.h"

struct SaveSettingsModal : BaseModal {
    ui::Toggle autoSaveToggle;
    ui::Button manualSaveBtn{"Save"};
    SCREEN(SaveSettingsModal, autoSaveToggle, manualSaveBtn)

    SaveSettingsModal();

private:
    void OnShow() override;
};
