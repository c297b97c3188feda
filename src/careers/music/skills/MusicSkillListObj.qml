// A skill as a card: what it is, its level, and the way to the next.
import QtQuick
import QtQuick.Layouts
import Game

Press {
    field: v.selectBtn
    visible: true
    pressable: field.active
    implicitHeight: 116

    Plate {}
    ColumnLayout {
        anchors { verticalCenter: parent.verticalCenter; left: parent.left; right: parent.right; margins: Theme.near }
        spacing: 2
        Picture { field: v.icon; size: parent.parent.height < 110 ? 24 : 32; edgeOn: "dark"; Layout.alignment: Qt.AlignHCenter }
        Words { field: v.skillNameText; horizontalAlignment: Text.AlignHCenter; font { pixelSize: Theme.small; weight: Font.DemiBold } wrapMode: Text.NoWrap; elide: Text.ElideRight }
        Caption { field: v.levelText; horizontalAlignment: Text.AlignHCenter; color: Theme.text; font.pixelSize: Theme.small; wrapMode: Text.NoWrap }
        Meter { field: v.progressSlider; implicitHeight: 5 }
        Caption { field: v.progressText; horizontalAlignment: Text.AlignHCenter; font.pixelSize: Theme.small; wrapMode: Text.NoWrap; elide: Text.ElideRight }
    }
}
