// Somebody who could be in the group, and how likely they are to say yes.
import QtQuick
import QtQuick.Layouts
import Game

SelectableRow {
    person: v.avatarObj.fields.portrait.value
    label: v.nameText.value; caption: v.titleText.value
    action: "Invite"

    Caption { field: v.groupText }
    Hearts { field: v.heartMeter; size: 12 }
    RowLayout {
        spacing: Theme.near
        Chip { field: v.fameText }
        NamedMeter { name: "Skill"; field: v.avgSkillSlider }
    }
    Caption { text: "Success Rate: " + v.successRateText.value }
    details: Look { field: v.skillSlidersContainer }
}
