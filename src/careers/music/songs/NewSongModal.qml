// What the song is, and how good it will be.
import QtQuick
import QtQuick.Layouts
import Game

ModalSheet {
    pictureSize: 96

    Input { field: v.songNameInput; hint: "Song name"; dice: v.randomizeBtn }
    Look { field: v.genreContentView }
    Slider { field: v.focusSlider; label: "Focus"; shown: v.focusText.value; follows: "quality " + v.qualityText.plain.replace("?", "unknown") }
    Fact { icon: "star"; text: "Quality"; end: v.qualityText.value; Layout.topMargin: -Theme.near }
    Look { field: v.featuredContentView }
    footer: AnswerRow {
        QuietButton { field: v.cancelBtn }
        PrimaryButton { field: v.createBtn }
    }
}
