// A group that may take you in, and how likely that is.
import QtQuick
import QtQuick.Layouts
import Game

SelectableRow {
    picture: v.genreIcon.value
    label: v.groupNameText.value; caption: v.genreText.value + " · " + v.numMembersText.value
    action: "Ask to Join"

    RowLayout {
        spacing: Theme.near
        Chip { field: v.fameText }
        NamedMeter { name: "Skill"; field: v.avgSkillSlider }
    }
    Caption { text: "Acceptance Rate: " + v.succRateText.value }
    details: ColumnLayout {
        spacing: Theme.gap
        Fact { icon: v.recordIcon.value; text: v.recordText.value }
        Look { field: v.memberListTextAreaWithBanner }
    }
}
