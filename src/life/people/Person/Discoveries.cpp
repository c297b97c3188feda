// What the player doesn't know about a person at first: their stats, and their taste in gifts.
#include "life/character/BaseStatUtils.h"
#include "life/people/Person.h"
#include "util/ZtUtils.h"
#include "util/ZtUtils/Tables.h"

#include <fmt/ranges.h>

namespace {

// Keeps track of what the player has found out about a person. In the stat map 0 means hidden and
// 1 found out; in the two gift maps a key is a taste and its value tells whether the player knows
// it. Spending time turns over one entry at most, and the gift strings then print that word in
// place of the question marks.
constexpr int MOST_TASTES = 2;
constexpr int STAT_DISCOVERY_CHANCE = 50, LIKE_DISCOVERY_CHANCE = 50;
constexpr Stat STATS_TO_DISCOVER[] = {Stat::health, Stat::intelligence, Stat::charisma, Stat::happiness};

// Types in the opposite map are taken out before the draw, so nobody likes and dislikes the same
// gift. With two of the five named types taken, three are left to draw one or two from.
GiftMap DrawTastes(const GiftMap& opposite) {
    auto types = ZtUtils::GetEnumValues<GiftType>();
    std::erase_if(types, [&](GiftType type) { return opposite.contains(type); });
    GiftMap tastes;
    for (const GiftType type : ZtUtils::GetRandomElementsFromList(types, ZtUtils::RandomRangeInclusive(1, MOST_TASTES)))
        tastes[type] = false;
    return tastes;
}

std::string Describe(const GiftMap& tastes) {
    std::vector<std::string_view> words;
    for (const auto& [type, isKnown] : tastes) words.push_back(isKnown ? NameOf(type) : "????");
    return fmt::to_string(fmt::join(words, ", "));
}

std::string Discovery(const std::string& what) { return ZtUtils::ReplaceStrings("You %gift_discover% " + what); }

}  // namespace

std::string_view NameOf(GiftType type) {
    // The rows have to stay in the order of GiftType, since the type picks the row.
    constexpr std::string_view NAMES[] = {"Practical", "Expensive", "Joke", "Food", "Meaningful"};
    return ZtUtils::RowOf(NAMES, type);
}

void Person::GenerateUnlockableStats() {
    unlockableStats.clear();
    for (const Stat stat : STATS_TO_DISCOVER) unlockableStats[stat] = 0;
}

OrderedMap<Stat, int>& Person::GetUnlockableStats() {
    // An empty map means that nothing was generated yet. The const getter below can't fill it this
    // way.
    if (unlockableStats.empty()) GenerateUnlockableStats();
    return unlockableStats;
}

int Person::GetUnlockableStat(Stat stat) const { return ZtUtils::GetValue(unlockableStats, stat); }

// A new draw replaces the old map and starts with every taste unknown.
void Person::GenerateGiftLikes() { giftLikesMap = DrawTastes(giftDislikesMap); }
void Person::GenerateGiftDislikes() { giftDislikesMap = DrawTastes(giftLikesMap); }

GiftMap& Person::GetGiftLikes() {
    if (giftLikesMap.empty()) GenerateGiftLikes();
    return giftLikesMap;
}

GiftMap& Person::GetGiftDislikes() {
    if (giftDislikesMap.empty()) GenerateGiftDislikes();
    return giftDislikesMap;
}

// Returns the types still to be found out, so an empty result means that the whole map is known.
GiftMap Person::GetUnlockedGiftMap(const GiftMap& map) {
    GiftMap unknown;
    for (const auto& [type, isKnown] : map)
        if (!isKnown) unknown[type] = false;
    return unknown;
}

std::string Person::GetGiftLikesString() { return Describe(GetGiftLikes()); }
std::string Person::GetGiftDislikesString() { return Describe(GetGiftDislikes()); }

std::string Person::HandleSpendTimeUnlocks() {
    // A count of 0 passes this test too.
    if (totalSpendTimeCount % NUM_SPEND_TIME_UNLOCK != 0) return {};

    // A partner's stats show by satisfaction alone, which would hide again what was found out here.
    std::vector<Stat> hidden;
    if (GetRelationship() != Relationship::PARTNER)
        for (const Stat stat : STATS_TO_DISCOVER)
            if (!GetUnlockableStats()[stat]) hidden.push_back(stat);
    // With nothing hidden, as for a partner, or after a failed roll, the turn goes on to the
    // gifts.
    if (ZtUtils::HandleWholeRoll(STAT_DISCOVERY_CHANCE) && !hidden.empty()) {
        const Stat stat = ZtUtils::GetRandomFromList(hidden);
        unlockableStats[stat] = 1;
        return Discovery(
            fmt::format("more about {} <b>{}</b>", HisOrHer(), ZtUtils::ToLower(BaseStatUtils::GetDispName(stat))));
    }

    // Once no dislike is left to find, it is a like without a roll.
    const bool isLike =
        GetUnlockedGiftMap(GetGiftDislikes()).empty() || ZtUtils::HandleWholeRoll(LIKE_DISCOVERY_CHANCE);
    // A reference, so that the discovery below is written to the person and not to a copy.
    GiftMap& tastes = isLike ? GetGiftLikes() : GetGiftDislikes();
    const GiftMap unknown = GetUnlockedGiftMap(tastes);
    if (unknown.empty()) return {};
    const GiftType type = ZtUtils::RandomKeyFromDict(unknown);
    tastes[type] = true;
    return Discovery(fmt::format("that {} {}{} <b>{}</b> gifts", HeOrShe(), isLike ? "like" : "dislike",
                                 GetGender() == Gender::they ? "" : "s", ZtUtils::ToLower(NameOf(type))));
}
