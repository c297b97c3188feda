// What is needed often, and under it the rest.
import QtQuick
import QtQuick.Layouts
import Game

ModalSheet {
    pictureSize: 120

    GridLayout {
        columns: 3
        rowSpacing: Theme.near; columnSpacing: Theme.near
        ActionTile { field: v.gameOptionsBtn; icon: "tune" }
        ActionTile { field: v.switchLifeBtn; icon: "account-switch" }
        ActionTile { field: v.helpBtn; icon: "help-circle" }
        ActionTile { field: v.whatsNewBtn; icon: "newspaper" }
        ActionTile { field: v.feedbackBtn; icon: "email" }
        ActionTile { field: v.rateUsBtn; icon: "star" }
        ActionTile { field: v.shareGameBtn; icon: "share-variant" }
        ActionTile { field: v.giftCodeBtn; icon: "gift" }
        ActionTile { field: v.cheatsBtn; icon: "bug" }
    }
    SectionHeader { text: "Meet Other Players"; visible: v.socialMediaBtnsCont.value > 0 }
    GridLayout {
        visible: v.socialMediaBtnsCont.value > 0
        columns: 2
        rowSpacing: Theme.near; columnSpacing: Theme.near
        Each { field: v.socialMediaBtnsCont }
    }
    Caption { field: v.versionText; horizontalAlignment: Text.AlignHCenter }
    footer: PrimaryButton { field: v.closeBtn2 }
}
