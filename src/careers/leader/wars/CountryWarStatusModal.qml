// Two sides against each other.
import QtQuick
import QtQuick.Layouts
import Game

Sheet {
    id: me
    readonly property var first: v.alliance1.fields
    readonly property var second: v.alliance2.fields

    component Duel: Versus {
        ours: me.first.share.value; theirs: me.second.share.value
        tone: me.first.isPlayerSide.value ? Theme.lamp : Theme.soft
    }

    accent: Theme.career; picture: v.icon.value; pictureSize: 120
    closeBtn: v.bottomCloseBtn

    RowLayout {
        Layout.rightMargin: Theme.touch - Theme.near
        Title { field: v.titleText }
        Chip { field: v.yearsAtWarText; icon: "timer-sand" }
    }
    RowLayout {
        spacing: Theme.gap
        Look { field: v.alliance1; Layout.preferredWidth: 100; Layout.alignment: Qt.AlignTop }
        Look { field: v.alliance2; Layout.preferredWidth: 100; Layout.alignment: Qt.AlignTop }
    }
    Duel { label: "Units"; oursShown: me.first.unitsText.value; theirsShown: me.second.unitsText.value }
    Duel { label: "Power"; oursShown: me.first.powerText.value; theirsShown: me.second.powerText.value }
    footer: [
        RowLayout {
            visible: v.surrenderBtn.active
            spacing: Theme.near
            ActionTile { field: v.surrenderBtn; icon: "🏳️"; Layout.fillHeight: true }
            ActionTile { field: v.allianceBtn; icon: "🤝"; Layout.fillHeight: true }
            ActionTile { field: v.reinforcementsBtn; icon: "🪖"; Layout.fillHeight: true }
        },
        QuietButton { field: v.bottomCloseBtn }
    ]
}
