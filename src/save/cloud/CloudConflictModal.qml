// Neither answer is lit: the game can't know which is right. Each stands beneath what it keeps.
import QtQuick
import QtQuick.Layouts
import Game

ModalSheet {
    component Side: Card {
        id: side
        property string icon
        property string heading
        property TextField lives
        property TextField summary

        color: Theme.ground
        padding: Theme.gap
        spacing: Theme.near
        Layout.fillHeight: true
        Layout.preferredWidth: 200
        RowLayout {
            spacing: Theme.near
            Picture { name: side.icon; size: 20 }
            Caption { text: side.heading; font.weight: Font.DemiBold }
        }
        Caption { field: side.lives; visible: text; color: Theme.text }
        Item { Layout.fillHeight: true }
        Caption { field: side.summary; font.pixelSize: Theme.small }
    }

    pictureSize: 96
    story: false

    RowLayout {
        spacing: Theme.near
        Side { icon: "cloud-check"; heading: v.cloudDataBtn.value; lives: v.cloudLivesText; summary: v.cloudSummaryText }
        Side { icon: "content-save"; heading: v.currentDataBtn.value; lives: v.currentLivesText; summary: v.currentSummaryText }
    }
    Caption { field: v.warningText }
    footer: AnswerRow {
        QuietButton { field: v.cloudDataBtn }
        QuietButton { field: v.currentDataBtn }
    }
}
