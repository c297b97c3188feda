// It brings no wall of its own, so that it can stand in a Sheet as well as in a Card.
import QtQuick
import QtQuick.Layouts
import Game

RowLayout {
    spacing: Theme.gap

    component Measure: RowLayout {
        id: measure
        property string picture
        property string name
        property TextField amount
        property TextField average

        spacing: Theme.narrow ? Theme.near : Theme.gap
        Layout.preferredWidth: 200  // both are equally wide
        Accessible.role: Accessible.StaticText
        Accessible.name: name

        IconTile { picture: measure.picture; size: 40 }
        ColumnLayout {
            spacing: 0
            Value { field: measure.amount }
            Caption { field: measure.average; wrapMode: Text.NoWrap; elide: Text.ElideRight; font.pixelSize: Theme.narrow ? Theme.small : Theme.caption }
        }
    }

    Measure { picture: "📏"; name: "Height"; amount: v.heightText; average: v.avgHeightText }
    Measure { picture: "⚖️"; name: "Weight"; amount: v.weightText; average: v.avgWeightText }
}
