// Who somebody is, then how they are.
import QtQuick
import QtQuick.Layouts
import Game

ModalSheet {
    id: me
    picture: v.avatarObject.fields.portrait.value; pictureSize: 132
    alive: !v.avatarObject.fields.isDead.value

    component Name: Input { error: text.trim() ? "" : "A name is needed"; Layout.alignment: Qt.AlignTop }

    RowLayout {
        spacing: Theme.near
        Name { field: v.firstNameText; label: "First Name" }
        Name { field: v.lastNameText; label: "Last Name" }
    }
    GridLayout {
        columns: me.width < 420 ? 1 : 2
        columnSpacing: Theme.near; rowSpacing: Theme.gap
        Tabs { field: v.genderChoice; Layout.preferredWidth: 200 }
        QuietButton { field: v.changeAvatarBtn; icon: "face"; implicitHeight: 56; Layout.preferredWidth: 200 }
    }
    GridLayout {
        columns: 2
        columnSpacing: Theme.room; rowSpacing: 0
        Layout.topMargin: Theme.near
        Repeater {
            model: [v.closenessSlider, v.healthSlider, v.happinessSlider, v.appearanceSlider, v.intSlider, v.charismaSlider, v.karmaSlider]
            Look { required property var modelData; field: modelData; Layout.preferredWidth: 200 }
        }
    }

    footer: AnswerRow {
        QuietButton { field: v.cancelBtn }
        PrimaryButton { field: v.saveBtn }
    }
}
