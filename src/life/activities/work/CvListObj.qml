// A field of work. Its years fold open, level by level.
import QtQuick
import QtQuick.Layouts
import Game

SelectableRow {
    picture: v.icon.value; label: v.specNameText.value
    caption: v.lockedSpeqText.active ? v.lockedSpeqText.value : v.totalWorkYearsText.value
    tail: Picture { name: v.lockedSpeqText.active ? "lock" : ""; size: 20 }
    details: ColumnLayout { spacing: Theme.gap; Each { field: v.specYearsTextList } }
}
