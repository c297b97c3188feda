// The stage with the musician's name on it, the doors of the career, and the genres that they are best at.
import QtQuick
import QtQuick.Layouts
import Game

Page {
    padding: Theme.gap; spacing: Theme.near

    Landmark {
        place: "stage"; name: v.artistNameText.value; rank: v.musicianTypeText.value
        figureName: "Total Plays"; figure: v.totalPlaysText.value
        corner: IconButton { field: v.helpBtn; icon: "help-circle"; color: Theme.diary }
        emblem: Look { field: v.avatar; width: 48 }
        Look { field: v.focusSliderContainer; Layout.topMargin: -Theme.tight; Layout.bottomMargin: -Theme.tight }
        Loader { sourceComponent: figures; active: !Theme.low; visible: active; Layout.fillWidth: true }
    }
    RowLayout {
        spacing: Theme.near
        QuietButton { field: v.actionBtn; icon: "view-grid" }
        QuietButton { field: v.viewSkillsBtn; icon: "puzzle" }
        IconButton { field: v.settingsBtn; icon: "settings"; filled: true }
    }
    RowLayout {
        spacing: Theme.near
        Look { field: v.groupIconBtn; Layout.fillHeight: true }
        Look { field: v.recordLabelIconBtn; Layout.fillHeight: true }
        Look { field: v.awardsIconBtn; Layout.fillHeight: true }
    }
    // On a short phone the actions come first.
    Card { visible: Theme.low; Loader { sourceComponent: figures; active: Theme.low; Layout.fillWidth: true } }
    SectionHeader {
        text: "Genres"; action: v.musicianTypeBtn.value
        onClicked: v.musicianTypeBtn.click()
        Layout.margins: Theme.near; Layout.bottomMargin: 0
    }
    Each { field: v.genreListAdapter }

    Component {
        id: figures
        Figures {
            Figure { picture: "💿"; label: "Released Songs"; field: v.numSongText }
            Figure { picture: "🎸"; label: "Total Skill Levels"; field: v.totalSkillsText }
        }
    }
}
