// The energy stays in sight on every page, because most things on them cost some.
import QtQuick
import QtQuick.Layouts
import Game

TabbedPanel {
    header: RowLayout {
        spacing: Theme.near
        Layout.leftMargin: Theme.near
        Picture { name: "flash"; size: 18; color: Theme.social }
        Caption { text: "Social Energy"; Layout.fillWidth: false }
        Meter { field: v.socialEnergySlider; tone: Theme.social }
        Caption { field: v.socialEnergyText; color: Theme.text; font.weight: Font.Bold; Layout.fillWidth: false }
        RefillButton { field: v.refillBtn; filled: enabled; inset: 8 }
    }

    LateLook { field: v.familyTab }
    LateLook { field: v.partnerTab }
    LateLook { field: v.childTab }
    LateLook { field: v.friendsTab }
    LateLook { field: v.petsTab }
}
