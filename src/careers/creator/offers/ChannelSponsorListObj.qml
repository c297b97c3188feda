import Game

SelectableRow {
    picture: v.icon.value; label: v.nameText.value; caption: v.priceText.value + (v.wantsText.value ? `<br>Wants ${v.wantsText.value}` : "")
    Stars { field: v.stars }
    tail: Picture { field: v.owcIcon; visible: field.active; property string says: "Sure to accept" }
}
