// A wonder to build: what it does, and what it takes.
import QtQuick.Layouts
import Game

Listing {
    field: v.selectBtn
    enabled: true; pressable: v.selectBtn.enabled
    picture: v.icon.value; label: v.nameText.value; caption: v.descText.value
    tone: v.builtTag.active ? Theme.gain : v.progressBar.active ? Theme.lamp : "transparent"

    Words { field: v.effectText; font.pixelSize: Theme.caption }
    foot: [
        Figure { field: v.costText; label: "Treasury" },
        Figure { field: v.goodsCostText; label: "Goods" },
        Figure { field: v.totalTimeText; label: "Time" },
        Meter { field: v.progressBar; tone: Theme.lamp; label: "Construction" },
        Caption { field: v.progressText; Layout.fillWidth: false },
        Chip { field: v.builtTag; icon: "check"; accent: Theme.gain }
    ]
}
