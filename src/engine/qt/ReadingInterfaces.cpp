// Hands what Reading.h finds to Qt, which speaks with the platform's screen readers.
#include "engine/qt/Reading.h"

#include <QAccessibleObject>
#include <QQuickWindow>

namespace engine::reading {
namespace {

// The window, or an item in it.
class Readable : public QAccessibleObject {
public:
    using QAccessibleObject::QAccessibleObject;

    bool isValid() const override { return QAccessibleObject::isValid() && Item(); }
    QWindow* window() const override { return Item() ? Item()->window() : nullptr; }
    int childCount() const override { return int(Children().size()); }
    QAccessibleInterface* child(int index) const override {
        return QAccessible::queryAccessibleInterface(Children().value(index));
    }
    int indexOfChild(const QAccessibleInterface* other) const override {
        return other ? int(Children().indexOf(qobject_cast<QQuickItem*>(other->object()))) : -1;
    }
    QAccessibleInterface* childAt(int x, int y) const override {
        const QList<QQuickItem*> children = Children();
        for (auto front = children.rbegin(); front != children.rend(); ++front)
            if (auto* found = QAccessible::queryAccessibleInterface(*front); found && found->rect().contains(x, y))
                return found;
        return nullptr;
    }
    QRect rect() const override {
        if (!window()) return {};
        return Item()->mapRectToScene(Item()->boundingRect()).toRect().translated(window()->mapToGlobal(QPoint()));
    }

protected:
    virtual QQuickItem* Item() const { return qobject_cast<QQuickItem*>(object()); }

private:
    QList<QQuickItem*> Children() const { return Item() ? ChildrenOf(*Item()) : QList<QQuickItem*>(); }
};

class ReadableWindow : public Readable {
public:
    using Readable::Readable;

    QAccessible::Role role() const override { return QAccessible::Window; }
    QAccessibleInterface* parent() const override { return QAccessible::queryAccessibleInterface(qApp); }
    QString text(QAccessible::Text which) const override {
        return which == QAccessible::Name ? QGuiApplication::applicationDisplayName() : QString();
    }
    QAccessible::State state() const override {
        QAccessible::State state;
        state.active = window() && window()->isActive();
        return state;
    }
    QAccessibleInterface* focusChild() const override {
        return window() ? QAccessible::queryAccessibleInterface(Item()->window()->activeFocusItem()) : nullptr;
    }

private:
    QQuickItem* Item() const override {
        const auto* window = qobject_cast<QQuickWindow*>(object());
        return window ? window->contentItem() : nullptr;
    }
};

class ReadableItem : public Readable, public QAccessibleActionInterface {
public:
    using Readable::Readable;

    QAccessible::Role role() const override { return Item() ? RoleOf(*Item()) : QAccessible::NoRole; }
    QAccessibleInterface* parent() const override {
        QObject* around = Item() ? ParentOf(*Item()) : nullptr;
        return QAccessible::queryAccessibleInterface(around ? around : window());
    }
    // Readers read each text of a dialog that belongs to nothing else. A row belongs to its buttons, and is read there.
    QList<QPair<QAccessibleInterface*, QAccessible::Relation>> relations(QAccessible::Relation) const override {
        QQuickItem* dialog = role() == QAccessible::StaticText ? ParentOf(*Item()) : nullptr;
        while (dialog && RoleOf(*dialog) != QAccessible::Dialog) dialog = ParentOf(*dialog);
        const auto isReached = [](const QQuickItem* control) { return control->activeFocusOnTab(); };
        if (!dialog || (!WasHeard(*dialog) && std::ranges::none_of(ChildrenOf(*Item()), isReached))) return {};
        return {{QAccessible::queryAccessibleInterface(dialog), QAccessible::Label}};
    }
    QString text(QAccessible::Text which) const override {
        if (Item() && which == QAccessible::Name) return SpeechOf(*Item()).name;
        if (Item() && which == QAccessible::Description) return SpeechOf(*Item()).description;
        return which == QAccessible::Value && role() == QAccessible::EditableText ? Get("text").toString() : QString();
    }
    QAccessible::State state() const override {
        QAccessible::State state;
        if (!Item()) return state;
        const auto is = [&](const char* marked) { return Marked(*Item(), marked).toBool(); };
        state.invisible = !Item()->isVisible();
        state.disabled = !Get("enabled").toBool();
        state.focusable = Item()->activeFocusOnTab() || Item()->hasActiveFocus();
        state.focused = Item()->window() && Item()->window()->activeFocusItem() == Item();
        state.checkable = is("checkable") || role() == QAccessible::CheckBox;
        state.checked = is("checked");
        state.selected = IsSelected(*Item());
        state.selectable = state.selected || role() == QAccessible::PageTab || role() == QAccessible::MenuItem;
        state.editable = role() == QAccessible::EditableText;
        state.modal = role() == QAccessible::Dialog;
        return state;
    }
    void* interface_cast(QAccessible::InterfaceType type) override {
        return type == QAccessible::ActionInterface ? static_cast<QAccessibleActionInterface*>(this) : nullptr;
    }

