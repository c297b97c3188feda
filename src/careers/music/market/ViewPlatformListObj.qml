// What one platform has brought in.
import QtQuick
import QtQuick.Layouts
import Game

SelectableRow {
    picture: v.icon.value; label: v.nameText.value; caption: v.descText.value
    Body { field: v.playsText }
    Body { field: v.royaltyText }
}
