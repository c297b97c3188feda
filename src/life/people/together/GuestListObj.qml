// A face, who it is to the player, and how close.
import QtQuick
import Game

SelectableRow {
    person: v.avatarObj.fields.portrait.value
    label: v.nameText.value; caption: v.relationText.value
    Hearts { field: v.heartMeter; size: 12 }
}
