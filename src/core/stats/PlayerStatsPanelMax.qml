// Everything about the player: who they are, their stats and their body.
import QtQuick
import QtQuick.Layouts
import Game

ModalSheet {
    // Locked, it still shows its whole word, and leaves the others their room on a small phone.
    component Way: QuietButton {
        id: way
        extra: enabled ? "" : field.need; need: ""
        Layout.minimumWidth: enabled ? implicitWidth - 2 * Theme.gap : word.width + Theme.edge + 3 * Theme.near
        TextMetrics { id: word; text: way.label; font { family: Theme.wordFont; pixelSize: Theme.body; weight: Font.Bold } }
    }

    picture: v.playerAvatarObjMax.fields.portrait.value
    alive: !v.playerAvatarObjMax.fields.isDead.value
    spreads: true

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
    // Most homes have nothing to say about them.
    RowLayout {
        visible: v.tagGroup.active || v.injuredText.active || v.viewStatusesBtn.active
        spacing: Theme.near
        Picture { name: "home"; size: 18; visible: v.tagGroup.active }
        Caption { text: "Home"; visible: v.tagGroup.active; Layout.fillWidth: false }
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
        Way { field: v.viewTraitsBtn; icon: Theme.narrow ? "" : "flash" }
        IconButton { field: v.viewSkillsBtn; icon: "puzzle"; filled: true }
        Way { field: v.hospitalBtn; icon: Theme.narrow && v.editPersonBtn.active ? "" : "heart-pulse"; Layout.preferredWidth: 220 }
        IconButton {
            field: v.editPersonBtn; icon: "pencil"; filled: true
            Picture { name: "lock"; visible: v.editPersonLpLockIcon.active; size: 14; color: Theme.lamp; anchors { right: parent.right; bottom: parent.bottom; margins: 2 } }
        }
    }
}
