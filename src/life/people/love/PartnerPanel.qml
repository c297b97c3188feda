// Who they are and what you could do together, then what you know of them.
import QtQuick
import QtQuick.Layouts
import Game

Page {
    padding: Theme.gap

    Card {
        RowLayout {
            spacing: Theme.corner
            Avatar { of: v.partnerAvatarObj; size: 72; Layout.alignment: Qt.AlignTop; Layout.bottomMargin: Theme.gap }
            ColumnLayout {
                spacing: 6
                Value { field: v.partnerNameText; Layout.fillWidth: true }
                Look { field: v.partnerTagGroup }
                Hearts { field: v.partnerHeartMeter }
            }
        }
        RowLayout {
            spacing: Theme.near
            QuietButton { field: v.partnerFindLoveBtn }
            PrimaryButton { field: v.partnerActionsBtn; implicitHeight: 52; Layout.preferredWidth: 160 }
        }
        Fact { icon: "briefcase"; text: v.partnerJobText.value }
        Fact { icon: "school"; text: v.partnerEduText.value }
        Fact { visible: v.partnerSalary.active; icon: "cash"; text: "Salary"; end: v.partnerSalary.value }
        Fact { visible: v.partnerNetWorth.active; icon: "diamond"; text: "Net Worth"; end: v.partnerNetWorth.value }
    }
    Card { Each { field: v.partnerStatSliders } }
}
