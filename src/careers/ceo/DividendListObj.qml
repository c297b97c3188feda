import QtQuick
import QtQuick.Layouts
import Game

RowLayout {
    Accessible.role: Accessible.StaticText           // read with its button
    Figure { label: v.titleText.value; field: v.valueText; note: v.calcText.value }
    QuietButton { field: v.collectBtn; Layout.fillWidth: false }
}
