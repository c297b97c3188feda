// Whether a window of the home screen calls for a look.
#pragma once
#include "engine/Loop.h"
#include "ui/home/HomeScreenManager.h"
#include "ui/tabs/SideTab.h"

#include <stdexcept>

inline bool HasBadge(std::string_view tab) {
    engine::Settle();
    ui::List& tabs = HomeScreenManager::instance->sideTabs;
    for (int i = 0; i < tabs.Count(); i++)
        if (tabs.At<SideTab>(i).tabBtn.Get() == tab) return tabs.At<SideTab>(i).notifBadge.IsActive();
    throw std::runtime_error("There is no such tab");
}
