// Something to do, as a row that says what it is.
import QtQuick
import Game

ListRow {
    id: me
    readonly property ChoiceNumber number: ChoiceNumber { parent: me; choice: me; width: Theme.gap }
    field: v.button
    raised: true
    mostLines: 8
    picture: v.icon.value; caption: v.descText.value
    accent: v.icon.color || Theme.accentOf(this)
    tail: Picture { name: me.enabled ? "chevron-right" : "" }
}
