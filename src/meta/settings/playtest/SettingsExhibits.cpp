/*
 * Registers four gallery exhibits that open the settings, game options, gift code and visual
 * guides dialogs without the top bar.
 */
#include "meta/help/HelpListModal.h"
#include "meta/settings/GiftCodes.h"
#include "meta/settings/SettingsManager.h"
#include "ui/gallery/Exhibits.h"

namespace {

void ShowWithCommunity() {
    SettingsManager& settings = *SettingsManager::instance;
    // The sample pages stand in only during the call, so the dialog must read them while it is
    // being built.
    const auto real = std::exchange(settings.communityPages, {{"Twitter"}, {"Discord"}, {"Instagram"}, {"Reddit"}});
    settings.ShowSettingsModal();
    settings.communityPages = real;
}

const Enlist<Exhibit> EXHIBITS = {
    {"Settings", ShowWithCommunity, true},
    {"Game options", [] { SettingsManager::instance->ShowGameOptions(); }},
    {"Gift code", [] { GiftCodes::AskForCode(); }, true},
    {"Visual guides", HelpListModal::ShowUIGuidesListModal, true},
};

}  // namespace
