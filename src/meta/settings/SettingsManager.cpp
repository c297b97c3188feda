/*
 * Opens the settings dialogs and carries out what their buttons ask for, logging an event for most
 * of these. The home screen's settings button leads here, and the settings dialog calls back into
 * the same object. Sharing and rating go through `store`, with build settings supplying the
 * addresses and the remote config choosing how ratings are asked for.
 */
#include "meta/settings/SettingsManager.h"

#include "BuildSettings.h"
#include "core/SecureGameData.h"
#include "core/actions/Telling.h"
#include "meta/settings/GameOptionsModal.h"
#include "meta/settings/SettingsModal.h"
#include "online/FirebaseHelper.h"
#include "online/RemoteConfigHelper.h"
#include "save/SaveDataManager.h"
#include "save/SaveSlotUtils.h"
#include "ui/home/HomeScreenManager.h"

using Telling::Modals;

SettingsManager::SettingsManager()
    : communityPages{{"Twitter", BuildSettings::TWITTER_PAGE},
                     {"Discord", BuildSettings::DISCORD_PAGE},
                     {"Instagram", BuildSettings::INSTAGRAM_PAGE},
                     {"Reddit", BuildSettings::REDDIT_PAGE}} {
    // The settings dialog makes a row for each page left, so a page without an address gets no
    // button.
    std::erase_if(communityPages, [](const CommunityPage& page) { return page.address.empty(); });
}

void SettingsManager::OnAwake() {
    HomeScreenManager::instance->Offer(&HomeScreenManager::settingsBtn, [this] { ShowSettingsModal(); });
}

void SettingsManager::ShowSettingsModal() {
    // Comes before the event, so a second press while the dialog is open neither stacks another
    // nor counts as a showing.
    if (Modals().Find<SettingsModal>()) return;
    FirebaseHelper::LogEvent("show_settings");
    Modals().Open<SettingsModal>(Turn::AT_ONCE);
}

void SettingsManager::HideSettingsModal() {
    if (const auto modal = Modals().Find<SettingsModal>()) modal->Close();
}

void SettingsManager::ShowGameOptions() {
    FirebaseHelper::LogEvent("game_options");
    Modals().Open<GameOptionsModal>(Turn::AT_ONCE);
}

void SettingsManager::ShowSaveSlotListModal() { SaveSlotUtils::ShowSaveSlots(); }

void SettingsManager::ShareGame() {
    FirebaseHelper::LogEvent("settings_share_game");
    const std::string androidPage = BuildSettings::ANDROID_STORE_PAGE;
    // The Android page is used only on Android and only if the build has one; otherwise the
    // general store page is shared.
    store->Share(ZtUtils::IsAndroid() && !androidPage.empty() ? androidPage : BuildSettings::STORE_PAGE);
}

void SettingsManager::RateGame() {
    FirebaseHelper::LogEvent("settings_rate_us");
    RemoteConfigHelper::instance->useNewRatings ? store->ShowStorePage() : ZtUtils::GoToGameStorePage();
}

void SettingsManager::AskForRatingAtDeath() {
    if (!RemoteConfigHelper::instance->showRatingsOnDeath || !Life().InT2Career() || Account().hasRated) return;
    // Set and saved before the request, so the player isn't asked again even if the game closes
    // meanwhile. It records that they were asked, not that they rated.
    Account().hasRated = true;
    SaveDataManager::instance->SaveSecureOnly();
    store->RequestRating();
}
