// A poster, pasted on a wall of the town.
import QtQuick
import QtQuick.Layouts
import Game

Sheet {
    id: me
    accent: v.bkg.color || Theme.lamp
    closeBtn: v.closeBtn

    Caption { text: "Seen around town"; Layout.bottomMargin: Theme.near }
    Rectangle {
        implicitHeight: bill.implicitHeight + 2 * Theme.room
        radius: Theme.tight
        color: me.accent
        rotation: -1.5; antialiasing: true
        Layout.fillWidth: true
        Layout.margins: Theme.near

        Rectangle { anchors { fill: parent; margins: Theme.near } color: "transparent"; antialiasing: true; border { width: 2; color: Theme.tint(Theme.onLight, 0.35) } }
        ColumnLayout {
            id: bill
            layer { enabled: true; smooth: true }      // or the slanted letters come out ragged
            anchors { left: parent.left; right: parent.right; top: parent.top; margins: Theme.room }
            spacing: Theme.gap
            Title { field: v.titleText; color: Theme.onLight; horizontalAlignment: Text.AlignHCenter }
            Picture { name: v.icon.value; size: Theme.low ? 88 : 140; edgeOn: "light"; Layout.alignment: Qt.AlignHCenter }
            Words { field: v.descText; color: Theme.onLight; horizontalAlignment: Text.AlignHCenter; font { pixelSize: Theme.lead; weight: Font.Bold } }
            Caption { field: v.smallPrintText; color: Theme.onLight; horizontalAlignment: Text.AlignHCenter }
        }
    }
    footer: [
        Meter { field: v.watched; tone: me.accent },
        Caption { field: v.countdownText; horizontalAlignment: Text.AlignHCenter }
    ]
}
