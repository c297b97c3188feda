// A few options lie open, so that choosing takes one tap.
import QtQuick
import Game

ModalSheet {
    readonly property bool areMany: v.dropdown.offers.length > 8

    pictureSize: 120

    DropDown { field: v.dropdown; visible: areMany }
    OpenOptions { field: v.dropdown; visible: !areMany; offers: areMany ? [] : field.offers }
    footer: Look { field: v.buttons }
}
