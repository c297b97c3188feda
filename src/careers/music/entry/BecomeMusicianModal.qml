// A name for the posters, and a logo beside it.
import QtQuick
import QtQuick.Layouts
import Game

ModalSheet {
    RowLayout {
        spacing: Theme.corner
        Look { field: v.avatar; Layout.fillWidth: false; Layout.preferredWidth: 52; Layout.alignment: Qt.AlignBottom }
        Input {
            field: v.nameInput; label: "Stage Name"; hint: "Type or roll"
            dice: v.randomBtn
        }
    }
    DropDown { field: v.musicTypeDropdown; label: "Preferred Genre · once in a life" }
    footer: PrimaryButton { field: v.confirmBtn }
}
