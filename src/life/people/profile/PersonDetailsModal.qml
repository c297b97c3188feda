// Somebody in this life: who they are to you, and what you could do together.
import QtQuick
import QtQuick.Layouts
import Game

Sheet {
    id: me
    readonly property var face: v.avatarObj.fields
    // Kept free under one row of tiles or two: the third comes with age, and moves none of the others.
    readonly property real room: {
        const summary = v.summaryTab.fields
        const rows = Math.ceil(summary.actionButtons.fields.actionButtons.value / 3)
        return summary.hintText.active ? Math.max(0, 3 - rows) * ((Theme.low ? 80 : 88) + Theme.near) : 0
    }

    // It is opened often and is dear to make, so one look serves everybody.
    function beginAgain() {
        stats.active = stats.wanted
        traits.active = traits.wanted
        skills.active = skills.wanted
        summary.item.contentY = 0
        enterAgain()
    }

    accent: v.bkg.color || Theme.social
    picture: Theme.low ? "" : face.portrait.value; pictureSize: 132      // On a short phone it stands beside the name.
    alive: !face.isDead.value
    closeBtn: v.closeBtn

    ColumnLayout {
        id: head
        spacing: Theme.gap
        RowLayout {
            spacing: Theme.corner
            LitWindow { visible: Theme.low; picture: visible ? me.face.portrait.value : ""; alive: me.alive; size: 56; Layout.alignment: Qt.AlignTop }
            ColumnLayout {
                spacing: Theme.low ? 6 : Theme.gap
                Title { field: v.titleText; maximumLineCount: 2; elide: Text.ElideRight; Layout.rightMargin: Theme.touch - Theme.near }
                RowLayout {
                    spacing: 6
                    Chip { icon: me.face.genderSymbol.value; text: me.face.ageText.value; Layout.alignment: Qt.AlignTop }
                    Look { field: v.tagGroup }
                    IconButton { field: v.editPersonBtn; icon: "pencil"; filled: true; implicitWidth: 36; implicitHeight: 36; Layout.margins: -Theme.tight }
                }
            }
        }
        RowLayout {
            spacing: Theme.tight
            Hearts { field: v.heartMeter; size: 20 }
            Item { Layout.fillWidth: true }
            Picture { name: "star"; size: 20 }
            Caption { text: (me.width < 420 ? "" : "Fame ") + v.fameText.value; Layout.fillWidth: false; readonly property string says: "Fame " + v.fameText.value }
        }
        Tabs { field: v.tabButtons }
    }
    // As high on every page as the first one needs, so that the tabs stay under the finger.
    Item {
        implicitHeight: Math.min(Math.max(summary.implicitHeight - 2 * Theme.gap + me.room, 300), me.roomForWords - head.implicitHeight - Theme.gap)
        Layout.fillWidth: true
        Look { id: summary; field: v.summaryTab; anchors { fill: parent; margins: -Theme.gap } }
        LateLook { id: stats; field: v.statsTab; anchors.margins: -Theme.gap }
        LateLook { id: traits; field: v.traitsTab; anchors.margins: -Theme.gap }
        LateLook { id: skills; field: v.skillDataBtnContainer; anchors.margins: -Theme.gap }
    }
}
