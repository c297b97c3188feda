/*
 * Gathers the enlisted exhibits and tells which can open now.
 */
#include "ui/gallery/Exhibits.h"

#include "core/GameData.h"

bool Exhibit::CanOpen() const { return !needsLife || (HasLife() && !Life().isDead); }

std::span<const Exhibit> AllExhibits() { return Enlist<Exhibit>::All(); }
