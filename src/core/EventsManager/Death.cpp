// The roll that everybody makes each year, the end of the player's life, and the ways on from there.
#include "core/EventsManager.h"
#include "core/GameController.h"
#include "core/GameData.h"
#include "core/SecureGameData.h"
#include "core/death/DeathModal.h"
#include "core/death/Obituary.h"
#include "core/death/OldAge.h"
#include "core/generations/GenerationsManager.h"
#include "core/stats/PlayerStatsManager.h"
#include "life/people/Person.h"
#include "meta/ads/AdsHelper.h"
#include "meta/lifepoints/LifePointsManager.h"
#include "meta/settings/SettingsManager.h"
#include "online/FirebaseHelper.h"
#include "save/SaveDataManager.h"
#include "save/SaveSlotUtils.h"
#include "ui/AudioManager.h"
#include "ui/modal/ModalManager.h"
#include "ui/tabs/TabManager.h"
#include "util/ZtUtils/Rolls.h"

namespace {

// In a hundred.
double ChanceOfDeath(int age, int health) {
    if (age < FIRST_AGE_TO_DIE_OF) return 0;
    if (age < 75) return age * age * 0.003;
    if (age < 90) return 100 - 0.7 * health;
    if (age < 110) return 100 - 0.3 * health;
    return 90;
}

void PayLifePoints(GameData& life) {
    life.deathLPGain = life.deathWasSuicide ? 0 : EventsManager::CalcDeathLPGain(life);
    life.currLPGain = 0;
    LifePointsManager::ApplyCurrLpGains(life);
}

// Whoever leaves the list of heirs comes back to the last page.
Task<> ChooseHeir() {
    const LifeToken life;
    ModalManager::instance->ClearAllModalsQueue();
    if (!co_await GenerationsManager::instance->PlayAsChild() && life.IsCurrent())
        EventsManager::instance->ShowDeathModal();
}

}  // namespace

bool EventsManager::IsDead(int age, const OrderedMap<Stat, int>& stats, std::optional<Tier2Type> currTier2) {
    return currTier2 != Tier2Type::HERO && ZtUtils::HandleRoll(ChanceOfDeath(age, stats.at(Stat::health)));
}

bool EventsManager::IsPersonDead(const Person& person) { return IsDead(person.age, person.stats); }

int EventsManager::CalcDeathLPGain(const GameData& life) {
    if (life.anotherYearsInitCount > 0) return 0;
    return life.currLPGain + int(std::ranges::count_if(FORTUNES, [&](double sum) { return life.money > sum; }));
}

void EventsManager::PlayerDeath(bool wasSuicide, const std::string& deathString) {
    GameData& life = Life();
    wasSuicide = wasSuicide && !life.IsMinor();
    if (life.isDead || disableRandomDeath || (life.anotherYearsLeft > 0 && !wasSuicide)) return;

    const Obituary obituary = wasSuicide ? Obituary::OfSuicide(life) : Obituary::Of(life, deathString);
    life.isDead = true;
    life.yearStepsMissed.emplace();
    life.deathWasSuicide = wasSuicide;
    life.deathMsg = obituary.text;
    life.fpDeathMsg = obituary.diaryLine;
    PayLifePoints(life);
    AddDeathToLog();
    AudioManager::instance->StopBgm();
    FirebaseHelper::LogEvent("player_death");

    ModalManager::instance->ClearAllModalsQueue();
    ShowDeathModal();
    CheckDeathState();
    PlayerStatsManager::instance->UpdatePlayerStats();
    SaveLifeAndAccount();
}

void EventsManager::ShowDeathModal() {
    ModalManager& modals = *ModalManager::instance;
    if (!Life().isDead || modals.Find<DeathModal>()) return;

    const auto modal = std::make_shared<DeathModal>();
    modal->UpdateObj(Life());
    modal->AnswerWith(modal->newLifeBtn, 0, [this] { BeginNewLife(); });
    modal->AnswerWith(modal->anotherYearBtn, 1, [this] { BuyAnotherYear(); });
    modal->AnswerWith(modal->playAsChildBtn, 2, [] { ChooseHeir(); });
    modals.Show(modal);
    SettingsManager::instance->AskForRatingAtDeath();
    TabManager::instance->CloseAllPanels();
}

Task<> EventsManager::BeginNewLife() {
    const LifeToken life;
    ModalManager::instance->ClearAllModalsQueue();
    const bool agrees = !GenerationsManager::HasHeir() || co_await DeathModal::AskToLeaveFamily(Life());
    if (!life.IsCurrent()) co_return;
    // A poster may have paid for more years meanwhile.
    if (!agrees || !Life().isDead) co_return ShowDeathModal();

    const auto moveIn = [lifeBefore = Life().id] {
        Account().deletedLives.push_back(lifeBefore);
        ShowNewLife();
    };
    GameController::instance->ShowCharCreation(moveIn, [this, life] {
        if (life.IsCurrent()) ShowDeathModal();
    });
}

Task<> EventsManager::ShowNewLife() {
    const LifeToken life;
    ModalManager::instance->DropAllModals();
    GameController::instance->ResetGameUIState();
    co_await GameController::instance->GenerateWorld(true, false);
    if (!life.IsCurrent()) co_return;
    AdsHelper::instance->HandleAdBetweenLives(false);
    SaveSlotUtils::SaveNewLife();
}

void EventsManager::SaveLifeAndAccount() {
    SaveSlotUtils::UpdateCurrentSaveSlot();
    SaveDataManager::instance->SaveLifeAndAccount();
}

void EventsManager::CheckDeathState() {
    const bool isDead = Life().isDead;
    if (advanceBtn) advanceBtn->SetActive(!isDead);
    if (newGameBtn) newGameBtn->SetActive(isDead);
    TabManager::instance->ToggleSideTabButtons(!isDead);
    if (!isDead) TabManager::instance->LevelLockTabs();
}
