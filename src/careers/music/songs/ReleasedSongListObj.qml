// A single and what it earns. Folded open, all of its figures and what can be done for it.
import QtQuick
import QtQuick.Layouts
import Game

RecordRow {
    label: v.songNameText.value
    unfolded: ColumnLayout {
        spacing: Theme.gap
        Look { field: v.figures }
        SongMeters {}
        RowLayout {
            spacing: Theme.near
            ActionTile { field: v.promoteBtn; icon: "📣"; Layout.fillHeight: true }
            ActionTile { field: v.practiceBtn; icon: "🎧"; Layout.fillHeight: true }
            ActionTile { field: v.viewPlatformsBtn; icon: "📊"; Layout.fillHeight: true }
        }
    }
}
