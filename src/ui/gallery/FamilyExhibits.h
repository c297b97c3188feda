// The dialogs of family and love, about people who are made for the occasion. No answer changes the life.
#pragma once
#include "ui/gallery/Exhibits.h"

std::span<const Exhibit> FamilyExhibits();
