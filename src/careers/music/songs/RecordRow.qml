// For the look of a single or an album, which has `figures`. Its `unfolded` is made when it is first needed.
import QtQuick
import QtQuick.Layouts
import Game

SelectableRow {
    id: me
    property Component unfolded
    readonly property var figures: v.figures.fields

    picture: v.icon.value; mostLines: 1; labelLines: Theme.low ? 1 : 2
    caption: Theme.low ? "" : v.descText.value       // On a short phone it follows the income, so that one more row is seen.
    RowLayout {
        spacing: Theme.near
        Caption { text: me.figures.revenueText.value; color: Theme.text; Layout.fillWidth: false }
        Caption { field: me.figures.certLabelText; font.weight: Font.Bold; wrapMode: Text.NoWrap; elide: Text.ElideRight }
        Caption { text: v.descText.value; visible: Theme.low && !me.figures.certLabelText.active; wrapMode: Text.NoWrap; elide: Text.ElideRight }
    }
    details: ColumnLayout {
        spacing: Theme.gap
        Caption { text: v.descText.value; visible: Theme.low }
        Loader { sourceComponent: me.unfolded; Layout.fillWidth: true }
    }
}
