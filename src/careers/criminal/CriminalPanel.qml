// The organization, and the missions that it could take on.
import QtQuick
import QtQuick.Layouts
import Game

TabbedPanel {
    Page {
        visible: v.tabButtons.value === 0
        anchors.fill: parent; padding: Theme.gap
        Landmark {
            place: "docks"; name: v.gangNameText.value; rank: v.gangSizeText.value
            figureName: "Your Cut"; figure: v.profitsText.value
            corner: IconButton { field: v.helpButton; icon: "help-circle"; color: Theme.diary }
            Figures {
                Figure { picture: "😎"; label: "Goons"; field: v.numGoonsText }
                Figure { picture: "💪"; label: "Strength"; field: v.gangStrengthText }
                NotorietyMarks { field: v.notorietyContainer; Layout.fillWidth: true; Layout.preferredWidth: 100 }
            }
            Caption { field: v.notorietyHintText; visible: text; color: Theme.loss }
        }
        RowLayout {
            spacing: Theme.near
            QuietButton { field: v.recruitBtn }
            QuietButton { field: v.trainBtn }
        }
        Card {
            SectionHeader { text: "Proficiency" }
            Each { field: v.trades }
        }
        QuietButton { field: v.actionBtn; icon: "view-grid" }
    }
    Late {
        wanted: v.tabButtons.value === 1
        Page {
            padding: Theme.gap
            Card {
                GridLayout {
                    columns: Theme.narrow ? 1 : 2
                    columnSpacing: Theme.gap; rowSpacing: Theme.near
                    MissionNeeds { goons: v.numGoonsText.value; arms: v.missionOrgArmsObj.value; drugs: v.missionOrgDrugsObj.value; extortion: v.missionOrgExtortObj.value; title: "You have" }
                    NotorietyMarks { field: v.notorietyContainer; Layout.fillWidth: false }
                }
            }
            Each { field: v.missionListContainer }
            QuietButton { field: v.refreshButton; icon: "magnify" }
        }
    }
}
