import QtQuick
import QtQuick.Layouts
import Game

Page {
    padding: Theme.gap; spacing: Theme.near

    Note { visible: v.noMatchText.active; picture: "🏟️"; text: v.noMatchText.value }
    SectionHeader { visible: v.nextMatch.active; text: v.nextMatchText.value }
    Look { field: v.nextMatch }
    RowLayout {
        visible: v.strategyBtn.active
        spacing: Theme.near
        QuietButton { field: v.strategyBtn; Layout.fillWidth: false; Layout.fillHeight: true }
        QuietButton { field: v.shuffleBtn }
    }
    SectionHeader { visible: v.upcomingMatches.value; text: "Upcoming Matches"; count: v.upcomingMatches.value; Layout.topMargin: Theme.near }
    Each { field: v.upcomingMatches }
    SectionHeader { visible: v.pastMatches.value; text: v.pastMatchesText.value; count: v.pastMatches.value; Layout.topMargin: Theme.near }
    Each { field: v.pastMatches }
}
