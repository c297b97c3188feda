// A hero at a window, with the badge of their rank.
import QtQuick
import Game

Item {
    id: me
    property string picture: ""
    property string rank: ""
    property real size: 44

    implicitWidth: size + 10; implicitHeight: size + 8
    LitWindow { picture: me.picture; size: me.size }
    Picture { name: me.rank; size: 26; x: me.size - 15; y: -9 }
}
