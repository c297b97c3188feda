// The window is the mirror. Under it, the same person in everything that there is to choose.
import QtQuick
import QtQuick.Layouts
import Game

Sheet {
    id: me
    picture: height < 480 ? "" : v.previewAvatar.fields.portrait.value     // On a phone on its side the choices need its room.
    closeBtn: v.closeBtn
    spreads: true

    ColumnLayout {
        id: head
        spacing: Theme.gap
        RowLayout {
            Layout.rightMargin: Theme.touch - Theme.near
            Title { field: v.titleText }
            Chip { visible: v.lpDispText.active; icon: v.lpIcon.value; text: v.lpDispText.value + " LP"; accent: Theme.lamp }
        }
        Caption {
            visible: v.lpDispText.active
            text: "Costs life points (LP), earned by living long."
            Layout.topMargin: -Theme.near
        }
        Tabs { field: v.categoryButtons; onCurrentChanged: page.contentY = 0 }
    }
    Page {
        id: page
        objectName: "wardrobe"
        padding: Theme.tight             // for the frame around what has the keyboard
        readonly property real room: height - 2 * padding
        Layout.margins: -padding
        // As high for every category, so that the tabs stay under the finger.
        Layout.preferredHeight: Math.min(400, me.roomForWords - head.implicitHeight - Theme.gap) + 2 * padding

        Grid {
            id: parts
            readonly property int count: v.categoryOptionsListAdapter.value
            // A few that have no colours beneath them take the room, in two rows. A phone on its side has room for one row only.
            columns: !v.colorLabel.active ? Math.ceil(count / (Theme.lies ? 1 : 2)) : Theme.narrow || count < 6 ? 5 : 6
            spacing: Theme.near
            Layout.fillWidth: true
            Repeater {
                model: v.categoryOptionsListAdapter.rows
                ScreenItem {
                    required screen
                    width: Math.floor((page.width - 2 * page.padding + parts.spacing) / parts.columns) - parts.spacing
                    height: Math.min(Math.round(width * 1.1), Theme.lies ? Math.round(page.room * (v.colorLabel.active ? 0.75 : 1)) : Math.floor((page.room - parts.spacing) / 2))
                }
            }
        }
        RowLayout {
            visible: v.colorLabel.active
            SectionHeader { text: v.colorLabel.value }
            Tabs { field: v.paletteDropdown; implicitHeight: Theme.touch; Layout.fillWidth: false; implicitWidth: 172 }
        }
        GridLayout {
            visible: v.colorLabel.active
            columns: 6
            columnSpacing: 0; rowSpacing: 0
            Each { field: v.colorOptionsListAdapter }
        }
    }

    footer: RowLayout {
        spacing: Theme.near
        IconButton { field: v.randomizeBtn; icon: "dice-5"; filled: true }
        IconButton { field: v.resetBtn; icon: "undo"; filled: true }
        QuietButton { field: v.cancelBtn; visible: !Theme.narrow; Layout.fillWidth: false }
        PrimaryButton { field: v.saveBtn; note: v.totalCostText.active ? v.totalCostText.value + " LP" : ""; showsLock: false }
    }
}
