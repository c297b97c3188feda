// What the tests of people and bodies share.
#pragma once
#include "core/EventsManager.h"
#include "support/LifeTest.h"
#include "ui/modal/ModalManager.h"

struct LifeFixture : LifeTest {
    // Closes every dialog that is due, and gives what each said.
    static std::vector<std::string> DialogTexts() {
        std::vector<std::string> texts;
        for (Patience patience; const ModalPtr modal = (engine::Settle(), ModalManager::instance->Front());
             patience.Wane()) {
            texts.push_back(ui::PlainText(modal->titleText.Get() + ": " + modal->descText.Get()));
            modal->Answer(0);
        }
        return texts;
    }

    // Starts the game anew, and goes on with what it has saved. A life that was kept quiet stays so.
    void Restart() {
        const EventsManager& before = *EventsManager::instance;
        const bool hasNoEvents = before.disableGeneralEvents, hasNoDeath = before.disableRandomDeath;
        player.Restart();
        EventsManager::instance->disableGeneralEvents = hasNoEvents;
        EventsManager::instance->disableRandomDeath = hasNoDeath;
        player.AnswerAll();
        player.TryPress("Continue");
    }

    // The last paragraph of the diary, without its tags.
    static std::string LastInDiary() {
        for (const auto& record : Life().newEventLog.back().GetDataList() | std::views::reverse)
            if (const auto* text = dynamic_cast<TextEventLogData*>(record.get())) return ui::PlainText(text->descText);
        return {};
    }
};

// The least and the most that many draws gave.
template <class Draw> auto SpanOf(Draw draw, int times = 2000) {
    std::pair span = {draw(), draw()};
    for (int i = 0; i < times; i++) {
        const auto value = draw();
        span = {std::min(span.first, value), std::max(span.second, value)};
    }
    return span;
}
