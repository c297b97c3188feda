// Somebody who plays ordinary lives well for what they leave to the account, and what must be true of any account.
#include "core/GameData.h"
#include "core/SecureGameData.h"
#include "life/activities/hobbies/HobbyUtils.h"
#include "meta/lifepoints/LifePointsManager.h"
#include "meta/lifepoints/LpUtils.h"
#include "player/LifeWatcher.h"
#include "player/PlayStyle.h"
#include "progression/ProgressionUtils.h"
#include "progression/SpecialCareers.h"
#include "progression/Tier2StaticData.h"
#include "progression/achievements/AchievementManager.h"
#include "progression/achievements/AchievementUtils.h"

#include <fmt/format.h>

namespace {

using namespace AchievementUtils;
using namespace ProgressionUtils;

// The careers that could be entered today, by an item.
std::set<Tier2Type> OwnedCareers() {
    // A career without a pathItem stays out even if it is unlocked, since only an item is counted
    // as a way in. AccountWatch compares these sets from year to year.
    std::set<Tier2Type> owned;
    for (const Tier2StaticData& career : GetValidTier2s())
        if (career.pathItem && LpUtils::HasItem(*career.pathItem) && CheckTier2Unlocked(career.type))
            owned.insert(career.type);
    return owned;
}

// Chooses kindly, works through the goals that only ask for patience, claims them, and saves up for careers. It watches
// no ad, and buys nothing else.
class Collector : public PlayStyle {
public:
    using PlayStyle::PlayStyle;

    // The order lets one year feed itself: goals reached by ChaseGoals can be claimed at once, and
    // what they pay counts when careers are bought. Jail, childhood and a thin purse stop only the
    // chasing; claiming and buying draw on the account, not on the life's money.
    void SpendTheYear() override {
        if (!Life().isJailed && !Life().IsMinor() && Life().money >= SAVINGS) ChaseGoals();
        Claim();
        // IsWorthBuying reads the balance anew for each career, so a purchase counts against the
        // ones after it. With too few points for two, the earlier row of the table wins.
        for (const Tier2StaticData& career : GetValidTier2s())
            if (IsWorthBuying(career)) Buy(LpUtils::GetData(*career.pathItem));
    }

private:
    static constexpr double SAVINGS = 10'000, WEALTH = 100'000;
    static constexpr int FILMS_A_YEAR = 2;
    static constexpr char SHOP[] = "LifePointShopModal";

    // True means that a button was pressed. A purchase still open here is cancelled, because Buy
    // presses its own confirmation before it leaves the dialogs.
    bool AnswerOwnDialog() override {
        if (Sees("EventModal")) return player.TryPress("modalBtns.0.button");
        if (Title() == "Ascension") return player.TryPress("Okay");
        if (Title() == "Insufficient LP") return player.TryPress("Close");
        return Title() == "Purchase" && Sees("LPBuyModal") && player.TryPress("Cancel");
    }
    bool WantsToGoOnAsChild() override { return true; }
    bool WantsMoreYears() override { return false; }

    // The answer is tried only after the button worked, but AnswerDialogs runs either way, so
    // nothing stays open in front of the next goal.
    void Confirm(const std::string& button, const std::string& answer) {
        if (player.TryPress(button)) player.TryPress(answer);
        AnswerDialogs();
    }

    // The caller checks the money once, on entry, and what is spent here isn't checked against
    // SAVINGS again. Only travel has a bar of its own, at ten times that sum.
    void ChaseGoals() {
        const auto isOpen = std::not_fn(AchievementManager::IsCompleted);
        // One open goal of these four is enough to go through every hobby, so no goal has to be
        // matched to a button number.
        const bool hasHobbyGoal =
            std::ranges::any_of(Keys{DARTS_TIMES, VIDEO_GAME_TIMES, RUN_TIMES, MEAL_TIMES}, isOpen);
        const int hobbies = int(HobbyUtils::hobbyActivitiesStaticDict.size());
        // The tab is opened again before each press, as the dialogs of the last one came in
        // between. The loop ends once it can't be opened.
        for (int hobby = 0; hasHobbyGoal && hobby < hobbies && OpenTab("Hobby", "Activities"); hobby++)
            Confirm(fmt::format("activityButtons.{}.button", hobby), "Go");
        // The button is a toggle, so it is left alone while the life is already giving.
        if (isOpen(CHARITY) && !Life().givingCharity && OpenTab("Hobby", "Subscriptions"))
            Confirm("charityToggle.toggleHelper", "Donate");
        // The cheapest key to a career asks for charisma.
        for (int films = 0; films < FILMS_A_YEAR && isOpen(CHARISMA) && OpenTab("Misc"); films++)
            Confirm("Movies", "Yes");
        if (isOpen(PET_ADOPT) && OpenTab("Social", "Pets")) TryAction("adoptPetBtn");
        if (isOpen(CLUBBING) && OpenTab("Misc")) TryAction("Clubbing");
        if (isOpen(TRAVEL) && Life().money >= WEALTH && OpenTab("Misc")) Confirm("Travel", "confirmBtn");
    }

