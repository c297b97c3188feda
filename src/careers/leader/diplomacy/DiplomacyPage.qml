// The player's nation, and beneath it the world.
import QtQuick
import QtQuick.Layouts
import Game

ColumnLayout {
    spacing: Theme.low ? Theme.tight : Theme.near

    Standing {
        you: true
        field: v.ownCountryInfoBtn; visible: true; pressable: v.ownCountryInfoBtn.active
        place: v.rankText.value.replace("Rank ", ""); label: v.nameText.value
        caption: [v.atWarText.active ? v.atWarText.value : v.sizeText.value, v.conqueredCountText.active && v.conqueredCountText.value].filter(Boolean).join(Theme.narrow && v.atWarText.active ? "<br>" : " · ")
        end: v.militaryText.value + " units"; endNote: v.goodsText.value + " goods"
        Layout.margins: Theme.gap; Layout.topMargin: Theme.near; Layout.bottomMargin: Theme.low ? Theme.tight : 0
    }
    RowLayout {
        visible: v.sortingObject.active
        spacing: Theme.near
        Layout.leftMargin: Theme.gap; Layout.rightMargin: Theme.gap
        DropDown { field: v.sortingObject.fields.sortingDropdown }
        IconButton { field: v.sortingObject.fields.sortOrderBtn; icon: label === "Descending" ? "arrow-down" : "arrow-up"; color: Theme.text; filled: true }
    }
    RowsOrNote { field: v.countryListAdapter; spacing: 0; picture: "🌍"; note: "There are no other nations left." }
}
