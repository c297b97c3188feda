// A genre and the level in it. Folded open, the four skills that make it up.
import QtQuick
import QtQuick.Layouts
import Game

ColumnLayout {
    readonly property bool locked: v.unlockMoreGenresBtn.active

    spacing: 0
    SelectableRow {
        visible: !parent.locked
        picture: v.icon.value; label: v.nameText.value; end: v.descText.value
        Meter { field: v.avgSkillSlider; label: "Genre Skill Level"; tone: Theme.accentOf(this); Layout.topMargin: Theme.tight }
        details: Look { field: v.skillSlidersContainer }
    }
    Loader {
        active: parent.locked; visible: active
        Layout.fillWidth: true
        sourceComponent: ListRow {
            field: v.unlockMoreGenresBtn
            picture: v.icon.value; label: v.nameText.value; caption: "Unlock more genres"
            tail: Picture { name: "lock" }
        }
    }
}
