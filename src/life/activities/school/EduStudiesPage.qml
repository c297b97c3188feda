// Where the player studies. A child sees the schools first, and an adult the majors.
import QtQuick
import QtQuick.Layouts
import Game

Page {
    component StudyToggle: Toggle { label: "Study Harder"; caption: v.studyHarderText.value }

    padding: Theme.gap

    Landmark {
        place: "school"; name: v.studyText.value; rank: v.placeText.value
        figureName: v.progressLabel.value; figure: v.progressText.value
        StudyToggle { field: v.studyHarderToggle; visible: !v.majors.active }
    }
    ColumnLayout {
        visible: v.majors.active
        spacing: Theme.near
        SectionHeader { text: "University"; Layout.leftMargin: Theme.near }
        Each { field: v.majors }
        Card { padding: Theme.gap; StudyToggle { field: v.studyHarderToggle } }
    }
    ColumnLayout {
        spacing: Theme.near
        SectionHeader { text: "School"; Layout.leftMargin: Theme.near }
        Each { field: v.schools }
    }
    SectionHeader { text: "University"; visible: v.universityLock.active; Layout.leftMargin: Theme.near }
    Look { field: v.universityLock }
}
