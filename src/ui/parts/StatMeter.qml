// A stat by name: its icon, its value, its meter, and what just changed.
import QtQuick
import QtQuick.Layouts
import Game
import "icons.js" as Icons

ColumnLayout {
    id: me
    property SliderField field: null
    property string label: ""
    property string icon: ""
    property bool compact: false         // the icon stands for the name
    property alias value: meter.value
    property alias from: meter.from
    property alias gain: meter.gain
    property alias centred: meter.centred
    property alias known: meter.known
    property alias to: meter.to
    property alias reversed: meter.reversed
    readonly property string says: [label || Icons.thingOf(icon), meter.spoken, gain && (gain > 0 ? "up " : "down ") + Math.abs(Math.round(gain))].filter(Boolean).join(", ")

    visible: !field || field.active
    onGainChanged: if (gain && visible) arrival.restart()
    onVisibleChanged: if (gain && visible) arrival.restart()
    spacing: 6
    Layout.fillWidth: true
    Layout.preferredWidth: 100           // side by side, all are equally wide
    Accessible.role: Accessible.ProgressBar

    RowLayout {
        spacing: Theme.narrow || me.compact ? Theme.tight : Theme.near
        Picture { name: me.icon; size: 18 }
        Caption { text: me.compact ? "" : me.label; font.pixelSize: Theme.narrow ? Theme.small : Theme.caption; maximumLineCount: 1; elide: Text.ElideRight; wrapMode: Text.NoWrap }
        Change { visible: me.gain; value: me.gain; font.pixelSize: Theme.caption }
        // Two bare numbers side by side would read as a slip of the pen.
        Picture { name: me.gain && !me.compact ? "arrow-right" : ""; size: Theme.caption; Layout.leftMargin: -Theme.tight; Layout.rightMargin: -Theme.tight }
        Words { visible: !(me.gain && me.compact); text: !me.known ? "?" : me.value < 0 ? "−" + Math.round(-me.value) : Math.round(me.value); color: me.gain ? Theme.soft : Theme.text; font { pixelSize: Theme.caption; weight: me.gain ? Font.Medium : Font.Bold } Layout.fillWidth: false }
    }
    Meter { id: meter; field: me.field }
    NumberAnimation { id: arrival; target: meter; property: "arrived"; from: 0; to: 1; duration: Theme.slow; easing.type: Easing.InOutQuad }
}
