#include "engine/qt/Reading.h"

#include "engine/qt/ScreenItem.h"
#include "engine/qt/Wording.h"

namespace engine::reading {
namespace {

using Role = QAccessible::Role;

QString Says(const QQuickItem& item) { return Plain(item.property("says").toString()); }

bool IsMeter(Role role) { return role == QAccessible::ProgressBar; }

// A view keeps rows for later, which are neither hidden nor drawn.
bool IsInUse(QQuickItem& view, QQuickItem* row) {
    if (row == view.property("headerItem").value<QQuickItem*>()) return true;
    if (row == view.property("footerItem").value<QQuickItem*>()) return true;
    QQuickItem* found = nullptr;
    QMetaObject::invokeMethod(&view, "itemAt", Q_RETURN_ARG(QQuickItem*, found),
                              Q_ARG(qreal, row->x() + row->width() / 2), Q_ARG(qreal, row->y() + row->height() / 2));
    return found == row;
}

void Collect(const QQuickItem& item, bool onlyControls, QList<QQuickItem*>& found) {
    for (QQuickItem* child : ShownIn(item)) {
        if (IsIgnored(*child)) continue;
        const Role role = RoleOf(*child);
        if (onlyControls ? IsControl(role) : role != QAccessible::NoRole) found << child;
        else Collect(*child, onlyControls, found);
    }
}

QStringList WordsInside(const QQuickItem& item) {
    QList<QQuickItem*> inside;
    Collect(item, false, inside);
    QStringList words;
    for (const QQuickItem* child : inside) {
        const Role role = RoleOf(*child);
        if (IsControl(role)) continue;
        const auto [own, inner] = OwnAndInner(*child);
        words << Joined({own.name, own.description, inner});
        if (!SpeaksForAllInIt(role)) words << WordsInside(*child);
    }
    words.removeAll(QString());
    LeaveOutRepeats(words);
    return words;
}

// A bare meter is named by the words that stand just before it.
QString LabelBefore(const QQuickItem& meter) {
    if (!meter.parentItem() || !Says(meter).isEmpty() || !meter.property("label").toString().isEmpty()) return {};
    const QList<QQuickItem*> beside = ShownIn(*meter.parentItem());
    for (qsizetype i = beside.indexOf(&meter) - 1; i >= 0; i--) {
        if (IsMeter(RoleOf(*beside[i]))) break;
        const QString words = WordsOf(*beside[i]);
        if (const QString label = words.isEmpty() ? WordsInside(*beside[i]).value(0) : words; !label.isEmpty())
            return label;
    }
    return {};
}

// What stands right beside a meter and says the same would be heard twice.
void LeaveOutWhatMetersSay(QList<QQuickItem*>& children) {
    QList<QQuickItem*> said;
    for (qsizetype at = 0; at < children.size(); at++) {
        if (!IsMeter(RoleOf(*children[at]))) continue;
        const QString meter = SpeechOf(*children[at]).name;
        for (const int step : {-1, 1})
            for (qsizetype beside = at + step; beside >= 0 && beside < children.size(); beside += step) {
                QQuickItem* text = children[beside];
                if (RoleOf(*text) != QAccessible::StaticText || !IsSaidBy(meter, SpeechOf(*text).name)) break;
                said << text;
            }
    }
    children.removeIf([&](QQuickItem* child) { return said.contains(child); });
}

bool IsInLongList(const QQuickItem& thing) {
    constexpr int MOST_AT_ONCE = 10;
    const auto isRow = [](const QQuickItem* item) { return qobject_cast<const ScreenItem*>(item) != nullptr; };
    for (const QQuickItem* around = &thing; around->parentItem(); around = around->parentItem())
        if (isRow(around) && std::ranges::count_if(around->parentItem()->childItems(), isRow) > MOST_AT_ONCE)
            return true;
    return false;
}

enum class Until { CONTROL, END };

// What is told and no key would reach. False once a control has ended it.
bool CollectTold(const QList<QQuickItem*>& things, Until until, QStringList& told) {
    bool endsWithHeading = false;
    for (const QQuickItem* thing : things) {
        const Role role = RoleOf(*thing);
        if (role == QAccessible::PageTab || role == QAccessible::Notification) continue;
        const QList<QQuickItem*> inside = ChildrenOf(*thing);
        if (role == QAccessible::List && CollectTold(inside, Until::CONTROL, told)) continue;
        if (IsControl(role) || !inside.empty()) {
            const bool isHeaded = until == Until::END && endsWithHeading && told.size() > 1;
            if (!told.empty() && (isHeaded || SpeechOf(*thing).name.startsWith(told.last())))
                told.removeLast();  // That is its label.
            if (until == Until::CONTROL) return false;
            endsWithHeading = false;
        } else {
            told << SpeechOf(*thing).name;
            endsWithHeading = role == QAccessible::Heading;
        }
    }
    return true;
}

QString Told(const QList<QQuickItem*>& things, Until until, bool onlyTitle = false) {
    QStringList told;
    CollectTold(things, until, told);
    LeaveOutRepeats(told);
    return onlyTitle ? told.value(0) : Joined(told, ". ");
}

// What is told from there on.
QString ToldFrom(const QQuickItem& page) {
    const QQuickItem* around = ParentOf(page);
    QList<QQuickItem*> things = around ? ChildrenOf(*around) : QList<QQuickItem*>();
    const auto isIn = [&](const QQuickItem* thing) { return thing == &page || page.isAncestorOf(thing); };
    things.erase(things.begin(), std::ranges::find_if(things, isIn));
    return Told(things, Until::END);
}

// What a dialog comes to, which stands above its last row of buttons, and which no key would reach. More lines than
// that are no sum.
QString SumBefore(const QQuickItem& button) {
    constexpr int MOST_LINES = 5;
    const QQuickItem* dialog = ParentOf(button);
    if (!dialog || RoleOf(*dialog) != QAccessible::Dialog) return {};
    const QList<QQuickItem*> things = ChildrenOf(*dialog);
    qsizetype end = things.indexOf(&button);
    while (end > 0 && things[end - 1]->parentItem() == button.parentItem()) end--;
    qsizetype begin = end;
    while (begin > 0 && !IsControl(RoleOf(*things[begin - 1])) && ChildrenOf(*things[begin - 1]).empty()) begin--;
    // Before the first control it was told when the dialog opened.
    return begin > 0 && end - begin <= MOST_LINES ? Told(things.mid(begin, end - begin), Until::END) : QString();
}

}  // namespace

QVariant Marked(const QQuickItem& item, const char* property) {
    for (const QObject* child : item.children())
        if (child->inherits("QQuickAccessibleAttached")) return child->property(property);
    return {};
}

bool IsIgnored(const QQuickItem& item) { return Marked(item, "ignored").toBool(); }

bool IsSelected(const QQuickItem& item) {
    return Marked(item, "selected").toBool() || item.property("picked").toBool();
}

bool IsControl(Role role) {
    using enum QAccessible::Role;
    constexpr Role CONTROLS[] = {Button,   CheckBox, RadioButton,  PageTab, ComboBox,
                                 MenuItem, Slider,   EditableText, Link};
    return std::ranges::count(CONTROLS, role);
}

bool SpeaksForAllInIt(Role role) {
    return IsControl(role) || IsMeter(role) || role == QAccessible::StaticText || role == QAccessible::Heading ||
           role == QAccessible::Graphic || role == QAccessible::Indicator;
}

QString WordsOf(const QQuickItem& item) {
    if (const QString says = Says(item); !says.isEmpty()) return says;
    return item.inherits("QQuickText") ? Plain(item.property("text").toString()) : QString();
}

Role RoleOf(const QQuickItem& item) {
    const QVariant marked = Marked(item, "role");
    const Role role = marked.isValid() ? marked.value<Role>() : QAccessible::NoRole;
    if (role != QAccessible::NoRole) return role;
    if (item.inherits("QQuickItemView")) return QAccessible::List;
    const bool hasWords = !WordsOf(item).isEmpty() || !Marked(item, "name").toString().isEmpty();
    return hasWords ? QAccessible::StaticText : QAccessible::NoRole;
}

QList<QQuickItem*> ShownIn(const QQuickItem& item) {
    QList<QQuickItem*> shown = item.childItems();
    shown.removeIf([](const QQuickItem* child) { return !child->isVisible(); });
    QQuickItem* view = item.parentItem();
    if (view && view->inherits("QQuickItemView") && view->property("contentItem").value<QQuickItem*>() == &item) {
        shown.removeIf([&](QQuickItem* row) { return !IsInUse(*view, row); });
        std::ranges::sort(shown, {}, [](const QQuickItem* row) { return std::pair(row->y(), row->x()); });
    }
    return shown;
}

bool IsOnlyTold(const QQuickItem& thing) {
    const Role role = RoleOf(thing);
    return SpeaksForAllInIt(role) && !IsControl(role) && ChildrenOf(thing).empty();
}

bool IsInSight(const QQuickItem& thing) {
    for (const QQuickItem* around = thing.parentItem(); around; around = around->parentItem()) {
        if (!around->inherits("QQuickFlickable")) continue;
        const double middle = thing.mapToItem(around, {0, thing.height() / 2}).y();
        if (middle < 0 || middle > around->height()) return false;
    }
    return true;
}

QList<QQuickItem*> ChildrenOf(const QQuickItem& item) {
    QList<QQuickItem*> children;
    Collect(item, SpeaksForAllInIt(RoleOf(item)), children);
    // A title or a row that has nothing to say yet; and of a long list what is out of sight, or its reader would go
    // through all of it before saying a word. One hears of it by scrolling there.
    children.removeIf([](const QQuickItem* child) {
        return IsOnlyTold(*child) && ((IsInLongList(*child) && !IsInSight(*child)) || SpeechOf(*child).name.isEmpty());
    });
    LeaveOutWhatMetersSay(children);
    return children;
}

QQuickItem* ParentOf(const QQuickItem& item) {
    // The outermost that speaks for all in it has swallowed whatever lies between, unless that is a control.
    QQuickItem* parent = nullptr;
    for (QQuickItem* around = item.parentItem(); around; around = around->parentItem()) {
        const Role role = RoleOf(*around);
        if (role == QAccessible::NoRole) continue;
        if (!parent || SpeaksForAllInIt(role)) parent = around;
        if (IsControl(role)) break;
    }
    return parent;
}

bool WasHeard(const QQuickItem& dialog) {
    return dialog.parentItem() && dialog.parentItem()->property("wasHeard").toBool();
}

std::pair<Speech, QString> OwnAndInner(const QQuickItem& item) {
    Speech own = {Plain(Marked(item, "name").toString()), Plain(Marked(item, "description").toString())};
    if (own.name.isEmpty() || !Says(item).isEmpty()) own.name = WordsOf(item);
    // Readers say by themselves what is checked, but not what is selected.
    if (const Role role = RoleOf(item); IsControl(role) && role != QAccessible::CheckBox && IsSelected(item))
        own.description = Joined({"selected", own.description});
    if (!SpeaksForAllInIt(RoleOf(item)) || !Says(item).isEmpty()) return {own, {}};
    QStringList inner = WordsInside(item);
    // A second line stands in one text with the name, or with its beginning: "Feed" of "Feed Momo".
    const QString label = Plain(item.property("label").toString());
    const QString shown = !label.isEmpty() && own.name.startsWith(label) ? label : own.name;
    for (QString& words : inner)
        if (!shown.isEmpty() && words.startsWith(shown + ". ")) words.remove(0, shown.size() + 2);
    inner.removeIf([&](const QString& words) { return Mentions(own.name + "\n" + own.description, words); });
    return {own, Joined(inner)};
}

Speech SpeechOf(const QQuickItem& item) {
    const Role role = RoleOf(item);
    const auto [own, inner] = OwnAndInner(item);
    // In its name, since some readers go on to read whatever the name leaves out.
    if (role == QAccessible::Dialog && own.name.isEmpty())
        return {Told(ChildrenOf(item), Until::CONTROL, WasHeard(item)), {}};
    if (const auto* page = item.property("told").value<QQuickItem*>(); page && role == QAccessible::Notification)
        return {ToldFrom(*page), {}};
    if (IsControl(role) && !own.name.isEmpty()) {
        const QString sum = item.property("isMain").toBool() ? SumBefore(item) : QString();
        return {own.name, Joined({own.description, inner, sum})};
    }
    if (IsControl(role)) return {inner, own.description};
    QStringList words = {IsMeter(role) ? LabelBefore(item) : QString(), own.name, own.description, inner};
    if (IsMeter(role)) LeaveOutRepeats(words);
    return {Joined(words), {}};
}

}  // namespace engine::reading
