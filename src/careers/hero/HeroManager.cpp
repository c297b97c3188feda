/*
 * Carries a hero's career from awakening to retirement, apart from the yearly turn. The career row
 * hands out hooks that call back into the manager, and the state they share sits in the life's
 * heroData, which BecomeHero creates and the row's dropRecord clears. A new hero starts without a
 * name, so the naming dialog is offered again whenever the tab or the year finds the name empty.
 * UpdateTab brings ranking, rank and sidekick index up to date before it passes the hero to the
 * panel.
 */
#include "careers/hero/HeroManager.h"

#include "careers/hero/HeroData.h"
#include "careers/hero/HeroPanel.h"
#include "careers/hero/HeroUtils.h"
#include "careers/hero/sidekicks/Sidekicks.h"
#include "careers/hero/villains/Battles.h"
#include "core/actions/Asking.h"
#include "core/actions/EventUtils.h"
#include "core/death/OldAge.h"
#include "online/FirebaseHelper.h"
#include "progression/ProgressionUtils.h"
#include "progression/SpecialCareers.h"
#include "staticdata/DatabaseHelper.h"
#include "staticdata/EventType.h"
#include "ui/Theme.h"
#include "ui/tabs/TabManager.h"

using namespace Telling;
using namespace ZtUtils;

namespace {

// Answers yes without asking when there is no hero record, since nothing would be lost.
Task<bool> ConfirmRetiring() {
    if (!Life().heroData) co_return true;
    const HeroData& hero = HeroManager::Hero();
    std::string lost = "your power level of " + Bold(NumbersWithCommas(hero.powerLevel));
    if (!hero.sidekicks.empty()) lost += " and " + Bold(StringWithCount(hero.sidekicks.size(), "sidekick"));
    // Looks one year ahead, so the warning already appears in the year before the first age at
    // which old age can kill.
    const bool isOld = Life().age + 1 >= FIRST_AGE_TO_DIE_OF;
    co_return co_await ConfirmGivingUp(
        "Retire",
        fmt::format("Are you sure you want to retire as the hero, {}? You lose {} for good.{}", Bold(hero.heroName),
                    lost, isOld ? " After that, you can die of old age." : ""),
        "retire", "Retire");
}

// Reads the name and the years in the role from the life, so it has to run while the record still
// exists, before dropRecord clears it.
void TellOfRetiring() {
    if (!Life().heroData) return;
    const std::string name = Bold(Life().heroData->heroName);
    EventsManager::AddEvent("I have retired from my hero career as " + name);
    EventUtils::AddToObitData(Life(),
                              fmt::format("You were the hero {} for <b>{}</b>.", name, YearsSpent(Life().timeInRole)));
}

// Reports the totals that HandleTraining has added up since this stretch of training began.
void ShowTrainingResults(const HeroData& hero) {
    Modals().CreateGenericConfirmModal(
        "Training Results",
        fmt::format("You have trained hard for {} {}! Your <b>power level</b> increased by {}\n\nThe villains are now "
                    "at threat level: {} with max power level: {}",
                    StringGreen(NumbersWithCommas(hero.totalTrainYears)), hero.totalTrainYears == 1 ? "year" : "years",
                    StringGreen(NumbersWithCommas(hero.totalTrainGains)), Bold(hero.worldStats.threatLevel),
                    Bold(NumbersWithCommas(hero.worldStats.GetMaxVillainPowerLevel()))),
        "hero_training");
}

}  // namespace

// The lambdas look up the instance when they are called, not when the row is built.
CareerRow HeroManager::MakeCareerRow() {
    return {
        .type = Tier2Type::HERO,
        .begin = [] { instance->BecomeHero(); },
        .comeOfAge =
            [] {
                // A hero who awakened earlier keeps their record here. BecomeHero would overwrite
                // it with a fresh one, and power, name and sidekicks would be gone.
                if (!Life().heroData) instance->BecomeHero();
            },
        .birthLine = "I was born with latent <b>powers</b>.",
        .confirmLeave = ConfirmRetiring,
        .leave = TellOfRetiring,
        .dropRecord = [](GameData& life) { life.heroData = nullptr; },
        .yearEnd = [] { instance->YearEnd(); },
        .year = [] { instance->Advance(); },
        .eventKinds =
            [](const GameData& life) {
                // A hero in training, or a life without a record, draws general events instead of
                // hero ones.
                const bool isOnDuty = life.heroData && !life.heroData->isTraining;
                return std::vector<int>{isOnDuty ? EventType::HERO : EventType::GENERAL};
            },
        .panel = [] { return std::make_shared<HeroPanel>(); },
        .updateTab = [] { instance->UpdateTab(); },
        .initObjects = [] { instance->InitObjects(); },
        .obituary = HeroUtils::GetObituary,
    };
}

// The reference points into the current record, which BecomeHero replaces and dropRecord clears,
// so look it up again after a wait instead of holding on to it.
HeroData& HeroManager::Hero() {
    if (!Life().heroData) throw std::logic_error("This life is no hero's.");
    return *Life().heroData;
}

// Replaces any record the life already has. The naming dialog isn't awaited, so callers can't
// count on a name when this returns.
void HeroManager::BecomeHero() {
    Life().heroData = HeroUtils::InitHero(Life());
    InitObjects();
    const HeroData& hero = Hero();
    EventsManager::AddEvent(fmt::format("I awakened to the {} power type of {}!",
                                        StringGreen(PowerTypeKey(hero.powerType)), StringGreen(hero.powerName)));
    ShowHeroModal(false);
}

// These two fields belong to the manager and not to the saved hero, so without the reset they
// would carry over from one life to the next.
void HeroManager::InitObjects() {
    villainEncountered = false;
    displayedSidekick = 0;
    Battles::ResumeEncounter();
}

