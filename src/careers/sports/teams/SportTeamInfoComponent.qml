import QtQuick
import QtQuick.Layouts
import Game

ColumnLayout {
    spacing: Theme.near

    component Rating: ColumnLayout {
        id: rating
        property SliderField field
        property string label
        spacing: 2
        Layout.preferredWidth: 100
        RowLayout {
            Caption { text: rating.label; font.pixelSize: Theme.small; wrapMode: Text.NoWrap; elide: Text.ElideRight }
            Words { text: rating.field.value; font { pixelSize: Theme.caption; weight: Font.Bold } Layout.fillWidth: false }
        }
        Meter { field: rating.field; label: rating.label; implicitHeight: 6 }
    }

    RowLayout {
        spacing: Theme.gap
        CrestOf { of: v.crest; size: 56 }
        ColumnLayout {
            spacing: Theme.tight
            Words { field: v.teamNameText; font.weight: Font.DemiBold; wrapMode: Text.NoWrap; elide: Text.ElideRight }
            RowLayout {
                spacing: Theme.near
                JerseyOf { of: v.jerseyObj; size: 24 }
                Stars { field: v.starContainer; size: 16 }
                Picture { field: v.countryIcon; size: 18; tells: true }
            }
        }
    }
    Look { field: v.tagGroup }
    RowLayout {
        spacing: Theme.corner
        Rating { field: v.offenseSlider; label: "Offense Rating" }
        Rating { field: v.defenseSlider; label: "Defense Rating" }
    }
}
