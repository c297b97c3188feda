// What runs by itself, year after year.
import QtQuick
import QtQuick.Layouts
import Game

Page {
    padding: Theme.gap; spacing: Theme.near

    Look { field: v.gymToggle }
    Look { field: v.workoutSelectBtn }
    Look { field: v.charityToggle; Layout.topMargin: v.workoutSelectBtn.active ? Theme.gap : 0 }
    Caption { text: "Both are paid on every birthday."; horizontalAlignment: Text.AlignHCenter; Layout.topMargin: Theme.near }
}
