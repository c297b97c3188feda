// A star, their fee and the chance of a yes. Folded open, what they would bring.
import QtQuick
import QtQuick.Layouts
import Game

SelectableRow {
    person: v.avatarObj.fields.portrait.value
    label: v.nameText.value; caption: v.musicianTypeText.value + " · " + v.genreText.value
    Caption { field: v.costText }
    Caption { field: v.successRateText }
    details: ColumnLayout {
        spacing: Theme.gap
        Fact { icon: v.genreIcon.value; text: v.groupText.value }
        Fact { icon: "star"; text: "Fame"; end: v.fameText.value }
        Look { field: v.skillSlidersContainer }
    }
}
