// The key that presses a choice, for who plays by keyboard. It stands in the margin, so that no word moves when it appears.
import QtQuick
import Game

Caption {
    required property Press choice
    readonly property int key: Theme.showsKeys && choice.visible ? placeIn(choice.parent) : 0

    function placeIn(item) { return !item ? 0 : item.choices instanceof Function ? item.choices().indexOf(choice) + 1 : placeIn(item.parent) }

    visible: key >= 1 && key <= 9 && choice.enabled
    anchors.verticalCenter: parent.verticalCenter
    text: key; color: choice.pressed ? Theme.onLight : Theme.lamp
    font.weight: Font.DemiBold; horizontalAlignment: Text.AlignHCenter
    Accessible.ignored: true
}
