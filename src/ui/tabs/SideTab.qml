// One window of the House. While it is locked, a lock stands in place of its icon, and what opens it under its name.
import QtQuick
import Game

Press {
    id: me
    readonly property bool open: v.toggledOverlay.active
    readonly property bool hasLevel: v.levelSlider.active && !need
    readonly property bool isLow: height < 52                // no room for a lock above two lines

    field: v.tabBtn
    accent: v.icon.color || Theme.diary
    round: Theme.gap
    implicitHeight: 60
    Accessible.role: Accessible.PageTab
    Accessible.selected: open
    Accessible.description: enabled ? "" : need || "Locked"       // as in jail

    Rectangle {
        anchors { fill: parent; leftMargin: 2; rightMargin: 2 }
        radius: me.round
        color: me.open ? me.accent : me.pressed ? Theme.raised : "transparent"
    }
    Column {
        anchors.centerIn: parent
        width: parent.width
        spacing: me.need || me.isLow ? 0 : Theme.tight
        Picture {
            anchors { horizontalCenter: parent.horizontalCenter; horizontalCenterOffset: me.hasLevel ? -10 : 0 }
            name: !me.need ? v.icon.value : me.isLow ? "" : "lock"
            size: me.need ? 20 : 24
            color: me.open ? Theme.onLight : me.enabled ? me.accent : Theme.soft
            Look { field: v.notifBadge; x: 18; y: -6 }
            Loader {
                active: me.hasLevel
                anchors { left: parent.right; verticalCenter: parent.verticalCenter }
                sourceComponent: Column {
                    id: level
                    readonly property color ink: me.open ? Theme.onLight : me.enabled ? me.accent : Theme.soft
                    Words { field: v.levelText; width: 18; horizontalAlignment: Text.AlignHCenter; wrapMode: Text.NoWrap; color: level.ink; font { pixelSize: Theme.small; weight: Font.Bold } }
                    Rectangle {
                        width: 18; height: 3; radius: 1.5
                        color: Theme.tint(level.ink, 0.3)
                        Rectangle { width: parent.width * v.levelSlider.value / 100; height: 3; radius: 1.5; color: level.ink }
                    }
                }
            }
        }
        Words {
            readonly property string says: me.label
            x: 2; width: parent.width - 4
            horizontalAlignment: Text.AlignHCenter
            wrapMode: Text.NoWrap; elide: me.need ? Text.ElideNone : Text.ElideRight
            text: me.need ? me.label + "<br>" + me.need : v.bannerText.value || me.label
            color: me.open ? Theme.onLight : !me.enabled ? Theme.soft : v.bannerText.value ? Theme.loss : Theme.text
            font { pixelSize: Theme.small; weight: me.open ? Font.Bold : Font.Medium }
        }
    }
}
