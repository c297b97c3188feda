// An AvatarObject: somebody at their window, their age on the sill, and a plaster when they are hurt.
import QtQuick
import Game

LitWindow {
    id: me
    property ScreenField of: null
    property var face: of ? of.fields : null

    visible: !of || of.active
    picture: face ? face.portrait.value : ""
    alive: !face || !face.isDead.value
    size: 72

    Loader {
        anchors { fill: parent; bottomMargin: me.sill / 2 }
        active: me.alive && me.face !== null && me.face.isInjured.value
        sourceComponent: Rectangle {
            radius: Math.min(24, me.size / 7)
            color: "transparent"
            border { width: me.bar; color: Theme.loss }
            Accessible.role: Accessible.Indicator
            Accessible.name: "Injured"

            Picture { name: "🩹"; size: Math.max(20, me.size / 4); x: parent.width - size * 0.75; y: -size / 4 }
        }
    }
    Rectangle {
        anchors { horizontalCenter: parent.horizontalCenter; verticalCenter: parent.bottom; verticalCenterOffset: Theme.tight }
        visible: me.face !== null && me.face.ageText.active
        width: tag.width + Theme.gap; height: 18
        radius: height / 2
        color: Theme.ground

        Row {
            id: tag
            Accessible.role: Accessible.StaticText
            anchors.centerIn: parent
            spacing: 2
            Picture { field: me.face && me.face.genderSymbol; tells: true; size: Theme.small; anchors.verticalCenter: parent.verticalCenter }
            Words { readonly property string says: "Age " + text; field: me.face && me.face.ageText; font { pixelSize: Theme.small; weight: Font.Bold } }
        }
    }
}
