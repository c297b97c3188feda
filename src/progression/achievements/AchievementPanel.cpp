/*
 * Builds the achievements tab: it picks the goals that the chosen filter covers, sorts them, and
 * turns them into list rows below a banner that is itself the first row. UpdateTab drives this. It
 * reads the filter from the banner, stores the sorted keys in shownKeys, and refreshes the filter
 * buttons, counts and career button. Scrolling and counting both work from shownKeys, so they
 * match the list as UpdateTab last left it. A row fills itself through UpdateObj from the goal's
 * progress and its static texts, and its arrow buttons call UpdateObj again for another tier.
 */
#include "progression/achievements/AchievementPanel.h"

#include "core/GameData.h"
#include "core/SecureGameData.h"
#include "meta/lifepoints/LpUtils.h"
#include "progression/ProgressionUtils.h"
#include "progression/ProgressionUtils/Doors.h"
#include "progression/Tier2StaticData.h"
#include "progression/achievements/AchievementManager.h"
#include "progression/achievements/AchievementUtils.h"
#include "ui/AudioManager.h"
#include "ui/Haptics.h"
#include "ui/modal/ModalManager.h"
#include "util/ZtUtils.h"

#include <fmt/format.h>
#include <algorithm>
#include <ranges>

using namespace AchievementUtils;
using namespace ProgressionUtils;
using namespace ZtUtils;

namespace {

// What unlocks the career, and once it is unlocked its own.
Keys KeysOfFilter(Tier2Type filter) {
    // A null here means that the filter names no career, and then the goals of the whole static
    // map are returned.
    const Tier2StaticData* career = GetStaticData(filter);
    Keys keys;
    if (!career) {
        for (const auto& [key, tiers] : GetStaticAchievementsMap()) keys.push_back(key);
        return keys;
    }
    // A copy, because the career's own goals may be added below and the static data must stay as
    // it is.
    keys = career->requiredAchievements;
    if (!InCompletedTierList(filter)) return keys;
    // A goal can be both a requirement and of the career's own type. The count check keeps it from
    // getting two rows and being counted twice: requirements A, B and own goals B, C give A, B, C.
    for (const std::string& key : KeysOfType(career->achievementType))
        if (std::ranges::count(keys, key) == 0) keys.push_back(key);
    return keys;
}

// From 0 to 1. Karma can stand on the wrong side of nothing.
double ShareDone(const Achievement& tier) {
    // A completed tier is full whatever the progress says now. Otherwise the quotient also works
    // for a negative goal: with -50 as the maximum, -25 gives 0.5, while 20 gives -0.4 and is
    // raised to 0.
    return tier.isCompleted ? 1 : std::clamp(tier.currentProgress / tier.maxProgress, 0.0, 1.0);
}

// Sorts keys into four groups and joins them. Completed chains that can be claimed lead,
// unfinished ones with some progress follow, then those with none, and completed chains with
// nothing to claim close the list. No key is dropped or repeated, so the result is as long as the
// input.
Keys InDisplayOrder(const Keys& keys) {
    Keys claimable, begun, untouched, claimed;
    for (const std::string& key : keys) {
        const Achievement& chain = GetAchievement(key);
        // IsClaimable is asked only of chains that are completed; an unfinished one is placed by
        // its progress alone.
        if (!chain.AchievementCompleted()) (ShareDone(chain) > 0 ? begun : untouched).push_back(key);
        else (AchievementManager::IsClaimable(key) ? claimable : claimed).push_back(key);
    }
    Keys ordered = claimable;
    // The two unfinished groups are walked backwards: begun goals A, B, C come out as C, B, A. The
    // completed groups keep the order of the keys.
    ordered.insert(ordered.end(), begun.rbegin(), begun.rend());
    ordered.insert(ordered.end(), untouched.rbegin(), untouched.rend());
    ordered.insert(ordered.end(), claimed.begin(), claimed.end());
    return ordered;
}

void ShowHowToBecomeCEO() {
    ModalManager::instance->CreateBasicModal("How To", Italicize(HowToBecomeCEO()), "info", {{OKAY}});
}

}  // namespace

