import QtQuick
import QtQuick.Layouts
import Game

SelectableRow {
    picture: v.icon.value; label: v.titleText.value; caption: v.descText.value
    tail: Stars { field: v.starContainer; size: 16 }

    RowLayout {
        visible: v.lockedText.active
        spacing: Theme.tight
        Picture { name: "lock"; size: 14 }
        Caption { field: v.lockedText; font.pixelSize: Theme.small }
    }
}