    // Looking at the account first spares opening the page in years when nothing is due. The loop
    // presses the same row again and again: it relies on a claimed goal making room there for the
    // next, and ends at the first press that fails.
    void Claim() {
        const auto isDue = [](const auto& goal) { return AchievementManager::IsClaimable(goal.first); };
        if (std::ranges::none_of(Account().achievements, isDue) || !OpenTab("Feats")) return;
        while (TryAction("achievementList.1.claimBtn")) {}
    }

    // The test of pathItem must stand before the two uses that dereference it. A price equal to
    // the balance is affordable: 50 points buy an item that costs 50.
    static bool IsWorthBuying(const Tier2StaticData& career) {
        return !Life().isDead && IsAvailable(career.type) && CheckTier2Unlocked(career.type) && career.pathItem &&
               !LpUtils::HasItem(*career.pathItem) &&
               LifePointsManager::instance->GetItemCost(*career.pathItem) <= Account().lifePoints;
    }

    void Buy(const LPItem& item) {
        if (!TryAction("lpShopBtn", SHOP) || !Sees(SHOP)) return;
        player.Choose("tabButtons", "Special Career Items");
        // The row is found by the item's name, so the order of the shop's list doesn't matter.
        player.Press(RowTitled("itemsList", item.name) + ".buyBtn");
        player.Press("Buy");
        LeaveDialogs();
    }
};

// Compares the account after each year with what it remembers from the years before, so one watch
// has to stay with one account throughout.
class AccountWatch : public Watch {
public:
    using Watch::Watch;

    void AfterYear() override {
        const SecureGameData& account = Account();
        const auto& claimed = account.claimedAchievementLP;
        Expect(account.lifePoints >= 0, "life points are owed");
        // A set drops repeats: claims of a, b and a make a list of three but a set of two, and the
        // check fails.
        Expect(std::set(claimed.begin(), claimed.end()).size() == claimed.size(), "a goal has paid twice");
        for (const std::string& key : claimed)
            Expect(AchievementManager::IsCompleted(key), "was claimed too soon", key);
        for (const auto& [key, chain] : account.achievements) {
            // A goal seen for the first time starts at -1, so a chain with no tier done can pass
            // as well.
            int& before = tiersReached.try_emplace(key, -1).first->second;
            // The exchange stores this year's tier and hands back last year's in one step. A chain
            // that stood at 2 and now stands at 1 fails, as 2 <= 1 is false, and 1 is what next
            // year is measured against.
            Expect(std::exchange(before, chain->GetMaxCompletedTier()) <= chain->GetMaxCompletedTier(),
                   "has lost a tier", key);
        }
        Expect(!Life().InT2Career() || SpecialCareers::Of(Life()), "is in a career that the game lacks");
        // Nothing is ever taken out of the set, so a career is reported once, even if its item is
        // used up and bought again.
        for (const Tier2Type career : OwnedCareers())
            if (careers.insert(career).second) report.turns.push_back({"careers gained", GetT2DisplayString(career)});
    }

private:
    std::map<std::string, int> tiersReached;
    // Filled when the watch is made, so that careers owned from the start aren't reported as
    // gained.
    std::set<Tier2Type> careers = OwnedCareers();
};

const Enlist<Habit> HABITS = {{{"collector"}, "chases goals, claims them and buys careers", MakeHabit<Collector>}};
const Enlist<WatchMaker> WATCHES = {MakeWatch<AccountWatch>};

}  // namespace
