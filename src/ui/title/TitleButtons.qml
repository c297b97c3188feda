// The ways on from the title.
import QtQuick
import QtQuick.Layouts
import Game

ColumnLayout {
    spacing: Theme.near

    PrimaryButton { field: v.retryBtn.active ? v.retryBtn : v.newLifeBtn }
    // Beside a life that can't be read just now.
    QuietButton { field: v.newLifeBtn; visible: v.retryBtn.active && v.newLifeBtn.active }
    QuietButton { field: v.cloudBtn; icon: "cloud-sync" }
}
