// Skills by their kind. A section's cards are made when it is opened.
import QtQuick
import QtQuick.Layouts
import Game

Page {
    padding: Theme.gap; spacing: Theme.near

    Fold {
        field: v.musicSkillDataBtn
        Loader {
            active: v.musicSkillDataBtn.fields.toggle.value
            Layout.fillWidth: true; Layout.topMargin: Theme.tight
            sourceComponent: GridLayout {
                columns: 3; rowSpacing: Theme.near; columnSpacing: Theme.near
                Each { field: v.techSkillsAdapter }
            }
        }
    }
    Fold { field: v.sportsDataBtn; Each { field: v.sportsProfListAdapter } }
    Fold { field: v.coachSkillsBtn; Each { field: v.coachSkillsListAdapter } }
}
