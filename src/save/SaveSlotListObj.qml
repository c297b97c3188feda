import QtQuick
import QtQuick.Layouts
import Game

Item {
    readonly property bool filled: v.avatarObject.active
    readonly property var surface: v.currentBanner.active ? Theme.raised : undefined

    implicitHeight: Math.max(76, words.implicitHeight + 2 * Theme.gap)

    Press {
        id: press
        field: v.selectBtn
        anchors.fill: parent
        Rectangle {
            anchors.fill: parent
            radius: press.round
            color: press.pressed ? Theme.line : v.currentBanner.active ? Theme.raised : "transparent"
            border { width: filled ? 0 : 1; color: Theme.line }
        }
    }
    RowLayout {
        anchors { fill: parent; leftMargin: Theme.gap; rightMargin: v.deleteBtn.active ? 0 : Theme.gap }
        spacing: Theme.corner

        Avatar { of: v.avatarObject; size: 56 }
        Item {
            visible: !filled
            implicitWidth: 56
            Picture { anchors.centerIn: parent; name: "plus"; size: 32; color: Theme.lamp }
        }
        ColumnLayout {
            id: words
            spacing: 2
            RowLayout {
                Words { field: v.nameText; font.weight: Font.DemiBold; maximumLineCount: 2; elide: Text.ElideRight }
                Look { field: v.fameBadge; Layout.fillWidth: false; Layout.alignment: Qt.AlignTop }
                Chip { field: v.currentBanner; accent: Theme.lamp; Layout.alignment: Qt.AlignTop }
            }
            Caption { field: v.jobText; maximumLineCount: 1; elide: Text.ElideRight }
            Caption { field: v.generationText }
            Caption { field: v.playtimeText }
        }
        IconButton { field: v.deleteBtn; icon: "delete"; Accessible.name: label + " " + v.nameText.plain }
    }
}
