// The head of a side. The match draws its score and its members.
import QtQuick
import QtQuick.Layouts
import Game

ColumnLayout {
    spacing: 2
    CrestOf { of: v.crest; size: Theme.low ? 36 : 56; Layout.alignment: Qt.AlignHCenter }
    Words { field: v.teamNameText; horizontalAlignment: Text.AlignHCenter; font.weight: Font.Bold; wrapMode: Text.NoWrap; elide: Text.ElideRight }
    RowLayout {
        spacing: 2
        Layout.fillWidth: false; Layout.alignment: Qt.AlignHCenter
        Picture { field: v.advantageIcon; size: 14; says: name === "arrow-up" ? "Advantage" : "Disadvantage" }
        Caption { field: v.positionTypeText; font.pixelSize: Theme.small; wrapMode: Text.NoWrap }
    }
}
