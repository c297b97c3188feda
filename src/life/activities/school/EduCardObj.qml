// A school or a major, with a lit window for each year that is done.
import QtQuick
import QtQuick.Layouts
import Game

Card {
    padding: Theme.gap
    RowLayout {
        spacing: Theme.gap
        Accessible.role: Accessible.StaticText       // read with its button
        IconTile { field: v.icon; size: Theme.narrow ? 40 : 48 }
        ColumnLayout {
            spacing: Theme.tight
            Words { field: v.nameText; font.weight: Font.DemiBold }
            Tally { field: v.years; size: 10; Accessible.ignored: true }
            Caption { text: [v.yearsText.value, v.statusText.value].filter(Boolean).join(Theme.narrow ? "<br>" : " · ") }
        }
        Chip { field: v.completedText; icon: "check"; accent: Theme.education }
        Chip { text: v.enrollBtn.need; icon: "lock"; visible: v.enrollBtn.active && !v.enrollBtn.enabled }
        QuietButton { field: v.enrollBtn; visible: v.enrollBtn.active && v.enrollBtn.enabled; Layout.fillWidth: false }
        QuietButton { field: v.dropBtn; Layout.fillWidth: false }
    }
}
