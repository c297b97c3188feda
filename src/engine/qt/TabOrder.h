// Where Tab goes: from control to control, and in a list from row to row. Qt alone knows only the rows that exist, in
// the order of their making, but a list makes no more than are in sight, and uses them again.
#pragma once
#include <QKeyEvent>
#include <QQuickWindow>

namespace engine {

// Goes on to the next control if that key is Tab, or back by Shift and Tab. To get there, it may scroll a list.
bool GoOnByTab(QQuickWindow& window, const QKeyEvent& key);

}  // namespace engine
