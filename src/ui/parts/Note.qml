// What stands where nothing is yet: a dark window and a friendly word.
import QtQuick
import QtQuick.Layouts
import Game

ColumnLayout {
    id: me
    property string picture: ""
    property string text: ""
    property real room: Infinity         // its height, where that can be short: then the window goes, and at last the words
    readonly property real whole: window.implicitHeight + spacing + words.implicitHeight

    spacing: Theme.corner
    Layout.fillWidth: true
    Layout.preferredWidth: 200
    Layout.topMargin: Theme.corner; Layout.bottomMargin: Theme.gap
    LitWindow { id: window; picture: me.picture; lit: false; size: 72; visible: me.room >= me.whole; Layout.alignment: Qt.AlignHCenter }
    Caption { id: words; visible: me.room >= implicitHeight; text: me.text; horizontalAlignment: Text.AlignHCenter; font.pixelSize: Theme.body }
}
