// Where something is: a flag, and a word beside it.
import QtQuick
import QtQuick.Layouts
import Game

RowLayout {
    property alias flag: picture.field
    property alias text: words.text

    spacing: Theme.near
    Picture { id: picture; size: 16 }
    Caption { id: words; wrapMode: Text.NoWrap; elide: Text.ElideRight }
}
