// An animal at the shelter, and its price.
import QtQuick
import QtQuick.Layouts
import Game

SelectableRow {
    picture: v.avatar.value
    label: v.nameText.value; caption: v.descText.value; mostLines: 3
    action: "Adopt"; actionNote: v.costText.value
    PetFacts { Layout.topMargin: Theme.tight }
}
