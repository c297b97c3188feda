// A number that went up or down: always with its sign, and coloured by it.
import QtQuick
import QtQuick.Layouts
import Game

Words {
    property real value: 0

    text: field ? field.value : (value < 0 ? "−" : "+") + Math.abs(value).toLocaleString(Qt.locale("en"), "f", 0)
    color: text.startsWith("−") || text.startsWith("-") ? Theme.loss : Theme.gain
    font.weight: Font.Bold
    Layout.fillWidth: false
}
