import QtQuick
import QtQuick.Layouts
import Game

ModalSheet {
    story: false
    pictureSize: 112

    DropDown { field: v.skillChoice; label: "Skill" }
    Caption { field: v.trainsText }
    Slider { field: v.effortSlider; label: "Effort"; follows: `${v.traitGainText.plain} trait experience, ${v.bodyDamageText.plain} body damage${v.injuryRiskText.plain && `, ${v.injuryRiskText.plain}`}` }
    Look { field: v.bodyConditionContainer }
    footer: ColumnLayout {
        spacing: Theme.near
        Figures {
            Figure { field: v.traitGainText; label: "Experience" }
            Figure { field: v.bodyDamageText; label: "Body Damage"; note: v.injuryRiskText.value }
        }
        ConfirmRow { Layout.topMargin: Theme.near }
    }
}
