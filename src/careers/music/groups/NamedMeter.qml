// A small bar with a word before it, for the rows of a list.
import QtQuick
import QtQuick.Layouts
import Game

RowLayout {
    id: me
    property string name: ""
    property alias field: meter.field

    spacing: Theme.near
    Caption { text: me.name; wrapMode: Text.NoWrap; Layout.fillWidth: false }
    Meter { id: meter; tone: Theme.skills }
}
