import QtQuick
import QtQuick.Layouts
import Game

Card {
    color: Theme.ground; padding: Theme.gap

    RowLayout {
        spacing: Theme.gap
        CrestOf { of: v.crest; size: Theme.narrow ? 44 : 56 }
        ColumnLayout {
            spacing: 2
            RowLayout {
                spacing: Theme.near
                Caption { field: v.bannerText; color: Theme.lamp; font.weight: Font.DemiBold; Layout.fillWidth: false }
                Picture { field: v.countryIcon; size: 16; tells: true }
            }
            Words { field: v.winningTeamText; font.weight: Font.Bold }
            Caption { field: v.awardText }
            Caption { field: v.recordText }
        }
        Picture { field: v.awardIcon; size: Theme.narrow ? 44 : 56 }
    }
}
