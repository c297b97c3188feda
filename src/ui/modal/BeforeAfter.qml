// A value as it was, and as it is now.
import QtQuick
import QtQuick.Layouts
import Game

RowLayout {
    id: me
    property TextField before: null
    property TextField after: null
    property real size: Theme.title
    property string says: before && after ? `${before.plain} to ${after.plain}` : ""

    spacing: Theme.gap
    Value { field: me.before; color: Theme.soft; font.pixelSize: me.size; Layout.fillWidth: true; Layout.maximumWidth: implicitWidth + 1 }
    Picture { name: "arrow-right"; size: me.size }
    Value { field: me.after; color: Theme.accentOf(me); font.pixelSize: me.size; Layout.fillWidth: true; Layout.maximumWidth: implicitWidth + 1 }
}
