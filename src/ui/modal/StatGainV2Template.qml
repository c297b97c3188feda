// What would change, and by how much.
import QtQuick
import Game

Row {
    spacing: Theme.tight
    Picture { field: v.icon; size: 18 }
    Caption { field: v.statChangeText; font.weight: Font.Bold }
}
