/*
 * Joins the separate goal lists into one table, once, and fits saved progress to it. The table
 * drives everything about achievements here: blank chains are made from it for goals that an
 * account has not begun, and saved chains are rebuilt to its shape. Lookups read the current
 * account first and fall back on the blanks, so asking about a goal never writes to the account.
 * The career filters are a separate list, also built once, whose positions are translated to
 * careers and back.
 */
#include "progression/achievements/AchievementUtils.h"

#include "core/SecureGameData.h"
#include "progression/Tier2StaticData.h"
#include "progression/achievements/AchievementTable/Goals.h"
#include "util/ZtUtils/Enums.h"

#include <algorithm>

namespace AchievementUtils {
namespace {

// Flattens goals into rows by key. A key is only created when a tier is pushed, so a goal without
// tiers leaves no entry, and each entry has at least one row. KeysOfType and SyncWithStaticData
// rely on that when they take the first tier without a check.
OrderedMap<std::string, Tiers> JoinRuns() {
    OrderedMap<std::string, Tiers> table;
    // The lists are functions of one signature, called here one after another. Rows keep the order
    // in which their tiers are listed, and that position becomes the tier number in a chain. A
    // tier without an icon takes its goal's.
    for (const auto run : {FirstGoals, CareerGoals, MusicGoals, SportsGoals, HomeGoals})
        for (const Goal& goal : run())
            for (const Goal::Tier& tier : goal.tiers)
                table[goal.key].push_back(
                    {goal.type, tier.title, tier.description, tier.icon ? tier.icon : goal.icon, tier.threshold});
    return table;
}

// Makes one chain for each key of the table with no saved progress behind it, so its tiers start
// at 0, neither completed nor announced.
OrderedMap<std::string, std::shared_ptr<Achievement>> GetDefaultAchievements() {
    OrderedMap<std::string, std::shared_ptr<Achievement>> blanks;
    for (const auto& [key, tiers] : GetStaticAchievementsMap()) blanks[key] = SyncWithStaticData(tiers);
    return blanks;
}

}  // namespace

const OrderedMap<std::string, Tiers>& GetStaticAchievementsMap() {
    // Built on the first call rather than at program start, and kept from then on. References to
    // the table and its rows therefore stay valid, and the event names in the descriptions are
    // fixed at that moment.
    static const auto TABLE = JoinRuns();
    return TABLE;
}

// Scans the whole table and returns a new list, which is empty if no goal has the type. The first
// row speaks for the goal, since JoinRuns copies the goal's type into each of its rows.
Keys KeysOfType(AchievementType type) {
    Keys keys;
    for (const auto& [key, tiers] : GetStaticAchievementsMap())
        if (tiers.front().achievementType == type) keys.push_back(key);
    return keys;
}

// Walks the rows and the saved chain in step and builds new nodes, leaving the saved ones
// untouched. Progress and flags come from the saved tier at the same position, the threshold from
// the table, so a changed threshold reaches old accounts. With rows of 1, 5 and 10 and two saved
// tiers at 7, the third node starts at 7 of 10 with both flags false. Saved tiers beyond the last
// row are dropped. The rows must not be empty, or there is no first node to work on at the end.
std::shared_ptr<Achievement> SyncWithStaticData(const Tiers& tiers, const Achievement* saved) {
    std::shared_ptr<Achievement> first;
    // Points at the empty pointer that the next node goes into: first the head, then the nextTier
    // of the node just made. That way the head needs no case of its own.
    std::shared_ptr<Achievement>* place = &first;
    // Lives outside the loop so that the last saved value is still there once the saved chain has
    // run out.
    double progress = 0;
    for (int tier = 0; tier < std::ssize(tiers); tier++) {
        // A tier that the table has gained since goes on from the last saved one, and is still to be announced.
        if (saved) progress = saved->currentProgress;
        *place = std::make_shared<Achievement>(Achievement{.tier = tier,
                                                           .currentProgress = progress,
                                                           .maxProgress = tiers[tier].maxProgress,
                                                           .isCompleted = saved && saved->isCompleted,
                                                           .modalShown = saved && saved->modalShown});
        // Must follow the assignment above, since it takes the address inside the node that was
        // just stored.
        place = &(*place)->nextTier;
        // Becomes null after the last saved tier, which ends the copying for the rows that remain.
        // The pointer owns nothing, so the caller has to keep the saved chain alive during the
        // walk.
        if (saved) saved = saved->nextTier.get();
    }
    // Waits until the whole chain is linked, with each tier's progress and threshold in place.
    first->CheckConditions();
    // Comes after the check so that GetMaxTier reads the chain as the check has left it.
    first->SetCursor(first->GetMaxTier());
    return first;
}

// Touches only keys that are both in the table and in the account, and adds none for goals not
// begun. A key saved with a null pointer gets a blank chain. The old chains are replaced, so a
// reference taken from GetAchievement before this call must not be used after it.
void SyncWithStaticData(SecureGameData& account) {
    for (const auto& [key, tiers] : GetStaticAchievementsMap())
        if (account.achievements.contains(key)) {
            // A reference into the account's map, so that the assignment below replaces the entry
            // itself.
            auto& saved = account.achievements.at(key);
            // The new chain is finished before the assignment lets go of the old one, so the raw
            // pointer holds for the whole walk.
            saved = SyncWithStaticData(tiers, saved.get());
        }
}

// Looks at the current account on each call. The blanks are asked only if nothing is saved, so a
// saved key that the table has dropped still returns its chain instead of throwing.
const Achievement& GetAchievement(const std::string& key) {
    // One set of blanks serves all accounts, which works because they are handed out as const and
    // never stored in an account.
    static const auto BLANKS = GetDefaultAchievements();
    const auto& begun = Account().achievements;
    const auto found = begun.find(key);
    // An entry that exists but holds null counts as not begun.
    return found != begun.end() && found->second ? *found->second : *BLANKS.at(key);
}

// Builds the list once, so positions stay the same while the program runs. They are not the
// careers' enum numbers, because careers without static data are left out: if the second of three
// had none, the third would stand at position 2, right after the first.
const std::vector<Tier2Type>& GetFilters() {
    static const auto FILTERS = [] {
        // Put in before the loop so that position 0 exists and means all achievements, which
        // GetFilterT2TypeIndex relies on.
        std::vector filters = {Tier2Type::NONE};
        for (const Tier2Type career : ZtUtils::GetEnumValues<Tier2Type>())
            if (ProgressionUtils::GetStaticData(career)) filters.push_back(career);
        return filters;
    }();
    return FILTERS;
}

// Accepts any number: a position below 0 or past the end, such as -1, gives NONE and so the
// unfiltered view.
Tier2Type GetFilterT2Type(int position) {
    return position >= 0 && position < std::ssize(GetFilters()) ? GetFilters()[position] : Tier2Type::NONE;
}

// The way back from GetFilterT2Type. A career that has no filter gives 0, the position of NONE, so
// the result is always a valid position.
int GetFilterT2TypeIndex(Tier2Type career) {
    const auto found = std::ranges::find(GetFilters(), career);
    // GetFilters returns the same vector each time, so the iterators from these separate calls may
    // be compared and subtracted.
    return found == GetFilters().end() ? 0 : int(found - GetFilters().begin());
}

// Stops at the first leader goal that is not complete. One not begun is judged by its blank chain,
// so it needs no entry in the account. If the table had no leader goals, the answer would be true.
bool IsAllLeaderAchievementsComplete() {
    return std::ranges::all_of(KeysOfType(AchievementType::LEADER),
                               [](const std::string& key) { return GetAchievement(key).AchievementCompleted(); });
}

// Gives the amateur goals alone, so it is narrower than KeysOfType with SOCCER, which also finds
// the pro ones. The list is kept by hand: a new amateur key in SportsGoals has to be added here
// too.
Keys SportAchievement::Amateur::Soccer::GetAll() {
    return {GOALS, STEALS, PASS, WINS, CAPTAIN, STARTER, HATTRICK, SKILLS};
}

// The short names are looked up in the namespace of the function being defined, so STEALS or
// CAPTAIN here are basketball's keys, not the soccer ones of the same name. This list also has to
// follow the amateur entries in SportsGoals by hand.
Keys SportAchievement::Amateur::Basketball::GetAll() {
    return {POINTS, STEALS, PASS, WINS, CAPTAIN, STARTER, DOUBLEDIGITS, SKILLS};
}

}  // namespace AchievementUtils
