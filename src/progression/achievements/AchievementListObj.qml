// One goal, at the tier that it is browsed to.
import QtQuick
import QtQuick.Layouts
import Game

Listing {
    id: me
    component BrowseTier: IconButton { filled: true; implicitWidth: 36; implicitHeight: 36 }

    picture: v.icon.value; label: v.titleText.value; caption: v.descText.value
    tone: v.completeCG.active ? accent : "transparent"
    tail: ColumnLayout {
        visible: v.leftBtn.active
        spacing: Theme.tight
        BrowseTier { field: v.leftBtn; icon: "chevron-left" }
        BrowseTier { field: v.rightBtn; icon: "chevron-right" }
    }

    RowLayout {
        spacing: Theme.near
        Layout.topMargin: 2
        Stars {
            field: v.stars; size: Theme.narrow ? 12 : 16
            Accessible.ignored: count === 1
            Accessible.name: `tier ${value} of ${count}`   // that one is at, and may not have reached
        }
        Meter { field: v.progressBar; tone: me.accent; Layout.minimumWidth: 16 }
        Caption { field: v.progressText; wrapMode: Text.NoWrap; font.pixelSize: Theme.small; Layout.fillWidth: false }
        Picture { name: "check"; visible: v.checkmarkCG.active; size: 18; color: me.accent }
    }
    PrimaryButton { field: v.claimBtn; note: "+1 LP"; implicitHeight: 40; Layout.topMargin: Theme.tight }
}
