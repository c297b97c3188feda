// A pet at its window, how it is, and what one can do with it. A ghost's window stays dark.
import QtQuick
import QtQuick.Layouts
import Game

Card {
    readonly property string name: v.nameText.plain

    padding: Theme.low ? Theme.gap : Theme.corner
    spacing: Theme.low ? Theme.near : Theme.gap

    RowLayout {
        spacing: Theme.corner
        LitWindow { field: v.avatar; lit: !v.buryBtn.active && !v.isUndead.value; size: Theme.low ? 44 : 64; Layout.alignment: Qt.AlignTop }
        ColumnLayout {
            spacing: Theme.tight
            Value { field: v.nameText; Layout.fillWidth: true }
            PetFacts {}
            Caption { field: v.descText; visible: !Theme.low }
        }
    }
    RowLayout {
        visible: v.fullnessStatItem.active
        spacing: Theme.room
        StatMeter { field: v.fullnessStatItem; icon: "food-apple"; label: "Fullness" }
        StatMeter { field: v.affectionStatItem; icon: "heart"; label: "Affection" }
    }
    RowLayout {
        spacing: Theme.near
        QuietButton { field: v.feedBtn; icon: "food-apple"; Accessible.name: label + " " + name }
        QuietButton { field: v.playBtn; icon: "paw"; Accessible.name: label + " with " + name }
        QuietButton { field: v.buryBtn; icon: "flower"; Accessible.name: label + " " + name }
        IconButton { field: v.renameBtn; icon: "pencil"; Accessible.name: label + " " + name }
        IconButton { field: v.abandonBtn; icon: "exit-to-app"; Accessible.name: label + " " + name }
    }
    // On a short phone, what one can do comes first.
    Caption { field: v.descText; visible: Theme.low }
}
