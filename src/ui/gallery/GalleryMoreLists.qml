// A grid with one mark, and a list that is filled, loading or empty.
import QtQuick
import Game

Page {
    spacing: Theme.room

    GalleryGroup { text: "Tiles, SelectableTile: ready, marked, locked, long, bare"; Tiles { field: v.hats; columns: 4; tileHeight: 96 } }
    GalleryGroup {
        text: "DynamicLoadingListComponent: filled, loading, empty"
        Card { padding: Theme.near; Look { field: v.things } }
        Card { Look { field: v.searching } }
        Card { Look { field: v.empty } }
    }
}
