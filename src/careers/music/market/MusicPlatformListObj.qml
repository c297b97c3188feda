// A platform: what it pays, and how far it reaches.
import QtQuick
import QtQuick.Layouts
import Game

SelectableRow {
    component Merit: ColumnLayout {
        property alias text: words.text
        property alias field: meter.field
        spacing: Theme.tight
        Layout.fillWidth: true; Layout.preferredWidth: 100
        Caption { id: words; font.pixelSize: Theme.small; wrapMode: Text.NoWrap; elide: Text.ElideRight }
        Meter { id: meter; Accessible.ignored: true; tone: Theme.accentOf(this) }
    }

    picture: v.icon.value; label: v.nameText.value; caption: v.descText.value
    RowLayout {
        spacing: Theme.gap
        Layout.topMargin: Theme.tight
        Merit { text: `<b>${v.royaltyRateText.value}</b>${v.royaltyRateLabel.value}`; field: v.royaltyRateSlider }
        Merit { text: `Reach <b>${v.potentialPlaysText.value}</b>`; field: v.playsSlider }
    }
}
