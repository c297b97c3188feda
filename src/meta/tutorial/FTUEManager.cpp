/*
 * Queues tutorial steps and shows the front one when the home screen is open and nothing stands in
 * its way. Advance and ShowFTUEScreen add requests, and Update looks at the front one each frame.
 * A press on the screen leads to OnFTUEScreenCompleted, which records the step in the account,
 * saves, and puts the next step in front. A request stays in the queue while it is showing, so
 * isShowing speaks of the front entry and the two must change together.
 */
#include "meta/tutorial/FTUEManager.h"

#include "core/GameController.h"
#include "core/SecureGameData.h"
#include "core/actions/Telling.h"
#include "engine/Loop.h"
#include "meta/tutorial/FTUEDataObj.h"
#include "meta/tutorial/FTUEScreen.h"
#include "save/SaveDataManager.h"
#include "ui/AppScreen.h"
#include "ui/home/HomeScreenManager.h"
#include "ui/tabs/SideTab.h"
#include "ui/tabs/TabManager.h"
#include "ui/widgets/LoadingSpinner.h"
#include "util/Errors.h"

using Telling::Modals;

namespace {

const FTUEDataObj& StepOf(FTUEScreenType screenType) { return FTUEScreenDataDict().at(screenType); }

// Passes over steps that are left out: without community rows, HOBBY_TAB leads to
// HOBBY_TAB_ACTIVITES. The step passed over isn't marked as seen, so it can still come in a life
// that has rows.
std::optional<FTUEScreenType> After(FTUEScreenType screenType) {
    const auto next = StepOf(screenType).next;
    return next && StepOf(*next).isLeftOut && StepOf(*next).isLeftOut() ? After(*next) : next;
}

std::optional<FTUEScreenType> FirstUnseen(std::optional<FTUEScreenType> step) {
    while (step && FTUEManager::IsFTUEShown(*step)) step = After(*step);
    return step;
}

}  // namespace

FTUEManager::FTUEManager() : screen(std::make_shared<FTUEScreen>()) {
    screen->clickToContinueBtn.onClick = [this] { OnFTUEScreenCompleted(); };
    eachFrame = engine::OnEachFrame([this] { Update(); });
}

void FTUEManager::ShowFTUEScreen(FTUEScreenType screenType, bool isUserInitiated, bool skipModalQueueCheck) {
    if (disableFTUEForEditor || (IsFTUEShown(screenType) && !isUserInitiated)) return;
    // One request for each step, whatever its flags. Advance can thus ask again every year for a
    // step that still waits.
    if (std::ranges::count(FTUEQueue, screenType, &FTUEQueueData::screenType)) return;
    FTUEQueue.push_back({screenType, isUserInitiated, skipModalQueueCheck});
    engine::NoteActivity();
}

bool FTUEManager::IsFTUEShown(FTUEScreenType screenType) {
    const auto& completion = Account().currFTUECompletion;
    return completion.contains(screenType) && completion.at(screenType) == 1;
}

std::optional<std::string> FTUEManager::WhyNotNow(FTUEScreenType screenType) {
    if (!HasLife() || Life().isDead) return "For the living";
    ui::List& windows = HomeScreenManager::instance->sideTabs;
    for (int index = 0; index < windows.Count(); index++) {
        const ui::Button& window = windows.At<SideTab>(index).tabBtn;
        if (window.Get() == StepOf(screenType).tab && !window.IsInteractable())
            return Life().isJailed ? "Not in jail" : window.GetNeed();
    }
    return {};
}

void FTUEManager::Advance() {
    for (const FTUETour& tour : FTUETours()) {
        // A tour without an age is compared with the life's own age, and so is always due. The
        // others begin only in their exact year, but go on at any age once begun.
        const bool isDue = tour.age.value_or(Life().age) == Life().age || IsFTUEShown(tour.first);
        if (const auto step = FirstUnseen(tour.first); step && isDue) ShowFTUEScreen(*step);
    }
}

void FTUEManager::ResetForLife() {
    Hide();
    FTUEQueue.clear();
    // Before Advance, which would otherwise take an empty record for a newcomer's and queue the
    // first tour.
    LoadFTUECompletion();
    Advance();
}

// An account that knows of no step is older than the tutorial, and needs none.
void FTUEManager::LoadFTUECompletion() {
    auto& completion = Account().currFTUECompletion;
    // A new account must therefore bring at least one entry, even a 0, or it is taken for an old
    // one.
    if (!completion.empty()) return;
    for (const auto& [screenType, step] : FTUEScreenDataDict()) completion[screenType] = 1;
}

bool FTUEManager::IsItsTurn(const FTUEQueueData& request) {
    if (!HomeScreenManager::instance->IsOpen() || LoadingSpinner::IsShowing() || Life().isDead) return false;
    // Skips the wait for dialogs and for the year to pass, but not the checks above.
    if (request.skipModalQueueCheck) return true;
    if (EventsManager::instance->IsAdvancing() || !Modals().AllModalQueuesEmptyAndNotShowing()) return false;
    const ModalPtr front = Modals().Front();
    return !front || front->Name() == StepOf(request.screenType).liesOver;
}

void FTUEManager::Update() {
    if (FTUEQueue.empty()) return;
    // A death has the screen to itself. The step comes back with the life, or with the next.
    if (isShowing && Life().isDead) Hide();
    if (isShowing || !IsItsTurn(FTUEQueue.front())) return;

    const FTUEScreenType screenType = FTUEQueue.front().screenType;
    engine::NoteActivity();
    // Dropped without being marked as seen, so a later Advance can ask for it again.
    if (WhyNotNow(screenType)) return FTUEQueue.pop_front();
    const FTUEDataObj& step = StepOf(screenType);
    if (step.closeAllPanels) TabManager::instance->CloseAllPanels();
    Errors::Guard(step.preAction);
    screen->ShowScreen(step);
    if (ignoreFTUEDelay) screen->EnableClickToContinue();
    isShowing = true;
    AppScreen::instance->guide = screen;
}

void FTUEManager::Hide() {
    if (!std::exchange(isShowing, false)) return;
    screen->HideScreen();
    AppScreen::instance->guide = nullptr;
    engine::NoteActivity();
}

void FTUEManager::OnFTUEScreenCompleted() {
    if (!isShowing) return;
    // A copy, because pop_front destroys the entry. The step is a reference into the lasting table
    // and needs none.
    const FTUEQueueData done = FTUEQueue.front();
    const FTUEDataObj& step = StepOf(done.screenType);
    FTUEQueue.pop_front();
    Hide();
    Account().currFTUECompletion[done.screenType] = 1;
    SaveDataManager::instance->SaveSecureOnly();

    // A tour is walked to its end before another begins.
    const bool again = done.isUserInitiated && step.passesOn;
    if (const auto next = After(done.screenType); next && (again || !IsFTUEShown(*next))) {
        // If the next step already waits further back, that request is removed, or it would be
        // shown twice.
        std::erase_if(FTUEQueue, [&](const FTUEQueueData& other) { return other.screenType == next; });
        FTUEQueue.push_front({*next, again, done.skipModalQueueCheck});
    }
    // Before Update, so that the next step finds the screen as this one's prompt promised.
    step.callback();
    // In the same frame, so that the light doesn't come on between two steps.
    Update();
}

// The first step was asked for when the life came on the screen, and waits behind this.
void ModalManager::HandleOnboarding() {
    if (GameController::instance->isFirstLaunch) CreateHelpModal(HelpModalType::ONBOARDING);
}
