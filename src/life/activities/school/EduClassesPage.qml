import QtQuick
import QtQuick.Layouts
import Game

Page {
    padding: Theme.gap
    spacing: Theme.near

    Look { field: v.classesLock }
    ColumnLayout {
        visible: v.extraClassObjList.active
        spacing: Theme.near
        Each { field: v.extraClassObjList }
    }
}
