// An album and what it earns. Folded open, all of its figures and what can be done for it.
import QtQuick
import QtQuick.Layouts
import Game

RecordRow {
    label: v.nameText.value
    unfolded: ColumnLayout {
        spacing: Theme.gap
        Look { field: v.figures }
        RowLayout {
            spacing: Theme.gap
            StatMeter { field: v.qualitySlider; label: "Quality" }
            StatMeter { field: v.popularitySlider; label: "Popularity" }
        }
        RowLayout {
            spacing: Theme.near
            ActionTile { field: v.promoteBtn; icon: "🚌"; Layout.fillHeight: true }
            ActionTile { field: v.viewSongsBtn; icon: "🎵"; Layout.fillHeight: true }
            ActionTile { field: v.viewPlatformsBtn; icon: "📊"; Layout.fillHeight: true }
        }
    }
}
