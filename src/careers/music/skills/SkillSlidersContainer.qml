// Skills, one beneath the other.
import QtQuick.Layouts
import Game

ColumnLayout {
    spacing: Theme.near
    Each { field: v.skillObjList }
}
