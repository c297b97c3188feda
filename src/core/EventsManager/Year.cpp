// One press of "Age": the blockers, the table of steps, the dialogs that they opened, and the save.
// A year belongs to the life in which it began. After every wait it ends if another has taken that life's place.
#include "core/EventsManager.h"
#include "core/GameData.h"
#include "core/diary/YearsNews.h"
#include "engine/Loop.h"
#include "save/SaveDataManager.h"
#include "ui/Haptics.h"
#include "ui/modal/ModalManager.h"
#include "util/DebugUtils.h"
#include "util/ZtUtils/Collections.h"
#include "util/ZtUtils/Constants.h"
#include "util/ZtUtils/Enums.h"

#include <fmt/format.h>

namespace {

constexpr char ERROR_OF_YEAR[] = "ERROR in ADVANCE!";

void LogBlocker(std::string_view what, const AdvanceBlockerData& blocker) {
    if (DebugUtils::IsDebug()) DebugUtils::Log(fmt::format("{}: {}", what, ZtUtils::EnumName(blocker.blockerType)));
}

// Ends when the player has settled it. When its dialog is taken away unanswered, that cancels the year.
Task<> WaitUntilSettled(AdvanceBlockerData* blocker, LifeToken life) {
    ModalPtr dialog;
    co_await engine::Until([&] {
        if (!life.IsCurrent() || !blocker->IsBlocking()) return true;
        if (dialog && dialog->Answered().IsDone() && dialog->Answered().Result().wasDropped) {
            blocker->Cancel();
            return true;
        }
        if (!dialog || !dialog->IsOpen()) dialog = ModalManager::instance->Find<BaseModal>();
        return false;
    });
}

// Nothing else had been written that year.
bool BeginsWithDeath(EventLogEntry& year) {
    const EventLogEntry::Records& records = year.GetDataList();
    const auto* first = records.size() > 1 ? dynamic_cast<const TextEventLogData*>(records[1].get()) : nullptr;
    return first && first->descText == Life().fpDeathMsg;
}

}  // namespace

void EventsManager::Advance() {
    if (isAdvancing) return DebugUtils::Log("Advance already in progress, ignoring duplicate call...");
    if (HasLife() && !Life().isDead) RunYear();
}

Task<> EventsManager::RunYear(std::vector<YearStep> missed) {
    const LifeToken life;
    const bool isWhole = missed.empty();
    isAdvancing = true;
    YearsNews::Begin();
    try {
        if (!isWhole || co_await SettleBlockers()) {
            // A revival is saved at once, as are the life points that it cost.
            const auto wholeYear = isWhole ? SaveDataManager::instance->DeferLifeSaves() : nullptr;
            ToggleAdvanceBtn(false);
            Haptics::Tap();
            const bool isComplete = co_await RunYearSteps(isWhole ? yearSteps : missed);
            if (isComplete && !disableAutoSave) {
                DebugUtils::Log("awaiting modal queues empty...");
                // For every dialog, also those outside the queues: their answers belong to the year.
                // That of a death may never be answered, so the rest of that year is saved at once.
                co_await engine::Until([life] {
                    return !life.IsCurrent() || Life().isDead || !ModalManager::instance->Find<BaseModal>();
                });
                if (life.IsCurrent()) {
                    DebugUtils::Log("AUTO SAVING");
                    SaveDataManager::instance->Save(false);
                }
            }
        }
    } catch (...) { ModalManager::instance->HandleError(std::current_exception(), ERROR_OF_YEAR); }
    ResetBlockers();
    isAdvancing = isComingOfAge = false;
    ToggleAdvanceBtn(true);
    if (life.IsCurrent() && !Life().isDead) YearsNews::Tell();
}

