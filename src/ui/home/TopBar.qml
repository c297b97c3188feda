// The head of the home screen. Where room runs out, the title shrinks to an icon.
import QtQuick
import QtQuick.Layouts
import Game

RowLayout {
    component Control: IconButton { implicitWidth: Theme.narrow ? 44 : Theme.touch }

    spacing: 0
    Layout.leftMargin: Theme.narrow ? Theme.gap : Theme.edge; Layout.rightMargin: Theme.near
    Layout.topMargin: Theme.low ? 0 : Theme.tight; Layout.bottomMargin: Layout.topMargin

    Press {
        id: title
        readonly property bool isSandbox: v.sandboxTopDisp.active
        readonly property bool hasRoom: words.implicitWidth <= width || width >= 160
        readonly property string says: "What's New"    // and not the slogan that it shows
        field: v.topTitleBtn
        implicitWidth: 32
        Layout.fillWidth: true
        Accessible.description: isSandbox ? v.sandboxTopDisp.plain : ""
        Caption {
            id: words
            visible: title.hasRoom
            anchors { left: parent.left; right: parent.right; verticalCenter: parent.verticalCenter }
            text: title.isSandbox ? v.sandboxTopDisp.value : title.label
            color: title.isSandbox ? Theme.fame : v.topTitleBtn.color || Theme.soft
            font { pixelSize: title.isSandbox ? Theme.small : Theme.caption; weight: Font.DemiBold }
            elide: Text.ElideRight; wrapMode: Text.NoWrap
        }
        Picture { name: title.hasRoom ? "" : "information"; color: words.color; x: Theme.near; anchors.verticalCenter: parent.verticalCenter }
    }
    Press {
        id: shop
        field: v.lpShopBtn
        label: `${v.lpShopBtn.plain}, ${v.lpTopDisp.plain} life point${v.lpTopDisp.plain === "1" ? "" : "s"}`
        implicitWidth: points.width + Theme.edge
        Layout.leftMargin: Theme.tight; Layout.rightMargin: Theme.tight
        Rectangle { width: parent.width; height: 32; radius: 16; color: shop.pressed ? Theme.line : Theme.raised; anchors.verticalCenter: parent.verticalCenter }
        Row {
            id: points
            anchors.centerIn: parent
            spacing: Theme.tight
            Picture { field: v.lpIcon; size: 18 }
            Words { field: v.lpTopDisp; font { pixelSize: Theme.caption; weight: Font.Bold } }
        }
    }
    Control { field: v.smBtn; icon: "at" }
    Control { field: v.cloudIconBtn; icon: v.cloudIcon.value; busy: v.cloudSpinner.active }
    Control { field: v.saveSettingsBtn; label: "Save"; icon: "content-save"; busy: v.saveSpinner.active }
    Control { field: v.settingsBtn; icon: "settings" }
}
