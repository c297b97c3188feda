// A bandmate: what they play, how well, and how close the two of you are.
import QtQuick
import QtQuick.Layouts
import Game

SelectableRow {
    person: v.avatarObject.fields.portrait.value
    alive: !v.avatarObject.fields.isDead.value
    label: v.nameText.value; caption: v.titleText.value

    Hearts { field: v.heartMeter; size: 12 }
    RowLayout {
        spacing: Theme.near
        Chip { field: v.fameLevelText }
        NamedMeter { name: "Skill"; field: v.avgSkillSlider }
    }
}
