// An outcome. Its one way out is the lit button, not a cross.
import QtQuick
import QtQuick.Layouts
import Game

ModalSheet {
    closable: false
    pictureSize: 240

    GridLayout {
        visible: v.meters.value > 0
        columns: Theme.narrow || Theme.lies ? 1 : 2  // A name, a change and a value need the room.
        columnSpacing: Theme.room; rowSpacing: Theme.edge
        Layout.topMargin: Theme.near
        Each { field: v.meters }
    }
    Fact { visible: end; icon: "cash"; text: "Money"; end: v.moneyText.value; Layout.topMargin: Theme.near }
    footer: [
        Look { field: v.socialMediaPostBtn },
        PrimaryButton {
            id: onward
            field: v.closeBtn; showsLock: false

            // It fills during the second in which it is locked, so that it doesn't look dead.
            Rectangle {
                id: filling
                property real share: 0
                visible: !onward.enabled && Theme.moves
                width: height + (parent.width - height) * share; height: parent.height
                radius: onward.round
                color: Theme.tint(Theme.lamp, 0.16)
                NumberAnimation on share { running: filling.visible; from: 0; to: 1; duration: 1000 }
            }
        }
    ]
}
