import QtQuick
import Game

ModalSheet {
    component Season: Caption { property string says: field.value.replace("W:", "Won").replace(" L:", ", lost").replace(" WR:", ", win rate") }

    Card { color: Theme.ground; Look { field: v.team1Obj } Season { field: v.team1WinsText } }
    Caption { text: "vs"; visible: !Theme.low; horizontalAlignment: Text.AlignHCenter; font.weight: Font.Bold }
    Card { color: Theme.ground; Look { field: v.team2Obj } Season { field: v.team2WinsText } }
}
