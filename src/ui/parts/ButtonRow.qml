// A button's icon, its name and what stands at the end. A second line stands beneath the name instead, and so does what opens a
// locked one, if that would take more than two lines at the end.
import QtQuick
import QtQuick.Layouts
import Game

GridLayout {
    readonly property Item button: parent
    required property Item name
    required property Item end
    readonly property real inside: button.width - 2 * Theme.near
    readonly property real besideName: inside - 20 - name.implicitWidth - 2 * columnSpacing      // and beside the lock
    // Two lines of words are rarely equally long.
    readonly property bool stacks: !button.enabled && !button.extra && button.need !== "" && besideName < 0.75 * end.implicitWidth

    anchors.centerIn: parent
    width: Math.min(implicitWidth, inside)
    flow: button.extra ? GridLayout.TopToBottom : GridLayout.LeftToRight
    columns: stacks ? 2 : 3; rows: 2
    columnSpacing: Theme.near; rowSpacing: 0
}
