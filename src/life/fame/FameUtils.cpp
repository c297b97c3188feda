/*
 * Turns a life's followers into a level of fame, and that level into a title, a progress bar and
 * perks. Nothing derived is stored: each call starts again from the followers, so the results
 * follow them at once. The curve gives the levels, while titles and perks come from tables keyed
 * by level.
 */
#include "life/fame/FameUtils.h"

#include "core/GameData.h"
#include "life/fame/socialmedia/SocialMediaData.h"
#include "ui/images/HeirloomImgHelper.h"
#include "util/LevelCurve.h"
#include "util/ZtUtils/Formats.h"

#include <algorithm>

namespace {

// Level 1 begins above the first.
constexpr double FAME_REQ_BASE = 2000, FAME_POWER_BASE = 1500;
constexpr LevelCurve CURVE = {FAME_REQ_BASE, FAME_POWER_BASE, FameUtils::MAX_FAME_LEVEL};

struct FameTitle {
    int fromLevel;
    const char* title;
};
// Must stay in rising order, since GetFameTitle lets the last row that fits win.
constexpr FameTitle FAME_TITLES[] = {{0, "Obscure"},      {2, "Familiar Face"},        {4, "Trending Personality"},
                                     {8, "Viral"},        {10, "Public Figure"},       {12, "Celebrity"},
                                     {16, "Global Icon"}, {20, "Greatest of All Time"}};

double FollowersOf(const GameData& life) { return life.socialMediaData ? life.socialMediaData->followers : 0; }

// Built on first use and then kept, which lets GetPerk return a reference into it.
const std::vector<FamePerkData>& AllPerks() {
    using enum FamePerk;
    using HeirloomImgHelper::GetPath;
    static const std::vector<FamePerkData> PERKS = {
        {FREE_CLUB, 2, "vip_bar", "Free Clubbing", "Enter any club for free... cuz you're famous"},
        {FAME_EXCLUSIVE_GIFTS, 4, "vip_gift", "Chic Gifts", "Unlocks some exclusive gifts to buy"},
        {FAME_EXCLUSIVE_HANGOUT, 8, "private_island", "Exclusive Hangouts", "Spend time in new hangout locations"},
        {FAME_FRIEND_ENCOUNTERS, 10, "100_friend", "100% Friends", "Everyone wants to be your friend"},
        {FAME_ZEDEVU_ENCOUNTERS, 12, "100_heart", "Instant Zedevu Matches", "Not a digger at all!"},
        {HEIRLOOM_3, 16, GetPath(HeirloomImg::BLUE_SUEDE_SHOES), "Exclusive Heirloom",
         "Unlocks access to Blue Swayed Shoes"},
        {HEIRLOOM_2, 18, GetPath(HeirloomImg::FANCY_ANCHOR), "Exclusive Heirloom",
         "Unlocks access to Britannia's Anchor"},
        {HEIRLOOM_1, 20, GetPath(HeirloomImg::DIAMOND_GLOVE), "Exclusive Heirloom",
         "Unlocks access to Diamond Studded Glove"},
    };
    return PERKS;
}

}  // namespace

namespace FameUtils {

// Expects the followers plus 1 and takes the 1 off again for the curve. So 1,999 followers arrive
// as 2,000 and are level 0, while 2,000 arrive as 2,001 and go to the curve.
int GetFameLevel(double fame) { return fame > FAME_REQ_BASE ? CURVE.GetLevel(fame - 1) : 0; }

int GetFameLevel(const GameData& gd) { return GetFameLevel(FollowersOf(gd) + 1); }
int GetCurrentFameLevel() { return GetFameLevel(Life()); }

double GetFameRequiredForLevel(int level) { return CURVE.GetExpForLevel(level); }

// Level 9 passes the rows for 0, 2, 4 and 8 and ends as Viral. The first row is also the fallback.
std::string GetFameTitle(int fameLevel) {
    const char* title = FAME_TITLES[0].title;
    for (const FameTitle& row : FAME_TITLES)
        if (row.fromLevel <= fameLevel) title = row.title;
    return title;
}

std::string GetCurrentFameTitle() { return GetFameTitle(GetCurrentFameLevel()); }

double GetFameProgress() {
    const int level = GetCurrentFameLevel();
    // The requirement of a level is where that level ends, so level 3 runs from the figure for 2
    // to the figure for 3. Level 0 has none before it and starts from 0.
    const double from = level == 0 ? 0 : GetFameRequiredForLevel(level - 1), to = GetFameRequiredForLevel(level);
    // Followers can go on growing past the last mark, and the bar then stays at 100.
    return std::clamp((FollowersOf(Life()) - from) / (to - from) * 100, 0.0, 100.0);
}

std::string GetFameProgressString() {
    const int level = GetCurrentFameLevel();
    if (level >= MAX_FAME_LEVEL) return "Max fame level";
    return ZtUtils::NumbersWithCommasShortened(GetFollowers(), false) + "/" +
           ZtUtils::NumbersWithCommasShortened(GetFameRequiredForLevel(level), false);
}

// Capped at the mark of the highest level, so this is a figure for display and not always the true
// count.
double GetFollowers() { return Round(std::min(GetFameRequiredForLevel(MAX_FAME_LEVEL), FollowersOf(Life()))); }

std::vector<FamePerkData> GetPerks() {
    // A copy, so a minor's shorter list, 6 of the 8, leaves the shared one whole.
    std::vector<FamePerkData> perks = AllPerks();
    // Clubs and the dating app open at 18.
    if (Life().IsMinor())
        std::erase_if(perks, [](const auto& data) {
            return data.perk == FamePerk::FREE_CLUB || data.perk == FamePerk::FAME_ZEDEVU_ENCOUNTERS;
        });
    return perks;
}

// Every perk must have a row in AllPerks, as the result of the search is used unchecked. It
// searches the full list, so it also finds the perks that GetPerks leaves out for a minor.
const FamePerkData& GetPerk(FamePerk perk) { return *std::ranges::find(AllPerks(), perk, &FamePerkData::perk); }

bool IsPerkActive(FamePerk perk) { return GetCurrentFameLevel() >= GetPerk(perk).fameLevelRequired; }

}  // namespace FameUtils
