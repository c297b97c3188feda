// Focus is what a musician has to spend in a year. It is refilled at each birthday, and grows by being used.
#pragma once
#include <string>

struct MusicianData;

namespace MusicianUtils {

inline constexpr int FOCUS_MAX = 300;

void InitFocus(MusicianData& musician);
// `notEnoughFocusDesc` completes "You do not have enough focus to ...".
bool CheckFocus(int focusRequired, bool showNoEnergyModal = true, const std::string& notEnoughFocusDesc = {});
// Takes what there is of it, and gives the rise of the maximum.
int UseFocus(int amount);
std::string UseFocusAndGetChangeString(int amount);
// "Focus: -10" for 10, and "Max Focus: +3".
std::string GetFocusChangeString(int amount);
std::string GetFocusMaxChangeString(int amount);

// "10 of 65": a price beside what the player has, in red when that is too little.
std::string GetFocusPriceText(int cost);

// For life points.
void BuyFocusRefill();

}  // namespace MusicianUtils
