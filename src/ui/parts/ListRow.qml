// One of many: a person, a house, a job. Picture, name, a line about it, and at the end what one compares.
import QtQuick
import QtQuick.Layouts
import Game

Press {
    id: me
    property string person: ""           // a face, shown at its window
    property string picture: ""          // a thing, shown on a tile
    property string caption: ""
    property string end: ""
    property bool alive: true
    property bool picking: false         // part of a choice: shows whether it is picked
    property bool picked: false
    property real least: Theme.low ? 64 : 76      // its height
    property bool raised: false          // lies on a plate, like a button
    property int labelLines: 2
    property int mostLines: 2            // of its caption
    property alias overlay: frame.field  // an OverlayBG
    default property alias content: words.data
    readonly property var surface: picked || raised && enabled ? Theme.raised : undefined
    property alias tail: last.data       // small things at its end

    implicitHeight: Math.max(least, words.implicitHeight + 2 * (Theme.low && !raised ? Theme.near : Theme.gap))
    implicitWidth: 400
    Layout.fillWidth: true
    Accessible.checkable: picking
    Accessible.checked: picked

    Rectangle {
        anchors.fill: parent
        radius: me.round
        color: me.pressed ? Theme.line : me.picked || me.raised && me.enabled ? Theme.raised : "transparent"
        border { width: me.raised && !me.enabled ? 1 : 0; color: Theme.line }
    }
    OverlayFrame { id: frame }
    RowLayout {
        anchors { fill: parent; leftMargin: Theme.gap; rightMargin: Theme.gap }
        spacing: Theme.narrow ? Theme.gap : Theme.corner
        Optional { active: me.person; sourceComponent: LitWindow { picture: me.person; alive: me.alive; size: 48; inList: true } }
        Optional {
            active: me.picture
            sourceComponent: IconTile { picture: me.picture; accent: me.enabled ? me.accent : Theme.soft; color: me.raised || me.picked ? Theme.wall : Theme.raised }
        }
        ColumnLayout {
            id: words
            spacing: 2
            Words { text: me.label; font.weight: Font.DemiBold; maximumLineCount: me.labelLines; elide: Text.ElideRight; color: me.enabled ? Theme.text : Theme.soft }
            Caption { text: !me.enabled && me.need || me.caption; visible: text; maximumLineCount: me.mostLines; elide: Text.ElideRight }
        }
        Words { text: me.end; visible: text; font.weight: Font.DemiBold; Layout.fillWidth: false }
        RowLayout { id: last; visible: children.length; spacing: Theme.tight; Layout.fillWidth: false }
        Optional {
            active: me.picking
            sourceComponent: Rectangle {
                implicitWidth: 24; implicitHeight: 24; radius: 12
                color: me.picked ? me.accent : "transparent"
                border { width: me.picked ? 0 : 2; color: me.enabled ? Theme.soft : Theme.line }
                Picture { anchors.centerIn: parent; name: me.picked ? "check" : ""; size: 18; color: Theme.onLight }
            }
        }
        Optional { active: !me.enabled && !me.picking; sourceComponent: Picture { name: "lock"; size: 20 } }
    }
}
