// Every shared dialog with content as the game would give it: for the gallery, and for the test that answers them all.
#pragma once
#include "ui/gallery/Exhibits.h"

std::span<const Exhibit> ModalExhibits();
