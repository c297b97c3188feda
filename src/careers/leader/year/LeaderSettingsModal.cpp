/*
 * Builds the leader's settings: a toggle bound to a stored preference, and a list of cheats that
 * act on the current game. The constructor wraps each cheat so that FinishAction follows it, and
 * then hands the list to OfferCheats.
 */
#include "careers/leader/year/LeaderSettingsModal.h"

#include "careers/leader/LeaderHelper.h"
#include "careers/leader/nukes/Nukes.h"
#include "engine/Preferences.h"
#include "progression/achievements/Achievement.h"
#include "progression/achievements/AchievementManager.h"
#include "util/ZtUtils.h"

using namespace LeaderHelper;
using namespace ZtUtils;

namespace {

void CompleteAchievements() { AchievementManager::DebugCompleteAllAchievementsOfType(AchievementType::LEADER); }

// Passing the difference brings both figures to 500 trillion from wherever they stand, down as
// well as up.
void BecomeSuperpower() {
    constexpr double PLENTY = 500 * TRILLION;
    ChangeTreasury(PLENTY - Nation().treasury);
    Leader().ChangeMilitaryUnits(Nation(), PLENTY - Nation().militaryUnits);
}

// Meets both conditions of isWonderComplete before the nuke is built, without charging for the
// wonder.
void SplitTheAtom() {
    Wonder& project = Nation().wonderDynamicDict.at(WonderID::MANHATTAN_PROJECT);
    project.buildProgressYears = project.yearsToBuild;
    project.isBuilding = false;
    Nukes::BuildNuke();
}

}  // namespace

LeaderSettingsModal::LeaderSettingsModal() {
    titleText = "Leader Settings";
    // Set before onEnter is attached, so loading the value can't write it back.
    showAnnualSummaryToggle = IsPrefOn(PREF_SHOW_LEADER_ANNUAL_SUMMARY);
    showAnnualSummaryToggle.onEnter = [this] {
        engine::Preferences::SetInt(PREF_SHOW_LEADER_ANNUAL_SUMMARY, showAnnualSummaryToggle.Get());
    };

    std::vector<PathCheatListObj::Cheat> cheats = {
        {"Complete All Leader Achievements", CompleteAchievements},
        {"Treasury Cheat", [] { ChangeTreasury(TRILLION); }},
        {"Goods Cheat", [] { Nation().GoodsChange(MILLION); }},
        {"All Relations +10", [] { ChangeAllRelations(10); }},
        {"All Relations -10", [] { ChangeAllRelations(-10); }},
        {"Happiness +30", [] { ChangeHappiness(30); }},
        {"Happiness -30", [] { ChangeHappiness(-30); }},
        {"Bankrupt", [] { ChangeTreasury(-Nation().treasury - 10 * MILLION); }},
        {"Debug 1", BecomeSuperpower},
        {"Debug 2", CompleteAchievements},
        {"Debug 3", SplitTheAtom},
        {"Debug 4", [this] { Answer(0, [] { Nukes::ShowNukeListModal(); }); }},
    };
    // The capture copies the old action before it is replaced; a reference would make the wrapper
    // call itself without end.
    for (auto& cheat : cheats)
        cheat.action = [deed = cheat.action] {
            deed();
            FinishAction();
        };
    OfferCheats(cheats);
}
