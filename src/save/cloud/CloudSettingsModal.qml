// Signed out it is an invitation with one lit button. Signed in nothing is lit, since all of it happens by itself.
import QtQuick
import QtQuick.Layouts
import Game

ModalSheet {
    id: me
    readonly property bool signedIn: !v.signInBtn.active

    pictureSize: signedIn ? 96 : 120

    RowLayout {
        visible: me.signedIn
        spacing: Theme.gap
        Body { field: v.currUserText }
        Press {
            field: v.userIdTextBtn
            Layout.preferredWidth: 160
            RowLayout {
                anchors.fill: parent
                spacing: Theme.near
                Caption { text: v.userIdTextBtn.value; horizontalAlignment: Text.AlignRight; wrapMode: Text.WrapAnywhere; font.pixelSize: Theme.small }
                Picture { name: "content-copy"; size: 20 }
            }
        }
    }
    Card {
        visible: me.signedIn
        color: Theme.ground
        Caption { field: v.cloudStatusText }
        Body { field: v.cloudDataText }
    }
    footer: ColumnLayout {
        spacing: Theme.near
        PrimaryButton { field: v.signInBtn; icon: "cloud-sync" }
        GridLayout {
            visible: me.signedIn
            columns: 2; columnSpacing: Theme.near; rowSpacing: Theme.near
            QuietButton { field: v.saveCloudBtn; icon: "cloud-upload" }
            QuietButton { field: v.loadCloudBtn; icon: "cloud-download" }
            QuietButton { field: v.signOutBtn; icon: "cloud-outline-off" }
            QuietButton { field: v.deleteCloudBtn; icon: "delete"; danger: true }
        }
    }
}
