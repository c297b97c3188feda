import QtQuick
import Game

Card {
    readonly property var us: v.team1Obj.fields
    readonly property var them: v.team2Obj.fields
    property string says: `${us.resultText.value}, ${us.teamNameText.value} ${us.scoreText.value}, ${them.teamNameText.value} ${them.scoreText.value}`

    color: Theme.ground; spacing: Theme.near
    Accessible.role: Accessible.StaticText
    Look { field: v.team1Obj }
    Look { field: v.team2Obj }
}
