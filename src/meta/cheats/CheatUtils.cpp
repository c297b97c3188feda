#include "meta/cheats/CheatUtils.h"

#include "careers/sports/PlayerSportsData.h"
#include "careers/sports/SportSwitches.h"
#include "careers/sports/joining/Leaving.h"
#include "core/GameController.h"
#include "core/SecureGameData.h"
#include "core/actions/MoneyChange.h"
#include "core/actions/Telling.h"
#include "life/activities/school/EduUtils.h"
#include "life/activities/work/CareerManager.h"
#include "life/activities/work/Job.h"
#include "life/assets/residence/Moving.h"
#include "life/assets/residence/Residence.h"
#include "life/assets/vehicles/VehicleUtils.h"
#include "life/character/SkillsManager.h"
#include "life/character/body/BodyDataUtils.h"
#include "life/character/traits/TraitUtils.h"
#include "life/people/SocialManager.h"
#include "meta/cheats/SportCheats.h"
#include "meta/help/MenuModal.h"
#include "meta/lifepoints/LpUtils.h"
#include "progression/ProgressionUtils.h"
#include "progression/achievements/AchievementManager.h"
#include "progression/achievements/AchievementUtils.h"
#include "save/SaveDataManager.h"
#include "staticdata/DatabaseHelper.h"
#include "ui/AppScreen.h"
#include "ui/modal/SingleInputModal.h"
#include "ui/tabs/TabManager.h"
#include "util/DebugUtils.h"

#include <charconv>

using namespace Telling;

