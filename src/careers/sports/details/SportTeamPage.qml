import QtQuick
import QtQuick.Layouts
import Game

Page {
    padding: Theme.gap; spacing: Theme.gap

    component Deed: QuietButton { implicitHeight: Theme.touch }

    Look { field: v.teamInfo }
    RowLayout {
        spacing: Theme.corner
        StatMeter { field: v.synergySlider; label: "Team Synergy"; Layout.preferredWidth: 100 }
        StatMeter { field: v.conditionSlider; label: "Team Condition"; Layout.preferredWidth: 100 }
    }
    RowLayout {
        visible: v.ownJersey.active
        spacing: Theme.gap
        JerseyOf { of: v.ownJersey; size: 44 }
        ColumnLayout {
            spacing: 0
            Words { field: v.ownPositionText; font.weight: Font.DemiBold; wrapMode: Text.NoWrap; elide: Text.ElideRight }
            Caption { field: v.ownRoleText; wrapMode: Text.NoWrap; elide: Text.ElideRight }
        }
    }
    QuietButton { field: v.practiceBtn }
    GridLayout {
        visible: v.hospitalBtn.active
        columns: 2; columnSpacing: Theme.near; rowSpacing: Theme.near
        Deed { field: v.becomeStarterBtn }
        Deed { field: v.becomeCaptainBtn }
        Deed { field: v.changePositionBtn }
        Deed { field: v.changeJerseyBtn }
        Deed { field: v.hospitalBtn }
    }
    Look { field: v.coachCard }
    Look { field: v.playerCoachCard }
    Card {
        color: Theme.ground
        Figures {
            Figure { field: v.seasonText; label: "Season"; note: "won-lost-tied" }
            Figure { field: v.allTimeText; label: "All-Time"; note: "won-lost-tied" }
            Figure { field: v.winRateText; label: "Win Rate"; note: "all-time" }
            Figure { field: v.membersText; label: Theme.narrow ? "Members" : "Total Members" }
            Figure { field: v.startersText; label: Theme.narrow ? "Starters" : "Starting Roster" }
            Figure { field: v.benchText; label: "Bench" }
        }
    }
    Card { color: Theme.ground; visible: v.modifierText.value; Body { field: v.modifierText } }
    QuietButton { field: v.leaveBtn; danger: true }
}
