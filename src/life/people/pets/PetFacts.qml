// The kind, gender and age of a PetListObj, in one line.
import QtQuick
import QtQuick.Layouts
import Game

RowLayout {
    spacing: Theme.near
    Each { field: v.tagGroup.fields.tagHelperList; fills: false }
    Picture { field: v.gender; tells: true; size: 16 }
    Caption { field: v.ageText }
}
