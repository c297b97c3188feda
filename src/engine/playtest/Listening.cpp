// Listens to a window and presses its controls as a screen reader does, and finds what one would miss.
#include "engine/Reader.h"
#include "engine/qt/Reading.h"

#include <QGuiApplication>
#include <QMetaEnum>
#include <QQmlContext>
#include <QQuickWindow>

namespace engine::reader {
namespace {

using namespace reading;

// Takes the first Qt Quick window in Qt's list and passes over windows of other kinds.
QQuickWindow& OpenWindow() {
    for (QWindow* window : QGuiApplication::topLevelWindows())
        if (auto* found = qobject_cast<QQuickWindow*>(window)) return *found;
    throw std::runtime_error("No window is open");
}

// Through the very objects that the platform's readers are given.
void Walk(QAccessibleInterface& from, const std::function<void(QAccessibleInterface&, int depth)>& visit,
          int depth = 0) {
    // A parent is visited before its children, and the starting point itself isn't visited. The
    // count is taken once, so visit must not add or remove children.
    for (int i = 0, count = from.childCount(); i < count; i++) {
        visit(*from.child(i), depth);
        Walk(*from.child(i), visit, depth + 1);
    }
}

QAccessibleInterface& Root() { return *QAccessible::queryAccessibleInterface(&OpenWindow()); }

// Gives, for example: checkbox "Sound" checked focused. Description and value are left out when
// empty.
QString LineOf(QAccessibleInterface& thing) {
    QString line = QString(QMetaEnum::fromType<QAccessible::Role>().valueToKey(thing.role())).toLower();
    line += " \"" + thing.text(QAccessible::Name) + '"';
    if (const QString more = thing.text(QAccessible::Description); !more.isEmpty()) line += " (" + more + ")";
    if (const QString value = thing.text(QAccessible::Value); !value.isEmpty()) line += " = " + value;
    const QAccessible::State state = thing.state();
    // Only for controls. Text that is disabled along with its surroundings can't be used anyway,
    // so it isn't called locked.
    if (state.disabled && IsControl(thing.role())) line += " locked";
    if (state.checked) line += " checked";
    return state.focused ? line + " focused" : line;
}

bool HasWords(const QString& text) {
    // "12" has words in this sense, "+" or an arrow has none, so mere ornaments may go unread.
    return std::ranges::any_of(text, [](QChar c) { return c.isLetterOrNumber(); });
}

// "IconButton (v.sellBtn) in MedalListObj.qml"
QString Whereabouts(const QQuickItem& item) {
    // Climbs from the item through its parents until three different files are gathered or the top
    // is reached. Items from one file add it only once, and contexts without a file add nothing.
    QStringList files;
    for (const QQuickItem* around = &item; around && files.size() < 3; around = around->parentItem())
        if (const QQmlContext* context = qmlContext(around)) {
            files << context->baseUrl().fileName();
            files.removeAll(QString());
            files.removeDuplicates();
        }
    // A type from a QML file has a suffix after "_", and Qt's own begin with QQuick:
    // "QQuickRectangle" becomes "Rectangle".
    return QString(item.metaObject()->className()).section('_', 0, 0).remove("QQuick") + " in " + files.join(" < ");
}

// QObject lets only its heirs call isSignalConnected. Named through this heir, it is still a
// member of QObject, so it can be called on any object.
struct Listened : QObject {
    static bool IsFor(const QObject& object, const char* signal) {
        const QMetaObject& kind = *object.metaObject();
        return (object.*&Listened::isSignalConnected)(kind.method(kind.indexOfSignal(signal)));
    }
};

// A tap handler is enough by itself, but a mouse area counts only if something is connected to its
// clicks, as many serve just for hovering. What is disabled takes none.
bool TakesClicks(const QQuickItem& item) {
    const auto isTap = [](const QObject* child) { return child->inherits("QQuickTapHandler"); };
    return item.property("enabled").toBool() &&
           (std::ranges::any_of(item.children(), isTap) ||
            (item.inherits("QQuickMouseArea") && Listened::IsFor(item, "clicked(QQuickMouseEvent*)")));
}

bool IsOnlyAnIcon(const QQuickItem& item) {
    return QByteArray(item.metaObject()->className()).startsWith("IconButton") &&
           !item.property("icon").toString().isEmpty();
}

struct Search {
    // Both flags are handed down the tree: once an item is ignored or a control, so is everything
    // inside it for these checks.
    void Check(const QQuickItem& item, bool isIgnored, bool isInControl) {
        // What is wholly transparent hides its children too, so the branch ends here.
        if (item.opacity() == 0) return;
        const bool isControl = IsControl(RoleOf(item));
        // Kept apart from isIgnored, which also holds what came from above. The check for clicks
        // below accepts only a mark on the item itself.
        const bool isMarkedOnly = IsIgnored(item);
        isIgnored |= isMarkedOnly;
        const QString words = WordsOf(item);
        // Ignored words are fine if they are read anywhere else: "Gold" passes if some line of the
        // transcript holds "gold: 12".
        if (isIgnored && HasWords(words) && !transcript.contains(words, Qt::CaseInsensitive))
            Note(item, "shows \"" + words + "\", but it is Accessible.ignored. Take that away, or give what holds it " +
                           "`property string says: \"the words to read\"`.");
        if (isControl && isIgnored)
            Note(item,
                 "is a control inside something that is Accessible.ignored. Take that away, or hide the control.");
        else if (isControl && SpeechOf(item).name.isEmpty() && (screens == Screens::FILLED || IsOnlyAnIcon(item)))
            Note(item, "can be pressed or set, but has no name. Give it `label: \"What it does\"` in the look, or " +
                           QString("its field a label in the header: `ui::Button sellBtn{\"Sell\"}`."));
        if (!isControl && !isInControl && !isMarkedOnly && TakesClicks(item))
            Note(item,
                 "takes clicks, but no reader or keyboard reaches it. Use `Press { label: ...; onClicked: ... }`" +
                     QString(", or mark it `Accessible.ignored: true` if a button does the same."));
        // These words stand for all that the item holds, so its children need no check. The item
        // itself has been checked above.
        if (!item.property("says").toString().isEmpty()) return;
        for (const QQuickItem* child : ShownIn(item)) Check(*child, isIgnored, isInControl || isControl);
    }
    void Note(const QQuickItem& item, const QString& advice) {
        const std::string line = ("For a screen reader: " + Whereabouts(item) + " " + advice).toStdString();
        // Many rows of one list would give the same advice, which is kept once.
        if (!std::ranges::count(found, line)) found.push_back(line);
    }

