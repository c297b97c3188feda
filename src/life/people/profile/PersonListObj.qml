// A person in a list, with what the player knows of their looks and wits at the end.
import QtQuick
import QtQuick.Layouts
import Game

PersonRow {
    component SmallStat: Row {
        id: stat
        property TextField field
        property string icon
        property string name

        visible: field.active
        spacing: Theme.tight
        Picture { name: stat.icon; size: 16 }
        Caption { text: stat.field.value; font { pixelSize: Theme.small; weight: Font.DemiBold } Accessible.name: stat.name + " " + text }
    }

    tail: Column {
        visible: v.appearanceText.active
        spacing: Theme.near
        Layout.preferredWidth: 52
        SmallStat { field: v.appearanceText; icon: "face"; name: "Appearance" }
        SmallStat { field: v.intelligenceText; icon: "lightbulb"; name: "Intelligence" }
    }
}
