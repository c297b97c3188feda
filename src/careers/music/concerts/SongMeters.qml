// How good, how well known and how well learned a song or an album is.
import QtQuick
import QtQuick.Layouts
import Game

RowLayout {
    id: me
    property SliderField quality: null
    property SliderField popularity: null
    property SliderField mastery: null

    component Named: ColumnLayout {
        property alias name: words.text
        property alias field: meter.field
        spacing: 2
        Layout.preferredWidth: 100
        Caption { id: words; font.pixelSize: Theme.small; wrapMode: Text.NoWrap; elide: Text.ElideRight }
        Meter { id: meter }
    }

    spacing: Theme.near
    Named { name: "Quality"; field: me.quality }
    Named { name: "Popularity"; field: me.popularity }
    Named { name: "Mastery"; field: me.mastery }
}
