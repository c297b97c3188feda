// Everything about the player: who they are, their stats and their body.
import QtQuick
import QtQuick.Layouts
import Game

ModalSheet {
    picture: v.playerAvatarObjMax.fields.portrait.value
    alive: !v.playerAvatarObjMax.fields.isDead.value

    RowLayout {
        spacing: Theme.near
        Picture { field: v.flagImageMax; size: 18 }
        Caption { text: v.jobTextMax.value + " in " + v.countryTextMax.value }
        Value { field: v.moneyTextMax }
    }
    RowLayout {
        spacing: Theme.near
        Picture { name: "school"; size: 18 }
        Caption { field: v.eduTextMax }
    }
    RowLayout {
        spacing: Theme.near
        Picture { name: "home"; size: 18 }
        Caption { text: "Home"; Layout.fillWidth: false }
        Look { field: v.tagGroup }
        Chip { field: v.injuredText; accent: Theme.loss }
        IconButton { field: v.viewStatusesBtn; icon: "information" }
    }
    GridLayout {
        columns: 2
        columnSpacing: Theme.room; rowSpacing: Theme.corner
        Layout.topMargin: Theme.tight
        StatMeter { field: v.healthSliderMax; icon: "heart-pulse"; label: "Health" }
        StatMeter { field: v.happinessSliderMax; icon: "emoticon-happy"; label: "Happiness" }
        StatMeter { field: v.appearanceSliderMax; icon: "face"; label: "Appearance" }
        StatMeter { field: v.intelligenceSliderMax; icon: "lightbulb"; label: "Intelligence" }
        StatMeter { field: v.charismaSliderMax; icon: "comment-text"; label: "Charisma" }
        StatMeter { field: v.karmaSliderMax; icon: "scale-balance"; label: "Karma"; centred: true }
    }
    Look { field: v.fameCard; Layout.topMargin: Theme.near }
    SectionHeader { text: "Body"; Layout.topMargin: Theme.gap }
    Look { field: v.bodyConditionContainer }

    footer: RowLayout {
        visible: v.viewTraitsBtn.active || v.hospitalBtn.active || v.editPersonBtn.active
        spacing: Theme.near
        QuietButton {
            field: v.viewTraitsBtn; icon: Theme.narrow ? "" : "flash"
            extra: enabled ? "" : field.need; need: ""
            Layout.minimumWidth: implicitWidth - 2 * Theme.gap
        }
        IconButton { field: v.viewSkillsBtn; icon: "puzzle"; filled: true }
        QuietButton { field: v.hospitalBtn; icon: Theme.narrow && v.editPersonBtn.active ? "" : "heart-pulse"; Layout.preferredWidth: 220; Layout.minimumWidth: implicitWidth - 2 * Theme.gap }
        IconButton {
            field: v.editPersonBtn; icon: "pencil"; filled: true
            Picture { name: "lock"; visible: v.editPersonLpLockIcon.active; size: 14; color: Theme.lamp; anchors { right: parent.right; bottom: parent.bottom; margins: 2 } }
        }
    }
}
