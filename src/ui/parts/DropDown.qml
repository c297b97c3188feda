// One of many: it shows the choice, and opens all the options when it is pressed.
import QtQuick
import QtQuick.Layouts
import Game

ColumnLayout {
    id: me
    property ChoiceField field: null
    property bool enabled: !field || field.enabled       // like that of a Press
    property string label: ""
    property string hint: "Choose"       // while nothing is chosen
    property var options: field ? field.offers : []      // [{ text, picture }, ...]
    property int current: field ? field.value : 0
    property color accent: Theme.accentOf(this)
    readonly property var chosen: options[current]

    // The dialog around it, so that a screen reader doesn't take closing it for a new one.
    function sheetAround(item) { return !item || item instanceof Sheet ? item : sheetAround(item.parent) }
    function close() {
        popup.active = false
        if (box.byKey) box.forceActiveFocus()
    }

    visible: !field || field.active
    spacing: 6
    Layout.fillWidth: true
    Layout.preferredWidth: 200
    onVisibleChanged: popup.active = false
    onEnabledChanged: popup.active = false
    onFieldChanged: popup.active = false

    Caption { text: me.label; visible: text }
    Press {
        id: box
        property bool byKey: false
        enabled: me.enabled
        label: me.label + " " + words.text
        pressable: me.options.length > 0 || !me.enabled
        implicitHeight: Theme.low ? Theme.touch : 56
        Layout.fillWidth: true
        Accessible.role: Accessible.ComboBox
        Keys.onDownPressed: click()
        onClicked: {
            byKey = activeFocus
            popup.parent = me.sheetAround(me) || me.Window.contentItem
            popup.active = true
        }

        Rectangle {
            anchors.fill: parent
            radius: box.round
            color: !me.enabled ? "transparent" : box.pressed ? Theme.raised : Theme.ground
            border { width: 1; color: me.enabled ? Theme.rim : Theme.line }
        }
        RowLayout {
            anchors { fill: parent; leftMargin: Theme.corner; rightMargin: Theme.corner }
            spacing: Theme.gap
            Picture { name: me.chosen && me.chosen.picture || ""; color: me.field && me.field.color || me.accent }
            Words {
                id: words
                text: !me.enabled && me.field && me.field.need || (me.chosen ? me.chosen.text : me.hint)
                color: me.enabled && me.chosen ? Theme.text : Theme.soft
                font { pixelSize: Theme.lead; weight: Font.Medium }
                wrapMode: Text.NoWrap; elide: Text.ElideRight
            }
            Picture { name: me.enabled ? "chevron-down" : "lock"; size: me.enabled ? 24 : 20 }
        }

        // Over the whole window, whatever clips the box.
        Loader {
            id: popup
            active: false
            anchors.fill: parent
            z: 10
            onActiveChanged: if (!active) focus = false
            sourceComponent: OptionList {
                title: me.label || me.hint
                options: me.options; current: me.current
                accent: me.accent
                onClosed: me.close()
                onPicked: index => {
                    if (me.field) me.field.value = index
                    else me.current = index
                    me.close()
                }
            }
        }
    }
}
