// How the looks are read aloud. Qt's own way leaves out every text that isn't marked by hand, and reads tags and hidden
// things, so the game has its own:
// - Every shown text is read, and every item with an Accessible.role or name.
// - What stands inside a control, a heading or a text is read with it, in one breath. Only controls stand apart.
// - A dialog is named by all that it tells before its first control, and by its title when it comes back to the front.
// - After a press, what is new there is told (News.h).
// - Of a long list only what is in sight is read, until one scrolls on.
// - An item with a property `says` is read as that, whatever it shows. `Accessible.ignored` hides all that is in one.
#pragma once
#include <QAccessible>
#include <QQuickItem>

namespace engine::reading {

// Whether the last press was a finger's or a mouse's own. A reader takes a touch for itself, and presses in its place.
inline bool isTouched = false;
// Whether a test plays the reader: Qt's platform for tests has none of its own.
inline bool isSimulated = false;

// Makes the platform's screen readers get all this. Call it before the window is made.
void Install();

// NoRole for what only holds or decorates.
QAccessible::Role RoleOf(const QQuickItem& item);
bool IsControl(QAccessible::Role role);
// A control, a text or a meter: what stands in it is read with it.
bool SpeaksForAllInIt(QAccessible::Role role);
bool IsIgnored(const QQuickItem& item);
bool IsSelected(const QQuickItem& item);
// One of its Accessible properties.
QVariant Marked(const QQuickItem& item, const char* property);
// What `says` says, or the words of a text.
QString WordsOf(const QQuickItem& item);

// Those that are shown, in the order of reading.
QList<QQuickItem*> ShownIn(const QQuickItem& item);
// What a reader finds directly under that item, and above it: null under the window.
QList<QQuickItem*> ChildrenOf(const QQuickItem& item);
QQuickItem* ParentOf(const QQuickItem& item);
// A text, or a row without a control: no key reaches it.
bool IsOnlyTold(const QQuickItem& thing);
// Whether its middle can be seen in all that scrolls around. Sideways everything can: no key scrolls there.
bool IsInSight(const QQuickItem& thing);

// A dialog that comes back to the front, unless it was covered before one could hear it.
bool WasHeard(const QQuickItem& dialog);

struct Speech {
    QString name, description;
};
Speech SpeechOf(const QQuickItem& item);
// What it says by itself, and the rest of what stands in it.
std::pair<Speech, QString> OwnAndInner(const QQuickItem& item);

}  // namespace engine::reading
