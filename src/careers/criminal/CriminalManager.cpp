/*
 * Runs the career of a crime boss: founding the organization, its yearly round, the actions open
 * to the player, and leaving. MakeCareerRow hands these to the career system as callbacks. State
 * lives in the criminalData of the current life, reached through Empire(), which throws when there
 * is none. The actions are coroutines that ask first, then check money, then change the empire,
 * write the diary and save. Two yearly counters limit recruiting and training until Advance resets
 * them.
 */
#include "careers/criminal/CriminalManager.h"

#include "careers/criminal/CriminalData.h"
#include "careers/criminal/CriminalPanel.h"
#include "careers/criminal/police/Police.h"
#include "core/actions/Asking.h"
#include "core/actions/EventUtils.h"
#include "core/actions/MoneyChange.h"
#include "progression/ProgressionUtils.h"
#include "progression/SpecialCareers.h"
#include "staticdata/DatabaseHelper.h"
#include "staticdata/EventType.h"
#include "ui/Theme.h"
#include "ui/modal/DropdownModal.h"
#include "ui/tabs/TabManager.h"

using namespace Telling;
using namespace ZtUtils;

namespace {

constexpr int YEARLY_NOTORIETY_DECREASE = 3;
constexpr IntRange RECRUITS = {5, 25}, TRAINING_GAIN = {3, 10};

// Both levels can be null: a life may have no criminal record, or a record without an
// organization.
bool HasEmpire(const GameData& life) { return life.criminalData && life.criminalData->empire; }

void HandleIncome(const CriminalEmpire& empire) {
    const double profit = empire.CalculatePotentialProfits();
    MoneyChange::ChangeMoney(profit);
    EventsManager::AddEvent(fmt::format("I received my cut of the profits from {}. I earned {}", empire.orgName,
                                        MoneyDisplayFormat(profit)));
}

// Takes off up to 3 but never goes below 0: 5 becomes 2, and 2 becomes 0. With nothing to take
// off, the diary stays silent.
void HandleNotorietyNewYear(CriminalEmpire& empire) {
    const int decrease = std::min(empire.notoriety, YEARLY_NOTORIETY_DECREASE);
    if (decrease <= 0) return;
    EventsManager::AddEvent(
        fmt::format("{} tied up last year's “loose ends”.\n{}", empire.orgName, empire.NotorietyGain(-decrease)));
}

// toldSizeRank only rises here, so a gang that shrinks and grows back isn't announced twice. A
// jump over several sizes gets one entry, for the size reached.
void TellOfGrowth(CriminalEmpire& empire) {
    const int rank = empire.GetSizeRank();
    if (rank <= empire.toldSizeRank) return;
    empire.toldSizeRank = rank;
    EventsManager::AddEvent(fmt::format("The police now file {} under “{}”.", Bold(empire.orgName), empire.gangSize));
}

void RefuseOverLimit(std::string title, std::string_view what, int limit) {
    Modals().CreateGenericConfirmModal(
        std::move(title),
        fmt::format(
            "You've reached the maximum number of {} this year. Try again next year!\n\nMaximum: <b>{}/year</b>", what,
            limit),
        "broke");
}

// Reads the empire without a check, so callers must know that there is one. GetObituary tests for
// it first.
std::string GetReignText(const GameData& life) {
    return fmt::format("You were the boss of {} for <b>{}</b>.", Bold(life.criminalData->empire->orgName),
                       YearsSpent(life.timeInRole));
}

std::string GetObituary(const GameData& life) {
    if (!HasEmpire(life)) return {};
    return fmt::format("{} The police filed it under “{}”.", GetReignText(life), life.criminalData->empire->gangSize);
}

Task<bool> ConfirmLeaving() {
    co_return co_await ConfirmGivingUp("Leave Organization",
                                       fmt::format("Are you sure you want to delete your criminal organization, {}?",
                                                   Bold(CriminalManager::Empire().orgName)),
                                       "retire", "Leave");
}

}  // namespace

