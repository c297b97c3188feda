// Keeps the names in a list of offers apart, as far as a few more draws can.
#pragma once
#include "core/GameController.h"

#include <set>
#include <string>

class DistinctDraws {
public:
    // It begins with those that must not be drawn at all.
    explicit DistinctDraws(std::set<std::string> taken = {}) : seen(std::move(taken)) {}

    // Calls `draw` until the text that it gives is new. When that takes too long, the last one stays.
    template <class Draw> std::string Next(Draw draw) {
        std::string text = draw();
        for (int retry = 0; retry < GameController::maxListRetry && seen.contains(text); retry++) text = draw();
        seen.insert(text);
        return text;
    }

private:
    std::set<std::string> seen;
};
