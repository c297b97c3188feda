// A coloured frame behind a row or a card, for what is rare, won or haunted. It is hidden until it gets a colour.
//   ListRow { overlay: v.overlayBg }   Listing { overlay: v.overlayBg }   or in anything: OverlayFrame { field: ... }
#pragma once
#include "engine/Screen.h"

struct Gradient;

struct OverlayBG : ui::Screen {
    ui::Picture border, bkg;  // Only their colours count.
    ui::Picture gradient;     // Its colour is the one that the background runs into.
    SCREEN(OverlayBG, border, bkg, gradient)

    OverlayBG() { SetActive(false); }
    // Without a colour of its own, the background has half of the border's.
    void SetColor(Color borderColor, std::optional<Color> bkgColor = {});
    // From its first colour to its last. SetColor makes it plain again.
    void SetGradient(const Gradient& newGradient);
};
