// How close the police are, as five lit windows.
import QtQuick
import QtQuick.Layouts
import Game

ColumnLayout {
    id: me
    property SliderField field: null

    spacing: Theme.tight
    Caption { text: "Notoriety"; font.pixelSize: Theme.small; wrapMode: Text.NoWrap }
    Tally { field: me.field; tone: me.field && me.field.value >= to ? Theme.loss : Theme.lamp }
}
