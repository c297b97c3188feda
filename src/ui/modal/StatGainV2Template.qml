// What would change, and by how much. Under the finger it lies in the light, where no colour could be read.
import QtQuick
import Game
import "../parts/icons.js" as Icons

Row {
    id: me
    readonly property bool isLit: Qt.colorEqual(Theme.surfaceOf(me), Theme.lamp)
    readonly property string says: [Icons.thingOf(v.icon.value), v.statChangeText.plain].filter(Boolean).join(" ")
    readonly property color ink: isLit ? Theme.onLight : Theme.soft

    spacing: Theme.tight
    Picture { field: v.icon; size: 18; color: me.ink }
    Caption { text: me.isLit ? v.statChangeText.plain : v.statChangeText.value; color: me.ink; font.weight: Font.Bold }
}
