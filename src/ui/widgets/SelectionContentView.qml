// Asks for a choice, or shows the one that was made.
import QtQuick
import Game

ListRow {
    id: me
    readonly property bool chosen: v.selectedObjTitleText.active

    field: v.btn
    raised: true
    picture: chosen ? v.selectedObjIcon.value : "plus"
    label: (chosen ? v.selectedObjTitleText : v.noSelectionBtnTitleText).value
    caption: (chosen ? v.selectedObjDescText : v.noSelectionBtnDescText).value
    tail: Picture { name: !me.enabled ? "" : me.chosen ? "pencil" : "chevron-right"; size: 20 }
}
