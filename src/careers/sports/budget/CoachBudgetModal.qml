import QtQuick
import QtQuick.Layouts
import Game

ModalSheet {
    tall: true

    Page {
        padding: Theme.near
        Layout.leftMargin: -padding; Layout.rightMargin: -padding; Layout.topMargin: -Theme.near
        Look { field: v.coachBudgetComponent }
    }
    footer: AnswerRow {
        QuietButton { field: v.asksToEdit.value ? v.confirmBtn : v.cancelBtn }
        PrimaryButton { field: v.asksToEdit.value ? v.cancelBtn : v.confirmBtn }
    }
}
