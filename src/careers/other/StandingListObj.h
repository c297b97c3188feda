// A place in a top ten: of heroes, of creators, of the rich.
#pragma once
#include "engine/Screen.h"

struct StandingListData {
    std::string place, name, figure;
    bool isPlayer = false;
};

struct StandingListObj : ui::Screen {
    ui::Text placeText, nameText, figureText;
    ui::Toggle isPlayer;
    SCREEN(StandingListObj, placeText, nameText, figureText, isPlayer)

    void UpdateObj(const StandingListData& standing) {
        placeText = standing.place;
        nameText = standing.name;
        figureText = standing.figure;
        isPlayer = standing.isPlayer;
    }
};
