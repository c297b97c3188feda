// What one platform has brought in.
import QtQuick
import Game

SelectableRow {
    picture: v.icon.value; label: v.nameText.value; caption: v.descText.value
    end: v.royaltyText.value
    Caption { field: v.playsText; color: Theme.text }
}
