// From a career's button into the career, and out again.
#include "careers/leader/office/Office.h"
#include "core/EventsManager.h"
#include "core/GameData.h"
#include "core/stats/PlayerStatsManager.h"
#include "life/activities/work/CareerManager.h"
#include "life/activities/work/CareerUtils.h"
#include "life/activities/work/Job.h"
#include "meta/lifepoints/LifePointsManager.h"
#include "meta/lifepoints/LpUtils.h"
#include "online/FirebaseHelper.h"
#include "progression/ProgressionUtils.h"
#include "progression/SpecialCareerListData.h"
#include "progression/SpecialCareers.h"
#include "progression/T2PrereqCheckData.h"
#include "progression/Tier2StaticData.h"
#include "save/SaveDataManager.h"
#include "ui/AudioManager.h"
#include "ui/Theme.h"
#include "ui/modal/ModalManager.h"
#include "ui/tabs/TabManager.h"
#include "util/Errors.h"
#include "util/ZtUtils/Formats.h"
#include "util/ZtUtils/RichText.h"
#include "util/ZtUtils/Strings.h"

#include <fmt/format.h>

using namespace ZtUtils;

namespace ProgressionUtils {
namespace {

Color LpColor() { return Colors().lifePoints; }

// Finds the career's row, or reports that it has none and returns null. The report doesn't end the
// call, so whoever asks must stop on null.
const CareerRow* Need(Tier2Type career) {
    const CareerRow* row = SpecialCareers::Find(career);
    if (!row) Errors::Report(fmt::format("Missing implementation for: {}", EnumName(career)));
    return row;
}

// True when the player was told why they can't.
bool RefuseDeadOrJailed() {
    ModalManager& modals = *ModalManager::instance;
    // Death is tested first, so a life that is both dead and jailed gets one dialog, the one about
    // death.
    if (Life().isDead)
        modals.CreatePriorityBasicModal("Dead", "You can't access your items while you're dead!", "skull", {{OKAY}});
    else if (Life().isJailed)
        modals.CreatePriorityBasicModal("In Prison", "You cannot access your items while you are in prison!", "prison",
                                        {{OKAY}});
    return Life().isDead || Life().isJailed;
}

void SwitchPathItem(Tier2Type career, bool isOn) {
    if (const auto item = LpUtils::GetItemForT2Type(career)) LifePointsManager::instance->SetItemOn(*item, isOn);
}

// Puts the entry dialog's text together: the question, then the gift in a paragraph of its own if
// there is one, then in italics what entering will cost, such as the present career or salary.
std::string Invitation(const Tier2StaticData& career, const std::string& gift) {
    std::string tail = "You can only be in one <b>special career</b> at a time.";
    if (Life().InT2Career())
        tail += fmt::format(" You will leave your current <b>{}</b> career.", GetT2DisplayString(*Life().currentTier2));
    // Choosing the career one is already in begins it anew, so the question says that instead of
    // inviting.
    const std::string opening = Life().currentTier2 == career.type
                                    ? fmt::format("Start over as {} ", GetAOrAn(career.personTitleString))
                                    : career.invitation;
    // Sport has a contract to sign first, which says so itself.
    if (const double salary = CareerUtils::GetYearlySalary(Life()); salary > 0 && !IsT2Sports(career.type))
        tail += fmt::format(" Your salary of {}/yr will end.", MoneyFormat(salary));
    if (const std::string nation = Office::GetWaitingNationText(); !nation.empty()) tail += " " + nation;
    return fmt::format("{}<b>{}</b>?\n\n{}<i>{}</i>", opening, StringLPColor(career.personTitleString),
                       gift.empty() ? "" : gift + "\n\n", tail);
}

// Both ways call this after the current career and the job have their new values, so that what is
// drawn and played belongs to the new state.
void ShowChangeOfCareer() {
    TabManager::instance->CloseAllPanels();
    TabManager::instance->HandleDisplayTier2Tab();
    PlayerStatsManager::instance->UpdatePlayerStats();
    AudioManager::instance->SelectBGM();
}

// What still opens the career, once its achievements are done. Nothing for an item that is owned or free.
std::string PriceOfItem(const Tier2StaticData& career) {
    // An empty text means that nothing is left to pay, and the list of careers takes it to mean
    // unlocked. An item that costs 0 is therefore treated like an owned one.
    if (!career.pathItem || LpUtils::HasItem(*career.pathItem)) return {};
    const int cost = LifePointsManager::instance->GetItemCost(*career.pathItem);
    if (cost == 0) return {};
    return fmt::format("Buy the <b>{}</b> for <b>{}</b>", LpUtils::GetData(*career.pathItem).name,
                       StringWithCount(cost, "life point"));
}

// Works in two stages: the achievements first, and the price of the item only when they are done.
// With one of the Criminal's two achievements reached it asks for 1 more; with both, it names the
// price of the mask. Age plays no part here, so somebody too young sees no lock and is told on
// pressing the button.
std::string WhatUnlocks(const Tier2StaticData& career) {
    if (CheckTier2Unlocked(career.type)) return PriceOfItem(career);
    return IsT2Sports(career.type) ? "Complete its achievements in an amateur team (Hobby)"
                                   : GetT2AchievementHelperText(career.type);
}

}  // namespace

std::vector<SpecialCareerListData> GetSpecialCareersDataList() {
    std::vector<SpecialCareerListData> list;
    for (const Tier2StaticData& career : GetValidTier2s()) {
        // The static table may hold a career that has no row; it is left out of the list.
        if (!IsAvailable(career.type)) continue;
        // One text serves as both the reason and the flag: the button counts as unlocked exactly
        // when there is nothing to say.
        const std::string lock = WhatUnlocks(career);
        list.push_back({career.type,
                        {.btnText = career.personTitleString,
                         .desc = career.desc,
                         .icon = career.icon,
                         .btnAction = [type = career.type] { OnT2ButtonPressed(type); },
                         .reqText = lock,
                         .isUnlocked = lock.empty(),
                         .btnColor = career.color}});
    }
    return list;
}

// The checks run from the most distant hurdle to the nearest: row, achievements, the row's own
// button, item, death or prison, age. The first that fails answers the press and ends it.
void OnT2ButtonPressed(Tier2Type career) {
    const CareerRow* row = Need(career);
    if (!row) return;
    if (!CheckTier2Unlocked(career)) return GenerateMissingPrereqModal(GetMissingT2PrereqData(career));
    // Stands after the achievements but before the item and the age, so a career with its own
    // button has to look after those two itself.
    if (row->onButton) return row->onButton();

    // From here on a career with a row must also have an entry in the static table, since the
    // pointer is used untested.
    const Tier2StaticData& data = *GetStaticData(career);
    if (data.pathItem && !LpUtils::HasItem(*data.pathItem)) {
        TabManager::instance->CloseAllPanels();
        // The callback starts again from the top instead of going straight to the entry dialog, so
        // ownership is looked up afresh and the remaining checks still apply.
        LifePointsManager::instance->BuyItem(*data.pathItem, [career] { OnT2ButtonPressed(career); });
        return;
    }
    if (RefuseDeadOrJailed()) return;
    // This is no coroutine, so the task can't be awaited; the cast drops it on purpose.
    if (CanEnterTier2WithAge(career, Life().age)) return void(ShowTier2EntryModal(career));

    // Only somebody too young gets here. The career must have an item, as value() throws without
    // one.
    const LPItem& item = LpUtils::GetData(data.pathItem.value());
    ModalManager::instance->CreateGenericConfirmModal("No Effect",
                                                      fmt::format("The {} has no effect. {}", item.name, data.refusal),
                                                      item.iconPath, {}, Turn::PRIORITY, LpColor());
}

// Asks whether to enter, then either lets the row ask its further questions or enters at once.
Task<> ShowTier2EntryModal(Tier2Type career) {
    const CareerRow* row = Need(career);
    if (!row) co_return;
    const Tier2StaticData& data = *GetStaticData(career);
    const ModalAnswer answer = co_await ModalManager::instance->CreateBasicModal(
        "Special Career", Invitation(data, row->gift ? row->gift(Life()) : ""),
        data.glitchIcon.value_or(data.entryIcon), {{"Ok"}, {"Cancel"}}, {.showClose = true, .bkgColor = LpColor()});
    // A dropped dialog was never answered, so the item is left as it is, unlike after "Cancel".
    if (answer.wasDropped) co_return;
    if (!answer) {
        // Declining turns the item off, except for the career the player is in: refusing to start
        // over must not switch off the item that belongs to it.
        if (Life().currentTier2 != career) SwitchPathItem(career, false);
        co_return;
    }
    // Time may have passed while the dialog was open, so the check made before it is made again.
    if (RefuseDeadOrJailed()) co_return;
    if (row->choose) row->choose();
    else co_await EnterCareer(career, row->begin);
}

Task<bool> EnterCareer(Tier2Type career, std::function<void()> begin) {
    // Taken before the first wait. If another life is on the screen by the time the answer comes,
    // nothing may be changed in it.
    const LifeToken life;
    // Looked up before the current career changes, because afterwards the same call would find the
    // new one. The steps below for leaving depend on it.
    const CareerRow* before = SpecialCareers::Of(Life());
    if (before && before->confirmLeave) {
        const bool agrees = co_await before->confirmLeave();
        if (!agrees || !life.IsCurrent()) co_return false;
    }
    // Stands outside the branch above, so that it also holds when there was nothing to confirm. It
    // is the last way out; from here on the life is changed.
    if (Life().isDead) co_return false;

    // Whoever only changes teams stays in their career, and its years go on counting towards a life point.
    const int yearsSoFar = IsT2Sports(career) && Life().currentTier2 == career ? Life().timeInRole : 0;

    // An open Career tab would change over to a panel that has no record yet.
    TabManager::instance->CloseAllPanels();
    // The order matters: `leave` may still need the record that `dropRecord` then forgets, and
    // both run while the old career is still the current one.
    if (before && before->leave) before->leave();
    if (before && before->dropRecord) before->dropRecord(Life());
    if (before) Life().currJob = nullptr;
    // As from retiring: a former athlete makes a good coach.
    if (before && before->type != career && IsT2Sports(before->type))
        AddUnique(Life().GetEnteredT2List(), before->type);
    // Set before `begin` runs, which counts on the new career being the current one already.
    Life().currentTier2 = career;
    SwitchPathItem(career, true);
    FirebaseHelper::LogEvent("t2_" + ToLower(EnumName(career)));
    // Kept because `begin` or SetJob may replace the job, and the diary still has to name it.
    // Coming from a special career it was cleared above, so such a change writes no line about a
    // job.
    const auto job = Life().currJob;
    if (begin) begin();
    // No job is kept but one that the career has taken over, which no longer pays.
    if (!Life().currJob || Life().currJob->salary > 0) CareerManager::instance->SetJob(nullptr);
    // If the career took over this very job, it is still the current one and wasn't given up.
    if (job && job->company && Life().currJob != job)
        EventsManager::AddEvent(
            fmt::format("I gave up my job as {} at {}", PrependAOrAn(job->title), Bold(job->company->name)));
    // Set after `begin` and SetJob, so that nothing they do to it remains. It is 0 except for a
    // change within the same sport, where somebody with 3 years keeps the 3.
    Life().timeInRole = yearsSoFar;
    ShowChangeOfCareer();
    SaveDataManager::instance->Save();
    co_return true;
}

// Clears the career itself, so the row's `leave` and `dropRecord` must have run before: they are
// found through the current career.
void HandleTier2Leave() {
    Life().currJob = nullptr;
    Life().currentTier2.reset();
    ShowChangeOfCareer();
}

}  // namespace ProgressionUtils
