// Two shelves, and the purse above them.
import QtQuick
import QtQuick.Layouts
import Game

ModalSheet {
    accent: Theme.misc
    tall: true

    Fact { icon: "cash"; text: "You have"; end: v.cashDisplayText.value }
    Tabs { field: v.pages }
    RowsOrNote {
        field: v.shopItems; visible: v.shopItems.active; spacing: Theme.near
        Layout.leftMargin: -Theme.gap; Layout.rightMargin: -Theme.gap
        picture: "🏷️"; note: v.soldOutText.value
    }
    RowsOrNote {
        field: v.ownedItems; visible: v.ownedItems.active; spacing: Theme.near
        Layout.leftMargin: -Theme.gap; Layout.rightMargin: -Theme.gap
        picture: "🏺"; note: "No heirlooms yet. What you buy here passes to your children, and to theirs."
    }
}
