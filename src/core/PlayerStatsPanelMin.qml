// Who you are and how you are, at a glance. All of it can be pressed.
import QtQuick
import QtQuick.Layouts
import Game

Press {
    id: me
    readonly property bool narrow: width < 420

    field: v.minPanelBtn
    round: card.radius
    implicitHeight: card.implicitHeight

    Card {
        id: card
        width: parent.width
        color: me.pressed ? Theme.raised : Theme.wall

        RowLayout {
            spacing: me.narrow ? Theme.corner : Theme.edge

            Avatar { of: v.playerAvatarObj; size: me.narrow ? 72 : 84 }
            ColumnLayout {
                spacing: Theme.tight

                RowLayout {
                    spacing: Theme.near
                    Title {
                        field: v.nameText
                        wrapMode: Text.NoWrap; elide: Text.ElideRight; textFormat: Text.PlainText; text: v.nameText.plain
                        fontSizeMode: Text.HorizontalFit; minimumPixelSize: Theme.body
                        Layout.preferredWidth: 100; verticalAlignment: Text.AlignVCenter
                    }
                    Value { field: v.moneyText }
                }
                RowLayout {
                    spacing: Theme.near
                    Caption {
                        text: v.jobText.plain + " in " + v.countryText.plain
                        wrapMode: Text.NoWrap; elide: Text.ElideRight; textFormat: Text.PlainText
                        Layout.maximumWidth: implicitWidth + 1
                    }
                    Picture { field: v.flagImage; size: 16 }
                    Item { Layout.fillWidth: true }
                }
                RowLayout {
                    spacing: Theme.corner
                    Layout.topMargin: Theme.tight
                    WatchedStat { field: v.healthSlider; icon: "heart-pulse"; label: "Health"; owner: v.nameText.value; cramped: me.narrow }
                    WatchedStat { field: v.happinessSlider; icon: "emoticon-happy"; label: "Happiness"; owner: v.nameText.value; cramped: me.narrow }
                    WatchedStat { field: v.appearanceSlider; icon: "face"; label: "Appearance"; owner: v.nameText.value; cramped: me.narrow }
                }
            }
        }
    }
}
