// The options lie open, so that choosing takes one tap.
import QtQuick
import QtQuick.Layouts
import Game

ModalSheet {
    pictureSize: 120

    ColumnLayout {
        spacing: Theme.tight
        Repeater {
            model: v.dropdown.offers
            ListRow {
                label: modelData.text
                picture: modelData.picture
                picking: true
                picked: index === v.dropdown.value
                numbered: true
                least: picture ? 64 : 52
                onClicked: v.dropdown.value = index
            }
        }
    }
    footer: Look { field: v.buttons }
}
