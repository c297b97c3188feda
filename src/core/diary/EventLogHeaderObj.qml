// Where a year of the diary begins: its age, large.
import QtQuick
import Game

Item {
    readonly property var words: v.ageText.plain.split(" ")
    readonly property string says: number.text + " " + unit.text

    implicitHeight: number.implicitHeight + Theme.edge
    Accessible.role: Accessible.Heading

    Value {
        id: number
        text: words[0]
        big: true
        color: v.isThisYear.value ? Theme.lamp : Theme.soft
        x: Theme.room
        anchors.bottom: parent.bottom
    }
    Caption {
        id: unit
        text: words.slice(1).join(" ").replace("Years", words[0] === "1" ? "Year" : "Years")
        anchors { left: number.right; leftMargin: Theme.near; baseline: number.baseline }
    }
}
