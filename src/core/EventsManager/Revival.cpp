// Five more years for somebody who has died, bought with life points or an ad.
#include "core/EventsManager.h"
#include "core/GameData.h"
#include "core/SecureGameData.h"
#include "core/creator/CharacterCreatorModal.h"
#include "core/death/DeathModal.h"
#include "core/stats/PlayerStatsManager.h"
#include "core/stats/StatChange.h"
#include "core/texts/Figures.h"
#include "life/people/SocialManager.h"
#include "meta/ads/AdsHelper.h"
#include "meta/lifepoints/LifePointsManager.h"
#include "meta/lifepoints/LpUtils.h"
#include "progression/achievements/AchievementManager.h"
#include "progression/achievements/AchievementUtils.h"
#include "ui/AudioManager.h"
#include "ui/modal/ModalManager.h"
#include "ui/tabs/TabManager.h"
#include "util/ZtUtils/Formats.h"
#include "util/ZtUtils/RichText.h"

#include <fmt/format.h>

namespace {

// The second revival costs twice as much, and so on.
constexpr int FIRST_COST = 5;
constexpr int WATCH_AD = 1;
constexpr int WEAK_BELOW = 6, STRENGTH_REGAINED = 20;

// What the goals still owe: their tab is locked for the dead.
int ClaimLifePoints() {
    const int before = Account().lifePoints;
    for (const auto& [key, tiers] : AchievementUtils::GetStaticAchievementsMap())
        AchievementManager::instance->ClaimAchievementLP(key);
    return Account().lifePoints - before;
}

}  // namespace

int EventsManager::CalcAnotherYearCost() { return FIRST_COST * (Life().anotherYearsInitCount + 1); }

Task<> EventsManager::BuyAnotherYear() {
    const LifeToken life;
    const int claimed = ClaimLifePoints(), cost = CalcAnotherYearCost(), balance = Account().lifePoints;
    const bool isLast = Life().anotherYearsInitCount + 1 == DeathModal::MOST_REVIVALS;
    const std::string shortfall = balance < cost ? fmt::format("You are {} LP short", cost - balance) : "";
    const ModalAnswer answer = co_await ModalManager::instance->CreateLPBuyModal(
        "Purchase",
        fmt::format("Do you want to spend <b>{}</b> to buy <b>Another {} Years</b>?{}\n\n"
                    "<i>You cannot die within them. Your next death earns no life points{}</i>",
                    ZtUtils::StringLPColor(fmt::format("{} LP", cost)), SAFE_YEARS,
                    OnNewLine(ChangeLine("Claimed under Feats", claimed)), isLast ? ", and is final" : ""),
        ZtUtils::NumbersWithCommas(balance), balance < cost ? "" : ZtUtils::NumbersWithCommas(balance - cost),
        "another_year", {{.text = "Buy", .extraText = shortfall}, {"Watch Ad"}, {"Cancel"}});
    if (!life.IsCurrent() || answer.wasDropped) co_return;
    if (answer.button == WATCH_AD) {
        co_await AdsHelper::instance->RequestRewardVideo(AdsHelper::Reward::ANOTHER_YEAR);
    } else if (answer && Account().lifePoints < cost) {
        co_await LifePointsManager::ShowInsufficientLp(fmt::format("<b>Another {} Years</b>", SAFE_YEARS), cost);
    } else if (answer) {
        LpUtils::ChangeLp(-cost, false);
        HandleAnotherYear();
    }
    // For whoever is still dead.
    if (life.IsCurrent()) ShowDeathModal();
}

void EventsManager::HandleAnotherYear() {
    // An ad may pay late, when the obituary is back.
    if (const auto obituary = ModalManager::instance->Find<DeathModal>()) obituary->Close();
    GameData& life = Life();
    life.anotherYearsLeft = SAFE_YEARS;
    life.anotherYearsInitCount++;
    for (const Stat stat : {Stat::health, Stat::happiness})
        if (life.stats.at(stat) < WEAK_BELOW) StatChange::ChangeStat(stat, STRENGTH_REGAINED);
    life.isDead = false;
    // Or when somebody new was about to take this place.
    if (const auto creator = ModalManager::instance->Find<CharacterCreatorModal>()) creator->Close();
    SocialManager::instance->KeepCoupleOfAnAge();
    AddEvent("For some miraculous reason I regained consciousness and continued to live my life...");
    StatChange::PrintStatChanges();
    if (auto missed = TakeMissedSteps(); !missed.empty()) RunYear(std::move(missed));

    PlayerStatsManager::instance->UpdatePlayerStats();
    CheckDeathState();
    SaveLifeAndAccount();
    TabManager::instance->ToggleJailState(Life().isJailed);
    AudioManager::instance->SelectBGM();
}
