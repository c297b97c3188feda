import QtQuick
import QtQuick.Layouts
import Game

ModalSheet {
    Card { color: Theme.ground; Look { field: v.team1Obj } Caption { field: v.team1WinsText } }
    Caption { text: "vs"; visible: !Theme.low; horizontalAlignment: Text.AlignHCenter; font.weight: Font.Bold }
    Card { color: Theme.ground; Look { field: v.team2Obj } Caption { field: v.team2WinsText } }
}
