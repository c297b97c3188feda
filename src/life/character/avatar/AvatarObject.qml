// As wide as the look around it makes it. The part Avatar draws the same, and takes a size.
import QtQuick
import Game

Item {
    implicitWidth: 72
    implicitHeight: avatar.implicitHeight

    Avatar { id: avatar; face: v; size: parent.width || parent.implicitWidth }
}
