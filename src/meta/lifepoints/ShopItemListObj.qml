// An item: for sale, free, owned, or with its switch.
import QtQuick
import QtQuick.Layouts
import Game

Listing {
    id: me
    picture: v.icon.value; label: v.titleText.value; caption: v.descText.value
    tone: v.ownedText.active ? accent : "transparent"
    foot: [
        Chip { field: v.relatedT2Text; icon: v.relatedT2Icon.value },
        Item { Layout.fillWidth: true },
        PrimaryButton { field: v.freeBtn; isMain: false; implicitHeight: 40; implicitWidth: 72; Layout.fillWidth: false },
        QuietButton {
            field: v.buyBtn; label: v.buyCostText.value; icon: v.lpIcon.value
            implicitHeight: 40; Layout.fillWidth: false
            Accessible.name: `Buy ${me.label} for ${label} life points`
        },
        QuietButton { field: v.useBtn; icon: "play"; implicitHeight: 40; Layout.fillWidth: false },
        Toggle {
            field: v.useToggle; label: v.toggleText.value
            implicitHeight: 40; implicitWidth: 132; Layout.fillWidth: false
            Accessible.name: me.label
        },
        Chip { field: v.ownedText; visible: field.active && !v.useBtn.active && !v.useToggle.active; icon: "check"; accent: me.accent }
    ]
}
