// For the look of a single or an album, which has `figures`. Its `unfolded` is made when it is first needed.
import QtQuick
import QtQuick.Layouts
import Game

SelectableRow {
    id: me
    property Component unfolded
    readonly property var figures: v.figures.fields

    picture: v.icon.value; caption: v.descText.value; mostLines: 1
    RowLayout {
        spacing: Theme.near
        Caption { text: me.figures.revenueText.value; color: Theme.text; Layout.fillWidth: false }
        Caption { field: me.figures.certLabelText; font.weight: Font.Bold }
    }
    details: Loader { active: v.isExpanded.value; Layout.fillWidth: true; sourceComponent: me.unfolded }
}