CareerRow CriminalManager::MakeCareerRow() {
    return {
        .type = Tier2Type::CRIMINAL,
        .begin = [] { instance->BecomeCriminal(); },
        .confirmLeave = ConfirmLeaving,
        .leave = TellOfLeaving,
        .dropRecord = [](GameData& life) { life.criminalData = nullptr; },
        .year =
            [] {
                // The raid check also has to come first because Advance lowers notoriety by up to
                // 3. The other way round, 5 would already be 2 and the threshold would not be met.
                instance->YearEnd();  // The raid and its outcome stand on one page.
                instance->Advance();
            },
        .eventKinds = [](const GameData&) { return std::vector<int>{EventType::CRIMINAL}; },
        .panel = [] { return std::make_shared<CriminalPanel>(); },
        .updateTab = [] { instance->UpdateTab(); },
        .opensOnFirstSubTab = true,
        .initObjects = [] { instance->InitObjects(); },
        .obituary = GetObituary,
    };
}

// Throws instead of returning null, so callers can use the result directly. Code that may run
// without an organization has to ask HasEmpire first.
CriminalEmpire& CriminalManager::Empire() {
    if (!HasEmpire(Life())) throw std::logic_error("This life leads no organization.");
    return *Life().criminalData->empire;
}

void CriminalManager::InitCriminal() {
    Life().criminalData = std::make_shared<CriminalData>();
    Life().criminalData->empire = CriminalEmpire::Create();
    Life().refreshCount = 0;
}

// CreateOrgName needs the empire that InitCriminal makes. Its answer isn't waited for here, so the
// missions are set up while the organization still bears the name drawn at its creation.
void CriminalManager::BecomeCriminal() {
    InitCriminal();
    CreateOrgName(false);
    InitObjects();
}

// Makes a new organization if the life has none, so that Empire() can be used afterwards.
void CriminalManager::InitObjects() {
    if (!HasEmpire(Life())) InitCriminal();
    missionList.clear();  // They may be another life's.
    RefreshMissions();
}

void CriminalManager::YearEnd() {
    // They know where to find somebody who is inside, and arrest no minor.
    if (Empire().notoriety >= CriminalEmpire::MAX_NOTORIETY && !Life().isJailed && !Life().IsMinor())
        Police::StartPoliceBattle();
}

// Income is paid from the proficiencies as they stand at the year's end. Clearing the counters
// last opens the new year's quota of recruitments, trainings and refreshes.
void CriminalManager::Advance() {
    CriminalEmpire& empire = Empire();
    HandleIncome(empire);
    HandleNotorietyNewYear(empire);
    TellOfGrowth(empire);
    empire.currYearRecruitCount = empire.currYearTrainCount = Life().refreshCount = 0;
}

void CriminalManager::UpdateTab() {
    // Without this check, Empire() could throw for a life that has another career.
    if (Life().currentTier2 == Tier2Type::CRIMINAL)
        TabManager::instance->GetPanel<CriminalPanel>(SpecialCareers::PanelTypeOf(Tier2Type::CRIMINAL))
            ->Update(Empire(), missionList);
}

void CriminalManager::ShowCriminalActionPanel() {
    Modals().CreateButtonGridModal("Actions",
                                   {{"Rename Organization", "rename", [this] { CreateOrgName(true); }},
                                    {"Recruitment Operation", "goons", [this] { RecruitGoons(); }},
                                    {"Upgrade Proficiency", "green_arrow", [this] { TrainProficiency(); }},
                                    {"Leave Organization", "retire", [this] { LeaveCriminal(); }, Colors().darkRed}});
}

// Serves both founding and renaming. When founding, canExit is false: the dialog offers no close
// button, and the diary records the founding. A rename gets no diary entry.
Task<> CriminalManager::CreateOrgName(bool canExit) {
    const SingleInputModalData question = {
        .title = "Organization Name",
        .fieldLabel = "Criminal Organization Name",
        .placeHolder = "Name Here",
        .iconPath = "bandit",
        .confirmBtnText = "Ok",
        .onRandomize = [] { return DatabaseHelper::instance->GetCriminalOrgName(); },
        .options = {.showClose = canExit},
    };
    const auto name = co_await AskForText(question, Empire().orgName);
    // No answer leaves the old name in place and saves nothing.
    if (!name) co_return;

    Empire().orgName = *name;
    if (!canExit) EventsManager::AddEvent(fmt::format("I founded {}. So far it's mostly me.", Bold(*name)));
    Modals().CreateGenericConfirmModal("Name Change",
                                       "Your criminal organization has been named " + Bold(Empire().orgName), "rename");
    ShowAndSave();
}

