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
        Words { field: v.scoreText; horizontalAlignment: Text.AlignHCenter; font.pixelSize: Theme.caption }
        Pitch { field: v.distanceSlider; court: v.isCourt.value }
        RowLayout {
            Look { field: v.member1; Layout.preferredWidth: 100 }
            Look { field: v.member2; Layout.preferredWidth: 100 }
        }
    }
    RowLayout {
        Layout.bottomMargin: -Theme.near
        SectionHeader { text: "Your Strategy" }
        Toggle { field: v.matchAutoToggle; label: "Auto"; Layout.fillWidth: false; Layout.preferredWidth: 108 }
    }
    RowLayout {
        spacing: Theme.edge
        Slider { field: v.effortSlider; label: "Effort"; Layout.preferredWidth: 100 }
        Slider { field: v.aggressionSlider; label: "Aggression"; Layout.preferredWidth: 100 }
    }
    Figures {
        Figure { field: v.foulChanceText; label: "Foul chance" }
        Figure { field: v.bodyDamageText; label: "Your body" }
        Figure { field: v.inflictedDamageText; label: "Their body" }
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
