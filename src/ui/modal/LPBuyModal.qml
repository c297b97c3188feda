// A price in life points.
import QtQuick.Layouts
import Game

ModalSheet {
    RowLayout {
        visible: v.currentLP.value && v.newLP.value
        spacing: Theme.gap
        Picture { field: v.lpIcon; size: 20 }
        Body { text: "Life Points" }
        BeforeAfter { before: v.currentLP; after: v.newLP; size: Theme.lead; Layout.fillWidth: false }
    }
    footer: Look { field: v.buttons }
}
