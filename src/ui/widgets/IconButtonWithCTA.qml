// A tile whose last line calls to press it.
import QtQuick
import Game

ActionTile {
    field: v.btn
    icon: v.icon.value; label: v.labelText.value
    note: v.ctaText.active ? v.ctaText.value : ""; noteColor: accent
    accent: v.icon.color || Theme.accentOf(this)
}
