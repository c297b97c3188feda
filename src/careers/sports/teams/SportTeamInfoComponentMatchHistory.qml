import QtQuick
import QtQuick.Layouts
import Game

RowLayout {
    spacing: Theme.gap
    CrestOf { of: v.crest; size: 28 }
    Words { field: v.teamNameText; wrapMode: Text.NoWrap; elide: Text.ElideRight }
    Value { field: v.scoreText; Layout.fillWidth: false }
}
