// For what has a lock of its own in place of Qt's `enabled`, which keeps the keyboard away, too: who can't see a lock
// would never hear of it. Without a screen reader, what is locked is disabled.
import QtQuick

Item {
    id: me
    property alias reachable: me.enabled
    property bool isAwaited: false       // The keyboard comes back there after a dialog.
    readonly property bool keepsKeyboard: activeFocus || isAwaited     // also when its own press has locked it
}
