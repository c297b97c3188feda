import QtQuick
import Game

ModalSheet {
    story: false
    pictureSize: 112

    DropDown { field: v.skillChoice; label: "Skill" }
    Caption { field: v.trainsText }
    Slider { field: v.effortSlider; label: "Effort"; follows: `${v.traitGainText.plain} trait experience, ${v.bodyDamageText.plain} body damage` }
    Figures {
        Figure { field: v.traitGainText; label: "Trait Experience" }
        Figure { field: v.bodyDamageText; label: "Body Damage" }
    }
    Look { field: v.bodyConditionContainer }
    footer: ConfirmRow {}
}
