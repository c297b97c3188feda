// The channel with what can be done for it, its videos, and those who have more subscribers.
import QtQuick
import QtQuick.Layouts
import Game

TabbedPanel {
    Page {
        visible: v.tabButtons.value === 0
        anchors.fill: parent; padding: Theme.gap; spacing: Theme.near
        Landmark {
            place: "studio"; name: v.channelNameText.value; rank: `${v.channelTypeText.value} · ${v.videosText.value}`
            figureName: `Subscribers${v.growthText.value}`; figure: v.subscribersText.value
            emblem: IconTile { picture: v.channelIcon.value; color: Theme.tint(Theme.ground, 0.5) }
            corner: IconButton { field: v.helpButton; icon: "help-circle"; color: Theme.diary }
            StatMeter { field: v.energySlider; icon: "flash"; label: "Energy" }
        }
        RowLayout {
            spacing: Theme.near
            QuietButton { field: v.newVideoBtn }
            QuietButton { field: v.collabBtn }
            QuietButton { field: v.sponsorBtn }
        }
        Card {
            Figures {
                Figure { picture: "🔥"; label: "Trending"; field: v.currTrendingText }
                Figure { picture: "🤝"; label: "Sponsor"; field: v.sponsorNameText; note: v.sponsorRevText.value }
            }
            Chip { field: v.algoRiggerIcon; visible: field.active }
        }
        SectionHeader { text: "Best Video"; Layout.leftMargin: Theme.near }
        Look { field: v.topVideo; Layout.fillWidth: true }
        Caption { text: "Nothing has been watched yet. Views come in with the next birthday."; visible: !v.topVideo.active; Layout.leftMargin: Theme.near }
        QuietButton { field: v.actionBtn; icon: "view-grid" }
    }
    Late {
        wanted: v.tabButtons.value === 1
        ColumnLayout {
            spacing: 0
            Fact { Layout.leftMargin: Theme.edge; Layout.rightMargin: Theme.edge; Layout.topMargin: Theme.gap; Layout.bottomMargin: Theme.near; icon: "cash"; text: "Total Ad Revenue"; end: v.totalAdRevText.value; visible: v.totalAdRevText.active }
            RowsOrNote { field: v.videosContainer; picture: "🎥"; note: "No videos yet. The red light is waiting."; spacing: Theme.near }
        }
    }
    Late {
        wanted: v.tabButtons.value === 2
        Page {
            padding: Theme.gap
            Card {
                padding: Theme.near; spacing: 0
                SectionHeader { text: "Most Subscribers"; Layout.margins: Theme.near }
                Each { field: v.rankObjList }
            }
        }
    }
}
