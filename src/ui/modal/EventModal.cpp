#include "ui/modal/EventModal.h"

#include "staticdata/ZtEvent.h"
#include "util/ZtUtils/Formats.h"

namespace {

// With the icons that the stats have on their meters.
constexpr std::pair<const char*, int EventAction::*> PREVIEWED_STATS[] = {
    {"face", &EventAction::appearance},          {"comment-text", &EventAction::charisma},
    {"emoticon-happy", &EventAction::happiness}, {"heart-pulse", &EventAction::health},
    {"lightbulb", &EventAction::intelligence},   {"scale-balance", &EventAction::karma},
};

}  // namespace

void EventModalButton::UpdateAllSeeing(const EventAction& action) {
    using ZtUtils::NumberChangeDisplayFormatOnDark;
    allSeeingEyeContainer.Clear();
    for (const auto& [key, stat] : PREVIEWED_STATS)
        if (action.*stat) AddPreview(key, NumberChangeDisplayFormatOnDark(action.*stat, true));
    if (const int closeness = action.relationship.value_or(0))
        AddPreview("icon:heart", NumberChangeDisplayFormatOnDark(closeness, true));
    if (action.money != 0) AddPreview("icon:cash", NumberChangeDisplayFormatOnDark(action.money, true, "", "$"));
    // That the story goes on is only told beside something else.
    if (action.chainedEventId && allSeeingEyeContainer.Count()) AddPreview("directions-fork", "More follows");
}

void EventModalButton::AddPreview(std::string iconKey, std::string text) {
    auto entry = std::make_shared<StatGainV2Template>();
    entry->icon = std::move(iconKey);
    entry->statChangeText = std::move(text);
    allSeeingEyeContainer.Add(entry);
}

void EventModal::SetChoices(const std::vector<EventChoice>& choices, bool showsPreviews) {
    allSeeingEyeIcon.SetActive(showsPreviews);
    modalBtns.Clear();
    for (int i = 0; i < std::ssize(choices); i++) {
        if (choices[i].text.empty()) continue;
        auto row = std::make_shared<EventModalButton>();
        row->button = choices[i].text;
        AnswerWith(row->button, i, choices[i].action);
        if (showsPreviews && choices[i].eventAction) row->UpdateAllSeeing(*choices[i].eventAction);
        modalBtns.Add(row);
    }
    // An event that came without any choice must not hold the year up.
    closeBtn.SetActive(modalBtns.Count() == 0);
}

void EventModal::PressSecondChoice() {
    if (modalBtns.Count() == 0) return Close();
    modalBtns.At<EventModalButton>(std::min(1, modalBtns.Count() - 1)).button.Click();
}
