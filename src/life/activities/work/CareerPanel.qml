import QtQuick
import Game

Item {
    implicitHeight: 320
    LateLook { field: v.employedPanel }
    LateLook { field: v.unemployedPanel }
}
