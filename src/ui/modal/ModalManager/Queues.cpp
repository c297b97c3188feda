// Which dialog shows, and which ones wait.
#include "core/diary/YearsNews.h"
#include "online/FirebaseHelper.h"
#include "ui/AppScreen.h"
#include "ui/modal/AchievementPopupModal.h"
#include "ui/modal/EventModal.h"
#include "ui/modal/GuardStep.h"
#include "ui/modal/ModalManager/State.h"
#include "util/Errors.h"
#include "util/ZtUtils/Constants.h"
#include "util/ZtUtils/Strings.h"

#include <algorithm>

namespace {

// News has one button, or an "Okay" beside an offer. What asks for a name gets it from a prisoner, too.
bool IsQuestion(const BaseModal& modal) {
    if (dynamic_cast<const EventModal*>(&modal)) return true;
    // A copy, because the walk below appends the fields of nested screens to it. Buttons inside a
    // part of the dialog are thereby found as well.
    std::vector<const ui::Field*> fields(modal.Fields().begin(), modal.Fields().end());
    int answers = 0;
    // Goes by index and reads the size anew each time, since the insert below may move the
    // vector's storage and would invalidate iterators.
    for (size_t i = 0; i < fields.size(); i++) {
        if (dynamic_cast<const ui::Input*>(fields[i])) return false;
        if (const auto* part = dynamic_cast<const ui::Screen*>(fields[i]))
            fields.insert(fields.end(), part->Fields().begin(), part->Fields().end());
        const auto* button = dynamic_cast<const ui::Button*>(fields[i]);
        if (!button || !button->IsActive() || button == &modal.closeBtn) continue;
        if (button->Get() == OKAY) return false;
        answers++;
    }
    // Yes and No make 2, which is a question. A lone "Close" makes 1, which is news. Hidden
    // buttons and the cross were not counted.
    return answers > 1;
}

}  // namespace

ModalManager::ModalManager() : state(std::make_unique<State>()) {
    state->eachFrame = engine::OnEachFrame([this] { Update(); });
    Errors::onLost = [this](std::exception_ptr error) { HandleLostError(error); };
}

// The handler captures this, so it must not outlive the manager.
ModalManager::~ModalManager() { Errors::onLost = nullptr; }

// A dialog that is shown but no longer open has its answer and is still carrying out what follows
// from it. Any place in the stack counts, not just the front.
bool ModalManager::State::IsBeingAnswered() const {
    return std::ranges::any_of(shown, [](const Shown& each) { return !each.modal->IsOpen(); });
}

void ModalManager::State::Enqueue(ModalPtr modal, Turn turn) {
    std::deque<ModalPtr>& queue = Queue(turn);
    // With A and B waiting, an answer that opens X and then Y leaves X, Y, A, B: the count gives
    // place 0, then 1. Outside an answer a dialog goes to the end. The minimum keeps the place
    // inside a queue that has become shorter since the count began.
    const size_t place = IsBeingAnswered() ? std::min(outcomes[size_t(turn)]++, queue.size()) : queue.size();
    queue.insert(queue.begin() + place, std::move(modal));
}

bool ModalManager::State::HasGoneToJail() {
    // The old token must be asked before it is replaced on the next line. A switch to a life that
    // is already in jail thus doesn't count as an arrest, though wasJailed still takes the new
    // value. Within one life, the change from free to jailed gives true once.
    const bool isJailed = HasLife() && Life().isJailed, isSameLife = life.IsCurrent();
    life = {};
    return !std::exchange(wasJailed, isJailed) && isJailed && isSameLife;
}

std::vector<ModalPtr> ModalManager::State::TakeQuestions() {
    std::vector<ModalPtr> questions;
    for (auto& queue : queues)
        std::erase_if(queue, [&](const ModalPtr& modal) {
            // Queues are compared by address, so whatever waits in the PRIORITY queue stays there,
            // question or not.
            const bool isTaken = &queue != &Queue(Turn::PRIORITY) && IsQuestion(*modal);
            if (isTaken) questions.push_back(modal);
            return isTaken;
        });
    return questions;
}

std::vector<ModalPtr> ModalManager::State::GetOpenPages() const {
    std::vector<ModalPtr> pages;
    for (const Shown& each : shown)
        if (!each.holdsQueues && each.modal->isOpen && each.modal->closeBtn.IsActive()) pages.push_back(each.modal);
    return pages;
}

void ModalManager::Show(ModalPtr modal, Turn turn) {
    // Already waiting or on the screen, so it keeps its place and its turn.
    if (modal->isOpen) return;
    // A dialog may be shown again from within its own answer, when it is closed but still among
    // those shown. Taking it out first keeps it in one place only.
    Remove(*modal);
    modal->isOpen = true;
    modal->wasShown = false;
    modal->turn = turn;
    modal->answer = {};
    // Behind a step of the tutorial nobody could answer it, so it is the first to come afterwards.
    if (AppScreen::instance->guide.Get() && turn > Turn::NORMAL) turn = Turn::PRIORITY;
    // Only AS_CURRENT holds the queues. A dialog opened AT_ONCE lies on top, and Update may go on
    // to present the next one that waits.
    if (turn == Turn::AT_ONCE || turn == Turn::AS_CURRENT) Present(modal, turn == Turn::AS_CURRENT);
    else state->Enqueue(std::move(modal), turn);
    engine::NoteActivity();
}

ModalPtr ModalManager::Front() const { return state->shown.empty() ? nullptr : state->shown.back().modal; }

