// Whether what comes back from a save is the life that was lived.
#pragma once
#include <string>

class Player;

// All that is saved of the current life, except what the clock changes.
std::string SavedText();
// Throws when the current life is not that one, and says where they part.
void ExpectTheLifeOf(const std::string& savedText);

// These two throw when the life or the life points come back as others.
void RestartAndCompare(Player& player);
void KillAndCompare(Player& player);
