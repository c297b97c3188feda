// What every dialog is: a screen that is shown once it has its turn, and ends with one answer.
//
//   auto modal = ModalManager::instance->Open<AdoptModal>();   // Its constructor: AnswerWith(adoptBtn, 0);
//   modal->titleText = "A stray";
//   if (!co_await modal) co_return;
//
// An action must not hold its own dialog by shared_ptr, or neither is ever freed: it takes `this` or a plain pointer.
#pragma once
#include "engine/Screen.h"
#include "util/Task.h"

// When a dialog is shown. The queues come first, in the order in which they are served.
enum class Turn {
    PRIORITY,
    EVENT_RESULT,
    EVENT,
    NORMAL,
    AT_ONCE,     // Over whatever is there. Queued dialogs go on coming, over this one.
    AS_CURRENT,  // At once as well, but the queues wait until it is closed.
};

// How a dialog ended.
struct ModalAnswer {
    static constexpr int CLOSED = -1;

    // The first button is the one that says yes.
    explicit operator bool() const { return button == 0; }
    bool IsClosed() const { return button == CLOSED; }

    int button = CLOSED;
    // The player never answered: the life ended or was left, or it couldn't be drawn. None of its actions has run.
    bool wasDropped = false;
};

class BaseModal : public ui::Screen, public std::enable_shared_from_this<BaseModal> {
public:
    ui::Text titleText, descText;
    ui::Picture icon;
    ui::Picture bkg;          // Its colour is the dialog's accent.
    ui::Button closeBtn;      // The cross. It closes the dialog unless it is hidden or given another action.
    ui::Picture celebration;  // While it is active, sparks fly around the picture.
    SCREEN_FIELDS(titleText, descText, icon, bkg, closeBtn, celebration)

    BaseModal();
    ~BaseModal() override;

    void SetStory(std::string title, std::string description, std::string imagePath = {});
    // Colours of surfaces make no accent, and are passed over.
    void SetBkgColor(std::optional<Color> color);
    // For the best of news: the dialog comes with fireworks.
    void Celebrate() { celebration.SetActive(true); }
    // For a question in which even "No" decides something: Escape is no answer to it.
    void NeedsAnswer() { closeBtn.SetInteractable(false); }

    // Makes a button one of the ways out: a press is Answer(index, action).
    void AnswerWith(ui::Button& button, int index, ui::Action action = {});
    // Runs the action, lets whoever awaits the dialog go on, and only then closes it, so that what follows is queued in
    // time. It closes even if the action throws. A dialog that has its answer takes no second one.
    void Answer(int index, ui::Action action = {});
    void Close() { Answer(ModalAnswer::CLOSED); }

    // Waiting or showing, and without an answer yet.
    bool IsOpen() const { return isOpen; }
    bool IsShowing() const { return isOpen && wasShown; }
    Task<ModalAnswer> Answered() const { return answer; }

protected:
    // Its turn has come.
    virtual void OnShow() {}
    // It has ended, in whichever way. The place to stop timers.
    virtual void OnHide() {}

private:
    // Nobody could answer it, so it ends as if by its cross. One without a cross is dropped.
    void OnLookFailed() override;
    static Task<> GiveUp(std::shared_ptr<BaseModal> modal);
    // Gives the answer that is still to be finished.
    Task<ModalAnswer> End();

    Task<ModalAnswer> answer;
    Turn turn = Turn::NORMAL;
    bool isOpen = false, wasShown = false;
    friend class ModalManager;
};

using ModalPtr = std::shared_ptr<BaseModal>;

template <std::derived_from<BaseModal> M> Task<ModalAnswer> operator co_await(const std::shared_ptr<M>& modal) {
    return modal->Answered();
}
