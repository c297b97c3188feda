import QtQuick
import QtQuick.Layouts
import Game

ModalSheet {
    story: false

    ColumnLayout {
        spacing: Theme.tight
        Look { field: v.offenseSlider }
        Look { field: v.defenseSlider }
        Look { field: v.shootDistanceSlider }
        Look { field: v.effortSlider }
        Look { field: v.aggressionSlider }
    }
    Caption { field: v.hintText }
    QuietButton { field: v.recommendBtn; implicitHeight: Theme.touch }
    footer: ConfirmRow {}
}
