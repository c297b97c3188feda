// The game's own keys, then the drawings, then every emoji.
import QtQuick
import QtQuick.Layouts
import Game

Item {
    ColumnLayout {
        anchors { fill: parent; margins: Theme.edge; bottomMargin: 0 }
        spacing: Theme.gap
        Input { field: v.searchInput; icon: "magnify"; hint: "A part of a key" }
        Tiles { field: v.pictures; columns: Math.max(1, Math.floor(width / 128)); tileHeight: 80 }
    }
}
