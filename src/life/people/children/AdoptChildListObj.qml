// A child at the orphanage's window.
import QtQuick
import QtQuick.Layouts
import Game

SelectableRow {
    person: v.avatarObject.fields.portrait.value
    label: v.nameText.value + ", " + v.avatarObject.fields.ageText.value
    caption: v.descText.value
    action: "Adopt"
    RowLayout {
        spacing: Theme.corner
        Layout.topMargin: Theme.tight
        StatMeter { field: v.healthSlider; icon: "heart-pulse"; label: "Health"; compact: true }
        StatMeter { field: v.appearanceSlider; icon: "face"; label: "Appearance"; compact: true }
        StatMeter { field: v.intelligenceSlider; icon: "lightbulb"; label: "Intelligence"; compact: true }
    }
}
