// Another nation. What folds open is only made then, so that two hundred of these scroll lightly.
import QtQuick
import QtQuick.Layouts
import Game

NationRow {
    details: ColumnLayout {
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
