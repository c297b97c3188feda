// A target, and what it could answer with.
import QtQuick
import QtQuick.Layouts
import Game

SelectableRow {
    picture: v.flagIcon.value; label: v.nameText.value
    caption: `${Theme.narrow ? v.rankText.value.replace("Rank ", "") : v.rankText.value} · ${v.sizeText.value}`; mostLines: 1
    tail: Chip { field: v.atWarText.active ? v.atWarText : v.relationsFlavText }
    details: Loader { active: parent.visible; Layout.fillWidth: true; sourceComponent: CountryFigures {} }
}
