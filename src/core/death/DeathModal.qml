// A candle in the window, what the life was, and who keeps a light on.
import QtQuick
import QtQuick.Layouts
import Game

Sheet {
    id: me
    picture: v.icon.value; alive: false
    closeBtn: v.closeBtn

    Title { field: v.titleText; Layout.rightMargin: me.hasCross ? Theme.touch - Theme.near : 0 }
    Caption { field: v.subtitleText; Layout.topMargin: -Theme.near }
    Flow {
        visible: v.netWorthText.value !== ""
        spacing: Theme.near
        Layout.fillWidth: true
        Chip { icon: "cash"; field: v.netWorthText }
        Chip { icon: v.lpIcon.value; field: v.lpText; accent: Theme.gain }
    }
    Repeater {
        model: v.descText.value.split(/(?:<br\/?>|\n){2,}/)
        Body { required property string modelData; text: modelData }
    }
    RowLayout {
        visible: v.heirs.value > 0
        spacing: Theme.corner
        Layout.topMargin: Theme.near
        Layout.leftMargin: Theme.tight
        Layout.bottomMargin: Theme.tight
        Each { field: v.heirs; fills: false }
        Caption { field: v.heirsText }
    }
    // The lit way on is the child, where there is one.
    footer: [
        PrimaryButton { field: v.playAsChildBtn.active ? v.playAsChildBtn : v.newLifeBtn; showsLock: false },
        RowLayout {
            visible: v.playAsChildBtn.active || v.anotherYearBtn.active
            spacing: Theme.near
            QuietButton { field: v.newLifeBtn; showsLock: false; visible: v.playAsChildBtn.active }
            QuietButton { field: v.anotherYearBtn; showsLock: false; note: v.anotherYearCostText.value; Layout.minimumWidth: implicitWidth - Theme.gap }
        }
    ]
}
