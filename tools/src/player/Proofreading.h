// What no text that a player reads may hold.
#pragma once
#include <string>

// What is wrong with a text, and the words around it. Empty for a sound one.
std::string FlawIn(const std::string& tagged);
