import QtQuick
import QtQuick.Layouts
import Game

ColumnLayout {
    spacing: Theme.gap

    Each { field: v.bodyPartSliders }
}
