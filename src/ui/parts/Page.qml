// Things one beneath the other, which scroll when they are too many.
import QtQuick
import QtQuick.Layouts
import Game

Flickable {
    id: me
    default property alias content: column.data
    property int padding: Theme.edge
    property alias spacing: column.spacing

    implicitHeight: contentHeight
    contentHeight: column.implicitHeight + 2 * padding
    interactive: contentHeight > height + 1
    clip: true
    boundsBehavior: Flickable.StopAtBounds
    Layout.fillWidth: true
    Layout.fillHeight: true
    Layout.preferredHeight: 0

    ColumnLayout {
        id: column
        x: me.padding; y: me.padding
        width: me.width - 2 * me.padding
        spacing: Theme.gap
    }
    Fade { list: me; parent: me }
    FollowFocus { list: me }
}
