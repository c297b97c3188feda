/*
 * Dresses the sample buttons and overlays once, in the constructor. Of the four buttons only
 * buyBtn is given a click handler here: it opens a sample dialog and calls Celebrate on what
 * CreateBasicModal returns, so the dialog has to be made first.
 */
#include "ui/gallery/GalleryFigures.h"

#include "ui/AnimationManager.h"
#include "ui/Palette.h"
#include "ui/modal/ModalManager.h"
#include "util/Gradient.h"

GalleryFigures::GalleryFigures() {
    buyBtn.SetExtraText("$184,000");
    buyBtn.onClick = [] {
        ModalManager::instance
            ->CreateBasicModal("It is yours", "The roof comes with a view.", AnimationManager::heroIconGlitchObj,
                               {{.text = "Move in", .extraText = "$1,200"}, {"Later"}})
            ->Celebrate();
    };
    haggleBtn.SetExtraText("2 offers left");
    haggleBtn.LoadButtonThemePreset(ButtonThemeType::YELLOW_BUTTON);
    leaveBtn.LoadButtonThemePreset(ButtonThemeType::RED_BUTTON);
    soldOutBtn.LoadButtonThemePreset(ButtonThemeType::GREY_BUTTON);
    rare.SetColor(PALETTE.achievement);
    haunted.SetGradient({{PALETTE.assets, PALETTE.skills}});
}
