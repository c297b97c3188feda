// A line to type or to search. Dice may stand at its end.
import QtQuick
import QtQuick.Layouts
import Game

ColumnLayout {
    id: me
    property InputField field: null
    property string label: ""
    property alias text: input.text
    property string hint: ""
    property string icon: ""
    property string error: ""
    property TextField dice: null        // the button that makes up a name
    property bool ready: false           // has the keyboard as soon as its dialog does
    property bool suggests: false        // what stands in it is only an offer, which typing replaces
    property bool leadsOn: true          // Tab comes here and goes on; else its surroundings get the key
    property int most: field ? field.offers : 24  // letters
    signal accepted()                    // Return was pressed in it

    // Goes on typing here, with these letters.
    function typeOn(letters) {
        input.forceActiveFocus()
        input.insert(input.length, letters)
        input.textEdited()
    }

    visible: !field || field.active
    enabled: !field || field.enabled
    spacing: 6
    Layout.fillWidth: true
    Layout.preferredWidth: 200

    Caption { text: me.label; visible: text }
    Rectangle {
        implicitHeight: Theme.low ? Theme.touch : 56
        radius: Theme.corner
        color: Theme.ground
        border { width: me.error || input.activeFocus ? 2 : 1; color: me.error ? Theme.loss : input.activeFocus ? Theme.lamp : Theme.rim }
        Layout.fillWidth: true

        RowLayout {
            anchors { fill: parent; leftMargin: Theme.corner; rightMargin: Theme.tight }
            spacing: Theme.gap
            Picture { name: me.icon; color: Theme.soft }
            TextInput {
                id: input
                text: me.field ? me.field.value : ""
                onTextEdited: if (me.field) me.field.value = text
                focus: me.ready
                clip: true
                autoScroll: activeFocus  // At rest, a long text shows its beginning.
                activeFocusOnTab: me.leadsOn
                onActiveFocusChanged: if (activeFocus && me.suggests) Qt.callLater(selectAll)
                onAccepted: me.accepted()
                color: Theme.text
                selectionColor: Theme.lamp; selectedTextColor: Theme.onLight
                maximumLength: me.most
                verticalAlignment: Text.AlignVCenter
                font { family: Theme.wordFont; pixelSize: Theme.lead; weight: Font.Medium }
                Layout.fillWidth: true
                Layout.fillHeight: true
                Accessible.role: Accessible.EditableText
                Accessible.name: me.label || me.hint || "Text"
                Accessible.description: me.error
                Words { text: input.text ? "" : me.hint; color: Theme.soft; font.pixelSize: Theme.lead; anchors.verticalCenter: parent.verticalCenter }
            }
            IconButton {
                visible: !!me.dice && me.dice.active
                icon: "dice-5"; label: me.dice ? me.dice.value : ""
                activeFocusOnTab: !me.suggests   // Who has typed a name wants the next line, not another offer.
                onClicked: me.dice.click()
            }
        }
    }
    Caption { text: me.error; visible: text; color: Theme.loss }
}
