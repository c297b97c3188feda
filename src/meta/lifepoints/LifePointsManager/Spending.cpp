// Buying items and consumables, and switching what is owned.
#include "core/GameController.h"
#include "core/GameData.h"
#include "core/SecureGameData.h"
#include "core/stats/PlayerStatsManager.h"
#include "meta/ads/AdsHelper.h"
#include "meta/lifepoints/LifePointsManager.h"
#include "meta/lifepoints/LpUtils.h"
#include "online/FirebaseHelper.h"
#include "progression/ProgressionUtils.h"
#include "save/SaveDataManager.h"
#include "ui/Theme.h"
#include "ui/modal/ModalManager.h"
#include "util/ZtUtils/Formats.h"
#include "util/ZtUtils/RichText.h"

#include <fmt/format.h>

using namespace ZtUtils;
using namespace LpUtils;
using enum LPItemType;

namespace {

// An empty std::function throws when called, and callers may leave an action out.
void Run(const LifePointsManager::Action& action) {
    if (action) action();
}

// "the Webcam", but "Regenerate Houses".
std::string InSentence(const LPItem& item) {
    // A new item whose name is plural or takes no article has to be added here, or its questions
    // would put "the" before it.
    constexpr LPItemType NAMES_WITHOUT_ARTICLE[] = {
        OTHERWORLD_CONNECTIONS, MUSICIAN_GET_NOTICED,    GOVERNANCE_ARCHIVES,
        HAIR_BRIGHT_COLORS,     OUTFITS_BRIGHT_COLORS,   TRAUMA_TEAM_PLAT,
        HOUSE_REROLL,           BASKETBALL_LEAGUE_INTEL, SOCCER_LEAGUE_INTEL};
    return fmt::format("{}<b>{}</b>", std::ranges::count(NAMES_WITHOUT_ARTICLE, item.type) ? "" : "the ",
                       StringLPColor(item.name));
}

std::string WhatItBrings(const LPItem& item) {
    return fmt::format("<i>{}</i>{}", item.description,
                       item.isPathItem ? ProgressionUtils::GetMissingBesideItemLine(item.relatedT2) : "");
}

ModalPtr AskToSpend(const LPItem& item, int cost) {
    // Can't fall below zero after the cost, since both callers turn away a smaller balance first:
    // 120 points and a price of 35 show 120 and 85.
    const int balance = Account().lifePoints;
    return ModalManager::instance->CreateLPBuyModal(
        "Purchase",
        fmt::format("Do you want to spend <b>{}</b> to buy {}?\n\n{}", LPCostString(cost), InSentence(item),
                    WhatItBrings(item)),
        NumbersWithCommas(balance), NumbersWithCommas(balance - cost), item.iconPath, {{"Buy"}, {"Cancel"}});
}

ModalPtr AskToRedeem(const LPItem& item) {
    return ModalManager::instance->CreateLPBuyModal(
        "Free Special Career",
        fmt::format("Do you want to redeem your <b>free special career</b> on the <b>{} item</b>?\n\n{}",
                    StringLPColor(item.name), WhatItBrings(item)),
        "", "", item.iconPath, {{"Buy"}, {"Cancel"}});
}

ModalPtr TellObtained(const LPItem& item) {
    const ModalPtr modal = ModalManager::instance->CreateLPBuyModal(
        "Obtained",
        fmt::format("You've obtained {}!\n\n<i>It is yours in every life, and stays on its shelf in the "
                    "<b>shop</b></i>",
                    InSentence(item)),
        "", "", item.iconPath, {{OKAY}}, false);
    modal->Celebrate();
    return modal;
}

void Charge(const LPItem& item, int cost) {
    FirebaseHelper::LogEvent("lp_buy", "itemName", item.name);
    ChangeLp(-cost, false);
}

}  // namespace

bool LifePointsManager::IsItemFree(LPItemType itemType) const {
    return giveFreePath && GiveFreePath() && IncludedForFreePath(itemType);
}

// One reason is enough to make the price 0; otherwise the record's own applies. The Golden Record
// costs 85, but 0 in a beta with betaFreeMusician; outside a beta that flag changes nothing. The
// Coach's Clipboard goes from 75 to 0 with betaFreeCoach in either case.
int LifePointsManager::GetItemCost(LPItemType itemType) const {
    const bool isFreeInBeta = betaFreeLPItems || (betaFreeMusician && itemType == MUSICIAN_PATH_ITEM) ||
                              (betaFreeProAthlete && (itemType == SOCCER_PRO || itemType == BASKETBALL_PRO));
    const bool isForCoach = itemType == MATCH_SKIPPER || itemType == MATCH_RESCHEDULER || itemType == COACH_PATH;
    const bool isFree =
        IsItemFree(itemType) || (GameController::instance->isBeta && isFreeInBeta) || (betaFreeCoach && isForCoach);
    return isFree ? 0 : GetData(itemType).lpCost;
}

