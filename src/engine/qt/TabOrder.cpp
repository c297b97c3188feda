#include "engine/qt/TabOrder.h"

#include "engine/qt/FieldObjects.h"

namespace engine {
namespace {

// Rows or Tiles: Tab comes to no other list.
bool IsList(const QQuickItem& item) { return item.property("startsInSight").isValid(); }

QQuickItem* ListAround(QQuickItem* item) {
    while (item && !IsList(*item)) item = item->parentItem();
    return item;
}

QQuickItem* PartOf(const QQuickItem& list, const char* part) { return list.property(part).value<QQuickItem*>(); }
int CountOf(const QQuickItem& list) { return list.property("count").toInt(); }

// Null while it isn't made. What heads a list comes before its first row, and what ends it after the last.
QQuickItem* RowAt(QQuickItem& list, int index) {
    if (index < 0) return PartOf(list, "headerItem");
    if (index >= CountOf(list)) return PartOf(list, "footerItem");
    QQuickItem* row = nullptr;
    QMetaObject::invokeMethod(&list, "itemAtIndex", Q_RETURN_ARG(QQuickItem*, row), Q_ARG(int, index));
    return row;
}

// Nothing for a row that is out of sight.
std::optional<int> IndexOf(QQuickItem& list, const QQuickItem* row) {
    if (!row || !list.boundingRect().intersects(row->mapRectToItem(&list, row->boundingRect()))) return {};
    if (row == PartOf(list, "headerItem")) return -1;
    if (row == PartOf(list, "footerItem")) return CountOf(list);
    const QPointF middle = row->position() + row->boundingRect().center();
    int index = -1;
    QMetaObject::invokeMethod(&list, "indexAt", Q_RETURN_ARG(int, index), Q_ARG(qreal, middle.x()),
                              Q_ARG(qreal, middle.y()));
    return index < 0 ? std::nullopt : std::optional(index);
}

// The first one in that row, or the last.
QQuickItem* ControlIn(QQuickItem& row, bool isFirst) {
    QQuickItem *found = nullptr, *const first = row.nextItemInFocusChain();
    for (QQuickItem* next = first; row.isAncestorOf(next); next = next->nextItemInFocusChain()) {
        if (found && (isFirst || next == first)) break;
        found = next;
    }
    return found;
}

// Where Tab enters a list: at its first row, or at the first in sight if one has scrolled there. Back, at the last.
int Entrance(QQuickItem& list, bool isForward) {
    std::optional<int> entrance;
    if (list.property("startsInSight").toBool())
        for (const QQuickItem* row : PartOf(list, "contentItem")->childItems())
            if (const auto index = IndexOf(list, row); index && (!entrance || (*index < *entrance) == isForward))
                entrance = index;
    return entrance.value_or(isForward ? -1 : CountOf(list));
}

// Whether there could be a control for it.
bool MayHaveControl(ui::Field& field) {
    if (!field.IsActive()) return false;
    switch (field.GetKind()) {
        case ui::Kind::BUTTON:
        case ui::Kind::TOGGLE:
        case ui::Kind::CHOICE:
        case ui::Kind::INPUT:
            return true;
        case ui::Kind::SLIDER:
            return bool(static_cast<ui::Slider&>(field).onEnter);  // Most of them only show.
        default:
            return std::ranges::any_of(ui::ChildrenOf(field), [](ui::Field* inner) { return MayHaveControl(*inner); });
    }
}

// Null for a row without a control: a hundred of them would take too long.
QQuickItem* MakeRow(QQuickItem& list, int index, bool isForward) {
    const auto* rows = list.property("model").value<QAbstractItemModel*>();
    const auto screen = rows ? rows->index(index, 0).data(0).value<RowHandle>().lock() : nullptr;
    if (!screen || !MayHaveControl(*screen)) return nullptr;
    if (const QQuickItem* before = RowAt(list, isForward ? index - 1 : index + 1)) {
        // Just so far that it comes into sight.
        const double gap = list.property("spacing").toDouble() + 1;
        list.setProperty("contentY",
                         isForward ? before->y() + before->height() + gap - list.height() : before->y() - gap);
    } else {
        QMetaObject::invokeMethod(&list, "showRow", Q_ARG(QVariant, index));
    }
    return RowAt(list, index);
}

// In that row of the list, or else in the next one that has any.
QQuickItem* ControlFrom(QQuickItem& list, int index, bool isForward) {
    const QVariant place = list.property("contentY");
    for (const int count = CountOf(list); index >= -1 && index <= count; index += isForward ? 1 : -1) {
        QQuickItem* row = RowAt(list, index);
        if (!row) row = MakeRow(list, index, isForward);
        QQuickItem* control = row ? ControlIn(*row, isForward) : nullptr;
        if (!control) continue;
        list.setProperty("startsInSight", false);
        return control;
    }
    list.setProperty("contentY", place);
    return nullptr;
}

// The first control outside of the list, from that one in it on.
QQuickItem* LeaveFrom(QQuickItem* inside, const QQuickItem& list, bool isForward) {
    QQuickItem* next = inside;
    do next = next->nextItemInFocusChain(isForward);
    while (list.isAncestorOf(next) && next != inside);
    return next;
}

QQuickItem* NextControl(QQuickItem& from, bool isForward) {
    QQuickItem* next = from.nextItemInFocusChain(isForward);
    if (QQuickItem* list = ListAround(&from)) {
        QQuickItem* row = &from;
        while (row && row->parentItem() != PartOf(*list, "contentItem")) row = row->parentItem();
        if (row && row->isAncestorOf(next)) return next;
        const auto index = IndexOf(*list, row);
        const int start = index ? *index + (isForward ? 1 : -1) : Entrance(*list, isForward);
        if (QQuickItem* control = ControlFrom(*list, start, isForward)) return control;
        if (list->isAncestorOf(next)) next = LeaveFrom(next, *list, isForward);
    }
    QQuickItem* first = nullptr;
    for (QQuickItem* list; (list = ListAround(next)) && list != first && !list->isAncestorOf(&from);) {
        for (const int start : {Entrance(*list, isForward), isForward ? -1 : CountOf(*list)})
            if (QQuickItem* control = ControlFrom(*list, start, isForward)) return control;
        if (!first) first = list;
        next = LeaveFrom(next, *list, isForward);
    }
    return next;
}

}  // namespace

bool GoOnByTab(QQuickWindow& window, const QKeyEvent& key) {
    const bool isBack = key.key() == Qt::Key_Backtab || key.modifiers().testFlag(Qt::ShiftModifier);
    if ((key.key() != Qt::Key_Tab && key.key() != Qt::Key_Backtab) ||
        key.modifiers() & (Qt::ControlModifier | Qt::AltModifier))
        return false;
    QQuickItem* reached = window.activeFocusItem();
    if (!reached || (!reached->activeFocusOnTab() && !IsList(*reached))) reached = window.contentItem();
    QQuickItem* next = NextControl(*reached, !isBack);
    if (next == reached) return false;
    next->forceActiveFocus(Qt::TabFocusReason);
    return true;
}

}  // namespace engine
