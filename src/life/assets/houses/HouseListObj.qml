// A house, how many it holds, and where it stands.
import QtQuick
import QtQuick.Layouts
import Game

Showcase {
    surface: pressable ? Theme.raised : Theme.wall
    windowSize: Theme.narrow ? Qt.size(92, 92) : Qt.size(112, 112)
    rarity: v.icon.color
    shown: Picture { field: v.icon; later: isFile; size: parent.width - Theme.near; anchors.centerIn: parent }
    beside: [
        Caption { visible: v.capacityText.active; text: v.capacityText.value + "  · "; readonly property string says: v.capacityText.plain; font.pixelSize: Theme.small; wrapMode: Text.NoWrap; Layout.fillWidth: false },
        Picture { field: v.flag; size: 14 },
        Caption { field: v.countryText; font.pixelSize: Theme.small; wrapMode: Text.NoWrap; elide: Text.ElideRight }
    ]
    Accessible.description: v.priceText.plain + ", " + v.capacityText.plain

    Look { field: v.tagGroup }
}
