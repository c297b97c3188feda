import QtQuick
import QtQuick.Layouts
import Game

RowLayout {
    spacing: Theme.tight
    Accessible.role: Accessible.StaticText

    ColumnLayout {
        spacing: Theme.tight
        Layout.topMargin: Theme.tight; Layout.bottomMargin: Theme.tight
        RowLayout {
            Words { field: v.titleText; color: v.isHighlighted.value ? Theme.accentOf(this) : Theme.text; font.weight: Font.DemiBold; wrapMode: Text.NoWrap; elide: Text.ElideRight }
            Words { field: v.levelText; font.weight: Font.Bold; Layout.fillWidth: false }
        }
        Meter { field: v.slider; gain: v.pendingSlider.value; tone: v.isHighlighted.value ? Theme.accentOf(this) : Theme.soft; implicitHeight: 6; implicitWidth: 40 }
        Caption { field: v.traitsText; font.pixelSize: Theme.small; wrapMode: Text.NoWrap; elide: Text.ElideRight }
    }
    IconButton { field: v.minusBtn; icon: "minus"; filled: true; Layout.leftMargin: Theme.near }
    IconButton { field: v.plusBtn; icon: "plus"; filled: true }
    Caption { field: v.countBadge; property string says: field.value + " at once"; wrapMode: Text.NoWrap; Layout.fillWidth: false }
}
