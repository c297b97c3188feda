#include "save/SaveSettingsModal.h"

#include "engine/Loop.h"
#include "engine/Preferences.h"
#include "save/SaveDataManager.h"
#include "save/SaveMessages.h"
#include "save/SaveSlotUtils.h"
#include "ui/widgets/LoadingSpinner.h"
#include "util/ZtUtils/Constants.h"

namespace {

// Long enough to be seen, however quick the disk is.
constexpr double LEAST_SPINNER_SECONDS = 0.5;

Task<> HandleManualSave() {
    const auto spinner = LoadingSpinner::Show();
    const Task<bool> save = SaveDataManager::instance->SaveNow();
    co_await engine::Seconds(LEAST_SPINNER_SECONDS);
    if (co_await save) SaveMessages::ShowSaved();
    else SaveMessages::ShowNotSaved(Turn::AS_CURRENT);
}

}  // namespace

SaveSettingsModal::SaveSettingsModal() {
    SetStory("Save Settings", "", "save");
    autoSaveToggle.onEnter = [this] {
        // What was played until now was to be saved, and may still be waiting for its turn.
        if (!autoSaveToggle.Get()) SaveDataManager::instance->ForceLastSave(SaveSlotUtils::GetCurrentSaveSlot());
        engine::Preferences::SetInt(ZtUtils::PREF_AUTO_SAVE, autoSaveToggle.Get());
    };
    manualSaveBtn.onClick = [] { HandleManualSave(); };
}

void SaveSettingsModal::OnShow() { autoSaveToggle = ZtUtils::IsPrefOn(ZtUtils::PREF_AUTO_SAVE); }
