// A place, a name, and what earned it.
import QtQuick
import QtQuick.Layouts
import Game

Item {
    implicitHeight: Theme.touch

    RowLayout {
        anchors { fill: parent; leftMargin: Theme.gap; rightMargin: Theme.gap }
        spacing: Theme.corner
        Value { field: v.rankText; color: Theme.accentOf(this); horizontalAlignment: Text.AlignHCenter; Layout.minimumWidth: Theme.touch }
        Words { field: v.nameText; font.weight: Font.Medium; wrapMode: Text.NoWrap; elide: Text.ElideRight }
        Words { field: v.value3; font.weight: Font.DemiBold; Layout.fillWidth: false }
    }
}
