// The platforms of a record, side by side.
import QtQuick
import QtQuick.Layouts
import Game

RowLayout {
    spacing: Theme.near
    Each { field: v.platformIcons; fills: false }
    Item { Layout.fillWidth: true }
}
