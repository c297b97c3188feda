/*
 * Colours the layers of the frame and shows it. A gradient without colours changes nothing, not
 * even whether the frame is seen.
 */
#include "ui/widgets/OverlayBG.h"

#include "util/Gradient.h"

namespace {

Color Halved(Color color) { return {color.r, color.g, color.b, 0.5f}; }

}  // namespace

void OverlayBG::SetColor(Color borderColor, std::optional<Color> bkgColor) {
    border.SetColor(borderColor);
    bkg.SetColor(bkgColor.value_or(Halved(borderColor)));
    gradient.SetColor({});
    SetActive(true);
}

void OverlayBG::SetGradient(const Gradient& newGradient) {
    if (newGradient.colorKeys.empty()) return;
    // This has to run before the next line, because SetColor clears the gradient's colour.
    SetColor(border.GetColor().value_or(newGradient.colorKeys.front()), Halved(newGradient.colorKeys.front()));
    gradient.SetColor(Halved(newGradient.colorKeys.back()));
}
