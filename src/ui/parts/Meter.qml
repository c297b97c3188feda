// How much of something there is. `gain` shows what just came or went; `centred` is for values with two sides, like karma.
import QtQuick
import QtQuick.Layouts
import Game

Rectangle {
    id: me
    property SliderField field: null
    property real value: field ? field.value : 0
    property real from: field ? field.offers.from : 0
    property real to: field ? field.offers.to : 100
    property string label: ""            // for a screen reader, which otherwise takes the words before it
    property real gain: 0
    property real arrived: 1             // how much of the gain is drawn yet
    property bool centred: false
    property bool known: true
    property bool reversed: false        // less is better
    property color tone: field && field.color || Theme.worth(100 * (reversed ? to - value : value - from) / (to - from))

    readonly property string spoken: !known ? "unknown" : to <= 1 ? Math.round(100 * value / to || 0) + "%" : Math.round(value) + " of " + Math.round(to)
    readonly property real zero: centred ? (from + to) / 2 : from
    readonly property real before: value - gain
    readonly property real now: before + gain * arrived
    readonly property bool grew: Math.abs(value - zero) > Math.abs(before - zero)

    function at(amount) { return width * Math.max(0, Math.min(1, (amount - from) / (to - from) || 0)) }

    visible: !field || field.active
    implicitWidth: 96
    implicitHeight: 8
    radius: 4
    color: known ? Theme.line : "transparent"
    border { width: known ? 0 : 1; color: Theme.line }
    Layout.fillWidth: true
    Accessible.role: Accessible.ProgressBar
    Accessible.name: (label ? label + ", " : "") + spoken

    component Fill: Rectangle {
        property real amount
        visible: me.known
        x: Math.min(me.at(me.zero), me.at(amount))
        width: Math.abs(me.at(amount) - me.at(me.zero)); height: parent.height
        radius: parent.radius
    }

    // What came or went reaches past what was there all along.
    Fill { amount: me.grew ? me.now : me.before; color: me.gain > 0 ? Theme.gain : Theme.loss }
    Fill { amount: me.grew ? me.before : me.now; color: me.tone }
    Rectangle { visible: me.centred; x: parent.width / 2 - 1; y: -2; width: 2; height: 12; color: Theme.soft }
}
