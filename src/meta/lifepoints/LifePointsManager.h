// Sells what life points buy, and pays out those that are earned. Every purchase asks first, or says why it can't be.
// Five more years for the dead are in core/EventsManager/Revival.cpp.
#pragma once
#include "meta/lifepoints/LPItemType.h"
#include "util/BnSingletonManager.h"
#include "util/Task.h"

#include <functional>
#include <string>

struct GameData;
struct LifePointShopModal;

class LifePointsManager : public BnSingletonManager<LifePointsManager> {
public:
    using Action = std::function<void()>;
    static constexpr int PATH_ITEMS_TAB = 0, SUPPORT_ITEMS_TAB = 1;

    void OnAwake() override;
    // What gets dearer with each use starts again at its first price.
    void Advance() override;
    // Another life has come on the screen.
    void ResetForLife();

    // Spending. Of the two actions one runs, unless the life ends or is left meanwhile.

    // An item that is owned already succeeds at once.
    Task<> BuyItem(LPItemType itemType, Action onPurchasedSuccess = {}, Action onPurchaseCancel = {});
    void CheckAndBuyLpItem(LPItemType itemType, Action onSuccess) { BuyItem(itemType, std::move(onSuccess)); }
    // The price and what `onPurchasedSuccess` does to the life are saved together.
    Task<> BuyInstantConsumable(LPItemType itemType, Action onPurchasedSuccess, Action onPurchaseFail = {});
    // True when it was switched.
    Task<bool> ToggleItem(LPItemType itemType, bool toggle, Action onCancel = {});
    // The same without a question.
    void SetItemOn(LPItemType itemType, bool isOn);
    bool IsItemFree(LPItemType itemType) const;
    int GetItemCost(LPItemType itemType) const;
    // Says that the points don't reach for `what`, as a sentence names it, and offers an ad. Ends when both are over.
    static Task<> ShowInsufficientLp(std::string what, int cost);

    // Earning

    void HandleRewardedLpGain(int gain);
    // Pays the `deathLPGain` of a life that has ended, unless that life has paid before. The caller saves.
    static void ApplyCurrLpGains(GameData& life);
    // For a life that has just been loaded, before its row in the list of lives is brought up to date.
    static void PayWhatIsOwed(GameData& life);

    // Showing

    void UpdateLpDisplay();
    // Without a tab, on the one that it was left on.
    void ShowShop(int tabIndex = -1);
    void CloseShop();

    bool giveFreePath = true;
    // For testers. All but the coach's work only in a beta.
    bool betaFreeLPItems = false, betaFreeMusician = false, betaFreeProAthlete = false, betaFreeCoach = false;

private:
    std::shared_ptr<LifePointShopModal> shopModal;
};
