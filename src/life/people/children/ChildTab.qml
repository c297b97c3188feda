// One child at a time, and under it the ways to another. They scroll along, or a small screen would have no room for it.
import QtQuick
import QtQuick.Layouts
import Game

Page {
    id: me
    property color accent: Theme.social
    padding: Theme.gap

    Note {
        visible: v.noChildPanel.active
        picture: "🧸"; text: v.noChildPanel.value; room: me.height - 2 * (Theme.touch + Theme.gap)
        Layout.topMargin: Math.max(0, (me.height - implicitHeight) / 2 - Theme.touch - Theme.gap)
    }
    DropDown { field: v.childSelectorDropdown; hint: "Children" }
    Look { field: v.childPanel }
    RowLayout {
        visible: v.adoptBtn.active || v.noChildAdoptBtn.active || v.sexBtn.active
        spacing: Theme.near
        QuietButton { field: v.adoptBtn }
        QuietButton { field: v.noChildAdoptBtn }
        QuietButton { field: v.sexBtn }
    }
}
