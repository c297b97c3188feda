// A dab of colour, with a ring around the one that is worn.
import QtQuick
import QtQuick.Layouts
import Game

Press {
    field: v.selectBtn
    round: height / 2
    Layout.preferredWidth: 100
    Accessible.checkable: true
    Accessible.checked: v.isToggled.value

    Rectangle {
        anchors.centerIn: parent
        width: 46; height: width; radius: width / 2
        color: "transparent"
        border { width: v.isToggled.value ? 3 : 0; color: Theme.lamp }
        Rectangle {
            anchors { fill: parent; margins: 5 }
            radius: width / 2
            color: v.bkg.color || Theme.raised
            border { width: 1; color: Theme.tint(Theme.soft, 0.5) }
        }
    }
}
