// A row that sums up a section, and opens it.
import QtQuick
import Game

ListRow {
    field: v.toggle
    switches: true
    raised: true
    label: v.title.value; caption: v.desc.value; end: v.dataValue.value
    tail: Picture { name: v.toggle.value ? "chevron-up" : "chevron-down" }
    onClicked: v.toggle.value = !v.toggle.value
    Accessible.description: v.toggle.value ? "open" : "closed"
}
