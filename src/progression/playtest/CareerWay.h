// How a player gets into a special career and out again, and by what it is known. Every row of app/CareerTable.cpp has
// one in its playtest/ folder, or tests/app/CrossingsTest.cpp fails:
//
//     const Enlist<CareerWay> WAYS = {{.career = Tier2Type::HERO, .style = "hero", ...}};
#pragma once
#include "progression/Tier2Type.h"
#include "util/Enlist.h"

#include <optional>
#include <string>

class Player;
struct GameData;

struct CareerWay {
    // Null for no career, and for one that has none.
    static const CareerWay* Of(std::optional<Tier2Type> career);

    Tier2Type career;
    std::string style;  // Its habits play the career, and answer its dialogs.

    // In and out

    // Gives the life what it takes beside the account's achievements and item.
    void (*qualify)() = [] {};
    // One press in a dialog that stands in the way in or out, or might end it unwished. False for any other.
    bool (*answer)(Player&) = [](Player&) { return false; };
    // The sub-tab of its panel, and what is pressed there to retire. The last is also the answer to its `confirmLeave`.
    std::string page;
    std::vector<std::string> wayOut;

    // What it is known by

    bool (*hasRecord)(const GameData&);
    std::string panel;
    std::string income;     // Its line on the finances page.
    std::string yearWords;  // The diary has them in each of its years.
    std::string obituaryWords;

    // What sets it apart

    bool forbidsEmigrating = false;
    // Its record is a place in a team. Jail and emigrating cost that place, though not the career; no second one is
    // taken before it is given up; and the obituary remembers it for good.
    bool hasTeam = false;
};
