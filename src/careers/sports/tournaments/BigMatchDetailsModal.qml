import QtQuick
import QtQuick.Layouts
import Game

Sheet {
    id: me
    accent: v.bkg.color || Theme.career
    picture: Theme.low ? "" : v.icon.value
    celebrates: v.celebration.active
    closeBtn: v.closeBtn

    component Heading: Caption { font.weight: Font.DemiBold; Layout.bottomMargin: -Theme.tight; Accessible.role: Accessible.Heading }

    RowLayout {
        spacing: Theme.gap
        Layout.rightMargin: Theme.touch - Theme.near
        Title { field: v.titleText }
        Chip { field: v.roundText; accent: me.accent }
    }
    Card {
        visible: v.nextMatchText.active
        color: Theme.ground; padding: Theme.gap; spacing: 0
        Caption { field: v.nextMatchText; horizontalAlignment: Text.AlignHCenter }
        RowLayout {
            Look { field: v.ourSide }
            // It stands between the crests, and leaves the names beneath their room.
            Item {
                Layout.alignment: Qt.AlignTop
                Title { text: "vs"; color: Theme.soft; y: Theme.low ? Theme.near : Theme.corner; anchors.horizontalCenter: parent.horizontalCenter }
            }
            Look { field: v.theirSide }
        }
    }
    Look { field: v.winnerComponent }
    Caption { field: v.knockedOutText }
    Heading { text: "Finals"; visible: v.finalsObj.active }
    Look { field: v.finalsObj }
    Heading { text: "Third Place"; visible: v.thirdPlaceObj.active }
    Look { field: v.thirdPlaceObj }
    Heading { text: "Group A" }
    Bracket { first: v.firstRoundSeries.value || 1; Each { field: v.groupAList } }
    Heading { text: "Group B" }
    Bracket { first: v.firstRoundSeries.value || 1; Each { field: v.groupBList } }
    Heading { text: "Your Opponent"; visible: v.upcomingMatchObj.active }
    Look { field: v.upcomingMatchObj }
    QuietButton { field: v.withdrawBtn; danger: true; implicitHeight: Theme.touch }
    footer: AnswerRow {
        QuietButton { field: v.yourTeamBtn; Layout.preferredWidth: 220 }
        QuietButton { field: v.skipBtn }
        PrimaryButton { field: v.playBtn; icon: "play" }
    }
}
