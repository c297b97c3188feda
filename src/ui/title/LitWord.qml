// A word of the game's name, with a light for the dot of its i.
import QtQuick
import Game

Row {
    id: me
    property string before
    property string after
    property int size
    readonly property string says: before + "i" + after

    Repeater {
        model: [me.before, "ı", me.after]
        Text {
            height: me.size * 0.9
            text: modelData
            color: Theme.text
            font { family: Theme.titleFont; pixelSize: me.size; weight: Font.Black }
            Light { visible: index === 1; x: (parent.width - width) / 2; y: me.size * 0.18; width: me.size * 0.21; height: width; radius: width / 4 }
        }
    }
}
