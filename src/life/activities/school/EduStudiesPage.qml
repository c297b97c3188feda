// Where the player studies. A child sees the schools first, and an adult the majors.
import QtQuick
import QtQuick.Layouts
import Game

Page {
    padding: Theme.gap

    Landmark {
        place: "school"; name: v.studyText.value; rank: v.placeText.value
        figureName: v.progressLabel.value; figure: v.progressText.value
        Toggle { field: v.studyHarderToggle; label: "Study Harder"; caption: "Trades happiness for intelligence" }
    }
    ColumnLayout {
        visible: v.majors.active
        spacing: Theme.near
        SectionHeader { text: "University"; Layout.leftMargin: Theme.near }
        Each { field: v.majors }
    }
    ColumnLayout {
        spacing: Theme.near
        SectionHeader { text: "School"; Layout.leftMargin: Theme.near }
        Each { field: v.schools }
    }
    SectionHeader { text: "University"; visible: v.universityLock.active; Layout.leftMargin: Theme.near }
    Look { field: v.universityLock }
}
