import QtQuick
import QtQuick.Layouts
import Game

ModalSheet {
    pictureSize: 120

    ColumnLayout {
        spacing: Theme.near
        Each { field: v.slots }
    }
}
