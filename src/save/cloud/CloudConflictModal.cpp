/*
 * Fills the modal that shows the cloud's account beside this device's, each with a summary and a
 * list of its lives. The constructor sets only the fixed parts, so UpdateObj has to follow with
 * both accounts before the texts mean anything.
 */
#include "save/cloud/CloudConflictModal.h"

#include "core/SecureGameData.h"
#include "save/SaveSlotUtils.h"
#include "ui/images/SettingsImgHelper.h"

#include <fmt/ranges.h>

namespace {

// Two accounts often have the same figures. Their people tell them apart, and the play time two copies of one life.
std::string LivesOf(const SecureGameData& account) {
    std::vector<std::string> lines;
    for (const SaveSlotData& life : account.saveSlotsList) {
        // Limits the text even if an account from the cloud lists more rows than there are slots.
        if (std::ssize(lines) == SaveSlotUtils::MAX_SAVE_SLOTS) break;
        const int64_t minutes = life.playTimeSeconds / 60;
        // For example, 7500 seconds are 125 minutes, shown as 2h 05m.
        lines.push_back(fmt::format(
            "<b>{} {}</b>,\u00A0{}\nPlayed {}h {:02}m", CleanTypedText(life.firstName, MOST_LETTERS_IN_NAME),
            CleanTypedText(life.surrName, MOST_LETTERS_IN_NAME), life.age, minutes / 60, minutes % 60));
    }
    return fmt::format("{}", fmt::join(lines, "\n"));
}

}  // namespace

CloudConflictModal::CloudConflictModal() {
    SetStory("Conflicting Data", "Different cloud data was found. Which one would you like to use?",
             SettingsImgHelper::GetPath(SettingsIcon::CLOUD_SYNCED));
    closeBtn.SetActive(false);
}

void CloudConflictModal::UpdateObj(const SecureGameData& cloud, const SecureGameData& current) {
    // Equal accounts get here when only the upload mark is unknown to the ledger.
    if (cloud == current)
        descText = "The cloud may hold progress that this device lacks. Which one would you like to use?";
    cloudSummaryText = cloud.GetDataSummary();
    cloudLivesText = LivesOf(cloud);
    currentSummaryText = current.GetDataSummary();
    currentLivesText = LivesOf(current);
}
