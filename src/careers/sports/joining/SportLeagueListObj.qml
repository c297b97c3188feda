import QtQuick
import QtQuick.Layouts
import Game

SelectableRow {
    picture: v.leagueIcon.value; label: v.nameText.value; caption: v.descText.value
    RowLayout {
        spacing: 6
        Picture { field: v.sportIcon; size: 16 }
        Caption { field: v.levelText; font { pixelSize: Theme.small; weight: Font.DemiBold } }
    }
    tail: Picture { name: v.isLocked.value ? "lock" : "chevron-right"; size: 20; property string says: v.isLocked.value ? "Locked" : "" }
}
