// Points from ads and from lives, and what a new year and a new life reset.
#include "core/GameData.h"
#include "core/SecureGameData.h"
#include "meta/lifepoints/LifePointsManager.h"
#include "meta/lifepoints/LpUtils.h"
#include "online/FirebaseHelper.h"
#include "save/SaveDataManager.h"
#include "ui/Theme.h"
#include "ui/modal/ModalManager.h"
#include "util/ZtUtils/RichText.h"

#include <fmt/format.h>
#include <algorithm>

namespace {

// Far more than there are slots, so that no life that can still be loaded is forgotten soon.
constexpr size_t PAID_LIVES_KEPT = 50;

bool HasPaid(const GameData& life) { return std::ranges::count(Account().paidLives, life.id) > 0; }

// The game was ended between writing the death and writing the account, whose list of lives still has it alive.
bool IsOwed(const GameData& life) {
    const SecureGameData& account = Account();
    const auto row = std::ranges::find(account.saveSlotsList, account.currentSaveSlot, &SaveSlotData::slotId);
    return life.isDead && row != account.saveSlotsList.end() && !row->isDead && !HasPaid(life);
}

}  // namespace

void LifePointsManager::Advance() {
    SecureGameData& account = Account();
    int used = 0;
    for (int* count : {&account.yearlySocialEnergyRefills, &account.yearlyFocusRefills, &account.houseRerollCount})
        used += std::exchange(*count, 0);
    if (used > 0) SaveDataManager::instance->SaveSecureOnly();
}

void LifePointsManager::ResetForLife() {
    if (LpUtils::HasItem(LPItemType::JUSTICE))
        Account().ownedItems[LPItemType::JUSTICE] = Life().currentTier2 == Tier2Type::HERO;
    UpdateLpDisplay();
}

void LifePointsManager::HandleRewardedLpGain(int gain) {
    LpUtils::ChangeLp(gain, false);
    SaveDataManager::instance->SaveSecureOnly(true);
    ModalManager::instance->CreateGenericConfirmModal(
        "Knowledge",
        fmt::format("Viewing the world from another perspective has <b>gained</b> you {}!",
                    ZtUtils::StringLPColor(fmt::format("{} Life Points", gain))),
        "lp_icon", {}, Turn::AS_CURRENT, Colors().lifePoints);
}

void LifePointsManager::PayWhatIsOwed(GameData& life) {
    if (life.deathLPGain == 0 || !IsOwed(life)) return;
    ApplyCurrLpGains(life);
    SaveDataManager::instance->SaveSecureOnly(true);
}

void LifePointsManager::ApplyCurrLpGains(GameData& life) {
    if (HasPaid(life)) life.deathLPGain = 0;
    if (life.deathLPGain == 0) return;
    auto& paid = Account().paidLives;
    paid.push_back(life.id);
    if (paid.size() > PAID_LIVES_KEPT) paid.erase(paid.begin());
    LpUtils::ChangeLp(life.deathLPGain, false);
    FirebaseHelper::LogEvent("LP_gain", "amount", life.deathLPGain);
}
