// Who gives, and who gets.
import QtQuick
import QtQuick.Layouts
import Game

RowLayout {
    id: me
    property TextField from: null
    property TextField to: null
    readonly property string says: `From ${from.value} to ${to.value}`

    visible: to.active
    spacing: Theme.near
    Words { field: me.from; color: Theme.lamp; font.weight: Font.Bold; wrapMode: Text.NoWrap; elide: Text.ElideRight; Layout.preferredWidth: 100 }
    Picture { name: "arrow-right"; size: 20 }
    Words { field: me.to; font.weight: Font.Bold; horizontalAlignment: Text.AlignRight; wrapMode: Text.NoWrap; elide: Text.ElideRight; Layout.preferredWidth: 100 }
}
