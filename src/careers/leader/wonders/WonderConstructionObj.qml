// The building site.
import QtQuick.Layouts
import Game

Listing {
    picture: v.icon.value; label: v.nameText.value; caption: v.descText.value
    RowLayout {
        visible: v.progressBar.active
        spacing: Theme.gap
        Meter { field: v.progressBar; tone: Theme.lamp; label: "Construction" }
        Caption { field: v.progressText; Layout.fillWidth: false }
    }
    foot: [
        PrimaryButton { field: v.constructBtn; visible: !v.progressBar.active },
        QuietButton { field: v.constructBtn; visible: v.progressBar.active }
    ]
}
