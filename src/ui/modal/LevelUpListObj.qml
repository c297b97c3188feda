// One thing that has risen.
import QtQuick.Layouts
import Game

RowLayout {
    spacing: Theme.near
    Picture { field: v.icon; size: 20 }
    Words { field: v.labelText }
    BeforeAfter { before: v.currLevelText; after: v.newLevelText; size: Theme.body; Layout.fillWidth: false }
}
