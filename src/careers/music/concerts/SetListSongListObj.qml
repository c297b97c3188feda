// A song that could be played, and how likely it is to go well.
import QtQuick
import QtQuick.Layouts
import Game

ColumnLayout {
    spacing: Theme.tight

    SelectableRow {
        picture: v.genreIcon.value
        label: v.songNameText.value

        RowLayout {
            spacing: Theme.near
            Look { field: v.groupTag; Layout.fillWidth: false }
            Caption { text: v.genreText.value; wrapMode: Text.NoWrap; elide: Text.ElideRight }
        }
        Caption { text: "Success: " + v.successRateText.value + (v.focusCostText.active ? " · Focus: " + v.focusCostText.value : "") }
    }
    SongMeters { Layout.leftMargin: Theme.near; Layout.rightMargin: Theme.near; Layout.bottomMargin: Theme.corner }
}
