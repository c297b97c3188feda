// A section's name, and the word that folds it.
import QtQuick
import QtQuick.Layouts
import Game

Press {
    id: me
    field: v.sectionBtn

    RowLayout {
        anchors.fill: parent
        spacing: Theme.tight
        SectionHeader { text: v.title.value }
        Caption { visible: me.enabled; text: me.label; color: me.accent; font.weight: Font.DemiBold; Layout.fillWidth: false }
        Picture { visible: me.enabled; name: v.toggle.value ? "chevron-up" : "chevron-down"; size: 20; color: me.accent }
    }
}
