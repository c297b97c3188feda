// What a job asks for, and whether the player has it.
import QtQuick
import QtQuick.Layouts
import Game

RowLayout {
    id: me
    readonly property color tone: v.isMet.value ? Theme.gain : Theme.loss
    readonly property string says: (v.isMet.value ? "You have: " : "You lack: ") + v.text.plain

    spacing: Theme.tight
    Picture { name: v.isMet.value ? "check" : "close"; size: 16; color: me.tone; Layout.alignment: Qt.AlignTop }
    Caption { field: v.text; color: me.tone }
}
