// The footer of a dialog that has the fields cancelBtn and confirmBtn.
import QtQuick.Layouts
import Game

RowLayout {
    spacing: Theme.near
    QuietButton { field: v.cancelBtn }
    PrimaryButton { field: v.confirmBtn }
}
