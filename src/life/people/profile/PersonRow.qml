// The look that every PersonCard starts from.
import QtQuick
import QtQuick.Layouts
import Game

ListRow {
    id: me
    field: v.selectBtn
    visible: true
    pressable: field.active
    picking: v.isToggled.active; picked: v.isToggled.value
    person: v.avatarObj.fields.portrait.value
    alive: !v.avatarObj.fields.isDead.value
    label: v.nameText.value; caption: v.tagsText.value

    Caption { visible: me.alive; text: v.jobText.value + " · " + v.eduText.value; wrapMode: Text.NoWrap; elide: Text.ElideRight }
    Hearts { field: v.heartMeter; size: 12; Layout.topMargin: Theme.tight }
}
