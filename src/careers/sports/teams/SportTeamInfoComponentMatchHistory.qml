import QtQuick
import QtQuick.Layouts
import Game

RowLayout {
    spacing: Theme.gap
    CrestOf { of: v.crest; size: 28 }
    Words { field: v.teamNameText; wrapMode: Text.NoWrap; elide: Text.ElideRight }
    Chip { field: v.resultText; Layout.fillWidth: false }
    Value { field: v.scoreText; Layout.fillWidth: false }
}
