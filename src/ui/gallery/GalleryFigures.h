// The gallery's page of the parts for screens full of figures.
#pragma once
#include "ui/modal/ModalButtonV2.h"
#include "ui/widgets/OverlayBG.h"

struct GalleryFigures : ui::Screen {
    GalleryFigures();

    ModalButtonV2 buyBtn{"Buy"}, haggleBtn{"Haggle"}, leaveBtn{"Walk away"}, soldOutBtn{"Sold out"};
    OverlayBG rare, haunted;
    SCREEN(GalleryFigures, buyBtn, haggleBtn, leaveBtn, soldOutBtn, rare, haunted)
};
