// A perk keeps its words while it is locked.
import QtQuick
import Game

ListRow {
    readonly property bool locked: v.lockContainer.active

    pressable: false
    picture: v.icon.value; label: v.titleText.value; caption: v.descText.value; mostLines: 4
    tail: Chip {
        text: "Level " + v.fameLevelReqText.value
        icon: locked ? "lock" : "check"
        accent: locked ? Theme.soft : Theme.fame
        Accessible.name: (locked ? "Locked until " : "Unlocked at ") + text
    }
}
