import QtQuick
import QtQuick.Layouts
import Game

ModalSheet {
    component NameInput: Input {
        property TextField missing
        error: missing.active ? missing.value : ""
        suggests: true
        Layout.alignment: Qt.AlignTop
    }

    GridLayout {
        columns: Theme.narrow ? 1 : 2  // Side by side on a narrow phone, each would show eight letters.
        columnSpacing: Theme.gap; rowSpacing: Theme.gap
        NameInput { label: "First Name"; field: v.firstNameInput; missing: v.firstNameError; dice: v.randomizeFirstBtn }
        NameInput { label: "Last Name"; field: v.lastNameInput; missing: v.lastNameError; dice: v.randomizeLastBtn }
    }
    DropDown { label: "Born in"; field: v.countryDropdown }
    Tabs { field: v.genderChoice; turns: false; Layout.topMargin: Theme.tight }
    Caption { text: "Start as"; visible: v.startAsChoice.active }
    Tabs { field: v.startAsChoice; turns: false }
    Caption { field: v.startAsLockedText }

    footer: AnswerRow {
        QuietButton {
            field: v.randomizeBtn; icon: "dice-5"
            Layout.minimumWidth: implicitWidth - Theme.near
        }
        PrimaryButton { field: v.confirmBtn }
    }
}