void HeroManager::UpdateTab() {
    const GameData& life = Life();
    if (life.currentTier2 != Tier2Type::HERO || !ProgressionUtils::CanEnterTier2WithAge(Tier2Type::HERO, life.age))
        return;
    // A living hero without a record gets a new one on the spot, while a dead one leaves the tab
    // as it is. Either way Hero() below isn't reached without a record, which would make it throw.
    if (!life.heroData) {
        if (life.isDead) return;
        FirebaseHelper::LogEvent("hero_data_null_on_tab");
        BecomeHero();
    }
    HeroData& hero = Hero();
    AskForMissingName();
    HeroUtils::HandlePlayerHeroRanking(hero);
    // Stores the rank without a diary entry. UpdateRank later compares against this value, so a
    // rise already shown on the tab isn't announced again.
    hero.rank = CalculateRank(hero.powerLevel);
    // The index may point past the end once sidekicks have left: with 3 in the team, 5 becomes 2.
    // With none, the upper bound would be -1, so it is raised to 0 to keep the clamp valid.
    displayedSidekick = std::clamp(displayedSidekick, 0, std::max(0, int(hero.sidekicks.size()) - 1));
    TabManager::instance->GetPanel<HeroPanel>(SpecialCareers::PanelTypeOf(Tier2Type::HERO))
        ->Update(hero, displayedSidekick);
}

// Both the tab and the year call this, and isNaming keeps a second dialog from opening over the
// first.
void HeroManager::AskForMissingName() {
    if (Hero().heroName.empty() && !isNaming && !Life().isDead) ShowHeroModal(false);
}

void HeroManager::ShowActionPanel() {
    Modals().CreateButtonGridModal("Hero Actions",
                                   {{"Patrol", "patrol", Battles::GoPatrol},
                                    {"Recruit Sidekick", "sidekick", [] { Sidekicks::RecruitSideKick(); }},
                                    {"New Hero Name", "rename", [this] { ShowHeroModal(true); }},
                                    {"Retire", "retire", [this] { LeaveHero(); }, Colors().darkRed}});
}

// One dialog serves both the awakening and a rename, and the close button is offered just for the
// rename. If no text comes back, the name stays as it was, and an empty one is asked for again by
// AskForMissingName.
Task<> HeroManager::ShowHeroModal(bool isRename) {
    const PowerType type = Hero().powerType;
    const std::string awakening = fmt::format(
        "Your latent {} power has awakened! You have obtained the power: {}.\n\nWhat will be your superhero name?",
        StringGreen(PowerTypeKey(type)), StringGreen(Hero().powerName));
    const SingleInputModalData question = {
        .title = isRename ? "New Hero Name" : "Awakening",
        .description = isRename ? "" : awakening,
        .fieldLabel = "Hero Name",
        .iconPath = isRename ? Hero().avatarPath : PowerTypeKey(type),
        .confirmBtnText = "Name",
        .onRandomize = [type] { return DatabaseHelper::instance->GetRandomHeroName(type); },
        .options = {.showClose = isRename},
    };
    const std::string offered =
        Hero().heroName.empty() ? DatabaseHelper::instance->GetRandomHeroName(type) : Hero().heroName;
    isNaming = true;
    const auto typed = co_await AskForText(question, offered);
    // Lowered before the early return. Otherwise a dialog that ended without an answer would keep
    // AskForMissingName silent from then on.
    isNaming = false;
    if (!typed) co_return;

    // Looks the hero up after the wait, so the name goes to the record that is current when the
    // answer arrives.
    const std::string name = Hero().heroName = CapitalizeWords(*typed);
    Modals().CreateGenericConfirmModal(
        "Hero Name", "You will now be known as:\n" + Bold(ApplyTextSizeOnString(name, 50)), Hero().avatarPath);
    EventsManager::AddEvent(fmt::format("My hero name is now {}!", Bold(name)));
    ShowAndSave();
}

// The flag is the switch's new position, but isTraining in the record decides. Turning it on needs
// a confirmation, turning it off doesn't.
Task<> HeroManager::ToggleTraining(bool flag) {
    if (flag) {
        const ModalAnswer answer = co_await Modals().CreateBasicModal(
            "Training",
            fmt::format(
                "Would you like to train using the top hero's regimen to increase your <b>power level</b>, and heal "
                "<b>{} to {}</b> health a year?\n(100 Pushups, 100 Sit Ups, 100 Squats and a 10km Run... every "
                "day)\n\n",
                HeroUtils::TRAINING_HEALTH.min, HeroUtils::TRAINING_HEALTH.max) +
                StringRed(
                    "Note: You will go on hiatus and cannot fight villains or go on patrol during your training."),
            "hero_training", {{"Train"}, {"Never Mind"}});
        // A dropped dialog is no answer, so neither the totals nor isTraining are touched.
        if (answer.wasDropped) co_return;
        Hero().totalTrainGains = Hero().totalTrainYears = 0;
        Hero().isTraining = bool(answer);
    } else {
        // Training that stops before a year has passed has no gains to report, so it ends without
        // the dialog.
        if (Hero().isTraining && Hero().totalTrainYears > 0) ShowTrainingResults(Hero());
        Hero().isTraining = false;
    }
    ShowAndSave();
}

Task<> HeroManager::LeaveHero() {
    if (!co_await ConfirmRetiring()) co_return;
    // The name is read before Leave, because Hero() throws once the record has been dropped.
    Modals().CreateGenericRedModal("Retired", "You have retired from your hero career as " + Bold(Hero().heroName),
                                   "retire");
    SpecialCareers::Leave();
    ShowAndSave();
}
