// What can still be posted, and what a post costs.
import QtQuick
import QtQuick.Layouts
import Game

ModalSheet {
    accent: Theme.fame
    tall: true

    Fact { icon: "flash"; text: "Social Energy a Post"; end: v.socialEnergyText.value }
    RowsOrNote {
        field: v.eventHistoryListAdapter
        spacing: Theme.near
        picture: "💭"; note: "Nothing new has happened. That has never stopped anybody from posting."
        Layout.leftMargin: -Theme.gap; Layout.rightMargin: -Theme.gap
    }
    footer: AnswerRow {
        QuietButton { field: v.cancelBtn; Layout.preferredWidth: 110 }
        QuietButton { field: v.createRandomPostBtn; implicitHeight: 56 }     // settled at once, or the fact above isn't laid out
    }
}
