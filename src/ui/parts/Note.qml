// What stands where nothing is yet: a dark window and a friendly word.
import QtQuick
import QtQuick.Layouts
import Game

ColumnLayout {
    id: me
    property string picture: ""
    property string text: ""

    spacing: Theme.corner
    Layout.fillWidth: true
    Layout.preferredWidth: 200
    Layout.topMargin: Theme.corner; Layout.bottomMargin: Theme.gap
    LitWindow { picture: me.picture; lit: false; size: 72; Layout.alignment: Qt.AlignHCenter }
    Caption { text: me.text; horizontalAlignment: Text.AlignHCenter; font.pixelSize: Theme.body }
}
