/*
 * Looks up what life points can buy and reads or changes what the account holds of it. Limits,
 * counts, prices and button states of consumables build on one another, down to a single mapping
 * from item to yearly counter. Counting a use and charging for it are separate steps, so a caller
 * that sells something has to do both.
 */
#include "meta/lifepoints/LpUtils.h"

#include "careers/sports/PlayerSportsData.h"
#include "careers/sports/teams/SportTeam.h"
#include "core/GameData.h"
#include "core/SecureGameData.h"
#include "meta/lifepoints/LifePointsManager.h"
#include "save/SaveDataManager.h"
#include "ui/Theme.h"
#include "util/ZtUtils/Formats.h"
#include "util/ZtUtils/RichText.h"

#include <algorithm>
#include <limits>

using enum LPItemType;

namespace LpUtils {
namespace {

constexpr int YEARLY_LIMIT = 3;

// Null for what isn't counted by the year.
int* YearlyCountOf(LPItemType item) {
    // A case here gives an item its limit, its count and its rising price together, since the
    // functions below all ask this one.
    switch (item) {
        case SOCIAL_ENERGY_REFILL:
            return &Account().yearlySocialEnergyRefills;
        case MUSICIAN_FOCUS_REFILL:
            return &Account().yearlyFocusRefills;
        case HOUSE_REROLL:
            return &Account().houseRerollCount;
        default:
            return nullptr;
    }
}

}  // namespace

const LPItem& GetData(LPItemType item) {
    // Shop items are searched first. The result refers to the entry inside the table, not to a
    // copy.
    for (const auto* table : {&GetShopItems(), &GetConsumables()})
        if (const auto found = std::ranges::find(*table, item, &LPItem::type); found != table->end()) return *found;
    throw std::logic_error("Life points buy no item number " + std::to_string(int(item)));
}

std::optional<LPItemType> GetItemForT2Type(Tier2Type career) {
    // An item can be related to a career without opening it, hence the check of isPathItem. The
    // first match wins.
    for (const LPItem& item : GetShopItems())
        if (item.isPathItem && item.relatedT2 == career) return item.type;
    return {};
}

bool HasItem(LPItemType item) { return Account().ownedItems.contains(item); }

bool IsItemOn(LPItemType item) { return HasItem(item) && Account().ownedItems.at(item); }

void ChangeLp(int lpChange, bool shouldSave) {
    int& balance = Account().lifePoints;
    // The sum is made in 64 bits, so it can't overflow before it is clamped: 10 LP with a change
    // of -25 gives 0, and a balance at the int maximum stays there.
    balance = int(std::clamp<int64_t>(int64_t(balance) + lpChange, 0, std::numeric_limits<int>::max()));
    LifePointsManager::instance->UpdateLpDisplay();
    if (shouldSave) SaveDataManager::instance->SaveSecureOnly();
}

bool GiveFreePath() { return !HasItem(JUSTICE) && !HasItem(OUTLAW_MASK); }

bool IncludedForFreePath(LPItemType item) { return item == JUSTICE || item == OUTLAW_MASK; }

int GetConsumeLimit(LPItemType item) { return YearlyCountOf(item) ? YEARLY_LIMIT : 0; }

int GetConsumedCount(LPItemType item) {
    // These slots belong to the player's team, not to the year: they raise the price, yet the item
    // has no limit. Without a life or a team the count is 0.
    if (item == SPONSOR_SLOT_EXPAND) {
        const TeamPtr team = HasLife() ? SportsUtils::GetPlayerProTeam() : nullptr;
        return team ? team->expandedSlots : 0;
    }
    const int* count = YearlyCountOf(item);
    return count ? *count : 0;
}

int GetConsumablePrice(LPItemType item) { return GetData(item).lpCost * (GetConsumedCount(item) + 1); }

bool IsUsedUp(LPItemType item) {
    const int limit = GetConsumeLimit(item);
    // Without the test for a limit above 0, an unlimited item with no uses would count as used up,
    // as 0 >= 0.
    return limit > 0 && GetConsumedCount(item) >= limit;
}

void SetUsable(ui::Button& button, LPItemType item, bool isNeeded) {
    const bool isUsedUp = IsUsedUp(item);
    button.SetInteractable(isNeeded && !isUsedUp, isUsedUp ? "Next year" : "");
}

void AddYearlyConsumedCount(LPItemType item) {
    // Items without a yearly counter are left alone. Nothing is saved here.
    if (int* count = YearlyCountOf(item)) ++*count;
}

Color GetLpButtonColor(LPItemType item, std::optional<Color> owned) {
    const ThemeDataClass& theme = Colors();
    return HasItem(item) ? owned.value_or(theme.buttons) : theme.lifePoints2;
}

std::string LPCostString(int amount) { return ZtUtils::StringLPColor(ZtUtils::NumbersWithCommas(amount, "LP")); }

}  // namespace LpUtils
