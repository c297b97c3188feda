// Drop-downs, sliders, stars and levels.
import QtQuick
import QtQuick.Layouts
import Game

Page {
    spacing: Theme.room

    GalleryGroup {
        text: "DropdownContainer: searching, long, locked"
        Look { field: v.country }
        RowLayout { spacing: Theme.gap; Look { field: v.pet } Look { field: v.plane } }
    }
    GalleryGroup { text: "SliderContainer: scaled, with ends, locked, with a refill"; Look { field: v.offer } Look { field: v.effort } Look { field: v.loan } Look { field: v.focus } }
    GalleryGroup {
        text: "SliderUnLocker, Stars"
        RowLayout { spacing: Theme.edge; Look { field: v.known } Look { field: v.secret } }
        Stars { field: v.stars; size: 24 }
    }
    GalleryGroup {
        text: "LevelProgressListObj, RankListObj"
        Card { padding: Theme.tight; spacing: 0; Each { field: v.levels } }
        Card { padding: Theme.tight; spacing: 0; Each { field: v.ranking } }
    }
}
