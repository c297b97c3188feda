// A record label to ask, and the one that the player has signed with.
#pragma once
#include "ui/lists/BaseListObj.h"
#include "ui/modal/BaseModal.h"
#include "ui/widgets/Sliders.h"

struct LabelRequirement;
struct RecordLabel;

// What a label does for its musicians.
struct RecordLabelBenefits : ui::Screen {
    ui::Text numPlatformsText, numVenuesText, numStudiosText, promoCostText, perfCostText, featuringCostText;
    SCREEN(RecordLabelBenefits, numPlatformsText, numVenuesText, numStudiosText, promoCostText, perfCostText,
           featuringCostText)

    void UpdateObj(const RecordLabel& label);
};

struct LabelRequirementObj : ui::Screen {
    ui::Text nameText, valueText;
    SCREEN(LabelRequirementObj, nameText, valueText)

    void UpdateObj(const LabelRequirement& requirement);
};

struct RecordLabelListObj : SelectableListObj {
    ui::Picture icon;
    ui::Text nameText, tierText;
    StarContainer starContainer{3};
    RecordLabelBenefits benefits;
    ui::List requirements;
    SCREEN(RecordLabelListObj, icon, nameText, tierText, starContainer, benefits, requirements)

    void UpdateObj(const RecordLabel& label);
};

// Also shows what the next label asks. Its yes is to leave.
struct RecordLabelDetailsModal : BaseModal {
    StarContainer starContainer{3};
    RecordLabelBenefits benefits;
    ui::Text nextLabelText;
    RecordLabelListObj nextLabel;
    ui::Button leaveBtn{"Leave Label"};
    SCREEN(RecordLabelDetailsModal, starContainer, benefits, nextLabelText, nextLabel, leaveBtn)

    void UpdateModal(const RecordLabel& recordLabel);
};

ModalPtr CreateRecordLabelDetailsModal(const RecordLabel& recordLabel);
