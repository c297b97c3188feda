// A few options lie open, so that choosing takes one tap.
import QtQuick
import QtQuick.Layouts
import Game

ModalSheet {
    readonly property bool areMany: v.dropdown.offers.length > 8

    pictureSize: 120

    DropDown { field: v.dropdown; visible: areMany }
    ColumnLayout {
        visible: !areMany
        spacing: Theme.tight
        Repeater {
            model: areMany ? [] : v.dropdown.offers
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
