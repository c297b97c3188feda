// The band: how it stands, and who is in it.
import QtQuick
import QtQuick.Layouts
import Game

ModalSheet {
    story: false
    pictureSize: 96

    Figures {
        Figure { label: "Fame"; field: v.fameText }
        Figure { label: "Skill Levels"; field: v.totalSkillsText }
        Figure { label: "Members"; field: v.memberCountText }
    }
    RowLayout {
        spacing: Theme.near
        QuietButton { field: v.viewGenreBtn; icon: "palette"; implicitHeight: Theme.touch }
        QuietButton { field: v.skillsBtn; icon: "puzzle"; implicitHeight: Theme.touch }
    }
    WideRows { field: v.memberListAdapter }
    footer: AnswerRow {
        QuietButton { field: v.leaveBtn; danger: true }
        PrimaryButton { field: v.recruitBtn }
    }
}
