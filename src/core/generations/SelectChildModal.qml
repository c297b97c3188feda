import QtQuick
import QtQuick.Layouts
import Game

ModalSheet {
    accent: Theme.social
    picture: "🌳"

    ColumnLayout {
        spacing: Theme.near
        Caption { text: "Choose whose life goes on."; Layout.topMargin: -Theme.near; Layout.bottomMargin: Theme.tight }
        Each { field: v.childObjectList }
    }

    footer: AnswerRow {
        QuietButton { field: v.cancelBtn }
        PrimaryButton { field: v.playAsBtn; showsLock: false }
    }
}
