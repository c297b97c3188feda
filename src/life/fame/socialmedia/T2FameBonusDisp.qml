import QtQuick.Layouts
import Game

RowLayout {
    spacing: Theme.near
    Picture { field: v.t2Img; size: 18; edgeOn: "dark" }
    Caption { field: v.bonusText }
}
