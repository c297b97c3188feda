import QtQuick
import Game

ListRow {
    pressable: false
    picture: v.icon.value; picked: v.selectedText.active
    label: v.titleText.value + (picked ? " · " + v.selectedText.value : "")
    caption: v.descText.value; mostLines: 6

    Words { field: v.priceText; font.weight: Font.DemiBold; font.pixelSize: Theme.caption }
}
