/*
 * Moves the player between lives: creating, switching, replacing and deleting them, while keeping
 * the account's rows in step. Before another life comes in, PutCurrentLifeAway saves the current
 * one and refreshes its row; only when the new one is there is that save forced to the disk.
 * GetSaveSlotData decides whether a slot is free, so a row has to exist for as long as its life
 * does. The longer steps are coroutines that wait for the disk or the player, and the account may
 * change while they wait.
 */
#include "save/SaveSlotUtils.h"

#include "core/EventsManager.h"
#include "core/GameController.h"
#include "core/GameData.h"
#include "core/SecureGameData.h"
#include "life/fame/FameUtils.h"
#include "save/SaveDataManager.h"
#include "save/SaveMessages.h"
#include "save/SaveSlotsModal.h"
#include "save/cloud/CloudServicesHelper.h"
#include "ui/modal/ModalManager.h"
#include "ui/widgets/LoadingSpinner.h"

#include <fmt/format.h>

namespace SaveSlotUtils {
namespace {

void RemoveRow(int slotID) {
    std::erase_if(Account().saveSlotsList, [=](const SaveSlotData& row) { return row.slotId == slotID; });
}

// Before another life may take its place. Only once that has happened is this save forced, since the player can't come
// back to save by hand. Until then one that was made by hand stays as it is.
void PutCurrentLifeAway() {
    SaveDataManager& saves = *SaveDataManager::instance;
    if (!saves.disableSaves) saves.HandleGameSave();
    UpdateCurrentSaveSlot();
}

// What the player is told of a life before it goes, and what the account notes of it afterwards.
struct LifeAtStake {
    std::optional<Guid> id;  // None for one that can't be read.
    int lifePoints = 0;      // What its end would still pay.
};

// A life that can't be read, or whose reading throws, gives no id and 0 life points, so it can
// still be replaced or deleted. A dead one also gives 0, since its end has nothing more to pay.
Task<LifeAtStake> ReadLifeAtStake(int slotID) try {
    const auto spinner = LoadingSpinner::Show();
    const auto life = co_await SaveDataManager::instance->ReadLife(slotID);
    if (!life) co_return LifeAtStake();
    co_return LifeAtStake{life->id, life->isDead ? 0 : EventsManager::CalcDeathLPGain(*life)};
} catch (const std::exception&) { co_return LifeAtStake(); }

// The slot becomes the current one only once its life exists, so closing the creator changes nothing.
void CreateLife(int slotID, std::function<void()> onCreated, std::optional<Guid> lifeBefore = {}) {
    if (HasLife()) PutCurrentLifeAway();
    // Shared through a second pointer, so that finishing and cancelling the creator both release
    // the same hold, whichever copy of the callbacks runs.
    const auto hold = std::make_shared<std::shared_ptr<void>>(SaveDataManager::instance->HoldLifeSaves());
    // The slot being left is noted now, because the current slot changes further down. The hold is
    // released before SaveNewLife, so the new life's first save doesn't fall under it.
    const auto moveIn = [=, slotLeft = GetCurrentSaveSlot()] {
        SaveDataManager::instance->ForceLastSave(slotLeft);
        SaveDataManager::instance->SetGameDataAside(slotID);
        RemoveRow(slotID);
        Account().currentSaveSlot = slotID;
        hold->reset();
        if (lifeBefore) Account().deletedLives.push_back(*lifeBefore);
        SaveNewLife();
        onCreated();
    };
    GameController::instance->ShowCharCreation(moveIn, [hold] { hold->reset(); });
}

void ShowCurrentLife() {
    ModalManager::instance->DropAllModals();
    GameController::instance->ResetGameUIState();
}

Task<> ShowNewLife() {
    const auto spinner = LoadingSpinner::Show();
    // Taken before the world is generated: if the player has moved to another life by then,
    // nothing is saved in this one's name.
    const LifeToken life;
    ShowCurrentLife();
    co_await GameController::instance->GenerateWorld(true, false);
    if (!life.IsCurrent()) co_return;
    SaveDataManager::instance->Save(true);
    CloudServicesHelper::instance->SaveAllToCloud(false);
}

}  // namespace

int GetCurrentSaveSlot() { return Account().currentSaveSlot; }

int GetAvailableSlotId() {
    // With rows for slots 0, 1 and 3 this gives 2; with all five taken, NO_SLOT.
    for (int slotID = 0; slotID < MAX_SAVE_SLOTS; slotID++)
        if (!GetSaveSlotData(slotID)) return slotID;
    return NO_SLOT;
}

SaveSlotData* GetSaveSlotData(int slotID) {
    auto& rows = Account().saveSlotsList;
    const auto row = std::ranges::find(rows, slotID, &SaveSlotData::slotId);
    return row == rows.end() ? nullptr : &*row;
}

SaveSlotData Summarize(const GameData& life, int slotID) {
    // The values go by position, the slot first for the base and then the fields as SaveSlotData
    // declares them. Several neighbours are strings, so a swapped pair would still compile.
    return {{slotID},        life.firstName,       life.surrName,
            life.gender,     life.country,         life.GetJobTitle(),
            life.age,        life.generationNum,   life.isDead,
            life.avatarData, life.playTimeSeconds, FameUtils::GetFameLevel(life)};
}

// The list shows it as "Damaged Save" with the stranger's face and a playtime of "N/A". Generation
// and job are hidden, as they are 0 and empty.
SaveSlotData RowOfDamagedLife(int slotID) { return {{slotID}, "Damaged", "Save"}; }

void ValidateSaveSlots() {
    if (!HasLife() || GetSaveSlotData(GetCurrentSaveSlot())) return;
    UpdateCurrentSaveSlot();
    SaveDataManager::instance->SaveSecureOnly();
}

// An existing row is overwritten in place and so keeps its position; a missing one is added at the
// end. Errors are shown and not passed on, so callers carry on with the row as it was.
void UpdateCurrentSaveSlot() try {
    if (!HasLife()) return;
    SaveSlotData summary = Summarize(Life(), GetCurrentSaveSlot());
    if (SaveSlotData* row = GetSaveSlotData(summary.slotId)) *row = std::move(summary);
    else Account().saveSlotsList.push_back(std::move(summary));
} catch (...) {
    ModalManager::instance->HandleError(std::current_exception(), "Error while trying to update save slot!");
}

void SaveNewLife() {
    UpdateCurrentSaveSlot();
    SaveDataManager::instance->Save(true);
    SaveDataManager::instance->SaveSecureOnly(true);
}

void ShowSaveSlots() {
    GameController::instance->WriteCurrentPlaytime();
    UpdateCurrentSaveSlot();
    ModalManager::instance->Open<SaveSlotsModal>(Turn::PRIORITY);
}

void HandleNewLife(int slotID) {
    // Slots 0 to 4 are allowed, and only without a row, so this way never replaces a life.
    if (slotID < 0 || slotID >= MAX_SAVE_SLOTS || GetSaveSlotData(slotID))
        throw std::logic_error(fmt::format("Save slot {} is not free", slotID));
    CreateLife(slotID, [] { ShowNewLife(); });
}

Task<> CreateLifeInFreeSlot(std::function<void()> onCreated) {
    if (!SaveDataManager::instance->IsAccountLoaded()) co_await SaveDataManager::instance->LoadSecureDataAsync();
    if (!SaveDataManager::instance->IsAccountLoaded()) co_return;
    int slotID = GetAvailableSlotId();
    std::optional<Guid> lifeBefore;
    // With no free slot it is the current life that gives way. Its id is kept only after the
    // player agrees, and is noted as deleted once the new life has moved in.
    if (slotID == NO_SLOT) {
        slotID = GetCurrentSaveSlot();
        const LifeAtStake life = co_await ReadLifeAtStake(slotID);
        if (!co_await SaveMessages::AskToReplace(*GetSaveSlotData(slotID), life.lifePoints)) co_return;
        lifeBefore = life.id;
    }
    CreateLife(slotID, std::move(onCreated), lifeBefore);
}

Task<> HandleSwitchLife(int slotID) {
    if (slotID == GetCurrentSaveSlot()) co_return;
    const auto spinner = LoadingSpinner::Show("Loading Life");
    // Noted before loading, which makes the other slot the current one. ForceLastSave needs the
    // old one.
    const int slotLeft = GetCurrentSaveSlot();
    PutCurrentLifeAway();
    if (!co_await SaveDataManager::instance->LoadGameDataAsync(false, slotID)) {
        if (SaveDataManager::instance->WasUnreadable()) co_return SaveMessages::ShowUnreadable();
        const std::runtime_error error(fmt::format("Error loading game data when switching life to slot: {}", slotID));
        ModalManager::instance->HandleError(std::make_exception_ptr(error), "ERROR LOADING GAME DATA",
                                            "Unfortunately, there was a problem <b>loading the life</b>", true);
        co_return;
    }
    SaveDataManager::instance->ForceLastSave(slotLeft);
    ShowCurrentLife();
    UpdateCurrentSaveSlot();
    SaveDataManager::instance->SaveSecureOnly(true);
    co_await GameController::instance->GenerateWorld(true, false);
}

Task<> DeleteSaveSlot(int slotID) {
    if (!GetSaveSlotData(slotID) || slotID == GetCurrentSaveSlot()) co_return;
    // A copy, since the row may move or go while the player is being asked, and its name is still
    // needed for the message afterwards.
    const SaveSlotData life = *GetSaveSlotData(slotID);
    const auto [id, lifePoints] = co_await ReadLifeAtStake(slotID);
    if (!co_await SaveMessages::AskToDelete(life, lifePoints)) co_return;

    const auto spinner = LoadingSpinner::Show();
    const bool isDeleted = co_await SaveDataManager::instance->DeleteGameData(slotID);
    SaveMessages::ShowDeletion(life, isDeleted);
    // If the file couldn't be deleted, the row stays, so the slot doesn't pass for a free one.
    if (!isDeleted) co_return;
    if (id) Account().deletedLives.push_back(*id);
    RemoveRow(slotID);
    SaveDataManager::instance->SaveSecureOnly(true);
    CloudServicesHelper::instance->SaveAllToCloud(false);
}

}  // namespace SaveSlotUtils
