// A number or word that one looks for. `big` is the one large number of a screen: an age.
import QtQuick
import QtQuick.Layouts
import Game

Words {
    property bool big: false

    color: field && field.color ? field.color : big ? Theme.lamp : Theme.text
    font {
        family: big ? Theme.titleFont : Theme.wordFont
        pixelSize: big ? Theme.display : Theme.lead
        weight: big ? Font.Black : Font.Bold
    }
    Layout.fillWidth: false
}
