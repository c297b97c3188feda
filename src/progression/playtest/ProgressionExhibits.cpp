// The gallery's dialogs of the shop and of the careers' doors.
#include "meta/ads/AdsHelper.h"
#include "meta/lifepoints/LifePointsManager.h"
#include "progression/ProgressionUtils.h"
#include "progression/T2PrereqCheckData.h"
#include "ui/gallery/Exhibits.h"

namespace {

// The table holds only functions, so no manager is touched while it is built. Their instances must
// exist by the time a dialog is opened. The last row asks for what is missing at that moment, so
// its content follows the current life and account.
const Enlist<Exhibit> EXHIBITS = {
    {"Shop", [] { LifePointsManager::instance->ShowShop(LifePointsManager::SUPPORT_ITEMS_TAB); }, true},
    {"Free career", [] { LifePointsManager::instance->BuyItem(LPItemType::JUSTICE); }, true},
    {"Poster", [] { AdsHelper::instance->RequestRewardVideo(AdsHelper::Reward::LP); }, true},
    {"Prerequisites",
     [] { ProgressionUtils::GenerateMissingPrereqModal(ProgressionUtils::GetMissingT2PrereqData(Tier2Type::LEADER)); },
     true},
};

}  // namespace
