// The look of any SelectableListObj in a list: a ListRow that picks, and `details` that fold open under it.
import QtQuick
import QtQuick.Layouts
import Game

ColumnLayout {
    id: me
    default property alias content: row.content
    property Component details           // made only while it is open
    property alias tail: row.tail
    property alias label: row.label
    property alias caption: row.caption
    property alias labelLines: row.labelLines
    property alias mostLines: row.mostLines
    property alias end: row.end
    property alias person: row.person
    property alias picture: row.picture
    property alias alive: row.alive
    property alias overlay: row.overlay
    property string action: ""           // for a pick that buys or binds: it takes a button of this name, not a touch on the row
    property string actionNote: ""       // its price

    spacing: 0
    // A folded row is read with the button that picks it, and not all rows as soon as their dialog opens.
    Accessible.role: me.action && !v.isExpanded.value ? Accessible.StaticText : Accessible.NoRole

    RowLayout {
        spacing: 0
        ListRow {
            id: row
            // Where there is nothing to pick, the whole row folds.
            field: v.selectBtn.active ? v.selectBtn : v.expandBtn
            visible: true
            pressable: field.active && !me.action
            picking: v.isToggled.active; picked: v.isToggled.value
            onPressedChanged: justPressed.restart()
        }
        Optional {
            active: v.expandBtn.active
            sourceComponent: IconButton {
                field: v.expandBtn
                icon: "chevron-down"; label: (more.open ? "Show less of " : "Show more of ") + row.label
                onPressedChanged: justPressed.restart()
                rotation: 180 * more.amount
            }
            Layout.leftMargin: Theme.narrow && !row.picking ? -Theme.gap : 0
        }
    }
    Optional {
        active: me.action !== "" && v.selectBtn.active
        Layout.fillWidth: true
        Layout.leftMargin: Theme.gap + Theme.touch + (Theme.narrow ? Theme.gap : Theme.corner); Layout.rightMargin: Theme.gap; Layout.bottomMargin: Theme.gap
        sourceComponent: QuietButton {
            field: v.selectBtn; label: me.action; note: me.actionNote
            implicitHeight: Theme.touch
            Accessible.name: me.action + " " + me.label
        }
    }
    // It moves after a press, but not when the look scrolls on to another record.
    Timer { id: justPressed; interval: Theme.calm }
    Unfolding {
        id: more
        open: v.isExpanded.value; moves: justPressed.running; padding: Theme.gap
        Loader { active: more.open || more.amount > 0; sourceComponent: me.details; Layout.fillWidth: true }
    }
}
