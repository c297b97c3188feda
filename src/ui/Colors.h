// The colours of the current theme, for short.
#pragma once
#include "ui/Theme.h"

inline const ThemeDataClass& Colors() { return ThemeManager::instance->currentTheme; }