    QStringList actionNames() const override {
        if (role() == QAccessible::List) return {scrollUpAction(), scrollDownAction()};
        if (role() == QAccessible::Slider) return {increaseAction(), decreaseAction(), setFocusAction()};
        if (role() == QAccessible::EditableText) return {setFocusAction()};
        return IsControl(role()) ? QStringList{pressAction(), setFocusAction()} : QStringList();
    }
    void doAction(const QString& action) override {
        if (!actionNames().contains(action) || state().disabled || !Item()->isVisible()) return;
        isTouched = false;
        if (role() == QAccessible::List) return Call("turnPage", action == scrollUpAction() ? -1 : 1);
        // So that the reader comes back here after a dialog.
        if (Item()->activeFocusOnTab()) Item()->forceActiveFocus();
        if (action == pressAction()) QMetaObject::invokeMethod(Item(), "click");
        else if (action != setFocusAction()) Call("move", action == increaseAction() ? 1 : -1);
    }
    QStringList keyBindingsForAction(const QString&) const override { return {}; }

protected:
    QVariant Get(const char* property) const { return Item() ? Item()->property(property) : QVariant(); }
    void Call(const char* function, const QVariant& argument) {
        if (Item() && Item()->metaObject()->indexOfMethod(QByteArray(function) + "(QVariant)") >= 0)
            QMetaObject::invokeMethod(Item(), function, Q_ARG(QVariant, argument));
    }
};

// A line or more to type in, so that a reader can spell it.
class ReadableLine : public ReadableItem, public QAccessibleTextInterface {
public:
    using ReadableItem::ReadableItem;
    using ReadableItem::text;

    void* interface_cast(QAccessible::InterfaceType type) override {
        if (type == QAccessible::TextInterface) return static_cast<QAccessibleTextInterface*>(this);
        return ReadableItem::interface_cast(type);
    }
    QString text(int from, int to) const override { return Get("text").toString().mid(from, to < 0 ? -1 : to - from); }
    int characterCount() const override { return int(Get("text").toString().size()); }
    int cursorPosition() const override { return Get("cursorPosition").toInt(); }
    void setCursorPosition(int position) override { object()->setProperty("cursorPosition", position); }
    int selectionCount() const override { return !Get("selectedText").toString().isEmpty(); }
    void selection(int, int* from, int* to) const override {
        *from = Get("selectionStart").toInt();
        *to = Get("selectionEnd").toInt();
    }
    void addSelection(int from, int to) override {
        QMetaObject::invokeMethod(object(), "select", Q_ARG(int, from), Q_ARG(int, to));
    }
    void setSelection(int, int from, int to) override { addSelection(from, to); }
    void removeSelection(int) override { QMetaObject::invokeMethod(object(), "deselect"); }
    // It is short enough to be taken as a whole.
    QRect characterRect(int) const override { return rect(); }
    int offsetAtPoint(const QPoint&) const override { return cursorPosition(); }
    void scrollToSubstring(int, int) override {}
    QString attributes(int, int* from, int* to) const override {
        *from = 0;
        *to = characterCount();
        return {};
    }
};

QAccessibleInterface* MakeReadable(const QString&, QObject* object) {
    if (qobject_cast<QQuickWindow*>(object)) return new ReadableWindow(object);
    if (!qobject_cast<QQuickItem*>(object)) return nullptr;
    if (object->inherits("QQuickTextInput") || object->inherits("QQuickTextEdit")) return new ReadableLine(object);
    return new ReadableItem(object);
}

// Readers take for dead, and for good, what they hear of before it stands in a window: a look that is made ahead.
bool IsOutsideWindows(const QQuickItem& item) { return !item.window(); }

// Of a page that begins with a control.
bool IsEmptyNews(const QQuickItem& item) {
    return RoleOf(item) == QAccessible::Notification && SpeechOf(item).name.isEmpty();
}

// Readers remember the words of whatever they have met, but a look serves again with other ones. So they are given
// anew, just before the keyboard comes there, and with them those of what lies around: a row is read with its button.
void Tell(QAccessibleEvent* event) {
    const auto* about = qobject_cast<QQuickItem*>(event->object());
    if (about && (IsOutsideWindows(*about) || IsEmptyNews(*about))) return;
    QAccessible::installUpdateHandler(nullptr);  // What follows is for the platform.
    if (event->type() == QAccessible::Focus)
        for (auto* item = qobject_cast<QQuickItem*>(event->object()); item; item = ParentOf(*item))
            for (const auto changed : {QAccessible::NameChanged, QAccessible::DescriptionChanged}) {
                QAccessibleEvent renewal(item, changed);
                QAccessible::updateAccessibility(&renewal);
            }
    QAccessible::updateAccessibility(event);
    QAccessible::installUpdateHandler(Tell);
}

}  // namespace

void Install() {
    QAccessible::installFactory(MakeReadable);  // The factory that comes last is asked first.
    QAccessible::installUpdateHandler(Tell);
}

}  // namespace engine::reading
