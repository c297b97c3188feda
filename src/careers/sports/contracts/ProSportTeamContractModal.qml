import QtQuick
import QtQuick.Layouts
import Game

ModalSheet {
    story: false; pictureSize: 120

    Card { color: Theme.ground; Look { field: v.proSportContractComponent; Layout.fillWidth: true } }
    footer: ColumnLayout {
        spacing: Theme.near
        AnswerRow {
            QuietButton { field: v.cancelBtn }
            QuietButton { field: v.negotiateBtn }
        }
        PrimaryButton { field: v.acceptBtn }
    }
}
