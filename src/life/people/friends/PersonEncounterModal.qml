// A stranger at the window, and what can be seen of them at a glance.
import QtQuick.Layouts
import Game

ModalSheet {
    id: me
    readonly property var face: v.avatarObj.fields

    accent: v.bkg.color || Theme.social

    RowLayout {
        spacing: Theme.edge
        Chip { icon: me.face.genderSymbol.value; text: "Age " + me.face.ageText.value; accent: Theme.social }
        StatMeter { field: v.appearanceSlider; label: "Appearance"; icon: "face" }
    }
    footer: Look { field: v.buttons }
}