Task<> CriminalManager::RecruitGoons() {
    constexpr char TITLE[] = "Recruitment";
    const std::string cost = MoneyRed(goonRecruitmentCost), gang = Bold(Empire().orgName);
    if (Empire().currYearRecruitCount >= goonRecruitLimit)
        co_return RefuseOverLimit(TITLE, "recruitment operations", goonRecruitLimit);
    if (!co_await Modals().CreateBasicModal(
            TITLE, fmt::format("Spend {} to run a recruitment operation to acquire more members for {}?", cost, gang),
            "goons", {{"Ok"}, {"Cancel"}}))
        co_return;
    // Tested only after the player agrees, and before the roll, so a refusal neither costs money
    // nor uses up one of the year's operations.
    if (!MoneyChange::HasEnoughMoney(goonRecruitmentCost)) {
        Modals().CreateGenericConfirmModal(
            TITLE, fmt::format("You do not have {} to spend on a recruitment operation!", cost), "broke");
        co_return;
    }

    const int recruits = RandomRangeInclusive(RECRUITS);
    MoneyChange::ChangeMoney(-goonRecruitmentCost);
    // The line it returns is dropped, because the message below tells of the recruits in its own
    // words. The call still updates strength, size and the achievement.
    Empire().GoonCountChange(recruits);
    Empire().currYearRecruitCount++;
    const std::string brought = fmt::format("brought in {} new recruits to {}", BoldText(recruits), gang);
    Modals().CreateBasicModal(TITLE, "You " + brought, "goons", {{"Great!"}});
    EventsManager::AddEvent(fmt::format("I spent {} and {}", cost, brought));
    ShowAndSave();
}

Task<> CriminalManager::TrainProficiency() {
    constexpr char TITLE[] = "Proficiency";
    const std::string cost = MoneyRed(profTrainCost);
    if (Empire().currYearTrainCount >= profTrainLimit) co_return RefuseOverLimit(TITLE, "upgrades", profTrainLimit);
    // Kept for the whole coroutine, because the dropdown answers with a position in this list.
    // Mastered trades are left out, so that position need not match CRIM_TRADES.
    const std::vector<CrimTrade> trades = Empire().GetTradesToLearn();
    if (trades.empty()) {
        Modals().CreateGenericConfirmModal(TITLE, "There is nothing left to learn.", "green_arrow");
        co_return;
    }
    std::vector<ui::Option> options;
    for (const CrimTrade& trade : trades) options.push_back({trade.displayText, trade.icon});
    const auto question =
        Modals().CreateDropDownModal(TITLE, fmt::format("Spend {} to prepare and gain proficiency in:", cost),
                                     "green_arrow", {{"Ok"}, {"Cancel"}}, std::move(options));
    if (!co_await question) co_return;
    const CrimTrade& trade = trades.at(question->dropdown.Get());
    const std::string name = Bold(trade.displayText);
    if (!MoneyChange::HasEnoughMoney(profTrainCost)) {
        Modals().CreateGenericConfirmModal(
            TITLE, fmt::format("You do not have {} to make the necessary preparations to improve {}", cost, name),
            "broke");
        co_return;
    }

    // Cuts the roll to the room left, so that the number told is the number gained: at 95, a roll
    // of 8 becomes 5. The trade was below the maximum when listed, which leaves at least 1 to
    // gain.
    const int gain = std::min(RandomRangeInclusive(TRAINING_GAIN),
                              CriminalEmpire::MAX_PROFICIENCY - Empire().GetProficiency(trade.type));
    Empire().GainProficiency(trade.type, gain);
    MoneyChange::ChangeMoney(-profTrainCost);
    Empire().currYearTrainCount++;
    const std::string told = fmt::format("spent {} and gained {} proficiency in {}", cost, BoldText(gain), name);
    EventsManager::AddEvent("I " + told);
    Modals().CreateBasicModal(TITLE, "You " + told, trade.icon, {{"Great!"}});
    ShowAndSave();
}

// Reads the organization's name and the time in the role, so it has to run before dropRecord
// clears criminalData.
void CriminalManager::TellOfLeaving() {
    EventsManager::AddEvent("I left my criminal organization, " + Bold(Empire().orgName));
    EventUtils::AddToObitData(Life(), GetReignText(Life()));
}

Task<> CriminalManager::LeaveCriminal() {
    if (!co_await ConfirmLeaving()) co_return;
    // Built before SpecialCareers::Leave, since the text needs the name and Empire() throws once
    // the record is gone.
    Modals().CreateGenericRedModal(
        "Left",
        fmt::format("You have left your criminal organization, {}. Your gang was not happy about this...",
                    Bold(Empire().orgName)),
        "retire");
    SpecialCareers::Leave();
    ShowAndSave();
}
