// A small picture on a quiet square: a job, a place, a thing.
import QtQuick
import Game

Rectangle {
    id: me
    property PictureField field: null
    property string picture: field ? field.value : ""
    property color accent: Theme.accentOf(this)
    property real size: 48

    implicitWidth: size
    implicitHeight: size
    radius: size / 4
    color: Theme.raised

    Picture { anchors.centerIn: parent; name: me.picture; color: me.accent; edgeOn: "dark"; size: me.size * (icon ? 0.5 : 0.6) }
}
