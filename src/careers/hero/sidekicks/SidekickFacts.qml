import QtQuick.Layouts
import Game

RowLayout {
    spacing: Theme.near
    RankedFace { picture: v.avatar.value; rank: v.rankIcon.value; size: 48 }
    Figure {
        // On a narrow phone the power's name fills its line, so its type moves down.
        picture: v.typeIcon.value; label: v.powerText.value + (Theme.narrow ? "" : " · " + v.typeText.value)
        field: v.nameText; note: (Theme.narrow ? v.typeText.value + " · " : "") + v.costText.value
        readonly property string says: `${v.nameText.value}, ${v.powerText.value}, ${v.typeText.value}, ${v.costText.value}`
    }
    Figure { label: v.rankText.value; field: v.powerLevelText; note: v.genderText.value; readonly property string says: `${label}, Power ${value}, ${note}`; Layout.fillWidth: false; Layout.preferredWidth: 64 }
}
