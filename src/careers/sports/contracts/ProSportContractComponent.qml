import QtQuick
import QtQuick.Layouts
import Game

ColumnLayout {
    spacing: Theme.gap

    component Line: Caption { wrapMode: Text.NoWrap; elide: Text.ElideRight }

    Press {
        field: v.viewTeamBtn
        implicitHeight: names.implicitHeight
        Layout.fillWidth: true
        RowLayout {
            id: names
            anchors.fill: parent
            spacing: Theme.gap
            CrestOf { of: v.crest; size: 48 }
            ColumnLayout {
                spacing: 0
                Value { field: v.teamNameText; wrapMode: Text.NoWrap; elide: Text.ElideRight; Layout.fillWidth: true }
                GridLayout {
                    columns: Theme.lies ? 2 : 1; columnSpacing: Theme.near; rowSpacing: 0
                    Line { field: v.leagueText; Layout.fillWidth: !Theme.lies }
                    RowLayout {
                        spacing: 6
                        Picture { field: v.countryIcon; size: 16 }
                        Line { field: v.countryText }
                    }
                }
            }
            Picture { name: "chevron-right" }
        }
    }
    Figures {
        columns: 2
        Figure { picture: "💰"; label: "Salary"; field: v.annualSalaryText; note: v.totalValueText.value }
        Figure { picture: "⏳"; label: "Contract"; field: v.yearsText; note: v.penaltyText.value }
    }
}
