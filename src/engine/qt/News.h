// What is new on a dialog or page after a press or a scroll: in a list, only in the row that has the keyboard.
#pragma once
#include <QQuickItem>

namespace engine::reading {

// All that is told in that place, thing by thing, and of a list the row that has the keyboard, if one has; or only what
// no key reaches and one can see.
QStringList LinesOf(const QQuickItem& place, bool onlyTextsInSight = false);
// What of that wasn't there before. It ends with the line that has the last of so many words.
QString NewIn(const QStringList& lines, const QStringList& before, int mostWords);

}  // namespace engine::reading
