// A few lines about somebody, and the things to do with them.
import QtQuick
import QtQuick.Layouts
import Game

Page {
    objectName: "summary"
    padding: 0

    Each { field: v.infoTextList }
    Look { field: v.actionButtons; Layout.topMargin: Theme.tight }
    Caption { field: v.hintText; horizontalAlignment: Text.AlignHCenter }
}