namespace CheatUtils {
namespace {

// More than anything costs, and little enough that no sum of it becomes infinite.
constexpr double FORTUNE = 1e12;
constexpr int OLDEST_AGE = 120, MOST_OF_ANYTHING = 1'000'000;

struct CheatButtonData {
    std::string text, about;
    ui::Action action;
    bool closes = false;
};

struct Prompt {
    std::string title, label;
    IntRange range;
    std::function<void(int)> use;
    std::string icon = "alien", button = "Set";
};

void ShowChanges() {
    StatChange::ClearChangeHistory();
    AchievementManager::CheckStatAchievements();
    ShowAndSave();
}

Task<> Ask(Prompt prompt) {
    const auto modal = Modals().CreateSingleInputModal({.title = prompt.title,
                                                        .fieldLabel = prompt.label,
                                                        .iconPath = prompt.icon,
                                                        .confirmBtnText = prompt.button,
                                                        .isInteger = true});
    if (!co_await modal) co_return;
    const std::string text = modal->inputField.Get();
    const auto [least, most] = prompt.range;
    int number = 0;
    if (std::from_chars(text.data(), text.data() + text.size(), number).ec != std::errc() || number < least ||
        number > most)
        Modals().CreateGenericRedModal(prompt.title, fmt::format("That takes a number from {} to {}.", least, most));
    else prompt.use(number);
}

ui::Action Asking(Prompt prompt) {
    return [prompt] { Ask(prompt); };
}

void SetStat(Stat stat, int value) {
    StatChange::ChangeStat(stat, value - Life().stats[stat]);
    ShowChanges();
}

void BecomeCEO() {
    const auto job = std::make_shared<Job>(DatabaseHelper::instance->GetJob(Life().workSpecHistory));
    while (job->jobLevel < Job::TOP_LEVEL) job->Promote();
    CareerManager::instance->SetJob(job);
    AchievementManager::UpdateAchievement(AchievementUtils::JOBS, 5, false);
    SetStat(Stat::charisma, 100);
    ProgressionUtils::CheckTier2Unlocked(Tier2Type::CEO);
}

void CompleteLeaderRequirements() {
    using namespace AchievementUtils;
    AchievementManager::UpdateMultipleAchievements(
        {{CHARISMA, 100}, {GRAD_ART, 1}, {GRAD_BSNS, 1}, {GRAD_ENG, 1}, {GRAD_SCI, 1}}, true);
}

void GiveMoney() {
    MoneyChange::ChangeMoney(FORTUNE);
    ShowChanges();
}

void SkipToAge(int age) {
    if (Life().isDead || EventsManager::instance->IsAdvancing()) return;
    Life().age = age - 1;
    EduUtils::SetSchoolingForAge(Life());
    BodyDataUtils::SetWeightToAgeExpectedWeight(Life().GetBodyData(), age);
    TabManager::instance->LevelLockTabs();
    EventsManager::instance->Advance();
}

void SetTraitLevels(int level) {
    for (const auto& [trait, data] : TraitUtils::traitStaticDataDict)
        Life().GetTraits()[trait] = TraitUtils::GetTraitExpLevelReq(level);
    SkillsManager::instance->Reset();
    ShowChanges();
}

void GainTraitExp(int experience) {
    for (const auto& [trait, data] : TraitUtils::traitStaticDataDict) TraitUtils::GainTraitExp(trait, experience);
    ShowChanges();
}

void EaseAntiques() {
    AssetUtils::ANTIQUE_MIN_AGE = 1;
    AssetUtils::ANTIQUE_CHANCE_PCT = 100;
}

void ResetAllProgress() {
    // A professional team can't be kept without its career.
    if (const TeamPtr team = SportsUtils::GetPlayerProTeam()) SportsUtils::HandleLeaveSportsTeam(team, false);
    if (Life().InT2Career()) ProgressionUtils::HandleTier2Leave();
    SecureGameData& account = Account();
    account.achievements = SecureGameData().achievements;
    account.unlockedTiers.clear();
    account.ownedItems.clear();
    account.claimedAchievementLP.clear();
    AchievementManager::instance->ResetForLife();
    SaveDataManager::instance->SaveLifeAndAccount();
}

void PrintModalQueue() {
    DebugUtils::Log(fmt::format("Is MODAL SHOWING?: {}", Modals().IsModalShowing() ? "True" : "False"));
    for (const auto& shown : AppScreen::instance->dialogs.Get()) DebugUtils::Log(shown.row->Name());
}

void BecomeHomeless() {
    Homes::SetResidence(ResidenceType::HOMELESS, nullptr, nullptr, false);
    ShowChanges();
}

void QuietenYears() {
    EventsManager::instance->disableGeneralEvents = true;
    SocialManager::instance->skipNPCSpendTime = true;
    SportSwitches& sports = SportsUtils::Switches();
    sports.alwaysPassTryouts = sports.skipCoachReq = sports.skipMatchCheck = true;
    sports.alwaysSuccessMemberChange = sports.alwaysSuccessBecome = sports.forcePositionChange = true;
}

std::vector<CheatButtonData> Cheats() {
    // clang-format off
    return {
        {"LP Cheat", "Adds life points, or takes them.",
         Asking({"Give LP", "LP", {-MOST_OF_ANYTHING, MOST_OF_ANYTHING}, [](int points) { LpUtils::ChangeLp(points, false); },
                 "lp_icon", "Add"})},
        {"CEO Unlock", "The top of a ladder, and all the charisma.", BecomeCEO},
        {"Leader Unlock", "Completes what the leader asks for.", CompleteLeaderRequirements},
        {"Pro Sports Unlock", "Completes the amateurs' achievements.", CompleteAllAmateurSportAchievements},
        {"Money", "Adds a trillion.", GiveMoney},
        {"POS KARMA", "Sets it to 50.", [] { SetStat(Stat::karma, 50); }, true},
        {"Neg KARMA", "Sets it to -50.", [] { SetStat(Stat::karma, -50); }, true},
        {"Skip to Age", "Lives only the year that leads there.",
         Asking({"Debug Choose Age", "Age", {1, OLDEST_AGE}, SkipToAge}), true},
        {"Skip to Age 59", "And lives that year.", [] { SkipToAge(60); }, true},
        {"Set Trait Levels", "Of every trait.",
         Asking({"Set Trait Level", "Trait Level", {0, TraitUtils::MAX_TRAIT_LEVEL}, SetTraitLevels}), true},
        {"Gain Trait Exp", "In every trait.", Asking({"Set Trait Exp", "Trait Exp", {0, MOST_OF_ANYTHING}, GainTraitExp}), true},
        {"Gain Coach Exp", "In both sports.", Asking({"Set Coach Exp", "Coach Exp", {0, MOST_OF_ANYTHING}, GainCoachExp}), true},
        {"Set Sport Skill Levels", "Of every skill in every sport.",
         Asking({"Set Sport Skills", "Sport Skill Level", {0, 100}, SetSportSkillLevels}), true},
        {"Easy Antiques", "Every vehicle becomes one, until the game is closed.", EaseAntiques, true},
        {"Generate World Data", "Makes the world anew.", [] { GameController::instance->GenerateWorld(true, true); }},
        {"Generate Sport Matches", "Ten for each of your teams.", GenerateSportMatches},
        {"Reset all progress", "No achievements, careers or items.", ResetAllProgress, true},
        {"Print Modal Queue Info", "Into the log.", PrintModalQueue},
        {"Debug 1", "Qualifies for every big match.", QualifyForEveryBigMatch},
        {"Debug 2", "Qualifies for the national basketball team.", QualifyForNationalBasketball},
        {"Choose Housing", "Opens the ways to find a home.", [] { Homes::ShowHousingSelectionModal(); }, true},
        {"Become Homeless", "Without a word.", BecomeHomeless, true},
        {"Quiet Years", "No events and no invitations, until the game is closed.", QuietenYears, true},
    };
    // clang-format on
}

}  // namespace

void ShowCheatModal() {
    const auto menu = Modals().Open<MenuModal>(Turn::AT_ONCE, "Cheats", "", "alien");
    for (const CheatButtonData& cheat : Cheats())
        menu->Offer({cheat.text, cheat.about, "", cheat.action}, cheat.closes);
}

}  // namespace CheatUtils
