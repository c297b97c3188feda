// Who they are, and how well you get on.
import QtQuick
import QtQuick.Layouts
import Game

RowLayout {
    spacing: Theme.gap
    IconTile { field: v.icon }
    ColumnLayout {
        spacing: Theme.tight
        RowLayout {
            Words { field: v.nameText; font.weight: Font.DemiBold }
            Stars { field: v.starContainer; size: 16 }
        }
        RowLayout {
            Caption { field: v.partnershipLevelText }
            Caption { field: v.expFractionText; Layout.fillWidth: false }
        }
        Meter { field: v.expBarSlider; tone: Theme.fame }
    }
}
