// The small lines that stand beneath a story or a question: what has changed, what it costs, and what one has.
#pragma once
#include "core/GameData.h"
#include "engine/Screen.h"
#include "util/ZtUtils/Formats.h"
#include "util/ZtUtils/RichText.h"

#include <algorithm>

// The text after a line break, or nothing where there is none.
inline std::string OnNewLine(std::string_view text) { return text.empty() ? "" : "\n" + std::string(text); }

// Each on a line of its own, without those that are empty.
inline std::string Lines(std::initializer_list<std::string> lines) {
    std::string text;
    for (const std::string& line : lines) text += text.empty() ? line : OnNewLine(line);
    return text;
}

// "Closeness: +5", green or red. Nothing for what hasn't changed.
inline std::string ChangeLine(std::string_view label, double change) {
    if (change == 0) return {};
    return ZtUtils::StatChangeFormat(label, ZtUtils::NumbersWithCommasColored(change, true));
}

// The line "You have: $1,500", after a line break.
inline std::string MoneyAtHand() {
    return "\n" + ZtUtils::StatChangeFormat("You have", ZtUtils::MoneyBalanceFormat(Life().money));
}

// The same as a sentence, above a list of things to buy.
inline std::string BalanceLine() {
    return "You have " + ZtUtils::Bold(ZtUtils::MoneyBalanceFormat(Life().money)) + ".";
}

// Green when the player can pay it, even with the last cent.
inline std::string PriceTag(double price, std::string_view endString = {}) {
    return ZtUtils::MoneyDisplayWithReq(price, price <= Life().money, endString);
}

// What can be done once a year says so on its button, after what it costs, and once it is done, when it can be again.
inline void MarkOnceAYear(ui::Button& button, bool isDone, const std::string& cost = {}) {
    button.SetExtraText(cost.empty() ? "Once a year" : cost + " · once a year");
    button.SetInteractable(!isDone, "Next year");
}
