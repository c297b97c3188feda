import QtQuick
import Game

Card {
    color: Theme.ground; spacing: Theme.near
    Accessible.role: Accessible.StaticText
    Look { field: v.team1Obj }
    Look { field: v.team2Obj }
}
