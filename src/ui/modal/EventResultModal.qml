// An outcome. Its one way out is the lit button, not a cross.
import QtQuick.Layouts
import Game

ModalSheet {
    id: me
    closable: false
    pictureSize: 240

    GridLayout {
        visible: v.meters.value > 0
        columns: me.width < 400 ? 1 : 2  // A name, a change and a value need the room.
        columnSpacing: Theme.room; rowSpacing: Theme.edge
        Layout.topMargin: Theme.near
        Each { field: v.meters }
    }
    Fact { visible: end; icon: "cash"; text: "Money"; end: v.moneyText.value; Layout.topMargin: Theme.near }
    footer: PrimaryButton { field: v.closeBtn; showsLock: false }
}
