/*
 * Builds a life event's choices as rows, each with a button that answers the dialog and, if asked
 * for, a preview of what the choice changes. SetChoices makes the rows and hands each action to
 * the UpdateAllSeeing overload for its type. Both overloads clear the preview and refill it
 * through AddPreview, mostly by way of AddChange, which passes over zeros. PressSecondChoice works
 * on the rows that SetChoices left, so it comes after it.
 */
#include "ui/modal/EventModal.h"

#include "staticdata/ZtEvent.h"
#include "ui/images/FameImgHelper.h"
#include "ui/images/SportImgHelper.h"
#include "util/ZtUtils/Formats.h"
#include "util/ZtUtils/RichText.h"

using namespace ZtUtils;

namespace {

// The icons are those that the stats have on their meters.
constexpr std::pair<const char*, int EventAction::*> PREVIEWED_STATS[] = {
    {"face", &EventAction::appearance},          {"comment-text", &EventAction::charisma},
    {"emoticon-happy", &EventAction::happiness}, {"heart-pulse", &EventAction::health},
    {"lightbulb", &EventAction::intelligence},   {"scale-balance", &EventAction::karma},
};

}  // namespace

void EventModalButton::UpdateAllSeeing(const EventAction& action) {
    allSeeingEyeContainer.Clear();
    // Where an injury may come, health goes only with it.
    const std::string risk = action.injuryChance > 0 ? fmt::format("({}%)", RoundToInt(action.injuryChance * 100)) : "";
    // The risk is text beside the health change: an injuryChance of 0.25 adds "(25%)". The other
    // stats get an empty string.
    for (const auto& [key, stat] : PREVIEWED_STATS)
        AddChange(key, action.*stat, stat == &EventAction::health ? risk : "");
    // An action without a relationship change counts as 0, and so gets no entry.
    AddChange(action.savesPeople ? "ring_buoy" : "icon:heart", action.relationship.value_or(0));
    // Money goes past AddChange because its text needs the dollar sign, so it has its own check
    // for 0.
    if (action.money != 0) AddPreview("icon:cash", NumberChangeDisplayFormatOnDark(action.money, true, "", "$"));
    // That the story goes on is only told beside something else.
    if (action.chainedEventId && allSeeingEyeContainer.Count()) AddPreview("directions-fork", "More follows");
}

void EventModalButton::UpdateAllSeeing(const SportEventAction& action) {
    // Chances are whole percentages without a sign, so `isGood` has to say how to colour them: a
    // promotion is good, a kick or a demotion is not.
    const auto addChance = [this](std::string iconKey, int chance, bool isGood) {
        if (chance) AddPreview(std::move(iconKey), StringConditionColor(AddPct(std::to_string(chance)), isGood, false));
    };
    allSeeingEyeContainer.Clear();
    AddChange("become_friends", action.calculated.teammateClosenessChange);
    AddChange(SportImgHelper::GetPath(SportIcon::TEAM_SYNERGY), action.calculated.teamSynergyChange);
    AddChange(SportImgHelper::GetPath(SportIcon::SPORT_WHISTLE), action.calculated.coachClosenessChange);
    AddChange("emoticon-happy", action.calculated.happinessChange);
    AddChange("comment-text", action.calculated.charismaChange);
    addChance("kick_v2", action.kickChance, false);
    addChance(FameImgHelper::GetPath(FameIcon::GREEN_ARROW_OUTLINED), action.promoteChance, true);
    addChance(FameImgHelper::GetPath(FameIcon::RED_ARROW_OUTLINED), action.demoteChance, false);
}

void EventModalButton::AddChange(std::string iconKey, int change, const std::string& chance) {
    if (change) AddPreview(std::move(iconKey), NumberChangeDisplayFormatOnDark(change, true, chance));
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
        // `i` still counts the skipped choices, so an answer is an index into `choices` and not a
        // row number. If the first has no text, the top row answers 1.
        if (choices[i].text.empty()) continue;
        auto row = std::make_shared<EventModalButton>();
        row->button = choices[i].text;
        AnswerWith(row->button, i, choices[i].action);
        // Takes whichever pointer the variant holds, and a null one leaves the row without a
        // preview. A new kind of action won't compile here until it has its own UpdateAllSeeing.
        const auto preview = [&](const auto* action) {
            if (action) row->UpdateAllSeeing(*action);
        };
        if (showsPreviews) std::visit(preview, choices[i].eventAction);
        modalBtns.Add(row);
    }
    // An event that came without any choice must not hold the year up.
    closeBtn.SetActive(modalBtns.Count() == 0);
}

// Goes through the button's click, so the choice's action and answer follow as if the player had
// pressed it.
void EventModal::PressSecondChoice() {
    if (modalBtns.Count() == 0) return Close();
    // Counts rows, not choices: three rows give min(1, 2), the second, and a single row gives
    // min(1, 0), the first. Without the return above, an empty list would give -1.
    modalBtns.At<EventModalButton>(std::min(1, modalBtns.Count() - 1)).button.Click();
}
