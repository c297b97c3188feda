// A part of the body, and how much of it is in order.
import QtQuick
import Game

ActionTile {
    field: v.selectBtn
    icon: v.icon.value
    note: v.conditionText.value; noteColor: v.conditionText.color || Theme.soft
    picked: v.isPicked.value
    Accessible.checkable: true
    Accessible.checked: picked
}
