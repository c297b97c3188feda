// A child at its window, and under it what its upbringing costs or what it earns.
import QtQuick
import QtQuick.Layouts
import Game

ColumnLayout {
    spacing: Theme.gap

    Card {
        RowLayout {
            spacing: Theme.edge
            Avatar { of: v.childAvatarObj; size: 80; Layout.alignment: Qt.AlignTop; Layout.bottomMargin: Theme.gap }
            ColumnLayout {
                spacing: Theme.near
                Value { field: v.childNameText; Layout.fillWidth: true }
                Look { field: v.childTagGroup }
                Hearts { field: v.childHeartMeter }
            }
        }
        PrimaryButton { field: v.actionBtn; implicitHeight: 52 }
        Fact { visible: v.childJobText.active; icon: "briefcase"; text: v.childJobText.value }
        Fact { icon: "school"; text: v.childEduText.value }
        Fact { visible: v.childInheritanceText.active; icon: "cash"; text: v.childInheritanceText.value }
        RowLayout {
            spacing: Theme.corner
            StatMeter { field: v.childHealthStatItem; icon: "heart-pulse"; label: "Health"; compact: true }
            StatMeter { field: v.childIntelligenceStatItem; icon: "lightbulb"; label: "Intelligence"; compact: true }
            StatMeter { field: v.childAppearanceStatItem; icon: "face"; label: "Appearance"; compact: true }
        }
    }
    Card {
        visible: v.childCostText.active
        GridLayout {
            columns: Theme.narrow ? 1 : 2  // Side by side on a narrow phone, "Unhealthy" and "Homeschool" would be cut short.
            columnSpacing: Theme.near; rowSpacing: Theme.gap
            DropDown { field: v.dietDropdown; label: "Diet" }
            DropDown { field: v.eduDropdown; label: "Education" }
        }
        RowLayout {
            Body { text: "Cost" }
            Value { field: v.childCostText }
        }
        RowLayout {
            visible: v.childHealthText.active
            Body { text: "In good health" }
            Value { field: v.childHealthText }
        }
    }
    Card {
        visible: v.childSalaryText.active
        RowLayout {
            Body { text: "Salary" }
            Value { field: v.childSalaryText }
        }
        RowLayout {
            Body { text: "Sends home" }
            Value { field: v.childRemitText }
        }
    }
}