// Fills the whole row from the goal's present state. It runs again whenever an arrow is pressed,
// so it must set every part that depends on the tier, the handlers included.
void AchievementListObj::UpdateObj(const AchievementDispData& data) {
    const Achievement& chain = GetAchievement(data.ID);
    const Achievement& shown =
        data.opensCareer ? chain.GetAchievementFromTier(chain.GetMaxTier()) : chain.GetDisplayTier();
    // Tiers are numbered from 0, so the number serves directly as the index into the static tiers.
    // That index is not checked, which means the static table and the chain must have the same
    // number of tiers.
    const AchievementStaticData& tier = GetStaticAchievementsMap().at(data.ID)[shown.tier];
    icon = tier.iconPath;
    titleText = tier.title;
    descText = tier.description;
    // The number printed is kept in step with the bar. A full share prints the maximum, so 7 out
    // of 5 reads as 5, and an empty share prints 0, so karma of 20 against a goal of -50 does not
    // show up as progress.
    const double share = ShareDone(shown), done = share == 1 ? tier.maxProgress : share > 0 ? shown.currentProgress : 0;
    // Money has cents, which are no progress.
    progressText =
        NumbersWithCommasShortened(std::trunc(done), false) + "/" + NumbersWithCommasShortened(tier.maxProgress, false);
    // The bar is filled in percent, from 0 to 100, while the share runs from 0 to 1.
    progressBar = 100 * share;
    // The highest tier number is one less than the number of tiers. A chain whose last tier is 2
    // gets a scale up to 3, and showing its tier 1 fills 2 stars.
    stars.Offer({.to = chain.GetMaxTier() + 1.0});
    stars = shown.tier + 1;
    completeCG.SetActive(shown.isCompleted);
    checkmarkCG.SetActive(chain.AchievementCompleted());

    // Makes the handler for an arrow. The data is captured by value, since the handler is kept
    // after this call has returned and the reference may no longer hold.
    const auto browse = [this, data](int tierToShow) {
        return [this, data, tierToShow] {
            // The cursor has to move before the row is refilled, because UpdateObj is not told the
            // tier and looks it up from the chain.
            Account().achievements.at(data.ID)->SetCursor(tierToShow);
            // Passes a copy on purpose. UpdateObj replaces the onClick handlers, including the one
            // now running, and with it the captured data. A reference to that data could be dead
            // by the time the later lines read the ID.
            UpdateObj(AchievementDispData(data));
        };
    };
    // A row that states a locked career's requirement is pinned to its last tier. With 0 here both
    // arrows are hidden and there is nothing to browse.
    const int last = data.opensCareer ? 0 : chain.GetLastDisplayTier();
    leftBtn.SetActive(last > 0);
    // At tier 0 the handler below is made for tier -1. Turning the button off here is what keeps
    // that value from reaching SetCursor.
    leftBtn.SetInteractable(shown.tier > 0);
    leftBtn.onClick = browse(shown.tier - 1);
    rightBtn.SetActive(last > 0);
    // The same guard at the upper end: at the last tier that may be displayed, the handler for the
    // tier after it cannot be pressed.
    rightBtn.SetInteractable(shown.tier < last);
    rightBtn.onClick = browse(shown.tier + 1);
    claimBtn.SetActive(AchievementManager::IsClaimable(data.ID));
    // Only the key is captured, by value, so the handler does not depend on the row's data. The
    // claim comes before the manager's UpdateTab, so that whatever is redrawn already counts it.
    claimBtn.onClick = [key = data.ID] {
        Haptics::Tap();
        AudioManager::instance->PlayClaimAchievementSFX();
        AchievementManager::instance->ClaimAchievementLP(key);
        AchievementManager::instance->UpdateTab();
    };
}

AchievementPanel::AchievementPanel() {
    banner->helpButton.onClick = [] { ModalManager::instance->CreateHelpModal(HelpModalType::ACHIEVEMENTS); };
    // Picking a filter rebuilds the list; UpdateTab then asks the banner which one was picked.
    banner->filterButtons.onEnter = [this] { UpdateTab(); };
    // The options are offered before a position is chosen, so that position 0, which is "All",
    // exists when it is set.
    UpdateFilterButtons();
    banner->filterButtons = 0;
}

// Rebuilds the tab for the filter now chosen. The order matters: shownKeys must be replaced before
// the rows are made and before the banner counts them.
void AchievementPanel::UpdateTab() {
    const Tier2Type filter = GetFilterT2Type(banner->filterButtons.Get());
    shownKeys = InDisplayOrder(KeysOfFilter(filter));
    // The banner takes row 0, so the goal at index i of shownKeys stands in row i + 1.
    // ScrollToAchievement relies on this.
    std::vector<ui::List::Entry> entries = {banner};
    // Without static data there is no career to be locked, so "All" shows its goals in the normal
    // way.
    const bool isLocked = GetStaticData(filter) && !InCompletedTierList(filter);
    for (const std::string& key : shownKeys) {
        // The lock flag is part of the map's key because the same goal looks different as a
        // requirement: it shows its last tier and has no arrows. A goal thus has at most two
        // records. A pair not met before yields a null pointer, which the next line fills.
        auto& record = records[{key, isLocked}];
        if (!record) record = std::make_shared<AchievementDispData>(AchievementDispData{key, isLocked});
        entries.push_back(ui::List::Of<AchievementListObj>(record));
    }
    achievementList = std::move(entries);
    achievementList.ScrollTo(-1);
    // Done on each rebuild, since a career may have been unlocked in the meantime and its lock
    // icon must give way to its own.
    UpdateFilterButtons();
    UpdateBannerAndCounts(filter);
}

