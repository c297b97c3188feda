// The tabs of the home screen, in the order that they stand after the diary.
#pragma once
#include "ui/tabs/TabManager.h"

std::vector<TabData> MakeTabTable();
