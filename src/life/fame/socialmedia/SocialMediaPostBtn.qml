// The offer to post, with its price, or the word that it was taken.
import QtQuick
import QtQuick.Layouts
import Game

RowLayout {
    QuietButton {
        field: v.btn; icon: "cellphone"
        note: v.socialEnergyCostText.value + " Social Energy"
    }
    Item {
        visible: v.postedText.active
        implicitHeight: 52
        Layout.fillWidth: true
        Chip { anchors.centerIn: parent; field: v.postedText; icon: "check"; accent: Theme.fame }
    }
}
