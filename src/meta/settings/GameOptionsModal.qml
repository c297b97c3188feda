// Sound first: that is what most come for.
import QtQuick
import QtQuick.Layouts
import Game

ModalSheet {
    ColumnLayout {
        spacing: 0
        Layout.topMargin: Theme.near
        Slider { field: v.bgmSlider; label: "Music"; shown: value ? Math.round(value) : "Off" }
        Slider { field: v.sfxSlider; label: "Sound Effects"; shown: value ? Math.round(value) : "Off" }
        Toggle { field: v.vibrationSwitch; label: "Vibrations"; caption: "A short tap with each year and tab." }
        Toggle { field: v.modalSwitch; label: "Coming of Age"; caption: "Tells you what a new age allows." }
        Toggle { field: v.loveSwitch; label: "Love Encounters"; caption: "Singles may meet somebody by chance." }
        Toggle { field: v.driverSwitch; label: "Driver's Test"; caption: "Offers it when you are old enough." }
        Toggle { field: v.animationsSwitch; label: "Animations"; caption: "Dialogs slide, and meters fill." }
        Toggle { field: v.unitsSwitch; label: "Imperial Units"; caption: on ? "Feet, inches and pounds." : "Now centimeters and kilograms." }
        Toggle { field: v.performanceSwitch; label: "Performance Mode"; caption: "Fewer frames, and a longer battery." }
    }
    footer: PrimaryButton { field: v.confirmBtn }
}
