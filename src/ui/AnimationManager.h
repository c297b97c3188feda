// Pictures that flicker like a bad signal, for the dialogs of the careers that aren't quite of this world:
//   modal->icon = AnimationManager::heroIconGlitchObj;
// A Sheet lets any emoji flicker that has a ~ before it.
#pragma once

namespace AnimationManager {

inline constexpr char ceoIconGlitchObj[] = "~🏢", heroIconGlitchObj[] = "~🦸", criminalGlitchObj[] = "~🕴️";

}  // namespace AnimationManager
