import QtQuick
import QtQuick.Layouts
import Game

ModalSheet {
    accent: Theme.social

    Slider { field: v.ageSlider; label: "Age"; shown: v.sliderValue.value; Layout.topMargin: Theme.near }
    Fact { icon: "⏳"; text: v.turnBackText.value }

    footer: AnswerRow {
        QuietButton { field: v.cancelBtn }
        PrimaryButton { field: v.selectBtn }
    }
}
