// Another nation. What folds open is only made then, so that two hundred of these scroll lightly.
import QtQuick
import QtQuick.Layouts
import Game

SelectableRow {
    picture: v.flagIcon.value; label: v.nameText.value
    caption: `${Theme.narrow ? v.rankText.value.replace("Rank ", "") : v.rankText.value} · ${v.sizeText.value}`; mostLines: 1
    tail: Chip { field: v.atWarText.active ? v.atWarText : v.relationsFlavText }
    details: Loader {
        active: parent.visible
        Layout.fillWidth: true
        sourceComponent: ColumnLayout {
            spacing: Theme.gap
            RowLayout {
                spacing: Theme.tight
                ActionTile { field: v.tradeBtn; icon: "🚢" }
                ActionTile { field: v.giftBtn; icon: "🎁" }
                ActionTile { field: v.bribeBtn; icon: "💰" }
                ActionTile { field: v.warBtn; icon: "⚔️" }
            }
            QuietButton { field: v.warStatusBtn; icon: "sword" }
            CountryFigures {}
        }
    }
}
