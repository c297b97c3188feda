// The two shelves, over what has been taken from them.
import QtQuick
import QtQuick.Layouts
import Game

ColumnLayout {
    spacing: Theme.near
    Look { field: v.ownSongsBtn }
    Look { field: v.coversBtn }
    Card { color: Theme.ground; Look { field: v.setListTextArea } }
}
