import QtQuick
import QtQuick.Layouts
import Game

ModalSheet {
    story: !Theme.low

    component Move: Press {
        id: move
        numbered: true
        implicitHeight: Theme.low ? Theme.touch : 60
        Layout.fillWidth: true; Layout.preferredWidth: 100
        Plate {}
        RowLayout {
            anchors { fill: parent; leftMargin: Theme.narrow ? Theme.gap : Theme.corner; rightMargin: anchors.leftMargin }
            Words { text: move.label; wrapMode: Text.NoWrap; elide: Text.ElideRight; font { pixelSize: Theme.narrow ? Theme.caption : Theme.body; weight: Font.DemiBold } }
            Value { text: move.extra; font.pixelSize: Theme.narrow ? Theme.body : Theme.lead }
        }
    }

    Card {
        color: Theme.ground; padding: Theme.near; spacing: Theme.tight
        RowLayout {
            Layout.leftMargin: 6; Layout.topMargin: -Theme.near; Layout.bottomMargin: -Theme.near
            Words { field: v.scoreText; font.pixelSize: Theme.caption; wrapMode: Text.NoWrap; elide: Text.ElideRight }
            Toggle { field: v.matchAutoToggle; label: "Auto"; Layout.fillWidth: false; Layout.preferredWidth: 108 }
        }
        Pitch { field: v.distanceSlider; court: v.isCourt.value; implicitHeight: Theme.low ? 64 : 140 }
        RowLayout {
            Look { field: v.member1; Layout.preferredWidth: 100 }
            Look { field: v.member2; Layout.preferredWidth: 100 }
        }
    }
    SectionHeader { text: "Your Strategy"; visible: !Theme.low }
    RowLayout {
        spacing: Theme.edge
        Slider { field: v.effortSlider; label: "Effort"; Layout.preferredWidth: 100 }
        Slider { field: v.aggressionSlider; label: "Aggression"; Layout.preferredWidth: 100 }
    }
    Figures {
        Figure { field: v.foulChanceText; label: "Foul Chance" }
        Figure { field: v.bodyDamageText; label: "Your Body" }
        Figure { field: v.inflictedDamageText; label: "Their Body" }
    }
    footer: GridLayout {
        columns: 2; columnSpacing: Theme.near; rowSpacing: Theme.near
        Caption { field: v.shotHintText; font.pixelSize: Theme.small; Layout.columnSpan: 2 }
        Move { field: v.actionBtn1 }
        Move { field: v.actionBtn2 }
        Move { field: v.actionBtn3 }
        Move { field: v.actionBtn4 }
    }
}
