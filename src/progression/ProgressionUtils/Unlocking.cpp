// The achievements that open a career, and the celebration when the last of them is reached.
#include "core/SecureGameData.h"
#include "meta/lifepoints/LifePointsManager.h"
#include "meta/lifepoints/LpUtils.h"
#include "progression/ProgressionUtils.h"
#include "progression/ProgressionUtils/Doors.h"
#include "progression/Tier2StaticData.h"
#include "progression/achievements/AchievementManager.h"
#include "ui/Haptics.h"
#include "ui/modal/ModalManager.h"
#include "util/ZtUtils/Constants.h"
#include "util/ZtUtils/RichText.h"
#include "util/ZtUtils/Strings.h"

#include <fmt/format.h>
#include <algorithm>

using namespace ZtUtils;

namespace ProgressionUtils {
namespace {

// A career without achievements, like the Musician, has had nothing completed, so there is nothing
// to celebrate. Sports are left out as well.
bool ShouldShowTierCompleteModal(const Tier2StaticData& career) {
    return IsAvailable(career.type) && !career.requiredAchievements.empty() && !IsT2Sports(career.type);
}

void DisplayTierCompletedModal(const Tier2StaticData& career) {
    std::string title = career.personTitleString, hint;
    ModalButtonList buttons = {{OKAY}};
    if (career.pathItem) {
        const bool isOwned = LpUtils::HasItem(*career.pathItem);
        const std::string item = StringLPColor(LpUtils::GetData(*career.pathItem).name);
        // The hint comes from the table, so its pattern is known only at run time and fmt can't
        // check it when compiling. It must have room for the item first and the title second.
        hint = isOwned ? fmt::format(fmt::runtime(career.itemHint), item, title)
                       : fmt::format("Purchase the <b>{}</b> from <b>Brindle Shop</b>", item);
        const auto showItem = [] { LifePointsManager::instance->ShowShop(LifePointsManager::PATH_ITEMS_TAB); };
        buttons.push_back({isOwned ? "Go to Items" : "Go to Shop", showItem});
    } else {
        // Within the table only the CEO has no item, which is why this branch can give a fixed
        // hint.
        title = StringLPColor(title);
        hint = HowToBecomeCEO();
    }
    const ModalPtr modal = ModalManager::instance->CreateBasicModal(
        "Ascension",
        fmt::format("Congrats, you've completed all the achievements to unlock {}\n\n<i>{}</i>", title, hint),
        career.glitchIcon.value_or("unlock"), buttons, {.showClose = true});
    modal->Celebrate();
    Haptics::Tap();
}

}  // namespace

bool CheckTier2Unlocked(Tier2Type career) { return ReqCountToComplete(career) == 0; }

// Counts what is still open, so 0 means unlocked. That also holds for a career without
// achievements and for one that isn't in the table. With one of the Criminal's two done the result
// is 1.
int ReqCountToComplete(Tier2Type career) {
    const Tier2StaticData* data = GetStaticData(career);
    if (!data) return 0;
    return int(std::ranges::count_if(data->requiredAchievements, std::not_fn(AchievementManager::IsCompleted)));
}

std::string GetT2AchievementHelperText(Tier2Type career) {
    if (IsT2Sports(career)) return "";
    const int count = ReqCountToComplete(career);
    return fmt::format("Complete <u><b>{}</b></u> achievement{} to unlock career", count,
                       ZtUtils::AddSIfPluralOrNone(count));
}

// Compares the achievements of today with the list kept in the account, and adds what is new.
// Nothing is ever taken off the list here.
void CheckCompletedTiers() {
    for (const Tier2StaticData& career : GetValidTier2s()) {
        if (InCompletedTierList(career.type) || !CheckTier2Unlocked(career.type)) continue;
        // Noted before the dialog and whether or not there is one, so that the next check passes
        // the career over and no celebration comes twice.
        Account().unlockedTiers.push_back(career.type);
        if (ShouldShowTierCompleteModal(career)) DisplayTierCompletedModal(career);
    }
}

// Reads the account's list and doesn't count achievements, so a career counts only once
// CheckCompletedTiers has noted it.
bool InCompletedTierList(std::optional<Tier2Type> career) {
    return career && std::ranges::count(Account().unlockedTiers, *career) > 0;
}

}  // namespace ProgressionUtils
