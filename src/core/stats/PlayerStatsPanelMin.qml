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
                    id: place
                    readonly property string says: v.jobText.plain + " in " + v.countryText.plain
                    readonly property real room: width - flag.width - Theme.near
                    readonly property bool fits: whole.width < room - 1

                    implicitHeight: Math.ceil(whole.height) - (Theme.low ? 2 : 0)
                    Layout.fillWidth: true

                    component Piece: Caption {
                        wrapMode: Text.NoWrap; elide: Text.ElideRight; textFormat: Text.PlainText
                        font.pixelSize: Theme.low || !place.fits ? Theme.small : Theme.caption
                    }
                    TextMetrics { id: whole; text: place.says; font { family: Theme.wordFont; pixelSize: Theme.low ? Theme.small : Theme.caption } }
                    // Where room is short, a dot stands for "in the". Then the job's end goes. It keeps enough for "Unemployed",
                    // and only then the country is cut too.
                    Piece { id: job; text: v.jobText.plain; width: Math.min(implicitWidth, Math.max(place.room - country.implicitWidth, place.room * 0.42)) }
                    Piece {
                        id: country
                        text: place.fits ? "\u00a0in " + v.countryText.plain : "\u00a0· " + v.countryText.plain.replace(/^the /, "")
                        x: job.contentWidth; width: Math.min(implicitWidth, place.room - x)
                    }
                    Picture { id: flag; field: v.flagImage; size: Theme.low ? Theme.gap : 16; x: country.x + country.contentWidth + Theme.near; anchors.verticalCenter: parent.verticalCenter }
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
