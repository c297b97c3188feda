// The ways on from the title.
import QtQuick
import QtQuick.Layouts
import Game

ColumnLayout {
    spacing: Theme.near

    PrimaryButton { field: v.retryBtn.active ? v.retryBtn : v.newLifeBtn }
    QuietButton { field: v.cloudBtn; icon: "cloud-sync" }
}
