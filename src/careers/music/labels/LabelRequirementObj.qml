// What is asked, and what the player has.
import QtQuick
import QtQuick.Layouts
import Game

RowLayout {
    Caption { field: v.nameText }
    Caption { field: v.valueText; color: Theme.text; Layout.fillWidth: false }
}
