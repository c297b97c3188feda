// Two to five sides of one thing. Only one is open.
import QtQuick
import QtQuick.Layouts
import Game

Rectangle {
    id: me
    property ChoiceField field: null
    property var labels: field ? field.offers.map(option => option.text) : []
    property var news: field ? field.offers.map(option => option.picture === "newspaper") : []
    property int current: field ? field.value : 0
    property color accent: Theme.accentOf(this)
    property bool turns: true            // a page; false for a mere choice

    // Crowded labels share the room by their lengths, and shrink together.
    readonly property var widths: labels.map(label => letters.advanceWidth(label.replace(/<br>.*|<[^>]*>/g, "")))
    readonly property real allWidths: widths.reduce((sum, each) => sum + each, 1)
    readonly property real room: width - Theme.tight - labels.length * (Theme.gap + Theme.tight)
    readonly property bool crowded: Math.max(...widths) * labels.length > room
    readonly property int size: Math.max(Theme.small, Math.min(Theme.body, Theme.body * room / allWidths))

    FontMetrics { id: letters; font { family: Theme.wordFont; pixelSize: Theme.body; weight: Font.Bold } }

    visible: !field || field.active
    enabled: !field || field.enabled
    implicitHeight: Theme.low ? Theme.touch : 56
    implicitWidth: 320
    radius: Theme.corner + 4
    color: Theme.plateOn(me)
    Layout.fillWidth: true

    onCurrentChanged: if (turns && Array.from(row.children).some(tab => tab.activeFocus)) Theme.page = me

    // No layout: Qt's crashes when tabs are made anew while it hands out widths.
    Row {
        id: row
        readonly property real toShare: width - spacing * (me.labels.length - 1)
        anchors { fill: parent; margins: Theme.tight }
        spacing: Theme.tight
        Repeater {
            model: me.labels.length
            Press {
                id: tab
                readonly property bool open: index === me.current
                label: me.labels[index] || ""
                Accessible.role: me.turns ? Accessible.PageTab : Accessible.RadioButton
                Accessible.selected: me.turns && open
                Accessible.checked: !me.turns && open
                width: me.crowded ? (me.widths[index] || 0) / me.allWidths * (row.toShare - me.labels.length * Theme.gap) + Theme.gap : row.toShare / me.labels.length
                height: row.height
                onClicked: me.field ? me.field.value = index : me.current = index
                Rectangle { anchors.fill: parent; radius: tab.round; color: tab.open || tab.pressed ? Theme.raised : "transparent" }
                Words {
                    anchors { fill: parent; margins: Theme.tight }
                    horizontalAlignment: Text.AlignHCenter; verticalAlignment: Text.AlignVCenter
                    fontSizeMode: Text.HorizontalFit; minimumPixelSize: Theme.small
                    wrapMode: Text.NoWrap; elide: Text.ElideRight
                    text: tab.label
                    color: tab.open ? me.accent : Theme.soft
                    font { pixelSize: me.size; weight: tab.open ? Font.Bold : Font.Medium }
                }
                Badge { visible: !!me.news[index]; anchors { top: parent.top; right: parent.right; margins: Theme.tight } }
            }
        }
    }
}
