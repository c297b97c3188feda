// A workout, with the traits that it builds and the parts of the body that it wears.
import QtQuick
import QtQuick.Layouts
import Game

SelectableRow {
    picture: v.icon.value
    label: v.nameText.value; caption: v.descText.value; mostLines: 4
    Look { field: v.statGainPreviewCont; Layout.topMargin: Theme.tight }
}
