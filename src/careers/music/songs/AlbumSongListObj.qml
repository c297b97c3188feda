// A song that is on an album, or could be.
import QtQuick
import QtQuick.Layouts
import Game

SelectableRow {
    picture: v.icon.value; label: v.songNameText.value; caption: v.descText.value
    SongMeters { Layout.topMargin: Theme.tight }
}