// Checks, asks, checks again, then pays. The parameters are copies because the coroutine can
// outlive the call that started it.
Task<> LifePointsManager::BuyItem(LPItemType itemType, Action onPurchasedSuccess, Action onPurchaseCancel) {
    if (HasItem(itemType)) co_return Run(onPurchasedSuccess);
    // Taken before the first wait, so that it can tell later whether the same life is still being
    // played.
    const LifeToken life;
    const LPItem& item = GetData(itemType);
    const int cost = GetItemCost(itemType);
    if (Account().lifePoints < cost) {
        // An ad watched here doesn't resume the purchase: the cancel action runs, and the item has
        // to be chosen again.
        co_await ShowInsufficientLp(InSentence(item), cost);
        if (life.IsCurrent()) Run(onPurchaseCancel);
        co_return;
    }
    // A price of 0 isn't enough for the free career's question: an item that only a beta makes
    // free is asked about with AskToSpend, at a cost of 0.
    const ModalPtr question = IsItemFree(itemType) ? AskToRedeem(item) : AskToSpend(item, cost);
    const ModalAnswer answer = co_await question;
    if (answer.wasDropped) co_return;
    if (!answer) co_return Run(onPurchaseCancel);
    // What has changed meanwhile is asked anew.
    if (HasItem(itemType) || GetItemCost(itemType) != cost || Account().lifePoints < cost)
        co_return void(BuyItem(itemType, onPurchasedSuccess, onPurchaseCancel));

    // No wait stands between the check above and the save, so no other purchase can slip in
    // between. The value says whether the item is on: a Webcam starts as false, a Money Magnet as
    // true.
    Account().ownedItems[itemType] = !item.isPathItem;
    Charge(item, cost);
    // Comes before the message, so that the purchase stands even if the message is dropped.
    SaveDataManager::instance->SaveSecureOnly(true);
    if (itemType == SOUL_EDITOR) PlayerStatsManager::instance->UpdatePlayerStats();
    const ModalAnswer seen = co_await TellObtained(item);
    if (seen.wasDropped) co_return;
    // The item has been on since it was paid for, so a refusal has to turn it off. A dropped
    // question skips that, and the item stays on.
    if (item.canToggle) co_await ToggleItem(itemType, true, [this, itemType] { SetItemOn(itemType, false); });
    if (life.IsCurrent()) Run(onPurchasedSuccess);
}

Task<> LifePointsManager::BuyInstantConsumable(LPItemType itemType, Action onPurchasedSuccess, Action onPurchaseFail) {
    const LifeToken life;
    const LPItem& item = GetData(itemType);
    const int price = GetConsumablePrice(itemType);
    // Asked before the balance, so that the limit is told rather than a lack of points.
    if (IsUsedUp(itemType)) {
        ModalManager::instance->CreateGenericRedModal(
            "Yearly Limit Reached", item.name + " cannot be used anymore this year. Try again next year!");
        co_return Run(onPurchaseFail);
    }
    if (Account().lifePoints < price) {
        co_await ShowInsufficientLp(InSentence(item), price);
        if (life.IsCurrent()) Run(onPurchaseFail);
        co_return;
    }
    const ModalAnswer answer = co_await AskToSpend(item, price);
    if (answer.wasDropped) co_return;
    if (!answer) co_return Run(onPurchaseFail);
    if (GetConsumablePrice(itemType) != price || Account().lifePoints < price)
        co_return void(BuyInstantConsumable(itemType, onPurchasedSuccess, onPurchaseFail));

    // The price was fixed above, so a count that makes the next one dearer doesn't touch this one.
    AddYearlyConsumedCount(itemType);
    Charge(item, price);
    // Ahead of the save, or the life would be written without what was bought.
    Run(onPurchasedSuccess);
    SaveDataManager::instance->SaveLifeAndAccount();
}

Task<bool> LifePointsManager::ToggleItem(LPItemType itemType, bool toggle, Action onCancel) {
    if (!HasItem(itemType)) co_return false;
    const LPItem& item = GetData(itemType);
    const char* verb = toggle ? "Activate" : "Disable";
    const ModalPtr question = ModalManager::instance->CreateBasicModal(
        toggle ? "Activate" : "Deactivate",
        fmt::format("{} {}?\n\n<i>{}</i>", verb, InSentence(item), item.description), item.iconPath,
        {{verb}, {"Cancel"}}, {.showClose = true, .bkgColor = Colors().lifePoints, .turn = Turn::AS_CURRENT});
    const ModalAnswer answer = co_await question;
    // The caller gets false for a refusal and for a dropped question alike, but only the refusal
    // runs `onCancel`.
    if (!answer) {
        if (!answer.wasDropped) Run(onCancel);
        co_return false;
    }
    SetItemOn(itemType, toggle);
    co_return true;
}

void LifePointsManager::SetItemOn(LPItemType itemType, bool isOn) {
    // Without this, the write below would enter an item that was never bought.
    if (!HasItem(itemType)) return;
    Account().ownedItems[itemType] = isOn;
    SaveDataManager::instance->SaveSecureOnly();
    // Redraws an open shop, so that the row's switch and its word follow.
    UpdateLpDisplay();
}

Task<> LifePointsManager::ShowInsufficientLp(std::string what, int cost) {
    const ModalPtr question = ModalManager::instance->CreateLPBuyModal(
        "Insufficient LP",
        fmt::format("You do not have enough {} to purchase {}.\n\n"
                    "<i>You can also earn LP by playing through different lives!</i>\n\n"
                    "Cost: <b>{}</b>\nCurrent: <b>{}</b>",
                    StringLPColor("Life Points"), what, LPCostString(cost),
                    StringRed(NumbersWithCommas(Account().lifePoints, "LP"))),
        "", "", "no_lp", {{"Watch Ad"}, {"Close"}}, false);
    // Only "Watch Ad" leads on to the ad. Waiting for it holds the caller back, so a cancel action
    // there comes after the ad.
    if (co_await question) co_await AdsHelper::instance->RequestRewardVideo(AdsHelper::Reward::LP);
}
