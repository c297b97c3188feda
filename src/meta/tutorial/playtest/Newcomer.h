// Scripts and tests play without the tutorial, unless they ask for it.
#pragma once

namespace Newcomer {

// From now on, and after every restart in the same private folder.
void WantTutorial();
// For a game that was just made.
void SwitchTutorial();

}  // namespace Newcomer
