/*
 * Derives levels, tiers and met effects from a running total. Each kind supplies GetLevel and
 * GetExpForLevel, and the progress figures build on them. GainExp reports a changed level to
 * HandleLevelUp, where TieredLevelupable adds the tiers before passing it on. LeveledEffectsList
 * stands apart and picks effects by the value they require.
 */
#include "util/Levels.h"

#include "util/Rounding.h"
#include "util/ZtUtils/Strings.h"

#include <fmt/format.h>

#include <algorithm>

// At level 1 this asks the curve for level 0, so a curve must have an answer for that.
double Levelupable::GetDisplayExp() const { return std::max(0.0, exp - GetExpForLevel(GetCurrLevel() - 1)); }

double Levelupable::GetLevelProgressPCT() const {
    if (GetCurrLevel() >= maxLevel) return 100;
    return GetLevelSpan() > 0 ? GetDisplayExp() / GetLevelSpan() * 100 : 0;
}

std::string Levelupable::GetCurrLevelExpProgressText() const {
    return fmt::format("{}/{}", RoundToLong(GetDisplayExp()), RoundToLong(GetLevelSpan()));
}

void Levelupable::GainExp(double toGain) {
    const int prevLevel = GetCurrLevel();
    // The total changes before the handler runs, so the handler already sees the new level.
    exp += toGain;
    if (GetCurrLevel() != prevLevel) HandleLevelUp(prevLevel, GetCurrLevel());
}

double Levelupable::GetLevelSpan() const { return GetExpForCurrLevel() - GetExpForLevel(GetCurrLevel() - 1); }

void TieredLevelupable::HandleLevelUp(int prevLevel, int currLevel) {
    HandleTieredLevelupableLevelUp(prevLevel, currLevel, GetTier(prevLevel), GetTier(currLevel));
}

std::string TieredLevelupable::GetCurrentTierTitle() const {
    if (tierStaticData.empty()) return {};
    const auto current = tierStaticData.find(GetCurrentTier());
    // The first is the one that was inserted first, not the one with the lowest id.
    return (current == tierStaticData.end() ? tierStaticData.begin() : current)->second.tierName;
}

int TieredLevelupable::GetTier(int level) const {
    int bestId = -1, bestMin = -1;
    for (const auto& [id, tier] : tierStaticData) {
        // The min itself is still outside. With mins 0 and 5, level 5 is in the first tier and
        // level 6 in the second. The highest min below the level wins, in whatever order the tiers
        // stand.
        if (tier.tierLevelRange.min >= level || tier.tierLevelRange.min <= bestMin) continue;
        bestId = id;
        bestMin = tier.tierLevelRange.min;
    }
    return bestId;
}

bool TieredLevelupable::MeetsTierRequirement(int tierID) const {
    const auto tier = tierStaticData.find(tierID);
    return tier != tierStaticData.end() && GetCurrLevel() > tier->second.tierLevelRange.min;
}

static bool IsMet(const LevelData& level, double current) {
    return level.requirementValue >= 0 && level.requirementValue <= current;
}

const LevelData* LeveledEffectsList::GetTopQualifiedTier(double current) const {
    // Searches from the back, so this is the highest requirement met only once GetSortedList has
    // sorted the list.
    const auto top =
        std::find_if(list.rbegin(), list.rend(), [=](const auto& level) { return IsMet(*level, current); });
    return top == list.rend() ? nullptr : top->get();
}

int LeveledEffectsList::GetTotalQualified(double current) const {
    return int(std::ranges::count_if(list, [=](const auto& level) { return IsMet(*level, current); }));
}

std::string LeveledEffectsList::GetTopQualifiedTierTitle(double current) const {
    const LevelData* top = GetTopQualifiedTier(current);
    // The numeral counts all effects met, whatever their titles: three met give III.
    return top ? fmt::format("{} <b>{}</b>", top->title, ZtUtils::IntToRoman(GetTotalQualified(current))) : "";
}

std::string LeveledEffectsList::GetTopQualifiedTierDesc(double current) const {
    const LevelData* top = GetTopQualifiedTier(current);
    return top ? top->GetDesc() : "";
}

const std::vector<std::shared_ptr<LevelData>>& LeveledEffectsList::GetSortedList() {
    // Stable, so effects with equal requirements keep their order and the later one stays on top.
    std::ranges::stable_sort(list, {}, [](const auto& level) { return level->requirementValue; });
    return list;
}
