// A row as any area would write it.
import QtQuick
import QtQuick.Layouts
import Game

SelectableRow {
    person: v.face.value; label: v.nameText.value; caption: v.lineText.value
    Hearts { field: v.hearts; size: 12; Layout.topMargin: 4 }
    details: ColumnLayout {
        spacing: Theme.gap
        Fact { icon: "heart"; text: "Closeness"; end: v.hearts.value }
        QuietButton { field: v.giftBtn; icon: "gift" }
    }
}
