// A bandmate: what they play, how well, and how close the two of you are.
import QtQuick
import QtQuick.Layouts
import Game

SelectableRow {
    person: v.avatarObject.fields.portrait.value
    alive: !v.avatarObject.fields.isDead.value
    label: v.nameText.value; caption: v.titleText.value
    tail: Chip { icon: "star"; text: "Fame " + v.fameLevelText.value; accent: v.isFamous.value ? Theme.fame : Theme.soft }

    Hearts { field: v.heartMeter; size: 12 }
    RowLayout {
        spacing: Theme.near
        Caption { text: "Skill"; Layout.fillWidth: false }
        Meter { field: v.avgSkillSlider; tone: Theme.skills }
    }
}