bool ModalManager::IsModalShowing() const { return std::ranges::any_of(state->shown, &State::Shown::holdsQueues); }

// PRIORITY is not among the queues asked here, so this can be true while such a dialog still
// waits.
bool ModalManager::AllModalQueuesEmptyAndNotShowing() const {
    return !IsModalShowing() && state->Queue(Turn::EVENT_RESULT).empty() && state->Queue(Turn::EVENT).empty() &&
           state->Queue(Turn::NORMAL).empty();
}

// Closes the dialogs on the screen as well as those waiting, and spares only the PRIORITY queue.
void ModalManager::ClearAllModalsQueue() { Drop(true); }

void ModalManager::DropAllModals() {
    if (state->achievementPopupModal) state->achievementPopupModal->Clear();
    Drop(false);
}

void ModalManager::Update() {
    // An answer further up the stack may yet open what comes first.
    if (state->IsBeingAnswered()) return;
    // A prisoner can't take up what somebody free was asked, or go on with what they were looking at.
    if (state->HasGoneToJail()) {
        // Done in two rounds. Finishing an answer lets its flow go on, and that may open new
        // dialogs, so every question and page is ended and out of the way before the first flow
        // hears of it.
        std::vector<Task<ModalAnswer>> unanswered;
        for (const ModalPtr& question : state->TakeQuestions()) unanswered.push_back(question->End());
        for (const ModalPtr& page : state->GetOpenPages()) {
            unanswered.push_back(page->End());
            Remove(*page);
        }
        for (const auto& answer : unanswered) answer.Finish({.wasDropped = true});
    }
    if (IsModalShowing() || AppScreen::instance->guide.Get()) return;
    // The queues stand in the order of Turn, so the lowest turn with something waiting goes first.
    // One dialog is taken in each frame.
    const auto queue = std::ranges::find_if(state->queues, [](const auto& waiting) { return !waiting.empty(); });
    if (queue == state->queues.end()) return;

    const ModalPtr modal = std::move(queue->front());
    // Leaves the queue before it is presented, so that it is never in two places and OnShow is
    // free to queue more.
    queue->pop_front();
    Present(modal, true);
    if (auto* event = dynamic_cast<EventModal*>(modal.get()); event && autoEvents) event->PressSecondChoice();
}

void ModalManager::Present(const ModalPtr& modal, bool holdsQueues) {
    modal->wasShown = true;
    state->shown.push_back({modal, holdsQueues});
    UpdateScreen();
    // It is already in the stack and on the screen by now, so OnShow can count on both.
    FirebaseHelper::LogEvent("show_modal_type_" + ZtUtils::ToLower(modal->Name()));
    GuardStep("error_show_modal", [&] { modal->OnShow(); });
}

// The caller must hold a pointer of its own: the erasing below may release the manager's last one,
// and modal is still used after that.
void ModalManager::Remove(BaseModal& modal) {
    for (auto& queue : state->queues)
        std::erase_if(queue, [&](const ModalPtr& other) { return other.get() == &modal; });
    if (std::erase_if(state->shown, [&](const State::Shown& other) { return other.modal.get() == &modal; })) {
        YearsNews::NoteTold(modal);
        // The removal may come from a handler of the dialog itself, so it has to live until that
        // has returned.
        engine::KeepUntilNextFrame(modal.shared_from_this());
        // Once no answer is under way, the next one starts counting at the head of each queue
        // again.
        if (!state->IsBeingAnswered()) state->outcomes = {};
        UpdateScreen();
    }
}

// All leave before the first is told: what a flow opens when it hears of the drop stays.
void ModalManager::Drop(bool keepsPriority) {
    std::vector<ModalPtr> dropped;
    // The exchange empties the stack before anything is told, so whatever opens later goes into a
    // fresh one.
    for (State::Shown& shown : std::exchange(state->shown, {})) dropped.push_back(std::move(shown.modal));
    for (auto& queue : state->queues)
        if (!keepsPriority || &queue != &state->Queue(Turn::PRIORITY))
            std::ranges::move(std::exchange(queue, {}), std::back_inserter(dropped));
    state->outcomes = {};
    UpdateScreen();

    std::vector<Task<ModalAnswer>> unanswered;
    for (const ModalPtr& modal : dropped) {
        engine::KeepUntilNextFrame(modal);
        // A dialog that is being answered is no longer open and has its answer already, so it
        // isn't told of the drop.
        if (modal->isOpen) unanswered.push_back(modal->End());
    }
    for (const auto& answer : unanswered) answer.Finish({.wasDropped = true});
}

void ModalManager::UpdateScreen() {
    std::vector<ui::List::Entry> entries;
    for (const State::Shown& shown : state->shown) entries.emplace_back(shown.modal);
    AppScreen::instance->animates = ZtUtils::IsPrefOn(ZtUtils::PREF_ANIMATIONS);
    AppScreen::instance->dialogs = std::move(entries);
    AppScreen::instance->GiveTimeToRead();
    engine::NoteActivity();
}

// Searches the stack from the front to the back, then the queues in the order of Turn, each from
// its head. Of several matches the one nearest to the player wins, and null means none.
ModalPtr ModalManager::FindIf(bool (*isWanted)(BaseModal&)) const {
    for (auto shown = state->shown.rbegin(); shown != state->shown.rend(); ++shown)
        if (shown->modal->isOpen && isWanted(*shown->modal)) return shown->modal;
    for (const auto& queue : state->queues)
        for (const ModalPtr& modal : queue)
            if (modal->isOpen && isWanted(*modal)) return modal;
    return nullptr;
}
