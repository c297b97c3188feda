import QtQuick
import QtQuick.Layouts
import Game

ModalSheet {
    pictureSize: 120

    ColumnLayout {
        spacing: Theme.tight
        Each { field: v.slots }
    }
}