// False when the year is not to happen.
Task<bool> EventsManager::SettleBlockers() {
    const LifeToken life;
    DebugUtils::Log(fmt::format("Start of Advance... Blockers: {}", advanceBlockers.size()));
    for (auto& entry : advanceBlockers) {
        AdvanceBlockerData& blocker = entry.second;
        if (blocker.blockingFunction) blocker.blockingFunction();
        const bool hasBlocked = blocker.IsBlocking();
        if (hasBlocked) LogBlocker("Blocking", blocker);
        LogBlocker("Current Blocker", blocker);
        co_await WaitUntilSettled(&blocker, life);
        if (blocker.shouldCancelAdvance) LogBlocker("Cancelling advance due to", blocker);
        if (hasBlocked) LogBlocker("Unblocking", blocker);
        if (!life.IsCurrent() || Life().isDead || blocker.shouldCancelAdvance) {
            DebugUtils::Log("Cancelling advance...");
            co_return false;
        }
    }
    DebugUtils::Log("End of blockers");
    co_return true;
}

// False when another life took over before the last step.
Task<bool> EventsManager::RunYearSteps(std::vector<YearStep> steps) {
    const LifeToken life;
    PerfUtils::StartTimer();
    for (const YearStep& step : steps) {
        if (step.condition && !step.condition(Life())) {
            if (auto& missed = Life().yearStepsMissed) missed->push_back(step.name);
            continue;
        }
        try {
            if (step.work.plain) step.work.plain();
            else if (step.work.awaited) co_await step.work.awaited();
        } catch (...) {
            if (step.errorContext.empty()) throw;
            ModalManager::instance->HandleError(std::current_exception(), step.errorContext);
        }
        if (!life.IsCurrent()) co_return false;
        PerfUtils::LogTime(step.name);
    }
    PerfUtils::StopTimer("Events advance");
    co_return true;
}

std::vector<YearStep> EventsManager::TakeMissedSteps() {
    GameData& life = Life();
    const auto missed = std::exchange(life.yearStepsMissed, {});
    // An older save doesn't name them. But whoever died as the year turned has the death at the top of its page.
    const bool isAll = !missed && !life.deathWasSuicide && BeginsWithDeath(life.newEventLog.back());
    std::vector<YearStep> steps;
    std::ranges::copy_if(yearSteps, std::back_inserter(steps), [&](const YearStep& step) {
        return step.canComeLate && step.condition && (isAll || (missed && ZtUtils::Contains(*missed, step.name)));
    });
    return steps;
}

void EventsManager::HaveBirthday() {
    GameData& life = Life();
    life.seenEventThisYear = false;
    familyEventType.reset();
    life.age++;
    isComingOfAge = life.age == GameData::ADULT_AGE;
    if (IsDead(life.age, life.stats, life.currentTier2) || instaDieOnAge) PlayerDeath();
}

bool EventsManager::IsChildhood() const { return Life().IsMinor() || isComingOfAge; }

void EventsManager::BindButtons(ui::Button& ageButton, ui::Button& newGameButton) {
    advanceBtn = &ageButton;
    newGameBtn = &newGameButton;
    ageButton.onClick = [this] { Advance(); };
    newGameButton.onClick = [this] { ShowDeathModal(); };
    newGameButton.SetActive(false);
    ToggleAdvanceBtn(!isAdvancing);
    if (HasLife()) CheckDeathState();
}

void EventsManager::ToggleAdvanceBtn(bool flag) {
    if (!advanceBtn) return;
    advanceBtn->SetInteractable(flag);
    *advanceBtn = flag ? "Age" : "Aging...";
}

void EventsManager::ResetForLife() {
    currParent = nullptr;
    currChild = nullptr;
    ResetBlockers();
    CheckDeathState();
}

void EventsManager::AddAdvanceBlocker(AdvanceBlockerData blocker) {
    const AdvanceBlockerType type = blocker.blockerType;
    if (!advanceBlockers.emplace(type, std::move(blocker)).second)
        throw std::logic_error("The year already has a blocker of kind " + std::to_string(int(type)) + ".");
}

void EventsManager::ResetBlockers() {
    for (auto& [type, blocker] : advanceBlockers) {
        LogBlocker("Resetting", blocker);
        blocker.Reset();
    }
}
