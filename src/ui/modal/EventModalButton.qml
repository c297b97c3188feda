// A choice, with its preview for those who may see it.
import QtQuick
import QtQuick.Layouts
import Game

ChoiceButton {
    field: v.button

    Flow {
        visible: v.allSeeingEyeContainer.value > 0
        spacing: Theme.gap
        Layout.fillWidth: true
        Each { field: v.allSeeingEyeContainer }
    }
}
