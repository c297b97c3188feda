import QtQuick
import QtQuick.Layouts
import Game

Card {
    RowLayout {
        spacing: Theme.gap
        Picture { field: v.bigMatchIcon; size: Theme.narrow ? 48 : 56 }
        ColumnLayout {
            spacing: Theme.tight
            Words { field: v.titleText; font { pixelSize: Theme.lead; weight: Font.Bold } }
            Look { field: v.tagGroup }
        }
    }
    Look { field: v.winnerComponent }
    RowLayout {
        visible: v.yearsText.active
        spacing: Theme.near
        Tally { field: v.yearsSlider; Accessible.ignored: true; size: 10; visible: field.active && !Theme.narrow }
        Caption { field: v.yearsText; wrapMode: Text.NoWrap; elide: Text.ElideRight }
        Caption { field: v.reqText; wrapMode: Text.NoWrap; Layout.fillWidth: false }
    }
    Each { field: v.requirementList }
    Caption { field: v.hintText }
    QuietButton { field: v.viewMatchBtn; icon: "play"; implicitHeight: Theme.touch; Accessible.name: label + ", " + v.titleText.plain }
}
