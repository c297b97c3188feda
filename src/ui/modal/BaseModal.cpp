#include "ui/modal/BaseModal.h"

#include "core/texts/Sentences.h"
#include "engine/Loop.h"
#include "ui/modal/GuardStep.h"
#include "ui/modal/ModalManager.h"
#include "util/ZtUtils/Strings.h"

#include <algorithm>

namespace {

// A colour with no channel above this would be lost on a dark sheet.
constexpr float BRIGHTEST_SURFACE = 0.55f;

}  // namespace

BaseModal::BaseModal() {
    AnswerWith(closeBtn, ModalAnswer::CLOSED);
    celebration.SetActive(false);
}

BaseModal::~BaseModal() = default;

void BaseModal::SetStory(std::string title, std::string description, std::string imagePath) {
    titleText = std::move(title);
    descText = FinishSentences(ZtUtils::Trim(description));  // The figures at its end may be none.
    icon = std::move(imagePath);
}

void BaseModal::SetBkgColor(std::optional<Color> color) {
    const bool isBright = color && std::max({color->r, color->g, color->b}) > BRIGHTEST_SURFACE;
    bkg.SetColor(isBright ? color : std::nullopt);
}

void BaseModal::AnswerWith(ui::Button& button, int index, ui::Action action) {
    button.onClick = [this, index, action = std::move(action)] { Answer(index, action); };
}

void BaseModal::Answer(int index, ui::Action action) {
    if (!isOpen) return;
    const ModalPtr self = shared_from_this();
    const Task<ModalAnswer> awaited = End();
    const bool isOfEvent = turn == Turn::EVENT || turn == Turn::EVENT_RESULT;
    GuardStep(isOfEvent ? "error_event_modal_press" : "error_panel_button_press", action);
    awaited.Finish({.button = index});
    // What the answer set off may have opened this very dialog again.
    if (isOpen) return;
    ModalManager::instance->Remove(*this);
    // In the next frame it would come a picture too late, and the screen would be dark between the two.
    if (wasShown) ModalManager::instance->Update();
}

void BaseModal::OnLookFailed() {
    if (isOpen) GiveUp(shared_from_this());
}

Task<> BaseModal::GiveUp(ModalPtr modal) {
    co_await engine::NextFrame();
    if (!modal->isOpen) co_return;
    const std::runtime_error error(std::string(modal->Name()) + " can't be drawn");
    // The message is a BasicModal itself, and would fail in its turn, without end.
    const bool canTell = std::string_view(modal->Name()) != "BasicModal";
    ModalManager::instance->HandleError(std::make_exception_ptr(error), "Error while showing a dialog", "", canTell);

    if (modal->closeBtn.IsActive()) Errors::Guard(modal->closeBtn.onClick);
    if (!modal->isOpen) co_return;
    const Task<ModalAnswer> awaited = modal->End();
    ModalManager::instance->Remove(*modal);
    awaited.Finish({.wasDropped = true});
}

Task<ModalAnswer> BaseModal::End() {
    isOpen = false;
    const Task<ModalAnswer> awaited = answer;
    GuardStep("error_hide_modal", [this] { OnHide(); });
    return awaited;
}