    Screens screens;
    // Read when the search is made, so the window must not change between that and Check.
    QString transcript = QString::fromStdString(Transcript());
    std::vector<std::string> found = {};
};

}  // namespace

void SetRunning(bool on) {
    // The flag is set before Qt is told, so whatever answers to the activation already finds it
    // right.
    QAccessible::setActive(isSimulated = on);
    isTouched = false;
}

std::string Transcript() {
    QString lines;
    Walk(Root(),
         [&](QAccessibleInterface& thing, int depth) { lines += QString(2 * depth, ' ') + LineOf(thing) + '\n'; });
    return lines.toStdString();
}

void Press(const std::string& name) {
    QAccessibleInterface* control = nullptr;
    Walk(Root(), [&](QAccessibleInterface& thing, int) {
        // The beginning of the name is enough and the first match in reading order stays: "Sell"
        // also presses "Sell all" if that comes first.
        if (!control && IsControl(thing.role()) && thing.text(QAccessible::Name).startsWith(name.c_str()))
            control = &thing;
    });
    if (!control) throw std::runtime_error("A reader finds no control called " + name);
    // Goes through the action that a reader would use, not through mouse events, so the control's
    // place in the window doesn't matter.
    control->actionInterface()->doAction(QAccessibleActionInterface::pressAction());
}

// Starts at the root with nothing ignored and outside any control. The advice comes in the order
// of the items, and is empty if there is none to give.
std::vector<std::string> FindUnread(Screens screens) {
    Search search{screens};
    search.Check(*OpenWindow().contentItem(), false, false);
    return search.found;
}

}  // namespace engine::reader
