// The tabs over a page's lists. Four names with their counts only fit in two lines, for which a short phone has no room.
import QtQuick.Layouts
import Game

Tabs {
    labels: field.offers.map(option => option.text.replace(/ · (.*)/, Theme.low ? "" : "<br>$1"))
    implicitHeight: Theme.low ? 40 : 60
    Layout.leftMargin: Theme.gap; Layout.rightMargin: Theme.gap
}
