// One of the team at a time.
import QtQuick
import QtQuick.Layouts
import Game

ColumnLayout {
    readonly property string name: v.facts.fields.nameText.plain

    spacing: Theme.gap
    RowLayout {
        spacing: 0
        SectionHeader { text: "Sidekicks"; count: v.selectorText.value }
        Chip { field: v.statusText; visible: field.active }
        IconButton { field: v.previousBtn; icon: "chevron-left"; inset: Theme.narrow ? Theme.tight : 0 }
        IconButton { field: v.nextBtn; icon: "chevron-right"; inset: Theme.narrow ? Theme.tight : 0 }
    }
    Look { field: v.facts; Layout.fillWidth: true }
    Figures {
        StatMeter { field: v.charisma; icon: "comment-text"; label: "Charisma"; compact: true }
        StatMeter { field: v.intelligence; icon: "lightbulb"; label: "Intelligence"; compact: true }
        StatMeter { field: v.appearance; icon: "face"; label: "Appearance"; compact: true }
    }
    RowLayout {
        spacing: Theme.edge
        Toggle { field: v.activeToggle; label: "Active"; Accessible.name: "Active: " + name; Layout.fillWidth: false; Layout.preferredWidth: 128 }
        QuietButton { field: v.dismissBtn; danger: true; Accessible.name: label + " " + name }
    }
}
