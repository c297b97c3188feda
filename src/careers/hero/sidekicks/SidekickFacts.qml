import QtQuick.Layouts
import Game

RowLayout {
    spacing: Theme.near
    RankedFace { picture: v.avatar.value; rank: v.rankIcon.value; size: 48 }
    Figure { picture: v.typeIcon.value; label: `${v.powerText.value} · ${v.typeText.value}`; field: v.nameText; note: v.costText.value }
    Figure { label: v.rankText.value; field: v.powerLevelText; note: v.genderText.value; Layout.fillWidth: false; Layout.preferredWidth: 64 }
}
