// The two ways onto a stage, over the shows and tours that are planned and past.
import QtQuick
import QtQuick.Layouts
import Game

Item {
    ColumnLayout {
        anchors { fill: parent; margins: Theme.gap; bottomMargin: 0 }
        spacing: Theme.near

        RowLayout {
            spacing: Theme.near
            QuietButton { field: v.planBtn; icon: "calendar"; implicitHeight: Theme.touch }
            PrimaryButton { field: v.performNowBtn; implicitHeight: Theme.touch }
        }
        Caption {
            visible: v.totalPerfFocusText.active
            text: "Next year's shows will take <b>" + v.totalPerfFocusText.value + "</b> focus"
            Layout.leftMargin: Theme.near
        }
        Look { field: v.performanceListView; Layout.fillHeight: true }
    }
}
