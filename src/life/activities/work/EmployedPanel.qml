// The job and how far up its ladder it is, what can be done about that, and the employer.
import QtQuick
import QtQuick.Layouts
import Game

Page {
    padding: Theme.gap

    Landmark {
        place: "tower"; name: v.jobPositionText.value; rank: v.companyText.value
        figureName: "Yearly Salary"; figure: v.salaryText.value
        RowLayout {
            spacing: Theme.gap
            Tally { field: v.rank; size: 14; Accessible.name: `Level ${value} of ${to}` }
            Words { field: v.seniorityText; font.weight: Font.DemiBold }
            Chip { field: v.ptbContainer }
        }
    }
    // It is lit when there is a chance. Only a Sheet knows the ~ of a picture that flickers.
    PrimaryButton { field: v.promoteBtn; icon: v.glitchIcon.active ? v.glitchIcon.value.replace("~", "") : "arrow-up"; visible: !v.promoHintText.value }
    ColumnLayout {
        visible: v.promoHintText.value
        spacing: Theme.tight
        QuietButton { field: v.promoteBtn; icon: "arrow-up" }
        Caption { field: v.promoHintText; horizontalAlignment: Text.AlignHCenter }
    }
    RowLayout {
        spacing: Theme.near
        ActionTile { field: v.employedFindJobBtn; icon: "🔎" }
        ActionTile { field: v.employedViewCVBtn; icon: "📄" }
        ActionTile { field: v.leaveJobBtn; icon: "📤" }
    }
    Card {
        RowLayout {
            spacing: Theme.gap
            IconTile { field: v.companyImage }
            ColumnLayout {
                spacing: 2
                Words { field: v.companyText; font.weight: Font.DemiBold }
                Caption { field: v.ceoText }
                Caption { text: v.companySizeTxt.value + " · " + v.employeeCountTxt.value }
            }
        }
        Figures {
            Figure { field: v.timeInRoleText; picture: "⏳"; label: "Time in Role" }
            Figure { field: v.specText; picture: v.specImage.value; label: "Field" }
        }
    }
}
