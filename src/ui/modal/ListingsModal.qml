// The list takes all the height there is.
import QtQuick.Layouts
import Game

ModalSheet {
    tall: true

    Look { field: v.list; Layout.fillHeight: true }
    footer: Look { field: v.buttons }
}
