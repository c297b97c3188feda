// The gallery's dialogs of what the player does with people and pets. They act on the life, with made-up people.
#pragma once
#include "ui/gallery/Exhibits.h"

std::span<const Exhibit> ActionExhibits();
