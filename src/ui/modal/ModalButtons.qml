// One answer is lit. Of two short ones the quiet one is left. All others stand one above the other.
import QtQuick
import QtQuick.Layouts
import Game

ColumnLayout {
    id: me
    readonly property int mostLetters: 16
    readonly property var shown: [v.btn1, v.btn2, v.btn3, v.btn4].filter(button => button.active)
    readonly property bool inRow: shown.length === 1 || shown.length === 2 && shown.every(button => button.plain.length <= mostLetters)
    // One with a colour, like what can't be undone, is never the lit one.
    readonly property var lit: inRow ? shown.find(button => !button.color) || shown[1] || null : null
    readonly property var quiet: inRow ? shown.find(button => button !== lit) || null : null

    spacing: Theme.near

    AnswerRow {
        visible: me.inRow
        QuietButton { field: me.quiet; visible: field }
        PrimaryButton { field: me.lit; visible: field }
    }
    Repeater {
        model: me.inRow ? 0 : me.shown.length
        ChoiceButton { field: me.shown[index] || null }
    }
}
