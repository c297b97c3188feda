// The player's own state: refilling social energy, and the list of lasting troubles.
#include "core/stats/PlayerStatusUtils.h"
#include "life/people/SocialManager/Telling.h"
#include "meta/lifepoints/LifePointsManager.h"
#include "online/FirebaseHelper.h"
#include "ui/Theme.h"
#include "ui/lists/GeneralRows.h"
#include "ui/modal/ListModalData.h"

using namespace Telling;
using namespace ZtUtils;

// Does nothing when the energy is already full, so no purchase is begun that would bring nothing.
// The refill itself is handed to LifePointsManager as a callback and doesn't happen in this method
// directly.
void SocialManager::BuySocialEnergyRefill() {
    if (Life().currSocialEnergy >= Life().socialEnergyMax) return;
    LifePointsManager::instance->BuyInstantConsumable(LPItemType::SOCIAL_ENERGY_REFILL, [this] {
        // The energy is reset before the dialog is put together, because the text reads the new
        // amount from the life.
        ResetSocialEnergy();
        FirebaseHelper::LogEvent("refill_social_energy");
        Modals().CreateBasicModal(
            "Topped Up",
            fmt::format("Social energy has been <b>refilled</b>!\n\nYou now have <b>{}</b> Social Energy!",
                        Life().currSocialEnergy),
            "social_energy", {{"Great!"}}, {.showClose = true, .bkgColor = Colors().focusColor});
        // Shows and saves the new state once the refill is done.
        ShowAndSave();
    });
}

void SocialManager::ShowCurrentPlayerStatusModal() {
    // Each status becomes one row, with the lines of its description joined into a single text.
    std::vector<GenericIconListData> rows;
    for (const auto& status : PlayerStatusUtils::GetStatusDisplayDataList(PlayerStatusUtils::GetPlayerStatuses()))
        rows.push_back({status.icon, status.title, CombineStringListToString(status.desc, "\n")});
    // Selection is disabled because the rows are only there to be read.
    Modals().CreateNewListModal({.selectionMode = SelectionMode::DISABLED,
                                 .titleText = "Current Statuses",
                                 .emptyText = "No Statuses",
                                 .dataList = ListOf<GenericIconListObj>(rows)});
}
