import QtQuick.Layouts
import Game

RowLayout {
    Figure { label: v.titleText.value; field: v.valueText; note: v.calcText.value }
    QuietButton { field: v.collectBtn; Layout.fillWidth: false }
}
