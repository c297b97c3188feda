// Every part, widget and dialog in every state, to look at while one works on the looks: `gallery` in tools/playtest.
#pragma once
#include "engine/Screen.h"

struct Gallery : ui::Screen {
    Gallery();

    ui::Choice pageChoice;
    ui::Button previousBtn{"Previous page"}, nextBtn{"Next page"}, closeBtn{"Close"};
    ui::Slot page;
    SCREEN(Gallery, pageChoice, previousBtn, nextBtn, closeBtn, page)

    // Takes the place of the scene until it is closed, and shows the page or the exhibit of that name.
    // Throws for a name that is neither.
    static void Open(std::string_view name = {});

private:
    void TurnTo(int index);
};
