// The footer of a dialog that has the fields cancelBtn and confirmBtn.
import Game

AnswerRow {
    QuietButton { field: v.cancelBtn }
    PrimaryButton { field: v.confirmBtn }
}
