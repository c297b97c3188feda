// The things to do with somebody, and a few lines about them. On a short phone the lines come second.
import QtQuick
import QtQuick.Layouts
import Game

Page {
    objectName: "summary"
    padding: Theme.gap

    Each { field: Theme.low ? null : v.infoTextList }
    Look { field: v.actionButtons; Layout.topMargin: Theme.low ? 0 : Theme.tight }
    Each { field: Theme.low ? v.infoTextList : null }
    Caption { field: v.hintText; horizontalAlignment: Text.AlignHCenter }
}
