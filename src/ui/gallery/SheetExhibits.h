// The gallery's dialogs that show or change one person.
#pragma once
#include "ui/gallery/Exhibits.h"

std::span<const Exhibit> SheetExhibits();
