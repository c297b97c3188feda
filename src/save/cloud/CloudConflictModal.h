// The cloud's saves are not those of this device: the two side by side, and no way out but a choice.
#pragma once
#include "ui/modal/BaseModal.h"

struct SecureGameData;

struct CloudConflictModal : BaseModal {
    ui::Text cloudSummaryText, cloudLivesText, currentSummaryText, currentLivesText;
    ui::Text warningText{"<i>This is irreversible so please choose carefully!</i>"};
    ui::Button cloudDataBtn{"Cloud Data"}, currentDataBtn{"Current Data"};
    SCREEN(CloudConflictModal, cloudSummaryText, cloudLivesText, currentSummaryText, currentLivesText, warningText,
           cloudDataBtn, currentDataBtn)

    CloudConflictModal();
    void UpdateObj(const SecureGameData& cloud, const SecureGameData& current);
};
