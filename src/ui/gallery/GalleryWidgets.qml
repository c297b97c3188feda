// Tags, action buttons, boxes, sections and locks.
import QtQuick
import QtQuick.Layouts
import Game

Page {
    spacing: Theme.room

    GalleryGroup {
        text: "StatusTagGroup, NotifBadge"
        Look { field: v.tags }
        RowLayout { spacing: Theme.near; Look { field: v.dot; Layout.fillWidth: false } Look { field: v.sign; Layout.fillWidth: false } }
    }
    GalleryGroup { text: "TextAreaWithBanner: written, empty"; Look { field: v.written } Look { field: v.unwritten } }
    GalleryGroup {
        text: "ActionButton, ActionButtonWithDesc: ready, long, locked"
        RowLayout { spacing: Theme.near; Each { field: v.tiles; levels: true } }
        Each { field: v.described }
    }
    GalleryGroup { text: "IconButtonWithCTA: calling, locked"; RowLayout { spacing: Theme.near; Each { field: v.calls; levels: true } } }
    GalleryGroup { text: "StatGainPreviewObj: up, down, one of two"; RowLayout { spacing: Theme.near; Each { field: v.previews; fills: false } } }
    GalleryGroup { text: "SelectionContentView: asking, chosen"; Look { field: v.unchosen } Look { field: v.chosen } }
    GalleryGroup {
        text: "Fold, DisplayText"
        Fold { field: v.section; Each { field: v.facts } }
        Fold { field: v.skills; Body { text: "Spoon, level 9. The other two are kept for guests." } }
    }
    GalleryGroup { text: "LockedPanel"; Look { field: v.lock } }
    GalleryGroup { text: "House: the way around, with news and a lock"; House { windows: v.windows; door: v.door; doorNote: "to 4"; Layout.fillWidth: true } }
}
