// A song that could be played, and how likely it is to go well.
import QtQuick
import QtQuick.Layouts
import Game

SelectableRow {
    picture: v.genreIcon.value
    label: v.songNameText.value

    RowLayout {
        spacing: Theme.near
        Look { field: v.groupTag; Layout.fillWidth: false }
        Caption { field: v.genreText; wrapMode: Text.NoWrap; elide: Text.ElideRight }
    }
    Caption { text: "Success Rate: " + v.successRateText.value + (v.focusCostText.active ? " · Focus: " + v.focusCostText.value : "") }
    SongMeters {}
}
