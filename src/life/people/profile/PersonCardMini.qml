import QtQuick
import QtQuick.Layouts
import Game

ListRow {
    field: v.selectBtn
    visible: true
    pressable: field.active; raised: field.active
    person: v.avatarObj.fields.portrait.value
    label: v.nameText.value; caption: v.jobText.value
    tail: Picture { name: v.selectBtn.active ? "chevron-right" : "" }

    Hearts { field: v.heartMeter; size: 12; Layout.topMargin: Theme.tight }
}
