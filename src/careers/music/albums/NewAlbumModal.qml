// A name, the songs and the platforms.
import QtQuick
import QtQuick.Layouts
import Game

ModalSheet {
    pictureSize: 120

    Input { field: v.albumNameInput; hint: "Album name"; dice: v.randomizeBtn }
    Look { field: v.songsContentView }
    Look { field: v.platformContentView }
    footer: ColumnLayout {
        spacing: Theme.gap
        Fact { icon: "flash"; text: "Focus Cost"; end: v.focusText.value }
        ConfirmRow {}
    }
}