void AchievementPanel::HandleFilterClick(int position) {
    // UpdateTab takes no argument and reads the position back from the banner, so it has to be set
    // first.
    banner->filterButtons = position;
    UpdateTab();
}

void AchievementPanel::ScrollToAchievement(const std::string& key) {
    const auto found = std::ranges::find(shownKeys, key);
    // One is added for the banner: the third goal has index 2 and stands in row 3. A key that is
    // not in the list scrolls to row 0, the banner.
    achievementList.ScrollTo(found == shownKeys.end() ? 0 : 1 + int(found - shownKeys.begin()));
}

void AchievementPanel::ShowClaimable() {
    // Looks through all goals, not just those shown. If none can be claimed, the filter and the
    // scroll position stay as they are.
    if (std::ranges::none_of(KeysOfFilter(Tier2Type::NONE), AchievementManager::IsClaimable)) return;
    // The filter is changed only if it hides what can be claimed. An empty shownKeys also counts
    // as having none, so this fills the list before its first key is read.
    if (std::ranges::none_of(shownKeys, AchievementManager::IsClaimable)) HandleFilterClick(0);
    ScrollToAchievement(shownKeys.front());
}

// Rebuilds the options in the order of GetFilters, with "All" written by hand in place of the
// first entry. The positions must agree with GetFilterT2Type, which UpdateTab uses to turn a
// position back into a career.
void AchievementPanel::UpdateFilterButtons() {
    std::vector<ui::Option> filters = {{"All", "trophy"}};
    for (const Tier2Type career : GetFilters() | std::views::drop(1))
        filters.push_back({GetT2DisplayString(career), InCompletedTierList(career) ? GetT2Icon(career) : "icon:lock"});
    banner->filterButtons.Offer(std::move(filters));
}

// Fills the banner for the filter. The counts cover shownKeys only, so for a locked career they
// tell how many of its requirements are met.
void AchievementPanel::UpdateBannerAndCounts(Tier2Type filter) {
    const auto outOfAll = [&](auto counts) {
        // Both texts share this form and the same total: 3 matches among 12 goals shown give
        // "3/12".
        return fmt::format("{}/{}", std::ranges::count_if(shownKeys, counts), shownKeys.size());
    };
    banner->completedText = outOfAll(AchievementManager::IsCompleted);
    // Counts the goals that have been claimed, not the points they gave.
    banner->lpText = outOfAll(AchievementManager::IsAchievementClaimed);

    const Tier2StaticData* career = GetStaticData(filter);
    // Only a career that is still locked gets the helper text. For the rest it is set to empty,
    // which also clears what an earlier filter left there, and the next line then hides it.
    banner->placeHolderText = career && !InCompletedTierList(filter) ? GetT2AchievementHelperText(filter) : "";
    banner->placeHolderText.SetActive(!banner->placeHolderText.Get().empty());

    // A locked sport answers with what is missing.
    const bool isOffered = career && IsAvailable(filter) && HasLife() && Life().currentTier2 != filter &&
                           (IsT2Sports(filter) || CheckTier2Unlocked(filter));
    // The button needs a career that is available and not the current one. HasLife comes before
    // Life in the condition, so the current career is read only while there is a life. Sports pass
    // without the unlock check; other careers have to satisfy it.
    banner->bannerBtn.SetActive(isOffered);
    // From here on career is not null, as isOffered includes that test. Leaving early keeps the
    // old label, icon and handler on the button, which is inactive until the lines below set them
    // anew.
    if (!isOffered) return;
    banner->bannerBtn = "Become " + StringLPColor(career->personTitleString);
    // Not every career has a path item, and one without it gets the "info" icon.
    banner->bannerIcon = career->pathItem ? LpUtils::GetData(*career->pathItem).iconPath : "info";
    // The filter is captured by value, so the button acts on the career it was labelled for.
    banner->bannerBtn.onClick = [filter] {
        // For CEO a press only explains how to become one; the other careers go on to
        // OnT2ButtonPressed.
        filter == Tier2Type::CEO ? ShowHowToBecomeCEO() : OnT2ButtonPressed(filter);
    };
}
