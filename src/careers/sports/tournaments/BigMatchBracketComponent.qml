import QtQuick
import QtQuick.Layouts
import Game

ColumnLayout {
    spacing: Theme.tight
    Layout.preferredWidth: 100

    CrestOf { of: v.crest; size: Theme.low ? 44 : 56; Layout.alignment: Qt.AlignHCenter }
    Words {
        field: v.teamNameText
        color: v.isPlayer.value ? Theme.lamp : Theme.text
        horizontalAlignment: Text.AlignHCenter; wrapMode: Text.NoWrap; elide: Text.ElideRight
        fontSizeMode: Text.HorizontalFit; minimumPixelSize: Theme.small
        font { weight: Font.Bold; pixelSize: Theme.narrow ? Theme.caption : Theme.body }
    }
    RowLayout {
        spacing: Theme.near
        Layout.fillWidth: false; Layout.alignment: Qt.AlignHCenter
        Tally { field: v.winsSlider; Accessible.ignored: true; size: 10; tone: v.isPlayer.value ? Theme.lamp : Theme.soft }
        Caption { field: v.winsText; wrapMode: Text.NoWrap }
    }
}
