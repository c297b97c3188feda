import Game

ListRow {
    field: v.selectBtn
    visible: true
    pressable: field.active
    person: v.avatarObj.fields.portrait.value
    label: v.nameText.value; caption: v.detailsText.value
}
