// Parents, then brothers and sisters.
import QtQuick
import QtQuick.Layouts
import Game

Page {
    objectName: "family"
    padding: Theme.gap
    spacing: Theme.tight

    RowLayout {
        Layout.leftMargin: Theme.near; Layout.rightMargin: Theme.near
        SectionHeader { text: "Parents" }
        Chip { text: "Generation " + v.generationCountText.value }
    }
    Look { field: v.parent1Card }
    Look { field: v.parent2Card }
    SectionHeader {
        visible: v.siblingCountText.active
        text: "Siblings"; count: v.siblingCountText.value; action: v.viewSiblingsBtn.value
        onClicked: v.viewSiblingsBtn.click()
        Layout.margins: Theme.near; Layout.bottomMargin: 0
    }
    Each { field: v.firstSiblings }
}
