// A short list in a dialog. Its rows reach out to the edges, so that their words line up with the dialog's own.
import QtQuick
import QtQuick.Layouts
import Game

ColumnLayout {
    property alias field: rows.field

    spacing: 0
    Layout.leftMargin: -Theme.gap; Layout.rightMargin: -Theme.gap
    Each { id: rows }
}
