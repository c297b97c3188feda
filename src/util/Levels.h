// The arithmetic of everything that gathers experience and rises in levels and tiers. Each kind brings its own curve.
#pragma once
#include "util/Fields.h"
#include "util/OrderedMap.h"
#include "util/Ranges.h"

#include <memory>
#include <string>
#include <vector>

struct Levelupable {
    virtual ~Levelupable() = default;

    virtual int GetLevel(double /*withExp*/) const { return -1; }
    // Where that level ends and the next begins.
    virtual double GetExpForLevel(int /*level*/) const { return -1; }
    // Once for a gain or a loss that changes the level, by however many.
    virtual void HandleLevelUp(int /*prevLevel*/, int /*currLevel*/) {}

    int GetCurrLevel() const { return GetLevel(exp); }
    int NextLevel() const { return GetCurrLevel() + 1; }
    double GetExpForCurrLevel() const { return GetExpForLevel(GetCurrLevel()); }
    // What has been gathered within the current level.
    double GetDisplayExp() const;
    double GetLevelProgressPCT() const;
    // "35/120"
    std::string GetCurrLevelExpProgressText() const;
    void GainExp(double toGain);
    bool HasLeveledUp(double previousExp, double newExp) const { return GetLevel(previousExp) != GetLevel(newExp); }

    double exp = 0;
    int maxLevel = 0;
    FIELDS(exp, maxLevel)

private:
    double GetLevelSpan() const;
};

struct TierData {
    std::string tierName;
    IntRange tierLevelRange;  // The tier begins one level above its min.
    FIELDS(tierName, tierLevelRange)
};

struct TieredLevelupable : Levelupable {
    void HandleLevelUp(int prevLevel, int currLevel) override;
    // Below all tiers, the name of the first.
    virtual std::string GetCurrentTierTitle() const;
    virtual void HandleTieredLevelupableLevelUp(int prevLevel, int currLevel, int prevTier, int currTier) = 0;

    // -1 below all tiers.
    int GetTier(int level) const;
    int GetCurrentTier() const { return GetTier(GetCurrLevel()); }
    // Nobody meets a tier that doesn't exist.
    bool MeetsTierRequirement(int tierID) const;
    bool HasIncreasedTier(int prevLevel) const { return GetTier(prevLevel) < GetCurrentTier(); }

    // By their ids. The constructor of each kind fills it, so it isn't saved.
    OrderedMap<int, TierData> tierStaticData;
};

// An effect that one has from some value on.
struct LevelData {
    virtual ~LevelData() = default;
    virtual std::string GetDesc() const = 0;

    double requirementValue = 0;  // A negative one is never met.
    std::string title;
};

struct LeveledEffectsList {
    // The last one in the list that is met, or null.
    const LevelData* GetTopQualifiedTier(double current) const;
    int GetTotalQualified(double current) const;
    // "Scouting <b>III</b>". Both are empty while none is met.
    std::string GetTopQualifiedTierTitle(double current) const;
    std::string GetTopQualifiedTierDesc(double current) const;
    // Sorts the list itself, the lowest requirement first.
    const std::vector<std::shared_ptr<LevelData>>& GetSortedList();

    std::vector<std::shared_ptr<LevelData>> list;
};
