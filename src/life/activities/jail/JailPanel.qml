// The sentence, with a lit window for each year that is served, and the little there is to do.
import QtQuick
import QtQuick.Layouts
import Game

Page {
    padding: Theme.gap

    Landmark {
        place: "prison"; name: "Jail"; rank: v.crimeText.value
        figureName: "Remaining"; figure: v.yearsRemainingText.value
        Tally { field: v.yearsServed; most: 12; size: Theme.narrow ? 19 : 24; Accessible.name: `${value} of ${to} years served` }
        Figures {
            Figure { field: v.sentenceText; picture: "⚖️"; label: "Sentence" }
            Figure { field: v.notorietyText; picture: "👊"; label: "Notoriety" }
        }
    }
    RowLayout {
        spacing: Theme.near
        ActionTile { field: v.riotBtn; icon: "🔥"; note: v.riotsLeftText.value }
        ActionTile { field: v.hangOutBtn; icon: "🃏"; note: v.hangOutsLeftText.value }
        ActionTile { field: v.escapeBtn; icon: "🥄"; note: v.escapesLeftText.value }
    }
    QuietButton { field: v.suicideBtn; danger: true; Layout.fillWidth: false; Layout.alignment: Qt.AlignHCenter; Layout.topMargin: Theme.near }
}
