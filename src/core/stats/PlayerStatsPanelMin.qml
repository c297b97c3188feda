// Who you are and how you are, at a glance. All of it can be pressed.
import QtQuick
import QtQuick.Layouts
import Game

Press {
    id: me

    field: v.minPanelBtn
    round: card.radius
    implicitHeight: card.implicitHeight

    Card {
        id: card
        width: parent.width
        padding: Theme.low ? Theme.near : Theme.corner
        color: me.pressed ? Theme.raised : Theme.wall

        RowLayout {
            spacing: Theme.narrow ? Theme.corner : Theme.edge

            Avatar { of: v.playerAvatarObj; size: Theme.low ? 60 : Theme.narrow ? 72 : 84 }
            ColumnLayout {
                spacing: Theme.low ? 0 : Theme.tight

                // Words that shrink to fit are anchored: in a layout, they would upset it while it hands out widths.
                Item {
                    implicitHeight: Theme.low ? Theme.title : Theme.room
                    Layout.fillWidth: true
                    Title {
                        // A first name is friendlier than a surname cut in half.
                        text: smallest.width > width ? v.nameText.plain.split(" ")[0] : v.nameText.plain
                        wrapMode: Text.NoWrap; elide: Text.ElideRight; textFormat: Text.PlainText
                        fontSizeMode: Text.HorizontalFit; minimumPixelSize: Theme.body
                        anchors { left: parent.left; right: money.left; rightMargin: Theme.gap; baseline: money.baseline }
                        TextMetrics { id: smallest; text: v.nameText.plain; font { family: Theme.titleFont; pixelSize: Theme.body; weight: Font.Bold } }
                    }
                    Value { id: money; field: v.moneyText; anchors { right: parent.right; bottom: parent.bottom } }
                }
                Item {
                    implicitHeight: job.implicitHeight - (Theme.low ? 2 : 0)
                    Layout.fillWidth: true
                    Caption {
                        id: job
                        text: v.jobText.plain + " in " + v.countryText.plain
                        width: parent.width - flag.width - Theme.near
                        wrapMode: Text.NoWrap; elide: Text.ElideRight; textFormat: Text.PlainText
                        font.pixelSize: Theme.low ? Theme.small : Theme.caption
                    }
                    Picture { id: flag; field: v.flagImage; size: Theme.low ? Theme.gap : 16; x: job.contentWidth + Theme.near; anchors.verticalCenter: parent.verticalCenter }
                }
                RowLayout {
                    spacing: Theme.corner
                    Layout.topMargin: Theme.low ? 2 : Theme.tight
                    WatchedStat { field: v.healthSlider; icon: "heart-pulse"; label: "Health"; owner: v.nameText.value }
                    WatchedStat { field: v.happinessSlider; icon: "emoticon-happy"; label: "Happiness"; owner: v.nameText.value }
                    WatchedStat { field: v.appearanceSlider; icon: "face"; label: "Appearance"; owner: v.nameText.value }
                }
            }
        }
    }
}
