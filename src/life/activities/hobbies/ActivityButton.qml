// Something to do, its price, and in small pictures what it gives and takes.
import QtQuick
import QtQuick.Layouts
import Game

ListRow {
    field: v.button
    raised: true
    mostLines: 4
    picture: v.icon.value; caption: v.descText.value; end: v.costText.value
    Look { field: v.statGainPreviewCont; Layout.topMargin: Theme.tight }
}
