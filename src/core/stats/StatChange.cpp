/*
 * Applies changes to the player's stats, keeps them in range and notes them for the dialog and the
 * diary. ChangeStat adds only what WhatFits leaves of a change, and then looks at health, which
 * can end the life or bring a warning. The notes pile up in changeHistory, one for each stat,
 * until a text is built with clearing or they are cleared outright.
 */
#include "core/stats/StatChange.h"

#include "core/EventsManager.h"
#include "core/GameData.h"
#include "core/texts/Figures.h"
#include "progression/achievements/AchievementManager.h"
#include "ui/modal/ModalManager.h"
#include "util/ZtUtils/Strings.h"

#include <fmt/format.h>

#include <algorithm>

namespace {

constexpr int MAX_STAT = 100, MAX_KARMA = 50;
// Has to stay below LEAST_HEALTH_OF_CHILD, which is 20, or children would be warned as well.
constexpr int LOW_HEALTH = 15;

// A life that is spared here keeps its health of 0, and the next change that leaves it at 0 leads
// here again.
void DieOfPoorHealth() {
    // Only a deliberate end passes the years that were bought, and this is none, whatever the mood.
    if (Life().anotherYearsLeft > 0) return;
    // A hero's end is the villain's doing, or fate's, whatever the mood.
    if (Life().currentTier2 == Tier2Type::HERO) return EventsManager::instance->PlayerDeath();
    EventsManager::instance->PlayerDeath(Life().isDepressed, "unhealthy and died due to <b>poor health</b>.");
}

void WarnOfLowHealth() {
    // Sets the flag and gives back its old value, so only the first call gets past this line.
    if (std::exchange(StatChange::instance->healthWarningShown, true)) return;
    // Nothing of it can be had in jail. No child gets here: see LEAST_HEALTH_OF_CHILD.
    const char* cure = Life().currentTier2 == Tier2Type::HERO
                           ? "Each year of hero <b>training</b> heals you, for free."
                           : "Every year at a gym helps, and so does the extra class Combat Basics.";
    const std::string help = Life().isJailed
                                 ? ""
                                 : std::string(cure) +
                                       " Injuries, depression, life on the street and an unhealthy weight make "
                                       "it worse.\n\n";
    ModalManager::instance->CreateGenericRedModal(
        "Health Issues!",
        fmt::format("Your <b>health</b> has deteriorated to dangerously low levels!\n\n{}<i>Health of <b>0</b> will "
                    "cause <b>death</b>.</i>",
                    help),
        "health", {}, Turn::NORMAL);
}

}  // namespace

void StatChange::ChangeStat(Stat stat, int change) {
    GameData& life = Life();
    const int before = life.stats.at(stat), after = before + WhatFits(stat, change);
    life.stats[stat] = after;
    // Notes what was asked for and not what fitted: at 98, a change of 5 raises the stat by 2 and
    // is told as 5. A change that moves nothing leaves no note.
    if (after != before) instance->changeHistory[stat] = change;

    if (stat != Stat::health || life.isDead) return;
    if (after == 0) DieOfPoorHealth();
    else if (after <= LOW_HEALTH) WarnOfLowHealth();
}

std::string StatChange::FormattedChangeString(Stat stat, int change) {
    return FormattedChangeString(ZtUtils::ToTitleCase(ZtUtils::EnumName(stat)), change);
}

std::string StatChange::FormattedChangeString(std::string_view label, int change) { return ChangeLine(label, change); }

std::string StatChange::GetStatChangeString(bool shouldClear) {
    std::string labels;
    for (const auto& [stat, change] : instance->changeHistory) labels += FormattedChangeString(stat, change) + " ";
    if (!shouldClear) return labels;
    // The labels are already built, so clearing can't lose them. A call that only reads skips the
    // achievements too.
    ClearChangeHistory();
    AchievementManager::CheckStatAchievements();
    return labels;
}

void StatChange::PrintStatChanges() {
    if (HasStatChange()) EventsManager::AddEvent(GetStatChangeString(true), 1);
}

// A child with health 30 who should lose 25 would be at 5, is held at 20, and so loses 10. A value
// that is already out of range is pulled back in, so even a change of 0 can give something else.
int StatChange::WhatFits(Stat stat, int change) {
    const int before = Life().stats.at(stat);
    return InPlayersRange(stat, GetStatChangedValue(-MAX_STAT, MAX_STAT, before, change)) - before;
}

int StatChange::GetStatChangedValue(int min, int max, int currentValue, int change) {
    // Added in 64 bits, so that a huge change can't overflow before it is clamped. The minimum
    // must not exceed the maximum.
    return int(std::clamp<int64_t>(int64_t(currentValue) + change, min, max));
}

int StatChange::InRange(Stat stat, int value, bool isChild) {
    if (stat == Stat::karma) return std::clamp(value, -MAX_KARMA, MAX_KARMA);
    return std::clamp(value, isChild && stat == Stat::health ? LEAST_HEALTH_OF_CHILD : 0, MAX_STAT);
}

int StatChange::InPlayersRange(Stat stat, int value) {
    return InRange(stat, value, EventsManager::instance->IsChildhood());
}
