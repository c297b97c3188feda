// A text under its chip, with a word to change it.
import QtQuick
import QtQuick.Layouts
import Game

ColumnLayout {
    spacing: Theme.near
    RowLayout {
        Look { field: v.banner; Layout.fillWidth: false }
        SectionHeader { action: v.editBtn.active ? v.editBtn.value : ""; onClicked: v.editBtn.click() }
    }
    Body { field: v.contentText }
    Press {
        id: empty
        field: v.emptyTextBtn
        implicitHeight: words.implicitHeight
        Layout.fillWidth: true
        Body { id: words; text: empty.label; past: true; width: parent.width }
    }
}
