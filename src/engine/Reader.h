// What a screen reader gets of the open window. qt/Reading.h says how it comes about.
#pragma once
#include <string>
#include <vector>

namespace engine::reader {

// Whether the game should wait for one to finish. Phones say that one runs also for a password manager, but then the
// player touches the screen directly.
bool IsListenedTo();

// For tests and tools. All of it stands in engine/playtest/, which is no part of the game.

// Begins and ends one, as players do while the game runs.
void SetRunning(bool on);
// A line for each thing, in the order of reading: `button "Feed" (Age 18) locked focused`.
std::string Transcript();
// Presses the first control whose name begins so, as a reader does. Throws when there is none.
void Press(const std::string& name);

// A screen that was never filled has rows and buttons that are still without words.
enum class Screens { BLANK, FILLED };
// What is shown and yet lost on a reader, each with where it is and what mends it.
std::vector<std::string> FindUnread(Screens screens);

}  // namespace engine::reader
