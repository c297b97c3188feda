import QtQuick
import QtQuick.Layouts
import Game

ModalSheet {
    accent: Theme.social
    picture: "🌳"

    Each { field: v.childObjectList }

    footer: RowLayout {
        spacing: Theme.near
        QuietButton { field: v.cancelBtn }
        PrimaryButton { field: v.playAsBtn }
    }
}
