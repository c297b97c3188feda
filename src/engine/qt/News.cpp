#include "engine/qt/News.h"

#include "engine/qt/Reading.h"
#include "engine/qt/Wording.h"

#include <QQuickWindow>

namespace engine::reading {
namespace {

using Role = QAccessible::Role;

// The row of that list that has the keyboard, or null.
const QQuickItem* ReachedRow(const QQuickItem& list) {
    if (!list.inherits("QQuickItemView") || !list.window()) return nullptr;
    const auto* rows = list.property("contentItem").value<QQuickItem*>();
    const QQuickItem* row = list.window()->activeFocusItem();
    while (row && row->parentItem() != rows) row = row->parentItem();
    return row;
}

}  // namespace

QStringList LinesOf(const QQuickItem& place, bool onlyTextsInSight) {
    QStringList lines;
    // When one row folds, others come into sight, which is no news.
    const QQuickItem* reached = onlyTextsInSight ? nullptr : ReachedRow(place);
    for (const QQuickItem* thing : ChildrenOf(place)) {
        if (reached && thing != reached && !reached->isAncestorOf(thing)) continue;
        const Role role = RoleOf(*thing);
        if (onlyTextsInSight && SpeaksForAllInIt(role) && !(IsOnlyTold(*thing) && IsInSight(*thing))) continue;
        const bool hasKeyboard = thing->hasActiveFocus();
        if (role == QAccessible::Notification || (role == QAccessible::PageTab && !hasKeyboard)) continue;
        if (IsControl(role)) {
            const auto [own, inner] = OwnAndInner(*thing);
            QStringList words = {own.name, own.description, inner};
            // What an input refuses stands beneath it, too.
            if (role == QAccessible::EditableText) words = {own.name, thing->property("text").toString()};
            // Readers say by themselves whether what has the keyboard is checked, and its name was heard before.
            const bool isChecked = Marked(*thing, "checked").toBool();
            if (role == QAccessible::RadioButton && isChecked) words << "selected";
            if (role == QAccessible::CheckBox && isChecked && !hasKeyboard) words << "checked";
            if (hasKeyboard) lines << words;
            else lines << Joined(words);
        } else if (SpeaksForAllInIt(role)) {
            lines << SpeechOf(*thing).name;
        }
        lines << LinesOf(*thing, onlyTextsInSight);
    }
    lines.removeAll(QString());
    return lines;
}

QString NewIn(const QStringList& lines, const QStringList& before, int mostWords) {
    // The longest run of lines that both have, from each pair of places on. What it leaves out is new.
    const qsizetype size = lines.size(), sizeBefore = before.size(), width = sizeBefore + 1;
    std::vector<int> kept((size + 1) * width);
    for (qsizetype i = size - 1; i >= 0; i--)
        for (qsizetype j = sizeBefore - 1; j >= 0; j--)
            kept[i * width + j] = lines[i] == before[j] ? kept[(i + 1) * width + j + 1] + 1
                                                        : std::max(kept[(i + 1) * width + j], kept[i * width + j + 1]);
    QStringList news;
    for (qsizetype i = 0, j = 0; i < size; i++) {
        while (j < sizeBefore && lines[i] != before[j] && kept[i * width + j] == kept[i * width + j + 1]) j++;
        const auto hasOnlyLost = [start = lines[i] + ", "](const QString& line) { return line.startsWith(start); };
        if (j < sizeBefore && lines[i] == before[j]) j++;
        else if (std::ranges::none_of(before, hasOnlyLost)) news << lines[i];  // What is no longer selected is no news.
    }
    LeaveOutRepeats(news);
    qsizetype count = 0;
    for (qsizetype words = 0; count < news.size() && words < mostWords; count++) words += news[count].count(' ') + 1;
    return Joined(news.first(count), ". ");
}

}  // namespace engine::reading
