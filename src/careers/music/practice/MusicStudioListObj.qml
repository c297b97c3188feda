// A studio: what it costs, how much is learned there, and what would open it.
import QtQuick
import QtQuick.Layouts
import Game

ListRow {
    field: v.selectBtn
    visible: true
    pressable: field.active
    raised: true
    picture: v.icon.value; label: v.nameText.value
    tail: Picture { name: "chevron-right"; size: 20; visible: v.selectBtn.active && v.selectBtn.enabled }
    RowLayout {
        spacing: Theme.near
        Stars { field: v.starContainer; size: 14 }
        Caption { field: v.sizeText; wrapMode: Text.NoWrap }
    }
    Caption { text: "Cost: <b>" + v.costText.value + "</b>" }
    Caption { field: v.multiplierText }
    Caption { field: v.lockedText; color: Theme.text }
}
