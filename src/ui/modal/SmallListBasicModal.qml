// The list is short, so it scrolls with the story.
import QtQuick
import Game

ModalSheet {
    id: me
    readonly property var list: v.listComponent.fields

    badge: v.overlayIcon.value
    Caption { field: v.listTitleText; visible: text; font.weight: Font.DemiBold }
    Each { field: me.list.listAdapter }
    Waiting { text: me.list.loadingSpinnerText.value; visible: me.list.loadingSpinnerText.active }
    Look { field: me.list.emptyPlaceholder }
    footer: Look { field: v.buttons }
}
