import QtQuick
import QtQuick.Layouts
import Game

ModalSheet {
    story: !Theme.low

    component Move: Press {
        id: move
        numbered: true
        implicitHeight: Theme.low ? Theme.touch : 60
        Layout.fillWidth: true; Layout.preferredWidth: Theme.lies ? 200 : 100
        Plate {}
        RowLayout {
            anchors { fill: parent; leftMargin: Theme.narrow ? Theme.near : Theme.corner; rightMargin: anchors.leftMargin }
            spacing: Theme.tight
            // "Three-Pointer 100%" only just fits a narrow phone.
            Words { text: move.label; wrapMode: Text.NoWrap; fontSizeMode: Text.HorizontalFit; minimumPixelSize: Theme.small; elide: Text.ElideRight; font { pixelSize: Theme.narrow ? Theme.caption : Theme.body; weight: Font.DemiBold } }
            Value { text: move.extra; font.pixelSize: Theme.narrow ? Theme.body : Theme.lead }
        }
    }

    Card {
        color: Theme.ground; padding: Theme.near; spacing: Theme.tight
        // On a short phone the field stands beside the switch, so that what a move costs stays in sight.
        GridLayout {
            columnSpacing: Theme.tight; rowSpacing: 0
            Words {
                field: v.scoreText; font.pixelSize: Theme.caption; wrapMode: Text.NoWrap; elide: Text.ElideRight
                Layout.row: 0; Layout.column: 0; Layout.columnSpan: Theme.low ? 2 : 1; Layout.leftMargin: 6
            }
            Toggle {
                field: v.matchAutoToggle; label: "Auto"
                Layout.row: Theme.low ? 1 : 0; Layout.column: Theme.low ? 0 : 1
                Layout.fillWidth: false; Layout.preferredWidth: 108
                Layout.leftMargin: 6; Layout.topMargin: Theme.low ? 0 : -Theme.near; Layout.bottomMargin: -Theme.tight
            }
            Pitch {
                field: v.distanceSlider; court: v.isCourt.value; implicitHeight: Theme.low ? 56 : 140
                Layout.row: 1; Layout.column: Theme.low ? 1 : 0; Layout.columnSpan: Theme.low ? 1 : 2
            }
        }
        RowLayout {
            Look { field: v.member1; Layout.preferredWidth: 100 }
            Look { field: v.member2; Layout.preferredWidth: 100 }
        }
    }
    SectionHeader { text: "Your Strategy"; visible: !Theme.low }
    RowLayout {
        spacing: Theme.edge
        Slider { field: v.effortSlider; label: "Effort"; follows: `your body ${v.bodyDamageText.plain}`; Layout.preferredWidth: 100 }
        Slider { field: v.aggressionSlider; label: "Aggression"; follows: `foul chance ${v.foulChanceText.plain}`; Layout.preferredWidth: 100 }
    }
    Figures {
        Layout.topMargin: Theme.low ? -Theme.corner : 0
        Figure { field: v.foulChanceText; label: "Foul Chance" }
        Figure { field: v.bodyDamageText; label: "Your Body" }
        Figure { field: v.inflictedDamageText; label: "Their Body" }
    }
    footer: GridLayout {
        columns: Theme.lies ? 1 : 2; columnSpacing: Theme.near; rowSpacing: Theme.near
        Caption { field: v.shotHintText; font.pixelSize: Theme.small; Layout.columnSpan: parent.columns; Layout.preferredWidth: 200 }
        Move { field: v.actionBtn1 }
        Move { field: v.actionBtn2 }
        Move { field: v.actionBtn3 }
        Move { field: v.actionBtn4 }
    }
}
